import { copyProgramElements } from '#/program/making/backups'
import { submitSignUp } from '#/program/making/createProgram'
import { rehydrateSignUpState } from '#/program/making/programChanges'
import { recordCurrentVolume } from '#/program/week/volumeSnapshot'
import { logError } from '#/state/errors'
import { resetNavigationFlow, updateSignUpData } from '#/state/slices/signUp'
import type { AppThunk } from '#/state/store'

const keepOldProgram = (): AppThunk<Promise<unknown>> => async dispatch => {
  await recordCurrentVolume().catch((error: unknown) => logError(error, 'volume snapshot'))
  return dispatch(copyProgramElements())
}

const replaceProgram = (): AppThunk<Promise<void>> => async dispatch => {
  const isMade = await dispatch(submitSignUp(() => dispatch(keepOldProgram())))
  if (isMade) dispatch(updateSignUpData({ keptAnswers: {} }))
  // Other questionnaires would store these answers with their own.
  else await dispatch(rehydrateSignUpState())
  dispatch(resetNavigationFlow())
}

let running: Promise<void> | undefined

/**
 * Makes an existing lifter's next program of their answers, and keeps a copy of the old one. They can leave it for
 * later: then all is as it was. One at a time: whoever asks while one runs joins in.
 */
export const changeProgram = (): AppThunk<Promise<void>> => dispatch =>
  (running ??= dispatch(replaceProgram()).finally(() => {
    running = undefined
  }))
