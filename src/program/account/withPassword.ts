import type { ErrorMessage } from '#/state/errors'
import { auth, EmailAuthProvider, reauthenticateWithCredential, type User } from '#/state/firebase/client'
import { wait } from '#/state/wait'
import { accountNotFound, describeFailure } from './failures'

const LONGEST_WAIT = 10_000

/** A line that connects but doesn't answer counts as none, so that the user soon knows. */
const inTime = <Result>(answer: Promise<Result>): Promise<Result> =>
  Promise.race([
    answer,
    wait(LONGEST_WAIT).then(() => Promise.reject({ code: 'auth/network-request-failed' })),
  ])

/** Changes the signed-in account once its owner has proved themselves by their password. */
export async function withPassword<Result>(
  password: string,
  change: (user: User) => Promise<Result>,
): Promise<Result | ErrorMessage> {
  const user = auth.currentUser
  if (!user?.email) return accountNotFound()
  try {
    await inTime(reauthenticateWithCredential(user, EmailAuthProvider.credential(user.email, password)))
    return await change(user)
  } catch (error) {
    return describeFailure(error, 'changeAccount')
  }
}
