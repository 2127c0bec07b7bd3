/*
 * Turns an HTTP call into one of three kinds of question, or throws a Fault. Method and path
 * together pick a reader, which takes a single text from the query string or the JSON body;
 * whatever else the call holds is dropped.
 */
import { Fault } from '../faults'

/** All that the app asks a food service, and all of a call that goes any further. */
export interface Question {
  kind: 'search' | 'meal' | 'barcode'
  text: string
}

export interface FoodCall {
  method: string
  /** With "/v2" in front. */
  url: URL
  body: string
}

const LONGEST_TEXT = 1000

function readQuery(body: string): unknown {
  try {
    // A body of `null` gives undefined here, which `readQuestion` then rejects just as it does
    // broken JSON.
    return (JSON.parse(body) as { query?: unknown } | null)?.query
  } catch {
    return undefined
  }
}

const kinds: Record<string, (call: FoodCall) => { kind: Question['kind']; text: unknown }> = {
  'GET /v2/search/instant': ({ url }) => ({ kind: 'search', text: url.searchParams.get('query') }),
  'POST /v2/natural/nutrients': ({ body }) => ({ kind: 'meal', text: readQuery(body) }),
  'GET /v2/search/item': ({ url }) => ({ kind: 'barcode', text: url.searchParams.get('upc') }),
}

export function readQuestion(call: FoodCall): Question {
  const name = `${call.method} ${call.url.pathname}`
  if (!Object.hasOwn(kinds, name)) throw new Fault('NOT_FOUND', `No such question: ${name}`)
  const { kind, text } = kinds[name]!(call)
  // A missing parameter is null and fails here, too.
  if (typeof text !== 'string' || text.length > LONGEST_TEXT)
    throw new Fault('INVALID_ARGUMENT', `The question needs a text of up to ${LONGEST_TEXT} letters`)
  return { kind, text }
}
