import { createError, type ErrorMessage } from '#/state/errors'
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
import { isEndOfSession, isWithoutAnswer } from './failures'
import { updateRememberedSignIn } from './rememberedSignIn'
import { withPassword } from './withPassword'

/** Once the account answers to another address, so do the app and the remembered sign-in. Returns whether it does. */
const followAddress =
  (before: string): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const email = auth.currentUser?.email
    if (!email || email === before) return false
    dispatch(addressChanged(email))
    await updateRememberedSignIn(before, { email })
    return true
  }

/** "verify": the address changes when the user follows the link in a mail that went to the new one. Tell them so. */
export const updateEmail =
  (values: {
    currentPassword: string
    newEmail: string
  }): AppThunk<Promise<ErrorMessage | 'verify' | void>> =>
  async dispatch =>
    withPassword(values.currentPassword, async (user, address) => {
      const newEmail = values.newEmail.trim()
      try {
        await changeEmail(user, newEmail)
      } catch (error) {
        if ((error as { code?: string }).code !== 'auth/operation-not-allowed') throw error
        await verifyBeforeUpdateEmail(user, newEmail)
        return 'verify'
      }
      await dispatch(followAddress(address))
    })

const PERHAPS_CHANGED =
  'Network request failed. Please check your connection and try again. If your old password no longer works, the new one holds already.'

export const updatePassword =
  (values: { currentPassword: string; newPassword: string }): AppThunk<Promise<ErrorMessage | void>> =>
  async () =>
    withPassword(values.currentPassword, async (user, address) => {
      const password = values.newPassword
      try {
        await changePassword(user, password)
      } catch (error) {
        if (!isWithoutAnswer(error)) throw error
        return createError(PERHAPS_CHANGED)
      }
      await updateRememberedSignIn(address, { password })
    })

/**
 * Learns what has become of the account elsewhere: its owner may have confirmed a new address a moment ago. "ended":
 * they have to sign in again, as some projects ask after that.
 */
export const refreshAccount = (): AppThunk<Promise<'ended' | void>> => async (dispatch, getState) => {
  const user = auth.currentUser
  const before = getState().firebase.auth.email
  if (!user || !before) return
  try {
    await reload(user)
  } catch (error) {
    if (!isEndOfSession(error)) return // nothing new without a connection
    if (auth.currentUser) await signOut(auth)
    return 'ended'
  }
  if (await dispatch(followAddress(before)))
    dispatch(showSuccessNotification({ description: 'Your email has been updated' }))
}
