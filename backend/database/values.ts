/*
 * Puts stored values in one total order and gives each a text by which it can be looked up. Both
 * start from typeOf, which treats integers and doubles as one type and tells vectors from other
 * maps. Lists, vectors and maps call back into the same functions for what they hold, so a rule
 * for a simple type holds at any depth. The order and the texts must agree on what is equal: a
 * change to one usually needs the same change in the other.
 */
import type { Value, ValueMap } from './protocol'

// Values of different types sort in this order.
const typeOrder = [
  'nullValue',
  'booleanValue',
  'doubleValue',
  'timestampValue',
  'stringValue',
  'bytesValue',
  'referenceValue',
  'geoPointValue',
  'arrayValue',
  'vectorValue',
  'mapValue',
]

/**
 * A value is an object whose one key names its type, so the first key decides. An object without
 * keys counts as null.
 */
function typeOf(value: Value): string {
  const type = Object.keys(value)[0] ?? 'nullValue'
  if (type === 'integerValue') return 'doubleValue'
  // Clients send a vector as a map with this mark.
  return value.mapValue?.fields?.__type__?.stringValue === '__vector__' ? 'vectorValue' : type
}

export const sameType = (a: Value, b: Value) => typeOf(a) === typeOf(b)
export const isNull = (value: Value) => 'nullValue' in value
export const isNumber = (value: Value | undefined): value is Value =>
  value !== undefined && typeOf(value) === 'doubleValue'
/**
 * A double may be the text "NaN" or "-Infinity", which Number reads as well.
 */
export const toNumber = (value: Value) => Number(value.integerValue ?? value.doubleValue)
export const isNaNValue = (value: Value) => isNumber(value) && Number.isNaN(toNumber(value))
/** JSON has no NaN and no Infinity. */
export const double = (n: number): Value => ({ doubleValue: Number.isFinite(n) ? n : String(n) })

/**
 * Comparisons with NaN are false both ways, so they fall through to the last line: NaN against 5
 * gives 0 - 1 = -1, and two NaNs give 0. The defaults let a missing coordinate count as 0.
 */
function compareNumbers(a = 0, b = 0) {
  if (a < b) return -1
  if (a > b) return 1
  return Number(Number.isNaN(b)) - Number(Number.isNaN(a)) // NaN comes before every number
}

const isSurrogate = (unit: number) => unit >= 0xd800 && unit < 0xe000

/** By UTF-8 bytes, as the client sorts its cache; JavaScript's "<" would put some emoji elsewhere. */
export function compareText(a: string, b: string) {
  if (a === b) return 0
  const length = Math.min(a.length, b.length)
  for (let i = 0; i < length; i++) {
    const [x, y] = [a.charCodeAt(i), b.charCodeAt(i)]
    // Surrogates stand for characters past U+FFFF, whose UTF-8 is the longest and sorts last,
    // though their units are below U+E000. So U+FFFD against an emoji gives 0 - 1 = -1, where the
    // bare difference of units would be positive.
    if (x !== y) return Number(isSurrogate(x)) - Number(isSurrogate(y)) || x - y
  }
  return a.length - b.length
}

const bytesOf = (value: Value) => Buffer.from(value.bytesValue ?? '', 'base64')

/** Imported documents may have numbers for ids, written like `__id7__`. They come first. */
function compareIds(a: string, b: string) {
  if (a === b) return 0
  const [x, y] = [a, b].map(id => /^__id(-?\d+)__$/.exec(id)?.[1])
  // If only one id is numbered, it goes first: "10" against "__id9__" gives 1 - 0 = 1. If neither
  // is, the first part is 0 and the text decides.
  if (x === undefined || y === undefined)
    return Number(y !== undefined) - Number(x !== undefined) || compareText(a, b)
  // Subtracted as BigInt, because such ids may have more digits than a number holds exactly.
  return Number(BigInt(x) - BigInt(y))
}

