/*
 * Builds the stack of screens inside the training tab, from its home through warm-up and readiness
 * to the workout and its review. The provider wraps the whole navigator, so it stays mounted while
 * screens come and go. Other code navigates by the names given here, as the tab bar does to open a
 * running workout.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { ActiveWeekProvider } from '#/program/week/ActiveWeekProvider'
import { useAppTheme } from '#/theme/appTheme'
import type { TrainingRoutes } from '#/navigation/routes'
import { ModalCard } from '#/ui/platform/statusBar'
import { lazyScreen } from '../lazyScreen'

const Stack = createNativeStackNavigator<TrainingRoutes>()

/**
 * These are made once, outside the component: one made during a render would be a new component
 * each time, and React would mount the screen again and lose its state.
 */
const Train2Screen = lazyScreen(() => import('#/training/calendar/Train2Screen'))
const SessionReviewScreen = lazyScreen(() => import('#/workout/review/SessionReviewScreen'))
const GeneralWarmupScreen = lazyScreen(() => import('#/workout/warmups/GeneralWarmupScreen'))
const AdjustReadinessRatingsScreen = lazyScreen(
  () => import('#/workout/readiness/AdjustReadinessRatingsScreen'),
)
const MainTrainingScreen = lazyScreen(() => import('#/workout/screen/MainTrainingScreen'))
const ReadinessCheckinScreen = lazyScreen(() => import('#/workout/readiness/ReadinessCheckinScreen'))

/** The training tab. Which week it shows is its own matter. */
export function Train2TabStack() {
  const { cornerRadius } = useAppTheme()
  const top = { borderTopLeftRadius: cornerRadius.XXL, borderTopRightRadius: cornerRadius.XXL }
  // No initial route is named, so the stack starts with the screen declared first, which has to
  // remain Train2HomeScreen.
  return (
    <ActiveWeekProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Train2HomeScreen" component={Train2Screen} />
        <Stack.Screen name="GeneralWarmupScreen" component={GeneralWarmupScreen} />
        <Stack.Screen name="ReadinessCheckinScreen" component={ReadinessCheckinScreen} />
        <Stack.Screen name="MainTrainingScreen" component={MainTrainingScreen} />
        <Stack.Screen name="SessionReviewScreen" component={SessionReviewScreen} />
        <Stack.Screen
          name="AdjustReadinessRatingsScreen"
          component={AdjustReadinessRatingsScreen}
          options={{ presentation: 'modal', contentStyle: { ...top, overflow: 'hidden' } }}
          layout={({ children }) => <ModalCard>{children}</ModalCard>}
        />
      </Stack.Navigator>
    </ActiveWeekProvider>
  )
}
