/*
 * Checks that the food log keeps each day's totals in step with its foods, and what counts as a
 * fasting day. The tests dispatch the log's operations for one fixed evening, then read the day
 * through the app or with the admin client. Some foods are written directly with the admin client,
 * which gives the app data that its own operations have not counted. Reads of the server poll,
 * since a finished dispatch doesn't mean that it has the change.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import {
  addFoodLogItems,
  deleteFoodLogItem,
  getFoodLogByDate,
  setFastingDay,
  updateFoodLogItem,
} from './foodLog'
import { measureFood } from './servings'
import { useFoodLogDay } from './useFoodLogDay'

/**
 * Everything but name and calories is fixed, so the totals also tell how many foods were counted:
 * two make 4 of fat, 20 of protein and 60 of carbs.
 */
const createFood = (name: string, calories: number) =>
  measureFood({
    name,
    tagId: name,
    tagName: name,
    servingUnit: 'cup',
    servingQty: '1',
    servingWeightGrams: 100,
    calories,
    fats: 2,
    proteins: 10,
    carbs: 30,
  })

/**
 * Months count from 0, so this is 4 March, half an hour before local midnight. West of Greenwich
 * it is already 5 March in UTC, which would show a day taken from the wrong clock.
 */
const evening = new Date(2026, 2, 4, 23, 30).getTime()
/**
 * Reduces each food to a text like `Rice 260` and sorts them, so that neither ids nor order matter
 * to the comparison.
 */
const readDay = async () => {
  const { items = [], ...day } = (await getFoodLogByDate(evening))!
  return { ...day, items: items.map(({ name, calories }) => `${name} ${calories}`).sort() }
}

test('a day’s totals follow its foods through all changes, also without a connection', async () => {
  const home = `users/${await signUpLifter()}`
  // A day without a log still gives an answer, with no foods and no totals.
  expect(await readDay()).toEqual({ items: [] })
  await Store.dispatch(setFastingDay(evening, true))
  expect(await readDay()).toEqual({ fasting: true, items: [] })

  await disableNetwork(db)
  const foods = [createFood('Rice', 200), createFood('Eggs', 150), createFood('Oats', 300)]
  expect(await Store.dispatch(addFoodLogItems(foods, evening))).toBe(true)
  const { items } = (await getFoodLogByDate(evening))!
  expect(items.map(({ name }) => name)).toEqual(['Rice', 'Eggs', 'Oats'])
  const [rice, eggs] = ['Rice', 'Eggs'].map(wanted => items.find(({ name }) => name === wanted)!)
  expect(rice!.servingMeasurements).toEqual([{ servingWeight: 100, measure: 'cup', seq: 1, qty: 1 }])
  // All at once, and the second deletion by a double tap.
  await Promise.all([
    Store.dispatch(updateFoodLogItem({ ...rice!, calories: 250 })),
    Store.dispatch(updateFoodLogItem({ ...rice!, calories: 260, date: evening - 3_600_000 })),
    Store.dispatch(deleteFoodLogItem(eggs!)),
    Store.dispatch(deleteFoodLogItem(eggs!)),
  ])
  // The foods start at 650 calories. Rice goes from 200 to 260, as the later change wins over the
  // 250, and the eggs take 150 away once: 650 + 60 - 150 = 560. Counting the second deletion as
  // well would give 410.
  const totals = { totalCalories: 560, totalFats: 4, totalProteins: 20, totalCarbs: 60 }
  // The day was declared for fasting above; the foods added since have ended that. The rice's new
  // time is an hour earlier, still on the same day.
  const day = { date: '2026-03-04', fasting: false, ...totals }
  expect(await readDay()).toMatchObject({ ...day, items: ['Oats 300', 'Rice 260'] })
  await enableNetwork(db)
  await expect.poll(() => adminDb.get(`${home}/foodlog/2026-03-04`)).toEqual(day)
  expect(await adminDb.list(`${home}/foodlog/2026-03-04/fooditems`)).toHaveLength(2)
})

const log = (time: number, ...calories: number[]) =>
  Store.dispatch(
    addFoodLogItems(
      calories.map(amount => createFood('Rice', amount)),
      time,
    ),
  )

test('a food belongs to the local day on which it was eaten', async () => {
  const home = `users/${await signUpLifter()}`
  await log(evening, 500)
  await log(evening, 100, 200, 300)
  // Forty minutes later it is ten past midnight, so the 50 must open a day of their own and leave
  // the 1100 alone.
  await log(evening + 40 * 60_000, 50)
  const totals = async () =>
    (await adminDb.list(`${home}/foodlog`)).map(({ id, fields }) => [id, fields.totalCalories])
  await expect.poll(totals).toEqual([
    ['2026-03-04', 1100],
    ['2026-03-05', 50],
  ])
})

test('a fast leaves the totals alone, and foods of every form leave them when they are deleted', async () => {
  const home = `users/${await signUpLifter()}`
  const day = `${home}/foodlog/2026-03-04`
  await log(evening, 500)
  // Switched on and off again, with the 500 calories already logged: neither step may touch the
  // totals.
  for (const fasting of [true, false]) await Store.dispatch(setFastingDay(evening, fasting))
  // As the first versions have stored them.
  const stored = { date: evening, name: 'Oats', fats: 0, proteins: 0, carbs: 0 }
  // These two bypass the log's operations, so the day's total is still 500 while three foods are
  // stored.
  await adminDb.write([
    { path: `${day}/fooditems/text`, set: { ...stored, calories: '250' } },
    { path: `${day}/fooditems/negative`, set: { ...stored, calories: -40 } },
  ])
  const { items } = (await getFoodLogByDate(evening))!
  // Foods stored without measurements come back with an empty list, not with undefined.
  expect(items.map(({ servingMeasurements }) => servingMeasurements?.length)).toEqual([1, 0, 0])
  // The logged food stays. The text '250' is taken off as a number and -40 as 40, so 500 - 250 -
  // 40 leaves 210.
  for (const item of items.slice(1)) await Store.dispatch(deleteFoodLogItem(item))
  await expect.poll(() => adminDb.get(day)).toMatchObject({ totalCalories: 210, fasting: false })
})

test('water breaks no fast, food does', async () => {
  const home = `users/${await signUpLifter()}`
  // A food without calories stands for the water here.
  await log(evening, 0)
  await Store.dispatch(setFastingDay(evening, true))
  const day = showHook(() => useFoodLogDay(evening))
  await expect.poll(() => day.current).toMatchObject({ fasting: true, items: [{ calories: 0 }] })
  // Logged before, and unknown to the device on which the day was declared for fasting.
  const rice = { date: evening, name: 'Rice', calories: 200, fats: 0, proteins: 0, carbs: 0 }
  // Only the food is written, not the day, so the hook has to conclude from its 200 calories that
  // the fast is broken.
  await adminDb.write([{ path: `${home}/foodlog/2026-03-04/fooditems/rice`, set: rice }])
  await expect.poll(() => day.current?.fasting).toBe(false)
})
