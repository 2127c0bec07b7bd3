import {
  getAnalytics,
  logEvent,
  logScreenView,
  setAnalyticsCollectionEnabled,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics'
import { logError } from '../errors'
import type { Analytics } from '../services'

const client = getAnalytics()
// firebase.json keeps it off until here, for the made-up project of the local back end.
setAnalyticsCollectionEnabled(client, true).catch((error: unknown) => logError(error, 'analytics'))

export const analytics: Analytics = {
  logEvent: async (name, parameters) => logEvent(client, name, parameters),
  logScreenView: screen => logScreenView(client, screen),
  setUserId: uid => setUserId(client, uid),
  setUserProperties: properties => setUserProperties(client, properties),
}
