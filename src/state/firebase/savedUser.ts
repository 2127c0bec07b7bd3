import type { Auth } from 'firebase/auth'
import { wait } from '../wait'

const LONGEST_WAIT = 2000

/**
 * When the app starts, the client asks the server about the saved user before it names them. On a line that connects
 * but doesn't answer that takes half a minute, in which nothing can be stored. So these questions fail early, as they
 * do without any line: then the saved user stays signed in. An account that is gone shows with the next question.
 */
export function nameSavedUserSoon(auth: Auth): void {
  const { fetch } = globalThis
  const tooLate = wait(LONGEST_WAIT).then(() =>
    Promise.reject(new TypeError('The sign-in service is silent.')),
  )
  tooLate.catch(() => {})
  globalThis.fetch = (input, init) => {
    const answer = fetch(input, init)
    return /accounts:lookup|securetoken/.test(String(input)) ? Promise.race([answer, tooLate]) : answer
  }
  void auth.authStateReady().finally(() => {
    globalThis.fetch = fetch
  })
}
