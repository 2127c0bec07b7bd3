import { dateToDate } from '#/model/dates'
import type { CycleStructure } from '#/model/types'
import { confirmed } from '#/program/documents/backendFunctions'
import { userDoc } from '#/program/documents/documents'
import { selectProgram } from '#/program/documents/programDocuments'
import { copyProgramElements } from '#/program/making/backups'
import { submitSignUp } from '#/program/making/createProgram'
import { recordCurrentVolume } from '#/program/week/volumeSnapshot'
import { logError } from '#/state/errors'
import { fieldsOf, getDocFromServer } from '#/state/firebase/client'
import {
  resetNavigationFlow,
  setNavigationFlow,
  updateSignUpData,
  updateTrainingStartDate,
  type WaitingChange,
} from '#/state/slices/signUp'
import type { AppThunk } from '#/state/store'
import { checkStartDate } from './questions/schedule/schedule'

const keepOldProgram = (): AppThunk<Promise<unknown>> => async dispatch => {
  await recordCurrentVolume().catch((error: unknown) => logError(error, 'volume snapshot'))
  return dispatch(copyProgramElements())
}

const replaceProgram = (): AppThunk<Promise<void>> => async dispatch => {
  const isMade = await dispatch(submitSignUp(() => dispatch(keepOldProgram())))
  if (isMade) dispatch(updateSignUpData({ waitingChange: undefined }))
  dispatch(resetNavigationFlow())
}

let running: Promise<void> | undefined

/** One at a time: whoever asks while one runs joins in. */
const runAlone = (change: () => Promise<void>) =>
  (running ??= change().finally(() => {
    running = undefined
  }))

/**
 * Makes an existing lifter's next program of their answers, and keeps a copy of the old one. They may leave it for
 * later.
 */
export const changeProgram = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  runAlone(() => {
    const { navigationFlow } = getState().signUp
    const replaces = selectProgram(getState()).cycleStructure?.programNumber ?? 0
    dispatch(updateSignUpData({ waitingChange: { navigationFlow, replaces } }))
    return dispatch(replaceProgram())
  })

const resume =
  ({ navigationFlow }: WaitingChange): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    dispatch(setNavigationFlow({ navigationFlow }))
    const { startDate } = getState().signUp.userProgramData
    if (startDate && checkStartDate(dateToDate(startDate)))
      dispatch(updateTrainingStartDate({ newStartDate: new Date() }))
    return dispatch(replaceProgram())
  }

const TIME_TO_ANSWER = 12_000

/** The answer of the server may have got lost, or another device has made a program since. */
async function isReplaced({ replaces }: WaitingChange): Promise<boolean> {
  const answer = await confirmed(getDocFromServer(userDoc('program/cycleStructure')), TIME_TO_ANSWER)
  const program = fieldsOf(answer) as CycleStructure | undefined
  return program !== undefined && (program.programNumber ?? 0) !== replaces
}

/**
 * Goes on with a change that the last run of the app has begun, or that was left for later. Until the server has
 * answered the lifter sees nothing of it, and then only if they `isFree` still. Resolves with whether they have seen
 * it.
 */
export const resumeProgramChange =
  (isFree: () => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { waitingChange } = getState().signUp
    if (!waitingChange) return false
    const isDone = await isReplaced(waitingChange)
    // They may have begun another one meanwhile.
    if (running || getState().signUp.waitingChange !== waitingChange) return false
    if (isDone) dispatch(updateSignUpData({ waitingChange: undefined }))
    if (isDone || !isFree()) return false
    await runAlone(() => dispatch(resume(waitingChange)))
    return true
  }
