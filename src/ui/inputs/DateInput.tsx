/*
 * Shows a day as text in a box that acts as one button, and opens the platform's picker on a
 * press. The component keeps only whether the picker is open; the date itself belongs to the
 * caller, who gets a new one through `onDateChange` and must pass it back as `value`.
 */
import { useState } from 'react'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { ButtonMediumText } from '#/theme/Text'
import { DatePicker } from '../platform/DatePicker'
import { InputBase } from './InputBase'
import { formatSlashDate } from './slashDate'

interface DateInputProps {
  title?: string
  /** What a screen reader calls a field without a title. */
  name?: string
  /**
   * Null and undefined both mean that no date is set.
   */
  value?: Date | null
  min?: Date
  max?: Date
  error?: string
  /** Without it the date is shown and can't be changed. */
  onDateChange?: (date: Date) => void
}

/** A form's field for a day, chosen in the platform's picker. */
export function DateInput({ title, name = title, value, min, max, error, onDateChange }: DateInputProps) {
  // The picker is mounted only while this is true, so each opening starts from the current
  // `value`.
  const [isPickerOpen, setPickerOpen] = useState(false)
  const { shadows } = useAppTheme()
  // Empty without a date; the spoken label then says "not set", as in "Born, not set".
  const shown = value ? formatSlashDate(value) : ''
  return (
    <>
      <InputBase
        title={title}
        error={error}
        hideBorder
        contentStyle={shadows.containerFaint}
        rightComponent={<SvgIcon type="calendar" variant="filled" />}
        accessibilityLabel={[name, shown || 'not set'].filter(Boolean).join(', ')}
        onPress={onDateChange && (() => setPickerOpen(true))}
      >
        <ButtonMediumText style={{ padding: 1.5 * spacing.s, paddingRight: spacing.xs }}>
          {shown || ' ' /* keeps the box's height */}
        </ButtonMediumText>
      </InputBase>
      {isPickerOpen && (
        <DatePicker
          isVisible
          value={value ?? nearestAllowed(new Date(), min, max)}
          minimumDate={min}
          maximumDate={max}
          onConfirm={date => {
            // Cancelling also closes the picker, but reports nothing.
            setPickerOpen(false)
            onDateChange?.(date)
          }}
          onCancel={() => setPickerOpen(false)}
        />
      )}
    </>
  )
}

/**
 * A missing bound defaults to the date itself, so its comparison is false and it limits nothing.
 * With no `min` and a `max` of 3 May 2010, any later date gives 3 May 2010.
 */
function nearestAllowed(date: Date, min = date, max = date) {
  if (date < min) return min
  return date > max ? max : date
}
