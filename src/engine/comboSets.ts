import { isPerSide } from '#/data/exercises/catalogue'
import type { ExerciseSettings, WeightUnit } from '#/model/exerciseTypes'
import { toList } from '#/model/numberLists'
import { round } from '#/model/rounding'
import type { ProgramDayLift } from '#/model/types'
import { convertLoad } from './loadUnits'
import { getExerciseUnit, getWeightIncrement, isOfOtherExercise, readUnit } from './loggedSets'
import { withoutNoise } from './older/setValue'
import { splitByExercise } from './swappedSets'

// Accessories that are done in turn. Their loads are fractions of a ten-rep max, which the lifter first has to find.

export interface ComboSetValue {
  /** "" from the sixth lift on. */
  liftLetter: string
  lift: ProgramDayLift
  exerciseDetails: ExerciseSettings | null | undefined
  /** From 1; logged under one less. */
  set: number
  reps: number[]
  percentage: number[]
  rpe: number[]
  /** Reps in reserve, as the row shows them. */
  intensity: readonly number[]
  is10RMTest: boolean
  isLastSet: boolean
  isBandsOnly: boolean
  isBodyweightOnly: boolean
  isPerSide: boolean
  weightIncrement: number
}

export const alphabet = ['A', 'B', 'C', 'D', 'E']

/** Reps in reserve of the three sets that lead to a ten-rep max. */
const TEST_SETS = [[4], [3], [0, 1]]

const isBandsOnly = (exercise: ExerciseSettings | null | undefined) =>
  !exercise?.rm10?.amount && Object.values(exercise?.rm10?.bands || {}).some(Boolean)

export const lacks10RM = (exercise: ExerciseSettings | null | undefined): boolean =>
  !!exercise && !exercise.rm10?.amount && !exercise.rm10?.usingBodyweight && !isBandsOnly(exercise)

/** A test that has begun stays one. There is none any more when its last set was done before a swap. */
export function isIn10RMTest(lift: ProgramDayLift, exercise: ExerciseSettings | null | undefined): boolean {
  const last = lift.performance?.[TEST_SETS.length - 1]
  if (lacks10RM(exercise)) return !isOfOtherExercise(last, exercise?.exerciseShortcode)
  return !!splitByExercise(lift).at(-1)!.performance?.[0]?.is10RMTest
}

export function buildComboLiftSets({
  lift,
  position,
  setCount,
  exerciseDetails,
  blockType,
}: {
  lift: ProgramDayLift
  position: number
  /** Of the whole group. */
  setCount: number
  exerciseDetails: ExerciseSettings | null | undefined
  /** The week's code. */
  blockType: string
}): ComboSetValue[] {
  const isTest = isIn10RMTest(lift, exerciseDetails)
  const count = isTest ? TEST_SETS.length : setCount
  return Array.from({ length: count }, (_, index) => {
    const testRIR = TEST_SETS[index] ?? []
    return {
      lift,
      exerciseDetails,
      liftLetter: alphabet[position] ?? '',
      set: index + 1,
      reps: [isTest ? 10 : 0],
      percentage: [blockType.startsWith('H') ? 0.7 : 0.8],
      rpe: isTest ? testRIR : [2, 3],
      intensity: isTest ? testRIR : toList(lift.intensity),
      is10RMTest: isTest,
      isLastSet: index === count - 1,
      isBandsOnly: isBandsOnly(exerciseDetails),
      isBodyweightOnly: !!exerciseDetails?.rm10?.usingBodyweight,
      isPerSide: isPerSide(exerciseDetails?.exerciseShortcode),
      weightIncrement: getWeightIncrement(exerciseDetails),
    }
  })
}

/** Set by set: the first of every lift, then the second of every lift that has one. */
export function interleave<Line>(lists: readonly (readonly Line[])[]): Line[][] {
  const rounds = Math.max(0, ...lists.map(({ length }) => length))
  return Array.from({ length: rounds }, (_, index) => lists.flatMap(list => list[index] ?? []))
}

type LoadedSet = Pick<
  ComboSetValue,
  'reps' | 'percentage' | 'weightIncrement' | 'isPerSide' | 'isBandsOnly' | 'isBodyweightOnly'
>

export const getComboLoad = (rm10: number, { percentage, weightIncrement }: LoadedSet): number =>
  round(withoutNoise(rm10 * percentage[0]!), weightIncrement)

/** "10 Reps", "57.5kg", "Banded" or "Bodyweight"; nothing while no load is known. */
export function getWeightDisplay({
  weightToUse,
  unitsToUse,
  set,
}: {
  weightToUse: number
  unitsToUse: WeightUnit
  set: LoadedSet
}): string {
  if (set.reps[0]) return `${set.reps.join('-')} Reps${set.isPerSide ? ' / Side' : ''}`
  if (set.isBandsOnly) return 'Banded'
  if (set.isBodyweightOnly) return 'Bodyweight'
  const load = getComboLoad(weightToUse, set)
  return load ? `${load}${unitsToUse}` : ''
}

/** The ten-rep max in the exercise's unit; on a finished day the one that its loads followed from. */
export function getRM10(
  { lift, exerciseDetails }: Pick<ComboSetValue, 'lift' | 'exerciseDetails'>,
  isComplete: boolean,
): { weightToUse: number; unitsToUse: WeightUnit } {
  const used = isComplete ? lift.results?.usedWeights?.rm10 : undefined
  if (used?.amount) return { weightToUse: Number(used.amount), unitsToUse: readUnit(used.units) }
  const rm10 = exerciseDetails?.rm10
  const unitsToUse = getExerciseUnit(exerciseDetails)
  return {
    weightToUse: convertLoad(rm10?.amount ?? 0, readUnit(rm10?.units), unitsToUse),
    unitsToUse,
  }
}
