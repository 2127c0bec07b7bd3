/*
 * Pins the calorie and macro targets that getCalculatedResults derives from a store state. One
 * test gives complete answers, the other leaves gaps that the stored programme has to fill.
 */
import { expect, test } from 'vitest'
import { createUserBioData, createUserNutritionData, createUserProgramData } from '#/program/detailsDefaults'
import type { ProgramDetails } from '#/program/detailsTypes'
import { createTrainingDays } from '#/program/trainingDays'
import { signUp } from '#/state/slices/signUp'
import type { RootState } from '#/state/store'
import { getCalculatedResults } from './calculatedResults'

/**
 * The birthday is counted back from now, so the age is about 30.5 whenever the test runs, half a
 * year away from the next change in whole years.
 */
const body = {
  ...createUserBioData(),
  genderIndex: 0,
  bodyweight: 80,
  goalWeight: 75,
  height: 180,
  birthday: { seconds: Date.now() / 1000 - 30.5 * 365.24 * 86_400, nanoseconds: 0 },
  lifeStress: 1,
}
const nutrition = {
  ...createUserNutritionData(),
  bodyfat: 15,
  targetRateOfChangePercent: 0.5,
  protein: 2.2,
  preferredDiet: 0,
}
const trainingDays = createTrainingDays('monday', 'tuesday', 'thursday', 'friday')

/**
 * The answers are spread last and replace whole groups: a userBioData passed in takes the place of
 * body, not of single fields in it.
 */
const state = (answers: object, userProgram?: object) =>
  ({
    signUp: {
      ...signUp(undefined, { type: 'start' }),
      userBioData: body,
      userNutritionData: nutrition,
      userProgramData: { ...createUserProgramData(), trainingDays },
      ...answers,
    },
    firestore: { data: { userProgram } },
  }) as unknown as RootState

test('the answers give the first targets', () => {
  // The figures hang together: 2627 - 3067 = -440, 80 × 2.2 = 176 of protein, and 176 × 4 + 102 ×
  // 9 + 251 × 4 = 2626, within rounding of the target.
  expect(getCalculatedResults(state({}))).toEqual({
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
  const maintain = {
    userBioData: { ...body, goalWeight: 80 },
    userNutritionData: { ...nutrition, targetRateOfChangePercent: 0 },
  }
  expect(getCalculatedResults(state(maintain))).toMatchObject({
    dailyCalorieTarget: 3067,
    weeksTillFinished: -1,
  })
})

test('what the questionnaire lacks comes from the stored answers', () => {
  const stored = {
    programDetails: { userBioData: body } as ProgramDetails,
    programDetails2: { userNutritionData: { ...nutrition, preferredDiet: 3 } },
  }
  // The missing protein lets the stored diet 3 win over the answered 0: at the same calories fats
  // rise from 102 to 191 and carbs fall from 251 to 51.
  const lacking = { userBioData: createUserBioData(), userNutritionData: { ...nutrition, protein: null } }
  expect(getCalculatedResults(state(lacking, stored))).toMatchObject({
    dailyCalorieTarget: 2627,
    gramsFats: 191,
    gramsCarbs: 51,
  })
  // With nothing stored to fill the gaps, the target is NaN and nothing is thrown.
  expect(getCalculatedResults(state(lacking))).toMatchObject({ dailyCalorieTarget: NaN })
})
