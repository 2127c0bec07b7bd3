import { showAlert } from '#/state/platform/alert'
import { WEBSITE } from '#/state/settings'
import { reconnect } from '../documents/backendFunctions'

/** Repeats an attempt to make a program until it reports true, each time once the lifter asks for it. */
export async function untilDone(attempt: () => Promise<boolean>): Promise<void> {
  while (!(await attempt())) {
    await showAlert(
      'Unexpected error',
      `Something went wrong while generating your program. If the problem persists, please contact support at ${WEBSITE}.`,
      [{ text: 'Try again' }],
    )
    await reconnect()
  }
}
