import type { ExerciseSettings } from '#/model/exerciseTypes'
import {
  convertKgToLbsAndRoundToNearestFive,
  convertLbsToKgAndRoundToNearestTwoPointFive,
} from '#/model/units'
import { parseBenchmarkSetting } from './benchmarkSets'
import { getSlotType, isBenchmarkProgram, isBridge, isSetProgram, type EngineLift } from './liftKinds'
import { getExerciseUnit, isOfOtherExercise, readLoggedSet, type LoggedSet } from '../loggedSets'
import { clamp } from '#/model/numberLists'
import { findNearestRpe, ModernizedRPEChart, RPEChart, type RPEChartTable } from '#/data/rpeChart'
import { getPlannedLoads } from './setRow'
import { MAX_INTENSITY_ADJUSTMENT, withoutNoise, type SetKind, type SetValue } from './setValue'

// What the logged sets say about the day, as a fraction of the max that the next sets gain or lose.

/** The readiness of a lift that needs a deload: its sets are done at RPE 6. */
export const DELOAD_OFFSET = -0.08

type AdjustmentRow = readonly number[]

/** Columns: RPE 4 to 10 in half steps. What a table leaves out changes nothing. */
const readColumn = (row: AdjustmentRow | undefined, rpe: number): number => row?.[(rpe - 4) * 2] ?? 0

/** By the sets that remain, the set itself included. */
const dropSetAdjustments: Readonly<Record<number, AdjustmentRow>> = {
  6: [0.03, 0.03, 0.02, 0.02, 0, 0, 0, 0, 0, -0.02, -0.04, -0.06, -0.06],
  5: [0.03, 0.03, 0.02, 0.02, 0, 0, 0, 0, 0, -0.01, -0.02, -0.04, -0.06],
  4: [0.03, 0.03, 0.02, 0.02, 0, 0, 0, 0, 0, 0, -0.02, -0.04, -0.06],
  3: [0.03, 0.03, 0.02, 0.02, 0.01, 0, 0, 0, 0, 0, -0.02, -0.04, -0.06],
  2: [0.03, 0.03, 0.02, 0.02, 0.02, 0.01, 0, 0, 0, 0, -0.02, -0.04, -0.06],
  1: [0.03, 0.03, 0.02, 0.02, 0.02, 0.02, 0, 0, 0, 0, -0.02, -0.04, -0.06],
}

/** By the top set's planned intensity. */
const topSetAdjustments: readonly (readonly [intensity: number, row: AdjustmentRow])[] = [
  [0.92, [0.06, 0.05, 0.04, 0.04, 0.03, 0.02, 0.01, 0, 0, 0, -0.02, -0.03, -0.04]],
  [0.9, [0.08, 0.07, 0.06, 0.06, 0.05, 0.04, 0.03, 0.02, 0.01, 0, 0, 0, -0.02]],
  [0.88, [0.09, 0.09, 0.08, 0.08, 0.07, 0.06, 0.05, 0.04, 0.03, 0.02, 0.01, 0, 0]],
  [0.87, [0.04, 0.03, 0.02, 0.01, 0, 0, 0, 0, 0, 0, 0, -0.01, -0.02]],
]

/** How far a top set's logged RPE lies from the planned one. */
function getRPETypeAdjustment(plannedRpe: number, loggedRpe: number): number {
  if (loggedRpe < 4 || loggedRpe > 10) return 0
  if (loggedRpe <= 4.5) return 0.02
  const excess = loggedRpe - plannedRpe
  if (excess >= 1) return -0.02 * excess
  return excess <= -1 ? 0.01 : 0
}

/** What a top set of this RPE says. One that is planned as an RPE counts as heavy. */
function judgeTopSet({ intensity: [planned = 0], rpe: [plannedRpe = 0] }: SetValue, rpe: number): number {
  const key = planned >= 0.92 ? 0.92 : planned <= 0.87 ? 0.87 : planned
  const row = topSetAdjustments.find(([intensity]) => intensity === key)
  // Between the table's rows the effort counts against the plan.
  return row ? readColumn(row[1], rpe) : getRPETypeAdjustment(plannedRpe, rpe)
}

/**
 * Other reps than planned: the RPE at which the shown fraction of the max would have been done for the planned reps,
 * and what is left over when even RPE 10 doesn't reach it.
 */
function translateEffort(
  chart: RPEChartTable,
  plannedReps: number,
  loggedReps: number,
  loggedRpe: number,
): { rpe: number; excess: number } | null {
  const cell = chart[loggedReps]?.[loggedRpe]
  const row = chart[plannedReps]
  if (!cell || !row) return null
  const percent = Math.round(cell)
  const rpe = findNearestRpe(row, percent)
  return { rpe, excess: rpe === 10 ? (row[10]! - percent) / 100 : 0 }
}

interface CarryOverContext {
  lift: EngineLift
  exerciseDetails: ExerciseSettings
  /** What readiness adds to the first set. */
  intensityOffset: number
  /** The number of sets planned today. */
  count: number
}

