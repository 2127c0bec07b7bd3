/*
 * Sends the app's events, screen views and user data to Firebase from the web through one client,
 * made on import; the Firebase app must exist by then, or `getApp` throws.
 */
import { initializeAnalytics, logEvent, setUserId, setUserProperties } from 'firebase/analytics'
import { getApp } from 'firebase/app'
import type { Analytics } from '../services'

const client = initializeAnalytics(getApp(), { config: { send_page_view: false } }) // screens are counted instead

export const analytics: Analytics = {
  // The web calls return nothing; `async` supplies the promise and turns a throw into a rejection.
  logEvent: async (name, parameters) => logEvent(client, name, parameters),
  logScreenView: async ({ screen_name, screen_class }) =>
    logEvent(client, 'screen_view', { firebase_screen: screen_name, firebase_screen_class: screen_class }),
  setUserId: async uid => setUserId(client, uid),
  setUserProperties: async properties => setUserProperties(client, properties),
}
