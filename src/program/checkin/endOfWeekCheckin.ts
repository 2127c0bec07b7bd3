import { logEvent } from '#/state/services'
import type { AppThunk } from '#/state/store'
import { saveCheckin } from './saveCheckin'
import { sendCheckins } from './sendCheckins'
import { checkInUntilDone } from './waitingCheckin'

/**
 * Ends the week with the answers in the store: on the device at once, then at the server, which prepares what follows.
 * Never fails. Whoever calls it takes the overlay away, a second after it has ended.
 */
export const endOfWeekCheckin =
  ({ withProgramModifications = false } = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { week, blockType } = getState().endOfWeekSheet
    let isSaved = false
    const attempt = async () => {
      if (!isSaved) {
        const step = await dispatch(saveCheckin(withProgramModifications))
        if (step.kind === 'goOn') {
          // Nothing is left to the server, so it works without connection.
          logEvent('completed_week', { blockType, type: 'non-updating' })
          return { refreshWeeks: false }
        }
      }
      isSaved = true
      try {
        return await dispatch(sendCheckins())
      } finally {
        isSaved = getState().endOfWeekSheet.waiting.some(checkin => checkin.week === week)
      }
    }
    await dispatch(checkInUntilDone(attempt))
  }
