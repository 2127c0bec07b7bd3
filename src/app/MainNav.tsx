/*
 * Shows one root screen, chosen from the store's state. `selectRootRoute` gives a name, the table
 * of components gives its screen, and the navigator declares that screen alone, so a new route
 * replaces the old one and leaves nothing to go back to.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect, type ComponentType } from 'react'
import { ThemeProvider } from 'react-native-paper'
import { AuthStackScreens } from '#/auth/AuthStackScreens'
import { useTypedSelector } from '#/state/store'
import { lightTheme, useAppTheme } from '#/theme/appTheme'
import { LoadingView } from '#/ui/LoadingView'
import { StatusBarText } from '#/ui/platform/statusBar'
import type { RootRoutes } from '#/navigation/routes'
import { AfterAuthStack } from './AfterAuthStack'
import { selectRootRoute } from './gate'
import { rememberLaunchGround } from './launchPicture'
import { lazyScreen } from './lazyScreen'
import { loadQuestionnaire } from './questionnaires/loadQuestionnaire'
import { ScreenLayout } from '#/navigation/ScreenLayout'

const MainStack = createNativeStackNavigator<RootRoutes>()

const loading = <LoadingView text="" />
/**
 * Kept under its own name because `MainNav` also calls `loadAhead` on it.
 */
const QuestionnaireStack = lazyScreen(loadQuestionnaire('QuestionnaireStack'), loading)

/** Light in either appearance. */
function Initializing() {
  return (
    <ThemeProvider theme={lightTheme}>
      <StatusBarText isLight={false} />
      <LoadingView text="Initializing..." />
    </ThemeProvider>
  )
}

/**
 * The type demands a component for every root route. The lazy ones are made once, here: made
 * during a render, they would be new components each time and lose their state.
 */
const components: Record<keyof RootRoutes, ComponentType> = {
  InitializationLoading: Initializing,
  AfterAuthStack,
  PostSignUpStack: lazyScreen(loadQuestionnaire('PostSignUpStackScreens'), loading),
  QuestionnaireStack,
  AuthStack: AuthStackScreens,
}

/** Shows each user the part of the app that they are in, and never two of them. */
export function MainNav() {
  const route = useTypedSelector(selectRootRoute)
  const { surface } = useAppTheme().colors
  // A newcomer reads the welcome pages meanwhile, and finds the first question without a wait.
  useEffect(() => {
    if (route === 'AuthStack') QuestionnaireStack.loadAhead()
  }, [route])
  // Runs again when the surface colour changes, so a switch of appearance is remembered, too. The
  // signed-out part passes null instead of a colour.
  useEffect(() => rememberLaunchGround(route === 'AuthStack' ? null : surface), [route, surface])
  return (
    <MainStack.Navigator
      screenOptions={{ headerShown: false, animation: 'fade' }}
      screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
    >
      <MainStack.Screen name={route} component={components[route]} />
    </MainStack.Navigator>
  )
}
