/*
 * Checks the main lift layouts by general rules over whole tables and by single weeks written out
 * as text. The samples go through `findMainLiftLayout`, which lays out one row alone, and are then
 * looked up in the full table, so both ways to a row have to agree.
 */
import { expect, test } from 'vitest'
import { findMainLiftLayout, powerliftingDayLayouts, type MainLiftLayoutRow } from '#/data/dayLayouts'

const weekOf = ({ day1, day2, day3, day4, day5, day6 }: MainLiftLayoutRow) => [
  day1,
  day2,
  day3,
  day4,
  day5,
  day6,
]

test.each(['3Day', '4Day', '5Day', '6Day'])('every %s row places each session once', key => {
  const rows = powerliftingDayLayouts[key]!
  const dayCount = Number.parseInt(key, 10)
  // Three styles times 125 frequencies; a duplicate pair would make the set smaller.
  expect(new Set(rows.map(row => row.style + row.frequency)).size).toBe(375)

  for (const row of rows) {
    const name = `${key} ${row.style} ${row.frequency}`
    const week = weekOf(row)
    // "211" calls for SQ 1, SQ 2, BN 1 and DL 1.
    const sessions = ['SQ', 'BN', 'DL'].flatMap((lift, i) =>
      Array.from({ length: Number(row.frequency[i]) }, (_, n) => `${lift} ${n + 1}`),
    )
    // Sorted on both sides, because only presence counts here; a lost or doubled session fails.
    expect(week.flat().sort(), name).toEqual(sessions.sort())
    // Days beyond the training days exist in each row but have to stay empty.
    expect(week.slice(dayCount).flat(), name).toEqual([])

    // Three days are too few to keep five squat and five deadlift sessions apart.
    if (row.style === '1' && dayCount > 3) {
      const shared = week.filter(day =>
        ['SQ', 'DL'].every(lift => day.some(session => session.startsWith(lift))),
      )
      expect(shared, name).toEqual([])
    }
    if (dayCount === 6) {
      // Sessions fill empty days before any day stays free: three sessions use three days, seven
      // use all six.
      const used = week.filter(day => day.length > 0).length
      expect(used, name).toBe(Math.min(6, sessions.length))
    }
  }
})

