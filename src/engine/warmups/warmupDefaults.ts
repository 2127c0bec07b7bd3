import type { WarmupStyle, WeightUnit } from '#/model/exerciseTypes'
import { WEIGHT_UNIT_DATA } from '#/model/units'

// What counts for an exercise as long as neither its settings nor the lifter's profile say otherwise.

/** No screen uses it. */
export const warmupStyles = [
  'Use Higher Reps',
  'Standard',
  'Use Lower Reps',
] as const satisfies readonly WarmupStyle[]

export const defaultWarmupValues: { units: WeightUnit; maxWarmupReps: number; warmupStyle: WarmupStyle } = {
  units: 'kg',
  maxWarmupReps: 10,
  warmupStyle: 'Standard',
}

export const defaultWeightPerCollar = 0

export const defaultBarWeight = (units: string | null | undefined): number => (units === 'kg' ? 20 : 45)

/** What the smallest plates can balance: bars and collars have any weight in these steps. */
export const smallestStep = (units: WeightUnit): number => (units === 'kg' ? 0.25 : 0.5)

/** 0 for "lb", 1 for "kg", -1 for anything else. */
export const warmupWeightUnitsToIndex = (units: string | null | undefined): number =>
  WEIGHT_UNIT_DATA.findIndex(unit => unit === units)

/** Plates that not every gym has, by the number of pairs: "0" to "5" or "5+". */
export const defaultSpecialtyPlates = { '100 lb': '0', '55 lb': '0', '35 lb': '0', '50 kg': '0' }
