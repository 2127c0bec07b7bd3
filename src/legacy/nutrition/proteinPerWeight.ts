import { roundDecimals } from '#/model/numbers'
import { isStandard } from '#/model/units'

// Grams of protein for each kilogram of bodyweight, which lifters who see pounds see for each pound.

const PER_POUND = 2.205

const bands = [
  { limit: 1.13, text: 'Very Low\n(Not Recommended)' },
  { limit: 1.57, text: 'Low' },
  { limit: 1.9, text: 'Moderate' },
  { limit: 2.45, text: 'High\n(Recommended for Strength)' },
  { limit: 3, text: 'Very High\n(Not Recommended)' },
]

export const toShownProtein = (grams: number, unitsIndex: number): number =>
  isStandard(unitsIndex) ? Math.floor(roundDecimals((100 * grams) / PER_POUND, 6)) / 100 : grams

export const toStoredProtein = (shown: number, unitsIndex: number): number =>
  isStandard(unitsIndex) ? roundDecimals(shown * PER_POUND, 5) : shown

/** How high a level is that the lifter sees. */
export function getProteinBand(shown: number, unitsIndex: number) {
  const found = bands.findIndex(({ limit }) => shown <= toShownProtein(limit, unitsIndex))
  const index = found < 0 ? bands.length - 1 : found
  return { index, text: bands[index]!.text }
}