/**
 * The first items that differ decide, and length counts only when one list begins with the other:
 * [1, 2] comes before [2], but after [1].
 */
function compareLists<T>(a: T[], b: T[], compareItems: (x: T, y: T) => number) {
  for (const [i, item] of a.entries()) {
    if (i >= b.length) break
    const order = compareItems(item, b[i] as T)
    if (order) return order
  }
  return a.length - b.length
}

/**
 * Maps are compared and identified through their sorted entries, so the order in which a client
 * wrote the fields doesn't matter.
 */
const sortedEntries = (fields: ValueMap = {}) => Object.entries(fields).sort(([a], [b]) => compareText(a, b))

export function compareValues(a: Value, b: Value): number {
  const type = typeOf(a)
  if (type !== typeOf(b)) return typeOrder.indexOf(type) - typeOrder.indexOf(typeOf(b))
  switch (type) {
    case 'nullValue':
      return 0
    case 'booleanValue':
      return Number(a.booleanValue) - Number(b.booleanValue)
    case 'doubleValue':
      return compareNumbers(toNumber(a), toNumber(b))
    case 'timestampValue':
      return compareText(a.timestampValue ?? '', b.timestampValue ?? '')
    case 'bytesValue':
      return Buffer.compare(bytesOf(a), bytesOf(b))
    case 'referenceValue':
      // Paths are compared part by part, so that a numbered id is recognised wherever it stands
      // and the slash itself never takes part.
      return compareLists(a.referenceValue?.split('/') ?? [], b.referenceValue?.split('/') ?? [], compareIds)
    case 'geoPointValue': {
      const [p, q] = [a.geoPointValue, b.geoPointValue]
      return compareNumbers(p?.latitude, q?.latitude) || compareNumbers(p?.longitude, q?.longitude)
    }
    case 'arrayValue':
      return compareLists(a.arrayValue?.values ?? [], b.arrayValue?.values ?? [], compareValues)
    case 'vectorValue': {
      const [p, q] = [a, b].map(vector => vector.mapValue?.fields?.value?.arrayValue?.values ?? [])
      // Unlike lists, vectors go by length first: [9] comes before [1, 2].
      return p!.length - q!.length || compareLists(p!, q!, compareValues)
    }
    case 'mapValue':
      return compareLists(
        sortedEntries(a.mapValue?.fields),
        sortedEntries(b.mapValue?.fields),
        (p, q) => compareText(p[0], q[0]) || compareValues(p[1], q[1]),
      )
    default:
      return compareText(a.stringValue ?? '', b.stringValue ?? '')
  }
}

/**
 * Takes its arguments one by one, so that equals(a) can be handed to some or find.
 */
export const equals = (a: Value) => (b: Value) => compareValues(a, b) === 0

/** The same text for equal values, and for no others: finds a value among thousands at once. */
export function identify(value: Value): string {
  const type = typeOf(value)
  switch (type) {
    case 'nullValue':
      return type
    case 'doubleValue':
      // Without the type, so that integer 1 and double 1 both give "1". The other kinds begin with
      // a type's name or a bracket and can't be mistaken for a number.
      return String(toNumber(value))
    case 'bytesValue':
      // Decoding and encoding again gives one spelling for the same bytes: "/w" and "/w==" both
      // become "/w==".
      return `${type} ${bytesOf(value).toString('base64')}`
    case 'geoPointValue':
      return `${type} ${value.geoPointValue?.latitude ?? 0} ${value.geoPointValue?.longitude ?? 0}`
    case 'arrayValue':
      return `[${(value.arrayValue?.values ?? []).map(identify).join()}]`
    case 'vectorValue':
    case 'mapValue': {
      const entries = sortedEntries(value.mapValue?.fields)
      // The names are quoted, so a comma or brace within one can't pass for the map's own.
      return `{${entries.map(([name, item]) => JSON.stringify(name) + identify(item)).join()}}`
    }
    default:
      return type + JSON.stringify(value)
  }
}
