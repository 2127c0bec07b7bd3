import { openSignIn } from '#/navigation/openSignIn'
import { refreshAccount } from '#/program/account/changeAccount'
import { showSuccessNotification } from '#/state/slices/notifications'
import type { AppThunk } from '#/state/store'

/** Learns of a new address that was confirmed elsewhere. Whoever has to sign in again for that is led there. */
export const refreshSession = (): AppThunk<Promise<void>> => async dispatch => {
  if ((await dispatch(refreshAccount())) !== 'ended') return
  openSignIn()
  const description = 'Your account has changed. Please sign in again.'
  dispatch(showSuccessNotification({ title: 'Signed out', description }))
}
