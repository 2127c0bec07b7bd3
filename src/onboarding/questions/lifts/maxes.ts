import { HEAVIEST_MAX } from '#/model/detailsDefaults'
import { DEFAULT_DECIMAL_DIGITS, readTypedNumber, roundDecimals } from '#/model/numbers'
import { convertKgToLbsAndRoundToNearestFive, convertLbsToKg, isStandard } from '#/model/units'
import { checkTypedWeight } from '../body/typedWeight'

// A lift's max: stored in kilograms, shown and typed in the lifter's unit.

const pounds = { unit: 'lb', min: 45, max: 3000 }
const kilograms = { unit: 'kg', min: 20, max: HEAVIEST_MAX }
const MOST_DIGITS = 4

const getLimits = (unitsIndex: number) => (isStandard(unitsIndex) ? pounds : kilograms)
export const getMaxUnit = (unitsIndex: number) => getLimits(unitsIndex).unit

/** In the lifter's unit; 0 where there is none. */
const getShownMax = (kg: number | null, unitsIndex: number): number =>
  isStandard(unitsIndex) ? convertKgToLbsAndRoundToNearestFive(kg ?? 0) : (kg ?? 0)

/** A stored max as it stands in its field. */
export const writeMax = (kg: number | null, unitsIndex: number): string =>
  String(roundDecimals(getShownMax(kg, unitsIndex), DEFAULT_DECIMAL_DIGITS))

/** The field's text in kilograms. A text that nobody changed stands for the max itself, which may have more decimals. */
export function readMax(text: string, stored: number | null, unitsIndex: number): number {
  const max = text === writeMax(stored, unitsIndex) ? getShownMax(stored, unitsIndex) : readTypedNumber(text)
  return isStandard(unitsIndex) ? convertLbsToKg(max) : max
}

export const checkMax = (text: string, unitsIndex: number): string | undefined =>
  checkTypedWeight(text, getLimits(unitsIndex), MOST_DIGITS)
