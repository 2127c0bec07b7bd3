import { expect, test } from 'vitest'
import { DAY } from '#/model/dates'
import { adminDb } from '../../../backend/testing/admin'
import type { ProgramDetails } from '#/model/detailsTypes'
import { convertLbsToKg } from '#/model/units'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import type { UserProfile } from '#/state/profileTypes'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { startProgram } from '../testing'
import {
  addWeightLogItem,
  deleteWeightLogItem,
  getAllWeightLogEntries,
  getWeightLogByDateBatched,
  updateWeightLogItem,
  type WeightHistory,
} from './weightLog'

const EVENING = new Date(2026, 2, 4, 20, 5).getTime()
const add = (date: number, weight: number) =>
  Store.dispatch(addWeightLogItem({ date, weight, weightUnit: '0' }))

async function readHistory() {
  let history: WeightHistory = {}
  await getAllWeightLogEntries(days => (history = { ...history, ...days }))
  return Object.values(history).flat()
}

test("weighings are filed under their local day, with the day's average", async () => {
  const home = `users/${await signUpLifter()}`
  await disableNetwork(db)
  expect(await add(EVENING, 80)).toBe(true)
  await enableNetwork(db)
  await add(EVENING + 60_000, 82)
  await expect
    .poll(() => adminDb.get(`${home}/weightlog/2026-03-04`))
    .toEqual({ date: '2026-03-04', averageWeight: 81, weightUnit: '0' })
  expect(await adminDb.list(`${home}/weightlog/2026-03-04/entries`)).toHaveLength(2)
  const days = await getWeightLogByDateBatched([EVENING - DAY, EVENING])
  expect(days.map(({ averageWeight }) => averageWeight)).toEqual([81])
})

test('the average follows corrections, and a day stays without weighings', async () => {
  const home = `users/${await signUpLifter()}`
  await add(EVENING, 80)
  await add(EVENING + 1, 82)
  const [first, second] = (await readHistory()).sort((a, b) => a.weight - b.weight)
  const average = () =>
    adminDb.get(`${home}/weightlog/2026-03-04`).then(day => (day as { averageWeight: number }).averageWeight)

  expect(await Store.dispatch(updateWeightLogItem(first!, 90))).toBe(true)
  await expect.poll(average).toBe(86)
  await Store.dispatch(deleteWeightLogItem(second!))
  await expect.poll(average).toBe(90)
  await Store.dispatch(deleteWeightLogItem(first!))
  await expect.poll(average).toBe(0)
})

test("the newest weighing is the lifter's bodyweight, also once it is corrected or deleted", async () => {
  const home = await startProgram()
  const stored = async () => {
    const { bodyweight } = (await adminDb.get(home)) as UserProfile
    const { userBioData } = (await adminDb.get(`${home}/program/programDetails`)) as unknown as ProgramDetails
    return [bodyweight?.value, bodyweight?.units, Math.round(userBioData.bodyweight!)]
  }
  await add(EVENING, convertLbsToKg(180))
  await expect.poll(stored).toEqual([180, 'lb', 82])
  await add(EVENING - 3 * DAY, 90)
  await add(EVENING + 60_000, convertLbsToKg(810))
  await expect.poll(stored).toEqual([810, 'lb', 367])
  const mistyped = (await readHistory()).find(({ weight }) => weight > 300)!
  await Store.dispatch(updateWeightLogItem(mistyped, convertLbsToKg(181)))
  await expect.poll(stored).toEqual([181, 'lb', 82])
  await Store.dispatch(deleteWeightLogItem(mistyped))
  await expect.poll(stored).toEqual([180, 'lb', 82])
})

test.each([
  { newer: 'here', minutes: -1, value: 80 },
  { newer: 'on another device', minutes: 1, value: 84 },
])(
  'of weighings on two devices, one of them offline, the newer one counts: $newer',
  async ({ minutes, value }) => {
    const home = await startProgram()
    await disableNetwork(db)
    await Store.dispatch(addWeightLogItem({ date: EVENING, weight: 80, weightUnit: '1' }))
    const other = { date: EVENING + minutes * 60_000, weight: 84 }
    const day = `${home}/weightlog/2026-03-04`
    await adminDb.write([
      { path: `${day}/entries/other`, set: { ...other, weightUnit: 1 } },
      { path: day, set: { date: '2026-03-04', averageWeight: 84, weightUnit: 1 } },
      { path: home, merge: { bodyweight: { value: 84, units: 'kg' }, lastWeighing: other } },
    ])
    await enableNetwork(db)
    await expect
      .poll(() => adminDb.get(day))
      .toEqual({ date: '2026-03-04', averageWeight: 82, weightUnit: '1' })
    await expect.poll(() => adminDb.get(home)).toMatchObject({ bodyweight: { value, units: 'kg' } })
    const details = () => adminDb.get(`${home}/program/programDetails`)
    await expect.poll(details).toMatchObject({ userBioData: { bodyweight: value } })
  },
)

test('the history comes newest day first', async () => {
  const home = `users/${await signUpLifter()}`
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
  await getAllWeightLogEntries(history => found.push(...Object.keys(history)))
  expect(found).toEqual(days.map(({ date }) => date))
})
