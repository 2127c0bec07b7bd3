/*
 * Checks the rules for stored values: how they sort and are told apart, how changes to numbers and
 * lists turn out, and which documents are refused. Small builders write the values in the
 * protocol's form, and the tests hand them straight to the functions, without a server. The last
 * test guards speed rather than results.
 */
import { expect, test } from 'vitest'
import { Fault } from '../faults'
import { FieldEditor } from './fieldPaths'
import { checkDocument } from './limits'
import type { Value } from './protocol'
import { transformValue } from './transform'
import { compareValues, identify } from './values'

const list = (...values: Value[]): Value => ({ arrayValue: { values } })
const map = (fields: Record<string, Value>): Value => ({ mapValue: { fields } })
const whole = (n: number): Value => ({ integerValue: String(n) })
const vector = (...numbers: number[]) =>
  map({ __type__: { stringValue: '__vector__' }, value: list(...numbers.map(whole)) })
const reference = (id: string): Value => ({
  referenceValue: `projects/p/databases/(default)/documents/notes/${id}`,
})
const NOT_A_NUMBER: Value = { doubleValue: 'NaN' }

test('values sort as the client sorts them, and equal ones are found', () => {
  // Written in the expected order, with neighbours that each test a rule: 9 before 10 as numbers,
  // U+FFFD before an emoji as UTF-8 bytes, ids numbered -7, 9 and 10 before the plain "10", and a
  // vector of one before a vector of two whatever they hold.
  const sorted: Value[] = [
    { nullValue: null },
    { booleanValue: false },
    NOT_A_NUMBER,
    { doubleValue: '-Infinity' },
    whole(9),
    whole(10),
    { stringValue: 'a' },
    { stringValue: 'ab' },
    { stringValue: '\uFFFD' },
    { stringValue: '😀' },
    { bytesValue: 'AA==' },
    { bytesValue: '/w==' },
    reference('__id-7__'),
    reference('__id9__'),
    reference('__id10__'),
    reference('10'),
    list(whole(1), whole(2)),
    list(whole(2)),
    vector(9),
    vector(1, 2),
    map({ a: whole(1) }),
    map({ a: whole(1), b: whole(0) }),
  ]
  // Sorting is stable, so two neighbours that wrongly compared as equal would stay reversed and
  // fail here.
  expect(sorted.toReversed().sort(compareValues)).toEqual(sorted)
  expect(new Set(sorted.map(identify)).size).toBe(sorted.length)
  // Neither the order of the keys nor integer 1 against double 1 may change the text.
  expect(identify(map({ b: { doubleValue: 1 }, a: whole(2) }))).toBe(
    identify(map({ a: whole(2), b: whole(1) })),
  )
})

test('a number changes by the rules of a real project', () => {
  const change = (old: Value, name: 'minimum' | 'maximum' | 'increment', operand: Value) =>
    transformValue(old, { fieldPath: 'n', [name]: operand }, '')
  // An integer and a double are compared by number, and the winner keeps its own type.
  expect(change(whole(1), 'minimum', { doubleValue: 0.5 })).toEqual({ doubleValue: 0.5 })
  expect(change(whole(1), 'maximum', { doubleValue: 0.5 })).toEqual(whole(1))
  for (const name of ['minimum', 'maximum'] as const) {
    expect(change(whole(1), name, NOT_A_NUMBER)).toEqual(NOT_A_NUMBER)
    expect(change(NOT_A_NUMBER, name, whole(1))).toEqual(NOT_A_NUMBER)
  }
  // The operand is checked before it is added; otherwise BigInt would throw a SyntaxError of its
  // own.
  expect(() => change(whole(1), 'increment', { integerValue: 'x' })).toThrow('Not a number')
})

test('what a real project would not store is refused', () => {
  // Returns a function, since toThrow has to make the call itself.
  const check = (value: Value) => () =>
    checkDocument({ name: 'notes/a', fields: { value }, createTime: '', updateTime: '' })
  // A number may come as text or as a JSON number, a geo point may lack a coordinate, and a list
  // may hold another as long as a map lies between them.
  const stored = [
    whole(-5),
    { integerValue: 5 },
    NOT_A_NUMBER,
    { doubleValue: 1e-7 },
    { timestampValue: '2024-02-29T12:00:00.123456789Z' },
    { geoPointValue: { latitude: -90 } },
    reference('a'),
    list(map({ inside: list(whole(1)) })),
    vector(1),
  ]
  for (const value of stored) expect(check(value)).not.toThrow()
  const malformed = [
    null,
    {},
    { otherValue: 1 },
    { stringValue: 5 },
    { stringValue: 'a', integerValue: '1' },
    { timestampValue: 'rubbish' },
    { geoPointValue: { latitude: 'x' } },
    { referenceValue: 'notes' },
    { arrayValue: { values: 5 } },
    { mapValue: { fields: 'x' } },
  ] as Value[]
  // 9223372036854775808 is 2 to the 63rd, one more than a 64-bit integer holds. The last text has
  // 524,288 characters, but "é" takes two bytes in UTF-8, which makes 1 MiB.
  const refused: Value[] = [
    ...malformed,
    { integerValue: '1.5' },
    { integerValue: '9223372036854775808' },
    { doubleValue: '' },
    { doubleValue: 'one' },
    list(list(whole(1))),
    { stringValue: 'é'.repeat(512 * 1024) },
  ]
  // It must be a Fault: describeFault reports any other error as an internal one with code 500.
  for (const value of refused) expect(check(value)).toThrow(Fault)
})

// The timeout is the real check. Copying the map for each field, or comparing each item with all
// others, would take steps in the order of 10,000 squared.
test('thousands of changes in one write take no time', { timeout: 2_000 }, () => {
  const given = {}
  const editor = new FieldEditor(given)
  const numbers = Array.from({ length: 10_000 }, (_, n) => n)
  for (const n of numbers) editor.set(`all.field${n}`, whole(n))
  expect(Object.keys(editor.fields.all?.mapValue?.fields ?? {})).toHaveLength(numbers.length)
  // The editor must leave the fields that it was given as they were.
  expect(given).toEqual({})

  const values = numbers.map(n => ({ stringValue: `text ${n}` }))
  // The old list lacks the first five texts, so 9,995 stay and 5 are added.
  const union = transformValue(
    list(...values.slice(5)),
    { fieldPath: 'n', appendMissingElements: { values } },
    '',
  )
  expect(union.arrayValue?.values).toHaveLength(numbers.length)
})
