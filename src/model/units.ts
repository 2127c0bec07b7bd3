import { roundToIncrement } from './rounding'
import type { WeightUnit } from './exerciseTypes'

// Two pound factors are in use, and stored loads follow from both: each conversion keeps its own.

/** Pounds and inches. */
export const STANDARD_INDEX = 0
/** Kilograms and centimetres. */
export const METRIC_INDEX = 1

/** By units index. */
export const UNIT_TYPE_DATA = ['standard', 'metric'] as const
export const WEIGHT_UNIT_DATA = ['lb', 'kg'] as const

/** For bodyweight, food, maxes, and loads that the next sets follow from. */
const EXACT_POUNDS_PER_KILOGRAM = 2.20462
/** For loads as they are shown or recorded in the other unit, rounded to its plates (`loadUnits`). */
export const PLATE_POUNDS_PER_KILOGRAM = 2.20456

const CENTIMETRES_PER_INCH = 2.54

export const isStandard = (index: unknown): boolean => index === STANDARD_INDEX
export const isMetric = (index: unknown): boolean => index === METRIC_INDEX // no screen uses it

export function weightUnitFromIndex(index: number | null | undefined): WeightUnit | undefined {
  return WEIGHT_UNIT_DATA[index ?? -1]
}

/** No screen uses it. */
export const weightUnitFor = (system: string | null | undefined): WeightUnit =>
  system === 'standard' ? 'lb' : 'kg'

export const convertKgToLbs = (kg: number): number => kg * EXACT_POUNDS_PER_KILOGRAM
export const convertLbsToKg = (lb: number): number => lb / EXACT_POUNDS_PER_KILOGRAM

export const convertKgToLbsAndRoundToNearestFive = (kg: number): number =>
  roundToIncrement(convertKgToLbs(kg), 5)

export const convertKgToLbsAndRoundToNearestPointFive = (kg: number): number =>
  roundToIncrement(convertKgToLbs(kg), 0.5)

export const convertLbsToKgAndRoundToNearestTwoPointFive = (lb: number): number =>
  roundToIncrement(convertLbsToKg(lb), 2.5)

/** Grams per pound of bodyweight to grams per kilogram. */
export const toMetricProteinLevel = (grams: number): number =>
  1000 * ((grams / 1000) * EXACT_POUNDS_PER_KILOGRAM)
/** Grams per kilogram of bodyweight to grams per pound. */
export const toStandardProteinLevel = (grams: number): number =>
  1000 * (grams / 1000 / EXACT_POUNDS_PER_KILOGRAM)

export const convertCmToInches = (cm: number): number => cm / CENTIMETRES_PER_INCH
export const convertInchesToCm = (inches: number): number => inches * CENTIMETRES_PER_INCH

export function convertInchesToFeetAndInches(inches: number): [feet: number, inches: number] {
  const total = Math.round(inches)
  return [Math.floor(total / 12), total % 12]
}

/** No screen uses it. */
export const convertCmToFeetAndInches = (cm: number) => convertInchesToFeetAndInches(convertCmToInches(cm))

/** No screen uses it. */
export const convertFeetAndInchesToCm = (feet: number, inches: number): number =>
  convertInchesToCm(12 * feet + inches)

/** No screen uses it. */
export const convertWeightChangePerWeekToMonth = (changePerWeek: number): number => (changePerWeek / 7) * 30
