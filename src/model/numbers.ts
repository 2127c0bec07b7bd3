export const DEFAULT_INTEGER_DIGITS = 3
export const DEFAULT_DECIMAL_DIGITS = 1

const percentage = (part: number, whole: number): number => (part / whole) * 100

/** For progress bars: whole percents up to the cap, and 0 of 0 is 0. */
export function clampedPercentage(part: number, whole: number, cap = 100): number {
  return Math.min(cap, Math.round(percentage(part, whole)) || 0)
}

/**
 * Rounds the number as it is written, halves upward: 1.005 gives 1.01, although the value that a computer holds lies a
 * little below it.
 */
export function roundDecimals(value: number, digits: number): number {
  const scale = 10 ** digits
  return Math.round(Number((value * scale).toPrecision(15))) / scale
}

const ORDINALS = [
  'First',
  'Second',
  'Third',
  'Fourth',
  'Fifth',
  'Sixth',
  'Seventh',
  'Eighth',
  'Ninth',
  'Tenth',
]

export const getOrdinalNumber = (n: number): string => ORDINALS[n - 1] ?? `${n}th`

/** A typed number with a decimal comma, readable as a number. */
export const replaceLocalDecimalWithDot = (text: string): string => text.replace(',', '.')

/** 0 for a text that is no number. */
export const readTypedNumber = (text: string): number => Number(replaceLocalDecimalWithDot(text)) || 0

export function isValidNumber(
  text: string,
  integerDigits = DEFAULT_INTEGER_DIGITS,
  decimalDigits = DEFAULT_DECIMAL_DIGITS,
): boolean {
  const pattern = new RegExp(`^0*\\d{0,${integerDigits}}(\\.\\d{0,${decimalDigits}})?0*$`)
  return Number.isFinite(Number(text)) && pattern.test(text)
}

/** The text a number field holds after typing, one leading zero less; null when the typing must be refused. */
export function sanitizeNumber(text: string, integerDigits: number, decimalDigits: number): string | null {
  if (!Number.isFinite(Number(text))) return null
  if (text === '') return '0'
  if (text.length > 1 && text.startsWith('0') && !text.startsWith('0.')) return text.slice(1)
  const allowed = new RegExp(`^\\d{0,${integerDigits}}(\\.\\d{0,${decimalDigits}})?$`)
  return allowed.test(text) ? text : null
}

export const toRadian = (degrees: number): number => (degrees * Math.PI) / 180
