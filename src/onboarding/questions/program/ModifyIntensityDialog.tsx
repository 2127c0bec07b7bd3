/*
 * Confirms a change of intensity in two steps and then carries it out. A warning comes first, and
 * agreeing to it sets `isWarned`, which swaps in a check where a word must be typed. Only
 * confirming there runs the update, ends the navigation flow and opens the dashboard; cancelling
 * at either step closes the dialog.
 */
import { useState } from 'react'
import { updateIntensity } from '#/program/making/programChanges'
import { resetNavigationFlow } from '#/state/slices/signUp'
import { useAppDispatch } from '#/state/store'
import { BodyText3 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Dialog, type DialogProps } from '#/ui/dialogs/Dialog'
import { OverwriteCheck } from '#/ui/dialogs/OverwriteCheck'
import { Spacer } from '#/ui/layout/Spacer'
import { openScreen } from '#/navigation/openScreen'

interface ModifyIntensityDialogProps extends Pick<DialogProps, 'isVisible' | 'onClose'> {
  /**
   * Position among the intensity options, passed unchanged to `updateIntensity`.
   */
  intensity: number
}

/** Asks twice before the running program starts anew with another intensity. */
export function ModifyIntensityDialog({ isVisible, onClose, intensity }: ModifyIntensityDialogProps) {
  const dispatch = useAppDispatch()
  const [isWarned, setWarned] = useState(false)

  // Clears the warning too, because this component stays mounted while hidden; otherwise the next
  // opening would skip the first step.
  function close() {
    setWarned(false)
    onClose()
  }
  async function changeIntensity() {
    // Closes before the update starts, so the dialog is not left open while the update is awaited.
    close()
    await dispatch(updateIntensity(intensity))
    // Waits for the update, since the intensity screen uses the flow to tell a change from a
    // questionnaire answer.
    dispatch(resetNavigationFlow())
    openScreen('DashboardTab')
  }
  return (
    <Dialog isVisible={isVisible} onClose={close}>
      <Dialog.Icon icon="battery-2" />
      <Dialog.Title>Final Confirmation</Dialog.Title>
      {isWarned ? (
        <OverwriteCheck
          action="Change Intensity Preference"
          onCancel={close}
          onConfirm={() => void changeIntensity()}
        >
          This is that final check to make sure you understand this change. Please enter 'Overwrite' (case
          sensitive) to continue.
        </OverwriteCheck>
      ) : (
        <ChangeIntensityConfirmation onCancelPress={close} onChangeIntensityPress={() => setWarned(true)} />
      )}
    </Dialog>
  )
}

interface ChangeIntensityConfirmationProps {
  onCancelPress: () => void
  onChangeIntensityPress: () => void
}

/**
 * Holds no state: both buttons report to the dialog, where the second one leads to the typed check
 * rather than to the change itself.
 */
const ChangeIntensityConfirmation = ({
  onCancelPress,
  onChangeIntensityPress,
}: ChangeIntensityConfirmationProps) => (
  <>
    <BodyText3 semanticColor="onSurface">
      This will overwrite your current training program and you will lose previous completed training days.
    </BodyText3>
    <Spacer height="xl" />
    <Dialog.Actions>
      <Button variant="outlined" size="medium" semanticTextColor="primary" onPress={onCancelPress}>
        Cancel
      </Button>
      <Button
        variant="primary"
        size="medium"
        semanticBackgroundColor="errorContainer"
        semanticTextColor="onErrorContainer"
        onPress={onChangeIntensityPress}
      >
        Change intensity preference
      </Button>
    </Dialog.Actions>
  </>
)
