/*
 * Runs getCalculatedResults on whole sets of answers, first complete ones and then ones with gaps,
 * to pin both the figures and where each answer is read from.
 */
import { expect, test } from 'vitest'
import { createUserBioData } from '#/model/detailsDefaults'
import { getCalculatedResults } from './calculatedResults'
import { answered, userBioData, userNutritionData } from './testing'

test('the answers give the first targets', () => {
  expect(getCalculatedResults(answered())).toEqual({
    initialBmr: 1799,
    rawTdee: 2788,
    initialTdee: 3067,
    currentTdee: 3067,
    dailyCalorieTarget: 2627,
    differenceBetweenTdeeAndDailyTarget: -440,
    gramsProtein: 176,
    gramsFats: 102,
    gramsCarbs: 251,
    weeksTillFinished: 13,
  })
  // With the goal at the present weight and a rate of 0, the target equals the expenditure, and -1
  // weeks says that there is no finish to count down to.
  const maintain = answered({
    userBioData: { ...userBioData, goalWeight: 80 },
    userNutritionData: { ...userNutritionData, targetRateOfChangePercent: 0 },
  })
  expect(getCalculatedResults(maintain)).toMatchObject({ dailyCalorieTarget: 3067, weeksTillFinished: -1 })
})

test('what the questionnaire lacks comes from the stored answers', () => {
  const stored = {
    programDetails: { userBioData },
    programDetails2: { userNutritionData: { ...userNutritionData, preferredDiet: 3 } },
  }
  // A null protein makes the preferred diet come from the stored answers too, so the stored diet 3
  // moves calories from carbs to fats while the total stays 2627.
  const lacking = {
    userBioData: createUserBioData(),
    userNutritionData: { ...userNutritionData, protein: null },
  }
  expect(getCalculatedResults(answered(lacking, stored))).toMatchObject({
    dailyCalorieTarget: 2627,
    gramsFats: 191,
    gramsCarbs: 51,
  })
  // With nothing stored either, the missing weight runs through as NaN.
  expect(getCalculatedResults(answered(lacking))).toMatchObject({ dailyCalorieTarget: NaN })
})
