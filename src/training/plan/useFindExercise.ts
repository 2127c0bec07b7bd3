import { getDoneExercise } from '#/engine/dayEntries'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import { useExercises } from '#/program/exercises/useExercises'
import { useTypedSelector } from '#/state/store'

/** The settings of an exercise. Those of another day are known before its own listeners answer. */
export function useFindExercise(): (shortcode: string | undefined) => ExerciseSettings | undefined {
  const all = useTypedSelector(({ firestore }) => firestore.data.allExercises)
  const { exercises } = useExercises()
  return shortcode => (shortcode ? (exercises[shortcode] ?? all?.[shortcode]) : undefined)
}

/** Whether a lift has an exercise whose settings are still to arrive. */
export function useAwaitsExercise(): (lift: ProgramDayLift) => boolean {
  const findExercise = useFindExercise()
  const { allExercisesLoaded } = useExercises()
  return lift => {
    const shortcode = getDoneExercise(lift)
    return !!shortcode && !allExercisesLoaded && !findExercise(shortcode)
  }
}
