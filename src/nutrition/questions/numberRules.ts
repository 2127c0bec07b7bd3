import { string } from 'yup'
import { isValidNumber, readTypedNumber, replaceLocalDecimalWithDot, roundDecimals } from '#/model/numbers'
import { INVALID_WEIGHT, REQUIRED } from '#/ui/forms/validationMessages'

/** What may be typed as the answer to a question. */
export interface NumberRules {
  min: number
  max: number
  decimals: number
  /** What the lifter reads when they are below `min` or above `max`. */
  tooSmall: string
  tooLarge: string
}

interface WeightRules extends Pick<NumberRules, 'min' | 'max' | 'decimals'> {
  unit: string
  /** How the messages write a bound. */
  write?: (bound: number) => string
}

export const weightRules = ({ unit, write = String, ...rules }: WeightRules): NumberRules => ({
  ...rules,
  tooSmall: `Minimum weight is ${write(rules.min)} ${unit}`,
  tooLarge: `Maximum weight is ${write(rules.max)} ${unit}`,
})

export const writeNumber = (value: number, decimals: number): string => String(roundDecimals(value, decimals))

/** What is wrong with a typed text, if anything. */
export function checkNumber(
  text: string,
  { min, max, decimals, tooSmall, tooLarge }: NumberRules,
): string | undefined {
  const typed = text.trim()
  if (!typed) return REQUIRED
  if (!isValidNumber(replaceLocalDecimalWithDot(typed), 3, decimals)) return INVALID_WEIGHT
  const value = readTypedNumber(typed)
  if (value < min) return tooSmall
  return value > max ? tooLarge : undefined
}

export const numberSchema = (rules: NumberRules) =>
  string().test((text, { createError }) => {
    const message = checkNumber(text ?? '', rules)
    return message ? createError({ message }) : true
  })

/** Where a slider for such a number ends, so that it offers nothing that the rules refuse. */
export function getSliderEnds({ min, max }: NumberRules, step: number): { min: number; max: number } {
  const steps = (value: number) => roundDecimals(value / step, 6)
  return {
    min: roundDecimals(Math.ceil(steps(min)) * step, 6),
    max: roundDecimals(Math.floor(steps(max)) * step, 6),
  }
}
