import { orvaneMainAndAccessoryLiftShortcodes } from '#/model/orvaneMovements'
import type { MovementCode, WeeklySets } from '#/model/slotTypes'

// How many weekly sets a movement may get.

export const MIN_VOLUME = 1
export const MAX_SETS_PER_EXERCISE = 8
const MAX_VOLUME = 40

/** How many exercises each movement has in a week. */
export type ExerciseCounts = Readonly<Record<MovementCode, number>>

export const forEachMovement = <Value>(
  getValue: (code: MovementCode) => Value,
): Record<MovementCode, Value> =>
  Object.fromEntries(orvaneMainAndAccessoryLiftShortcodes.map(code => [code, getValue(code)])) as Record<
    MovementCode,
    Value
  >

/** For a block that has no weekly sets yet. */
export const defaultVolumes: WeeklySets = forEachMovement(code => (code === 'BN' ? 12 : 8))

export const getSets = (setsPerExercise: number, exerciseCount: number): number =>
  Math.min(setsPerExercise * exerciseCount, MAX_VOLUME)

export const getMaxSets = ({
  exerciseCounts,
  maxSetsPerExercise,
  limitToRecommended,
}: {
  exerciseCounts: ExerciseCounts
  maxSetsPerExercise: number
  limitToRecommended: boolean
}): Record<MovementCode, number> =>
  forEachMovement(code =>
    limitToRecommended ? getSets(maxSetsPerExercise, exerciseCounts[code]) : MAX_VOLUME,
  )
