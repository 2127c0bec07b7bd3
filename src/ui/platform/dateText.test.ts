/*
 * Checks that days and times turn into text and back in local time, each change keeping the other
 * half.
 */
import { expect, test } from 'vitest'
import { dayText, timeText, withDay, withTime } from './dateText'

test('a day and a time are read and written in local time', () => {
  const date = new Date(2026, 0, 31, 23, 5, 40)
  expect([dayText(date), timeText(date)]).toEqual(['2026-01-31', '23:05'])
  expect(withDay(date, '2024-02-29')).toEqual(new Date(2024, 1, 29, 23, 5, 40))
  // The 40 seconds are gone: `withTime` sets seconds and milliseconds to 0.
  expect(withTime(date, '00:15')).toEqual(new Date(2026, 0, 31, 0, 15))
  expect(dayText(withDay(date, '0952-12-01'))).toBe('0952-12-01')
})
