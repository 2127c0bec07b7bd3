/*
 * Gives the benchmarks a temporary back end, a signed-up lifter and a median. The back end comes
 * first, since signing up needs its auth port, and its stop must be awaited for the data folder to
 * go.
 */
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { startBackend } from '../../backend/server'

/**
 * Sorts a copy. An even count gives the upper of the two middle values.
 */
export const median = (times: readonly number[]): number =>
  times.toSorted((a, b) => a - b)[times.length >> 1]!

/** A back end of one's own in a folder that goes away with it. */
export async function startFreshBackend(onSent?: (message: object) => void) {
  const dataDir = await mkdtemp(join(tmpdir(), 'tovrin-bench-'))
  const backend = await startBackend({
    dataDir,
    ports: { database: 0, auth: 0, functions: 0, food: 0 },
    log: () => {},
    onSent,
  })
  return {
    ...backend,
    // Replaces the stop spread in above. The folder goes last, once the back end has stopped using
    // it.
    async stop() {
      await backend.stop()
      await rm(dataDir, { recursive: true })
    },
  }
}

/** Signs a lifter up as the client does. */
export async function signUp(authPort: number, email: string, password: string) {
  const response = await fetch(
    `http://127.0.0.1:${authPort}/identitytoolkit.googleapis.com/v1/accounts:signUp?key=demo-tovrin`,
    {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ email, password, returnSecureToken: true }),
    },
  )
  return (await response.json()) as { localId: string; idToken: string }
}
