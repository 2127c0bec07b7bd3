import { findExercise } from '#/data/exercises/catalogue'

export type ExerciseMap =
  | Readonly<Record<string, { exerciseName?: string } | null | undefined>>
  | null
  | undefined

/** The lifter's own exercises come first, then the catalogue; an unknown exercise is named by its code. */
export function getExerciseNameByShortcode(
  shortcode: string | null | undefined,
  exercises?: ExerciseMap,
  exercises2?: ExerciseMap,
): string {
  if (!shortcode) return ''
  return (
    exercises?.[shortcode]?.exerciseName ||
    exercises2?.[shortcode]?.exerciseName ||
    findExercise(shortcode)?.exerciseName ||
    shortcode
  )
}
