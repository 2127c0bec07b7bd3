/*
 * Checks the graph's geometry and week texts with plain numbers, without rendering anything.
 */
import { expect, test } from 'vitest'
import { drawCurve, formatWeekReps, placeValues, placeWeeks } from './graphRules'

test('larger values stand higher, and values beyond the usual range widen it', () => {
  // These are the curve's bottom and top, 174 and 74. The later cases reach the same two places
  // because their ends are also the ends of the range.
  const [five, ten] = placeValues([5.5, 10], false)
  expect(placeValues([5.5, 7.75, 10], false)).toEqual([five, (five! + ten!) / 2, ten])
  expect(placeValues([4, 10], false)).toEqual([five, ten])
  expect(placeValues([70, 95], true)).toEqual([five, ten])
  expect(placeValues([30, 100], true)).toEqual([five, ten])
})

test('weeks share the width, and a single one stands in its middle', () => {
  expect(placeWeeks(3, 294)).toEqual({ xs: [70, 170, 270], columnWidth: 58 })
  expect(placeWeeks(1, 294).xs).toEqual([170])
})

test('a week’s reps show both ends of a range, from 1 to 30', () => {
  const weeks = [
    [[5], -2],
    [[8, 10], 1],
    [[28, 30], 2],
    [[2], -3],
    [[], 0],
  ] as const
  expect(weeks.map(([reps, step]) => formatWeekReps(reps, step))).toEqual(['3', '9-11', '30', '1', '1'])
})

// Each part after a "C" is one Bézier segment, whose last two numbers are its end point.
test('the curve goes through every point', () => {
  const ends = drawCurve([0, 10, 20], [5, 9, 7])
    .split('C')
    .map(part => part.split(' ').slice(-2).join(' '))
  expect(ends).toEqual(['M0 5', '10 9', '20 7'])
})
