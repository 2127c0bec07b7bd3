import { exerciseData } from '#/data/exercises/catalogue'

type ExerciseMap = Readonly<Record<string, { exerciseName?: string } | null | undefined>> | null | undefined

let catalogueNames: Map<string, string> | undefined

function getCatalogueName(shortcode: string): string | undefined {
  catalogueNames ??= new Map(exerciseData.map(entry => [entry.exerciseShortcode, entry.exerciseName]))
  return catalogueNames.get(shortcode)
}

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
    getCatalogueName(shortcode) ||
    shortcode
  )
}
