import { dropSetsOf } from '../day/setJournal'
import { noChangesOf, orderClearing } from '#/state/databaseCopy'
import { createError, type ErrorMessage } from '#/state/errors'
import { auth, deleteUser, reload, signOut, type User } from '#/state/firebase/client'
import { restartApp } from '#/state/platform/restart'
import type { AppThunk } from '#/state/store'
import { isEndOfSession, isWithoutAnswer } from './failures'
import { updateRememberedSignIn } from './rememberedSignIn'
import { attempt, forgetUser, leaveSupportChat } from './signOut'
import { findOut, withPassword } from './withPassword'

/** Whose deletion was asked for without an answer. */
let unanswered: string | undefined

/** Whether the account is gone; undefined while nobody answers. */
const isGone = (user: User) =>
  findOut(async () => {
    try {
      await reload(user)
      return false
    } catch (error) {
      if (isEndOfSession(error)) return true
      throw error
    }
  })

const uncertain = () =>
  createError(
    'The connection was lost, so we don’t know yet whether your account has been deleted. Please check your connection and try again.',
  )

async function removeAccount(user: User): Promise<ErrorMessage | void> {
  try {
    await deleteUser(user)
  } catch (error) {
    if (!isWithoutAnswer(error)) throw error
    unanswered = user.uid
    const gone = await isGone(user)
    if (gone === undefined) return uncertain()
    if (!gone) throw error
  }
}

async function removeWithPassword(password: string) {
  const user = auth.currentUser
  // A password can't be checked any more where the last attempt has succeeded.
  if (user && unanswered === user.uid && (await isGone(user))) return
  return withPassword(password, removeAccount)
}

/** What outlasts a sign-out. The database's copy can be cleared only when the app starts. */
async function clearTraces(uid: string) {
  await Promise.all([dropSetsOf(uid), noChangesOf(uid)])
  await orderClearing()
  await restartApp()
}

let running: Promise<ErrorMessage | void> | undefined

/**
 * The back end removes everything that the user has stored, together with the account. Then he is forgotten here, too. A
 * second call joins the one that runs.
 */
export const deleteAccount =
  ({ password }: { password: string }): AppThunk<Promise<ErrorMessage | void>> =>
  dispatch => {
    async function leave() {
      const { uid, email } = auth.currentUser ?? {}
      const failure = await removeWithPassword(password)
      if (failure) return failure
      if (auth.currentUser) await signOut(auth)
      leaveSupportChat()
      if (email) await updateRememberedSignIn(email, null)
      await dispatch(forgetUser())
      if (uid) await attempt('traces', () => clearTraces(uid))
    }
    return (running ??= leave().finally(() => (running = undefined)))
  }
