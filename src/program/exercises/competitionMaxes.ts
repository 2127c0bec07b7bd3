import { createSelector } from '@reduxjs/toolkit'
import { VARIATIONS } from '#/data/exercises/variations'
import { getKilograms, moveEstimate } from '#/engine/storedMax'
import type { UserLiftingData } from '#/model/detailsTypes'
import type { ExerciseMax, ExerciseSettings } from '#/model/exerciseTypes'
import { COMPETITION_EXERCISES, COMPETITION_LIFTS } from '#/model/meetDay'
import type { CompetitionLift } from '#/model/types'
import type { RootState } from '#/state/store'
import { selectProgram } from '../documents/programDocuments'
import { changeExercise, type Writer } from './changeExercise'
import { newestExercises } from './exerciseDocuments'

/**
 * The lifts with the maxes that the lifter has now, in kilograms. Those of the exercises change by training, by meets
 * and by the lifter's own hand; the answer from before the program counts only for an exercise without one.
 */
function withPresentMaxes(
  lifts: UserLiftingData,
  exercises: Readonly<Record<string, ExerciseSettings | undefined>> = {},
): UserLiftingData {
  const present = (lift: CompetitionLift) => ({
    ...lifts[lift],
    max: getKilograms(exercises[COMPETITION_EXERCISES[lift]]?.max) || (lifts[lift]?.max ?? null),
  })
  return { ...lifts, squat: present('squat'), bench: present('bench'), deadlift: present('deadlift') }
}

export const selectPresentLifts = createSelector(
  [
    (state: RootState) => selectProgram(state).programDetails?.userLiftingData,
    ({ firestore }) => firestore.data.allExercises,
  ],
  (lifts, exercises) => lifts && withPresentMaxes(lifts, exercises),
)

/** The same right after a start, when the store has no exercises yet. */
export const readPresentLifts = async (state: RootState, lifts: UserLiftingData): Promise<UserLiftingData> =>
  withPresentMaxes(lifts, await newestExercises(state, Object.values(COMPETITION_EXERCISES)))

/**
 * Adds a lifter's new max of an exercise to a batch. A competition lift takes the estimates of its variations along.
 */
export async function changeMax(batch: Writer, state: RootState, shortcode: string, max: ExerciseMax) {
  const lift = COMPETITION_LIFTS.find(name => COMPETITION_EXERCISES[name] === shortcode)
  if (lift) {
    const shares = VARIATIONS[lift]
    const exercises = await newestExercises(state, [shortcode, ...Object.keys(shares)])
    const change = { before: getKilograms(exercises[shortcode]?.max), after: getKilograms(max) }
    const move = async ([code, share]: [string, number]) => {
      const moved = moveEstimate(exercises[code], share, change)
      if (moved) await changeExercise(batch, state, code, { max: { ...moved, date: max.date } })
    }
    await Promise.all(Object.entries(shares).map(move))
  }
  return changeExercise(batch, state, shortcode, { max })
}
