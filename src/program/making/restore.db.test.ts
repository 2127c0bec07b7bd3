/*
 * Checks how a signed-in lifter's program, workout history and exercises get from the database
 * into the store, with and without a connection. Each test signs up a new lifter and writes
 * documents as admin, then dispatches the thunk and looks at the store or the database. Much of
 * the data arrives through listeners after a thunk has ended, so the tests wait for a state or
 * poll.
 */
import { afterEach, expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { restoredLater, type Fields } from '#/state/mirror/slice'
import { Store } from '#/state/store'
import { signUpLifter, stateWhere } from '#/state/testing'
import { wait } from '#/state/wait'
import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { selectWorkoutHistory } from '../documents/workoutHistory'
import { findMissingExercises, getExercises } from '../exercises/exerciseDocuments'
import { initUserData } from './restore'
import { writeProgram } from '../testing'

// Some tests cut the connection. If one fails before restoring it, the next would otherwise start
// offline.
afterEach(() => enableNetwork(db))

test('the start brings the whole program into the store, and runs once at a time', async () => {
  const uid = await signUpLifter()
  // None of the three program documents exists yet, so the thunk answers false and returns before
  // it asks for the weeks.
  expect((await Store.dispatch(initUserData())).payload).toBe(false)
  expect(Store.getState()).toMatchObject({ userProgram: { hasProgram: false } })
  expect(Store.getState().firestore.data.programWeeks).toBeUndefined()

  await writeProgram(uid)
  // The first call sets the status to loading before the second is dispatched. The thunk's
  // condition then refuses the second, whose action carries no payload.
  const [first, second] = await Promise.all([Store.dispatch(initUserData()), Store.dispatch(initUserData())])
  expect(first.payload).toBe(true)
  expect(second.payload).toBeUndefined()
  const { firestore, userProgram, initActions } = Store.getState()
  expect(userProgram.hasProgram).toBe(true)
  expect(initActions.status).toBe('idle')
  expect(firestore.ordered.programWeeks?.map(({ id }) => id)).toEqual(['week1', 'week2', 'week3'])
  expect(firestore.ordered.programBlocks?.map(({ id }) => id)).toEqual(['Block0', 'Block1'])
  expect(Object.keys(firestore.data.programDays!)).toHaveLength(4)
  expect(firestore.data.userProgram).toHaveProperty('cycleStructure')
})

test('the older history is read behind the start, and only where the device may lack some of it', async () => {
  // ISO days sort as text in the order of time, which the comparison with RECENT relies on.
  const day = (daysAgo: number) => formatIsoDay(getCalendarDay(new Date()) - daysAgo)
  // Starts as a new lifter whose server holds one old day and yesterday, while `known` is what the
  // device remembers. An empty `known` stands for a new device.
  const start = async (known: Record<string, Fields>) => {
    const uid = await signUpLifter()
    await writeProgram(uid)
    await adminDb.write([
      { path: `users/${uid}/workoutHistory/${day(20)}`, set: { performances: [] } },
      { path: `users/${uid}/workoutHistory/${day(1)}`, set: { performances: [] } },
    ])
    const sources = { workoutHistory: '', recentHistory: '' }
    for (const name of Object.keys(sources) as (keyof typeof sources)[])
      sources[name] = JSON.stringify({ path: `users/${uid}/workoutHistory` })
    if (known.workoutHistory) Store.dispatch(restoredLater({ data: known, ordered: {}, sources }))
    await Store.dispatch(initUserData())
    await stateWhere(({ firestore }) => firestore.answered.recentHistory)
  }
  const knownDays = () => Object.keys(selectWorkoutHistory(Store.getState()) ?? {})
  const isRead = () => !!Store.getState().firestore.answered.workoutHistory
  const known = { workoutHistory: { [day(20)]: {} }, recentHistory: { [day(9)]: {}, [day(2)]: {} } }
  await start(known)
  // That something does not happen can't be polled for, so a read that was started by mistake gets
  // half a second to show itself.
  await wait(500)
  expect(isRead()).toBe(false)
  // The server's answer replaces the recent days: day 2, which it doesn't have, goes and day 1
  // comes. Day 9 is older than that span and stays.
  expect(knownDays()).toEqual([day(20), day(9), day(1)])
  // The only remembered recent day is 15 days old, which is before RECENT, so days in between may
  // be missing and the whole history is read.
  await start({ ...known, recentHistory: { [day(15)]: {} } })
  await expect.poll(isRead).toBe(true)
  await start({})
  await expect.poll(isRead).toBe(true)
})

test('a program that could not be read when the lifter signed in comes with the connection', async () => {
  await writeProgram(await signUpLifter())
  await disableNetwork(db)
  // Not awaited yet, because the test has to act while the start is still dealing with the missing
  // connection.
  const start = Store.dispatch(initUserData())
  await stateWhere(({ firestore }) => firestore.data.programWeeks)
  await enableNetwork(db)
  await start
  // The blocks come from the listeners, which may answer only after the start has ended.
  const { firestore } = await stateWhere(({ firestore: { ordered } }) => ordered.programBlocks?.length)
  expect(firestore.ordered.programWeeks).toHaveLength(3)
})

test("missing exercises start from the catalogue in the lifter's unit; known ones keep their settings", async () => {
  const home = `users/${await signUpLifter()}`
  await adminDb.write([
    { path: `${home}/program/programDetails`, set: { userBioData: { unitsIndex: 1 } } },
    { path: `${home}/exercises/BN0`, set: { exerciseShortcode: 'BN0', units: 'lb', weightIncrement: 10 } },
  ])
  // SQ0 is asked for twice but stored once, and _Mine gets no document. BN0 exists, so its pounds
  // and its increment stay although the lifter uses kilograms.
  await Store.dispatch(getExercises(['SQ0', 'BN0', '_Mine', 'SQ0'])).unwrap()
  await expect
    .poll(() => adminDb.get(`${home}/exercises/SQ0`))
    .toMatchObject({
      exerciseShortcode: 'SQ0',
      units: 'kg',
      benchmark: expect.anything(),
    })
  const stored = await adminDb.list(`${home}/exercises`)
  expect(stored.map(({ id }) => id)).toEqual(['BN0', 'SQ0'])
  expect(stored[0]!.fields).toEqual({ exerciseShortcode: 'BN0', units: 'lb', weightIncrement: 10 })
  expect(stored[1]!.fields).not.toHaveProperty('videoID')
})

test('without connection no exercise counts as missing', async () => {
  const home = `users/${await signUpLifter()}`
  await adminDb.write([{ path: `${home}/exercises/BN0`, set: { exerciseShortcode: 'BN0', units: 'kg' } }])
  await disableNetwork(db)
  // Offline, a document that wasn't found may still exist on the server. If BN0 counted as
  // missing, its default settings would be written over the stored ones on reconnecting.
  await Store.dispatch(getExercises(['BN0'])).unwrap()
  await enableNetwork(db)
  // Later writes arrive after earlier ones: by then a wrong one would be there.
  await Store.dispatch(findMissingExercises({ exercises: ['DL0'], foundExercises: [] })).unwrap()
  await expect.poll(() => adminDb.get(`${home}/exercises/DL0`)).toBeDefined()
  expect(await adminDb.get(`${home}/exercises/BN0`)).toEqual({ exerciseShortcode: 'BN0', units: 'kg' })
})
