import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
} from '@react-navigation/native'
import { Platform } from 'react-native'
import type { MainRoutes, RootRoutes, TabRoutes } from './routes'

/** For the container, and for whatever opens a screen from outside the screens. */
export const navigationRef = createNavigationContainerRef<RootRoutes>()

type Routes = Omit<MainRoutes, 'Base'> & TabRoutes & Pick<RootRoutes, 'QuestionnaireStack'>

type Parameters<Name extends keyof Routes> = undefined extends Routes[Name]
  ? [parameters?: Routes[Name]]
  : [parameters: Routes[Name]]

const tabs: Record<keyof TabRoutes, true> = {
  DashboardTab: true,
  Train2Tab: true,
  NutritionTab: true,
  ProfileTab: true,
}

/**
 * Opens a screen of the signed-in app from anywhere, store actions included. A tab comes to the front and closes what
 * lies over it. A screen inside a nested stack is opened with `{ screen, params }` of that stack.
 */
export function openScreen<Name extends keyof Routes>(name: Name, ...[parameters]: Parameters<Name>): void {
  // A tab's first screen stays under the one that is opened in it.
  const inTab = parameters && { initial: false, pop: true, ...parameters }
  const action: NavigationAction =
    name in tabs
      ? StackActions.popTo('Base', { screen: name, params: inTab })
      : CommonActions.navigate(name, parameters)
  if (!navigationRef.isReady()) return
  const openIt = () => navigationRef.dispatch(action)
  if (name in tabs) closeNestedScreens(() => (parameters ? closeScreensOverTabs(openIt) : openIt()))
  else navigationRef.dispatch(action)
}

/**
 * In a browser the screens of a stack that lies over the tabs, such as a questionnaire's, have entries of their own in the
 * history. They go only with a step of their own: else its back button would lead into a questionnaire that is finished.
 */
function closeNestedScreens(goOn: () => void): void {
  const over = navigationRef.getRootState()?.routes[0]?.state
  const nested = over?.routes[over.index ?? 0]?.state
  if (Platform.OS !== 'web' || nested?.stale !== false || nested.type !== 'stack' || !nested.index)
    return goOn()
  const shown = nested.routes.slice(nested.index, nested.index + 1)
  const reset = CommonActions.reset({ ...nested, index: 0, routes: shown })
  takeStep({ ...reset, target: nested.key }, goOn)
}

/**
 * Closed in one step with the opening of another screen in a tab, they would leave that one the history's entry of the
 * tab's first screen: a browser's back button would lead past it, out of the app.
 */
function closeScreensOverTabs(goOn: () => void): void {
  const main = navigationRef.getRootState()?.routes[0]?.state
  if (Platform.OS !== 'web' || main?.stale !== false || main.type !== 'stack' || !main.index) return goOn()
  takeStep({ ...StackActions.popToTop(), target: main.key }, goOn)
}

/** Changes the navigation in two steps, where a browser's history wouldn't understand them as one. */
export function takeStep(step: NavigationAction, goOn: () => void): void {
  const stop = navigationRef.addListener('state', () => {
    stop()
    setTimeout(goOn) // the history looks at the state a moment after it hears of a change
  })
  navigationRef.dispatch(step)
}

/**
 * Opens a question as soon as the questionnaire shows. It does so a moment after the store has changed, and a user who
 * has just signed in is set up before.
 */
export function openQuestion(screen: string): void {
  const stop = navigationRef.addListener('state', openOrWait)
  openOrWait()

  function openOrWait() {
    const root = navigationRef.getRootState()?.routes[0]?.name
    if (!root || root === 'AuthStack' || root === 'InitializationLoading') return
    stop()
    if (root === 'QuestionnaireStack') navigationRef.dispatch(CommonActions.navigate(root, { screen }))
  }
}
