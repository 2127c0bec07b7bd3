/*
 * Joins the screens of signed-out users into one stack without native headers. The splash screen
 * is declared first and so is the start; going back from another screen returns to the one it was
 * opened from.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { AuthRoutes } from '#/navigation/routes'
import { ForgotPasswordScreen } from './ForgotPasswordScreen'
import { SignInScreen } from './SignInScreen'
import { SplashScreen } from './SplashScreen'

const Stack = createNativeStackNavigator<AuthRoutes>()

/** What a visitor sees before they sign in. */
export const AuthStackScreens = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="SplashScreen" component={SplashScreen} />
    <Stack.Screen name="SignInScreen" component={SignInScreen} />
    <Stack.Screen name="ForgotPasswordScreen" component={ForgotPasswordScreen} />
  </Stack.Navigator>
)
