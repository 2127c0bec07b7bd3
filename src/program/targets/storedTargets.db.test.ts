/*
 * Saves new targets in two ways and reads the result back through `adminDb`. Both tests start a
 * new lifter's program, fill the store, dispatch the saving thunk and compare the stored
 * documents. The values from before the save are read or fixed first, because the historical
 * record is checked against them.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { submitModifiedData } from '../making/programChanges'
import { startProgram } from '../testing'
import { updateMacros } from '#/state/slices/macros'
import { updateBioData, updateNutritionData, updateProgramData } from '#/state/slices/signUp'
import { Store } from '#/state/store'
import { getFineTunedTargets } from './fineTunedTargets'
import { storeTargetsAndExpenditure } from './modifiedTargets'
import { userBioData, userNutritionData, userProgramData } from './testing'
import { saveFineTunedTargets } from './updatedMacros'

test('targets are stored with a record of what was before', async () => {
  const home = await startProgram()
  const before = await adminDb.get(`${home}/program/programDetails`)
  Store.dispatch(updateBioData(userBioData))
  Store.dispatch(updateNutritionData(userNutritionData))
  Store.dispatch(updateProgramData(userProgramData))
  Store.dispatch(storeTargetsAndExpenditure())
  expect(await Store.dispatch(submitModifiedData())).toBe(true)
  // The standard diet's split in the target rules gives the same grams: 704, 918 and 1004 kcal are
  // 176, 102 and 251 g. The poll allows for a write that reaches the server late.
  await expect
    .poll(() => adminDb.get(`${home}/program/programDetails2`))
    .toMatchObject({
      userNutritionData: { dailyCalorieTarget: 2627, gramsProtein: 176, gramsFats: 102, gramsCarbs: 251 },
    })
  expect(await adminDb.list(`${home}/historicalUserData`)).toMatchObject([
    { fields: { avgCalories: 0, snapShot: { userBioData: before?.userBioData } } },
  ])
})

test("fine-tuned targets are stored with the week's weight, and can't be adjusted again at once", async () => {
  const home = await startProgram()
  const body = {
    birthday: new Date('1990-06-15'),
    bodyweight: 80,
    goalWeight: 75,
    height: 180,
    genderIndex: 0,
  }
  await adminDb.write([
    { path: `${home}/program/programDetails`, merge: { userBioData: body } },
    {
      path: `${home}/program/programDetails2`,
      set: { userNutritionData: { ...userNutritionData, targetRateOfChange: 0.4, currentTdee: 2800 } },
    },
  ])
  const weeksAvgs = {
    ...{ avgCalories: 2400, avgCarbs: 250, avgFats: 80, avgProteins: 170, totalDaysLogged: 7 },
    avgWeight: 79.74,
  }
  Store.dispatch(updateMacros({ canUpdateMacros: true, weeksAvgs, avgWeightBefore: 80 }))
  // The selector can give nothing, so this waits for a result with the week's weight. The `!`
  // below relies on it.
  await expect.poll(() => getFineTunedTargets(Store.getState())?.avgWeight).toBe(79.74)
  const results = getFineTunedTargets(Store.getState())!

  expect(await Store.dispatch(saveFineTunedTargets(results))).toBe(true)
  // The thunk clears the flag itself once the answers are stored, without waiting for the check
  // that it starts afterwards.
  expect(Store.getState().macros.data?.canUpdateMacros).toBe(false)
  // The rate of 0.4 survives because the stored nutrition answers are spread before the new
  // targets.
  await expect
    .poll(() => adminDb.get(`${home}/program/programDetails2`))
    .toMatchObject({
      userNutritionData: { ...results.targets, currentTdee: results.currentTdee, targetRateOfChange: 0.4 },
    })
  // 79.74 is rounded to one decimal, and the profile and the body answers must agree on it.
  expect(await adminDb.get(home)).toMatchObject({ bodyweight: { value: 79.7, units: 'kg' } })
  expect(await adminDb.get(`${home}/program/programDetails`)).toMatchObject({
    userBioData: { ...body, bodyweight: 79.7 },
  })
  // The old expenditure of 2800 is recorded because `rememberTargets` runs before the new answers
  // enter the store.
  expect(await adminDb.list(`${home}/historicalUserData`)).toMatchObject([
    { fields: { avgCalories: 2400, snapShot: { userNutritionData: { currentTdee: 2800 } } } },
  ])
})
