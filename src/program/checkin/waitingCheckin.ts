import { logError } from '#/state/errors'
import { showAlert } from '#/state/platform/alert'
import type { AlertButton } from '#/state/platform/alertButton'
import { createQueue } from '#/state/queue'
import { WEBSITE } from '#/state/settings'
import { hideLoading, showLoading } from '#/state/slices/globalUI'
import { setActiveDay } from '#/state/slices/userProgram'
import type { AppThunk, RootState } from '#/state/store'
import { isUnanswered, reconnect } from '../documents/backendFunctions'
import { signedInUid } from '../documents/operation'
import { selectProgramNumber } from '../documents/programDocuments'
import { finishEndOfWeek, showWeekComplete, type CheckinEnd } from './finishEndOfWeek'
import { canGoOn } from './saveCheckin'
import { sendCheckins } from './sendCheckins'

/** The number of the last week whose check-in is saved on the device, but not yet done at the server. */
export function selectWaitingCheckin(state: RootState): number | undefined {
  const program = selectProgramNumber(state)
  return state.endOfWeekSheet.waiting.findLast(({ programNumber }) => programNumber === program)?.week
}

/**
 * The same week, when the one behind it can't be trained before: its block is yet to be built. Whatever would lead the
 * lifter there goes on with the check-in (`resumeCheckin`).
 */
export function selectCheckinBeforeBlock(state: RootState): number | undefined {
  const week = selectWaitingCheckin(state)
  return week === undefined || canGoOn(state, week) ? undefined : week
}

/** One after the other: the second then finds nothing left to do. */
const afterOthers = createQueue()

/** `waiting`: the week whose check-in only lacks a connection. */
function describeFailure(state: RootState, waiting?: number): [title: string, message: string] {
  if (waiting === undefined)
    return [
      'Unexpected error',
      `Something went wrong while generating your program. If the problem persists, please contact support at ${WEBSITE}.`,
    ]
  return [
    'No Connection',
    canGoOn(state, waiting)
      ? 'Your check-in is saved. Your next week will be adjusted once you are online.'
      : 'Your check-in is saved. Your next block will be built once you are online. Open the app with a connection before you train.',
  ]
}

const BUTTONS: AlertButton[] = [{ text: 'Try again' }, { text: 'Later', style: 'cancel' }]

/**
 * Runs `work` until it succeeds or the lifter has had enough, and leads them on. Covers the screen; whoever asks for it
 * uncovers it.
 */
export const checkInUntilDone =
  (work: () => Promise<CheckinEnd | undefined>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    for (;;) {
      dispatch(showLoading('Preparing your next week...'))
      if (!(await signedInUid(dispatch))) return
      try {
        const end = await afterOthers(work)
        if (end) await dispatch(finishEndOfWeek(end))
        return
      } catch (error) {
        logError(error, 'check-in')
        const waiting = (await isUnanswered(error)) ? selectWaitingCheckin(getState()) : undefined
        const alert = describeFailure(getState(), waiting)
        dispatch(hideLoading())
        const pressed = await showAlert(...alert, BUTTONS)
        if (pressed === 0) await reconnect()
        else {
          dispatch(setActiveDay({ activeWeek: null, activeDay: null })) // the calendar begins with their week
          dispatch({ type: 'POSTPONE_CHECKIN' })
          dispatch({ type: 'RESET_ENDOFWEEK' })
          return
        }
      }
    }
  }

/** Time for the next screen to come up under the overlay. */
const OVERLAY_STAYS = 1000

/** Goes on with the check-in that waits, without asking for anything again. */
export const resumeCheckin = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const attempt = async () =>
    selectWaitingCheckin(getState()) === undefined ? undefined : dispatch(sendCheckins())
  await reconnect() // they ask for it because they have a connection again
  await dispatch(checkInUntilDone(attempt))
  setTimeout(() => dispatch(hideLoading()), OVERLAY_STAYS)
}

/**
 * The same behind the screens. Until the server has done its part the lifter sees nothing of it. Then they are led on
 * only where they have waited for a new block, and if they `isFree` still.
 */
export const resumeQuietly =
  (isFree: () => boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    afterOthers(async () => {
      if (selectWaitingCheckin(getState()) === undefined || !isFree()) return
      const end = await dispatch(sendCheckins())
      if (end.endOfBlock && isFree()) await dispatch(finishEndOfWeek(end))
      else dispatch(showWeekComplete())
    }).catch((error: unknown) => logError(error, 'waiting check-in'))
