import { createBlockPreferencesIfNotExists } from '#/program/slots/blockPreferences'
import { initUserData } from '#/program/making/restore'
import { logError } from '#/state/errors'
import { askForAppTrackingTrasparencyPermission } from '#/state/platform/tracking'
import { services } from '#/state/services'
import { sessionSetUp } from '#/state/session'
import { CRASH_REPORTER_ENABLED } from '#/state/settings'
import { addInitializer, removeInitializer } from '#/state/slices/initializers'
import { showErrorNotification } from '#/state/slices/notifications'
import type { AppThunk } from '#/state/store'

async function greetSupportChat(userId: string, email: string) {
  await services.supportChat.login({ userId, email }).catch(() => {})
  await services.supportChat.updateUser({ customAttributes: { last_seen: new Date().toISOString() } })
}

async function nameReporterUser(id: string, email: string) {
  if (!CRASH_REPORTER_ENABLED) return
  const { setUser } = await import('#/state/errorReporter')
  setUser({ id, email })
}

/** Brings the signed-in user's data to the device and makes them known to the services. Waits for no write. */
const setUp = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { uid, email } = getState().firebase.auth
  if (!uid) return
  dispatch(addInitializer('userInit'))
  try {
    if (!email) return
    greetSupportChat(uid, email).catch((error: unknown) => logError(error, 'support chat'))
    await nameReporterUser(uid, email)
    await askForAppTrackingTrasparencyPermission()
    services.analytics.setUserId(uid).catch((error: unknown) => logError(error, 'analytics')) // it may need the network
    await dispatch(initUserData())
    createBlockPreferencesIfNotExists().catch(() => {})
  } catch (error) {
    logError(error, 'set up session')
    const description = 'Unable to initialize app, please contact support'
    dispatch(showErrorNotification({ description }))
  } finally {
    dispatch(removeInitializer('userInit'))
    if (getState().firebase.auth.uid === uid) dispatch(sessionSetUp())
  }
}

let last: Promise<void> = Promise.resolve()

/** One user after the other: somebody can sign out and another one in while the first is still being set up. */
export const setUpSession = (): AppThunk<Promise<void>> => dispatch =>
  (last = last.then(() => dispatch(setUp())))
