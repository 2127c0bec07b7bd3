import { isWeekLocked } from '#/engine/days/dayStatus'
import type { ProgramWeek } from '#/model/types'
import { openScreen } from '#/navigation/openScreen'
import {
  resumeCheckin,
  selectCheckinBeforeBlock,
  selectWaitingCheckin,
} from '#/program/checkin/waitingCheckin'
import { showErrorNotification } from '#/state/slices/notifications'
import type { AppThunk, RootState } from '#/state/store'
import { isWeekTrained } from './weekCompletion'

const openCheckin = (activeWeek: ProgramWeek) => {
  const { startingWeek: week, blockType, blockVolume, cycleID } = activeWeek
  openScreen('EndOfWeekScreen', { week, blockType, blockVolume, cycleID, activeWeek, showReview: true })
}

/**
 * The lifter has ended the week already. One that the next block still waits for counts as open, also when the device has
 * forgotten its check-in with a sign-out.
 */
export function isWeekEnded(state: RootState, { status, startingWeek }: ProgramWeek): boolean {
  const next = state.firestore.data.programWeeks?.[`week${startingWeek + 1}`]
  const isAwaited = selectCheckinBeforeBlock(state) === startingWeek || (next && isWeekLocked(next))
  return status === 'complete' && !isAwaited
}

/** The week's block is built as soon as the check-in before it has reached the server. */
export const isBehindCheckin = (state: RootState, { startingWeek }: ProgramWeek): boolean =>
  startingWeek > (selectCheckinBeforeBlock(state) ?? Infinity)

/** Leads to the check-in of a week that hasn't ended, or goes on with the one that waits for the server. */
export const endWeek =
  (week: ProgramWeek): AppThunk =>
  (dispatch, getState) => {
    if (!isWeekTrained(week) && getState().firebase.profile.role !== 'admin') {
      const title = 'Week Not Complete'
      const description = 'Please complete each day before moving on to your next week'
      dispatch(showErrorNotification({ title, description }))
    } else if (week.status === 'complete' && selectWaitingCheckin(getState())) void dispatch(resumeCheckin())
    else openCheckin(week)
  }

/** Checks in a week for a second time, which replaces what follows it. */
export const repeatWeekEnd =
  (week: ProgramWeek): AppThunk =>
  dispatch => {
    dispatch({ type: 'REPEAT_CHECKIN', week: week.startingWeek })
    openCheckin(week)
  }
