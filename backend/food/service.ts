import type { ServerResponse } from 'node:http'
import type { Caller } from '../database/access'
import { describeFault, Fault } from '../faults'
import { sendJson, type Call } from '../http'
import { answerFromTable } from './answers'

interface Options {
  authenticate(authorization: string | undefined): Caller
}

/** Answers the app's questions about foods, for whoever is signed in. */
export function createFoodService({ authenticate }: Options) {
  const answer = ({ method, url, authorization, body }: Call) => {
    const caller = authenticate(authorization)
    if (caller !== 'administrator' && caller.uid === undefined)
      throw new Fault('UNAUTHENTICATED', 'Please log in again')
    return answerFromTable({ method, path: url.pathname.replace('/v2/', ''), query: url.searchParams, body })
  }
  return (call: Call, response: ServerResponse) => {
    try {
      sendJson(response, 200, answer(call))
    } catch (error) {
      const described = describeFault(error)
      sendJson(response, described.code, { error: described })
    }
  }
}
