import '#/state/platform/heldHistory' // hears of a step in the browser's history before the navigation does
import type { LinkingOptions, NavigationState, PartialState } from '@react-navigation/native'
import { Platform } from 'react-native'
import type { AuthRoutes, RootRoutes, TabRoutes } from '#/navigation/routes'

type State = NavigationState | PartialState<NavigationState>

const addresses: Record<keyof TabRoutes | keyof AuthRoutes, string> = {
  DashboardTab: '/dashboard',
  Train2Tab: '/train',
  NutritionTab: '/nutrition',
  ProfileTab: '/profile',
  SplashScreen: '/',
  SignInScreen: '/sign-in',
  ForgotPasswordScreen: '/forgot-password',
}

const getShown = ({ routes, index }: State) => routes.slice(0, (index ?? routes.length - 1) + 1)

/** A tab goes by its own name while it shows its first screen, which can become another one. */
function getFocusedName(state: State): string | undefined {
  const focused = getShown(state).at(-1)
  if (!focused?.state) return focused?.name
  const isTab = focused.name in addresses
  return isTab && getShown(focused.state).length === 1 ? focused.name : getFocusedName(focused.state)
}

/**
 * The address of the last screen that has one: what lies over a tab is opened with things that fit into no address. Its
 * name follows all the same, so that each screen has an entry of its own in the browser's history and going back finds it.
 */
function getPathFromState(state: State): string {
  const address = findAddress(state)
  const name = getFocusedName(state)
  return !name || name in addresses ? address : `${address}?${encodeURIComponent(name)}`
}

function findAddress(state: State): string {
  const shown = getShown(state)
  const named = shown.findLast(({ name }) => name in addresses)
  if (named) return addresses[named.name as keyof typeof addresses]
  const inner = shown.find(route => route.state)?.state
  return inner ? findAddress(inner) : '/'
}

function getStateFromPath(path: string): PartialState<NavigationState> | undefined {
  const [address] = path.split('?')
  const name = Object.keys(addresses).find(key => addresses[key as keyof typeof addresses] === address)
  if (!name || name === 'SplashScreen') return undefined
  if (name.endsWith('Tab'))
    return within('AfterAuthStack', { routes: [{ name: 'Base', state: { routes: [{ name }] } }] })
  const before = name === 'SignInScreen' ? ['SplashScreen'] : ['SplashScreen', 'SignInScreen']
  return within('AuthStack', { routes: [...before, name].map(route => ({ name: route })) })
}

const within = (name: keyof RootRoutes, state: PartialState<NavigationState>) => ({
  routes: [{ name, state }],
})

/** In a browser the screens stand in its history, so that its back button leads through the app and not out of it. */
export const linking: LinkingOptions<RootRoutes> = {
  prefixes: [],
  enabled: Platform.OS === 'web',
  getPathFromState,
  getStateFromPath,
}
