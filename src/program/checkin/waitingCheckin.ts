import { logError } from '#/state/errors'
import { showAlert } from '#/state/platform/alert'
import { WEBSITE } from '#/state/settings'
import { hideLoading, showLoading } from '#/state/slices/globalUI'
import type { WaitingCheckin } from '#/state/slices/endOfWeekSheet'
import type { AppThunk, RootState } from '#/state/store'
import { isUnanswered, reconnect } from '../documents/backendFunctions'
import { signedInUid } from '../documents/operation'
import { selectProgram } from '../documents/programDocuments'
import { finishEndOfWeek, showWeekComplete } from './finishEndOfWeek'
import { canTrainNextWeek } from './saveCheckin'
import { sendCheckins } from './sendCheckins'

/** The number of the last week whose check-in is saved on the device, but not yet done at the server. */
export function selectWaitingCheckin(state: RootState): number | undefined {
  const { cycleStructure } = selectProgram(state)
  const isOfProgram = ({ programNumber }: WaitingCheckin) =>
    cycleStructure !== undefined && programNumber === (cycleStructure.programNumber ?? 0)
  return state.endOfWeekSheet.waiting.filter(isOfProgram).at(-1)?.week
}

/**
 * The same week, when the one behind it can't be trained before: its block is yet to be built. Whatever would lead the
 * lifter there goes on with the check-in (`resumeCheckin`).
 */
export function selectCheckinBeforeBlock(state: RootState): number | undefined {
  const week = selectWaitingCheckin(state)
  return week === undefined || canTrainNextWeek(state, week) ? undefined : week
}

let last: Promise<unknown> = Promise.resolve()

/** One after the other: the second then finds nothing left to do. */
function afterOthers<Result>(work: () => Promise<Result>): Promise<Result> {
  const result = last.then(work)
  last = result.catch(() => {})
  return result
}

async function describeFailure(state: RootState, error: unknown): Promise<[title: string, message: string]> {
  const week = selectWaitingCheckin(state)
  if (week === undefined || !(await isUnanswered(error)))
    return [
      'Unexpected error',
      `Something went wrong while generating your program. If the problem persists, please contact support at ${WEBSITE}.`,
    ]
  return [
    'No Connection',
    canTrainNextWeek(state, week)
      ? 'Your check-in is saved. Your next week will be adjusted once you are online.'
      : 'Your check-in is saved. Your next block will be built once you are online. Open the app with a connection before you train.',
  ]
}

/** Runs `attempt` until it succeeds or the lifter has had enough. Covers the screen; whoever asks for it uncovers it. */
export const checkInUntilDone =
  (attempt: () => Promise<void>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    for (;;) {
      dispatch(showLoading('Preparing your next week...'))
      if (!(await signedInUid(dispatch))) return
      try {
        return await afterOthers(attempt)
      } catch (error) {
        logError(error, 'check-in')
        const alert = await describeFailure(getState(), error)
        dispatch(hideLoading())
        const pressed = await showAlert(...alert, [{ text: 'Try again' }, { text: 'Later', style: 'cancel' }])
        if (pressed === 0) await reconnect()
        else {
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
  const attempt = async () => {
    if (selectWaitingCheckin(getState()) !== undefined)
      await dispatch(finishEndOfWeek(await dispatch(sendCheckins())))
  }
  await reconnect() // he asks for it because he has a connection again
  await dispatch(checkInUntilDone(attempt))
  setTimeout(() => dispatch(hideLoading()), OVERLAY_STAYS)
}

/**
 * The same behind the screens. Until the server has done its part the lifter sees nothing of it. Then he is led on only
 * where he has waited for a new block, and if he `isFree` still.
 */
export const resumeQuietly =
  (isFree: () => boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    afterOthers(async () => {
      if (selectWaitingCheckin(getState()) === undefined || !isFree()) return
      const { endOfBlock } = await dispatch(sendCheckins())
      if (endOfBlock && isFree()) await dispatch(finishEndOfWeek({ endOfBlock }))
      else dispatch(showWeekComplete())
    }).catch((error: unknown) => logError(error, 'waiting check-in'))
