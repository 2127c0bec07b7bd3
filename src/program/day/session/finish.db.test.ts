/*
 * Runs whole sessions against a Firestore test backend and checks what finishing leaves in the
 * day, the week, the session document and the exercise histories. Before each test a new program
 * is started, and its path is kept in `home`. `train` logs sets and starts the day,
 * postFinishWorkout ends it, and `stored` reads the server's copy once local writes have arrived.
 * The cases cover finishing offline, swapped and repeated exercises, corrections, a restart and a
 * failure.
 */
import { beforeEach, expect, test } from 'vitest'
import { adminDb } from '../../../../backend/testing/admin'
import type { SetPerformance } from '#/model/exerciseTypes'
import type { ProgramDay, ProgramDayLift } from '#/model/types'
import { db, disableNetwork, enableNetwork, setDoc, waitForPendingWrites } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { userDoc } from '../../documents/documents'
import { slotPath } from '../../slots/slotPreferences'
import { openTrainingDay, startProgram } from '../../testing'
import { readActiveWorkout } from '../activeWorkout'
import { postPerformance } from '../logSet'
import { resumeWorkout, setTrainingDayActive } from '../trainingDayState'
import { postFinishWorkout, type SessionReview } from './finish'
import { sessionId } from './sessionDocument'

/**
 * The RPE is a place on the scale: 3 is stored as 8, because LOWEST_RPE is added. The length of 1
 * h 35 min makes the session end 95 minutes after its start.
 */
const review: SessionReview = {
  sessionRPE: 3,
  ableToComplete: true,
  unableReason: 0,
  sessionPositive: 'Showed up',
  sessionNegative: '',
  sessionLength: { hours: 1, minutes: 35 },
  adjustmentValues: { squat: { 0: 0.02, 3: 0.02 }, upperPull: { 1: 0.08 } },
}

const set = (weight: string, more: Partial<SetPerformance> = {}): SetPerformance => ({
  ...{ weight, reps: '5', rpe: '8', units: 'kg' },
  ...more,
})

let home: string
beforeEach(async () => {
  home = await startProgram('pyrrel')
})

/** What the server has, once everything has arrived there. */
async function stored(path: string) {
  // Without this wait the admin read could come before writes that are still queued in the client.
  await waitForPendingWrites(db)
  return (await adminDb.get(`${home}/${path}`)) as Record<string, unknown> | undefined
}

/** Starts the open day, in which these sets are logged. */
async function train(change: (day: ProgramDay) => Partial<ProgramDay>) {
  const day = (await stored('programDays/week1_1')) as unknown as ProgramDay
  // The sets are written on the server, past the client, so the next step waits until the listener
  // has brought them into the store. Starting the day earlier would work on lifts without their
  // performance.
  await adminDb.write([{ path: `${home}/programDays/week1_1`, merge: change(day) }])
  await stateWhere(({ firestore }) => firestore.data.dayInfo?.mainLifts?.some(lift => lift.performance))
  await Store.dispatch(setTrainingDayActive())
  await stateWhere(({ firestore }) => firestore.data.dayInfo?.status === 'active')
}

/**
 * Sets are keyed from 1: two sets become `{ 1: …, 2: … }`, which matches the setIndex that
 * postPerformance takes below.
 */
const withSets = (lift: ProgramDayLift, ...sets: SetPerformance[]): ProgramDayLift => ({
  ...lift,
  performance: Object.fromEntries(sets.map((each, index) => [index + 1, each])),
})

/**
 * The id is worked out at each call from the current state, and is the same one that the finish
 * writes under.
 */
const history = (shortcode: string) =>
  stored(`exercises/${shortcode}/history/${sessionId(Store.getState(), { week: 1, day: 1 })}`)

