import { StackActions } from '@react-navigation/native'
import { getCalendarDay } from '#/model/dates'
import { navigationRef, openScreen } from '#/navigation/openScreen'
import { showAlert } from '#/state/platform/alert'
import { showSuccessNotification } from '#/state/slices/notifications'
import type { AppThunk } from '#/state/store'
import { formatDay } from './time/mealTime'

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

/** Today's log doesn't show a meal of another day. */
const describeOtherDay = (eaten: number) =>
  getCalendarDay(new Date(eaten)) === getCalendarDay(new Date()) ? '' : `Logged on ${formatDay(eaten)}.`

const tellSaved =
  (...notes: string[]): AppThunk =>
  dispatch => {
    const description = notes.filter(Boolean).join('\n')
    if (description) dispatch(showSuccessNotification({ title: 'Saved', description }))
  }

/** Leaves the list of picked foods. */
export const leaveList =
  (eaten: number): AppThunk =>
  dispatch => {
    openToday()
    dispatch(tellSaved(describeOtherDay(eaten)))
  }

interface Entry {
  isDone?: boolean
  /** When the food was eaten, if it was logged. */
  eaten?: number
  note?: string
}

/** Leaves a page that was opened for a single food or meal. Foods that are picked in the search behind it are yet to be logged. */
export const leaveEntry =
  ({ isDone = true, eaten = Date.now(), note = '' }: Entry = {}): AppThunk =>
  (dispatch, getState) => {
    const hasPicked = getState().foodSelection.length > 0
    if (hasPicked) navigationRef.dispatch(StackActions.popTo('Food you consumed', undefined, { merge: true }))
    else openToday()
    if (!isDone) return
    const next = hasPicked ? 'Now log the foods that you picked before.' : ''
    dispatch(tellSaved(describeOtherDay(eaten), note, next))
  }
