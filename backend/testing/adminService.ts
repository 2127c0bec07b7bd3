import { deserialize, serialize } from 'node:v8'
import type { FunctionDatabase } from '../functions/types'
import { listen } from '../http'
import type { Backend } from '../server'

// Lets tests, which run in processes of their own, read and write as an administrator. Only the tests' global setup
// starts it; the back end itself has no such door.

// JSON would lose dates.
export const pack = (value: unknown) => serialize(value).toString('base64')
export const unpack = (text: string): unknown => deserialize(Buffer.from(text, 'base64'))

export type AdminCall = [project: string, method: keyof FunctionDatabase | 'mails', argument: unknown]

export function serveAdmin(backend: Backend) {
  return listen(0, async ({ body }, response) => {
    const [project, method, argument] = unpack(body) as AdminCall
    let answer: { result?: unknown; error?: unknown }
    try {
      const run = backend.databaseOf(project)[method as keyof FunctionDatabase] as
        | ((argument: unknown) => Promise<unknown>)
        | undefined
      answer = { result: method === 'mails' ? backend.mails : await run?.(argument) }
    } catch (error) {
      answer = { error }
    }
    response.end(pack(answer))
  })
}
