/*
 * Explains why the lifter's own timer choices are ignored and offers two ways on: back to the set,
 * or to the timer settings all the same. The caller holds the visibility.
 */
import { Dialog } from '#/ui/dialogs/Dialog'

interface RestTimePresetDialogProps {
  isVisible: boolean
  onClose: () => void
  onShowTimerAnywayPress: () => void
}

/** Tells a lifter whose program sets the rest that their own minutes don't count here. */
export const RestTimePresetDialog = ({
  isVisible,
  onClose,
  onShowTimerAnywayPress,
}: RestTimePresetDialogProps) => (
  <Dialog isVisible={isVisible} onClose={onClose}>
    <Dialog.Title>Rest Time Pre-Set</Dialog.Title>
    <Dialog.Content>
      This current program has pre-set times, your auto-timer choices will be ignored
    </Dialog.Content>
    <Dialog.Actions>
      <Dialog.TextAction onPress={onClose}>Cancel</Dialog.TextAction>
      <Dialog.TextAction
        onPress={() => {
          // Going to the settings doesn't hide the dialog by itself, so without this it would
          // still be open on return.
          onClose()
          onShowTimerAnywayPress()
        }}
      >
        Show Timer Settings Anyway
      </Dialog.TextAction>
    </Dialog.Actions>
  </Dialog>
)
