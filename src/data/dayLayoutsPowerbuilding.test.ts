/*
 * Checks that the fixed powerbuilding layouts are complete, and that a frequency picks the right
 * sessions from them.
 */
import { expect, test } from 'vitest'
import { findPowerbuildingLayout, powerbuildingDayLayouts } from '#/data/dayLayoutsPowerbuilding'

test('every layout holds each session of the week once', () => {
  expect(Object.keys(powerbuildingDayLayouts)).toHaveLength(8)
  for (const [key, days] of Object.entries(powerbuildingDayLayouts)) {
    // The fourth character of a key such as "day3_0" is its number of days.
    expect(Object.keys(days), key).toHaveLength(Number(key[3]))
    // Two levels are flattened: the days, and the groups within each.
    const sessions = Object.values(days).flat(2).sort()
    expect(sessions, key).toEqual(['BN1', 'BN2', 'BN3', 'DL1', 'DL2', 'SQ1', 'SQ2', 'UP1', 'UP2'])
  }
})

// The fourth digit counts upper pulls. "1010" keeps only SQ 1 and DL 1, which leaves the other
// days empty.
test.each([
  [3, 0, '2322', 'SQ 1,DL 2,BN 3|BN 1,UP 1|DL 1,SQ 2,BN 2,UP 2|||'],
  [3, 1, '2322', 'SQ 1,SQ 2,UP 1|BN 1,BN 2,BN 3|DL 1,DL 2,UP 2|||'],
  [3, 1, '1111', 'SQ 1,UP 1|BN 1|DL 1|||'],
  [4, 0, '4444', 'BN 1,UP 2|SQ 1,DL 2|UP 1,BN 2|DL 1,SQ 2,BN 3||'],
  [5, 0, '1010', '||SQ 1||DL 1|'],
])('%d days in style %d, frequency %s', (dayCount, style, frequency, week) => {
  expect(Object.values(findPowerbuildingLayout(dayCount, style, frequency)!).join('|')).toBe(week)
})

test.each([
  [2, 0],
  [7, 0],
  [3, 2],
])('there is no layout for %d days in style %d', (dayCount, style) => {
  expect(findPowerbuildingLayout(dayCount, style, '2322')).toBeUndefined()
})
