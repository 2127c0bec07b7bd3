/*
 * Swaps run here from the app's store to the database, and the stored days are read back with the
 * admin client. A test starts a program, loads its days into the store, selects a lift of the open
 * day, dispatches the swap and compares the shortcodes by day. The order counts: `start` sets the
 * `home` that all paths are built on, and `select` leaves the lift in the store, where
 * `swapExercise` looks for it.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { getDoneExercise } from '#/engine/dayEntries'
import { db, disableNetwork, enableNetwork, waitForPendingWrites } from '#/state/firebase/client'
import { setExerciseForSwapping } from '#/state/slices/exerciseSwap'
import { Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { getProgramDays } from '../documents/listeners'
import { useAllLiftingData } from './allLiftingData'
import { openDay } from './openDay'
import { preferExercise } from './resetExercise'
import { withChosenExercises } from './session/chosenExercises'
import { swapExercise } from './swaps'
import { startProgram } from '../testing'
import type { ProgramDay, ProgramDayLift } from '#/model/types'

let home: string
const start = async (engine: 'orvane' | 'pyrrel') => {
  home = await startProgram(engine)
  await Store.dispatch(getProgramDays())
  await stateWhere(({ firestore }) => firestore.answered.programDays)
}

const dayAt = async (id: string) => (await adminDb.get(`${home}/programDays/${id}`)) as unknown as ProgramDay

/** By day: the lifts' exercises, and the list that repeats them. */
async function exercises(...ids: string[]) {
  // The admin client sees only what has reached the server, so the app's own writes must be
  // through before the days are read.
  await waitForPendingWrites(db)
  const days = await Promise.all(ids.map(dayAt))
  return days.map(({ mainLifts, accLifts, exercises: codes }) => {
    const ofLifts = [...mainLifts!, ...accLifts!].map(({ exercise }) => exercise.exerciseShortcode)
    // Each reading also checks that the day's list repeats its lifts position for position, main
    // lifts first, as `withCode` has to keep it.
    expect(codes).toEqual(ofLifts)
    return ofLifts.join(' ')
  })
}

/** Changes a day on the server, and waits until the store knows. */
async function edit(id: string, fields: Partial<ProgramDay>) {
  await adminDb.write([{ path: `${home}/programDays/${id}`, merge: fields as Record<string, unknown> }])
  await stateWhere(({ firestore }) => {
    // Used as a plain predicate, the matcher answers false instead of throwing, so the wait can go
    // on until the fields are there.
    return expect.objectContaining(fields).asymmetricMatch(firestore.data.programDays?.[id])
  })
}

/**
 * A swap for today finds its lift by `liftID`, one for the block by the movement and type of the
 * lift selected here.
 */
const select = (list: 'mainLifts' | 'accLifts', liftID: number) => {
  const day = Store.getState().firestore.data.dayInfo!
  const lift = day[list]!.find(each => each.liftID === liftID)!
  Store.dispatch(setExerciseForSwapping({ lift }))
}

const swap = (change: 'today' | 'block', newCode: string, isAccessory = false) =>
  Store.dispatch(swapExercise({ change, newCode, isAccessory, cycleID: 0 }))

test('a main lift is swapped for today, or in its slot on all days of the block that are left', async () => {
  await start('orvane')
  select('mainLifts', 1)
  expect(await swap('today', 'BN54')).toBe(true)
  expect(await exercises('week1_1', 'week2_1')).toEqual(['SQ0 BN54 TR300', 'SQ0 BN0 TR300'])

  // Only pending and active days are still to be trained, so this one keeps BN0 through the swap
  // of the block.
  await edit('week2_1', { status: 'complete' })
  await disableNetwork(db)
  // The selection still holds the lift from before the first swap. Movement and type haven't
  // changed, so the day that now has BN54 is found as well and gets BN61.
  expect(await swap('block', 'BN61')).toBe(true)
  await enableNetwork(db)
  // Another slot of the bench press keeps its exercise.
  expect(await exercises('week1_1', 'week2_1', 'week1_2', 'week2_2')).toEqual([
    'SQ0 BN61 TR300',
    'SQ0 BN0 TR300',
    'DL0 BN52',
    'DL0 BN52',
  ])
})

