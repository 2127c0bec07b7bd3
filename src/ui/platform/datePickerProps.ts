export interface DatePickerProps {
  isVisible: boolean
  /** A date keeps the value's time of day, and a time its date. */
  mode?: 'date' | 'time'
  value: Date
  minimumDate?: Date
  maximumDate?: Date
  onConfirm: (value: Date) => void
  onCancel: () => void
}