test('a session finished without a connection leaves its answers, results and histories', async () => {
  const session = `readiness/${sessionId(Store.getState(), { week: 1, day: 1 })}`
  // Not awaited: the promise of a Firestore write waits for the server, while the local cache has
  // the new value at once.
  void setDoc(userDoc(session), { initialScore: { squat: 2.75 }, sessionMindset: 'Calm' })
  void setDoc(userDoc(slotPath('hypertrophy', 'BNB')), { exercises: { exerciseShortcode: 'BN52' } })
  await adminDb.write([
    // The squat has a record, the others have none yet.
    { path: `${home}/exercises/SQ0`, set: { exerciseShortcode: 'SQ0', units: 'kg', barWeight: 25 } },
  ])
  // A new ten-rep max that waits on a set of the pushdown. TR230 has no document yet, so there is
  // no rm10 to compare with and the update counts.
  const maxUpdate = {
    exerciseID: 'TR230',
    max: 42.5,
    units: 'kg',
    type: '10RM',
    weight: '40',
    reps: '10',
    rpe: '1',
  } as const
  // The squat's two sets differ only in weight, so 100 has to win over 95. The curl has no sets
  // and leaves no result.
  await train(({ mainLifts: [squat, bench] = [], accLifts: [pushdown, curl] = [] }) => ({
    mainLifts: [
      { ...withSets(squat!, set('95'), set('100')), userNotes: 'Belt' },
      withSets(bench!, set('80')),
    ],
    accLifts: [withSets(pushdown!, set('40', { maxUpdate })), curl!],
  }))

  // Offline, a commit isn't acknowledged. That the finish still resolves to true shows that it
  // doesn't wait for the server, and the day and week in the store change from local data.
  await disableNetwork(db)
  expect(await Store.dispatch(postFinishWorkout(review))).toBe(true)
  await stateWhere(
    ({ firestore }) =>
      firestore.data.dayInfo?.status === 'complete' &&
      firestore.data.programWeeks?.week1?.trainingDayStatus[0] === 'complete',
  )
  expect(await readActiveWorkout()).toBeNull()
  await enableNetwork(db)

  // The squat began at 2.75 and is adjusted by 0.5, which gives 3.25. The movements without an
  // initial score end at 3.
  const finalScore = { squat: 3, bench: 3, deadlift: 3, upperPull: 3 }
  const day = (await stored('programDays/week1_1')) as unknown as ProgramDay
  const start = day.sessionStart as Date
  // The end is counted from the stored start and the length that was answered, not from the moment
  // of finishing.
  const sessionEnd = new Date(start.getTime() + 95 * 60_000)
  expect(await stored(session)).toMatchObject({
    sessionMindset: 'Calm',
    postSessionReview: { sessionRPE: 8, sessionPositive: 'Showed up' },
    adjustments: { squat: 0.5, upperPull: 0 },
    finalScore: { ...finalScore, squat: 3.25 },
    sessionEnd,
  })
  expect(await stored('programWeeks/week1')).toMatchObject({
    readinessScores: [{ ...finalScore, squat: 3.25, date: expect.any(Date) }],
  })
  expect(await adminDb.get(home)).toMatchObject({ activeWorkout: null })

  const best = { type: 'straight', amount: '100', reps: '5', intensity: '8' }
  expect(day).toMatchObject({ sessionEnd, mainLifts: [{ results: best }, { results: { amount: '80' } }] })
  expect(await history('SQ0')).toMatchObject({ ...best, userNotes: 'Belt' })
  expect(await stored('exercises/SQ0')).toMatchObject({ barWeight: 25, lastSet: best })
  // They did another exercise in the bench's slot, and the day remembers which.
  expect(day.mainLifts![1]!.exercise.blockPreferenceExerciseShortcode).toBe('BN52')
  expect(await history('BN52')).toMatchObject({ amount: '80' })
  expect(await history('BN47')).toBeUndefined()
  // Polled, because the finish starts the max update without waiting for it, after its own batch.
  await expect
    .poll(() => stored('exercises/TR230'))
    .toMatchObject({ exerciseName: expect.any(String), lastSet: { amount: 40 }, rm10: { amount: 42.5 } })
  // The weights in use are those from before this finish. TR230 had no document then, so both are
  // null although the new rm10 is stored by now.
  expect(day.accLifts![0]!.results).toMatchObject({ usedWeights: { rm1: null, rm10: null } })
})

test('sets that were logged before a swap stay with their exercise', async () => {
  // The lift is now SQ5, but its first set carries SQ0. Splitting by exercise gives two parts,
  // each with its own history.
  await train(({ mainLifts: [squat, bench] = [] }) => ({
    mainLifts: [
      {
        ...withSets(
          squat!,
          set('150', { exerciseShortcode: 'SQ0' }),
          set('60', { exerciseShortcode: 'SQ5' }),
        ),
        exercise: { ...squat!.exercise, exerciseShortcode: 'SQ5' },
      },
      bench!,
    ],
  }))
  await Store.dispatch(postFinishWorkout(review))
  expect(await history('SQ0')).toMatchObject({ amount: '150' })
  expect(await history('SQ5')).toMatchObject({ amount: '60' })
  // The day shows the result of the last part, 60, which belongs to the present exercise. Both
  // sets stay in the performance, the heavier one from before the swap included.
  expect(await stored('programDays/week1_1')).toMatchObject({
    mainLifts: [
      { results: { amount: '60' }, performance: { 1: { weight: '150' }, 2: { weight: '60' } } },
      {},
    ],
  })
})

