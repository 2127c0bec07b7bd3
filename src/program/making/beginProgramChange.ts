import { isNewerEngine } from '#/model/engines'
import { COMPETITION_LIFTS } from '#/model/meetDay'
import { isSame } from '#/state/isSame'
import {
  setNavigationFlow,
  updateProgramData,
  updateSignUpData,
  updateTrainingStartDate,
  type ProgramAnswers,
  type SignUpState,
} from '#/state/slices/signUp'
import type { AppThunk } from '#/state/store'
import { rehydrateSignUpState } from './programChanges'

/** The questionnaire is now for the lifter's next program, which starts today. */
export const markProgramChange = (): AppThunk<void> => dispatch => {
  dispatch(setNavigationFlow({ navigationFlow: 'Change Program' }))
  dispatch(updateTrainingStartDate({ newStartDate: new Date() }))
}

/** As a restart of the app leaves it: dates in there are fields or text. */
const afterRestart = (answers: object): unknown => JSON.parse(JSON.stringify(answers))

const keepGiven = <Answers extends object>(present: Answers, stored: Answers, given: Answers): Answers => {
  const isGiven = ([key, answer]: [string, unknown]) => !isSame(answer, stored[key as keyof Answers])
  return { ...present, ...Object.fromEntries(Object.entries(given).filter(isGiven)) }
}

/**
 * The answers that a change of program begins with: the stored ones, and those given in a change that was left half-way. Its
 * answers depend on each other and on the program, so none hold once that has changed.
 */
function chooseFirstAnswers(present: ProgramAnswers, last: SignUpState['programChange']): ProgramAnswers {
  const program = afterRestart(present.userProgramData)
  if (!last?.given || !isSame(afterRestart(last.stored.userProgramData), program)) return present

  const { stored, given } = last
  const lifts = COMPETITION_LIFTS.map(lift => {
    const now = present.userLiftingData[lift]
    const kept = keepGiven(now, stored.userLiftingData[lift], given.userLiftingData[lift])
    return [lift, { ...kept, max: now.max }]
  })
  return {
    userBioData: keepGiven(present.userBioData, stored.userBioData, given.userBioData),
    userLiftingData: { ...present.userLiftingData, ...Object.fromEntries(lifts) },
    userProgramData: given.userProgramData,
  }
}

type ChangeStack = 'ChangeProgramStack' | 'ChangeOrvaneProgramStackCurrentUser'

/**
 * Fills the questionnaire for a lifter's next program, to start today, with their stored answers and those that they have
 * given for it before. Resolves with the questionnaire to open, or with nothing when the answers can't be had; the lifter has
 * been told then.
 */
export const beginProgramChange =
  (): AppThunk<Promise<ChangeStack | undefined>> => async (dispatch, getState) => {
    if (!(await dispatch(rehydrateSignUpState()))) return undefined
    const { userBioData, userLiftingData, userProgramData, programChange } = getState().signUp
    const stored = { userBioData, userLiftingData, userProgramData }
    dispatch(updateSignUpData({ programChange: { stored }, ...chooseFirstAnswers(stored, programChange) }))
    dispatch(markProgramChange())
    const { nextZandrelEngine } = getState().signUp.userProgramData
    // The engine that they have chosen in the settings is the answer that they find.
    if (nextZandrelEngine)
      dispatch(updateProgramData({ zandrelEngineIndex: nextZandrelEngine === 'orvane' ? 0 : 1 }))
    const staysOnNewerEngine =
      isNewerEngine(userProgramData) && userProgramData.nextZandrelEngine === 'orvane'
    return staysOnNewerEngine ? 'ChangeOrvaneProgramStackCurrentUser' : 'ChangeProgramStack'
  }
