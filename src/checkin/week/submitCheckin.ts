import { endOfWeekCheckin } from '#/program/checkin/endOfWeekCheckin'
import { hideLoading } from '#/state/slices/globalUI'
import type { AppThunk } from '#/state/store'

/** Time for the next screen to come up under the overlay. */
const OVERLAY_STAYS = 1000

/** Ends the week with the stored answers, and takes the overlay away again. */
export const submitCheckin =
  (options?: { withProgramModifications: boolean }): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(endOfWeekCheckin(options))
    setTimeout(() => dispatch(hideLoading()), OVERLAY_STAYS)
  }
