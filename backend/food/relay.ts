import { Fault } from '../faults'
import { readQuestion, type FoodCall, type Question } from './questions'
import { answerFromTable } from './tableAnswers'

/** The account at a food service. It stays in the back end, since whatever the app holds can be read out of it. */
export interface FoodAccount {
  /** Ends in "/v2". */
  address: string
  key: string
  id: string
}

/** Shorter than the app waits, so that it hears why. */
const LONGEST_WAIT = 7_000

/** From settings that only the back end has. Without a key there is no account. */
export function readFoodAccount(settings: Record<string, string | undefined>): FoodAccount | undefined {
  const { FOOD_SERVICE_KEY: key, FOOD_SERVICE_ADDRESS: address, FOOD_SERVICE_ID: id = '' } = settings
  if (!key) return undefined
  if (!address) throw new Error('FOOD_SERVICE_KEY is set without FOOD_SERVICE_ADDRESS')
  return { address, key, id }
}

function describe({ kind, text }: Question): { path: string; init?: RequestInit } {
  const query = (values: Record<string, string>) => new URLSearchParams(values).toString()
  switch (kind) {
    case 'search':
      return { path: `search/instant?${query({ query: text, claims: 'true', detailed: 'true' })}` }
    case 'meal':
      return { path: 'natural/nutrients', init: { method: 'POST', body: JSON.stringify({ query: text }) } }
    case 'barcode':
      return { path: `search/item?${query({ upc: text })}` }
  }
}

async function forward(question: Question, uid: string, { address, key, id }: FoodAccount) {
  const { path, init } = describe(question)
  const response = await fetch(`${address}/${path}`, {
    ...init,
    headers: {
      'Content-Type': 'application/json',
      'x-app-key': key,
      'x-app-id': id,
      'x-remote-user-id': uid,
    },
    redirect: 'error', // it would take the key along
    signal: AbortSignal.timeout(LONGEST_WAIT),
  })
  if (response.status === 404) return undefined
  if (!response.ok) throw new Error(`It answers with ${response.status}`)
  return (await response.json()) as object
}

/** Answers what the app asks a food service: through the account, or else from a table of ordinary foods. */
export async function answerFoodCall(
  call: FoodCall,
  uid: string | undefined,
  account: FoodAccount | undefined,
): Promise<object> {
  if (uid === undefined) throw new Fault('UNAUTHENTICATED', 'Please log in again')
  const question = readQuestion(call)
  const answer = account
    ? await forward(question, uid, account).catch((error: Error) => {
        console.error('The food service fails:', error.cause ?? error.message)
        throw new Fault('UNAVAILABLE', 'The food service can’t be reached')
      })
    : answerFromTable(question)
  if (!answer) throw new Fault('NOT_FOUND', 'No such food')
  return answer
}
