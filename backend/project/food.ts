import { onRequest } from 'firebase-functions/https'
import { defineSecret } from 'firebase-functions/params'
import { describeFault } from '../faults'
import { answerFoodCall, readFoodAccount } from '../food/relay'
import { readUid } from './readUid'

// Both are written in when this is built.
const FOOD_SERVICE_ADDRESS = process.env.FOOD_SERVICE_ADDRESS
const FOOD_SERVICE_ID = process.env.FOOD_SERVICE_ID

/** Answers the app's questions about foods. A project keeps its key to the food service as a secret. */
export function createFoodFunction() {
  // Whoever names no service isn't asked for a key.
  const key = FOOD_SERVICE_ADDRESS ? defineSecret('FOOD_SERVICE_KEY') : undefined
  return onRequest({ cors: true, secrets: key ? [key] : [] }, async (request, response) => {
    try {
      const account = readFoodAccount({
        FOOD_SERVICE_KEY: key?.value(),
        FOOD_SERVICE_ADDRESS,
        FOOD_SERVICE_ID,
      })
      const call = {
        method: request.method,
        url: new URL(request.url, 'http://localhost'),
        body: request.rawBody?.toString() ?? '',
      }
      response.json(await answerFoodCall(call, await readUid(request), account))
    } catch (error) {
      const described = describeFault(error)
      response.status(described.code).json({ error: described })
    }
  })
}
