import { inject } from 'vitest'

// The app's settings read these when it loads.
globalThis.BACKEND_PORTS = inject('backendPorts')
for (const service of ['AUTH', 'DATABASE', 'FUNCTIONS']) {
  process.env[`EXPO_PUBLIC_USE_FIREBASE_${service}_EMULATOR`] = 'true'
}