// Days are split by bars and sessions by commas, in the order they are trained. In "114" on three
// days, the deadlift's days "3123" put DL 1 on day 3, DL 2 on day 1, DL 3 on day 2 and DL 4 on day
// 3 again. Two bars in a row mean a day without sessions.
test.each([
  ['3Day', '0', '111', 'SQ 1|BN 1|DL 1'],
  ['3Day', '0', '114', 'SQ 1,DL 2|BN 1,DL 3|DL 1,DL 4'],
  ['3Day', '0', '231', 'SQ 1|BN 1,BN 3|DL 1,BN 2,SQ 2'],
  ['3Day', '0', '555', 'SQ 1,SQ 4,BN 4,BN 5|BN 1,SQ 3,DL 2,DL 3,BN 3,SQ 5|DL 1,DL 4,BN 2,SQ 2,DL 5'],
  ['3Day', '1', '555', 'SQ 1,SQ 2,SQ 3,SQ 5,BN 5|BN 1,BN 2,BN 3,SQ 4,DL 4|DL 1,DL 2,DL 3,DL 5,BN 4'],
  ['3Day', '2', '333', 'SQ 1,BN 3,DL 2|SQ 2,BN 1,DL 3|SQ 3,BN 2,DL 1'],
  ['4Day', '0', '211', 'SQ 1|SQ 2|BN 1|DL 1'],
  ['4Day', '0', '215', 'SQ 1,SQ 2|DL 2,DL 5|DL 1,DL 4|BN 1,DL 3'],
  ['4Day', '0', '333', 'SQ 1,BN 3,DL 2|BN 2|DL 1,SQ 2|BN 1,DL 3,SQ 3'],
  ['4Day', '0', '412', 'SQ 1|DL 2,SQ 4|DL 1,SQ 2|BN 1,SQ 3'],
  ['4Day', '0', '511', 'SQ 1|SQ 5,SQ 4|DL 1,SQ 2|BN 1,SQ 3'],
  ['4Day', '0', '555', 'SQ 1,SQ 4,BN 3,DL 2,BN 5|BN 2,SQ 5,DL 5|DL 1,DL 4,BN 4,SQ 2|BN 1,DL 3,SQ 3'],
  ['4Day', '1', '333', 'SQ 1,SQ 2|BN 2,BN 3,SQ 3|DL 1,DL 2|BN 1,DL 3'],
  ['4Day', '1', '541', 'SQ 1,SQ 2,SQ 3|BN 2,SQ 5,SQ 4|DL 1,BN 3|BN 1,BN 4'],
  ['4Day', '1', '555', 'SQ 1,SQ 2,SQ 4|BN 2,BN 3,DL 4,BN 5|DL 1,DL 2,DL 3,DL 5|BN 1,BN 4,SQ 5,SQ 3'],
  ['4Day', '2', '112', 'SQ 1,DL 2||DL 1|BN 1'],
  ['4Day', '2', '333', 'SQ 1,BN 3,DL 2|SQ 3,BN 2|SQ 2,DL 1|BN 1,DL 3'],
  ['4Day', '2', '555', 'SQ 1,BN 3,BN 5,DL 2|SQ 5,SQ 3,BN 2,DL 4|SQ 2,BN 4,DL 1|SQ 4,BN 1,DL 5,DL 3'],
  ['5Day', '0', '111', 'SQ 1||DL 1||BN 1'],
  ['5Day', '0', '313', 'SQ 1|DL 3|DL 1,SQ 3|DL 2,SQ 2|BN 1'],
  ['5Day', '0', '534', 'SQ 1,BN 3,DL 4|BN 2,SQ 4|DL 1,SQ 3|DL 2,SQ 2|BN 1,SQ 5,DL 3'],
  ['5Day', '0', '555', 'SQ 1,DL 4,BN 3|BN 2,BN 5,SQ 5,SQ 4|DL 1,DL 5,SQ 3|BN 4,DL 2,SQ 2|BN 1,DL 3'],
  ['5Day', '1', '123', 'SQ 1|BN 2|DL 1|BN 1|DL 2,DL 3'],
  ['5Day', '1', '512', 'SQ 1,SQ 5,SQ 3|DL 2|DL 1|SQ 2,SQ 4|BN 1'],
  ['5Day', '1', '555', 'SQ 1,SQ 3|BN 2,BN 3,DL 4|DL 1,DL 2,DL 3|SQ 2,SQ 4,SQ 5|BN 1,BN 4,BN 5,DL 5'],
  ['5Day', '2', '153', 'SQ 1,BN 3|BN 2|DL 1,BN 5|BN 1,DL 3|BN 4,DL 2'],
  ['5Day', '2', '453', 'SQ 1,BN 3,DL 3|SQ 4,BN 2|SQ 3,BN 5,DL 1|BN 1,DL 2|SQ 2,BN 4'],
  ['5Day', '2', '555', 'SQ 1,BN 3,DL 4|SQ 4,BN 2,DL 5|SQ 3,BN 5,DL 1|SQ 5,BN 1,DL 3|SQ 2,BN 4,DL 2'],
  ['6Day', '1', '114', 'SQ 1|DL 3|DL 1|DL 2|DL 4|BN 1'],
  ['6Day', '1', '511', 'SQ 1,SQ 4|SQ 3|DL 1|SQ 5|SQ 2|BN 1'],
  ['6Day', '1', '554', 'SQ 1,SQ 3|BN 2,BN 3|DL 1,DL 3|SQ 5,SQ 2,SQ 4|DL 2,BN 5,DL 4|BN 1,BN 4'],
  ['6Day', '1', '555', 'SQ 1,SQ 2|BN 2,BN 3|DL 1,DL 3,DL 5|SQ 3,SQ 4,SQ 5|DL 2,DL 4,BN 5|BN 1,BN 4'],
  ['6Day', '2', '111', 'SQ 1||DL 1||BN 1|'],
  ['6Day', '2', '315', 'SQ 1,DL 4,DL 5|DL 3|SQ 3|DL 1|BN 1|SQ 2,DL 2'],
  ['6Day', '2', '333', 'SQ 1|BN 2|SQ 3,BN 3|DL 1|BN 1,DL 3|SQ 2,DL 2'],
  ['6Day', '2', '555', 'SQ 1,BN 5,DL 5|SQ 4,BN 2,DL 4|SQ 3,BN 3|SQ 2,DL 1|SQ 5,BN 1,DL 3|BN 4,DL 2'],
])('%s in style %s, frequency %s', (key, style, frequency, week) => {
  const row = findMainLiftLayout(key, frequency, style)!
  // Cut to the training days, so the expected text needs no bars for the unused ones.
  expect(weekOf(row).slice(0, Number.parseInt(key, 10)).join('|')).toBe(week)
  expect(powerliftingDayLayouts[key]).toContainEqual(row)
})

// One case for each reason to find nothing: an unknown number of days, digits outside 1 to 5, a
// fourth digit, and a style past the last.
test.each([
  ['2Day', '222', 0],
  ['4Day', '602', 0],
  ['4Day', '2222', 0],
  ['4Day', '222', 3],
])('there is no layout for %s, frequency %s in style %d', (key, frequency, style) => {
  expect(findMainLiftLayout(key, frequency, style)).toBeUndefined()
})
