import { Fault } from '../faults'
import { checkRead, type Caller } from './access'
import { isBelow, type Documents } from './documents'
import { getKey } from './fieldPaths'
import { checkIndex, checkKeyConditions, checkWork } from './indexes'
import type { Aggregation, Document, Filter, StructuredQuery, Value } from './protocol'
import {
  compareValues,
  double,
  equals,
  identify,
  isNaNValue,
  isNull,
  isNumber,
  sameType,
  toNumber,
} from './values'

// This must agree with the client's own idea of a match. Where it doesn't, the client keeps asking about the documents
// that it misses, and its getDocs() never settles.
function matches(document: Document, filter: Filter): boolean {
  if (filter.compositeFilter) {
    const { op, filters } = filter.compositeFilter
    return op === 'OR'
      ? filters.some(part => matches(document, part))
      : filters.every(part => matches(document, part))
  }
  const condition = filter.fieldFilter ?? filter.unaryFilter
  if (!condition) throw new Fault('INVALID_ARGUMENT', 'Unknown filter')
  const value = getKey(document, condition.field.fieldPath)
  if (value === undefined) return false
  const wanted = filter.fieldFilter?.value ?? { nullValue: null }
  const comparable = filter.fieldFilter && sameType(wanted, value) && !isNaNValue(value)
  const order = comparable ? compareValues(value, wanted) : NaN
  const list = wanted.arrayValue?.values ?? []
  const items = value.arrayValue?.values ?? []
  const findable = (v: Value) => !isNull(v) && !isNaNValue(v) // "in" a list, null and NaN equal nothing
  switch (condition.op) {
    case 'IS_NULL':
      return isNull(value)
    case 'IS_NOT_NULL':
      return !isNull(value)
    case 'IS_NAN':
      return isNaNValue(value)
    case 'IS_NOT_NAN':
      return !isNull(value) && !isNaNValue(value)
    case 'EQUAL':
      return order === 0
    case 'NOT_EQUAL':
      return !isNull(value) && order !== 0
    case 'LESS_THAN':
      return order < 0
    case 'LESS_THAN_OR_EQUAL':
      return order <= 0
    case 'GREATER_THAN':
      return order > 0
    case 'GREATER_THAN_OR_EQUAL':
      return order >= 0
    case 'IN':
      return findable(value) && list.some(equals(value))
    case 'NOT_IN':
      return !isNull(value) && !list.some(isNull) && !list.some(equals(value))
    case 'ARRAY_CONTAINS':
      return items.some(equals(wanted))
    case 'ARRAY_CONTAINS_ANY':
      return items.some(isAmong(list.filter(findable)))
    default:
      throw new Fault('INVALID_ARGUMENT', `Unknown operator ${condition.op}`)
  }
}

/** Goes through the list once, however many values are looked for in it. */
function isAmong(values: Value[]) {
  const wanted = new Set(values.map(identify))
  return (item: Value) => wanted.has(identify(item))
}

interface Query {
  /** Whether it reads this collection. */
  covers(collection: string): boolean
  /** Whether the document belongs to the result, as far as that depends on nothing but the document. */
  includes(document: Document): boolean
  /** With a limit or an offset, a document's place depends on the others. */
  isWindow: boolean
  /** Whether a document that isn't in this result could change it now. */
  canChange(result: Document[], document: Document | undefined): boolean
  run(documents: Documents): Document[]
}

export function readQuery(caller: Caller, parent: string, query: StructuredQuery): Query {
  // Servers that delete a whole tree name no collection.
  const { collectionId, allDescendants } = query.from?.[0] ?? {}
  const isTree = !collectionId || allDescendants === true
  const source = isTree ? parent : `${parent}/${collectionId}`
  checkRead(caller, source)
  checkWork(query)
  checkIndex(query)
  checkKeyConditions(query.where)
  const sorts = (query.orderBy ?? []).map(({ field, direction }) => ({
    path: field.fieldPath,
    sign: direction === 'DESCENDING' ? -1 : 1,
  }))
  if (!sorts.some(sort => sort.path === '__name__')) {
    sorts.push({ path: '__name__', sign: sorts.at(-1)?.sign ?? 1 })
  }
  const keysOf = (document: Document) => sorts.map(sort => getKey(document, sort.path))
  // A cursor may name fewer values than the query sorts by.
  const compareKeys = (a: (Value | undefined)[], b: (Value | undefined)[]) => {
    for (const [i, { sign }] of sorts.entries()) {
      const [x, y] = [a[i], b[i]]
      const order = x && y ? compareValues(x, y) : 0
      if (order) return order * sign
    }
    return 0
  }
  const { where, startAt, endAt, offset = 0 } = query
  const limit = typeof query.limit === 'object' ? query.limit.value : query.limit

  const includes = (document: Document) => {
    if (where && !matches(document, where)) return false
    const keys = keysOf(document)
    if (keys.includes(undefined)) return false // a document without the field isn't in a sorted result
    if (startAt && compareKeys(keys, startAt.values) < (startAt.before ? 0 : 1)) return false
    return !endAt || compareKeys(keys, endAt.values) <= (endAt.before ? -1 : 0)
  }
  return {
    covers: collection => (isTree ? isBelow(collection, parent, collectionId) : collection === source),
    includes,
    isWindow: limit !== undefined || offset > 0,
    canChange(result, document) {
      if (offset) return true // it may stand before the result
      if (!document || !includes(document)) return false
      const last = result.at(-1)
      return !last || result.length !== limit || compareKeys(keysOf(document), keysOf(last)) < 0
    },
    run: documents =>
      (isTree ? documents.below(parent, collectionId) : documents.in(source))
        .filter(includes)
        .map(document => ({ document, keys: keysOf(document) }))
        .sort((a, b) => compareKeys(a.keys, b.keys))
        .slice(offset, limit === undefined ? undefined : offset + limit)
        .map(row => row.document),
  }
}

export function aggregate(documents: Document[], { count, sum, avg }: Aggregation): Value {
  const field = (sum ?? avg)?.field.fieldPath
  if (count || field === undefined) return { integerValue: String(documents.length) }
  const values = documents.map(document => getKey(document, field)).filter(isNumber)
  const total = values.reduce((n, value) => n + toNumber(value), 0)
  if (avg) return values.length ? double(total / values.length) : { nullValue: null }
  const whole = values.every(value => 'integerValue' in value) && Number.isSafeInteger(total)
  return whole ? { integerValue: String(total) } : double(total)
}
