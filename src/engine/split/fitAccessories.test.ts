/*
 * Checks how accessory sets shrink to fit the day's limit of 24, down to two each.
 */
import { expect, test } from 'vitest'
import { fitAccessories, fitSingleAccessories } from './fitAccessories'

test.each([
  ['a day with room', 10, [4, 3], [4, 3]],
  ['one set too many', 4, [3, 3, 3, 3, 3, 3, 3], [3, 3, 3, 3, 3, 3, 2]],
  ['the longest first', 18, [5, 2, 3], [2, 2, 2]],
  ['no day without accessories', 30, [5], [2]],
  ['no accessories', 30, [], []],
])('%s', (_, mainSets, accessories, fitted) => {
  expect(fitSingleAccessories(mainSets, accessories)).toEqual(fitted)
})

test('any number of sets is fitted at once', { timeout: 1_000 }, () => {
  // The cap starts at 24 at most, however large the input; 10 + 11 + 3 = 24.
  expect(fitAccessories(10, [1e9, 3])).toEqual([11, 3])
})
