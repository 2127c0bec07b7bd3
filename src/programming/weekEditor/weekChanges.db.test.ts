import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { getSlotKey } from '#/engine/dayEntries'
import type { ProgramDay } from '#/model/types'
import { getProgramDays } from '#/program/documents/listeners'
import { arrival, startProgram } from '#/program/testing'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { addExerciseToDay, deleteExerciseHelper, saveEditedWeek } from './weekChanges'

test('a week is arranged without connection, its block follows, and no other block does', async () => {
  const home = await startProgram()
  const read = async (id: string) => (await adminDb.get(`${home}/programDays/${id}`)) as unknown as ProgramDay
  const next = { ...(await read('week1_1')), week: 3, cycleID: 1, blockType: 'S41_1' }
  await adminDb.write([{ path: `${home}/programDays/week3_1`, set: next }])
  await Store.dispatch(getProgramDays())
  await stateWhere(({ firestore }) => firestore.data.programDays?.week3_1)

  await disableNetwork(db)
  expect(await Store.dispatch(deleteExerciseHelper({ week: 1, day: 1, liftID: 0 }))).toBe(true)
  const added = { movement: 'QU', type: '22', sets: 2 } as const
  expect(await Store.dispatch(addExerciseToDay({ week: 1, day: 2 }, added))).toBe(true)
  const lift = (slotKey: 'BN1' | 'TR11' | 'DL1' | 'BN3' | 'QU22', day: number, liftID: number) => ({
    slotKey,
    day,
    liftID,
  })
  const arranged = new Map([
    [1, [lift('TR11', 1, 2), lift('QU22', 2, 2)]],
    [2, [lift('DL1', 2, 0), lift('BN1', 1, 1), lift('BN3', 2, 1)]],
  ])
  const week = { startingWeek: 1, cycleID: 0, blockType: 'H41_1' } as const
  expect(await Store.dispatch(saveEditedWeek(week, arranged))).toBe(true)
  await enableNetwork(db)
  await arrival()

  for (const id of ['week1', 'week2']) {
    const [first, second] = [await read(`${id}_1`), await read(`${id}_2`)]
    expect([first, second].map(day => day.mainLifts!.map(each => getSlotKey(each)))).toEqual([
      ['TR11', 'QU22'],
      ['DL1', 'BN1', 'BN3'],
    ])
    expect(first.exercises).toEqual(['TR300', 'QD33'])
    expect(first.mainLifts![1]).toMatchObject({
      sets: 2,
      exercise: { exerciseName: 'Leg Extension' },
      volume: { orvaneWorkSets: { reps: [10, 15], weekIndex: id === 'week1' ? 2 : 3 } },
    })
  }
  expect(await read('week3_1')).toEqual(next)
})
