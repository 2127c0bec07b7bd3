import { isValidNumber, replaceLocalDecimalWithDot } from '#/state/numbers'
import { INVALID_WEIGHT } from '#/ui/forms/validationMessages'

export interface WeightLimits {
  unit: string
  min: number
  max: number
}

/** 0 for a text that is no number. */
export const readTypedWeight = (text: string): number => Number(replaceLocalDecimalWithDot(text)) || 0

/** What is wrong with a typed weight, if anything. */
export function checkTypedWeight(
  text: string,
  { unit, min, max }: WeightLimits,
  integerDigits?: number,
): string | undefined {
  const weight = readTypedWeight(text)
  if (weight < min) return `Minimum weight is ${min} ${unit}`
  if (weight > max) return `Maximum weight is ${max} ${unit}`
  return isValidNumber(replaceLocalDecimalWithDot(text), integerDigits) ? undefined : INVALID_WEIGHT
}
