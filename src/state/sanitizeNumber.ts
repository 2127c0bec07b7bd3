import { DEFAULT_DECIMAL_DIGITS, DEFAULT_INTEGER_DIGITS, sanitizeNumber } from '#/model/numbers'
import { showAlert } from './platform/alert'

/**
 * The change handler of numeric text fields: sets the cleaned text, or shows the message and leaves the field as it was.
 * Three digits and one decimal pass, unless told otherwise.
 */
export function onSanitizeAsNumber(
  text: string,
  setText: (text: string) => void,
  message = 'Invalid value',
  integerDigits = DEFAULT_INTEGER_DIGITS,
  decimalDigits = DEFAULT_DECIMAL_DIGITS,
): void {
  const clean = sanitizeNumber(text, integerDigits, decimalDigits)
  if (clean === null) void showAlert(message)
  else setText(clean)
}
