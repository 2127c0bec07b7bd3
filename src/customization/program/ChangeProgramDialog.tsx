/*
 * Fills the shared replace dialog with the texts for a new macrocycle and, once the typed word is
 * confirmed, starts the change of program and opens the questionnaire for it.
 */
import { openScreen } from '#/navigation/openScreen'
import { beginProgramChange } from '#/program/making/beginProgramChange'
import { useAppDispatch } from '#/state/store'
import { ReplaceProgramDialog, type ProgramDialogProps } from './ReplaceProgramDialog'

/** Before a new macrocycle takes the place of the present one. */
export function ChangeProgramDialog(props: ProgramDialogProps) {
  const dispatch = useAppDispatch()
  const begin = async () => {
    // The result names the screen to open. Without one nothing opens, and the dialog has closed by
    // then.
    const questionnaire = await dispatch(beginProgramChange())
    if (questionnaire) openScreen(questionnaire)
  }
  return (
    <ReplaceProgramDialog
      {...props}
      icon="dumbbell"
      title="Change Program"
      warning="Creating any new program will remove your current program, and previous weeks will be removed."
      goOn="Change Program"
      check="This is a check to make sure you know you are starting a new cycle and the previous one will be overwritten. Please enter 'Overwrite' (case sensitive) to continue."
      onConfirm={() => void begin()}
    />
  )
}
