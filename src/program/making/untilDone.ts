import { showAlert } from '#/state/platform/alert'
import type { AlertButton } from '#/state/platform/alertButton'
import { WEBSITE } from '#/state/settings'
import { isUnanswered, reconnect } from '../documents/backendFunctions'

async function describeFailure(error: unknown): Promise<[title: string, message: string]> {
  if (await isUnanswered(error)) return ['No connection', 'Please check your connection and try again.']
  return [
    'Unexpected error',
    `Something went wrong while generating your program. If the problem persists, please contact support at ${WEBSITE}.`,
  ]
}

/**
 * Repeats an attempt to make a program until it reports no error, each time once the lifter asks for it. Resolves with
 * whether it is done: where it `canWait`, they can leave it for later.
 */
export async function untilDone(attempt: () => Promise<unknown>, canWait = false): Promise<boolean> {
  const buttons: AlertButton[] = [{ text: 'Try again' }]
  if (canWait) buttons.push({ text: 'Later', style: 'cancel' })
  for (let error = await attempt(); error; error = await attempt()) {
    const pressed = await showAlert(...(await describeFailure(error)), buttons)
    if (pressed > 0) return false
    await reconnect()
  }
  return true
}
