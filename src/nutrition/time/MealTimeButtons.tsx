/*
 * Shows a day and a time as two chips that share one picker. The caller owns the timestamp; the
 * only state here is which chip opened the picker, with undefined for a closed one.
 */
import { useState } from 'react'
import { LabelMediumText } from '#/theme/Text'
import { Column } from '#/ui/layout/Column'
import { Row } from '#/ui/layout/Row'
import { DatePicker } from '#/ui/platform/DatePicker'
import { DropdownChip } from '#/ui/settings/DropdownChip'
import { formatMealDate, formatMealTime } from './mealTime'

interface Props {
  /** In milliseconds. */
  timestamp: number
  onChange: (timestamp: number) => void
  hasLabels?: boolean
}

/** The day and the time of a meal or a weighing, each with its picker. */
export function MealTimeButtons({ timestamp, onChange, hasLabels }: Props) {
  const [picker, setPicker] = useState<'date' | 'time'>()
  const date = new Date(timestamp)
  const button = (mode: 'date' | 'time', label: string, text: string) => (
    <Column gap="xs">
      {hasLabels && <LabelMediumText>{label}</LabelMediumText>}
      <DropdownChip
        accessibilityLabel={`${label}: ${text}`}
        rightIcon={picker === mode ? 'chevron-up' : 'chevron-down'}
        onPress={() => setPicker(mode)}
      >
        {text}
      </DropdownChip>
    </Column>
  )
  return (
    <Row>
      {button('date', 'Date', formatMealDate(date))}
      {button('time', 'Time', formatMealTime(date))}
      <DatePicker
        isVisible={picker !== undefined}
        mode={picker}
        value={date}
        onConfirm={picked => {
          // Visibility follows from the mode, so unsetting it is what closes the picker, here as
          // on cancel.
          setPicker(undefined)
          // The picked date replaces the timestamp whole, whichever chip was pressed. Nothing of
          // the old one is merged in here.
          onChange(picked.getTime())
        }}
        onCancel={() => setPicker(undefined)}
      />
    </Row>
  )
}
