/*
 * Runs the operations of a meet against a real database, with the network of the client cut off
 * and restored. The admin connection plays the server: it prepares documents and reads what has
 * arrived, independent of what the device shows. Both tests first load the lifts while connected,
 * then act offline, and compare the server's documents after reconnecting.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { DAY } from '#/model/dates'
import { adminDb } from '../../../backend/testing/admin'
import { ATTEMPTS, COMPETITION_LIFTS, type MeetDayRecord } from '#/model/meetDay'
import { createTrainingDays } from '#/model/trainingDays'
import { arrival, startProgram } from '#/program/testing'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { mirror, Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { planAttempts } from './attempts'
import {
  backupMeetDayNumbers,
  createFirstAttempts,
  createMeetDayNumbers,
  markAttempt,
  selectMeetDay,
  stepAttempt,
} from './meetDay'
import { createFinalVolume, submitMeetReview, type LiftReview } from './submitMeetReview'
import { useMeetLifts } from './useMeetLifts'

/**
 * The default answer asks for a new max, so a test names only what differs.
 */
const review = (weight: string, answer: Partial<LiftReview> = {}): LiftReview => ({
  weight,
  updateMax: true,
  feedback: 0,
  ...answer,
})

/** A lifter whose device has brought what attempts follow from. Returns their documents' path. */
async function prepareMeet(): Promise<string> {
  const home = await startProgram()
  const max = { amount: 200, units: 'kg', isEstimate: false, date: new Date() }
  const heavySet = { type: 'rpe10', amount: 210, units: 'kg', reps: 2 }
  const userProgramData = { trainingDays: createTrainingDays('monday', 'tuesday', 'thursday') }
  // Lies before the start of the program, so the bench set is filtered out and its max of 200
  // counts. The squat's new set of 210 does count, which gives the lifts different attempts.
  const ofLastProgram = new Date(Date.now() - 30 * DAY)
  await adminDb.write([
    ...['SQ0', 'BN0', 'DL0'].map(lift => ({ path: `${home}/exercises/${lift}`, merge: { max } })),
    { path: `${home}/exercises/SQ0/history/new`, set: { ...heavySet, date: new Date() } },
    { path: `${home}/exercises/BN0/history/old`, set: { ...heavySet, date: ofLastProgram } },
    { path: `${home}/program/programDetails`, merge: { userProgramData } },
    { path: `${home}/programWeeks/week4`, set: { startingWeek: 4, cycleID: 1, blockType: 'FinalPhase' } },
  ])
  mirror.listen({ path: `${home}/exercises`, storeAs: 'allExercises' }) // as the app does from its start
  await stateWhere(({ firestore }) => firestore.data.allExercises?.SQ0?.max)
  const lifts = showHook(useMeetLifts)
  // The lifts must be on the device before a test cuts the network; creation throws without them.
  await expect.poll(() => lifts.current?.isConfirmed).toBe(true)
  return home
}

test('attempts that are first planned without signal stay, and so do marks that the device lacks', async () => {
  const home = await prepareMeet()
  await disableNetwork(db)
  // Registered right away, so that a failing expectation doesn't leave later tests without
  // network.
  onTestFinished(() => enableNetwork(db))
  // Planned from 220, where the device arrives at 210: the weights that end up stored show whose
  // plan won.
  const squat = planAttempts(220)
  squat.second.status = 'miss'
  // Written past the device, which is offline and can't know of the miss or the completed status.
  await adminDb.write([{ path: `${home}/program/meetDay`, set: { squat, status: 'completed' } }])

  // True without any answer from the server, as the write waits on the device.
  expect(await Store.dispatch(createFirstAttempts())).toBe(true)
  await Store.dispatch(stepAttempt({ lift: 'squat', type: 'first' }, 2.5))
  await Store.dispatch(markAttempt({ lift: 'deadlift', type: 'first' }, 'pass'))

  await enableNetwork(db)
  await arrival()
  const stored = (await adminDb.get(`${home}/program/meetDay`)) as MeetDayRecord
  const weights = COMPETITION_LIFTS.map(lift => ATTEMPTS.map(type => stored[lift]?.[type].attempt.weight))
  // The squat is planned from 210 as 192.5, 202.5 and 210, and the step of 2.5 lifts the first to
  // 195. Bench and deadlift follow from their max of 200.
  expect(weights).toEqual([
    [195, 202.5, 210],
    [185, 192.5, 200],
    [185, 192.5, 200],
  ])
  // The miss and the completed status survive because createFirstAttempts merges only the attempt
  // fields; a plain set would have replaced the document.
  const marks = { squat: { second: { status: 'miss' } }, deadlift: { first: { status: 'pass' } } }
  expect(stored).toMatchObject({ ...marks, status: 'completed' })
})

