/*
 * Checks how foods are sorted into the hours of a day and which hour a dropped row gets. `show`
 * reduces the rows to hour numbers and food ids, so that the expected order can be read at a
 * glance.
 */
import { expect, test, vi } from 'vitest'
import type { LoggedFood } from '#/model/food'
import { buildTimelineRows, findHour } from './timelineRows'

/**
 * Months count from 0, so this is March 4. Hours past 23 roll into the next day.
 */
const at = (hour: number, minute = 0) => new Date(2026, 2, 4, hour, minute).getTime()
const eat = (id: string, date: number) => ({ id, date, name: id, day: '2026-03-04' }) as LoggedFood
const show = (foods: LoggedFood[]) =>
  buildTimelineRows(foods, at(12)).map(row => (row.isHeader ? new Date(row.date).getHours() : row.id))

const hours = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index)

test('each food follows its hour, and no hour is missing', () => {
  expect(show([])).toEqual(hours(0, 23))
  const foods = [eat('rice', at(13, 5)), eat('eggs', at(8, 40)), eat('oats', at(8, 15))]
  expect(show(foods)).toEqual([...hours(0, 8), 'oats', 'eggs', ...hours(9, 13), 'rice', ...hours(14, 23)])
  // Eaten in another zone, where the clocks already showed the next day.
  const afterFlight = eat('nuts', at(24 + 1))
  // at(25) is one o'clock on March 5. Foods are matched by hour alone, so the nuts still stand
  // under hour 1.
  expect(show([...foods, afterFlight]).slice(0, 4)).toEqual([0, 1, 'nuts', 2])
})

test('an hour that summer time skips is left out', () => {
  vi.stubEnv('TZ', 'Europe/Berlin')
  // Berlin's clocks jump from 2:00 to 3:00 on this day.
  const date = new Date(2026, 2, 29, 3, 15).getTime()
  const rows = buildTimelineRows([eat('toast', date)], date)
  expect(rows.slice(0, 5).map(row => (row.isHeader ? new Date(row.date).getHours() : row.id))).toEqual([
    0,
    1,
    3,
    'toast',
    4,
  ])
  vi.unstubAllEnvs()
})

test('a dropped food belongs to the hour above it', () => {
  const rows = buildTimelineRows([eat('oats', at(8, 15))], at(12))
  // Hours 0 to 8 fill places 0 to 8 and the oats place 9, so from there on each hour stands one
  // place lower: hour 15 is at 16, just above 17.
  expect(findHour(rows, 9)).toBe(at(8))
  expect(findHour(rows, 17)).toBe(at(15))
  expect(findHour(rows, 0)).toBeUndefined()
})