test('of an exercise that was done twice the better result stays', async () => {
  // The bench lift takes the squat's exercise, so both results fall under the one shortcode SQ0.
  // The history keeps 100, while each lift in the day keeps its own result.
  await train(({ mainLifts: [squat, bench] = [] }) => ({
    mainLifts: [withSets(squat!, set('100')), withSets({ ...bench!, exercise: squat!.exercise }, set('95'))],
  }))
  await Store.dispatch(postFinishWorkout(review))
  expect(await history('SQ0')).toMatchObject({ amount: '100' })
  expect(await stored('exercises/SQ0')).toMatchObject({ lastSet: { amount: '100' } })
  expect(await stored('programDays/week1_1')).toMatchObject({
    mainLifts: [{ results: { amount: '100' } }, { results: { amount: '95' } }],
  })
})

test('a finished session takes other answers and a corrected set, and stays when it was', async () => {
  await train(({ mainLifts: [squat] = [] }) => ({ mainLifts: [withSets(squat!, set('1000'))] }))
  await Store.dispatch(postFinishWorkout(review))
  await stateWhere(({ firestore }) => firestore.data.dayInfo?.status === 'complete')
  // Read before the correction, to compare the history's date and the whole week document
  // afterwards.
  const [result, week] = [await history('SQ0'), await stored('programWeeks/week1')]
  const lift = Store.getState().firestore.data.dayInfo!.mainLifts![0]!
  await Store.dispatch(
    postPerformance({
      ...{ lift, currentWeek: 1, currentDay: 1, setIndex: 1, isAccessory: false, isMaxTest: false },
      performance: set('100'),
    }),
  )
  await Store.dispatch(postFinishWorkout({ ...review, sessionRPE: 5 }))
  const session = `readiness/${sessionId(Store.getState(), { week: 1, day: 1 })}`
  // Place 5 on the scale is stored as 10.
  expect(await stored(session)).toMatchObject({ postSessionReview: { sessionRPE: 10 } })
  expect(await history('SQ0')).toMatchObject({ amount: '100', date: result!.date })
  // The corrected result has the same date as the one it replaces. It gets in because lastSet also
  // gives way to a result of equal date, even to a lower one: 100 after 1000.
  expect(await stored('exercises/SQ0')).toMatchObject({ lastSet: { amount: '100' } })
  expect(await stored('programWeeks/week1')).toEqual(week)
})

test('a restarted session stays with its exercises, and its later score counts', async () => {
  await train(({ mainLifts: [squat, bench] = [] }) => ({ mainLifts: [squat!, withSets(bench!, set('80'))] }))
  await Store.dispatch(postFinishWorkout(review))
  await stateWhere(({ firestore }) => firestore.data.dayInfo?.status === 'complete')
  // Chosen after the bench was done. The finished lift no longer follows its slot, so the second
  // finish must add to BN47 and leave BN52 without a history.
  void setDoc(userDoc(slotPath('hypertrophy', 'BNB')), { exercises: { exerciseShortcode: 'BN52' } })
  await Store.dispatch(resumeWorkout())
  await Store.dispatch(setTrainingDayActive())
  await stateWhere(({ firestore }) => firestore.data.dayInfo?.status === 'active')

  await Store.dispatch(postFinishWorkout({ ...review, adjustmentValues: { squat: { 0: -0.08 } } }))
  // The second finish replaces the day's score instead of adding another: one entry remains, with
  // the squat at 2 after the negative adjustment.
  expect((await stored('programWeeks/week1'))!.readinessScores).toEqual([
    { squat: 2, bench: 3, deadlift: 3, upperPull: 3, day: 1, date: expect.any(Date) },
  ])
  expect(await history('BN47')).toMatchObject({ amount: '80' })
  expect(await history('BN52')).toBeUndefined()
})

test('a finish that fails leaves the session running', async () => {
  await openTrainingDay(1, 1)
  // Replaces the program's details with an empty document. The wait below makes sure that the
  // store has lost them before the finish is tried.
  await adminDb.write([{ path: `${home}/program/programDetails`, set: {} }])
  await stateWhere(({ firestore }) => !firestore.data.userProgram?.programDetails?.userProgramData)
  expect(await Store.dispatch(postFinishWorkout(review))).toBe(false)
  // A false result dispatches HIDE_FINISH_WORKOUT_LOADING, so the sheet stops loading and the
  // lifter can try again.
  expect(Store.getState().finishWorkoutSheet.action).toBe('hide_sheet_loading')
  expect(await stored('programDays/week1_1')).toMatchObject({ status: 'pending' })
})
