import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ExerciseChange } from '#/program/exercises/changeExercise'
import { updateExercise } from '#/program/exercises/exerciseSettings'
import { useAppDispatch } from '#/state/store'

/** The settings of an exercise that is known: what every block shows and changes. */
export interface ExerciseRecord extends ExerciseSettings {
  exerciseShortcode: string
}

/** `exercise` is all that a block of settings needs to know. */
export interface ExerciseProps {
  exercise: ExerciseRecord
}

export const isKnown = (exercise: ExerciseSettings | undefined): exercise is ExerciseRecord =>
  !!exercise?.exerciseShortcode

/** Stores what the lifter has chosen. The device's own copy brings it to the screen at once. */
export function useChange({ exerciseShortcode }: ExerciseRecord) {
  const dispatch = useAppDispatch()
  return (change: ExerciseChange) => void dispatch(updateExercise(exerciseShortcode, change))
}
