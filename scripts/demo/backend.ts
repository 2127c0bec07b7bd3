import { afterAll, vi } from 'vitest'
import { startBackend } from '../../backend/server'

// The back end shares this process and its clock: a program of last year has to be made last year.

vi.useFakeTimers({ toFake: ['Date'] })
const ports = { database: 0, auth: 0, functions: 0, food: 0 }
const backend = await startBackend({ dataDir: '.data', ports, log: () => {} })
afterAll(backend.stop)

// The app's settings read these when it loads.
globalThis.BACKEND_PORTS = backend.ports
for (const service of ['AUTH', 'DATABASE', 'FUNCTIONS'])
  process.env[`EXPO_PUBLIC_USE_FIREBASE_${service}_EMULATOR`] = 'true'
