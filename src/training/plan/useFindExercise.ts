import type { ExerciseSettings } from '#/model/exerciseTypes'
import { useExercises } from '#/program/exercises/useExercises'
import { useTypedSelector } from '#/state/store'

/** The settings of an exercise. Those of another day are known before its own listeners answer. */
export function useFindExercise(): (shortcode: string | undefined) => ExerciseSettings | undefined {
  const all = useTypedSelector(({ firestore }) => firestore.data.allExercises)
  const { exercises } = useExercises()
  return shortcode => (shortcode ? (exercises[shortcode] ?? all?.[shortcode]) : undefined)
}
