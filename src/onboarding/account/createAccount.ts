import { createUser, updateUserAccountData, type Credentials } from '#/program/account/accounts'
import { isErrorMessage, logError } from '#/state/errors'
import { getUid } from '#/state/profile'
import { logEvent, services } from '#/state/services'
import { hideLoading, showLoading } from '#/state/slices/globalUI'
import { showErrorNotification } from '#/state/slices/notifications'
import { updateSignUpData, type AccountDetails } from '#/state/slices/signUp'
import type { AppThunk } from '#/state/store'

/**
 * Gives the new account its profile, unless it has one. Resolves with whether there is one now. A profile that the server
 * refuses later disappears again, so this is repeated before the program is made.
 */
export const saveAccountDetails = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { signUp, firebase } = getState()
  const uid = getUid()
  if (!signUp.accountDetails || firebase.profile.name !== undefined) return true
  return !!uid && dispatch(updateUserAccountData({ uid, ...signUp.accountDetails }))
}

function greetServices(uid: string, { firstName, lastName }: AccountDetails) {
  services.supportChat
    .updateUser({ name: `${firstName} ${lastName}`, customAttributes: { app_started_signup: 'true' } })
    .catch((error: unknown) => logError(error, 'support chat'))
  logEvent('sign_up', { method: 'email' })
  services.analytics.setUserId(uid).catch((error: unknown) => logError(error, 'analytics'))
}

let isRunning = false

/**
 * Creates the account and signs its owner in. An action of the store, since the form goes away in the midst of it: the
 * questionnaire then starts behind the account's steps.
 */
export const createAccount =
  ({
    email,
    password,
    firstName,
    lastName,
    ...consents
  }: Credentials & AccountDetails): AppThunk<Promise<void>> =>
  async dispatch => {
    if (isRunning) return
    isRunning = true
    dispatch(showLoading(''))
    const details = { firstName: firstName.trim(), lastName: lastName.trim(), ...consents }
    try {
      // Before the account exists: whatever happens afterwards, they are there.
      dispatch(updateSignUpData({ accountDetails: details }))
      const result = await dispatch(createUser({ email, password }))
      if (isErrorMessage(result)) {
        dispatch(showErrorNotification({ description: result.message }))
        return
      }
      greetServices(result, details)
      if (!(await dispatch(saveAccountDetails())))
        dispatch(showErrorNotification({ description: 'Failed to update user data' }))
    } finally {
      dispatch(hideLoading())
      isRunning = false
    }
  }
