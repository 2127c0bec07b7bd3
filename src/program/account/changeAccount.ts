import type { ErrorMessage } from '#/state/errors'
import {
  auth,
  reload,
  signOut,
  updateEmail as changeEmail,
  updatePassword as changePassword,
  verifyBeforeUpdateEmail,
} from '#/state/firebase/client'
import { addressChanged } from '#/state/session'
import { showSuccessNotification } from '#/state/slices/notifications'
import type { AppThunk } from '#/state/store'
import { isEndOfSession } from './failures'
import { withPassword } from './withPassword'

/** Once the account answers to another address, so does the app. Returns whether it does. */
const followAddress = (): AppThunk<boolean> => (dispatch, getState) => {
  const email = auth.currentUser?.email
  if (!email || email === getState().firebase.auth.email) return false
  dispatch(addressChanged(email))
  return true
}

/** "verify": the address changes when the user follows the link in a mail that went to the new one. Tell them so. */
export const updateEmail =
  (values: {
    currentPassword: string
    newEmail: string
  }): AppThunk<Promise<ErrorMessage | 'verify' | void>> =>
  async dispatch =>
    withPassword(values.currentPassword, async user => {
      const newEmail = values.newEmail.trim()
      try {
        await changeEmail(user, newEmail)
      } catch (error) {
        if ((error as { code?: string }).code !== 'auth/operation-not-allowed') throw error
        await verifyBeforeUpdateEmail(user, newEmail)
        return 'verify'
      }
      dispatch(followAddress())
    })

export const updatePassword =
  (values: { currentPassword: string; newPassword: string }): AppThunk<Promise<ErrorMessage | void>> =>
  async () =>
    withPassword(values.currentPassword, user => changePassword(user, values.newPassword))

/**
 * Learns what has become of the account elsewhere: its owner may have confirmed a new address a moment ago. "ended":
 * they have to sign in again, as some projects ask after that.
 */
export const refreshAccount = (): AppThunk<Promise<'ended' | void>> => async (dispatch, getState) => {
  const user = auth.currentUser
  if (!user || !getState().firebase.auth.email) return
  try {
    await reload(user)
  } catch (error) {
    if (!isEndOfSession(error)) return // nothing new without a connection
    if (auth.currentUser) await signOut(auth)
    return 'ended'
  }
  if (dispatch(followAddress()))
    dispatch(showSuccessNotification({ description: 'Your email has been updated' }))
}
