/*
 * Works out the value that a field takes when a write carries a change: the server's time, a sum,
 * a minimum or maximum, or items added to or removed from a list. The kinds are tried in that
 * order and the first one present decides. The old value is never altered; the result is a new
 * value or one of those given.
 */
import type { Transform, Value } from './protocol'
import { checkNumber } from './limits'
import { compareValues, double, identify, isNaNValue, isNumber, toNumber } from './values'

const MAX_INTEGER = 2n ** 63n - 1n

/**
 * Two integers are added as BigInt, exactly, and held within 64 bits: the largest one plus 1 stays
 * 9223372036854775807. A double on either side makes the sum a double.
 */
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
  const operand = increment ?? minimum ?? maximum
  if (operand) {
    checkNumber(operand)
    // A missing field, or one that holds no number, simply takes the operand, even for an
    // increment.
    if (!isNumber(old)) return operand
    if (increment) return addNumbers(old, increment)
    if (isNaNValue(old) || isNaNValue(operand)) return double(NaN)
    const order = compareValues(old, operand)
    // On a tie the old value stays, so a stored integer 1 isn't replaced by a double 1.
    return (minimum ? order <= 0 : order >= 0) ? old : operand
  }

  const values = old?.arrayValue?.values ?? []
  if (transform.removeAllFromArray) {
    const removed = new Set(transform.removeAllFromArray.values?.map(identify))
    return { arrayValue: { values: values.filter(value => !removed.has(identify(value))) } }
  }
  const present = new Set(values.map(identify))
  // Set.add returns the set, which is truthy, so an item passes once and is remembered: [1] with
  // [2, 2, 1] becomes [1, 2].
  const added = (transform.appendMissingElements?.values ?? []).filter(item => {
    const id = identify(item)
    return !present.has(id) && present.add(id)
  })
  return { arrayValue: { values: [...values, ...added] } }
}
