import type { ErrorMessage } from '#/state/errors'
import {
  auth,
  updateEmail as changeEmail,
  updatePassword as changePassword,
  verifyBeforeUpdateEmail,
} from '#/state/firebase/client'
import { addressChanged } from '#/state/session'
import type { AppThunk } from '#/state/store'
import { withPassword } from './withPassword'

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
      // On phones `user` is the record of before.
      dispatch(addressChanged(auth.currentUser?.email ?? newEmail))
    })

export const updatePassword =
  (values: { currentPassword: string; newPassword: string }): AppThunk<Promise<ErrorMessage | void>> =>
  async () =>
    withPassword(values.currentPassword, user => changePassword(user, values.newPassword))
