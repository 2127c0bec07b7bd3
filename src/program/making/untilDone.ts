import { showAlert } from '#/state/platform/alert'
import { WEBSITE } from '#/state/settings'
import { isUnanswered, reconnect } from '../documents/backendFunctions'

async function describeFailure(error: unknown): Promise<[title: string, message: string]> {
  if (await isUnanswered(error)) return ['No connection', 'Please check your connection and try again.']
  return [
    'Unexpected error',
    `Something went wrong while generating your program. If the problem persists, please contact support at ${WEBSITE}.`,
  ]
}

/** Repeats an attempt to make a program until it reports no error, each time once the lifter asks for it. */
export async function untilDone(attempt: () => Promise<unknown>): Promise<void> {
  for (let error = await attempt(); error; error = await attempt()) {
    await showAlert(...(await describeFailure(error)), [{ text: 'Try again' }])
    await reconnect()
  }
}
