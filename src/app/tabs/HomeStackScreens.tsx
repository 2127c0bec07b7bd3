import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { Suspense } from 'react'
import type { DashboardRoutes } from '#/navigation/routes'
import { MainContainer } from '#/ui/layout/MainContainer'
import { lazyScreen } from '../lazyScreen'

const Stack = createNativeStackNavigator<DashboardRoutes>()

const HomeScreen = lazyScreen(() => import('#/dashboard/HomeScreen'))

/** The home tab, with which the app opens: the tab bar stands before the code of the home is there. */
export const HomeStackScreens = () => (
  <Stack.Navigator
    screenOptions={{ headerShown: false }}
    screenLayout={({ children }) => <Suspense fallback={<MainContainer />}>{children}</Suspense>}
  >
    <Stack.Screen name="Dashboard" component={HomeScreen} />
  </Stack.Navigator>
)
