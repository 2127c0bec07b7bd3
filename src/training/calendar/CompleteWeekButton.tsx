/*
 * Ends a trained week with one press, or asks first if the store says that it has ended already.
 * The first press dispatches `endWeek`; after that the same button only opens the dialog, and
 * `repeatWeekEnd` is dispatched from there. Both paths start from the `activeWeek` that was passed
 * in.
 */
import { useState } from 'react'
import type { ProgramWeek } from '#/model/types'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { recordVolumeOfToday } from '#/program/week/volumeSnapshot'
import { logError } from '#/state/errors'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { Button } from '#/ui/buttons/Button'
import { Dialog, type DialogProps } from '#/ui/dialogs/Dialog'
import { endWeek, isWeekEnded, repeatWeekEnd } from './endWeek'
import { getWeekCompletion } from './weekCompletion'

/** Leads from a trained week to its check-in. */
export function CompleteWeekButton({ activeWeek }: { activeWeek: ProgramWeek }) {
  const dispatch = useAppDispatch()
  // Read from the store rather than kept here, so the label, icon and question also fit a week
  // that was ended before this button was mounted.
  const isEnded = useTypedSelector(state => isWeekEnded(state, activeWeek))
  const [isAsking, setAsking] = useState(false)
  const { done, total } = getWeekCompletion(activeWeek)
  const { animateToCurrentWeek } = useActiveWeekContext()

  const press = () => {
    if (isEnded) setAsking(true)
    else dispatch(endWeek(activeWeek))
    // Not awaited: a failure is logged and doesn't hold up the end of the week. It runs on each
    // press, also when that only opens the dialog, so `repeat` has no call of its own.
    recordVolumeOfToday().catch((error: unknown) => logError(error, 'volume snapshot'))
  }
  const repeat = () => {
    dispatch(repeatWeekEnd(activeWeek))
    animateToCurrentWeek() // where they go on after the check-in
  }
  return (
    <>
      <Button
        variant={isEnded ? 'secondary' : 'primary'}
        size="large"
        leftIcon={isEnded ? 'flag-2' : 'check'}
        onPress={press}
      >
        {isEnded ? 'Week Complete' : `Complete Week & Check In (${done}/${total})`}
      </Button>
      <WeekAlreadyCompleteDialog
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onProceedPress={repeat}
      />
    </>
  )
}

const WeekAlreadyCompleteDialog = ({
  onProceedPress,
  ...dialog
}: Omit<DialogProps, 'children'> & { onProceedPress: () => void }) => (
  <Dialog {...dialog}>
    <Dialog.Title>Week Already Complete</Dialog.Title>
    <Dialog.Content>
      This week has already completed, completing the week again will clear your next week. If this week is
      the end of a block, it will clear the entire next block.
    </Dialog.Content>
    <Dialog.Actions>
      <Dialog.TextAction onPress={dialog.onClose}>Cancel</Dialog.TextAction>
      <Dialog.PrimaryAction
        onPress={() => {
          // The repeat is dispatched before the dialog closes. Cancel only closes, so it leaves
          // the weeks as they are.
          onProceedPress()
          dialog.onClose()
        }}
      >
        Proceed
      </Dialog.PrimaryAction>
    </Dialog.Actions>
  </Dialog>
)
