import { getDoneExercise } from '#/engine/dayEntries'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { exerciseNiceNames } from '#/model/movements'
import type { ProgramDayLift, TrainingDayStatus } from '#/model/types'
import { useExercises } from '#/program/exercises/useExercises'
import { useTypedSelector } from '#/state/store'
import { calculateTotalSets } from './performanceTotals'

/** The settings of an exercise. Those of another day are known before its own listeners answer. */
export function useFindExercise(): (shortcode: string | undefined) => ExerciseSettings | undefined {
  const all = useTypedSelector(({ firestore }) => firestore.data.allExercises)
  const { exercises } = useExercises()
  return shortcode => (shortcode ? (exercises[shortcode] ?? all?.[shortcode]) : undefined)
}

/** What the lifter does in a lift's place, or did: they may have deleted the exercise since, but not the sets. */
export function useExerciseOfLift(
  lift: ProgramDayLift,
  status: TrainingDayStatus,
): ExerciseSettings | undefined {
  const known = useFindExercise()(getDoneExercise(lift))
  if (known?.exerciseName || status !== 'complete' || !calculateTotalSets(lift)) return known
  return { exerciseName: exerciseNiceNames[lift.exercise.category?.slice(0, 2) ?? ''] ?? 'Exercise' }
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
