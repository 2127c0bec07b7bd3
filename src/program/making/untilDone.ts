import { showAlert } from '#/state/platform/alert'
import type { AlertButton } from '#/state/platform/alertButton'
import { WEBSITE } from '#/state/settings'
import { reconnect } from '../documents/backendFunctions'

const FAILURE = `Something went wrong while generating your program. If the problem persists, please contact support at ${WEBSITE}.`

/**
 * Repeats an attempt to make a program until it reports no error, each time once the lifter asks for it. Resolves with
 * whether it is done: where it `canWait`, they can leave it for later.
 */
export async function untilDone(attempt: () => Promise<unknown>, canWait = false): Promise<boolean> {
  const buttons: AlertButton[] = [{ text: 'Try again' }]
  if (canWait) buttons.push({ text: 'Later', style: 'cancel' })
  while (await attempt()) {
    const pressed = await showAlert('Unexpected error', FAILURE, buttons)
    if (pressed > 0) return false
    await reconnect()
  }
  return true
}
