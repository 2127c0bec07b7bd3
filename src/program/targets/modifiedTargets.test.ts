/*
 * Checks that getModifiedTargets starts from the learned expenditure where there is one, and that
 * grams set by hand shift it.
 */
import { expect, test } from 'vitest'
import { getTdee } from './calculatedResults'
import { getModifiedTargets } from './modifiedTargets'
import { answered, userNutritionData } from './testing'

test('changed answers keep the expenditure that was learned', () => {
  expect(getModifiedTargets(answered())).toMatchObject({ currentTdee: 3067, dailyCalorieTarget: 2627 })
  const learned = answered({ userNutritionData: { ...userNutritionData, currentTdee: 2800 } })
  expect(getTdee(learned)).toMatchObject({ initialTdee: 3067, currentTdee: 2800 }) // what the question on the rate shows
  // The daily gap stays at 440 for 0.4 kg a week, so the target is 2800 - 440 = 2360.
  expect(getModifiedTargets(learned)).toMatchObject({
    initialTdee: 3067,
    currentTdee: 2800,
    dailyCalorieTarget: 2360,
    weightChangePerWeek: 0.4,
  })
})

test('grams that the lifter sets themselves move their expenditure with them', () => {
  const manual = { gramsFats: 70, gramsCarbs: 250, gramsProtein: 180 }
  // The grams come to 630 + 1000 + 720 = 2350 calories. The computed gap of -440 is kept, which
  // puts the expenditure at 2350 + 440 = 2790.
  expect(getModifiedTargets(answered(), manual)).toMatchObject({
    ...manual,
    dailyCalorieTarget: 2350,
    currentTdee: 2790,
    differenceBetweenTdeeAndDailyTarget: -440,
  })
})
