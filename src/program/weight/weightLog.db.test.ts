import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { addWeightLogItem, getWeightLogByDateBatched } from './weightLog'

test("weighings are filed under their local day, with the day's average", async () => {
  const home = `users/${await signUpLifter()}`
  const evening = new Date(2026, 2, 4, 20, 5).getTime()
  await disableNetwork(db)
  expect(await Store.dispatch(addWeightLogItem({ date: evening, weight: 80, weightUnit: '1' }))).toBe(true)
  await enableNetwork(db)
  await Store.dispatch(addWeightLogItem({ date: evening + 60_000, weight: 82, weightUnit: '0' }))
  await expect
    .poll(() => adminDb.get(`${home}/weightlog/2026-03-04`))
    .toEqual({ date: '2026-03-04', averageWeight: 81, weightUnit: '0' })
  expect(await adminDb.list(`${home}/weightlog/2026-03-04/entries`)).toHaveLength(2)
  const days = await getWeightLogByDateBatched([evening - 86_400_000, evening])
  expect(days.map(({ averageWeight }) => averageWeight)).toEqual([81])
})
