import type { ExerciseSettings, WeightUnit } from '#/model/exerciseTypes'
import type { OrvaneSetValue } from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'
import { convertExactly, convertLoad } from '../loadUnits'
import { getExerciseUnit, readLoggedSet, type LoggedSet } from '../loggedSets'
import { getOrvaneIntensityRpeOrRange, getOrvaneWeightToLift } from './orvaneIntensity'
import { ModernizedRPEChart } from '#/data/rpeChart'
import { readGroupField, SET_GROUPS } from './setGroups'
import type { ExpectedPerformance } from '../older/setRow'
import { getStoredMax } from '../storedMax'

export interface OrvaneSetRow {
  /** The set to do next. */
  isActiveSet: boolean
  sameProtocolAsPreviousSet: boolean
  isUsingPercentageOverride: boolean
  /** The overridden percentage asks for more than anyone can do for these reps. */
  isAboveRpe10: boolean
  /** "RPE 8" */
  rpe: string
  /** "~97.5-102.5 kg"; null when no load can be told. */
  range: string | null
  expectedPerformance: ExpectedPerformance
}

/** Lists of flags go by the set's position among all sets of the lift. */
function hasPercentageOverride({ data, type }: OrvaneSetValue, position: number): boolean {
  const override = readGroupField(data, SET_GROUPS[type].prefix, 'IsPercentageOverride')
  return Boolean(Array.isArray(override) ? override[position] : override)
}

/**
 * The max that a logged set points to; 0 when its effort is missing or the chart has no such reps and RPE. A load that
 * the lifter couldn't lift once is the most that it can be.
 */
function estimateMax({ weight, reps, rpe, units }: LoggedSet, unit: WeightUnit): number {
  const percent = rpe > 0 && (reps ? ModernizedRPEChart[reps]?.[rpe] : 100)
  return percent ? (convertExactly(weight, units, unit) / percent) * 100 : 0
}

/** A row of the newer engine. Its load follows the set before it when that was of the same kind. */
export function getOrvaneSetRow({
  sets,
  setIndex,
  lift,
  exerciseDetails,
  rollingMax,
  isActiveExercise = false,
}: {
  /** All sets of the lift. */
  sets: readonly OrvaneSetValue[]
  /** The set's number in `performance`, from 1. */
  setIndex: number
  lift: Pick<ProgramDayLift, 'performance'>
  /** The exercise that is done, which may be another than the program's. */
  exerciseDetails: ExerciseSettings
  /** Of the set's kind, in the exercise's unit; 0 when there is none. */
  rollingMax: number
  isActiveExercise?: boolean
}): OrvaneSetRow {
  const set = sets[setIndex - 1]!
  const { data, type } = set
  const units = getExerciseUnit(exerciseDetails)
  const storedMax = getStoredMax(exerciseDetails)

  const [previous, current, next] = [-1, 0, 1].map(step => lift.performance?.[setIndex + step])
  const logged = previous && readLoggedSet(previous)
  const previousWeight = logged ? convertLoad(logged.weight, logged.units, units) : 0
  const sameProtocolAsPreviousSet = previous?.orvaneSetType === type

  const isUsingPercentageOverride = hasPercentageOverride(set, setIndex - 1)
  const percent = Math.round(100 * (data.percentage?.[0] ?? 0))
  const highestPercent = ModernizedRPEChart[data.reps?.[0] ?? 0]?.[10] ?? Infinity

  const shown = logged && sameProtocolAsPreviousSet ? estimateMax(logged, units) : 0
  const max = isUsingPercentageOverride ? storedMax : shown || rollingMax || storedMax
  const load = Number(getOrvaneWeightToLift(data, exerciseDetails, max, previousWeight))
  return {
    isActiveSet: !current && !next && (previous !== undefined || (isActiveExercise && setIndex === 1)),
    sameProtocolAsPreviousSet,
    isUsingPercentageOverride,
    isAboveRpe10: isUsingPercentageOverride && percent > highestPercent,
    ...getOrvaneIntensityRpeOrRange(data, exerciseDetails, max, units, previousWeight, type),
    expectedPerformance: { reps: data.reps ?? [], rpe: data.rpe ?? [], weight: load ? [load] : [], units },
  }
}
