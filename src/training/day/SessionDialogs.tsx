/*
 * Shows the question that stands between pressing the session button and training. The session
 * object from useSessionAction decides which one, by the name in its dialog field, and supplies
 * the handlers for the answers. As that field holds a single value, at most one of the three is
 * visible at a time.
 */
import { Dialog, type DialogProps } from '#/ui/dialogs/Dialog'
import { OtherWorkoutActiveDialog, PreviousWeekNotCompleteDialog } from '../dayCard/WorkoutDialogs'
import type { useSessionAction } from './useSessionAction'

/**
 * The resume handler is taken out of the props before the rest is spread onto Dialog. Cancel uses
 * the same onClose as the dialog itself.
 */
const ResumeWorkoutDialog = ({
  onResumePress,
  ...dialog
}: Omit<DialogProps, 'children'> & { onResumePress: () => void }) => (
  <Dialog {...dialog}>
    <Dialog.Title>Resume Workout?</Dialog.Title>
    <Dialog.Content>
      This will re-start the workout for you, your already completed sets will remain and you can pick up
      where you left off.
    </Dialog.Content>
    <Dialog.Actions>
      <Dialog.TextAction onPress={dialog.onClose}>Cancel</Dialog.TextAction>
      <Dialog.PrimaryAction onPress={onResumePress}>Resume</Dialog.PrimaryAction>
    </Dialog.Actions>
  </Dialog>
)

/** What may come up between the session button and the workout. */
export function SessionDialogs({ session }: { session: ReturnType<typeof useSessionAction> }) {
  const { dialog, setDialog } = session
  // Closing only clears the name. The other answers go to the session's handlers, and nothing here
  // closes the dialog after them.
  const close = () => setDialog(null)
  return (
    <>
      <PreviousWeekNotCompleteDialog
        isVisible={dialog === 'previousWeek'}
        onClose={close}
        onProceedAnywayPress={session.onProceedAnywayPress}
      />
      <OtherWorkoutActiveDialog
        isVisible={dialog === 'otherWorkout'}
        onClose={close}
        onCancelActiveWorkoutPress={session.onCancelActiveWorkoutPress}
        onGoToActiveWorkoutPress={session.onGoToActiveWorkoutPress}
      />
      <ResumeWorkoutDialog
        isVisible={dialog === 'restart'}
        onClose={close}
        onResumePress={session.onResumePress}
      />
    </>
  )
}
