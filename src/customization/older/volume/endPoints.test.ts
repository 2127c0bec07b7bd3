/*
 * Checks which typed end points are refused and with what message, and which way the sets run in a
 * block.
 */
import { expect, test } from 'vitest'
import { getEndPointError, getSetCurve, type EndPoint } from './endPoints'

/**
 * Equal ends are allowed. A blank text must be caught before it is converted, because Number(' ')
 * is 0 and would get the range message instead.
 */
const CASES: [text: string, endPoint: EndPoint, other: number, error: string | undefined][] = [
  ['10', 'MEV', 10, undefined],
  ['12', 'MEV', 10, 'MEV should be less than or equal to MRV (10) value.'],
  ['8', 'MRV', 10, 'MRV should be greater than or equal to MEV (10) value.'],
  ['35', 'MEV', 0, undefined], // without the other end there is nothing to compare with
  ['0', 'MEV', 0, 'Must be an integer between 1-35.'],
  ['36', 'MRV', 10, 'Must be an integer between 1-35.'],
  ['7.5', 'MEV', 10, 'Must be an integer between 1-35.'],
  ['1o', 'MEV', 10, 'Must be a valid number'],
  [' ', 'MEV', 10, 'Required'],
]

test.each(CASES)('"%s" as %s beside %i', (text, endPoint, other, error) => {
  expect(getEndPointError(text, endPoint, other)).toBe(error)
})

// Only the ends are compared; toMatchObject ignores the points. The same 6 and 10 swap places
// outside hypertrophy.
test('sets rise through a hypertrophy block and fall through the others', () => {
  expect(getSetCurve(6, 10, 'hypertrophy')).toMatchObject({ start: 6, end: 10 })
  expect(getSetCurve(6, 10, 'peaking')).toMatchObject({ start: 10, end: 6 })
})
