import type { Transform, Value } from './protocol'
import { double, equals, isNumber, toNumber } from './values'

const MAX_INTEGER = 2n ** 63n - 1n

function addNumbers(a: Value, b: Value): Value {
  if (a.integerValue === undefined || b.integerValue === undefined) return double(toNumber(a) + toNumber(b))
  const sum = BigInt(a.integerValue) + BigInt(b.integerValue)
  const clamped = sum > MAX_INTEGER ? MAX_INTEGER : sum < -MAX_INTEGER - 1n ? -MAX_INTEGER - 1n : sum
  return { integerValue: String(clamped) }
}

/** What a field becomes when a client sent a change instead of a value. */
export function transformValue(old: Value | undefined, transform: Transform, time: string): Value {
  const { setToServerValue, increment, minimum, maximum } = transform
  if (setToServerValue) return { timestampValue: time }
  if (increment) return isNumber(old) ? addNumbers(old, increment) : increment
  if (minimum) return isNumber(old) && toNumber(old) <= toNumber(minimum) ? old : minimum
  if (maximum) return isNumber(old) && toNumber(old) >= toNumber(maximum) ? old : maximum

  const added = transform.appendMissingElements?.values ?? []
  const removed = transform.removeAllFromArray?.values ?? []
  const values = [...(old?.arrayValue?.values ?? [])]
  for (const item of added) if (!values.some(equals(item))) values.push(item)
  return { arrayValue: { values: values.filter(value => !removed.some(equals(value))) } }
}
