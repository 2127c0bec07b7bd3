/*
 * Runs the two backup operations through the store and reads the results with the admin client. A
 * backup goes into a new snapshot with its nested collections, while the program copies go to
 * fixed paths that a later run writes again.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { Store } from '#/state/store'
import { backupUserCollection, copyProgramElements } from './backups'
import { startProgram } from '../testing'

test('a backup holds everything, however much there is', async () => {
  const home = await startProgram()
  // 60 days are more than the 50 whose foods are read at once, so a second group is needed. In the
  // order of ids day59 falls into that group, which is why its foods are compared below.
  const days = Array.from({ length: 60 }, (_, day) => `${home}/foodlog/day${day}`)
  await adminDb.write([
    ...days.flatMap(path => [
      { path, set: { calories: 2500 } },
      ...Array.from({ length: 10 }, (_, food) => ({ path: `${path}/fooditems/${food}`, set: { food } })),
    ]),
    { path: `${home}/weightlog/day1`, set: { weight: 90 } },
  ])
  expect(await Store.dispatch(backupUserCollection())).toBe(true)

  const snapshots = await adminDb.list(`${home}/backupSnapshots`)
  expect(snapshots).toMatchObject([{ fields: { timestamp: expect.any(Date) } }])
  const backup = `${home}/backupSnapshots/${snapshots[0]!.id}`
  expect(await adminDb.list(`${backup}/foodlog`)).toHaveLength(60)
  expect(await adminDb.list(`${backup}/foodlog/day59/fooditems`)).toEqual(
    await adminDb.list(`${days[59]}/fooditems`),
  )
  expect(await adminDb.get(`${backup}/programDays/week2_2`)).toEqual(
    await adminDb.get(`${home}/programDays/week2_2`),
  )
  // This day has no entries below it and is copied all the same.
  expect(await adminDb.list(`${backup}/weightlog`)).toHaveLength(1)
})

test('copies of the program replace those of the same days and keep the others', async () => {
  const home = await startProgram()
  await Store.dispatch(copyProgramElements())
  // Changed between the two runs: the second copy overwrites week1_1, but finds no week1_2 to
  // write and removes nothing, so the earlier copy of that day stays "pending".
  await adminDb.write([
    { path: `${home}/programDays/week1_1`, merge: { status: 'complete' } },
    { path: `${home}/programDays/week1_2`, delete: true },
  ])
  await Store.dispatch(copyProgramElements())
  const copies = await adminDb.list(`${home}/programDays-copy`)
  expect(copies.map(({ id, fields }) => [id, fields.status])).toEqual([
    ['week1_1', 'complete'],
    ['week1_2', 'pending'],
    ['week2_1', 'pending'],
    ['week2_2', 'pending'],
  ])
})
