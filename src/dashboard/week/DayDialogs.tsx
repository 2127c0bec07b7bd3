import { RasBottomSheet } from '#/training/dayCard/RasBottomSheet'
import {
  OtherWorkoutActiveDialog,
  PreviousBlockNotCompleteDialog,
  PreviousWeekNotCompleteDialog,
} from '#/training/dayCard/WorkoutDialogs'
import type { useDayPress } from './useDayPress'

/** What may come up between a press on a day and the day. */
export function DayDialogs({ press }: { press: ReturnType<typeof useDayPress> }) {
  const { dialog, closeDialog } = press
  return (
    <>
      <PreviousBlockNotCompleteDialog isVisible={dialog === 'previousBlock'} onClose={closeDialog} />
      <PreviousWeekNotCompleteDialog
        isVisible={dialog === 'previousWeek'}
        onClose={closeDialog}
        onProceedAnywayPress={press.onProceedAnywayPress}
      />
      <OtherWorkoutActiveDialog
        isVisible={dialog === 'otherWorkout'}
        onClose={closeDialog}
        onCancelActiveWorkoutPress={press.onCancelActiveWorkoutPress}
        onGoToActiveWorkoutPress={press.onGoToActiveWorkoutPress}
      />
      {/* The day opens after it: a sheet stays with the screen that opened it. */}
      <RasBottomSheet
        isVisible={dialog === 'recovery'}
        onClose={() => {
          closeDialog()
          press.openPressed()
        }}
      />
    </>
  )
}
