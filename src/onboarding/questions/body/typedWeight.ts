/*
 * Checks a typed weight in the unit it was typed in, first its range, limits included, and then
 * its format.
 */
import { isValidNumber, readTypedNumber, replaceLocalDecimalWithDot } from '#/model/numbers'
import { INVALID_WEIGHT } from '#/ui/forms/validationMessages'

interface WeightLimits {
  unit: string
  min: number
  max: number
}

/** What is wrong with a typed weight, if anything. */
export function checkTypedWeight(
  text: string,
  { unit, min, max }: WeightLimits,
  integerDigits?: number,
): string | undefined {
  const weight = readTypedNumber(text)
  if (weight < min) return `Minimum weight is ${min} ${unit}`
  if (weight > max) return `Maximum weight is ${max} ${unit}`
  // Comes last, so a text that reads as too small gets the minimum message instead of this one.
  return isValidNumber(replaceLocalDecimalWithDot(text.trim()), integerDigits) ? undefined : INVALID_WEIGHT
}
