import { StackActions } from '@react-navigation/native'
import { navigationRef, openScreen } from '#/navigation/openScreen'
import { showAlert } from '#/state/platform/alert'
import { showSuccessNotification } from '#/state/slices/notifications'
import type { AppThunk } from '#/state/store'

/** Whether food may be logged on a day that the lifter has declared for fasting. */
export async function askToEndFast(): Promise<boolean> {
  const pressed = await showAlert(
    'Warning',
    'It looks like you selected that you are fasting for today, are you sure you want to start logging food?',
    [
      { text: 'End Fasting', style: 'destructive' },
      { text: 'Cancel', style: 'cancel' },
    ],
  )
  return pressed === 0
}

/** After food has been logged: the tab with today's log. */
export const openToday = () =>
  openScreen('NutritionTab', { screen: 'NutritionMain', params: { timestamp: Date.now() }, initial: true })

/** Leaves a page that was opened for a single food or meal. Foods that are picked in the search behind it are yet to be logged. */
export const leaveEntry =
  ({ isDone = true, note = '' } = {}): AppThunk =>
  (dispatch, getState) => {
    const hasPicked = getState().foodSelection.length > 0
    if (hasPicked) navigationRef.dispatch(StackActions.popTo('Food you consumed', undefined, { merge: true }))
    else openToday()
    const notes = [note, hasPicked && 'Now log the foods that you picked before.'].filter(Boolean)
    if (isDone && notes.length)
      dispatch(showSuccessNotification({ title: 'Saved', description: notes.join('\n') }))
  }
