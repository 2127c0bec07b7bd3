import { DEFAULT_DECIMAL_DIGITS, DEFAULT_INTEGER_DIGITS } from './numbers'
import { showAlert } from './platform/alert'

/** The change handler of numeric text fields: sets the cleaned text, or shows the message and leaves the field as it was. */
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

function sanitizeNumber(text: string, integerDigits: number, decimalDigits: number): string | null {
  if (!Number.isFinite(Number(text))) return null
  if (text === '') return '0'
  if (text.length > 1 && text.startsWith('0') && !text.startsWith('0.')) return text.slice(1)
  const allowed = new RegExp(`^\\d{0,${integerDigits}}(\\.\\d{0,${decimalDigits}})?$`)
  return allowed.test(text) ? text : null
}
