import { useState } from 'react'
import type { IconName } from '#/theme/icons/icons'
import { Dialog } from '#/ui/dialogs/Dialog'
import { OverwriteCheck } from '#/ui/dialogs/OverwriteCheck'

export interface ProgramDialogProps {
  isVisible: boolean
  onClose: () => void
}

interface ReplaceProgramDialogProps extends ProgramDialogProps {
  icon: IconName
  title: string
  /** What will be lost. */
  warning: string
  /** On the button under it. */
  goOn: string
  /** Asks for the typed word. */
  check: string
  /** Dismissed, it opens again at the step where it was; only "Cancel" leads back to the first. */
  keepsStep?: boolean
  onConfirm: () => void
}

/** Says what a new program replaces, then asks for a typed word before its questions begin. */
export function ReplaceProgramDialog({
  isVisible,
  onClose,
  icon,
  title,
  warning,
  goOn,
  check,
  keepsStep = false,
  onConfirm,
}: ReplaceProgramDialogProps) {
  const [isWarned, setWarned] = useState(false)
  const close = () => {
    setWarned(false)
    onClose()
  }
  return (
    <Dialog isVisible={isVisible} onClose={keepsStep ? onClose : close}>
      <Dialog.Icon icon={icon} />
      <Dialog.Title>{title}</Dialog.Title>
      {isWarned ? (
        <OverwriteCheck
          action="New Program"
          onCancel={close}
          onConfirm={() => {
            onClose()
            onConfirm()
          }}
        >
          {check}
        </OverwriteCheck>
      ) : (
        <>
          <Dialog.Content>{warning}</Dialog.Content>
          <Dialog.Actions>
            <Dialog.TextAction onPress={close}>Cancel</Dialog.TextAction>
            <Dialog.PrimaryAction onPress={() => setWarned(true)}>{goOn}</Dialog.PrimaryAction>
          </Dialog.Actions>
        </>
      )}
    </Dialog>
  )
}
