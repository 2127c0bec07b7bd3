import type { PerformancePost, WeightUnit } from '#/model/exerciseTypes'
import { round, type RoundingMode } from '#/model/rounding'
import { ModernizedRPEChart } from '#/data/rpeChart'
import { readLoggedSet } from './loggedSets'

export interface PerformedSet {
  /** Numbers, or the texts that the lifter typed. */
  weight: number | string | null | undefined
  reps: number | string
  /** An accessory's reps in reserve must be turned into an RPE first. */
  rpe: number | string
  units?: WeightUnit | null
  isAccessory?: boolean
  weightIncrement?: number
}

export type EstimatedMaxRange = [low: number, high: number]

function getDefaultIncrement(isAccessory: boolean, units: WeightUnit | null | undefined): number {
  if (isAccessory) return 1
  return units?.toLowerCase() === 'kg' ? 2.5 : 5
}

/** The more reps, the wider the range and the lower its ends. */
function getSpread(reps: number): { spread: number; mode: RoundingMode } {
  if (reps < 6) return { spread: 0.025, mode: 'ceil' }
  if (reps === 6 || reps === 7) return { spread: 0.04, mode: 'round' }
  return { spread: 0.05, mode: 'floor' }
}

/** The one-rep max that a set points to, in the set's unit; [0, 0] when it can't be told. */
export function getEstimatedMaxRange({
  weight: performedWeight,
  reps: performedReps,
  rpe: performedRpe,
  units,
  isAccessory = false,
  weightIncrement = 0,
}: PerformedSet): EstimatedMaxRange {
  const weight = Number(performedWeight)
  const givenReps = Number(performedReps)
  if (!weight) return [0, 0]
  const increment = weightIncrement > 0 ? weightIncrement : getDefaultIncrement(isAccessory, units)

  let reps = givenReps
  let rpe = Number(performedRpe)
  if (reps > 12) {
    rpe -= reps - 12
    reps = 12
  }
  if (rpe > 10) {
    reps -= rpe - 10
    rpe = 10
  }
  if (rpe < 6) rpe = 6
  // A single that left nothing in reserve is the max itself.
  if (givenReps === 1 && rpe >= 10) return [weight, weight]

  const percent = ModernizedRPEChart[reps]?.[rpe] ?? NaN
  const chartEstimate = round((weight / percent) * 100, increment)
  const effectiveReps = reps + (10 - rpe)
  const linearEstimate = round(weight * effectiveReps * 0.0333 + weight, increment)
  const centre = (chartEstimate + linearEstimate) / 2
  const { spread, mode } = getSpread(givenReps)
  return [round(centre - centre * spread, increment, mode) || 0, round(centre, increment, mode) || 0]
}

/** How hard a set was against the most one can do for its reps: percent with one decimal. */
export function getRelativeIntensity(reps: number, rpe: number): number | null {
  const row = ModernizedRPEChart[reps]
  const [cell, top] = [row?.[rpe], row?.[10]]
  return cell && top ? Math.round((cell / top) * 1000) / 10 : null
}

export interface MaxEstimate {
  low: number
  high: number
  middle: number
}

/** The one-rep max that a set points to, in the set's unit; nothing when it can't be told. */
export function estimateMax({
  performance: set,
  setIndex,
  isAccessory,
  lift,
}: Pick<PerformancePost, 'performance' | 'setIndex' | 'isAccessory' | 'lift'>): MaxEstimate | undefined {
  const { weight, reps, rpe, units } = readLoggedSet(set)
  if (set.subFourRpe || set.isPercentageOverrideSub4) {
    // Too easy for the estimator. The fraction of the max that the program prescribed says more.
    const fraction = lift.orvane?.[setIndex]?.percentage?.[0]
    const estimate = set.estimatedMaxFromPercentage ?? (weight && fraction ? weight / fraction : null)
    return estimate === null ? undefined : { low: estimate, high: estimate, middle: estimate }
  }
  // An accessory's effort is logged in reps in reserve.
  const effort = isAccessory ? 10 - rpe : rpe
  const [low, high] = getEstimatedMaxRange({ weight, reps, rpe: effort, units, isAccessory })
  return { low, high, middle: Math.ceil((low + high) / 2) }
}
