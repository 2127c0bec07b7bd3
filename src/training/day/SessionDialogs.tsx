import { Dialog, type DialogProps } from '#/ui/dialogs/Dialog'
import { OtherWorkoutActiveDialog, PreviousWeekNotCompleteDialog } from '../dayCard/WorkoutDialogs'
import type { useSessionAction } from './useSessionAction'

const ResumeWorkoutDialog = ({
  onResumePress,
  ...dialog
}: Omit<DialogProps, 'children'> & { onResumePress: () => void }) => (
  <Dialog {...dialog}>
    <Dialog.Title>Restart Session?</Dialog.Title>
    <Dialog.Content>
      This opens the session again. You start it with the warm-up and the check-in, as before. The sets that
      you have logged stay.
    </Dialog.Content>
    <Dialog.Actions>
      <Dialog.TextAction onPress={dialog.onClose}>Cancel</Dialog.TextAction>
      <Dialog.PrimaryAction onPress={onResumePress}>Restart</Dialog.PrimaryAction>
    </Dialog.Actions>
  </Dialog>
)

/** What may come up between the session button and the workout. */
export function SessionDialogs({ session }: { session: ReturnType<typeof useSessionAction> }) {
  const { dialog, setDialog } = session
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
