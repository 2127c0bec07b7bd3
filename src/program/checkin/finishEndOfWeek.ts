import { showSuccessNotification } from '#/state/slices/notifications'
import { setActiveDay } from '#/state/slices/userProgram'
import type { AppThunk } from '#/state/store'
import { getProgramWeeks } from '../documents/listeners'

/** How a check-in has ended. */
export interface CheckinEnd {
  /** Renews the listeners of weeks and blocks. */
  refreshWeeks?: boolean
  endOfBlock?: boolean
  /** The block that has ended, where their answers are no longer in the store. */
  cycleID?: number
}

export const showWeekComplete = () =>
  showSuccessNotification({ title: 'Week Complete!', description: 'End of week check-in complete' })

/** Announces the end of a check-in, which leads the lifter on, and forgets their answers. */
export const finishEndOfWeek =
  ({ refreshWeeks = true, endOfBlock = false, cycleID }: CheckinEnd = {}): AppThunk<Promise<void>> =>
  async dispatch => {
    if (refreshWeeks) await dispatch(getProgramWeeks())
    // The calendar, which comes up now, begins with the week of the open day.
    dispatch(setActiveDay({ activeWeek: null, activeDay: null }))
    dispatch(endOfBlock ? { type: 'FINISH_ENDOFBLOCK_UPDATE', cycleID } : { type: 'FINISH_ENDOFWEEK_UPDATE' })
    await Promise.resolve()
    dispatch({ type: 'RESET_ENDOFWEEK' })
    dispatch(showWeekComplete())
  }
