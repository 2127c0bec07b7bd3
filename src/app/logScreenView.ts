/*
 * Reports the front screen to analytics, unless it was the last one reported.
 */
import { logError } from '#/state/errors'
import { services } from '#/state/services'
import { navigationRef } from '#/navigation/openScreen'

let lastLogged: string | undefined

/** Counts a view whenever another screen comes to the front. */
export async function logScreenView(): Promise<void> {
  const name = navigationRef.getCurrentRoute()?.name ?? 'onBoarding'
  if (name === lastLogged) return
  try {
    await services.analytics.logScreenView({ screen_name: name, screen_class: name })
    // Set only after success, so a failed report is tried again at the next call.
    lastLogged = name
  } catch (error) {
    logError(error, 'screen view')
  }
}
