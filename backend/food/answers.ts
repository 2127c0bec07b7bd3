/*
 * Answers two questions about food from the local table: a search by words, and the nutrients of a
 * described meal. The method and path together choose the answer, and everything goes out in the
 * service's form. Whatever can't be answered throws a Fault.
 */
import { Fault } from '../faults'
import { toServiceForm } from './serviceForm'
import { findByName, searchTable } from './table'

// The food service's answers, from the table.

/** Of each kind. */
const MOST_FOUND = 20

function search(text: string) {
  const found = searchTable(text)
  // A food without a brand has !brand true and so passes only when isBranded is false. The limit
  // applies to each list after the split.
  const send = (isBranded: boolean) =>
    found
      .filter(({ brand }) => !brand !== isBranded)
      .slice(0, MOST_FOUND)
      .map(food => toServiceForm(food))
  return { branded: send(true), common: send(false) }
}

function describeMeal(text: string) {
  // An exact name goes before the first hit of the search.
  const food = findByName(text) ?? searchTable(text)[0]
  if (!food) throw new Fault('NOT_FOUND', 'No food is known by these words')
  return { foods: [toServiceForm(food)] }
}

export interface FoodQuestion {
  method: string
  /** Such as "search/instant". */
  path: string
  query: URLSearchParams
  body: string
}

function readMeal(body: string): string {
  // Broken JSON, a body of null and a query that isn't text all end in the same Fault below.
  try {
    const { query } = JSON.parse(body) as { query?: unknown }
    if (typeof query === 'string') return query
  } catch {}
  throw new Fault('INVALID_ARGUMENT', 'The body needs a query')
}

export function answerFromTable({ method, path, query, body }: FoodQuestion): object {
  switch (`${method} ${path}`) {
    case 'GET search/instant':
      return search(query.get('query') ?? '')
    case 'POST natural/nutrients':
      return describeMeal(readMeal(body))
    default:
      throw new Fault('NOT_FOUND', `No such question: ${path}`)
  }
}
