/*
 * Checks that the program's id and the countdown to a meet both go by calendar days in the given
 * time zone.
 */
import { expect, test } from 'vitest'
import { getMeetDay, getProgramId } from './programDates'

test("a program's id is its first day where it is trained", () => {
  const start = { seconds: Date.UTC(2024, 2, 4, 5, 30) / 1000, nanoseconds: 0 }
  expect(getProgramId(start, 'America/Los_Angeles')).toBe('20240303')
  expect(getProgramId(start, 'UTC')).toBe('20240304')
  expect(getProgramId(null, 'UTC')).toBeUndefined()
})

// The meet's 09:00 counts as 0.375 of a day and the difference is cut toward zero: on June 3 it is
// 0.375 - 2 = -1.625, hence -1.
test.each([
  ['2024-05-31T12:00', 1],
  ['2024-06-01T12:00', 0],
  ['2024-06-02T12:00', 0],
  ['2024-06-03T00:30', -1],
  ['2024-03-01T12:00', 92], // the clocks change in between
])('at %s the meet is %i days away', (now, days) => {
  const meet = new Date('2024-06-01T09:00-04:00')
  const offset = now.startsWith('2024-03') ? '-05:00' : '-04:00'
  expect(getMeetDay(meet, 'America/New_York', new Date(now + offset))).toEqual({
    actualMeetDate: meet,
    meetDate: days,
    formattedMeetDate: 'Saturday, June 1st 2024',
  })
})