function getTopSetAdjustment(topSet: SetValue, logged: LoggedSet, context: CarryOverContext): number {
  const isDeloadReadiness = context.intensityOffset === DELOAD_OFFSET
  const rpe = isDeloadReadiness ? 6 : logged.rpe
  if (!topSet.reps.includes(logged.reps)) {
    const loggedReps = Math.floor(clamp(logged.reps, 1, 12))
    const effort = translateEffort(ModernizedRPEChart, topSet.reps[0] ?? 0, loggedReps, rpe)
    return effort ? effort.excess + judgeTopSet(topSet, effort.rpe) : 0
  }
  if (context.exerciseDetails.max?.amount) return judgeTopSet(topSet, logged.rpe)

  const [plannedRpe, ...others] = topSet.rpe
  const isSingleRpe = plannedRpe !== undefined && plannedRpe >= 6 && others.length === 0
  if (!isSingleRpe || topSet.rpe.includes(Math.round(rpe))) return 0
  return getRPETypeAdjustment(isDeloadReadiness ? 6 : plannedRpe, rpe)
}

/** A benchmark set that was done as asked says nothing against the lifter, though its reps aren't those of the plan. */
function getPlannedReps({ set, reps: [planned = 0] }: SetValue, lift: EngineLift): number {
  const reps = parseBenchmarkSetting(lift.benchmarkTopSetSettings?.[set - 1])?.reps
  return typeof reps === 'number' ? reps : planned
}

/** What the effort of the set before says about the next one. */
function getEffortAdjustment(
  chart: RPEChartTable,
  previous: SetValue,
  logged: LoggedSet,
  { lift, count }: CarryOverContext,
): number {
  const remaining = isSetProgram(lift) ? 6 : clamp(count - previous.set, 1, 6)
  const row = dropSetAdjustments[remaining]
  const plannedReps = getPlannedReps(previous, lift)
  if (plannedReps === 0 || plannedReps === logged.reps) return readColumn(row, logged.rpe)
  const effort = translateEffort(chart, clamp(plannedReps, 1, 12), clamp(logged.reps, 1, 12), logged.rpe)
  return effort ? effort.excess + readColumn(row, effort.rpe) : 0
}

/** The load that comes closest on plates of the other unit; `convertLoad` would round pounds up. */
const TO_PLATES = {
  kg: convertLbsToKgAndRoundToNearestTwoPointFive,
  lb: convertKgToLbsAndRoundToNearestFive,
}

/** A set that was lighter or heavier than its row asked for moves the next ones along, within limits. */
function getWeightAdjustment(
  previous: SetValue,
  first: SetValue,
  logged: LoggedSet,
  exerciseDetails: ExerciseSettings,
): number {
  const { weight, units } = logged
  if (isOfOtherExercise(previous.performance, exerciseDetails.exerciseShortcode)) return 0
  const hasLoad =
    previous.type === 'dropSet' || (previous.type === 'straightSets' && exerciseDetails.max?.amount)
  const planned = hasLoad ? getPlannedLoads(previous, first, exerciseDetails) : []
  if (planned.length === 0 || weight === 0) return 0
  const loads = units === getExerciseUnit(exerciseDetails) ? planned : planned.map(TO_PLATES[units])
  const [low, high] = [Math.min(...loads), Math.max(...loads)]
  if (weight > high) return Math.min((weight - high) / high, 0.12)
  return weight < low ? Math.max((weight - low) / low, -0.1) : 0
}

/** The adjustment of the set that follows `sets`. */
export function getCarriedAdjustment(
  sets: readonly SetValue[],
  type: SetKind,
  context: CarryOverContext,
): number {
  const { lift, exerciseDetails } = context
  const first = sets[0]
  const previous = sets.at(-1)
  if (!first || !previous) return 0

  const isBenchmark = isBenchmarkProgram(lift)
  const benchmarkCount = lift.benchmarkTopSetSettings?.length ?? 0
  const logged = readLoggedSet(previous.performance)
  let adjustment = 0
  if (logged.rpe > 0 && !isBridge(lift) && getSlotType(lift) !== 'T') {
    const followsTopSets = type !== 'straightSets' && sets.length === benchmarkCount + 1
    if (followsTopSets && !isBenchmark) {
      adjustment += getTopSetAdjustment(first, logged, context)
    } else {
      // Only the sets right behind the top sets go by the newer chart.
      const chart = followsTopSets ? ModernizedRPEChart : RPEChart
      adjustment += getEffortAdjustment(chart, previous, logged, context)
    }
    if (!isBenchmark) adjustment += getWeightAdjustment(previous, first, logged, exerciseDetails)
  }
  if (!isBenchmark || sets.length > benchmarkCount + 1) adjustment += previous.intensityAdj
  return withoutNoise(adjustment)
}

/** The day has cost so much that another set would do no good. */
export const isFinished = (lift: EngineLift, adjustment: number): boolean =>
  adjustment < MAX_INTENSITY_ADJUSTMENT && !isSetProgram(lift) && !isBenchmarkProgram(lift) && !isBridge(lift)
