/*
 * Checks how stored dates are read and how calendar days are worked out, mostly around clock
 * changes. Instants are written in UTC or with an offset and zones are passed by name, so those
 * cases don't depend on the machine's zone. The functions that work in the device's own zone get
 * local dates or a stubbed zone instead.
 */
import { afterEach, expect, onTestFinished, test, vi } from 'vitest'
import {
  DAY,
  countDays,
  dateToDate,
  formatCompactDay,
  formatWeekStart,
  getCalendarDay,
  getIsoWeekday,
  getLastDays,
  getLastNDays,
  getMidnight,
  getWallClock,
  parseWeekStart,
  setDateErrorReporter,
} from './dates'

// The reporter is module state, so one set by a test would otherwise stay for the tests after it.
afterEach(() => setDateErrorReporter(() => {}))

const fallback = '1970-01-01T00:00:00.001Z'

// A bare number is not a stored form and gives the fallback, even though it could be read as
// milliseconds.
test.each([
  [null, fallback],
  ['', fallback],
  ['no date', fallback],
  [1_700_000_000_000, fallback],
  ['2024-03-04T05:30:00Z', '2024-03-04T05:30:00.000Z'],
  [{ seconds: 60, nanoseconds: 0 }, '1970-01-01T00:01:00.000Z'],
  [{ _seconds: 60 }, '1970-01-01T00:01:00.000Z'],
  [{ toDate: () => new Date(5) }, '1970-01-01T00:00:00.005Z'],
])('reads the stored date %o', (value, expected) => {
  expect(dateToDate(value).toISOString()).toBe(expected)
})

test('a conversion that throws is reported and gives the fallback date', () => {
  const reports: unknown[] = []
  setDateErrorReporter((error, tag) => reports.push([error, tag]))
  const broken = new Error('broken')
  const value = {
    toDate() {
      throw broken
    },
  }
  expect(dateToDate(value).toISOString()).toBe(fallback)
  expect(reports).toEqual([[broken, 'date convert error']])
})

// 05:30 in UTC is still 21:30 of the day before in Los Angeles, while 18:31 is already 00:01 of
// the next day in Kolkata.
test.each([
  ['2024-03-04T05:30:00Z', 'America/Los_Angeles', '20240303'],
  ['2024-03-04T05:30:00Z', 'Pacific/Auckland', '20240304'],
  ['2024-12-31T18:31:00Z', 'Asia/Kolkata', '20250101'],
  ['2024-03-04T00:00:00Z', 'UTC', '20240304'],
])('%s in %s is the day %s', (instant, zone, day) => {
  expect(formatCompactDay(getCalendarDay(new Date(instant), zone))).toBe(day)
})

// For 03/09/25 in New York the offsets a day before and after give 05:00 and 04:00 UTC. The
// earlier one is still 23:00 on March 8, so 05:00 is taken. Havana passes midnight twice and the
// first counts.
test.each([
  ['a plain day', '01/15/25', 'America/New_York', '2025-01-15T05:00:00.000Z'],
  ['the day the clocks go forward', '03/09/25', 'America/New_York', '2025-03-09T05:00:00.000Z'],
  ['the day after it', '03/10/25', 'America/New_York', '2025-03-10T04:00:00.000Z'],
  ['the day the clocks go back', '11/02/25', 'America/New_York', '2025-11-02T04:00:00.000Z'],
  ['the day after it', '11/03/25', 'America/New_York', '2025-11-03T05:00:00.000Z'],
  ['clocks that skip midnight', '09/08/24', 'America/Santiago', '2024-09-08T04:00:00.000Z'],
  ['clocks that go back at midnight', '04/07/24', 'America/Santiago', '2024-04-07T04:00:00.000Z'],
  ['two midnights', '11/03/24', 'America/Havana', '2024-11-03T04:00:00.000Z'],
  ['far east', '01/15/25', 'Pacific/Kiritimati', '2025-01-14T10:00:00.000Z'],
])('midnight: %s, %s in %s', (_case, text, zone, expected) => {
  const day = parseWeekStart(text)!
  expect(getMidnight(day, zone).toISOString()).toBe(expected)
  expect(formatWeekStart(getCalendarDay(getMidnight(day, zone), zone))).toBe(text)
})

test('days and weeks keep their length when the clocks change', () => {
  // These two instants are exactly 24 hours apart but touch three calendar days, so the count is
  // 2.
  const before = new Date('2025-03-08T23:30:00-05:00')
  const after = new Date('2025-03-10T00:30:00-04:00')
  expect(countDays(before, after, 'America/New_York')).toBe(2)
  expect(countDays(after, before, 'America/New_York')).toBe(-2)

  // Only 20 days and 23 hours pass here; the wall clocks still differ by 21 full days.
  const start = new Date('2025-03-03T00:00:00-05:00')
  const end = new Date('2025-03-24T00:00:00-04:00')
  expect(getWallClock(end, 'America/New_York') - getWallClock(start, 'America/New_York')).toBe(21 * DAY)
})

test('weekdays run from Monday 1 to Sunday 7', () => {
  const monday = parseWeekStart('01/06/25')!
  expect([0, 1, 6, 7].map(days => getIsoWeekday(monday + days))).toEqual([1, 2, 7, 1])
  // A day before 1970 has a negative number, here -4, and its remainder must be brought back into
  // range to give 7.
  expect(getIsoWeekday(getCalendarDay(new Date('1969-12-28T12:00:00Z'), 'UTC'))).toBe(7)
})

test('the last days begin with yesterday', () => {
  // Ten minutes after midnight in a leap year: yesterday is February 29, and n = 1 gives two days.
  const now = new Date(2024, 2, 1, 0, 10)
  expect(getLastNDays(1, now)).toEqual(['2024-02-29', '2024-02-28'])
})

// Stepping back 24 hours at a time would skip 3/29 in the first case and give 10/25 twice in the
// second.
test.each([
  ['the night after the clocks went forward', '2026-03-30T00:30', ['3/28', '3/29', '3/30']],
  ['the night on which they go back', '2026-10-25T23:30', ['10/23', '10/24', '10/25']],
])('no day is missing or comes twice: %s', (_case, now, days) => {
  // Must come before the dates below are made, since they are read in the device's zone.
  vi.stubEnv('TZ', 'Europe/Berlin')
  onTestFinished(() => void vi.unstubAllEnvs())
  const shown = getLastDays(3, new Date(now).getTime()).map(time => new Date(time))
  expect(shown.map(date => `${date.getMonth() + 1}/${date.getDate()}`)).toEqual(days)
})
