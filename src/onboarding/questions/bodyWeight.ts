/*
 * Converts a body weight between stored kilograms and the text of its field, and checks the text
 * in the unit it is shown in. Weights convert only for the standard system; in the other one they
 * pass through as kilograms.
 */
import { DEFAULT_DECIMAL_DIGITS, roundDecimals } from '#/state/numbers'
import { convertKgToLbs, convertLbsToKg, isStandard, weightUnitFromIndex } from '#/state/units'
import { checkTypedWeight, readTypedWeight } from './typedWeight'

const MIN_POUNDS = 50
const MAX_POUNDS = 400

const round = (weight: number) => roundDecimals(weight, DEFAULT_DECIMAL_DIGITS)

/**
 * An index without a unit falls back to kg, in line with the conversions here, which treat
 * whatever isn't standard as kilograms.
 */
export const getWeightUnit = (unitsIndex: number) => weightUnitFromIndex(unitsIndex) ?? 'kg'

/** A stored weight as it stands in its field; 0 where there is none. */
export function writeBodyWeight(kg: number | null, unitsIndex: number): string {
  const weight = kg ?? 0
  return String(round(isStandard(unitsIndex) ? convertKgToLbs(weight) : weight))
}

/** The field's text in kilograms. */
export const readBodyWeight = (text: string, unitsIndex: number): number =>
  isStandard(unitsIndex) ? convertLbsToKg(readTypedWeight(text)) : readTypedWeight(text)

export function checkBodyWeight(text: string, unitsIndex: number): string | undefined {
  // The pound limits are the source for both systems; in kilograms they are converted and then
  // rounded like a written weight.
  const limit = (pounds: number) => (isStandard(unitsIndex) ? pounds : round(convertLbsToKg(pounds)))
  return checkTypedWeight(text, {
    unit: getWeightUnit(unitsIndex),
    min: limit(MIN_POUNDS),
    max: limit(MAX_POUNDS),
  })
}
