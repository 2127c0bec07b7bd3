import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { signUpLifter } from '#/state/testing'
import { getFoodLogByDate } from './foodLog'

test('a local day is read with its foods', async () => {
  const home = `users/${await signUpLifter()}`
  const evening = new Date(2026, 2, 4, 23, 30).getTime()
  const food = { date: evening, calories: 250, fats: 5, proteins: 30, carbs: 20 }
  await adminDb.write([
    { path: `${home}/foodlog/2026-03-04`, set: { date: '2026-03-04', fasting: false } },
    { path: `${home}/foodlog/2026-03-04/fooditems/rice`, set: food },
  ])
  expect(await getFoodLogByDate(evening)).toEqual({
    date: '2026-03-04',
    fasting: false,
    items: [{ ...food, id: 'rice' }],
  })
  expect(await getFoodLogByDate(evening + 3_600_000)).toEqual({ items: [] })
})
