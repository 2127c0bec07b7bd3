import { chooseEngine, PYRREL } from '#/onboarding/questions/program/chooseEngine'
import { rehydrateSignUpState } from '#/program/making/programChanges'
import { updateTrainingStartDate } from '#/state/slices/signUp'
import type { AppThunk } from '#/state/store'

/**
 * Fills the questionnaire with the stored answers, for a program that starts today. They are all stored again at its
 * end, so none may be older than what the lifter has set since. Resolves with whether they could be had; the lifter has
 * been told otherwise.
 */
export const beginTrainingUpdate = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  if (!(await dispatch(rehydrateSignUpState()))) return false
  // The newer engine knows neither these questions nor their weaknesses.
  chooseEngine(PYRREL, getState().signUp).forEach(action => dispatch(action))
  dispatch(updateTrainingStartDate({ newStartDate: new Date() }))
  return true
}
