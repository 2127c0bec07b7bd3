// Expo puts EXPO_PUBLIC_… settings into the app when it is built; each must be written out in full to be found.
const isOn = (value: string | undefined) => value === 'true'

export const USE_FIREBASE_FUNCTIONS_EMULATOR = isOn(process.env.EXPO_PUBLIC_USE_FIREBASE_FUNCTIONS_EMULATOR)
export const USE_FIREBASE_DATABASE_EMULATOR = isOn(process.env.EXPO_PUBLIC_USE_FIREBASE_DATABASE_EMULATOR)
export const USE_FIREBASE_AUTH_EMULATOR = isOn(process.env.EXPO_PUBLIC_USE_FIREBASE_AUTH_EMULATOR)

export const CRASH_REPORTER_ENABLED = isOn(process.env.EXPO_PUBLIC_CRASH_REPORTER_ENABLED)
export const CRASH_REPORTER_DSN = process.env.EXPO_PUBLIC_CRASH_REPORTER_DSN

/** The product's web site, without a slash at the end. */
export const WEBSITE = process.env.EXPO_PUBLIC_WEBSITE || 'https://tovrin.example'

/** The invitation to the community's chat; without one the app offers none. */
export const COMMUNITY_LINK = process.env.EXPO_PUBLIC_COMMUNITY_LINK

const projectId = process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID || 'demo-tovrin'

export const firebaseOptions = {
  projectId,
  // The local back end keeps projects' accounts apart by this key.
  apiKey: process.env.EXPO_PUBLIC_FIREBASE_API_KEY || projectId,
  authDomain: process.env.EXPO_PUBLIC_FIREBASE_AUTH_DOMAIN,
  appId: process.env.EXPO_PUBLIC_FIREBASE_APP_ID,
  measurementId: process.env.EXPO_PUBLIC_FIREBASE_MEASUREMENT_ID, // browsers only
}

/** Whether a project of one's own counts events: the local back end doesn't. */
export const ANALYTICS_ENABLED = !!process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID && !USE_FIREBASE_AUTH_EMULATOR

/** Where the project's functions run. */
export const FUNCTIONS_REGION = process.env.EXPO_PUBLIC_FIREBASE_REGION || 'us-central1'

declare global {
  /** Set before the app loads by whoever runs it against a back end on other ports, as tests do. */
  var BACKEND_PORTS: { database: number; auth: number; functions: number; food: number } | undefined
}

/** Where phones find the local back end; a real iPhone needs this machine's address on the network. */
export const localHost = process.env.EXPO_PUBLIC_BACKEND_ADDRESS || '127.0.0.1'
export const localPorts = globalThis.BACKEND_PORTS ?? {
  database: 8080,
  auth: 9099,
  functions: 5001,
  food: 5002,
}

const cloudFunctions = `https://${FUNCTIONS_REGION}-${projectId}.cloudfunctions.net`

/** Where administrators get the export of a program from, without a slash at the end. */
export const EXPORT_ADDRESS =
  process.env.EXPO_PUBLIC_EXPORT_ADDRESS ||
  (USE_FIREBASE_FUNCTIONS_EMULATOR
    ? `http://${localHost}:${localPorts.functions}/${projectId}/${FUNCTIONS_REGION}`
    : cloudFunctions)

/** The search service for foods. The back end adds its own key and id, so that nobody can read them out of the app. */
export const foodService = {
  address: USE_FIREBASE_FUNCTIONS_EMULATOR
    ? `http://${localHost}:${localPorts.food}/v2`
    : `${cloudFunctions}/food/v2`,
}
