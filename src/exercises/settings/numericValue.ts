import { object } from 'yup'
import { DEFAULT_INTEGER_DIGITS, isValidNumber } from '#/model/numbers'
import { checkedBy } from '#/ui/forms/checkedBy'
import { MUST_BE_A_POSITIVE_NUMBER, MUST_BE_A_VALID_NUMBER, REQUIRED } from '#/ui/forms/validationMessages'

/** NaN for all that isn't written as a decimal number, though JavaScript may read it as one: "1e3", "0x10". */
export function readValue(text: string): number {
  return /^\s*-?(\d+\.?\d*|\.\d+)\s*$/.test(text) ? Number(text) : NaN
}

/** The rule of a form whose one field holds a number of 0 or more. `check` finds what else is wrong with it. */
export const numberRule = (check: (value: number) => string | undefined, message = MUST_BE_A_VALID_NUMBER) =>
  object({
    value: checkedBy((text: string | undefined) => {
      if (!text?.trim()) return REQUIRED
      const value = readValue(text)
      if (Number.isNaN(value)) return message
      return value < 0 ? MUST_BE_A_POSITIVE_NUMBER : check(value)
    }),
  })

/** The usual rule: a number of at most three digits and as many decimals as given. */
export const validationSchema = (decimalDigits = 0, message = MUST_BE_A_VALID_NUMBER) =>
  numberRule(
    value => (isValidNumber(String(value), DEFAULT_INTEGER_DIGITS, decimalDigits) ? undefined : message),
    message,
  )
