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

/** For the lifter, who knows no codes: an exercise of their own that they have deleted has no name any more. */
export function describeExercise(shortcode: string | null | undefined, exercises?: ExerciseMap): string {
  const name = getExerciseNameByShortcode(shortcode, exercises)
  return name && name === shortcode ? 'Another exercise' : name
}
