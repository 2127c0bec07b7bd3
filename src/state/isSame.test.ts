/*
 * Checks that `reuse` builds anew only what leads to a change and keeps the old objects elsewhere.
 */
import { expect, test } from 'vitest'
import { reuse } from './isSame'

test('what a change leaves alone keeps its identity', () => {
  const before = { lifts: [{ id: 1, sets: { 1: '100' } }, { id: 2 }], note: 'a' }
  const after = reuse(before, { lifts: [{ id: 1, sets: { 1: '100', 2: '105' } }, { id: 2 }], note: 'a' })
  expect(after).toEqual({ lifts: [{ id: 1, sets: { 1: '100', 2: '105' } }, { id: 2 }], note: 'a' })
  expect(after.lifts[0]).not.toBe(before.lifts[0])
  expect(after.lifts[1]).toBe(before.lifts[1])
  // The clone shares no object with `before`, so equal content alone brings the old one back.
  expect(reuse(before, structuredClone(before))).toBe(before)
})
