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
  'mapValue',
]

function typeOf(value: Value): string {
  const type = Object.keys(value)[0] ?? 'nullValue'
  return type === 'integerValue' ? 'doubleValue' : type
}

export const sameType = (a: Value, b: Value) => typeOf(a) === typeOf(b)
export const isNull = (value: Value) => 'nullValue' in value
export const isNumber = (value: Value | undefined): value is Value =>
  value !== undefined && typeOf(value) === 'doubleValue'
export const toNumber = (value: Value) => Number(value.integerValue ?? value.doubleValue)
export const isNaNValue = (value: Value) => isNumber(value) && Number.isNaN(toNumber(value))
/** JSON has no NaN and no Infinity. */
export const double = (n: number): Value => ({ doubleValue: Number.isFinite(n) ? n : String(n) })

function compareNumbers(a = 0, b = 0) {
  if (a < b) return -1
  if (a > b) return 1
  return Number(Number.isNaN(b)) - Number(Number.isNaN(a)) // NaN comes before every number
}

/** By bytes, as the client sorts its cache; JavaScript's "<" would put some emoji elsewhere. */
export function compareText(a: string, b: string, encoding?: BufferEncoding) {
  return a === b ? 0 : Buffer.compare(Buffer.from(a, encoding), Buffer.from(b, encoding))
}

function compareLists<T>(a: T[], b: T[], compareItems: (x: T, y: T) => number) {
  for (const [i, item] of a.entries()) {
    if (i >= b.length) break
    const order = compareItems(item, b[i] as T)
    if (order) return order
  }
  return a.length - b.length
}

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
      return compareText(a.bytesValue ?? '', b.bytesValue ?? '', 'base64')
    case 'referenceValue':
      return compareLists(a.referenceValue?.split('/') ?? [], b.referenceValue?.split('/') ?? [], compareText)
    case 'geoPointValue': {
      const [p, q] = [a.geoPointValue, b.geoPointValue]
      return compareNumbers(p?.latitude, q?.latitude) || compareNumbers(p?.longitude, q?.longitude)
    }
    case 'arrayValue':
      return compareLists(a.arrayValue?.values ?? [], b.arrayValue?.values ?? [], compareValues)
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

export const equals = (a: Value) => (b: Value) => compareValues(a, b) === 0
