/*
 * Shows a date on a button that opens the platform's picker. Only whether the picker is open is
 * kept here; the date belongs to the parent, which hears of a new one on confirmation and not on
 * cancelling.
 */
import { useState } from 'react'
import { formatSlashDate } from '#/ui/inputs/slashDate'
import { DatePicker } from '#/ui/platform/DatePicker'
import { StyledDateButton } from '../kit/page'

interface DateAnswerProps {
  name: string
  date: Date | undefined
  earliest: Date
  latest: Date
  onDate: (date: Date) => void
}

/** A day, chosen in the platform's picker. */
export function DateAnswer({ name, date, earliest, latest, onDate }: DateAnswerProps) {
  const [isOpen, setOpen] = useState(false)
  // Stays undefined without a date: the button is then empty, and its label says 'not set'.
  const shown = date && formatSlashDate(date)
  return (
    <>
      <StyledDateButton
        iconRight="calendar"
        accessibilityLabel={`${name}, ${shown ?? 'not set'}`}
        onPress={() => setOpen(true)}
      >
        {shown}
      </StyledDateButton>
      <DatePicker
        isVisible={isOpen}
        value={date ?? earliest}
        minimumDate={earliest}
        maximumDate={latest}
        onConfirm={picked => {
          setOpen(false)
          // Dates compare by their time too, so a pick on the last day can fall after latest:
          // 18:00 against a limit of 10:00 becomes 10:00.
          onDate(picked > latest ? latest : picked)
        }}
        onCancel={() => setOpen(false)}
      />
    </>
  )
}
