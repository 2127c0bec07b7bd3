import { expect, test } from 'vitest'
import { METRIC_INDEX, STANDARD_INDEX } from '#/model/units'
import { getWeightText } from './weightText'

test('a weight is never saved in a unit other than the one it was typed in', () => {
  expect(getWeightText(80, STANDARD_INDEX)).toBe('176.37')
  const typed = { text: '81', unitsIndex: METRIC_INDEX }
  expect(getWeightText(80, METRIC_INDEX, typed)).toBe('81')
  expect(getWeightText(80, STANDARD_INDEX, typed)).toBe('178.60')
})
