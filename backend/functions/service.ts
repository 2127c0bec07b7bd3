import type { ServerResponse } from 'node:http'
import type { Caller } from '../database/access'
import { describeFault, Fault, type Status } from '../faults'
import { sendJson, type Call } from '../http'
import { FunctionError, type BackendFunction, type FunctionContext, type FunctionDatabase } from './types'

interface Options {
  functions: Record<string, BackendFunction>
  authenticate(authorization: string | undefined): Caller
  databaseOf(project: string): FunctionDatabase
  findUser(project: string, email: string): string | undefined
  settle(): void
}

/** Answers POST /{project}/{region}/{name} with {data}. */
export function createFunctionService({ functions, authenticate, databaseOf, findUser, settle }: Options) {
  const run = async ({ url, body, authorization }: Call) => {
    const [, project = '', , name = ''] = decodeURIComponent(url.pathname).split('/')
    const run = Object.hasOwn(functions, name) ? functions[name] : undefined
    if (!run) throw new Fault('NOT_FOUND', `No such function: ${name}`)
    const caller = authenticate(authorization)
    const uid = caller === 'administrator' ? undefined : caller.uid
    if (uid === undefined) throw new Fault('UNAUTHENTICATED', 'Please log in again')
    const { data } = JSON.parse(body) as { data?: unknown }
    const context: FunctionContext = {
      uid,
      db: databaseOf(project),
      now: new Date(),
      findUser: async email => findUser(project, email),
    }
    return (await run(data, context)) ?? null
  }

  return async (call: Call, response: ServerResponse) => {
    let status = 200
    let content: unknown
    try {
      content = { result: await run(call) }
    } catch (error) {
      const fault =
        error instanceof FunctionError
          ? new Fault(error.code.toUpperCase().replaceAll('-', '_') as Status, error.message)
          : error
      const described = describeFault(fault)
      status = described.code
      content = { error: described }
    }
    settle()
    sendJson(response, status, content)
  }
}
