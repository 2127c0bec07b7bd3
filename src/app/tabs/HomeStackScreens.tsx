import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect, useState } from 'react'
import type { DashboardRoutes } from '#/navigation/routes'
import { logError } from '#/state/errors'
import { MainContainer } from '#/ui/layout/MainContainer'
import { lazyScreen } from '../lazyScreen'

const Stack = createNativeStackNavigator<DashboardRoutes>()

const HomeScreen = lazyScreen(() => import('#/dashboard/HomeScreen'))
const ProgramReviewScreen = lazyScreen(() => import('#/dashboard/review/ProgramReviewScreen'))
const MovementOverviewScreen = lazyScreen(() => import('#/dashboard/review/MovementOverviewScreen'))

/** The home tab, with which the app opens. */
export const HomeStackScreens = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Dashboard" component={Home} />
    <Stack.Screen name="ProgramReview" component={ProgramReviewScreen} />
    <Stack.Screen name="Movement Overview" component={MovementOverviewScreen} />
  </Stack.Navigator>
)

/**
 * The tab bar is drawn first. The home follows as soon as its code is there: a page that React itself waits for would stay
 * hidden for 300 ms.
 */
function Home() {
  const [isLoaded, setLoaded] = useState(false)
  useEffect(() => {
    const drawn = new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)))
    Promise.all([HomeScreen.load(), drawn])
      .then(() => setLoaded(true))
      .catch(logError)
  }, [])
  return isLoaded ? <HomeScreen /> : <MainContainer />
}
