/*
 * Supplies the bounds and level names for the protein question. The limits are constants in grams
 * per kilogram, converted to the shown unit before anything is compared with them.
 */
import { PROTEIN_VERY_HIGH_PREFERENCE, PROTEIN_VERY_LOW_PREFERENCE } from '#/program/targets/constants'
import { getShownUnit } from '#/model/shownWeight'
import { isStandard, toStandardProteinLevel } from '#/model/units'
import { weightRules, type NumberRules } from './numberRules'

// Grams of protein for each pound or kilogram of bodyweight, as the lifter sees them.

const toShownBound = (gramsPerKilogram: number, unitsIndex: number) =>
  isStandard(unitsIndex) ? toStandardProteinLevel(gramsPerKilogram) : gramsPerKilogram

const getMinProteinLevel = (unitsIndex: number) => toShownBound(PROTEIN_VERY_LOW_PREFERENCE, unitsIndex)
const getMaxProteinLevel = (unitsIndex: number) => toShownBound(PROTEIN_VERY_HIGH_PREFERENCE, unitsIndex)

export const getProteinRules = (unitsIndex: number): NumberRules =>
  weightRules({
    min: getMinProteinLevel(unitsIndex),
    max: getMaxProteinLevel(unitsIndex),
    decimals: 2,
    unit: getShownUnit(unitsIndex),
    // Converted bounds can have long fractions, so the messages show two decimals.
    write: bound => bound.toFixed(2),
  })

/**
 * Splits the range by share, not by fixed grams. With bounds of 1 and 3 the limits would be 1.3,
 * 1.7, 2 and 2.5. A value on a limit belongs to the higher level, except that 2.5 is still High.
 */
export function toProteinLevel(value: number, unitsIndex: number) {
  const min = getMinProteinLevel(unitsIndex)
  const range = getMaxProteinLevel(unitsIndex) - min
  if (value < min + 0.15 * range) return 'Very Low'
  if (value < min + 0.35 * range) return 'Low'
  if (value < min + 0.5 * range) return 'Moderate'
  return value <= min + 0.75 * range ? 'High' : 'Very High'
}

export function toTagText(level: ReturnType<typeof toProteinLevel>): string {
  return level === 'High' ? 'High, recommended for strength' : level
}
