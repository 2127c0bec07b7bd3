import type { WeightUnit } from '#/model/exerciseTypes'
import { convertKgToLbs, convertLbsToKg, PLATE_POUNDS_PER_KILOGRAM } from '#/model/units'
import { round } from '#/model/rounding'

/** Rounds to the nearest 2.5 kg unless told otherwise. */
export const convertToKG = (pounds: number, increment = 2.5): number =>
  round(pounds / PLATE_POUNDS_PER_KILOGRAM, increment)

/** Rounds up to a multiple of 5 lb unless told otherwise. */
export const convertToLB = (kilograms: number, increment = 5): number =>
  round(kilograms * PLATE_POUNDS_PER_KILOGRAM, increment)

const isKilograms = (units: string | null | undefined): boolean => units?.toLowerCase() === 'kg'

/** A load as it reads in another unit; one that is in that unit already stays as it is. */
export function convertLoad(
  load: number,
  from: WeightUnit | null | undefined,
  to: WeightUnit | null | undefined,
  increment?: number,
): number {
  if (isKilograms(from) === isKilograms(to)) return load
  return isKilograms(to) ? convertToKG(load, increment) : convertToLB(load, increment)
}

/**
 * By the exact factor and without rounding, for whatever the next sets follow from: rounding up would make every set of
 * a lifter heavier whose plates are in the other unit.
 */
export function convertExactly(load: number, from: WeightUnit, to: WeightUnit): number {
  if (from === to) return load
  return to === 'kg' ? convertLbsToKg(load) : convertKgToLbs(load)
}

/** A typed number with a decimal comma, readable as a number. */
export { replaceLocalDecimalWithDot as convertDecimal } from '#/model/numbers'
