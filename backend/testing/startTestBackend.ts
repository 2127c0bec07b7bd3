import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { onTestFinished } from 'vitest'
import { startBackend } from '../server'

/** A back end of the test's own, for settings that the others can't share. */
export async function startTestBackend(settings: Partial<Parameters<typeof startBackend>[0]>) {
  const dataDir = await mkdtemp(join(tmpdir(), 'tovrin-test-'))
  const ports = { database: 0, auth: 0, functions: 0, food: 0 }
  const backend = await startBackend({ dataDir, ports, log: () => {}, ...settings })
  onTestFinished(async () => {
    await backend.stop()
    await rm(dataDir, { recursive: true })
  })
  return backend
}
