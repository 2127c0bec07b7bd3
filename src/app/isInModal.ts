import type { MainRoutes } from '#/navigation/routes'
import { mainScreens } from './mainScreens'

interface Route {
  key: string
  name: keyof MainRoutes
}

/** Whether a screen lies over the others as a modal one. Whatever opens over a modal screen does so, too. */
export function isInModal(route: Route, routes: readonly Route[]): boolean {
  const below = routes.slice(
    0,
    routes.findIndex(({ key }) => key === route.key),
  )
  return [...below, route].some(({ name }) => name !== 'Base' && mainScreens[name][0] === 'modal')
}