test('a swap wins over the substitute that a finished session has left', async () => {
  await start('orvane')
  const leave = (lift: ProgramDayLift): ProgramDayLift => ({
    ...lift,
    exercise: { ...lift.exercise, blockPreferenceExerciseShortcode: 'BN52' },
  })
  // All main lifts get a substitute, so the result shows both that the swap overrides it and that
  // the other two lifts keep theirs.
  await edit('week1_1', { mainLifts: (await dayAt('week1_1')).mainLifts!.map(leave) })
  select('mainLifts', 1)
  await swap('today', 'BN54')
  await waitForPendingWrites(db)
  expect((await dayAt('week1_1')).mainLifts!.map(getDoneExercise)).toEqual(['BN52', 'BN54', 'BN52'])
})

test('an accessory is swapped on the same day of the other weeks', async () => {
  await start('pyrrel')
  select('accLifts', 1)
  // An accessory must match in `liftID` too, and its day must have the open day's number: week2_1
  // changes, week1_2 doesn't.
  await swap('block', 'BI165', true)
  expect(await exercises('week1_1', 'week2_1', 'week1_2')).toEqual([
    'SQ0 BN47 TR230 BI165',
    'SQ0 BN47 TR230 BI165',
    'DL0 TR230 BI162',
  ])
})

test('a swap that finds no day says so', async () => {
  await start('orvane')
  select('mainLifts', 0)
  // No day belongs to block 7, so the list of lifts is empty and the swap throws. The operation
  // turns that into false, a notification and a closed overlay.
  expect(
    await Store.dispatch(swapExercise({ change: 'block', newCode: 'SQ5', isAccessory: false, cycleID: 7 })),
  ).toBe(false)
  const { notifications, globalUI } = Store.getState()
  expect(JSON.stringify(notifications)).toContain('Unable to swap exercise, please try again.')
  expect(globalUI.showLoading).toBe(false)
})

test('the last choice of an exercise wins, and one for today leaves the other days alone', async () => {
  await start('orvane')
  const shown = showHook(useAllLiftingData)
  // Until the lifting data has arrived, an empty exercise stands in, so that polling doesn't fail
  // on a missing lift.
  const squat = () =>
    getDoneExercise((shown.current?.allLiftingData?.[0] ?? { exercise: {} }) as ProgramDayLift)
  await expect.poll(squat).toBe('SQ0')
  // The stored day with the slot's choices applied, which also covers days that aren't on the
  // screen.
  const squatAt = async (id: string) => {
    const day = await withChosenExercises(Store.getState(), await dayAt(id))
    return getDoneExercise(day.mainLifts![0]!)
  }
  const lift = openDay(Store.getState()).fields.mainLifts![0]!
  const slot = { blockType: 'hypertrophy', orvaneSlot: 'SQ1', lift, isAccessory: false, cycleID: 0 } as const

  await Store.dispatch(preferExercise(slot, 'SQ3'))
  await expect.poll(squat).toBe('SQ3')
  select('mainLifts', 0)
  // SQ5 is written to the open day alone, so week2_1 goes on following the slot's SQ3.
  await swap('today', 'SQ5')
  await expect.poll(squat).toBe('SQ5')
  await waitForPendingWrites(db)
  expect([await squatAt('week1_1'), await squatAt('week2_1')]).toEqual(['SQ5', 'SQ3'])

  // The later choice for the slot can show only when the SQ5 that the day has of its own no longer
  // counts.
  await Store.dispatch(preferExercise(slot, 'SQ11'))
  await expect.poll(squat).toBe('SQ11')
  await swap('block', 'QD35')
  await expect.poll(squat).toBe('QD35')
  await waitForPendingWrites(db)
  expect(await squatAt('week2_1')).toBe('QD35')

  // In a session that is open again, done lifts keep their exercise, but for the one that they change.
  const results = { type: 'straight' } as ProgramDayLift['results']
  // With results a lift counts as done, while the status still leaves both days among the
  // remaining ones.
  for (const id of ['week1_1', 'week2_1'])
    await edit(id, { mainLifts: (await dayAt(id)).mainLifts!.map(each => ({ ...each, results })) })
  await Store.dispatch(preferExercise(slot, 'SQ11'))
  await expect.poll(squat).toBe('SQ11')
  await waitForPendingWrites(db)
  // Here week2_1 isn't the open day, so its done lift keeps QD35 although the slot now says SQ11.
  expect(await squatAt('week2_1')).toBe('QD35')
  expect(await adminDb.get(`${home}/blockPreferences/hypertrophy/slots/SQ1`)).toMatchObject({
    exercises: { exerciseShortcode: 'SQ11' },
  })
})
