/*
 * Asks whether to plan the next program and leaves both answers to its owner. The two actions only
 * call their handlers, so these have to hide the dialog themselves, while `isVisible` and
 * `onClose` pass straight through to `Dialog`.
 */
import { Dialog } from '#/ui/dialogs/Dialog'

interface AllDoneDialogProps {
  isVisible: boolean
  onClose: () => void
  onYesPress: () => void
  onLaterPress: () => void
}

/** After the review: on to the next program, or home. */
export const AllDoneDialog = ({ onYesPress, onLaterPress, ...dialog }: AllDoneDialogProps) => (
  <Dialog {...dialog}>
    <Dialog.Title>All done!</Dialog.Title>
    <Dialog.Content>
      Congratulations on finishing your program. Would you like to plan your next program? This will clear
      your current training cycle and start fresh.
    </Dialog.Content>
    <Dialog.Actions>
      <Dialog.TextAction onPress={onLaterPress}>Later</Dialog.TextAction>
      <Dialog.PrimaryAction onPress={onYesPress}>Yes</Dialog.PrimaryAction>
    </Dialog.Actions>
  </Dialog>
)
