/*
 * Checks the conversion of weights between units, the text of a field after a change of units, and
 * the limits of a valid weighing.
 */
import { expect, test } from 'vitest'
import { METRIC_INDEX, STANDARD_INDEX } from '#/model/units'
import { toStoredWeight } from '#/model/shownWeight'
import { checkWeighing, getWeightText } from './weightText'

test('a weight is never saved in a unit other than the one it was typed in', () => {
  expect(toStoredWeight(180, STANDARD_INDEX)).toBeCloseTo(81.6467, 4)
  expect(getWeightText(80, STANDARD_INDEX)).toBe('176.37')
  const typed = { text: '81', unitsIndex: METRIC_INDEX }
  expect(getWeightText(80, METRIC_INDEX, typed)).toBe('81')
  // The typed 81 kilograms are converted, not the stored 80, which would give 176.37.
  expect(getWeightText(80, STANDARD_INDEX, typed)).toBe('178.60')
})

test('a weighing may be as heavy as a lifter, but needs its decimal point', () => {
  expect([0.1, 80.55, 181.5, 499.9].map(checkWeighing)).toEqual(Array(4).fill(undefined))
  // 804 is 80.4 without its point, and 500 fails because the upper limit is itself excluded.
  expect([804, 500, 0, -80, NaN].map(checkWeighing)).toEqual(Array(5).fill('Invalid weight'))
})
