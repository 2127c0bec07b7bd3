import { CommonActions } from '@react-navigation/native'
import { navigationRef } from './openScreen'
import { whenShown } from './whenShown'

/** Opens the sign-in form over the welcome pages, which show a moment after a user has been signed out. */
export const openSignIn = () =>
  whenShown('AuthStack', () =>
    navigationRef.dispatch(CommonActions.navigate('AuthStack', { screen: 'SignInScreen', initial: false })),
  )
