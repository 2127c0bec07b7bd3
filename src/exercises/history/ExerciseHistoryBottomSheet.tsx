/*
 * Puts the recent workouts with an exercise in a bottom sheet titled with its name; visibility and
 * closing pass straight through to the sheet, so their state belongs to the caller.
 */
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { AnimatedBottomSheet } from '#/ui/sheets/AnimatedBottomSheet'
import { RecentWorkouts } from './RecentWorkouts'

interface ExerciseHistoryBottomSheetProps {
  exercise: Pick<ExerciseSettings, 'exerciseName'>
  exerciseShortcode: string
  isVisible: boolean
  onClose: () => void
}

export const ExerciseHistoryBottomSheet = ({
  exercise,
  exerciseShortcode,
  ...sheet
}: ExerciseHistoryBottomSheetProps) => (
  <AnimatedBottomSheet {...sheet} title={exercise.exerciseName}>
    <RecentWorkouts exerciseShortcode={exerciseShortcode} />
  </AnimatedBottomSheet>
)
