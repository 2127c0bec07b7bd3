import { dropSetsOf } from '../day/setJournal'
import { noChangesOf, orderClearing } from '#/state/databaseCopy'
import { createError, type ErrorMessage } from '#/state/errors'
import { auth, deleteUser, reload, signOut, type User } from '#/state/firebase/client'
import { restartApp } from '#/state/platform/restart'
import type { AppThunk } from '#/state/store'
import { isEndOfSession, isWithoutAnswer } from './failures'
import { noLongerLeaving, noteLeaving, readLeaving } from './leaving'
import { updateRememberedSignIn } from './rememberedSignIn'
import { attempt, forgetUser } from './signOut'
import { findOut, withPassword } from './withPassword'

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

async function removeAccount(user: User, email: string): Promise<ErrorMessage | void> {
  await noteLeaving({ uid: user.uid, email })
  try {
    await deleteUser(user)
  } catch (error) {
    const gone = isWithoutAnswer(error) && (await isGone(user))
    if (gone === undefined) return uncertain()
    if (gone) return
    await noLongerLeaving()
    throw error
  }
}

async function removeWithPassword(password: string) {
  const user = auth.currentUser
  // A password can't be checked any more where the last attempt has succeeded.
  if (user && (await readLeaving())?.uid === user.uid && (await isGone(user))) return
  return withPassword(password, removeAccount)
}

/** What outlasts a sign-out. The database's copy can be cleared only when the app starts. */
async function clearTraces(uid: string) {
  await Promise.all([dropSetsOf(uid), noChangesOf(uid)])
  await orderClearing()
  await noLongerLeaving()
  await restartApp()
}

const forgetForGood =
  (uid: string, email: string): AppThunk<Promise<void>> =>
  async dispatch => {
    await updateRememberedSignIn(email, null)
    await dispatch(forgetUser())
    await attempt('traces', () => clearTraces(uid))
  }

let running: Promise<ErrorMessage | void> | undefined

/**
 * The back end removes everything that the user has stored, together with the account. Then they are forgotten here,
 * too. A second call joins the one that runs.
 */
export const deleteAccount =
  ({ password }: { password: string }): AppThunk<Promise<ErrorMessage | void>> =>
  dispatch => {
    async function leave() {
      const { uid = '', email } = auth.currentUser ?? {}
      const failure = await removeWithPassword(password)
      if (failure) return failure
      if (auth.currentUser) await signOut(auth)
      await dispatch(forgetForGood(uid, email ?? ''))
    }
    return (running ??= leave().finally(() => (running = undefined)))
  }

/** For the start, and whenever somebody comes or goes: the answer to a deletion may be known by now. */
export const finishDeletion = (): AppThunk<Promise<void>> => async dispatch => {
  const leaving = await readLeaving()
  if (!leaving || running) return
  const user = auth.currentUser
  if (user?.uid === leaving.uid && (await isGone(user)) === false) return noLongerLeaving()
  if (!auth.currentUser) await dispatch(forgetForGood(leaving.uid, leaving.email))
}
