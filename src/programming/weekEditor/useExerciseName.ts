/*
 * Turns the shortcode of a list item into a display name from the store's exercises, or 'Unknown
 * Exercise' without a code or name.
 */
import { getExerciseNamesFromShortCode } from '#/engine/days/dayExerciseNames'
import type { WeekExerciseItem } from '#/program/week/weekExercises'
import { useTypedSelector } from '#/state/store'

export function useExerciseName({ exerciseShortcode: code }: WeekExerciseItem): string {
  const exercises = useTypedSelector(({ firestore }) => firestore.data.allExercises)
  return (code && getExerciseNamesFromShortCode(exercises, [code])[0]) || 'Unknown Exercise'
}
