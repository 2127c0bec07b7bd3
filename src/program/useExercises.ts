import { createSelector } from '@reduxjs/toolkit'
import { useTypedSelector, type RootState } from '#/state/store'
import type { ExerciseSettings } from './exerciseTypes'

type Exercises = Readonly<Record<string, ExerciseSettings>>

/** One query can't name all exercises of a long day, so they arrive in two groups. */
const selectExercises = createSelector(
  [
    ({ firestore }: RootState) => firestore.data.exercises as Exercises | null | undefined,
    ({ firestore }: RootState) => firestore.data.exercises2 as Exercises | null | undefined,
  ],
  (first, others): Exercises => ({ ...first, ...others }),
)

const areLoaded = ({ firestore, userProgram }: RootState) =>
  !!firestore.data.exercises && userProgram.programListening && userProgram.exerciseListening

/** The settings of the open training day's exercises, by shortcode. */
export function useExercises(): { exercises: Exercises; allExercisesLoaded: boolean } {
  return {
    exercises: useTypedSelector(selectExercises),
    allExercisesLoaded: useTypedSelector(areLoaded),
  }
}
