/*
 * Checks the calculations behind the dashboard's cards without drawing them: readiness scores and
 * their curve, the days and points of the bodyweight plot, and the calorie averages and bar
 * heights. The expected numbers follow from the constants in those modules, so a changed constant
 * there needs new numbers here.
 */
import { expect, test } from 'vitest'
import { getLastDays } from '#/model/dates'
import type { ProgramWeek, ReadinessScore } from '#/model/types'
import { calculateAverageCalories, calculateHeight, summarizeDay } from './nutrition/calorieDays'
import { getDaysToRead, toPoints } from './nutrition/bodyweightPoints'
import { monotoneCurve } from './readiness/monotoneCurve'
import { getLatestReadiness, getScores } from './readiness/readinessScores'

const score = (date: string, rating: number): ReadinessScore => ({
  squat: rating,
  bench: rating,
  deadlift: rating,
  day: 4,
  date: new Date(date),
})
const week = (...readinessScores: ReadinessScore[]) => ({ readinessScores }) as ProgramWeek

test.each([
  ['no session', [], 50],
  ['the best ratings', [score('2027-01-04T12:00', 5)], 88],
  ['a day skipped for fatigue', [score('2027-01-04T12:00', 0)], 38],
])('readiness after %s', (_, scores, shown) => {
  expect(getLatestReadiness(getScores({ week1: week(...scores) }))).toBe(shown)
})

test("a day's first session counts, and the days stand in order whatever order the weeks have", () => {
  const points = getScores({
    week10: week(score('2027-03-08T08:00', 5)),
    week2: week(score('2027-01-11T08:00', 1), score('2027-01-11T19:00', 5), score('2027-01-13T08:00', 3)),
    week3: {} as ProgramWeek,
  })
  // The second session of January 11 is dropped, and the March score moves last although its week
  // comes first.
  expect(points.map(point => point.score)).toEqual([14.5, 20.5, 26.5])
})

test('the curve stays flat at a peak and between equal days', () => {
  const curve = monotoneCurve([
    { x: 0, y: 0 },
    { x: 3, y: 6 },
    { x: 6, y: 6 },
    { x: 9, y: 0 },
  ])
  // The slopes are 2, 0 and -2. Both middle points touch a flat step, so their tangents are 0 and
  // their control points keep the height 6.
  expect(curve).toBe('M0 0C1 2 2 6 3 6C4 6 5 6 6 6C7 6 8 2 9 0')
})

test('thirty days are read in order, ten at a time', () => {
  const now = Date.UTC(2027, 0, 30, 12)
  const days = getDaysToRead(now)
  expect(days.map(list => list.length)).toEqual([10, 10, 10])
  expect([days[0]![0], days.flat().at(-1)]).toEqual([Date.UTC(2027, 0, 1, 12), now])
})

test("a weighing is shown in the lifter's unit, and a day without one left isn't", () => {
  const days = [
    { date: '2027-03-04', averageWeight: 0 },
    { date: '2027-03-05', averageWeight: 80 },
  ]
  expect(toPoints(days, 0)).toEqual([{ x: '3/5', y: 176, date: '2027-03-05' }])
  expect(toPoints(days, 1)[0]!.y).toBe(80)
})

test('days without food count in the average, and show as stubs', () => {
  const now = new Date(2027, 0, 10, 12).getTime()
  const food = { id: 'a', date: now, calories: 700, fats: 1, proteins: 1, carbs: 1 }
  const days = getLastDays(7, now).map((day, index) =>
    summarizeDay(day, index > 4 ? { items: [food, food] } : undefined),
  )
  expect(days.map(({ day }) => day)).toEqual(['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'])
  // Two days of 1400 spread over seven make 400.
  expect(calculateAverageCalories(days)).toBe(400)
  expect([0, 700, 1400].map(calories => calculateHeight(calories, 1400))).toEqual([(2 / 1400) * 75, 37.5, 75])
})