test('a meet in a hall without signal: attempts, changes, marks and review reach the server later', async () => {
  const home = await prepareMeet()

  // Cutting off the database client leaves the browser's own flag untouched, so code that goes by
  // the flag needs it faked too.
  const onLine = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  await disableNetwork(db)
  onTestFinished(() => enableNetwork(db))
  expect(await Store.dispatch(createMeetDayNumbers())).toBe(true)
  await Store.dispatch(stepAttempt({ lift: 'squat', type: 'second' }, 2.5))
  await Store.dispatch(stepAttempt({ lift: 'squat', type: 'second' }, 2.5))
  await Store.dispatch(markAttempt({ lift: 'squat', type: 'second' }, 'pass'))
  const squat = planAttempts(210)
  // Planned at 202.5, then two steps of 2.5: the second must build on the first, though neither
  // has reached the server.
  squat.second = { attempt: { weight: 207.5, units: 'kg' }, status: 'pass' }
  const attempts = { squat, bench: planAttempts(200), deadlift: planAttempts(200) }
  // Polled, since the store follows the local writes with a delay.
  await expect.poll(() => selectMeetDay(Store.getState())).toEqual({ ...attempts, status: 'pending' })

  await Store.dispatch(backupMeetDayNumbers())
  // Each lift covers one outcome for its max: squat takes the new result, bench asks for an update
  // but has a result of 0, and deadlift has a result but declines the update.
  const answers = {
    squat: review('207.5', { feedback: 3 }),
    bench: review('0'),
    deadlift: review('220', { updateMax: false }),
  }
  expect(await Store.dispatch(submitMeetReview(answers, 'kg'))).toBe(true)
  // The review is accepted offline, while the final volume can't be created without a connection.
  expect(await Store.dispatch(createFinalVolume())).toBe(false)
  // Shows that nothing has reached the server yet, so what is found there later was sent after
  // reconnecting.
  expect(await adminDb.get(`${home}/program/meetDay`)).toBeUndefined()

  // Both the flag and the network have to be back before the final volume is tried again.
  onLine.mockRestore()
  await enableNetwork(db)
  expect(await Store.dispatch(createFinalVolume())).toBe(true)
  expect(Store.getState().firestore.data.userProgram?.cycleStructure?.volumeAdjusted).toBe(true)
  expect(await adminDb.get(`${home}/program/meetDay`)).toMatchObject({
    ...attempts,
    status: 'completed',
    feedback: { squat: 3, bench: 0, deadlift: 0 },
    performance: { bench: { weight: '0', units: 'kg' } },
  })
  const [backup] = await adminDb.list(`${home}/historicMeetDayPerformances`)
  // The copy holds the attempts with their changes and marks, as they stood before the review was
  // submitted.
  expect(backup).toMatchObject({ fields: { meetDayData: attempts } })
  const readMax = async (lift: string) => (await adminDb.get(`${home}/exercises/${lift}`))?.max
  const stored = ['SQ0', 'BN0', 'DL0'].map(readMax)
  // Only the squat has a new max, with the type "meet"; the other two keep the 200 they began
  // with.
  expect(await Promise.all(stored)).toMatchObject([
    { amount: 207.5, type: 'meet' },
    { amount: 200 },
    { amount: 200 },
  ])
})
