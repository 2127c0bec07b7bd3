/*
 * Checks the date limits of a program against a fixed Thursday, passed in as "now" so that the
 * results don't depend on the day of the run. Months count from 0 in these dates.
 */
import { expect, test } from 'vitest'
import { canHaveBridge, checkStartDate, getMeetDates, getStartDates, toPossibleMeetDate } from './schedule'

const thursday = new Date(2018, 0, 11, 15, 30)

test('a program starts between last Monday but one and the day before two weeks from now', () => {
  expect(getStartDates(thursday).usual).toEqual(new Date(2018, 0, 8))
  expect(checkStartDate(undefined, thursday)).toBe('Required')
  // Late on 31 December is still the day before the earliest Monday, 1 January.
  expect(checkStartDate(new Date(2017, 11, 31, 23), thursday)).toBe('Minimum date is 01/01/2018')
  expect(checkStartDate(new Date(2018, 0, 1), thursday)).toBeUndefined()
  expect(checkStartDate(new Date(2018, 0, 24, 23), thursday)).toBeUndefined() // later in the day than now
  // The last possible day is 11 + 13 = 24 January.
  expect(checkStartDate(new Date(2018, 0, 25), thursday)).toBe('Maximum date is 01/24/2018')
})

// A Wednesday start on 10 January plus five weeks is 14 February, whose Monday is the 12th. The
// time of day, 9:00, is carried along.
test.each([
  ['Monday', new Date(2018, 0, 8), new Date(2018, 1, 5), new Date(2018, 7, 20)],
  ['Wednesday', new Date(2018, 0, 10, 9), new Date(2018, 1, 12, 9), new Date(2018, 7, 20, 9)],
  ['Sunday', new Date(2018, 0, 14), new Date(2018, 1, 12), new Date(2018, 7, 20)],
])('after a start on a %s the meet is on a day between two Mondays', (_name, start, earliest, latest) => {
  expect(getMeetDates(start)).toEqual({ earliest, latest })
  const lastMeet = new Date(2017, 10, 4)
  const inApril = new Date(2018, 3, 14)
  // Dates outside the range move to the nearer limit, and one inside is left alone.
  expect(toPossibleMeetDate(lastMeet, start)).toEqual(earliest)
  expect(toPossibleMeetDate(inApril, start)).toEqual(inApril)
  expect(toPossibleMeetDate(new Date(2019, 0, 1), start)).toEqual(latest)
})

// From 11 January to 12 April is 91 days, or 13 full weeks, which is more than the 12 required.
// Answer 0 needs no date, while a missing answer rules the block out.
test.each([
  [0, null, true],
  [1, new Date(2018, 3, 12), true],
  [1, new Date(2018, 3, 11), false], // 12 weeks and 6 days
  [1, null, false],
  [null, null, false],
])('with the answer %s and a meet on %s, a bridge block can be had: %s', (meetIndex, meetDate, can) =>
  expect(canHaveBridge({ meetIndex, meetDate }, thursday)).toBe(can),
)
