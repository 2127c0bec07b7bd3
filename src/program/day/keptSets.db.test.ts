/*
 * Exercises the sets that the device's journal keeps until the database has them, against a real
 * test database. Most steps log or clear sets of one squat while the database's turn is blocked,
 * then let it go on and compare what the server holds with what the journal still has. The helpers
 * read the squat from the store at each call, so they follow whatever day is open. The lifter's
 * path and email are set anew before each test, and the path stays the first lifter's even when
 * somebody else signs in.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import type { PerformanceDay } from '#/model/exerciseTypes'
import type { ProgramDay } from '#/model/types'
import { auth, signInWithEmailAndPassword, signOut } from '#/state/firebase/client'
import { deviceStorage } from '#/state/platform/deviceStorage'
import { dismissNotification } from '#/state/slices/notifications'
import { Store } from '#/state/store'
import { PASSWORD, signUpLifter, stateWhere } from '#/state/testing'
import { wait } from '#/state/wait'
import { inTurn } from '../documents/documents'
import { arrival, openTrainingDay, startProgram } from '../testing'
import { clearPerformance, postPerformance, storeKeptSets } from './logSet'
import { selectOpenDay } from './openDay'

let home: string
let email: string
beforeEach(async () => {
  home = await startProgram('pyrrel')
  email = auth.currentUser!.email!
  Store.dispatch(dismissNotification())
})

const squat = () => selectOpenDay(Store.getState())!.mainLifts![0]!
const place = (setIndex: number) => ({ isAccessory: false, lift: squat(), setIndex })
const log = async (setIndex: number, weight: string) => {
  await wait(2) // nobody logs a set twice in one millisecond
  const performance = { weight, reps: '5', rpe: '8', units: 'kg' } as const
  const day = { currentWeek: 1, currentDay: 1, isMaxTest: false }
  return Store.dispatch(postPerformance({ ...place(setIndex), ...day, performance }))
}
const clear = (setIndex: number) => Store.dispatch(clearPerformance(place(setIndex)))

/**
 * Looks at the first lift of a list alone, as "set: weight". A lift without sets gives an empty
 * list.
 */
const weights = (sets: ProgramDay['mainLifts']) =>
  Object.entries(sets![0]!.performance ?? {}).map(([set, { weight }]) => `${set}: ${weight}`)
const shown = () => weights([squat()])

/** What the server has of the squats: in the day, in the history and among the records. */
async function stored() {
  await arrival()
  const day = (await adminDb.get(`${home}/programDays/week1_1`)) as unknown as ProgramDay
  const history = await adminDb.list(`${home}/workoutHistory`)
  const entries = history.flatMap(({ fields }) => (fields as unknown as PerformanceDay).performances)
  const records = await adminDb.list(`${home}/exercises/SQ0/heaviest`)
  return {
    day: weights(day.mainLifts),
    history: entries.map(({ lift }) => weights([lift])),
    records: records.map(({ fields }) => fields.weightKG),
  }
}

/** Holds the database back while something is done, which only the device's journal then has. */
async function beforeDatabase<Result>(work: () => Promise<Result>): Promise<Result> {
  // The promise takes a turn and keeps it until `goOn`, so changes posted by `work` queue up
  // behind it. The turn is given back even if `work` fails, as later writes would otherwise wait
  // forever.
  let goOn = () => {}
  void inTurn(() => new Promise<void>(resolve => (goOn = resolve)))
  return work().finally(() => goOn())
}

const journal = () => deviceStorage.getAll('sets/')

test('sets that only the journal holds show at once, and get into the database at the next start', async () => {
  await beforeDatabase(async () => {
    expect(await log(1, '100')).toBe(true)
    await log(1, '110')
    await log(2, '120')
    await log(3, '130')
    await clear(2)
    expect(shown()).toEqual(['1: 110', '3: 130'])
    // The waiting writes get their turn only after this. They then find another uid than their own
    // and throw, which leaves their sets in the journal.
    await signOut(auth) // as good as killed: nobody may write any more
  })
  // Four logged sets and one clearing: a change doesn't take the one it replaces out of the
  // journal before the database has it.
  expect(await journal()).toHaveLength(5)

  await signUpLifter() // somebody else, on the same phone
  await Store.dispatch(storeKeptSets())
  // `home` is still the first lifter's, so this shows that nothing was written there under the
  // other account.
  expect(await stored()).toEqual({ day: [], history: [], records: [] })

  await signInWithEmailAndPassword(auth, email, PASSWORD)
  // Another day is open now, so each kept set has to find its day by its own week and day.
  await openTrainingDay(1, 2)
  await Store.dispatch(storeKeptSets())
  expect(await stored()).toEqual({
    day: ['1: 110', '3: 130'],
    history: [['1: 110', '3: 130']],
    records: ['110', '130'],
  })
  expect(await journal()).toEqual([])
})

test('a set whose history was written before the app was killed stands there once', async () => {
  const path = `${home}/programDays/week1_1`
  const before = await adminDb.get(path)
  const kept = await beforeDatabase(async () => {
    await log(1, '100')
    return journal()
  })
  await stored()
  // The day goes back to its state without the set while history and records stay, as if the app
  // had died between the two writes.
  await adminDb.write([{ path, set: before! }])
  await stateWhere(() => !shown().length)
  for (const [key, text] of kept) await deviceStorage.setItem(key, text)
  await Store.dispatch(storeKeptSets())
  expect(await stored()).toEqual({ day: ['1: 100'], history: [['1: 100']], records: ['100'] })
})

test('a kept set of a program that was replaced stays in the history alone', async () => {
  const path = `${home}/programDays/week1_1`
  await beforeDatabase(async () => {
    await log(1, '100')
    await adminDb.write([{ path, merge: { programNumber: 2 } }])
    await stateWhere(({ firestore }) => firestore.data.dayInfo?.programNumber === 2)
    expect(shown()).toEqual([])
  })
  expect(await stored()).toEqual({ day: [], history: [['1: 100']], records: ['100'] })
  expect(await journal()).toEqual([])
})

test('where the journal takes nothing, a set counts as logged once the database holds it', async () => {
  const full = vi.spyOn(deviceStorage, 'setItem').mockRejectedValue(new Error('The disk is full.'))
  onTestFinished(() => full.mockRestore())
  let isLogged = false
  const logged = await beforeDatabase(async () => {
    const set = log(1, '100').then(() => (isLogged = true))
    await wait(50)
    expect(isLogged).toBe(false)
    // Wrapped in an object, because an async function would wait for a bare promise. The set waits
    // for the turn that is only given back afterwards, so neither would ever end.
    return { set }
  })
  await logged.set
  await stateWhere(() => shown().length)
  expect((await stored()).day).toEqual(['1: 100'])
})
