/*
 * Runs the weight log against a real database: the app's client writes through the store's
 * operations, while `adminDb` looks at the server's side or plays another device. Each test signs
 * up a lifter of its own, so the shared date doesn't mix their weighings. Server values are
 * polled, because they may arrive after an operation has resolved.
 */
import { expect, test } from 'vitest'
import { DAY } from '#/model/dates'
import { adminDb } from '../../../backend/testing/admin'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import {
  addWeightLogItem,
  deleteWeightLogItem,
  getAllWeightLogEntries,
  getWeightLogByDateBatched,
  updateWeightLogItem,
  type WeightHistory,
} from './weightLog'

/**
 * Months count from 0, so this is 4 March 2026, 20:05 local time; a minute later is still the same
 * day.
 */
const EVENING = new Date(2026, 2, 4, 20, 5).getTime()
const add = (date: number, weight: number) =>
  Store.dispatch(addWeightLogItem({ date, weight, weightUnit: '0' }))

/**
 * The callback gets the days from the device and then again from the server. Merging by day lets
 * the second reading replace the first, so no weighing is counted twice.
 */
async function readHistory() {
  let history: WeightHistory = {}
  await getAllWeightLogEntries(days => (history = { ...history, ...days }))
  return Object.values(history).flat()
}

test("weighings are filed under their local day with the day's average, also without a connection", async () => {
  const home = `users/${await signUpLifter()}`
  expect(await add(EVENING, 80)).toBe(true)
  await disableNetwork(db)
  expect(await add(EVENING + 60_000, 82)).toBe(true)
  // Asked while offline, so the answer comes from the device: (80 + 82) / 2 = 81. The day before
  // has no document and is left out.
  const known = await getWeightLogByDateBatched([EVENING - DAY, EVENING])
  const day = { date: '2026-03-04', averageWeight: 81, weightUnit: '0' }
  expect(known).toEqual([day])
  await enableNetwork(db)
  await expect.poll(() => adminDb.get(`${home}/weightlog/2026-03-04`)).toEqual(day)
  expect(await adminDb.list(`${home}/weightlog/2026-03-04/entries`)).toHaveLength(2)
})

test('the average follows corrections, and a day stays without weighings', async () => {
  const home = `users/${await signUpLifter()}`
  await add(EVENING, 80)
  await add(EVENING + 1, 82)
  // Sorted by weight, so that `first` is the 80 and `second` the 82 whatever order the entries
  // come in.
  const [first, second] = (await readHistory()).sort((a, b) => a.weight - b.weight)
  const average = async () => (await adminDb.get(`${home}/weightlog/2026-03-04`))?.averageWeight

  await Store.dispatch(deleteWeightLogItem(second!))
  await expect.poll(average).toBe(80)
  expect(await Store.dispatch(updateWeightLogItem(first!, 90))).toBe(true)
  await expect.poll(average).toBe(90)
  // With the last entry gone the day document remains, and its average is 0 rather than a division
  // by zero.
  await Store.dispatch(deleteWeightLogItem(first!))
  await expect.poll(average).toBe(0)
})

test('weighings of two devices count together, also when one of them was offline', async () => {
  const home = `users/${await signUpLifter()}`
  const day = `${home}/weightlog/2026-03-04`
  await disableNetwork(db)
  await add(EVENING, 80)
  // Written on the server while the client is offline, so the device's own average is still 80 and
  // the server's is 84. Only a reading after the reconnection sees both entries: (80 + 84) / 2 =
  // 82. The unit ends as '0' because the client's queued write arrives later.
  await adminDb.write([
    { path: `${day}/entries/other`, set: { date: EVENING - 60_000, weight: 84, weightUnit: 1 } },
    { path: day, set: { date: '2026-03-04', averageWeight: 84, weightUnit: 1 } },
  ])
  await enableNetwork(db)
  await expect
    .poll(() => adminDb.get(day))
    .toEqual({ date: '2026-03-04', averageWeight: 82, weightUnit: '0' })
})

test('the history comes newest day first', async () => {
  const home = `users/${await signUpLifter()}`
  // Runs from 28 down to 9 April and then from 28 down to 9 March, newest first. Forty days need
  // four batches of at most 12, so the order must also hold across batches.
  const days = Array.from({ length: 40 }, (_, index) => ({
    date: `2026-${index < 20 ? '04' : '03'}-${String(28 - (index % 20)).padStart(2, '0')}`,
    weight: index,
  }))
  await adminDb.write(
    days.flatMap(({ date, weight }) => [
      { path: `${home}/weightlog/${date}`, set: { date, averageWeight: weight } },
      { path: `${home}/weightlog/${date}/entries/one`, set: { date: weight, weight, weightUnit: 0 } },
    ]),
  )
  const found: string[] = []
  // These days were written on the server only, so the device's pass adds none and each day is
  // expected once.
  await getAllWeightLogEntries(history => found.push(...Object.keys(history)))
  expect(found).toEqual(days.map(({ date }) => date))
})
