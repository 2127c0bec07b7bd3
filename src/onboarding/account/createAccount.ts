/*
 * Creates a user, tells the chat and analytics services about them, then stores their account
 * data. The steps depend on each other: the uid from createUser is needed by both that follow.
 * Failures show as notifications, and the loading state ends on every path.
 */
import {
  createUser,
  updateUserAccountData,
  type AccountData,
  type Credentials,
} from '#/program/account/accounts'
import { isErrorMessage, logError } from '#/state/errors'
import { logEvent, services } from '#/state/services'
import { hideLoading, showLoading } from '#/state/slices/globalUI'
import { showErrorNotification } from '#/state/slices/notifications'
import type { AppThunk } from '#/state/store'

function greetServices({ uid, firstName, lastName }: AccountData) {
  services.supportChat
    .updateUser({ name: `${firstName} ${lastName}`, customAttributes: { app_started_signup: 'true' } })
    .catch((error: unknown) => logError(error, 'support chat'))
  logEvent('sign_up', { method: 'email' })
  services.analytics.setUserId(uid).catch((error: unknown) => logError(error, 'analytics'))
}

/**
 * Lives outside the action, so a second dispatch during the first returns at once and can't create
 * a second user.
 */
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
  }: Credentials & Omit<AccountData, 'uid'>): AppThunk<Promise<void>> =>
  async dispatch => {
    if (isRunning) return
    isRunning = true
    dispatch(showLoading(''))
    try {
      const result = await dispatch(createUser({ email, password }))
      if (isErrorMessage(result)) {
        dispatch(showErrorNotification({ description: result.message }))
        return
      }
      // The uid takes the place of email and password, which go no further than createUser.
      const account = { uid: result, firstName: firstName.trim(), lastName: lastName.trim(), ...consents }
      greetServices(account)
      // The user exists by now, so a failure here is reported but undoes nothing.
      if (!(await dispatch(updateUserAccountData(account))))
        dispatch(showErrorNotification({ description: 'Failed to update user data' }))
    } finally {
      dispatch(hideLoading())
      isRunning = false
    }
  }
