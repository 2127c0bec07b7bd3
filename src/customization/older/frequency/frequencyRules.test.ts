/*
 * Checks that reading a frequency and writing it back are inverse for offered values, and that
 * others yield no sessions.
 */
import { expect, test } from 'vitest'
import { readFrequency, toFrequency } from './frequencyRules'

test.each([
  [1, 1, 0],
  [1.5, 2, 1],
  [2.25, 3, 3],
  [2.75, 3, 2],
  [3, 3, 0],
  [5, 5, 0],
])('%f is %i sessions with option %i', (frequency, sessions, lastSession) => {
  expect(readFrequency(frequency)).toEqual({ sessions, lastSession })
  expect(toFrequency({ sessions, lastSession })).toBe(frequency)
})

// 5.25 rounds up to six sessions, one above the most.
test.each([0, 5.25])('%f is none of the offered counts', frequency => {
  expect(readFrequency(frequency).sessions).toBe(0)
})
