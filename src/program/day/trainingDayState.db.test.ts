/*
 * Starting, cancelling, skipping and reopening a day are dispatched to the app's store and checked
 * in the store, on the device and in the database. Before each test a new program is started and
 * day 2 of week 2 opened. Writes through `adminDb` play another device or set up an earlier state,
 * and `stateWhere` then waits for the store to learn of them, because the operations decide by
 * what it holds. Results in the database are mostly polled, since an operation can answer before
 * its writes have arrived.
 */
import { beforeEach, expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { setActiveDay } from '#/state/slices/userProgram'
import { Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { readActiveWorkout } from './activeWorkout'
import { arrival, openTrainingDay, startProgram } from '../testing'
import { cancelActiveWorkout, resumeWorkout, setTrainingDayActive, skipTrainingDay } from './trainingDayState'

/**
 * Path of the lifter's profile document, below which the days and weeks of the program lie.
 */
let home: string
beforeEach(async () => {
  home = await startProgram()
  await openTrainingDay(2, 2)
})

/** What the database holds, once the app's writes have arrived there. */
const stored = (path: string) => expect.poll(() => adminDb.get(`${home}/${path}`))

/**
 * Day and week each hold the status and are written in one batch, so both must agree. The week's
 * list counts from 0: day 2 stands at index 1.
 */
const shows = (status: string) =>
  stateWhere(
    ({ firestore }) =>
      firestore.data.dayInfo?.status === status &&
      firestore.data.programWeeks?.week2?.trainingDayStatus[1] === status,
  )

test('starting a day marks it, its week, the device and a moment later the profile', async () => {
  // Puts the profile ahead of the day that is started: 3 > 2 and week 2 has no check-in, so
  // `changesWeek` says yes and the profile goes back to week 2, block 0.
  await adminDb.write([{ path: home, merge: { currentWeek: 3, currentBlock: 1 } }])
  await stateWhere(({ firebase }) => firebase.profile.currentBlock === 1)
  expect(await Store.dispatch(setTrainingDayActive())).toBe(true)
  await shows('active')
  expect(await readActiveWorkout()).toEqual({ week: 2, day: 2, status: 'active' })
  // The profile is written by a timer one second after the start, so it can't be expected at once.
  await expect.poll(() => adminDb.get(home)).toMatchObject({ currentWeek: 2, currentBlock: 0 })
  await stored('programDays/week2_2').toMatchObject({ status: 'active', sessionStart: expect.any(Date) })
  await stored('programWeeks/week2').toMatchObject({ trainingDayStatus: ['pending', 'active'] })

  const { sessionStart } = Store.getState().firestore.data.dayInfo!
  // The day is active and has a `sessionStart`, so the second start leaves that time as it is.
  // Cancelling doesn't touch it either.
  await Store.dispatch(setTrainingDayActive()) // after a look back at the check-in
  await Store.dispatch(cancelActiveWorkout(2, 2))
  await shows('pending')
  expect(Store.getState().firestore.data.dayInfo!.sessionStart).toEqual(sessionStart)
  expect(await readActiveWorkout()).toBeNull()
})

test('a day can be started before its document is there', async () => {
  // The start follows immediately, while the store may still hold the day that was open before.
  // The write must go to week1_2, and week2_2 must stay pending.
  Store.dispatch(setActiveDay({ activeWeek: 1, activeDay: 2 }))
  expect(await Store.dispatch(setTrainingDayActive())).toBe(true)
  await stored('programDays/week1_2').toMatchObject({ status: 'active' })
  await stored('programDays/week2_2').toMatchObject({ status: 'pending' })
})

test('a day can be skipped before its document is there', async () => {
  Store.dispatch(setActiveDay({ activeWeek: 1, activeDay: 2 }))
  // Skipping takes its target from `shownDay` as starting does, so the same holds here.
  expect(await Store.dispatch(skipTrainingDay({ reason: 'other' }))).toBe(true)
  await stored('programDays/week1_2').toMatchObject({ status: 'skipped' })
  await stored('programDays/week2_2').toMatchObject({ status: 'pending' })
})

test('a workout whose day is gone can be cancelled', async () => {
  // The program has no week 9, so there is no status to change. `cancelWorkout` then only clears
  // the marks of the running workout, and the open day stays pending.
  await adminDb.write([{ path: home, merge: { activeWorkout: { week: 9, day: 1 } } }])
  await stateWhere(({ firebase }) => firebase.profile.activeWorkout)
  expect(await Store.dispatch(cancelActiveWorkout(9, 1))).toBe(true)
  await stateWhere(({ firebase }) => firebase.profile.activeWorkout === null)
  await shows('pending')
})

test('a day skipped for fatigue counts as no readiness, and can be taken back', async () => {
  await Store.dispatch(skipTrainingDay({ reason: 'fatigue' }))
  await shows('skipped')
  await stored('programWeeks/week2').toMatchObject({ readinessScores: [{ squat: 0, bench: 0, deadlift: 0 }] })
  // The week is closed first, to show that taking back the skip opens it again along with the day.
  await adminDb.write([{ path: `${home}/programWeeks/week2`, merge: { status: 'complete' } }])
  await stateWhere(({ firestore }) => firestore.data.programWeeks?.week2?.status === 'complete')
  // `unskip` passes a null readiness score, which removes the zeros that the skip for fatigue had
  // left.
  await Store.dispatch(skipTrainingDay({ unskip: true }))
  await shows('pending')
  await stored('programWeeks/week2').toMatchObject({
    status: 'pending',
    trainingDayStatus: ['pending', 'pending'],
    readinessScores: [],
  })
})

test('a day of a week that is checked in can be trained again, and the lifter stays in their week', async () => {
  // Days that were started before still set the current week.
  await new Promise(resolve => setTimeout(resolve, 1100))
  // Week 4 is past week 2, which alone would move the lifter back. The check-in is what keeps
  // `changesWeek` from doing so.
  await adminDb.write([
    { path: `${home}/programWeeks/week2`, merge: { checkIn: { number: 1, date: new Date() } } },
    { path: home, merge: { currentWeek: 4 } },
  ])
  await stateWhere(({ firebase }) => firebase.profile.currentWeek === 4)
  await stateWhere(({ firestore }) => firestore.data.programWeeks?.week2?.checkIn)
  await Store.dispatch(setTrainingDayActive())
  // Outlasts the timer of 1000 ms. An earlier look would find week 4 even if the timer were about
  // to change it.
  await new Promise(resolve => setTimeout(resolve, 1200))
  expect(await adminDb.get(home)).toMatchObject({ currentWeek: 4 })
})

test('a day begun without connection takes nobody back into a week that their other device has ended', async () => {
  await openTrainingDay(1, 2)
  await disableNetwork(db)
  expect(await Store.dispatch(setTrainingDayActive())).toBe(true)
  // The timer must run out while there is no connection: a write of week 1 queued now would arrive
  // after the other device's week 2 and replace it.
  await new Promise(resolve => setTimeout(resolve, 1200))
  await adminDb.write([
    { path: `${home}/programWeeks/week1`, merge: { status: 'complete' } },
    { path: home, merge: { currentWeek: 2 } },
  ])
  await enableNetwork(db)
  await arrival()
  // The day's late arrival proves that the waiting writes were delivered, so the unchanged week
  // below isn't just a write still under way.
  expect(await adminDb.get(`${home}/programDays/week1_2`)).toMatchObject({ status: 'active' })
  expect(await adminDb.get(home)).toMatchObject({ currentWeek: 2 })
})

test('a finished day opens again, and its week with it', async () => {
  await adminDb.write([
    { path: `${home}/programDays/week2_2`, merge: { status: 'complete' } },
    {
      path: `${home}/programWeeks/week2`,
      merge: { status: 'complete', trainingDayStatus: ['complete', 'complete'] },
    },
  ])
  await shows('complete')
  // Only the open day's entry goes back to pending. Day 1 stays complete, though the week as a
  // whole is open again.
  expect(await Store.dispatch(resumeWorkout())).toBe(true)
  await stored('programDays/week2_2').toMatchObject({ status: 'pending' })
  await stored('programWeeks/week2').toMatchObject({
    status: 'pending',
    trainingDayStatus: ['complete', 'pending'],
  })
})

test('changes of one week at the same time all stay', async () => {
  await adminDb.write([
    { path: `${home}/programWeeks/week2`, merge: { trainingDayStatus: ['active', 'active'] } },
  ])
  await stateWhere(({ firestore }) => firestore.data.programWeeks?.week2?.trainingDayStatus[1] === 'active')
  // Both cancellations are under way together, and `changeStatus` runs them in turn. If one wrote
  // the week's list as it stood before the other, an entry would return to active.
  await Promise.all([Store.dispatch(cancelActiveWorkout(2, 1)), Store.dispatch(cancelActiveWorkout(2, 2))])
  await stored('programWeeks/week2').toMatchObject({ trainingDayStatus: ['pending', 'pending'] })
})

test('without connection a day is skipped at once, and the others of its week stay as another device has them', async () => {
  await disableNetwork(db)
  // The answer is true without the server's confirmation, and the store shows the skip while the
  // database still has the day as pending.
  expect(await Store.dispatch(skipTrainingDay({ reason: 'scheduling' }))).toBe(true)
  await shows('skipped')
  expect(await adminDb.get(`${home}/programDays/week2_2`)).toMatchObject({ status: 'pending' })
  // Meanwhile another device completes day 1, and its list still has day 2 as pending.
  const there = { trainingDayStatus: ['complete', 'pending'], dayStatuses: { 1: 'complete' } }
  await adminDb.write([{ path: `${home}/programWeeks/week2`, merge: there }])
  await enableNetwork(db)
  await stored('programDays/week2_2').toMatchObject({ status: 'skipped' })
  const readWeek = () => Store.getState().firestore.data.programWeeks!.week2!.trainingDayStatus
  // Both changes must survive the reconnection: day 1 as the other device left it, day 2 from the
  // skip that waited here.
  await expect.poll(readWeek).toEqual(['complete', 'skipped'])
})
