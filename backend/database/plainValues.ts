/*
 * Translates between plain JavaScript values and the protocol's tagged ones, going down through
 * maps and lists in both directions. The way back isn't exact for all kinds: references, for one,
 * come back as text and would be stored as strings.
 */
import type { Fields } from '../functions/types'
import type { Value, ValueMap } from './protocol'
import { isNull } from './values'

/**
 * Instances of classes fail this test, so they are refused instead of being stored as maps without
 * their type.
 */
const isMap = (value: unknown): value is Fields =>
  typeof value === 'object' &&
  value !== null &&
  [Object.prototype, null].includes(Object.getPrototypeOf(value))

/** Refuses what a real project refuses, so that it shows here. */
function toValue(value: unknown, where: string, isInList = false): Value {
  if (value === null) return { nullValue: null }
  if (typeof value === 'boolean') return { booleanValue: value }
  if (typeof value === 'string') return { stringValue: value }
  if (typeof value === 'number') {
    // Integers can't hold the sign of -0, so it becomes a double, as do 1.5 and 2 ** 53.
    if (Number.isSafeInteger(value) && !Object.is(value, -0)) return { integerValue: String(value) }
    return { doubleValue: Number.isFinite(value) ? value : String(value) }
  }
  // Pads milliseconds to nanoseconds: `.123Z` becomes `.123000000Z`. An invalid date throws in
  // `toISOString`.
  if (value instanceof Date) return { timestampValue: value.toISOString().replace('Z', '000000Z') }
  if (Array.isArray(value) && !isInList) {
    return { arrayValue: { values: value.map((item, i) => toValue(item, `${where}[${i}]`, true)) } }
  }
  // The fields start anew with `isInList` false, so a list may hold a map that holds a list.
  if (isMap(value)) return { mapValue: { fields: toFields(value, where) } }
  throw new TypeError(`Can't store ${Array.isArray(value) ? 'a list in a list' : typeof value} in ${where}`)
}

export const toFields = (fields: Fields, where: string): ValueMap =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, toValue(value, `${where}.${name}`)]),
  )

function fromValue(value: Value): unknown {
  if (isNull(value)) return null // clients send the name of the value, not null itself
  if (value.integerValue !== undefined) return Number(value.integerValue)
  if (value.doubleValue !== undefined) return Number(value.doubleValue)
  // A Date keeps milliseconds only, so finer digits are lost.
  if (value.timestampValue !== undefined) return new Date(value.timestampValue)
  if (value.arrayValue) return (value.arrayValue.values ?? []).map(fromValue)
  if (value.mapValue) return fromFields(value.mapValue.fields ?? {})
  return Object.values(value)[0]
}

export const fromFields = (fields: ValueMap): Fields =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, fromValue(value)]))
