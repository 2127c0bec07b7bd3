import { storeCalculatedResults } from '#/program/targets/calculatedResults'
import { backupUserCollection } from '#/program/making/backups'
import { initializeUserData } from '#/program/making/createProgram'
import { untilDone } from '#/program/making/untilDone'
import { logError } from '#/state/errors'
import { getUid, savePostSignUpStartEvent, saveSignUpCompleteEvent } from '#/state/profile'
import { resetNavigationFlow } from '#/state/slices/signUp'
import { initializeSignUpProgress } from '#/state/slices/signUpProgress'
import type { AppThunk } from '#/state/store'
import { wait } from '#/state/wait'

const TIME_TO_LOOK = 2000

const generate = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(storeCalculatedResults())
  await wait(TIME_TO_LOOK)
  const { isLegacyUser, fullReset } = getState().signUp
  if (isLegacyUser || fullReset) await dispatch(backupUserCollection())
  storeSoon(savePostSignUpStartEvent())
  await dispatch(initializeUserData())
  storeSoon(saveSignUpCompleteEvent())
  dispatch(resetNavigationFlow()) // from here on the app's root shows the end of the sign-up
}

/**
 * The profile's flags count on the device at once, and reach the server in the order of all writes. Waiting for it
 * could make a program anew that is there already.
 */
const storeSoon = (write: Promise<void>) =>
  void write.catch((error: unknown) => logError(error, 'sign-up flag'))

const tryGenerating = (): AppThunk<Promise<unknown>> => async dispatch => {
  dispatch(initializeSignUpProgress({ steps: [] }))
  try {
    await dispatch(generate())
    return undefined
  } catch (error) {
    logError(error, 'generate first program')
    return getUid() && error // signed out meanwhile, so there is nobody to make a program for
  }
}

let running: Promise<unknown> | undefined

/**
 * Makes a new lifter's first program of their answers, trying again as often as they want. One at a time: whoever asks
 * while one is being made joins in.
 */
export const generateFirstProgram = (): AppThunk<Promise<unknown>> => dispatch =>
  (running ??= untilDone(() => dispatch(tryGenerating())).finally(() => {
    running = undefined
  }))
