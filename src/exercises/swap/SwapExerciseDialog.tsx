/*
 * Asks for the last confirmation of a swap and starts the matching function of
 * `useExerciseChange`. A preference has a single action, and any other swap offers the whole block
 * or today only. The dialog keeps no state: its parent says which exercise is meant and whether it
 * is visible.
 */
import type { SwapType } from '#/navigation/routes'
import { Dialog } from '#/ui/dialogs/Dialog'
import { useExerciseChange } from './useExerciseChange'

interface SwapExerciseDialogProps {
  /** The new exercise. */
  exerciseShortcode: string
  /**
   * Left out, it counts as an ordinary swap and the dialog asks how long.
   */
  swapType?: SwapType
  isVisible: boolean
  onClose: () => void
}

/** Asks how long the lifter wants to do an exercise in place of the one that they are swapping. */
export function SwapExerciseDialog({
  exerciseShortcode,
  swapType,
  isVisible,
  onClose,
}: SwapExerciseDialogProps) {
  const change = useExerciseChange()
  // Builds the press handler for one kind of swap. It closes the dialog first and doesn't wait for
  // the swap. The code comes from the render in which the button was drawn, so a parent that
  // clears its choice in `onClose` doesn't change what is swapped.
  const closeAnd = (swap: (newCode: string) => Promise<void>) => () => {
    onClose()
    void swap(exerciseShortcode)
  }
  // "Whole Block" swaps only today where `shouldSwapExerciseForToday` is true, as on a taper day,
  // because there are no other days to change.
  return (
    <Dialog isVisible={isVisible} onClose={onClose}>
      <Dialog.Title>Select Exercise</Dialog.Title>
      {swapType === 'PreferenceOnly' ? (
        <>
          <Dialog.Content>Update your exercise preference for this slot.</Dialog.Content>
          <Dialog.Actions>
            <Dialog.TextAction onPress={closeAnd(change.swapExercisePreferenceOnly)}>
              Update Preference
            </Dialog.TextAction>
          </Dialog.Actions>
        </>
      ) : (
        <>
          <Dialog.Content>How long do you want to use this exercise?</Dialog.Content>
          <Dialog.Actions>
            <Dialog.TextAction
              onPress={closeAnd(
                change.shouldSwapExerciseForToday
                  ? change.swapExerciseForToday
                  : change.swapExerciseForWholeBlock,
              )}
            >
              Whole Block
            </Dialog.TextAction>
            <Dialog.TextAction onPress={closeAnd(change.swapExerciseForToday)}>Today</Dialog.TextAction>
          </Dialog.Actions>
        </>
      )}
    </Dialog>
  )
}
