import type { ServerResponse } from 'node:http'
import type { Caller } from '../database/access'
import { describeFault, Fault } from '../faults'
import { sendJson, type Call } from '../http'

interface Options {
  authenticate(authorization: string | undefined): Caller
}

/** Answers the app's questions about foods, for whoever is signed in. */
export function createFoodService({ authenticate }: Options) {
  const answer = ({ url, authorization }: Call) => {
    const caller = authenticate(authorization)
    if (caller !== 'administrator' && caller.uid === undefined)
      throw new Fault('UNAUTHENTICATED', 'Please log in again')
    throw new Fault('NOT_FOUND', `No such question: ${url.pathname}`)
  }
  return (call: Call, response: ServerResponse) => {
    try {
      answer(call)
    } catch (error) {
      const described = describeFault(error)
      sendJson(response, described.code, { error: described })
    }
  }
}
