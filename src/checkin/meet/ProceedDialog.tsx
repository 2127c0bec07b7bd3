/*
 * Asks for a confirmation before the next program takes the place of the current one; the parent
 * holds the visibility and both handlers.
 */
import { Dialog } from '#/ui/dialogs/Dialog'

interface ProceedDialogProps {
  isVisible: boolean
  onClose: () => void
  onLetsGoPress: () => void
}

/**
 * The rest object keeps onClose, so Dialog and the Cancel action get the same handler.
 */
export const ProceedDialog = ({ onLetsGoPress, ...dialog }: ProceedDialogProps) => (
  <Dialog {...dialog}>
    <Dialog.Title>Ready for your next program?</Dialog.Title>
    <Dialog.Content>
      We can't wait to plan your next program! Doing so will clear your current program and plan your next
      cycle with all your updated data
    </Dialog.Content>
    <Dialog.Actions>
      <Dialog.TextAction onPress={dialog.onClose}>Cancel</Dialog.TextAction>
      <Dialog.PrimaryAction onPress={onLetsGoPress}>Let's Go!</Dialog.PrimaryAction>
    </Dialog.Actions>
  </Dialog>
)
