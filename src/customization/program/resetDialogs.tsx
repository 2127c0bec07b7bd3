/*
 * Two dialogs that each begin the questions for a replacing program, one from scratch and one with
 * another intensity. Both give their texts to `ReplaceProgramDialog` and keep their step when
 * dismissed. On confirmation they set the sign-up state first and open the matching stack last, so
 * that its screens find that state when they start.
 */
import { openScreen } from '#/navigation/openScreen'
import { useRestoredAnswers } from '#/program/making/useRestoredAnswers'
import { setNavigationFlow, updateProgramData, updateQuestionnaireFullReset } from '#/state/slices/signUp'
import { useAppDispatch } from '#/state/store'
import { ReplaceProgramDialog, type ProgramDialogProps } from './ReplaceProgramDialog'

// Only the page for development opens these.

/** A program as for a lifter who has just signed up. */
export function FreshStartDialog(props: ProgramDialogProps) {
  const dispatch = useAppDispatch()
  useRestoredAnswers() // it doesn't ask for the goal weight
  return (
    <ReplaceProgramDialog
      {...props}
      keepsStep
      icon="leaf"
      title="Fresh Start"
      warning="Creating any new program will remove your current program, and previous weeks will be removed."
      goOn="New Program"
      check={
        'This is a security check to keep your account safe. Please enter "Overwrite" (case sensitive) to continue.'
      }
      onConfirm={() => {
        // The reset goes before the engine and the flow, which are set on top of it; in the other
        // order it could take them away again.
        dispatch(updateQuestionnaireFullReset())
        // Its questions are those of the older engine.
        dispatch(
          updateProgramData({ zandrelEngineIndex: 1, zandrelEngine: 'pyrrel', nextZandrelEngine: 'pyrrel' }),
        )
        // The last question tells by this flow which kind of program it ends in, so it has to be
        // set before the stack opens.
        dispatch(setNavigationFlow({ navigationFlow: 'Fresh Start' }))
        openScreen('FreshStartStack')
      }}
    />
  )
}

/** The same program, harder or easier. */
export function ModifyIntensityDialog(props: ProgramDialogProps) {
  const dispatch = useAppDispatch()
  return (
    <ReplaceProgramDialog
      {...props}
      keepsStep
      icon="route"
      title="Update Intensity"
      warning="Selecting a new Intensity preference will remove your current program, and previous weeks will be removed."
      goOn="New Program"
      check={
        'This is a security check to make sure you know you will be resetting your volume landmarks and program to use the new intensity selection.\n\nPlease enter "Overwrite" (case sensitive) to continue.'
      }
      onConfirm={() => {
        // Unlike a fresh start, this resets no answers and sets no engine: the flow is all that
        // changes before the questions open.
        dispatch(setNavigationFlow({ navigationFlow: 'Modify Intensity Program' }))
        openScreen('ModifyIntensityProgramStack')
      }}
    />
  )
}
