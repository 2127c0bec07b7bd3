/*
 * Judges a structured query before it runs and throws a fault if it asks too much or lacks an
 * index. The checks share a flattened list of the filter's conditions, return nothing when
 * content, and keep no state. `readQuery` calls them before it hands out anything that can read
 * documents, so a refused query reads none.
 */
import { indexes } from '../../firestore.indexes.json'
import { Fault } from '../faults'
import { checkCompared, isDocumentName } from './limits'
import type { Filter, StructuredQuery, Value } from './protocol'

interface IndexField {
  fieldPath: string
  order?: string
  arrayConfig?: string
}

/**
 * Fields compared with these go to the front of an index. Other operators, such as LESS_THAN or
 * NOT_IN, make the field count as a sort.
 */
const EQUALITY = /^(EQUAL|IN|IS_NULL|IS_NAN)$/

/**
 * Drops the nesting, and with it the difference between AND and OR. Unary conditions come out
 * without a value, and no filter gives an empty list.
 */
const conditionsOf = (filter: Filter | undefined): { path: string; op: string; value?: Value }[] => {
  if (filter?.compositeFilter) return filter.compositeFilter.filters.flatMap(conditionsOf)
  const condition = filter?.fieldFilter ?? filter?.unaryFilter
  const value = filter?.fieldFilter?.value
  return condition ? [{ path: condition.field.fieldPath, op: condition.op, value }] : []
}
/**
 * An index can be read from either end, so `a ASCENDING, b DESCENDING` also serves `a DESCENDING,
 * b ASCENDING`.
 */
const turn = ({ fieldPath, order }: IndexField) => ({
  fieldPath,
  order: order === 'ASCENDING' ? 'DESCENDING' : 'ASCENDING',
})
const textOf = (fields: IndexField[]) => fields.map(({ fieldPath, order }) => `${fieldPath} ${order}`).join()

const MAX_DISJUNCTIONS = 30
const MAX_NOT_IN = 10
const MAX_CONDITIONS = 100

const listOf = (value: Value | undefined) => value?.arrayValue?.values ?? []

/** Whether a field is compared with each value of a list. */
const isListed = (op: string) => /^(IN|NOT_IN|ARRAY_CONTAINS_ANY)$/.test(op)

/** How many lookups the filter takes: the parts that it has as one OR of ANDs. */
function countDisjunctions({ compositeFilter, fieldFilter }: Filter): number {
  const isOneOf = /^(IN|ARRAY_CONTAINS_ANY)$/.test(fieldFilter?.op ?? '')
  if (!compositeFilter) return isOneOf ? Math.max(listOf(fieldFilter?.value).length, 1) : 1
  const counts = compositeFilter.filters.map(countDisjunctions)
  // Under OR the parts add up, under AND they multiply: IN with 5 values and IN with 7 make 12 or
  // 35, and 35 is refused. An empty OR counts as 1, or it would turn a product around it into 0.
  return compositeFilter.op === 'OR'
    ? counts.reduce((sum, count) => sum + count, 0) || 1
    : counts.reduce((product, count) => product * count, 1)
}

/** Refuses a query that would take long, as a real project does. */
export function checkWork({ where, orderBy = [] }: StructuredQuery): void {
  const conditions = conditionsOf(where)
  if (where && countDisjunctions(where) > MAX_DISJUNCTIONS)
    throw new Fault('INVALID_ARGUMENT', `A query can have ${MAX_DISJUNCTIONS} disjunctions at most`)
  if (conditions.some(({ op, value }) => op === 'NOT_IN' && listOf(value).length > MAX_NOT_IN))
    throw new Fault('INVALID_ARGUMENT', `NOT_IN takes ${MAX_NOT_IN} values at most`)
  if (conditions.length + orderBy.length > MAX_CONDITIONS)
    throw new Fault('INVALID_ARGUMENT', `A query can have ${MAX_CONDITIONS} filters and sort orders at most`)
  // Values of a list are measured one by one, so the limit holds for each and not for their sum.
  for (const { path, op, value } of conditions)
    if (value && path !== '__name__') (isListed(op) ? listOf(value) : [value]).forEach(checkCompared)
}

/** A document's own name can only be compared with names of documents. */
export function checkKeyConditions(where: Filter | undefined) {
  for (const { path, op, value } of conditionsOf(where)) {
    if (path !== '__name__') continue
    const names = /^(NOT_)?IN$/.test(op) ? listOf(value) : [value]
    // A condition without a value, such as IS_NULL, is refused here too, as it has no reference to
    // test.
    if (op.startsWith('ARRAY') || !names.every(name => isDocumentName(name?.referenceValue ?? '')))
      throw new Fault('INVALID_ARGUMENT', 'A document id must be compared with ids of documents')
  }
}

/** Refuses what a real project refuses: a query over several fields that no listed index serves. */
export function checkIndex(query: StructuredQuery): void {
  const { from = [], where, orderBy = [] } = query
  const { op, filters = [] } = where?.compositeFilter ?? {}
  if (op === 'OR') return filters.forEach(part => checkIndex({ ...query, where: part })) // each is looked up by itself

  const equal = new Map<string, IndexField>()
  const sorts = new Map<string, IndexField>()
  for (const { path: fieldPath, op } of conditionsOf(where)) {
    if (op.startsWith('ARRAY')) equal.set(fieldPath, { fieldPath, arrayConfig: 'CONTAINS' })
    else (EQUALITY.test(op) ? equal : sorts).set(fieldPath, { fieldPath, order: 'ASCENDING' })
  }
  for (const { field, direction = 'ASCENDING' } of orderBy)
    sorts.set(field.fieldPath, { fieldPath: field.fieldPath, order: direction })
  // A field in both maps stays only among the equalities, so `a == 1` sorted by `a` needs no
  // composite index.
  for (const path of ['__name__', ...equal.keys()]) sorts.delete(path)
  if (!sorts.size || equal.size + sorts.size < 2) return // every field has an index of its own

  const sorted = [...sorts.values()]
  const collectionGroup = from[0]?.collectionId
  // The equality fields may lead the index in any order, but the rest must match the sorts in
  // order and number. For `a == 1` and `b > 2` with `b` descending, an index on `a, b ASCENDING`
  // serves, thanks to `turn`; one on `b, a` doesn't.
  const isServed = indexes.some(
    index =>
      index.collectionGroup === collectionGroup &&
      index.fields.slice(0, equal.size).every(({ fieldPath }) => equal.has(fieldPath)) &&
      [textOf(sorted), textOf(sorted.map(turn))].includes(textOf(index.fields.slice(equal.size))),
  )
  if (isServed) return
  const missing = { collectionGroup, queryScope: 'COLLECTION', fields: [...equal.values(), ...sorted] }
  throw new Fault('FAILED_PRECONDITION', `firestore.indexes.json lacks ${JSON.stringify(missing)}`)
}
