import { createSelector } from '@reduxjs/toolkit'
import { findExercise, newExerciseSettings } from '#/data/exercises/catalogue'
import type { ById } from '#/state/mirror/documents'
import { useTypedSelector, type RootState } from '#/state/store'
import { selectAllLiftingData } from '../day/allLiftingData'
import { selectWeightUnit } from './exerciseDocuments'
import type { ExerciseSettings } from '#/model/exerciseTypes'

type Exercises = ById<ExerciseSettings>

const noExercises: Exercises = {}

/**
 * One query can't name all exercises of a long day, so they arrive in two groups. An exercise that the lifter has
 * chosen without connection has no document yet: they do it with the catalogue's settings.
 */
export const selectExercises = createSelector(
  [
    ({ firestore }: RootState) => firestore.data.exercises,
    ({ firestore }) => firestore.data.exercises2,
    ({ firestore }) => firestore.data.allExercises,
    state => selectAllLiftingData(state).liftsToFind,
    selectWeightUnit,
  ],
  (first, others, all, liftsToFind, unit): Exercises => {
    // The groups are asked for anew when an exercise is swapped. Meanwhile no card may lose its own.
    if (!first && !all) return others ?? noExercises
    const missing = (liftsToFind ?? []).flatMap(shortcode => {
      if (first?.[shortcode] || others?.[shortcode]) return []
      const exercise = findExercise(shortcode)
      const settings = { ...(exercise && newExerciseSettings(exercise, unit)), ...all?.[shortcode] }
      return settings.exerciseShortcode ? [[shortcode, settings]] : []
    })
    return { ...first, ...others, ...Object.fromEntries(missing) }
  },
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
