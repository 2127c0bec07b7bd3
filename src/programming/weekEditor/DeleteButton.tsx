/*
 * Shows a minus button that takes one exercise out of the active week. A press asks first if sets
 * are logged, then dispatches the deletion and waits for its result. Only after a success does it
 * adjust the order held in the editor's context, raise the flag for manual changes and tell its
 * parent.
 */
import { useState, type ReactNode } from 'react'
import type { WeekExerciseItem } from '#/program/week/weekExercises'
import { useWeeklyInfoContext } from '#/program/week/WeekExercisesProviders'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch } from '#/state/store'
import { IconButton } from '#/ui/buttons/IconButton'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { isLogged } from './dayLifts'
import { deleteExerciseHelper } from './weekChanges'
import { useUpdatedDayDataContext } from './WeekEditorProviders'

async function mayDelete(name: string): Promise<boolean> {
  const answer = await showAlert(
    'Delete Exercise?',
    `You have logged sets of ${name} on this day. They stay in your history, but leave the day.`,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive' },
    ],
  )
  // The answer is compared with the place of Delete in the list above, where Cancel is 0 and
  // Delete is 1. If the buttons change places, this number must change with them.
  return answer === 1
}

interface DeleteButtonProps {
  item: WeekExerciseItem
  name: string
  disabled?: boolean
  /** Stands in its place while it deletes. */
  progress?: ReactNode
  onDeleted?: () => void
}

/** Takes an exercise out of its day at once. */
export function DeleteButton({ item, name, disabled = false, progress, onDeleted }: DeleteButtonProps) {
  const dispatch = useAppDispatch()
  // Needs a loaded week: with a null context this line throws.
  const week = useWeeklyInfoContext()!.activeWeek.startingWeek
  const { holdDragPositions, raiseManualChanges } = useUpdatedDayDataContext()
  const [isDeleting, setDeleting] = useState(false)
  async function deleteExercise() {
    if (isLogged(item.fullMainLift) && !(await mayDelete(name))) return
    setDeleting(true)
    const { day, liftID } = item
    const isDeleted = await dispatch(deleteExerciseHelper({ week, day, liftID }))
    setDeleting(false)
    if (!isDeleted) return
    // This function dates from the press, so the list it may copy still holds the deleted
    // exercise; that is why the id is passed. With no order held yet, a list of [day, a, b] less a
    // is held as [day, b].
    holdDragPositions(item.id)
    raiseManualChanges()
    onDeleted?.()
  }
  return (
    <FadeTransitionView>
      {(isDeleting && progress) || (
        <IconButton
          variant="text"
          size="medium"
          icon="minus-circle"
          iconVariant="filled"
          semanticIconColor="error"
          noMargin
          accessibilityLabel={`Delete ${name}`}
          disabled={disabled || isDeleting}
          onPress={() => void deleteExercise()}
        />
      )}
    </FadeTransitionView>
  )
}
