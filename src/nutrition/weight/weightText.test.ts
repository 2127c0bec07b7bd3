import { expect, test } from 'vitest'
import { METRIC_INDEX, STANDARD_INDEX } from '#/model/units'
import { toStoredWeight } from '#/model/shownWeight'
import { getWeightText } from './weightText'

test('a weight is never saved in a unit other than the one it was typed in', () => {
  expect(toStoredWeight(180, STANDARD_INDEX)).toBeCloseTo(81.6467, 4)
  expect(getWeightText(80, STANDARD_INDEX)).toBe('176.37')
  const typed = { text: '81', unitsIndex: METRIC_INDEX }
  expect(getWeightText(80, METRIC_INDEX, typed)).toBe('81')
  expect(getWeightText(80, STANDARD_INDEX, typed)).toBe('178.60')
})
