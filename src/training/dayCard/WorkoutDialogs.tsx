/*
 * Holds the dialogs that interrupt the way to a day. Two of them offer actions and hand each press
 * to a callback of their owner; the other two only explain, through one shared dialog with a Close
 * button. Visibility and closing come in with the props, so none of them keeps its own open state.
 */
import { useEffect, useState } from 'react'
import {
  otherWorkoutActiveCheck,
  type ActiveWorkoutCheck,
} from '#/program/day/session/otherWorkoutActiveCheck'
import { logError } from '#/state/errors'
import { Dialog, type DialogProps } from '#/ui/dialogs/Dialog'

// What stands between a lifter and a day that they want to train.

type GuardProps = Omit<DialogProps, 'children'>

/** The actions don't close it: their owner does, when they are done. */
export function OtherWorkoutActiveDialog({
  onCancelActiveWorkoutPress,
  onGoToActiveWorkoutPress,
  ...dialog
}: GuardProps & { onCancelActiveWorkoutPress: () => void; onGoToActiveWorkoutPress: () => void }) {
  // Undefined until the first check answers, and week and day stay blank in the text for that
  // time. Later openings show the previous answer until the new one is in.
  const [active, setActive] = useState<ActiveWorkoutCheck>()
  useEffect(() => {
    // The check runs anew at each opening, since the active workout can change while the dialog is
    // hidden. A failed check is logged and leaves the last answer in place.
    if (dialog.isVisible) otherWorkoutActiveCheck().then(setActive).catch(logError)
  }, [dialog.isVisible])
  return (
    <Dialog {...dialog}>
      <Dialog.Title>Other Workout Active</Dialog.Title>
      <Dialog.Content>
        {`Week ${active?.week ?? ''} Day ${active?.day ?? ''} is currently active.`}
      </Dialog.Content>
      <Dialog.Actions>
        <Dialog.TextAction onPress={onCancelActiveWorkoutPress}>Cancel Active</Dialog.TextAction>
        <Dialog.PrimaryAction onPress={onGoToActiveWorkoutPress}>Go To Active</Dialog.PrimaryAction>
      </Dialog.Actions>
    </Dialog>
  )
}

/**
 * The button only calls the owner, who has to hide the dialog as well as go on.
 */
export const PreviousWeekNotCompleteDialog = ({
  onProceedAnywayPress,
  ...dialog
}: GuardProps & { onProceedAnywayPress: () => void }) => (
  <Dialog {...dialog}>
    <Dialog.Title>Previous Week Not Complete</Dialog.Title>
    <Dialog.Content>
      Your previous week is not complete. This may be because you changed intensity preference recently. If
      so, you can select "Proceed Anyway". If not, we advise going back and completing your previous week. You
      can still preview this workout.
    </Dialog.Content>
    <Dialog.Actions>
      <Dialog.PrimaryAction onPress={onProceedAnywayPress}>Proceed Anyway</Dialog.PrimaryAction>
    </Dialog.Actions>
  </Dialog>
)

/**
 * Title and text are taken out before the rest is spread, so they don't reach Dialog as props. The
 * onClose in that rest serves both Dialog itself and the button.
 */
const ExplainingDialog = ({ title, text, ...dialog }: GuardProps & { title: string; text: string }) => (
  <Dialog {...dialog}>
    <Dialog.Title>{title}</Dialog.Title>
    <Dialog.Content>{text}</Dialog.Content>
    <Dialog.Actions>
      <Dialog.PrimaryAction onPress={dialog.onClose}>Close</Dialog.PrimaryAction>
    </Dialog.Actions>
  </Dialog>
)

/**
 * A template string keeps the blank line between the paragraphs; plain JSX text would fold it into
 * a space.
 */
const PREVIOUS_BLOCK = `Please complete the previous block of training before moving to the next one.

Tracking your workouts helps our AI system understand your training needs for better progress. You can skip the days of the last week of the previous block to proceed if necessary.`

/**
 * The title and text stand after the spread, so they win over anything of the same name in the
 * props.
 */
export const PreviousBlockNotCompleteDialog = (dialog: GuardProps) => (
  <ExplainingDialog {...dialog} title="Previous Block Not Complete" text={PREVIOUS_BLOCK} />
)

const SKIPPED_DAY = `This day has been skipped as part of your preparatory week

This is because you are starting the cycle mid week.`

export const PrepWeekSkippedDayDialog = (dialog: GuardProps) => (
  <ExplainingDialog {...dialog} title="Prep Week: Skipped Day" text={SKIPPED_DAY} />
)
