/*
 * Checks countDaysOut in one zone across a clock change, for meets ahead, today and behind.
 */
import { expect, test } from 'vitest'
import { countDaysOut } from './programFacts'

const now = new Date('2027-03-13T23:30-08:00') // the clocks change that night

// Yesterday at noon is half a day back, which is cut to 0.
test.each([
  ['late on the third day', '2027-03-16T23:59-07:00', 3],
  ['today', '2027-03-13T00:00-08:00', 0],
  ['yesterday at noon', '2027-03-12T12:00-08:00', 0],
  ['two days ago at noon', '2027-03-11T12:00-08:00', -1],
])('days out from a meet %s', (_, meetDate, days) => {
  expect(countDaysOut(new Date(meetDate), 'America/Los_Angeles', now)).toBe(days)
})
