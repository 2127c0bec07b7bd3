/*
 * Runs the week changes on a started program and reads back through adminDb what has reached the
 * database. The days must be in the store before a change, because saveEditedWeek picks the days
 * of its block from there. Results are read after arrival(), once the writes have been dispatched.
 * Between them the tests cover a block that follows its week, the sets chosen for an added lift,
 * and the history of a lift that moves with logged sets.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { getSlotKey } from '#/engine/dayEntries'
import type { SlotKey } from '#/model/slotTypes'
import type { ProgramDay } from '#/model/types'
import { clearPerformance, postPerformance } from '#/program/day/logSet'
import { postFinishWorkout } from '#/program/day/session/finish'
import { sessionId } from '#/program/day/session/sessionDocument'
import { setTrainingDayActive } from '#/program/day/trainingDayState'
import { userDoc } from '#/program/documents/documents'
import { getProgramDays } from '#/program/documents/listeners'
import { arrival, openTrainingDay, startProgram } from '#/program/testing'
import { db, disableNetwork, enableNetwork, setDoc } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { addExerciseToDay, deleteExerciseHelper, saveEditedWeek } from './weekChanges'

test('a week is arranged without connection, its block follows, and no other block does', async () => {
  const home = await startProgram()
  const read = async (id: string) => (await adminDb.get(`${home}/programDays/${id}`)) as unknown as ProgramDay
  // A day of another block: it copies week1_1, lifts included, so a change that went by slots
  // alone would alter it too.
  const next = { ...(await read('week1_1')), week: 3, cycleID: 1, blockType: 'S41_1' }
  await adminDb.write([{ path: `${home}/programDays/week3_1`, set: next }])
  await Store.dispatch(getProgramDays())
  // If the store didn't hold this day when the week is saved, its staying the same would prove
  // nothing.
  await stateWhere(({ firestore }) => firestore.data.programDays?.week3_1)

  // The delete, the add and the save all have to succeed before the network returns, each building
  // on the one before.
  await disableNetwork(db)
  expect(await Store.dispatch(deleteExerciseHelper({ week: 1, day: 1, liftID: 0 }))).toBe(true)
  const added = { movement: 'QU', type: '22', sets: 2 } as const
  expect(await Store.dispatch(addExerciseToDay({ week: 1, day: 2 }, added))).toBe(true)
  const lift = (slotKey: 'BN1' | 'TR11' | 'DL1' | 'BN3' | 'QU22', day: number, liftID: number) => ({
    slotKey,
    day,
    liftID,
  })
  // The keys are the days where lifts should go; day and liftID inside say where they are stored.
  // BN1 is wanted on day 2 but still carries day 1.
  const arranged = new Map([
    [1, [lift('TR11', 1, 2), lift('QU22', 2, 2)]],
    [2, [lift('DL1', 2, 0), lift('BN1', 1, 1), lift('BN3', 2, 1)]],
  ])
  const week = { startingWeek: 1, cycleID: 0, blockType: 'H41_1' } as const
  expect(await Store.dispatch(saveEditedWeek(week, arranged))).toBe(true)
  await enableNetwork(db)
  await arrival()

  // Week 2 was touched by neither the delete nor the add. It loses SQ1 and gains QU22 only because
  // the save makes it follow week 1.
  for (const id of ['week1', 'week2']) {
    const [first, second] = [await read(`${id}_1`), await read(`${id}_2`)]
    expect([first, second].map(day => day.mainLifts!.map(each => getSlotKey(each)))).toEqual([
      ['TR11', 'QU22'],
      ['DL1', 'BN1', 'BN3'],
    ])
    expect(first.exercises).toEqual(['TR300', 'QD33'])
    // The copied lift gets the progression index of its own week: 2 in week 1, 3 in week 2.
    expect(first.mainLifts![1]).toMatchObject({
      sets: 2,
      exercise: { exerciseName: 'Leg Extension' },
      volume: { orvaneWorkSets: { reps: [10, 15], weekIndex: id === 'week1' ? 2 : 3 } },
    })
  }
  expect(await read('week3_1')).toEqual(next)
})

test('an added lift has as many sets as chosen for it, also in a slot that had another number', async () => {
  const home = await startProgram()
  await Store.dispatch(getProgramDays())
  await stateWhere(({ firestore }) => firestore.data.programDays?.week1_2)
  const slot = 'blockPreferences/hypertrophy/slots/QU22'
  // The 7 stands there before the lift is added with 2 sets. The merge must replace that number
  // and leave setProgression alone.
  await setDoc(userDoc(slot), { sets: 7, setProgression: [0, 1] })
  const added = { movement: 'QU', type: '22', sets: 2 } as const
  expect(await Store.dispatch(addExerciseToDay({ week: 1, day: 2 }, added))).toBe(true)
  await arrival()
  expect(await adminDb.get(`${home}/${slot}`)).toEqual({ sets: 2, setProgression: [0, 1] })
})

test('the sets of a moved lift stay in the history of their day, and can be taken back on the new one', async () => {
  const home = await startProgram()
  await Store.dispatch(getProgramDays())
  await stateWhere(({ firestore }) => firestore.data.programDays?.week1_2)
  // Looked up anew at each call, since the lift is another object after every logged set and has a
  // new liftID once it stands on day 2.
  const squat = () =>
    Store.getState().firestore.data.dayInfo!.mainLifts!.find(lift => getSlotKey(lift) === 'SQ1')!
  const log = (currentDay: number, setIndex: number, weight: string) => {
    const performance = { weight, reps: '5', rpe: '8', units: 'kg' } as const
    const place = { lift: squat(), isAccessory: false, setIndex, currentWeek: 1, currentDay }
    return Store.dispatch(postPerformance({ ...place, performance, isMaxTest: false }))
  }
  await Store.dispatch(setTrainingDayActive())
  await log(1, 1, '100')
  await log(1, 2, '200')
  await arrival()

  // Day 0 and liftID 0 match no stored place. That is enough here: no slot stands twice, so the
  // slot alone finds the lift.
  const lifts = (...slotKeys: SlotKey[]) => slotKeys.map(slotKey => ({ slotKey, day: 0, liftID: 0 }))
  const arranged = new Map([
    [1, lifts('BN1', 'TR11')],
    [2, lifts('DL1', 'BN3', 'SQ1')],
  ])
  const week = { startingWeek: 1, cycleID: 0, blockType: 'H41_1' } as const
  expect(await Store.dispatch(saveEditedWeek(week, arranged))).toBe(true)
  await arrival()
  const workout = (day: number) =>
    adminDb.get(`${home}/exercises/SQ0/history/${sessionId(Store.getState(), { week: 1, day })}`)
  // The lift has left day 1, but that day's history keeps its heavier set, 200 rather than 100.
  expect(await workout(1)).toMatchObject({ amount: '200' })

  await openTrainingDay(1, 2)
  // Set 2 is the 200 done on day 1. Clearing it from day 2 has to reach the record of day 1, which
  // falls back to 100, while the new 90 counts for day 2.
  await Store.dispatch(clearPerformance({ lift: squat(), isAccessory: false, setIndex: 2 }))
  await log(2, 3, '90')
  await arrival()
  const records = await adminDb.list(`${home}/exercises/SQ0/heaviest`)
  expect(records.map(({ fields }) => [fields.day, fields.weightKG])).toEqual([
    [1, '100'],
    [2, '90'],
  ])
  const review = { sessionRPE: 3, ableToComplete: true, unableReason: 0, sessionPositive: '' }
  const sessionLength = { hours: 1, minutes: 0 }
  await Store.dispatch(postFinishWorkout({ ...review, sessionNegative: '', sessionLength }))
  await arrival()
  // The 100 from day 1 came along with the lift, yet day 2's workout counts only its own 90.
  expect(await workout(2)).toMatchObject({ amount: '90' })
})
