import { getDateOfFinishTimestamp } from '#/program/targets/dailyTargets'
import { getModifiedTargets, rememberTargets } from '#/program/targets/modifiedTargets'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { updateNutritionData } from '#/state/slices/signUp'
import type { AppThunk } from '#/state/store'

/**
 * Puts the targets among the answers, with a record of what was stored before. What the lifter's expenditure was first
 * taken for stays, and so does the day of the last fine-tuning. False, and nothing is changed, when an answer is missing.
 */
export const storeTargets =
  (manual?: ManualMacros): AppThunk<boolean> =>
  (dispatch, getState) => {
    const { gramsFats, gramsCarbs, gramsProtein, currentTdee, dailyCalorieTarget, weeksTillFinished } =
      getModifiedTargets(getState(), manual)
    const targets = { gramsFats, gramsCarbs, gramsProtein, currentTdee, dailyCalorieTarget }
    if (!Object.values(targets).every(Number.isFinite)) return false
    dispatch(rememberTargets())
    dispatch(
      updateNutritionData({
        ...targets,
        dateOfFinishTimestamp: getDateOfFinishTimestamp(weeksTillFinished),
        usedManualOverride: !!manual,
      }),
    )
    return true
  }
