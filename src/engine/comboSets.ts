import { isPerSide } from '#/data/exercises/catalogue'
import type { ExerciseSettings, WeightUnit } from '#/model/exerciseTypes'
import { round } from '#/model/rounding'
import type { ProgramDayLift } from '#/model/types'
import { toList } from '#/model/numberLists'
import { convertLoad } from './loadUnits'
import { getExerciseUnit, getWeightIncrement, readUnit } from './loggedSets'
import { withoutNoise } from './older/setValue'

// Accessories that are done together. Their loads are fractions of the ten-rep max; without one it is tested first.

export interface ComboLoad {
  /** [0]: the load tells enough. */
  reps: number[]
  /** One fraction of the ten-rep max. */
  percentage: number[]
  weightIncrement: number
  isPerSide: boolean
  isBandsOnly: boolean
  isBodyweightOnly: boolean
}

export interface ComboSetValue extends ComboLoad {
  lift: ProgramDayLift
  /** From 1. */
  set: number
  /** Reps in reserve. */
  rpe: number[]
  intensity: number[]
  is10RMTest: boolean
  isLastSet: boolean
}

const TEST_EFFORTS = [[4], [3], [0, 1]]

const isBandsOnly = (exercise: ExerciseSettings | null | undefined): boolean =>
  !!exercise && !exercise.rm10?.amount && Object.values(exercise.rm10?.bands ?? {}).some(Boolean)

/** A test that has begun stays one, though its first set already gives a ten-rep max. */
export function isTenRepMaxTest(
  lift: Pick<ProgramDayLift, 'performance'>,
  exercise: ExerciseSettings | null | undefined,
): boolean {
  const isUnknown =
    !!exercise && !exercise.rm10?.amount && !exercise.rm10?.usingBodyweight && !isBandsOnly(exercise)
  return isUnknown || !!lift.performance?.[0]?.is10RMTest
}

/** The sets of one lift of a group. */
export function buildComboLiftSets({
  lift,
  exercise,
  setCount,
  blockType,
}: {
  lift: ProgramDayLift
  exercise: ExerciseSettings | null | undefined
  /** Of the whole group. */
  setCount: number
  /** The week's code. */
  blockType: string | null | undefined
}): ComboSetValue[] {
  const is10RMTest = isTenRepMaxTest(lift, exercise)
  const efforts: number[][] = is10RMTest
    ? TEST_EFFORTS
    : Array.from({ length: setCount }, () => toList(lift.intensity).slice())
  return efforts.map((intensity, index) => ({
    lift,
    set: index + 1,
    reps: [is10RMTest ? 10 : 0],
    percentage: [blockType?.startsWith('H') ? 0.7 : 0.8],
    rpe: is10RMTest ? intensity : [2, 3],
    intensity,
    is10RMTest,
    isLastSet: index === efforts.length - 1,
    weightIncrement: getWeightIncrement(exercise),
    isPerSide: isPerSide(exercise?.exerciseShortcode),
    isBandsOnly: !is10RMTest && isBandsOnly(exercise),
    isBodyweightOnly: !is10RMTest && !!exercise?.rm10?.usingBodyweight,
  }))
}

/** What the fractions of a group's lift apply to, in the exercise's unit; 0 when nobody knows. */
export function getTenRepMax(exercise: ExerciseSettings | null | undefined): number {
  const { amount = 0, units } = exercise?.rm10 ?? {}
  return convertLoad(amount, readUnit(units), getExerciseUnit(exercise))
}

export const getComboLoad = (max: number, { percentage, weightIncrement }: ComboLoad): number =>
  round(withoutNoise(max * (percentage[0] ?? 0)), weightIncrement)

/** "10 Reps / Side", "57.5kg", "Banded", or nothing when no load can be told. */
export function getWeightDisplay({
  weightToUse,
  unitsToUse,
  set,
}: {
  /** The ten-rep max. */
  weightToUse: number
  unitsToUse: WeightUnit
  set: ComboLoad
}): string {
  if (set.reps[0] !== 0) return `${set.reps.join('-')} Reps${set.isPerSide ? ' / Side' : ''}`
  if (set.isBandsOnly) return 'Banded'
  if (set.isBodyweightOnly) return 'Bodyweight'
  const load = getComboLoad(weightToUse, set)
  return load ? `${load}${unitsToUse}` : ''
}
