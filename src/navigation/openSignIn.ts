import { CommonActions } from '@react-navigation/native'
import { navigationRef } from './openScreen'

/** Opens the sign-in form over the welcome pages, which show a moment after a user has been signed out. */
export function openSignIn(): void {
  const stop = navigationRef.addListener('state', openOrWait)
  openOrWait()

  function openOrWait() {
    if (navigationRef.getRootState()?.routes[0]?.name !== 'AuthStack') return
    stop()
    navigationRef.dispatch(CommonActions.navigate('AuthStack', { screen: 'SignInScreen', initial: false }))
  }
}
