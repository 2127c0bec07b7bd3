import { navigationRef } from './openScreen'
import type { RootRoutes } from './routes'

/** Acts as soon as this part of the app shows, which is a moment after the store has changed. */
export function whenShown(part: keyof RootRoutes, act: () => void): void {
  const stop = navigationRef.addListener('state', actOrWait)
  actOrWait()

  function actOrWait() {
    if (navigationRef.getRootState()?.routes[0]?.name !== part) return
    stop()
    act()
  }
}
