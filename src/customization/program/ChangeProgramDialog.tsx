import { useState } from 'react'
import { openScreen } from '#/navigation/openScreen'
import { beginProgramChange } from '#/program/making/beginProgramChange'
import { useAppDispatch } from '#/state/store'
import { BodyText3 } from '#/theme/Text'
import { Dialog } from '#/ui/dialogs/Dialog'
import { OverwriteCheck } from '#/ui/dialogs/OverwriteCheck'

interface ChangeProgramDialogProps {
  isVisible: boolean
  onClose: () => void
}

/** A new program replaces the present one: this says so, and asks for a typed word before its questions begin. */
export function ChangeProgramDialog({ isVisible, onClose }: ChangeProgramDialogProps) {
  const dispatch = useAppDispatch()
  const [isWarned, setWarned] = useState(false)
  const close = () => {
    setWarned(false)
    onClose()
  }
  const begin = async () => {
    onClose()
    const questionnaire = await dispatch(beginProgramChange())
    if (questionnaire) openScreen(questionnaire)
  }
  return (
    <Dialog isVisible={isVisible} onClose={close}>
      <Dialog.Icon icon="dumbbell" />
      <Dialog.Title>Change Program</Dialog.Title>
      {isWarned ? (
        <OverwriteCheck action="New Program" onCancel={close} onConfirm={() => void begin()}>
          <BodyText3 semanticColor="onSurfaceVariant">
            This is a check to make sure you know you are starting a new cycle and the previous one will be
            overwritten. Please enter &apos;Overwrite&apos; (case sensitive) to continue.
          </BodyText3>
        </OverwriteCheck>
      ) : (
        <>
          <Dialog.Content>
            Creating any new program will remove your current program, and previous weeks will be removed.
          </Dialog.Content>
          <Dialog.Actions>
            <Dialog.TextAction onPress={close}>Cancel</Dialog.TextAction>
            <Dialog.PrimaryAction onPress={() => setWarned(true)}>Change Program</Dialog.PrimaryAction>
          </Dialog.Actions>
        </>
      )}
    </Dialog>
  )
}
