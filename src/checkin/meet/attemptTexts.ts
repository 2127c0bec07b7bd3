import { convertToKG, convertToLB } from '#/engine/loadUnits'
import type { WeightUnit } from '#/model/exerciseTypes'
import { roundToIncrement } from '#/model/rounding'
import { convertKgToLbs, convertLbsToKg } from '#/model/units'

/** A press on plus or minus. */
export const STEPS = { kg: 2.5, lb: 5 } as const

/** The same in kilograms, as attempts are stored. */
export const stepInKilograms = (units: WeightUnit): number =>
  units === 'kg' ? STEPS.kg : convertLbsToKg(STEPS.lb)

/** What goes on the bar, and what a plate less or more would make of it. */
export function getShownWeights(kilograms: number, units: WeightUnit) {
  const weight = roundToIncrement(units === 'kg' ? kilograms : convertKgToLbs(kilograms), STEPS[units])
  return { weight, low: Math.max(0, weight - STEPS[units]), high: weight + STEPS[units] }
}

/** A lift without a max has attempts without a weight. */
const UNKNOWN = 'N/A'

/** "182.5kg" */
export const describeAttempt = (weight: number, units: WeightUnit): string =>
  weight ? `${weight.toFixed(1)}${units}` : UNKNOWN

/** "402.0 lb" for 182.5 kg: what the loaders read who count in the other unit. */
export function describeInOtherUnit(weight: number, units: WeightUnit): string {
  if (!weight) return UNKNOWN
  return units === 'kg'
    ? `${convertToLB(weight, 1).toFixed(1)} lb`
    : `${convertToKG(weight, 1).toFixed(1)} kg`
}
