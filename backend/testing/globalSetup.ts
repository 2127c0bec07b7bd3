import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { TestProject } from 'vitest/node'
import { startBackend, type Ports } from '../server'
import { serveAdmin } from './adminService'

declare module 'vitest' {
  export interface ProvidedContext {
    backendPorts: Ports
    adminPort: number
  }
}

/** One back end for all tests: they stay apart by signing up users of their own. */
export default async function setup(project: TestProject) {
  const dataDir = await mkdtemp(join(tmpdir(), 'tovrin-test-'))
  const backend = await startBackend({
    dataDir,
    ports: { database: 0, auth: 0, functions: 0 },
    log: () => {},
  })
  const admin = await serveAdmin(backend)
  project.provide('backendPorts', backend.ports)
  project.provide('adminPort', admin.port)

  return async () => {
    await admin.close()
    await backend.stop()
    await rm(dataDir, { recursive: true })
  }
}
