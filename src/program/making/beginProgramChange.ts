import { isNewerEngine } from '#/model/engines'
import type { ProgramDetails } from '#/model/detailsTypes'
import { COMPETITION_LIFTS } from '#/model/meetDay'
import { BLOCKS } from '#/model/movements'
import { isSame } from '#/state/isSame'
import {
  setNavigationFlow,
  updateProgramData,
  updateSignUpData,
  updateTrainingStartDate,
} from '#/state/slices/signUp'
import type { AppThunk } from '#/state/store'
import { selectProgram } from '../documents/programDocuments'
import { rehydrateSignUpState } from './programChanges'

/** The questionnaire is now for the lifter's next program, which starts today. */
export const markProgramChange = (): AppThunk<void> => dispatch => {
  dispatch(setNavigationFlow({ navigationFlow: 'Change Program' }))
  dispatch(updateTrainingStartDate({ newStartDate: new Date() }))
}

/**
 * What a lifter can also change elsewhere, as a restart of the app leaves it: dates in there are fields or text. Of the blocks'
 * own settings these questions only replace the split.
 */
function describeProgram({ userProgramData, userLiftingData }: ProgramDetails): unknown {
  const { orvaneBlockTypePreferences: blocks, customTrainingSplits, ...answers } = userProgramData
  const trainingSplits = BLOCKS.map(block => blocks?.[block]?.trainingSplit ?? 0)
  const lifts = COMPETITION_LIFTS.map(lift => {
    const { style, weakness } = userLiftingData[lift]
    return { style, weakness }
  })
  return JSON.parse(JSON.stringify({ answers, trainingSplits, lifts }))
}

/** Answers of a change that was left half-way count until the lifter has set something else. */
const dropOutdatedAnswers = (): AppThunk<void> => (dispatch, getState) => {
  const program = describeProgram(selectProgram(getState()).programDetails!)
  const { keptFor } = getState().signUp
  if (!isSame(program, keptFor)) dispatch(updateSignUpData({ keptAnswers: {}, keptFor: program }))
}

type ChangeStack = 'ChangeProgramStack' | 'ChangeOrvaneProgramStackCurrentUser'

/**
 * Fills the questionnaire for a lifter's next program with their stored answers, to start today. Resolves with the
 * questionnaire to open, or with nothing when the answers can't be had; the lifter has been told then.
 */
export const beginProgramChange =
  (): AppThunk<Promise<ChangeStack | undefined>> => async (dispatch, getState) => {
    if (!(await dispatch(rehydrateSignUpState()))) return undefined
    dispatch(dropOutdatedAnswers())
    dispatch(markProgramChange())
    const { zandrelEngine, nextZandrelEngine } = getState().signUp.userProgramData
    // The engine that they have chosen in the settings is the answer that they find.
    if (nextZandrelEngine)
      dispatch(updateProgramData({ zandrelEngineIndex: nextZandrelEngine === 'orvane' ? 0 : 1 }))
    const staysOnNewerEngine = isNewerEngine({ zandrelEngine }) && nextZandrelEngine === 'orvane'
    return staysOnNewerEngine ? 'ChangeOrvaneProgramStackCurrentUser' : 'ChangeProgramStack'
  }
