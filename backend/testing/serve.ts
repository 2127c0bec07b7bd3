import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { startBackend } from '../server'
import { serveAdmin } from './adminService'

// The back end of all tests, in a process of its own: the one that starts them is busy reading their code.

async function main() {
  const dataDir = await mkdtemp(join(tmpdir(), 'tovrin-test-'))
  const ports = { database: 0, auth: 0, functions: 0, food: 0 }
  const backend = await startBackend({ dataDir, ports, log: () => {} })
  const admin = await serveAdmin(backend)
  process.once('disconnect', async () => {
    await admin.close()
    await backend.stop()
    await rm(dataDir, { recursive: true })
    process.exit()
  })
  process.send?.({ backendPorts: backend.ports, adminPort: admin.port })
}
void main()
