import { Linking } from 'react-native'
import { logError } from './errors'
import { WEBSITE } from './settings'

// Services that a build may or may not have, until `configureServices` puts real ones in their place.

interface Analytics {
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

export const services: { analytics: Analytics; supportChat: SupportChat } = {
  analytics: {
    logEvent: nothing,
    logScreenView: nothing,
    setUserId: nothing,
    setUserProperties: nothing,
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

/** Counts that something was done. Nobody waits for it, and it never fails. */
export function logEvent(name: string, parameters?: Record<string, unknown>): void {
  services.analytics.logEvent(name, parameters).catch((error: unknown) => logError(error, 'analytics'))
}
