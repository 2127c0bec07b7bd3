import type { ExerciseDataEntry, ExerciseSettings } from '#/model/exerciseTypes'
import type { UserProgramData } from '#/model/detailsTypes'
import type { LiftExercise } from '#/model/types'
import { exerciseData, findExercise } from './catalogue'

// Which exercises are proposed in place of another one.

/** Newer engine: exercises of the same movement that are the same kind of exercise; none when that isn't known. */
export function getOrvaneSwaps(
  movement: string | undefined,
  currentShortcode: string | undefined,
): ExerciseDataEntry[] {
  const types = findExercise(currentShortcode)?.orvaneExerciseType ?? []
  return exerciseData.filter(
    exercise =>
      exercise.exerciseShortcode !== currentShortcode &&
      exercise.categoriesOrvane?.some(code => code === movement) &&
      exercise.orvaneExerciseType?.some(type => types.includes(type)),
  )
}

/** An exercise of the catalogue or one that the lifter made. */
export type SwapCandidate = Pick<ExerciseDataEntry, 'exerciseShortcode' | 'exerciseName' | 'categories'>

/** Records of exercises that were never named are no use to anybody. */
export const isUserExercise = (exercise: ExerciseSettings): exercise is ExerciseSettings & SwapCandidate =>
  !!exercise.isUserExercise &&
  !!exercise.exerciseShortcode &&
  !!exercise.exerciseName &&
  !!exercise.categories

type SwapRequest = {
  /** The category of the lift's exercise: a slot code on main lifts, two letters on other slots. */
  swapCategory: string | undefined
  /** The exercise being replaced, as the program day holds it. */
  exercise: Pick<LiftExercise, 'movement' | 'type' | 'weakness'> | undefined
  currentShortcode: string | undefined
  isAccessory: boolean | undefined
  program: Pick<UserProgramData, 'programIndex' | 'powerbuilding'> | undefined
  /** The lifter's own exercises. */
  userExercises?: readonly SwapCandidate[]
}

const fixedProposals: Record<string, readonly string[]> = {
  SQ: ['SQ5', 'SQ0', 'SQ3', 'QD35', 'SQ11'],
  BN: ['BN0', 'BN52', 'BN61', 'BN54', 'BN80'],
  DL: ['DL14', 'DL150', 'DL126', 'DL0', 'PC38'],
}

const UPPER_FOCUSES = ['LT', 'BI', 'CH', 'SH', 'TR']
const LOWER_FOCUSES = ['CL', 'GL', 'HM', 'QD']

/** Ranks below this one are too far from the lift to be proposed. */
const LAST_RANK = 9

function swapKind(slotType: string): string | undefined {
  if (['A', 'B', 'C', 'D'].includes(slotType)) return 'AD'
  if (slotType.includes('M')) return 'MF'
  if (slotType.includes('L')) return 'L'
  return slotType.includes('T') ? 'COMP' : undefined
}

function rankUnder(prefix: string, swapCodes: readonly string[]): number {
  const code = swapCodes.find(candidate => candidate.startsWith(prefix))
  return code ? Number(code.slice(prefix.length)) : Infinity
}

const byName = (a: SwapCandidate, b: SwapCandidate) => a.exerciseName.localeCompare(b.exerciseName)

/** The best replacement for the lifter's weakness comes first. */
function getSwapsForWeakness({
  movement,
  type,
  weakness,
}: Pick<LiftExercise, 'movement' | 'type' | 'weakness'>) {
  const prefix = `${movement}_${weakness}_${swapKind(String(type))}_`
  const rank = (exercise: ExerciseDataEntry) => rankUnder(prefix, exercise.swapCategories)
  return exerciseData.filter(exercise => rank(exercise) <= LAST_RANK).sort((a, b) => rank(a) - rank(b))
}

function getSwapsForFocus(movement: string | undefined, focus: UserProgramData['powerbuilding']) {
  const isLowerBody = movement === 'SQ' || movement === 'DL'
  const muscle = isLowerBody ? LOWER_FOCUSES[focus.lowerFocus] : UPPER_FOCUSES[focus.upperFocus]
  const prefix = `${movement}_${muscle}_PB_`
  return exerciseData
    .filter(exercise => rankUnder(prefix, exercise.pbSwapCategories) <= LAST_RANK)
    .sort(byName)
}

function proposals(request: SwapRequest): readonly SwapCandidate[] {
  const { isAccessory, exercise, program, userExercises = [] } = request
  const category = request.swapCategory === 'BK' ? 'LT' : (request.swapCategory ?? '')

  const fixed = fixedProposals[category]
  if (fixed) return exerciseData.filter(entry => fixed.includes(entry.exerciseShortcode)).sort(byName)

  if (!isAccessory && exercise?.type && category.length > 2) {
    return program?.programIndex === 1
      ? getSwapsForFocus(exercise.movement, program.powerbuilding)
      : getSwapsForWeakness(exercise)
  }

  return [...exerciseData.filter(entry => entry.isAccessory === 'checked'), ...userExercises]
    .filter(({ categories }) => categories.some(code => code === category))
    .sort(byName)
}

/** Older engine. */
export const getSwaps = (request: SwapRequest): SwapCandidate[] =>
  proposals(request).filter(({ exerciseShortcode }) => exerciseShortcode !== request.currentShortcode)
