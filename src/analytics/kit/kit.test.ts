/*
 * Checks the date, scale and arc arithmetic of the analytics kit against worked results, without
 * rendering a component. Where a result depends on the current time, the tests pass a fixed one
 * made by `at`.
 */
import { expect, test } from 'vitest'
import { getChartDimensions } from './charts/dimensions'
import { isFloatEqual } from './charts/floatEqual'
import { getYDomain, linearScale } from './charts/scales'
import { getXAxisData, getXAxisDomains } from './charts/xAxis'
import { f_svg_ellipse_arc } from './dial/ellipseArc'
import { describePeriod } from './describePeriod'
import { calculatePercentile } from './percentile'
import { getChartData, getTimeAgoDate } from './periods'

/**
 * A date and time without a zone is read as local time, which matches the local getters in the
 * code. The afternoon hour shows whether a function goes back to midnight or keeps the time of
 * day.
 */
const at = (text: string) => new Date(`${text}T15:30`)

// One month before March 31st is February 29th, as `subMonths` stops at the last day of a shorter
// month.
test.each([
  [0, '2024-03-08', 'March 1st - March 8th'],
  [2, '2024-03-31', 'February 29th - March 31st'],
  [1, '2024-03-26', 'March 12th - March 26th'],
  [4, '2024-03-08', 'September 2023 - March 2024'],
])('period %d ends on %s: %s', (index, now, expected) => {
  expect(describePeriod(index, at(now))).toBe(expected)
})

// Wednesday
test.each([
  [1, '2024-03-06', 'FRI SUN TUE THU SAT MON WED'],
  [2, '2024-03-28', '7 14 21 28'],
  [5, '2024-03-15', 'JUN SEP DEC MAR'],
  [5, '2024-03-31', 'JUL OCT JAN APR'],
  [3, '2024-11-15', 'SEP OCT NOV'],
])('the axis of period %d on %s reads %s', (index, now, expected) => {
  // On March 31st the period ends at the midnight that begins April, so a year back is April 1st
  // and three months on is JUL. On the 15th it starts on March 16th, which gives JUN.
  const labels = getXAxisData(index, at(now)).map(({ label }) => label)
  expect(labels.join(' ')).toBe(expected)
  const [start, end] = getXAxisDomains(index, at(now))
  expect([start.getHours(), end.getHours(), end.getDate()]).toEqual([0, 23, at(now).getDate()])
})

test('a chart shows the points since the same time of day, of the list that serves its period', () => {
  const now = at('2024-03-08')
  const start = getTimeAgoDate(30, now)
  // The values 0, 1 and 2 mark a point just before the start, one exactly on it and one at `now`.
  // Only the first may drop out.
  const weekly = [new Date(start.getTime() - 1), start, now].map((date, value) => ({ date, value }))
  expect(
    getChartData(2, [], weekly, [], days => getTimeAgoDate(days, now))?.map(({ value }) => value),
  ).toEqual([1, 2])
  expect(getChartData(2, weekly, undefined, weekly)).toBeUndefined()
})

test('sizes and bounds of a chart', () => {
  const { height, chartAreaWidth, chartAreaHeight } = getChartDimensions(343)
  expect([height, chartAreaWidth, chartAreaHeight].map(value => value.toFixed(3))).toEqual([
    '200.479',
    '289.742',
    '142.521',
  ])
  const upTo = (value: number, yAxisInterval: number) =>
    getYDomain([{ date: new Date(), value }], { yAxisInterval }).max
  // The last bound is written as a product because 0.2 * 3 is not exactly 0.6 in double precision.
  expect([upTo(127, 50), upTo(150, 50), upTo(0, 50), upTo(0.6, 0.2)]).toEqual([150, 150, 0, 0.2 * 3])
  expect(linearScale([0, 0], [100, 0])(7)).toBe(50)
  expect([isFloatEqual(0.1 + 0.2, 0.3), isFloatEqual(1, 1.0001), isFloatEqual(NaN, NaN)]).toEqual([
    true,
    false,
    false,
  ])
})

test.each([
  [150, 0.158655],
  [350, 0.5],
  [349.99, 0.49998],
  [450, 0.841345],
  [600, 0.99379],
  [0, 0.040059],
])('a score of %d is above %d of all lifters', (dots, share) => {
  expect(calculatePercentile(dots)).toBeCloseTo(share, 6)
})

test('the dial’s track', () => {
  const radians = (degrees: number) => (degrees * Math.PI) / 180
  const path = f_svg_ellipse_arc([100, 100], [96, 96], [0, radians(270)], radians(135))
  // Rounding hides the noise of sine and cosine. The start is 100 + 96 * cos(135°), which is
  // 32.12, and the end mirrors it at 167.88.
  expect(path.replace(/\d+\.\d+/g, number => Number(number).toFixed(2))).toBe(
    'M 32.12 167.88 A 96 96 135 1 1 167.88 167.88',
  )
})
