/*
 * Pins the four formulas one by one and then their mean, so that a wrong constant shows up in the
 * formula it belongs to. The birthday route is checked against the same body.
 */
import { expect, test } from 'vitest'
import { DAY } from '#/model/dates'
import {
  getAragonBMR,
  getAvgBMR,
  getKatchMcArdleBMR,
  getMifflinStJeorBMR,
  getRevisedHarrisBenedictBMR,
  reCalculateBMR,
} from './bmr'

type Body = Parameters<typeof getAvgBMR>
/**
 * A body fat of 0 in the second body makes the lean mass come from weight and height; the third
 * takes the female figures.
 */
const bodies: { body: Body; formulas: number[]; mean: number }[] = [
  { body: [0, 80, 180, 30, 0.15], formulas: [1854, 1839, 1720, 1782], mean: 1799 },
  { body: [0, 80, 180, 30, 0], formulas: [1854, 1657, 1508, 1782], mean: 1700 },
  { body: [1, 60, 165, 28, 0.25], formulas: [1392, 1342, 1139, 1332], mean: 1301 },
]

test.each(bodies)('the basal rate is the mean of four formulas: $mean', ({ body, formulas, mean }) => {
  const [gender, weight, height, age] = body
  expect([
    getRevisedHarrisBenedictBMR(gender, weight, height, age),
    getKatchMcArdleBMR(...body),
    getAragonBMR(...body),
    getMifflinStJeorBMR(gender, weight, height, age),
  ]).toEqual(formulas)
  expect(getAvgBMR(...body)).toEqual({ bmrAvg: mean })
})

test('the age comes from the birthday, and without one only the formulas count that need none', () => {
  // Half a year past 30 keeps the whole years at 30, however long the test runs.
  const birthday = Date.now() - 30.5 * 365.24 * DAY
  expect(reCalculateBMR(0, 80, 180, birthday, 0.15)).toEqual({ bmrAvg: 1799 })
  expect(reCalculateBMR(0, 80, 180, new Date(birthday).toISOString(), 0.15)).toEqual({ bmrAvg: 1799 })
  // Without an age, (1839 + 1720) / 2 is 1779.5, which rounds to 1780.
  expect(reCalculateBMR(0, 80, 180, null, 0.15)).toEqual({ bmrAvg: 1780 })
})
