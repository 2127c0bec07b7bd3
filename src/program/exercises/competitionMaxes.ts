import { createSelector } from '@reduxjs/toolkit'
import { getKilograms } from '#/engine/storedMax'
import type { UserLiftingData } from '#/model/detailsTypes'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { COMPETITION_EXERCISES } from '#/model/meetDay'
import type { CompetitionLift } from '#/model/types'
import type { RootState } from '#/state/store'
import { selectProgram } from '../documents/programDocuments'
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
