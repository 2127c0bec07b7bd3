import { copyProgramElements } from '#/program/making/backups'
import { submitSignUp } from '#/program/making/createProgram'
import { recordCurrentVolume } from '#/program/week/volumeSnapshot'
import { logError } from '#/state/errors'
import { resetNavigationFlow } from '#/state/slices/signUp'
import type { AppThunk } from '#/state/store'

const replaceProgram = (): AppThunk<Promise<void>> => async dispatch => {
  await recordCurrentVolume().catch((error: unknown) => logError(error, 'volume snapshot'))
  await dispatch(copyProgramElements())
  await dispatch(submitSignUp())
  dispatch(resetNavigationFlow())
}

let running: Promise<void> | undefined

/** Makes an existing lifter's next program of his answers, and keeps a copy of the old one. */
export const changeProgram = (): AppThunk<Promise<void>> => dispatch =>
  (running ??= dispatch(replaceProgram()).finally(() => {
    running = undefined
  }))
