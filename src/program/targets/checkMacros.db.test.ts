/*
 * Runs checkMacros against a real database, where the lifter's days are written by admin, and
 * reads the outcome from the store. The steps build on each other: each adds to what the earlier
 * ones stored, so their order matters.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { DAY, getLastNDays } from '#/model/dates'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { checkMacros } from './checkMacros'

test('targets can be worked out anew after six logged days with a weighing, a week after the last time', async () => {
  const home = `users/${await signUpLifter()}`
  const days = getLastNDays(14)
  // The day's record and its food can be given different calories, to tell which of the two an
  // average follows.
  const log = (day: number, totalCalories: number, calories = totalCalories) => {
    const path = `${home}/foodlog/${days[day]}`
    return adminDb.write([
      { path, set: { date: days[day]!, totalCalories } },
      { path: `${path}/fooditems/pasta`, set: { calories } },
    ])
  }
  const weigh = (day: number, averageWeight: number) =>
    adminDb.write([{ path: `${home}/weightlog/${days[day]}`, set: { date: days[day]!, averageWeight } }])
  const fineTune = (daysAgo: number) => {
    const lastFineTuneMacros = Date.now() - daysAgo * DAY
    const path = `${home}/program/programDetails2`
    return adminDb.write([{ path, set: { userNutritionData: { lastFineTuneMacros } } }])
  }
  const check = async () => {
    await Store.dispatch(checkMacros())
    return Store.getState().macros.data!
  }

  await Promise.all([2000, 0, 2500, 2500, 2500, 2500].map((calories, day) => log(day, calories)))
  // The weighing of 0 has to be dropped: counted, it would halve the week's average of 80.
  await Promise.all([weigh(1, 80), weigh(7, 0), weigh(10, 81)])
  const before = await check()
  expect(before).toMatchObject({ canUpdateMacros: false, avgWeightBefore: 81 })
  // The day of 0 calories isn't counted as logged but still divides the average: 12000 / 6 is
  // 2000. Five logged days are one too few.
  expect(before.weeksAvgs).toMatchObject({ avgCalories: 2000, totalDaysLogged: 5, avgWeight: 80 })

  await log(7, 2600, 1300) // counted twice
  const deleted = { date: days[6]!, totalCalories: 300 } // its food was, too
  await adminDb.write([{ path: `${home}/foodlog/${days[6]}`, set: deleted }])
  const due = await check()
  expect(due.canUpdateMacros).toBe(true)
  // Now the foods count, not the records: day 7 gives 1300 instead of 2600, and day 6 gives 0
  // instead of 300 yet still divides, so 13300 / 8 rounds to 1663.
  expect(due.weeksAvgs.avgCalories).toBe(Math.round((2000 + 4 * 2500 + 1300) / 8))
  await fineTune(6)
  expect((await check()).canUpdateMacros).toBe(false)
  await fineTune(7)
  expect((await check()).canUpdateMacros).toBe(true)
})
