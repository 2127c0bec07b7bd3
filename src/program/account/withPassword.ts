import type { ErrorMessage } from '#/state/errors'
import {
  auth,
  EmailAuthProvider,
  reauthenticateWithCredential,
  reload,
  type User,
} from '#/state/firebase/client'
import { wait } from '#/state/wait'
import type { Credentials } from './accounts'
import { accountNotFound, describeFailure, isWithoutAnswer } from './failures'

const LONGEST_WAIT = 10_000

const QUESTIONS = 5
const PAUSE = 2000

/** A line that connects but doesn't answer counts as none, so that the user soon knows. */
const inTime = <Result>(answer: Promise<Result>, milliseconds = LONGEST_WAIT): Promise<Result> =>
  Promise.race([
    answer,
    wait(milliseconds).then(() => Promise.reject({ code: 'auth/network-request-failed' })),
  ])

/**
 * For a change whose answer is lost: whether it has been made, as soon as somebody answers. `ask` fails without an
 * answer. Undefined when nobody does.
 */
export async function findOut(ask: () => Promise<boolean>): Promise<boolean | undefined> {
  for (let question = 0; question < QUESTIONS; question++) {
    if (question) await wait(PAUSE)
    try {
      return await inTime(ask(), PAUSE)
    } catch {}
  }
  return undefined
}

export const signInAgain = (user: User, { email, password }: Credentials) =>
  reauthenticateWithCredential(user, EmailAuthProvider.credential(email, password))

/** The account may have got another address on another device: then the password is right all the same. */
async function checkPassword(user: User, email: string, password: string): Promise<void> {
  try {
    await inTime(signInAgain(user, { email, password }))
  } catch (error) {
    if (isWithoutAnswer(error)) throw error
    await inTime(reload(user)).catch(() => {})
    const newEmail = auth.currentUser?.email
    if (!newEmail || newEmail === email) throw error
    await inTime(signInAgain(user, { email: newEmail, password }))
  }
}

/**
 * Changes the signed-in account once its owner has proved themselves by their password. `address` is the one known so
 * far.
 */
export async function withPassword<Result>(
  password: string,
  change: (user: User, address: string) => Promise<Result>,
): Promise<Result | ErrorMessage> {
  const user = auth.currentUser
  if (!user?.email) return accountNotFound()
  const address = user.email
  try {
    await checkPassword(user, address, password)
    return await change(user, address)
  } catch (error) {
    return describeFailure(error, 'changeAccount')
  }
}
