import { dropSetsOf } from '../day/setJournal'
import { noChangesOf, orderClearing } from '#/state/databaseCopy'
import type { ErrorMessage } from '#/state/errors'
import { auth, deleteUser } from '#/state/firebase/client'
import { restartApp } from '#/state/platform/restart'
import type { AppThunk } from '#/state/store'
import { attempt, forgetUser } from './signOut'
import { withPassword } from './withPassword'

/** What outlasts a sign-out. The database's copy can be cleared only when the app starts. */
async function clearTraces(uid: string) {
  await Promise.all([dropSetsOf(uid), noChangesOf(uid)])
  await orderClearing()
  await restartApp()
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
      const { uid = '' } = auth.currentUser ?? {}
      const failure = await withPassword(password, deleteUser)
      if (failure) return failure
      await dispatch(forgetUser())
      await attempt('traces', () => clearTraces(uid))
    }
    return (running ??= leave().finally(() => (running = undefined)))
  }
