/*
 * Checks the week grid of a month and the list of month starts, with cases chosen for their edges.
 */
import { expect, test } from 'vitest'
import { getDatesInMonth, getMonthStartDates } from './calendarDays'

/**
 * Takes months from 1 to 12. The time of 9:30 shows whether it is carried over to the other days.
 */
const monthStart = (year: number, month: number) => new Date(year, month - 1, 1, 9, 30)

test('a month is drawn in whole weeks from Sunday to Saturday', () => {
  // 1 January 2025 is a Wednesday, so three days of December come first: (3 + 31) / 7 rounds up to
  // 5 weeks.
  const january = getDatesInMonth(monthStart(2025, 1))
  expect(january.map(week => week.map(({ dayOfMonth }) => dayOfMonth))).toEqual([
    [29, 30, 31, 1, 2, 3, 4],
    [5, 6, 7, 8, 9, 10, 11],
    [12, 13, 14, 15, 16, 17, 18],
    [19, 20, 21, 22, 23, 24, 25],
    [26, 27, 28, 29, 30, 31, 1],
  ])
  expect(january[0]![2]).toEqual({
    type: 'previous-month',
    dayOfMonth: 31,
    date: new Date(2024, 11, 31, 9, 30),
  })
  expect(january[4]!.map(({ type }) => type).slice(-2)).toEqual(['current-month', 'next-month'])
  // February 2026 starts on a Sunday and fills exactly 4 weeks; March 2025 starts on a Saturday,
  // and 6 + 31 = 37 days need 6.
  expect(getDatesInMonth(monthStart(2026, 2))).toHaveLength(4)
  expect(getDatesInMonth(monthStart(2025, 3))).toHaveLength(6)
})

test('months are listed up to the one before the end', () => {
  const starts = (start: Date, end: Date) => getMonthStartDates(start, end).map(date => date.toDateString())
  expect(starts(new Date(2025, 0, 15), new Date(2025, 2, 10))).toEqual(['Wed Jan 01 2025', 'Sat Feb 01 2025'])
  // Across the new year: 12 + 1 - 10 = 3, which gives November, December and January.
  expect(starts(new Date(2025, 10, 30), new Date(2026, 1, 1))).toHaveLength(3)
  expect(starts(new Date(2025, 0, 1), new Date(2025, 0, 31))).toEqual([])
  // The end lies five months before the start; the negative count becomes an empty list.
  expect(starts(new Date(2025, 5, 1), new Date(2025, 0, 31))).toEqual([])
})
