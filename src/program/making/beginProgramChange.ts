import { isNewerEngine } from '#/model/engines'
import { setNavigationFlow, updateProgramData, updateTrainingStartDate } from '#/state/slices/signUp'
import type { AppThunk } from '#/state/store'
import { rehydrateSignUpState } from './programChanges'

/** The questionnaire is now for the lifter's next program, which starts today. */
export const markProgramChange = (): AppThunk<void> => dispatch => {
  dispatch(setNavigationFlow({ navigationFlow: 'Change Program' }))
  dispatch(updateTrainingStartDate({ newStartDate: new Date() }))
}

type ChangeStack = 'ChangeProgramStack' | 'ChangeOrvaneProgramStackCurrentUser'

/**
 * Fills the questionnaire for a lifter's next program with their stored answers, to start today. Resolves with the
 * questionnaire to open, or with nothing when the answers can't be had; the lifter has been told then.
 */
export const beginProgramChange =
  (): AppThunk<Promise<ChangeStack | undefined>> => async (dispatch, getState) => {
    if (!(await dispatch(rehydrateSignUpState()))) return undefined
    dispatch(markProgramChange())
    const { zandrelEngine, nextZandrelEngine } = getState().signUp.userProgramData
    // The engine that they have chosen in the settings is the answer that they find.
    if (nextZandrelEngine)
      dispatch(updateProgramData({ zandrelEngineIndex: nextZandrelEngine === 'orvane' ? 0 : 1 }))
    const staysOnNewerEngine = isNewerEngine({ zandrelEngine }) && nextZandrelEngine === 'orvane'
    return staysOnNewerEngine ? 'ChangeOrvaneProgramStackCurrentUser' : 'ChangeProgramStack'
  }
