import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { submitModifiedData } from '../making/programChanges'
import { startProgram } from '../testing'
import { updateBioData, updateNutritionData, updateProgramData } from '#/state/slices/signUp'
import { Store } from '#/state/store'
import { storeModifiedTargets } from './modifiedTargets'
import { userBioData, userNutritionData, userProgramData } from './testing'

test('targets are stored with a record of what was before, and never while an answer is missing', async () => {
  const home = await startProgram()
  const before = await adminDb.get(`${home}/program/programDetails`)
  Store.dispatch(updateBioData({ ...userBioData, height: null }))
  Store.dispatch(updateNutritionData(userNutritionData))
  Store.dispatch(updateProgramData(userProgramData))
  expect(Store.dispatch(storeModifiedTargets())).toBe(false)
  expect(Store.getState().signUp.userNutritionData.dailyCalorieTarget).toBeNull()

  Store.dispatch(updateBioData({ height: 180 }))
  expect(Store.dispatch(storeModifiedTargets())).toBe(true)
  expect(await Store.dispatch(submitModifiedData())).toBe(true)
  await expect
    .poll(() => adminDb.get(`${home}/program/programDetails2`))
    .toMatchObject({
      userNutritionData: { dailyCalorieTarget: 2627, gramsProtein: 176, gramsFats: 102, gramsCarbs: 251 },
    })
  expect(await adminDb.list(`${home}/historicalUserData`)).toMatchObject([
    { fields: { avgCalories: 0, snapShot: { userBioData: before?.userBioData } } },
  ])
})
