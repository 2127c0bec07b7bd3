import type { ErrorMessage } from '#/state/errors'
import { auth, EmailAuthProvider, reauthenticateWithCredential, type User } from '#/state/firebase/client'
import { wait } from '#/state/wait'
import { accountNotFound, describeFailure } from './failures'

const LONGEST_WAIT = 10_000

/** A line that connects but doesn't answer counts as none, so that the user soon knows. */
export const inTime = <Result>(answer: Promise<Result>, milliseconds = LONGEST_WAIT): Promise<Result> =>
  Promise.race([
    answer,
    wait(milliseconds).then(() => Promise.reject({ code: 'auth/network-request-failed' })),
  ])

/** Changes the signed-in account once its owner has proved himself by his password. */
export async function withPassword<Result>(
  password: string,
  change: (user: User, address: string) => Promise<Result>,
): Promise<Result | ErrorMessage> {
  const user = auth.currentUser
  if (!user?.email) return accountNotFound()
  const address = user.email
  try {
    const credential = EmailAuthProvider.credential(address, password)
    await inTime(reauthenticateWithCredential(user, credential))
    return await change(user, address)
  } catch (error) {
    return describeFailure(error, 'changeAccount')
  }
}
