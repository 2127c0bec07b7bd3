/*
 * Has the sign-in service confirm the password before it runs a change, and returns a failure of
 * either as a message.
 */
import type { ErrorMessage } from '#/state/errors'
import { auth, EmailAuthProvider, reauthenticateWithCredential, type User } from '#/state/firebase/client'
import { accountNotFound, describeFailure } from './failures'

/** Changes the signed-in account once its owner has proved themselves by their password. */
export async function withPassword<Result>(
  password: string,
  change: (user: User) => Promise<Result>,
): Promise<Result | ErrorMessage> {
  const user = auth.currentUser
  if (!user?.email) return accountNotFound()
  try {
    await reauthenticateWithCredential(user, EmailAuthProvider.credential(user.email, password))
    // The `await` keeps a rejected change inside this `try`; without it the caller would get the
    // bare rejection.
    return await change(user)
  } catch (error) {
    return describeFailure(error, 'changeAccount')
  }
}
