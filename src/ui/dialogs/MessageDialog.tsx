/*
 * Puts a plain message into a dialog with a single OK button.
 */
import { Dialog, type DialogProps } from './Dialog'

interface MessageDialogProps extends DialogProps {
  title?: string
  children: string
}

/**
 * OK calls the same onClose as the dialog itself; the owner must then set isVisible to false.
 */
export const MessageDialog = ({ title, children, ...dialog }: MessageDialogProps) => (
  <Dialog {...dialog}>
    {title && <Dialog.Title>{title}</Dialog.Title>}
    <Dialog.Content>{children}</Dialog.Content>
    <Dialog.Actions>
      <Dialog.PrimaryAction onPress={dialog.onClose}>OK</Dialog.PrimaryAction>
    </Dialog.Actions>
  </Dialog>
)
