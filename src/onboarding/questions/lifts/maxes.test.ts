/*
 * Covers the limits and format of typed maxes, and what reading back an untouched field gives in
 * each unit.
 */
import { expect, test } from 'vitest'
import { checkMax, readMax, writeMax } from './maxes'

const POUNDS = 0
const KILOGRAMS = 1

// 142.86 and 1e2 get past the range check and fail on their format alone. 3000 passes because the
// limits are included.
test.each([
  ['45', POUNDS, undefined],
  ['1005', POUNDS, undefined],
  ['225,5 ', POUNDS, undefined],
  ['3000', POUNDS, undefined],
  ['3005', POUNDS, 'Maximum weight is 3000 lb'],
  ['', POUNDS, 'Minimum weight is 45 lb'],
  ['abc', KILOGRAMS, 'Minimum weight is 20 kg'],
  ['1500.1', KILOGRAMS, 'Maximum weight is 1500 kg'],
  ['142.86', KILOGRAMS, 'Invalid weight'],
  ['1e2', KILOGRAMS, 'Invalid weight'],
])('a max of "%s" in unit %i: %s', (text, unitsIndex, message) => {
  expect(checkMax(text, unitsIndex)).toBe(message)
})

test('an untouched max keeps its decimals in kilograms, and becomes the shown pounds', () => {
  expect(writeMax(null, POUNDS)).toBe('0')
  expect(writeMax(142.86, KILOGRAMS)).toBe('142.9')
  expect(readMax('142.9', 142.86, KILOGRAMS)).toBe(142.86)
  expect(readMax('143,5', 142.86, KILOGRAMS)).toBe(143.5)
  // 100 kg is 220.462 lb, shown to the nearest five as 220; 220 / 2.20462 gives 99.79 kg.
  expect(writeMax(100, POUNDS)).toBe('220')
  expect(readMax('220', 100, POUNDS)).toBeCloseTo(99.79, 2)
})
