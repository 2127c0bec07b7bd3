import { storeTargetsAndExpenditure } from '#/program/targets/modifiedTargets'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { updateNutritionData } from '#/state/slices/signUp'
import type { AppThunk } from '#/state/store'

/**
 * Puts the targets among the answers. What the lifter's expenditure was first taken for stays, and so does the time of the
 * last fine-tuning.
 */
export const storeTargetsOnly =
  (manual?: ManualMacros): AppThunk =>
  (dispatch, getState) => {
    const { rawTdee, initialBmr, initialTdee, lastFineTuneMacros } = getState().signUp.userNutritionData
    dispatch(storeTargetsAndExpenditure(manual))
    dispatch(updateNutritionData({ rawTdee, initialBmr, initialTdee, lastFineTuneMacros }))
  }
