import { expect, test } from 'vitest'
import { DAY } from '#/model/dates'
import { adminDb } from '../../../backend/testing/admin'
import { arrival, startProgram } from '#/program/testing'
import { addWeightLogItem } from '#/program/weight/weightLog'
import { Store } from '#/state/store'
import { showHook } from '#/state/testingHooks'
import { useCheckin } from './useCheckin'

const open = () => showHook(() => useCheckin({ isOffDay: false, onStarted: () => {}, onFault: () => {} }))

/** Begins the session, or begins it again, with the bodyweight that stands there or with another one. */
async function checkIn(expected: string, typed?: string) {
  const shown = open()
  const field = () => shown.current!.answers.userBodyweight
  await expect.poll(field).toBe(expected)
  if (typed) shown.current!.answer({ userBodyweight: typed })
  await expect.poll(field).toBe(typed ?? expected)
  await shown.current!.submit()
}

test('a bodyweight of today fills the field, and is logged again only when the lifter changes it', async () => {
  const home = await startProgram('pyrrel')
  const weighings = async () => {
    await arrival()
    const days = await adminDb.list(`${home}/weightlog`)
    const entries = await Promise.all(days.map(({ id }) => adminDb.list(`${home}/weightlog/${id}/entries`)))
    return entries.flat().map(({ fields }) => fields.weight)
  }
  const weigh = (weight: number, date: number) =>
    Store.dispatch(addWeightLogItem({ date, weight, weightUnit: 1 }))

  await weigh(80, Date.now() - 2 * DAY)
  await checkIn('80')
  expect(await weighings()).toEqual([80, 80])
  await weigh(82, Date.now())
  await checkIn('82')
  await checkIn('82')
  expect(await weighings()).toHaveLength(3)
  await checkIn('82', '81.5')
  await checkIn('81.5')
  expect((await weighings()).sort()).toEqual([80, 80, 81.5, 82])
})
