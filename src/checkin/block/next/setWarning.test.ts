/*
 * Pins the limits of getWarning by border colour: averages of 1.5, 6.5 and 7 are yellow, 7.5 and
 * an empty list red.
 */
import { expect, test } from 'vitest'
import { getWarning } from './setWarning'

test.each([
  [[], 'red500'],
  [[1], 'red500'],
  [[1, 2], 'yellow600'],
  [[2, 1, 2], undefined],
  [[3, 4], undefined],
  [[6], undefined],
  [[6, 7], 'yellow600'],
  [[7], 'yellow600'],
  [[7, 8], 'red500'],
])('exercises with %j sets are marked %s', (exerciseIndices, border) => {
  expect(getWarning({ exerciseIndices })?.border).toBe(border)
})
