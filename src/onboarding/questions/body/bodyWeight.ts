/*
 * Converts a body weight between stored kilograms and the text of its field, and checks that text
 * against limits in the shown unit. The limits are defined in pounds only.
 */
import { DEFAULT_DECIMAL_DIGITS, readTypedNumber, roundDecimals } from '#/model/numbers'
import { getShownUnit, toShownWeight, toStoredWeight } from '#/model/shownWeight'
import { convertLbsToKg, isStandard } from '#/model/units'
import { checkTypedWeight } from './typedWeight'

const MIN_POUNDS = 50
const MAX_POUNDS = 400

const round = (weight: number) => roundDecimals(weight, DEFAULT_DECIMAL_DIGITS)

/** A stored weight as it stands in its field; 0 where there is none. */
export const writeBodyWeight = (kg: number | null, unitsIndex: number): string =>
  String(round(toShownWeight(kg ?? 0, unitsIndex)))

/** The field's text in kilograms. */
export const readBodyWeight = (text: string, unitsIndex: number): number =>
  toStoredWeight(readTypedNumber(text), unitsIndex)

export function checkBodyWeight(text: string, unitsIndex: number): string | undefined {
  // Rounded like the shown weights, so the limit in a message can itself be typed: 50 lb becomes
  // 22.68 and then 22.7 kg, 400 lb becomes 181.4 kg.
  const limit = (pounds: number) => (isStandard(unitsIndex) ? pounds : round(convertLbsToKg(pounds)))
  return checkTypedWeight(text, {
    unit: getShownUnit(unitsIndex),
    min: limit(MIN_POUNDS),
    max: limit(MAX_POUNDS),
  })
}
