/*
 * Wraps the answering of food questions into an HTTP handler: it authenticates the call, passes it
 * on with the caller's uid, and sends either the answer with status 200 or the described fault
 * with its own code.
 */
import type { ServerResponse } from 'node:http'
import type { Caller } from '../database/access'
import { describeFault } from '../faults'
import { sendJson, type Call } from '../http'
import { answerFoodCall, type FoodAccount } from './relay'

interface Options {
  authenticate(authorization: string | undefined): Caller
  account: FoodAccount | undefined
}

/** Answers the app's questions about foods, for whoever is signed in. */
export const createFoodService =
  ({ authenticate, account }: Options) =>
  async (call: Call, response: ServerResponse) => {
    try {
      const caller = authenticate(call.authorization)
      // An administrator has no uid, so `answerFoodCall` turns them away as not logged in.
      const uid = caller === 'administrator' ? undefined : caller.uid
      // Without this `await` inside the `try`, a rejected answer would escape the `catch`.
      sendJson(response, 200, await answerFoodCall(call, uid, account))
    } catch (error) {
      const described = describeFault(error)
      sendJson(response, described.code, { error: described })
    }
  }
