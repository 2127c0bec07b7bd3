/*
 * Starts the back end in a child process before the tests, hands its ports to them, and stops it
 * afterwards.
 */
import { fork } from 'node:child_process'
import { once } from 'node:events'
import { join } from 'node:path'
import type { ProvidedContext } from 'vitest'
import type { TestProject } from 'vitest/node'
import type { Ports } from '../server'

declare module 'vitest' {
  export interface ProvidedContext {
    backendPorts: Ports
    adminPort: number
  }
}

/** One back end for all tests: they stay apart by signing up users of their own. */
export default async function setup(project: TestProject) {
  const backend = fork(join(import.meta.dirname, 'serve.ts'), { execArgv: ['--import', 'tsx'] })
  // Matters only until the first message. The exit at teardown rejects it too, but the race has
  // already handled it by then.
  const failed = once(backend, 'exit').then(() => Promise.reject(new Error('The back end could not start.')))
  const [ready] = (await Promise.race([once(backend, 'message'), failed])) as [ProvidedContext]
  project.provide('backendPorts', ready.backendPorts)
  project.provide('adminPort', ready.adminPort)

  return async () => {
    // Closing the channel is the only signal sent; the child has to end by itself, or the wait
    // below goes on.
    backend.disconnect()
    await once(backend, 'exit')
  }
}
