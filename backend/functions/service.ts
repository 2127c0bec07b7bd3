/*
 * Turns an HTTP call into a call of a backend function or endpoint and its outcome into a JSON
 * reply. The name is looked up first, then the caller is identified and given a context with their
 * project's database, and only then does the function run. Whatever is thrown on the way becomes
 * an error reply with its own status.
 */
import type { ServerResponse } from 'node:http'
import type { Caller } from '../database/access'
import { describeFault, Fault, type Status } from '../faults'
import { sendJson, type Call } from '../http'
import {
  FunctionError,
  type BackendEndpoint,
  type BackendFunction,
  type FunctionContext,
  type FunctionDatabase,
} from './types'

interface Options {
  functions: Record<string, BackendFunction>
  endpoints: Record<string, BackendEndpoint>
  authenticate(authorization: string | undefined): Caller
  databaseOf(project: string): FunctionDatabase
  findUser(project: string, email: string): string | undefined
  settle(): Promise<void>
}

/** Answers POST /{project}/{region}/{name} with {data}, and GET for endpoints. */
export function createFunctionService({
  functions,
  endpoints,
  authenticate,
  databaseOf,
  findUser,
  settle,
}: Options) {
  const readContext = (project: string, authorization: string | undefined): FunctionContext => {
    const caller = authenticate(authorization)
    // An administrator has no uid, and functions work on one user's data, so they are refused like
    // someone who isn't logged in.
    const uid = caller === 'administrator' ? undefined : caller.uid
    if (uid === undefined) throw new Fault('UNAUTHENTICATED', 'Please log in again')
    return {
      uid,
      db: databaseOf(project),
      now: new Date(),
      findUser: async email => findUser(project, email),
    }
  }

  const run = async ({ method, url, body, authorization }: Call) => {
    const [, project = '', , name = ''] = decodeURIComponent(url.pathname).split('/')
    const isGet = method === 'GET'
    // Only own keys count, so an inherited name such as toString isn't found.
    if (!Object.hasOwn(isGet ? endpoints : functions, name))
      throw new Fault('NOT_FOUND', `No such function: ${name}`)
    const context = readContext(project, authorization)
    if (isGet) return endpoints[name]!(url.searchParams, context)
    const { data } = JSON.parse(body) as { data?: unknown }
    // JSON drops undefined, so null keeps the result key in the reply.
    return { result: (await functions[name]!(data, context)) ?? null }
  }

  return async (call: Call, response: ServerResponse) => {
    let status = 200
    let content: unknown
    try {
      content = await run(call)
    } catch (error) {
      // The code failed-precondition, for example, becomes FAILED_PRECONDITION.
      const fault =
        error instanceof FunctionError
          ? new Fault(error.code.toUpperCase().replaceAll('-', '_') as Status, error.message)
          : error
      const described = describeFault(fault)
      status = described.code
      content = { error: described }
    }
    // Awaited before the reply goes out, after a failure as well.
    await settle()
    sendJson(response, status, content)
  }
}
