/*
 * Checks the rounding helpers at ties, at increments of 5 and 0, and for the mean.
 */
import { expect, test } from 'vitest'
import { averages, round, roundToFive, roundToIncrement } from './rounding'

// An increment of 5 ignores the mode, so even floor takes 101 up to 105; 0 counts as 1.
test.each([
  [101, 5, 'floor', 105],
  [100, 5, 'round', 100],
  [102.3, 2.5, 'round', 102.5],
  [104.9, 2.5, 'floor', 102.5],
  [100.1, 2.5, 'ceil', 102.5],
  [2.5, 1, 'round', 3],
  [-2.5, 1, 'round', -2],
  [7, 0, 'round', 7],
] as const)('round(%d, %d, %s) is %d', (value, increment, mode, expected) => {
  expect(round(value, increment, mode)).toBe(expected)
})

test('unlike round, the nearest multiple goes down too', () => {
  expect([roundToFive(102), roundToIncrement(98.75, 2.5), roundToIncrement(101.2, 2.5)]).toEqual([
    100, 100, 100,
  ])
})

// 23 / 3 is 153.33 steps of 0.05, and 153 steps make 7.65.
test('the mean is rounded to 0.05', () => {
  expect(averages([7, 8, 8])).toBeCloseTo(7.65, 10)
  expect(averages(undefined)).toBeUndefined()
})
