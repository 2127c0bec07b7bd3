import type { ErrorMessage } from '#/state/errors'
import {
  auth,
  EmailAuthProvider,
  reauthenticateWithCredential,
  reload,
  type User,
} from '#/state/firebase/client'
import { wait } from '#/state/wait'
import { accountNotFound, describeFailure, isWithoutAnswer } from './failures'

const LONGEST_WAIT = 10_000

/** A line that connects but doesn't answer counts as none, so that the user soon knows. */
const inTime = <Result>(answer: Promise<Result>): Promise<Result> =>
  Promise.race([
    answer,
    wait(LONGEST_WAIT).then(() => Promise.reject({ code: 'auth/network-request-failed' })),
  ])

const signInAgain = (user: User, email: string, password: string) =>
  inTime(reauthenticateWithCredential(user, EmailAuthProvider.credential(email, password)))

/** The account may have got another address on another device: then the password is right all the same. */
async function checkPassword(user: User, email: string, password: string): Promise<void> {
  try {
    await signInAgain(user, email, password)
  } catch (error) {
    if (isWithoutAnswer(error)) throw error
    await inTime(reload(user)).catch(() => {})
    const newEmail = auth.currentUser?.email
    if (!newEmail || newEmail === email) throw error
    await signInAgain(user, newEmail, password)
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
