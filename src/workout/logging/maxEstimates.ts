import { ModernizedRPEChart } from '#/data/rpeChart'
import { getEstimatedMaxRange, type EstimatedMaxRange } from '#/engine/estimatedMax'
import { convertLoad } from '#/engine/loadUnits'
import { readLoggedSet, readUnit, type LoggedSet } from '#/engine/loggedSets'
import type { ExerciseSettings, SetPerformance } from '#/model/exerciseTypes'
import { average } from '#/model/numberLists'
import { round } from '#/model/rounding'
import { getBlockVersion } from '#/model/weekCode'
import type { SetForm } from './setForm'

// The maxes that a set points to while it is being logged.

type Effort = Pick<SetForm, 'weight' | 'reps' | 'rpe' | 'units'>

/** The RPE whose load for these reps comes closest to a fraction of the max; null when the chart has no such reps. */
export function calculateRpeFromPercentage(reps: number, fraction: number): number | null {
  const row = ModernizedRPEChart[reps]
  if (!row) return null
  const target = Math.round(100 * fraction)
  const distanceOf = (rpe: number) => Math.abs((row[rpe] ?? Infinity) - target)
  const efforts = Array.from({ length: 19 }, (_, index) => 1 + index / 2)
  return efforts.reduce((best, rpe) => (distanceOf(rpe) < distanceOf(best) ? rpe : best))
}

/** [0, 0] when it can't be told. */
export function getEstimatedMax(set: Effort): EstimatedMaxRange {
  const { weight, reps, rpe, units } = readLoggedSet(set)
  const canTell = reps > 0 && reps <= 12 && rpe > 0 && weight > 0
  return canTell ? getEstimatedMaxRange({ weight, reps, rpe, units }) : [0, 0]
}

/** The ten-rep max that an accessory's set points to, in its unit; 0 when it can't be told. */
export function getEstimatedTenRepMax(set: Effort, weightIncrement: number): number {
  const { weight, reps, rpe: reserve } = readLoggedSet(set)
  if (!(reps > 0 && reps <= 15 && reserve < 5 && weight > 0)) return 0
  const performed = { weight, reps, rpe: 10 - reserve, isAccessory: true, weightIncrement }
  const [, high] = getEstimatedMaxRange({ ...performed, units: 'lb' })
  const estimate = Math.floor(Math.floor(0.739 * high) / weightIncrement) * weightIncrement
  const isTenRepMax = reps === 10 && (reserve === 0 || reserve === 1 || weight > estimate)
  return isTenRepMax ? weight : estimate
}

/** Reps on average from which an accessory has become too light, by block and its version. */
const MOST_REPS: Readonly<Record<string, Readonly<Record<string, number>>>> = {
  H: { 1: 16, 2: 14, 3: 12, 4: 10 },
  S: { 1: 12, 2: 10, 3: 8, 4: 8 },
}
const MOST_SECONDS = 60

/** What an accessory's ten-rep max should rise by after its last set; 0 when it shouldn't. */
export function getTenRepMaxIncrease({
  set,
  setIndex,
  performance,
  exercise,
  blockType,
  weightIncrement,
}: {
  /** The set that is being logged. */
  set: Effort
  setIndex: number
  /** The lift's logged sets. */
  performance: Readonly<Record<string, SetPerformance>> | undefined
  exercise: Pick<ExerciseSettings, 'style' | 'rm10'> | null | undefined
  blockType: string | null | undefined
  weightIncrement: number
}): number {
  const { style, rm10 } = exercise ?? {}
  const block = blockType?.[0] ?? ''
  const mostReps = style === 'TUT' ? MOST_SECONDS : MOST_REPS[block]?.[getBlockVersion(blockType)]
  if (!rm10 || !block || mostReps === undefined) return 0

  const others = Object.entries(performance ?? {}).filter(([key]) => Number(key) !== setIndex)
  const sets: LoggedSet[] = [...others.map(([, other]) => readLoggedSet(other)), readLoggedSet(set)]
  const units = readUnit(rm10.units)
  const weights = sets.map(({ weight, units: own }) => convertLoad(weight, own, units, weightIncrement))
  const reps = Math.ceil(average(sets.map(each => each.reps)))
  const workingWeight = round(rm10.amount * (block === 'H' ? 0.7 : 0.8), weightIncrement)
  const isTooLight = reps >= mostReps && round(average(weights), weightIncrement) >= workingWeight
  return isTooLight ? weightIncrement : 0
}
