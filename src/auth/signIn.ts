import { isErrorMessage, logError } from '#/state/errors'
import { getProfile } from '#/state/profile'
import { logEvent, services } from '#/state/services'
import { hideLoading, showLoading } from '#/state/slices/globalUI'
import { dismissNotification, showErrorNotification } from '#/state/slices/notifications'
import { setNavigationFlow } from '#/state/slices/signUp'
import { restoreProgramDetails } from '#/state/slices/userProgram'
import type { AppThunk } from '#/state/store'
import { openQuestion } from '#/navigation/openScreen'
import { login, type Credentials } from '#/program/account/accounts'
import { rememberSignIn } from '#/program/account/rememberedSignIn'

export interface SignInValues extends Credentials {
  rememberMe: boolean
}

/**
 * Signs in and leads the user on. An action of the store, since the sign-in screen goes away as soon as somebody is
 * signed in.
 */
export const signIn =
  (values: SignInValues): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch(dismissNotification()) // what went wrong the last time no longer counts
    dispatch(showLoading(''))
    try {
      const result = await dispatch(login(values))
      if (isErrorMessage(result)) {
        dispatch(showErrorNotification({ description: result.message }))
        return
      }
      await rememberSignIn(values.rememberMe ? values : null)
      logEvent('login', { method: 'email' })
      services.analytics.setUserId(result).catch(() => {})

      const profile = await getProfile()
      dispatch(restoreProgramDetails({ isSignUpComplete: profile?.isSignUpComplete }))
      if (profile?.isSignUpComplete || profile?.currentProgram) return
      dispatch(setNavigationFlow({ navigationFlow: 'OnboardingFromSignIn' }))
      openQuestion('SexScreen')
    } catch (error) {
      logError(error, 'sign in') // they are signed in all the same, and the set-up tells what is missing
    } finally {
      dispatch(hideLoading())
    }
  }
