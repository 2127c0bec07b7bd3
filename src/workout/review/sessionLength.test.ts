/*
 * Checks which spans between two moments count as a session's length.
 */
import { expect, test } from 'vitest'
import { getSessionLength } from './sessionLength'

// From 18:40 to 23:39 are 299 minutes, so 4 hours 59; one minute more makes 5 hours, past the
// limit of 4. An unreadable date gives NaN, which fails the check for `minutes >= 0`.
test.each([
  ['30 seconds', '18:40:30', { hours: 0, minutes: 0 }],
  ['1 hour 25 minutes', '20:05:59', { hours: 1, minutes: 25 }],
  ['almost 5 hours', '23:39:00', { hours: 4, minutes: 59 }],
  ['left open', '23:40:00', undefined],
  ['an end before the start', '18:00:00', undefined],
  ['no time at all', 'unreadable', undefined],
])('a session of %s', (_, end, length) => {
  expect(getSessionLength(new Date('2026-03-02T18:40:00'), new Date(`2026-03-02T${end}`))).toEqual(length)
})
