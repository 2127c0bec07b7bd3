/*
 * Runs the operations on maxes and benchmarks against a database and looks at what they have
 * stored. Before each test a new lifter signs up and gets a program, and `home` keeps the path of
 * their documents, so that no test meets the data of another. The operations write through the
 * app's client; the helpers read with the admin client, after the pending writes have arrived.
 */
import { beforeEach, expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { db, disableNetwork, enableNetwork, waitForPendingWrites } from '#/state/firebase/client'
import { mirror, Store } from '#/state/store'
import { signUpLifter, stateWhere } from '#/state/testing'
import { logLift, updateBenchmark, updateMax, updateUserMax } from './maxes'
import { writeProgram } from '../testing'

let home: string
beforeEach(async () => {
  const uid = await signUpLifter()
  home = `users/${uid}`
  await writeProgram(uid)
})

/**
 * Call it with the network on: without a connection the pending writes are never acknowledged, and
 * the wait would not end.
 */
const exercise = async (code: string) => {
  await waitForPendingWrites(db)
  return adminDb.get(`${home}/exercises/${code}`)
}
const historyOf = async (code: string) => {
  await waitForPendingWrites(db)
  return (await adminDb.list(`${home}/exercises/${code}/history`)).map(({ fields }) => fields)
}

/**
 * The operations take the time of the call themselves, so a test can only ask for some date.
 */
const date = expect.any(Date)
const source = { reps: '10', weight: '40', rpe: '1' }

test('a max from the workout is stored as a number, a ten-rep max with its history', async () => {
  expect(await Store.dispatch(updateMax({ exerciseID: 'SQ0', max: '102.5', ...source }))).toBe(true)
  expect(await exercise('SQ0')).toMatchObject({
    exerciseName: expect.any(String),
    max: { amount: 102.5, units: 'kg', isEstimate: false, date, bands: null },
  })
  // A one-rep max from the workout is passed on without a history entry, so its set of 10 reps
  // with 40 is stored nowhere.
  expect(await historyOf('SQ0')).toEqual([])

  const tenRepMax = {
    exerciseID: 'TR300',
    max: 90,
    units: 'lb',
    type: '10RM',
    usingBodyweight: true,
  } as const
  // `bands: false` has to arrive as null, in the exercise as well as in its history.
  await Store.dispatch(updateMax({ ...tenRepMax, ...source, bands: false }))
  const rm10 = { amount: 90, units: 'lb', isEstimate: false, date, bands: null, usingBodyweight: true }
  expect(await exercise('TR300')).toMatchObject({ rm10 })
  expect(await historyOf('TR300')).toEqual([{ ...rm10, ...source, type: '10RMUpdate' }])
})

test('typed maxes and estimates make history, also without connection', async () => {
  mirror.listen({ path: `${home}/exercises`, storeAs: 'allExercises' })
  await stateWhere(({ firestore }) => firestore.answered.allExercises)
  // The listener must have been answered before this, as nothing more comes from the server
  // afterwards.
  await disableNetwork(db)
  const typed = { exerciseID: 'TR300', units: 'kg' } as const
  const bands = { mini: 1 }
  await Store.dispatch(updateUserMax({ ...typed, max: 60 }))
  await Store.dispatch(updateUserMax({ ...typed, max: 45, type: '10RM', bands }))
  // An estimate goes into the history only: the typed 60 and 45 must still be the exercise's maxes
  // at the end, not 55 and 40.
  await Store.dispatch(logLift({ ...typed, ...source, estimatedMax: 55, type: '10RMTest', rm10: 40 }))
  // Chosen in the gym just now: it has no document yet.
  await Store.dispatch(updateUserMax({ ...typed, exerciseID: 'SQ300', max: 150 }))
  const pair = { firstBenchmark: '5@8', secondBenchmark: null }
  await Store.dispatch(updateBenchmark({ exerciseID: 'SQ3', block: 'strength', ...pair }))
  // Still empty on the server, though each dispatch has been awaited: the operations end without
  // its answer.
  expect(await adminDb.list(`${home}/exercises/TR300/history`)).toEqual([])
  await enableNetwork(db)

  const common = { units: 'kg', isEstimate: false, date }
  const max = { ...common, amount: 60, type: 'userEntered' }
  const rm10 = { ...common, amount: 45, type: 'userEntered10RM', bands, usingBodyweight: false }
  expect(await exercise('TR300')).toMatchObject({ max, rm10 })
  const fromCatalogue = { exerciseName: expect.any(String), units: 'kg' }
  expect(await exercise('SQ300')).toMatchObject({ ...fromCatalogue, max: { ...max, amount: 150 } })
  expect(await exercise('SQ3')).toMatchObject({
    ...fromCatalogue,
    benchmark: { strength: { first: '5@8', second: null } },
  })
  const history = await historyOf('TR300')
  // The entries have random ids, so their order is open. The length rules out a fourth entry,
  // which `arrayContaining` alone would let pass.
  expect(history).toHaveLength(3)
  expect(history).toEqual(
    expect.arrayContaining([
      { ...max, reps: null, weight: null, rpe: null },
      { ...rm10, reps: 10, weight: null, rpe: null },
      {
        ...source,
        amount: 55,
        units: 'kg',
        isEstimate: true,
        date,
        type: '10RMTest',
        rm10: 40,
        bands: null,
        usingBodyweight: false,
      },
    ]),
  )
})

test('what is no number never becomes a max', async () => {
  const before = await exercise('SQ0')
  // The empty string is a case of its own, because `Number('')` is 0 and not NaN.
  for (const max of ['', 'heavy', NaN])
    expect(await Store.dispatch(updateUserMax({ exerciseID: 'SQ0', max, units: 'kg' }))).toBe(false)
  expect(JSON.stringify(Store.getState().notifications)).toContain('Unable to update max, please try again.')
  expect(await exercise('SQ0')).toEqual(before)
})

test('benchmarks of one type of block leave those of the other alone', async () => {
  const update = (block: 'hypertrophy' | 'strength', firstBenchmark: string | null) =>
    Store.dispatch(updateBenchmark({ exerciseID: 'SQ0', block, firstBenchmark, secondBenchmark: null }))
  await update('hypertrophy', '5@8')
  // Null for both benchmarks is stored as a pair of nulls. It must not remove the pair that the
  // hypertrophy blocks got just before.
  await update('strength', null)
  expect(await exercise('SQ0')).toMatchObject({
    benchmark: { hypertrophy: { first: '5@8', second: null }, strength: { first: null, second: null } },
  })
})
