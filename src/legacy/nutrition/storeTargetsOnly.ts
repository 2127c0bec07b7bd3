import { storeTargetsAndExpenditure } from '#/program/targets/modifiedTargets'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { updateNutritionData } from '#/state/slices/signUp'
import type { AppThunk } from '#/state/store'

/**
 * Puts the targets among the answers. What the lifter's expenditure was first taken for stays, and so does the time of the
 * last fine-tuning. False when an answer that they need is missing.
 */
export const storeTargetsOnly =
  (manual?: ManualMacros): AppThunk<boolean> =>
  (dispatch, getState) => {
    const { rawTdee, initialBmr, initialTdee, lastFineTuneMacros } = getState().signUp.userNutritionData
    if (!dispatch(storeTargetsAndExpenditure(manual))) return false
    dispatch(updateNutritionData({ rawTdee, initialBmr, initialTdee, lastFineTuneMacros }))
    return true
  }
