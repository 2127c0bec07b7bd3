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
 * Forgets the program here, before another takes its place. Only a full reset removes it on the server, too: a lifter
 * whose connection goes now would be left without any. The next program replaces whatever the server has kept.
 */
export const clearProgram = operation(
  {
    name: 'clearProgram',
    failure:
      'Unable to clear program, please try again. If this problem persists please reach out to our team.',
  },
  async ({ dispatch }, { reset = 'full', hideLoadingScreen = true }: Options = {}) => {
    if (reset === 'full') {
      const cleared = whileConnected(callBackend('powerlifting-clearProgramming', { type: reset }))
      await cleared.catch((error: unknown) => logError(error, 'clear program'))
    }
    dispatch(clearUserProgram())
    dispatch({ type: 'RESET_ENDOFWEEK' }) // an unfinished check-in of one of its weeks
    if (reset === 'full') mirror.clear()
    if (hideLoadingScreen) dispatch(hideLoading())
    logEvent('cleared_program')
  },
)
