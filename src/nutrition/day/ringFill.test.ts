/*
 * Pins down that an empty ring and an exactly full one both show a sliver.
 */
import { expect, test } from 'vitest'
import { getRingFill } from './ringFill'

test.each([
  ['nothing', 0, 0.001],
  ['half', 0.5, 0.501],
  ['all', 1, 0.001],
  ['half as much again', 1.5, 0.501],
])('a ring for %s of the target', (_, share, fill) => {
  expect(getRingFill(share)).toBeCloseTo(fill, 6)
})
