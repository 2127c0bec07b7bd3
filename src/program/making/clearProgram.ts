import { logError } from '#/state/errors'
import { hideLoading } from '#/state/slices/globalUI'
import { clearUserProgram } from '#/state/slices/userProgram'
import { logEvent } from '#/state/services'
import { mirror } from '#/state/store'
import { callBackend, type ClearType } from '../documents/backendFunctions'
import { operation } from '../documents/operation'
import { whileConnected } from './whileConnected'

interface Options {
  reset?: ClearType
  hideLoadingScreen?: boolean
}

/**
 * Removes the program on the server and forgets it here, before another takes its place. That one replaces whatever the
 * server may have kept, so a server that fails to clear stops nothing.
 */
export const clearProgram = operation(
  {
    name: 'clearProgram',
    failure:
      'Unable to clear program, please try again. If this problem persists please reach out to our team.',
  },
  async ({ dispatch }, { reset = 'full', hideLoadingScreen = true }: Options = {}) => {
    const cleared = whileConnected(callBackend('powerlifting-clearProgramming', { type: reset }))
    await cleared.catch((error: unknown) => logError(error, 'clear program'))
    dispatch(clearUserProgram())
    if (reset === 'full') mirror.clear()
    if (hideLoadingScreen) dispatch(hideLoading())
    logEvent('cleared_program')
  },
)
