import { Linking } from 'react-native'
import { logError } from './errors'
import { ANALYTICS_ENABLED, WEBSITE } from './settings'

// Services that a build may or may not have. `configureServices` puts others in their place.

export interface Analytics {
  logEvent(name: string, parameters?: Record<string, unknown>): Promise<void>
  logScreenView(screen: { screen_name: string; screen_class: string }): Promise<void>
  setUserId(uid: string | null): Promise<void>
  setUserProperties(properties: Record<string, string | null>): Promise<void>
}

interface SupportChat {
  login(user: { userId: string; email: string }): Promise<void>
  logout(): Promise<void>
  updateUser(user: { name?: string; customAttributes?: Record<string, unknown> }): Promise<void>
  logEvent(name: string, data?: Record<string, unknown>): Promise<void>
  /** Shows the message that opened the app, if there is one. */
  handlePushMessage(): Promise<void>
  openComposer(message: string): Promise<void>
}

const nothing = async () => {}

/** Does one thing with the project's Analytics, which are fetched for the first. */
const count =
  <Args extends unknown[]>(act: (analytics: Analytics, ...args: Args) => Promise<void>) =>
  async (...args: Args) => {
    if (ANALYTICS_ENABLED) await act((await import('./firebase/analytics')).analytics, ...args)
  }

export const services: { analytics: Analytics; supportChat: SupportChat } = {
  analytics: {
    logEvent: count((analytics, ...event) => analytics.logEvent(...event)),
    logScreenView: count((analytics, screen) => analytics.logScreenView(screen)),
    setUserId: count((analytics, uid) => analytics.setUserId(uid)),
    setUserProperties: count((analytics, properties) => analytics.setUserProperties(properties)),
  },
  supportChat: {
    login: nothing,
    logout: nothing,
    updateUser: nothing,
    logEvent: nothing,
    handlePushMessage: nothing,
    openComposer: async () => void (await Linking.openURL(WEBSITE)), // they can write to us there
  },
}

export const configureServices = (real: Partial<typeof services>) => Object.assign(services, real)

/** Analytics take texts and numbers only. */
const toCountable = (value: unknown) =>
  typeof value === 'number' ? value : value instanceof Date ? value.toISOString() : String(value)

/** Counts that something was done. Nobody waits for it, and it never fails. */
export function logEvent(name: string, parameters: Record<string, unknown> = {}): void {
  const countable = Object.entries(parameters).map(([key, value]) => [key, toCountable(value)])
  services.analytics
    .logEvent(name, Object.fromEntries(countable))
    .catch((error: unknown) => logError(error, 'analytics'))
}
