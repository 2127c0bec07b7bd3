import type { MainRoutes } from './routes'

/** Routes that still lead to a placeholder, which the app enters here. What would open one is left out. */
export const unbuiltScreens = new Set<keyof MainRoutes>()
