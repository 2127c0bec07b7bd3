/*
 * Checks number typing, rounding, unit conversion and progress figures at their edges, by
 * comparing plain inputs with expected results.
 */
import { expect, test } from 'vitest'
import { clampedPercentage, getOrdinalNumber, isValidNumber, roundDecimals, sanitizeNumber } from './numbers'
import {
  convertInchesToFeetAndInches,
  convertKgToLbsAndRoundToNearestFive,
  convertKgToLbsAndRoundToNearestPointFive,
  convertLbsToKgAndRoundToNearestTwoPointFive,
  weightUnitFromIndex,
} from './units'

// 1000 passes despite the limit of three integer digits, because the pattern lets zeros trail:
// 100, then 0. 1234 has no such way through.
test.each([
  ['', true],
  ['0005', true],
  ['1.50', true],
  ['1.55', false],
  ['999', true],
  ['1000', true],
  ['1234', false],
  ['abc', false],
])('the typed number "%s" is valid: %s', (text, valid) => {
  expect(isValidNumber(text)).toBe(valid)
})

// One call drops a single leading zero, so 007 becomes 07. Number reads 1e2 as 100; the digit
// pattern is what refuses it.
test.each([
  ['', '0'],
  ['0', '0'],
  ['0.5', '0.5'],
  ['.5', '.5'],
  ['12.', '12.'],
  ['007', '07'],
  ['12.34', null],
  ['1234', null],
  ['-1', null],
  ['1e2', null],
])('typing "%s" into a number field leaves %s', (text, expected) => {
  expect(sanitizeNumber(text, 3, 1)).toBe(expected)
})

test('rounding goes by the digits as written', () => {
  // Halves go toward positive infinity: -1.005 scales to -100.5, which Math.round makes -100,
  // hence -1.
  expect([1.005, 0.525, 0.4535929, -1.005].map(value => roundDecimals(value, 2))).toEqual([
    1.01, 0.53, 0.45, -1,
  ])
  expect(roundDecimals(176.3696, 1)).toBe(176.4)
})

test('converted weights and heights', () => {
  expect(convertKgToLbsAndRoundToNearestFive(100)).toBe(220)
  expect(convertKgToLbsAndRoundToNearestPointFive(60)).toBe(132.5)
  expect(convertLbsToKgAndRoundToNearestTwoPointFive(225)).toBe(102.5)
  // 71.6 must become 72 whole inches before feet are split off, or the result would be 5 feet 12.
  expect(convertInchesToFeetAndInches(71.6)).toEqual([6, 0])
  expect(convertInchesToFeetAndInches(70.866)).toEqual([5, 11])
  expect([0, 1, 2, undefined].map(weightUnitFromIndex)).toEqual(['lb', 'kg', undefined, undefined])
})

test('percentages of progress bars and ordinals', () => {
  expect([clampedPercentage(3, 2), clampedPercentage(1, 3), clampedPercentage(3, 2, 120)]).toEqual([
    100, 33, 120,
  ])
  // 0 / 0 is NaN, which `|| 0` turns into 0.
  expect(clampedPercentage(0, 0)).toBe(0)
  expect([getOrdinalNumber(10), getOrdinalNumber(12), getOrdinalNumber(0)]).toEqual(['Tenth', '12th', '0th'])
})
