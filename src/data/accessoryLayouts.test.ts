/*
 * Checks the accessory table in two ways: by structure, over every row of every number of days,
 * and by samples compared as text. The samples pass through `shownWeek`, which leaves out entries
 * above the week's limit, so they cover what is displayed and not all that a row holds.
 */
import { expect, test } from 'vitest'
import { accessoryDayLayouts } from '#/data/accessoryLayouts'

/** The entries that a week of so many days shows. */
const LIMITS: Record<string, number> = { '3Day': 1, '4Day': 2, '5Day': 2, '6Day': 3 }

/**
 * Compares the number after the group with the limit: at "3Day" the limit is 1, so "QD 2" goes and
 * "QD 1" stays. All six days are joined, so a three-day week ends in three bars.
 */
function shownWeek(key: string, position: number): string {
  const { day1, day2, day3, day4, day5, day6 } = accessoryDayLayouts[key]![position]!
  return [day1, day2, day3, day4, day5, day6]
    .map(day => day.filter(entry => Number(entry.slice(3)) <= LIMITS[key]!).join())
    .join('|')
}

test('every combination has its row, in order, and trains each accessory group', () => {
  for (const [key, rows] of Object.entries(accessoryDayLayouts)) {
    expect(rows).toHaveLength(375)
    rows.forEach((row, position) => {
      const [s, b, d] = [...row.mainLiftFrequency].map(Number)
      // Rows run by style, then squat, bench press and deadlift, the last changing fastest. Style
      // 1 with 311 stands at 125 + 50 + 0 + 0 = 175.
      expect(Number(row.style) * 125 + (s! - 1) * 25 + (b! - 1) * 5 + (d! - 1)).toBe(position)
      expect(row.days).toBe(key)
      const entries = [row.day1, row.day2, row.day3, row.day4, row.day5, row.day6].flat()
      const first = entries.filter(entry => entry.endsWith(' 1')).sort()
      expect(first).toEqual(['AB 1', 'BI 1', 'BK 1', 'PC 1', 'QD 1', 'SH 1', 'TR 1'])
    })
  }
})

const lowSquats = 0 // frequency 111
const highSquats = 125 + 2 * 25 // frequency 311, style 1

test.each([
  ['3Day', lowSquats, 'QD 1,AB 1|BK 1,SH 1,TR 1,BI 1|PC 1|||'],
  ['3Day', highSquats, 'QD 1,AB 1|BK 1,SH 1,TR 1,BI 1|PC 1|||'],
  ['4Day', highSquats, 'QD 1,PC 2,AB 1|BK 2,SH 2,TR 2,BI 2|PC 1,QD 2,AB 2|BK 1,SH 1,TR 1,BI 1||'],
  ['5Day', lowSquats, 'QD 1,PC 2,AB 1|BK 2,SH 2,TR 2,BI 2|PC 1,AB 2|QD 2,PC 2|BK 1,SH 1,TR 1,BI 1|'],
  ['5Day', highSquats, 'QD 1,AB 1|BK 2,SH 2,TR 2,BI 2|PC 1,AB 2|QD 2,PC 2|BK 1,SH 1,TR 1,BI 1|'],
  [
    '6Day',
    lowSquats,
    'QD 1,PC 3,AB 1|BK 2,SH 2,TR 2,BI 2|PC 1,QD 3,AB 2|BK 3,SH 3,TR 3,BI 3|PC 2,QD 2,AB 3|BK 1,SH 1,TR 1,BI 1',
  ],
])('%s row %d shows its accessories', (key, position, week) => {
  expect(shownWeek(key, position)).toBe(week)
})

test('a row tells how much of each group its lifts call for', () => {
  // Finds the first match, hence the row of style 0.
  const row = accessoryDayLayouts['3Day']!.find(each => each.mainLiftFrequency === '533')
  expect(row).toMatchObject({ qd_ab: 22, tr_bi_sh_bk: 3333, pc: '3', style: '0' })
  expect(row?.day3).toEqual(['PC 1', 'QD 2', 'BK 2', 'SH 2', 'TR 2', 'BI 2', 'AB 2'])
})
