/*
 * Asks for a day or a time in a dialog and keeps the input's text until OK or Enter hands it on to
 * `onConfirm`. Each change stores the text together with the fault that the browser's own
 * validation finds in it, and a fault blocks both ways of confirming. The owner closes the dialog
 * by setting `isVisible` to false.
 */
import { useState, type ChangeEvent, type KeyboardEvent } from 'react'
import { useAppTheme } from '#/theme/appTheme'
import { Dialog } from '../dialogs/Dialog'
import type { DatePickerProps } from './datePickerProps'
import { FieldError } from '../inputs/FieldError'
import { formatSlashDate } from '../inputs/slashDate'
import { dayText, timeText, withDay, withTime } from './dateText'

/**
 * The lower limit for owners that give none. Months count from 0, so this is 1 January.
 */
const earliest = new Date(1900, 0, 1)

/** A dialog around the browser's own field for a day or a time of day. */
export function DatePicker(props: DatePickerProps) {
  return props.isVisible ? <PickerDialog {...props} /> : null
}

function PickerDialog({
  mode = 'date',
  value,
  minimumDate = earliest,
  maximumDate,
  onConfirm,
  onCancel,
}: DatePickerProps) {
  const isDate = mode === 'date'
  const [typed, setTyped] = useState(isDate ? dayText(value) : timeText(value))
  const [fault, setFault] = useState<string>()
  const { colors, cornerRadius, dark } = useAppTheme()

  const handleChange = ({ target }: ChangeEvent<HTMLInputElement>) => {
    setTyped(target.value)
    setFault(findFault(target))
  }
  // A day out of range is invalid as well, so the limits come first to get their own messages:
  // with the default minimum, 31 December 1899 is told to be later. An empty text needs its own
  // check, since the browser calls an empty optional field valid. A time has no limits on its
  // input, so it can only get the last message.
  const findFault = ({ value: text, validity }: HTMLInputElement) => {
    if (validity.rangeUnderflow) return `Choose ${formatSlashDate(minimumDate)} or later`
    if (validity.rangeOverflow && maximumDate) return `Choose ${formatSlashDate(maximumDate)} or earlier`
    if (text && validity.valid) return undefined
    return isDate ? 'Enter a valid date' : 'Enter a valid time'
  }
  const confirmByEnter = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' || fault) return
    event.preventDefault() // the key would go on to press the button that gets the focus back, and open the dialog anew
    confirm()
  }
  // Runs only without a fault, as Enter checks for one and OK is disabled by it. `value` goes
  // along because the text holds just the day or just the time.
  const confirm = () => onConfirm(isDate ? withDay(value, typed) : withTime(value, typed))

  return (
    <Dialog isVisible onClose={onCancel}>
      <Dialog.Title>{isDate ? 'Select date' : 'Select time'}</Dialog.Title>
      <input
        autoFocus
        type={mode}
        aria-label={isDate ? 'Date' : 'Time'}
        aria-invalid={!!fault}
        value={typed}
        min={isDate ? dayText(minimumDate) : undefined}
        max={isDate && maximumDate ? dayText(maximumDate) : undefined}
        onChange={handleChange}
        onKeyDown={confirmByEnter}
        style={{
          fontFamily: 'system-ui, sans-serif',
          fontSize: 18,
          padding: 12,
          color: colors.onSurface,
          colorScheme: dark ? 'dark' : 'light',
          backgroundColor: colors.fillTertiary,
          border: 'none',
          borderRadius: cornerRadius.M,
        }}
      />
      <FieldError>{fault}</FieldError>
      <Dialog.Actions>
        <Dialog.TextAction onPress={onCancel}>Cancel</Dialog.TextAction>
        <Dialog.PrimaryAction disabled={!!fault} onPress={confirm}>
          OK
        </Dialog.PrimaryAction>
      </Dialog.Actions>
    </Dialog>
  )
}
