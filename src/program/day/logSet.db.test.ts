/*
 * Checks what logging, clearing, swapping and noting do to the lifter's stored data, by
 * dispatching the real operations and reading the result from the server past the app. A set has
 * to agree in the training day, the day's history and the record collections, so most tests
 * compare several of these. The helpers find a lift in the store at the moment of the call, which
 * is why a test waits for the store wherever something else has changed the day. Later tests cut
 * the connection or write as a second device would, to see that changes are merged and not
 * overwritten.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { DAY } from '#/model/dates'
import { adminDb } from '../../../backend/testing/admin'
import { getEstimatedMaxRange } from '#/engine/estimatedMax'
import { db, disableNetwork, doc, enableNetwork, updateDoc } from '#/state/firebase/client'
import { setExerciseForSwapping } from '#/state/slices/exerciseSwap'
import { dismissNotification } from '#/state/slices/notifications'
import { Store, type RootState } from '#/state/store'
import { stateWhere } from '#/state/testing'
import type { PerformanceDay, PerformancePost, SetPerformance } from '#/model/exerciseTypes'
import { getProgramDays, getRecentHistory, getWorkoutHistory } from '../documents/listeners'
import { selectKnownHistory, selectWorkoutHistory } from '../documents/workoutHistory'
import { clearPerformance, postNotes, postPerformance } from './logSet'
import { getLocalDate, RECORD_COLLECTIONS } from './setRecords'
import { swapExercise } from './swaps'
import { arrival, startProgram } from '../testing'
import type { ProgramDay, ProgramDayLift } from '#/model/types'

let home: string
let today: string

beforeEach(async () => {
  home = await startProgram('pyrrel')
  await Promise.all([Store.dispatch(getProgramDays()), Store.dispatch(getRecentHistory())])
  today = getLocalDate(new Date())
  // A notification left from the test before would satisfy a test that waits for one.
  Store.dispatch(dismissNotification())
})

const openFields = () => Store.getState().firestore.data.dayInfo!

/**
 * The liftID counts within its list: the bench press and the curl both have 1, so it takes the
 * list as well to tell them apart.
 */
type Place = [list: 'mainLifts' | 'accLifts', liftID: number]
const SQUAT: Place = ['mainLifts', 0]
const BENCH: Place = ['mainLifts', 1]
const CURL: Place = ['accLifts', 1]

/**
 * Takes the lift as the store has it now, with its present exercise and sets. After a swap or a
 * move it has to be called again, not reused.
 */
const placeOf = ([list, liftID]: Place) => ({
  isAccessory: list === 'accLifts',
  lift: openFields()[list]!.find(lift => lift.liftID === liftID)!,
})

const set = (
  weight: string,
  reps: string,
  rpe: string,
  more: Partial<SetPerformance> = {},
): SetPerformance => ({
  weight,
  reps,
  rpe,
  units: 'kg',
  orvaneSetType: 'notOrvane',
  ...more,
})

// With rows for rehabilitation on top, a card's position on the screen isn't the lift's position in the day.
const card = { exerciseIndex: 1 }

/**
 * The card's index goes along on purpose. The squat is at position 0, so a history entry or record
 * under 1 would show that the screen's number was used in place of the day's.
 */
const log = (place: Place, setIndex: number, performance: SetPerformance) => {
  const numbers = { currentWeek: 1, currentDay: 1, isMaxTest: false }
  return Store.dispatch(postPerformance({ ...card, ...placeOf(place), ...numbers, setIndex, performance }))
}
const clear = (place: Place, setIndex: number) =>
  Store.dispatch(clearPerformance({ ...card, ...placeOf(place), setIndex }))

/** What the server has, once everything has arrived there. */
async function stored<Fields>(path: string): Promise<Fields> {
  // The admin client reads the server directly and doesn't see what this device still has queued,
  // so the writes have to arrive first.
  await arrival()
  return (await adminDb.get(`${home}/${path}`)) as Fields
}
const storedLift = async ([list, liftID]: Place): Promise<ProgramDayLift> =>
  (await stored<ProgramDay>('programDays/week1_1'))[list]!.find(lift => lift.liftID === liftID)!

const history = async () => (await stored<PerformanceDay>(`workoutHistory/${today}`)).performances
/** The sets in the history: [position of the lift, its exercise, its sets by number]. */
const historySets = async () =>
  (await history())
    .toSorted((a, b) => a.exerciseIndex - b.exerciseIndex)
    .map(({ exerciseIndex, lift }) => [
      exerciseIndex,
      lift.exercise.exerciseShortcode,
      Object.entries(lift.performance!).map(([key, { weight }]) => `${key}: ${weight}`),
    ])

/**
 * The ids lose today's date and keep week, day, position of the lift and set: "1_1_3_0" is set 0
 * of the lift at position 3 in week 1, day 1. A record of another date keeps its date in the key.
 */
const records = async (shortcode: string, collection: string) => {
  await arrival()
  const found = await adminDb.list(`${home}/exercises/${shortcode}/${collection}`)
  return Object.fromEntries(found.map(({ id, fields }) => [id.replace(`${today}_`, ''), fields]))
}

test('a set stands in the day, in the history and in three records, the next one beside it', async () => {
  expect(await log(SQUAT, 1, set('100', '5', '8', { maxUpdate: null }))).toBe(true)
  expect((await storedLift(SQUAT)).performance).toEqual({ 1: set('100', '5', '8', { maxUpdate: null }) })
  const common = {
    unit: 'kg',
    orvaneSetType: 'notOrvane',
    date: today,
    week: 1,
    day: 1,
    exerciseIndex: 0,
    isAccessory: false,
    timestamp: expect.any(Date),
  }
  const effort = { RPE: '8', reps: '5' }
  const marks = { percentageBased: false, subFourRpe: false }
  expect(await records('SQ0', 'heaviest')).toEqual({
    '1_1_0_1': { ...common, ...effort, weightKG: '100', weightLB: 225 },
  })
  expect(await records('SQ0', 'highestEstimatedMaxes')).toEqual({
    '1_1_0_1': { ...common, ...effort, ...marks, weightKG: 122, weightLB: 270 },
  })
  // 5 × 100 kg are 500. The pounds aren't 5 × 225 = 1125, though the heaviest set above counts as
  // 225 lb.
  expect(await records('SQ0', 'highestVolume')).toEqual({
    '1_1_0_1': { ...common, kgVolume: 500, lbVolume: 1105 },
  })

  await log(SQUAT, 2, set('225', '4', '9', { units: 'lb' }))
  expect(Object.keys((await storedLift(SQUAT)).performance!)).toEqual(['1', '2'])
  expect(await historySets()).toEqual([[0, 'SQ0', ['1: 100', '2: 225']]])
  expect(await stored(`exercises/SQ0/everySet/${today}`)).toEqual({ performances: await history() })
  // The entry's own `performance` is the set logged last, while `lift.performance` holds both.
  expect((await history())[0]).toMatchObject({ performance: { weight: '225', lowMax: expect.any(Number) } })
  // 100 kg are 225 lb on the bar.
  expect((await records('SQ0', 'highestVolume'))['1_1_0_2']).toMatchObject({ lbVolume: 9 * 225, unit: 'lb' })

  // Logging the same number again replaces the set. The volume counts the lift's sets up to this
  // one, so it becomes 5 × 225 + 4 × 230 = 2045 and no longer contains the 225 of before.
  await log(SQUAT, 2, set('230', '4', '9', { units: 'lb' }))
  expect(await historySets()).toEqual([[0, 'SQ0', ['1: 100', '2: 230']]])
  expect((await records('SQ0', 'highestVolume'))['1_1_0_2']).toMatchObject({ lbVolume: 5 * 225 + 4 * 230 })
})

test('a cleared set leaves nothing behind, also with other cards above the lift', async () => {
  await log(SQUAT, 1, set('1000', '5', '8'))
  await log(SQUAT, 2, set('100', '5', '8'))
  await log(BENCH, 1, set('80', '5', '8'))
  expect(await clear(SQUAT, 1)).toBe(true)
  expect((await storedLift(SQUAT)).performance).toEqual({ 2: set('100', '5', '8') })
  expect(Object.keys((await storedLift(BENCH)).performance!)).toEqual(['1'])
  expect(await historySets()).toEqual([
    [0, 'SQ0', ['2: 100']],
    [1, 'BN47', ['1: 80']],
  ])
  for (const collection of RECORD_COLLECTIONS)
    expect(Object.keys(await records('SQ0', collection))).toEqual(['1_1_0_2'])
  // When set 2 was logged, its volume included the 5 × 1000 of set 1. Clearing set 1 therefore has
  // to correct the record of set 2 as well, down to 5 × 100.
  expect((await records('SQ0', 'highestVolume'))['1_1_0_2']).toMatchObject({ kgVolume: 500 })

  await clear(SQUAT, 2)
  // The second time there is nothing to clear. The operation has to end quietly and leave the
  // other lift's entry alone.
  await clear(SQUAT, 2)
  expect(await historySets()).toEqual([[1, 'BN47', ['1: 80']]])
  // The document itself stays, with an empty list.
  expect(await stored(`exercises/SQ0/everySet/${today}`)).toEqual({ performances: [] })
})

test("an accessory's effort is in reps in reserve, and its sets can count from 0", async () => {
  await log(CURL, 0, set('20', '10', '2'))
  expect((await storedLift(CURL)).performance).toEqual({ 0: set('20', '10', '2') })
  expect((await storedLift(SQUAT)).performance).toBeUndefined()
  const estimates = await records('BI162', 'highestEstimatedMaxes')
  // Two reps in reserve are RPE 10 − 2 = 8 for the estimate, whereas the record keeps the 2 that
  // was entered. The expected estimate is the middle of the range, rounded up.
  const [low, high] = getEstimatedMaxRange({ weight: 20, reps: 10, rpe: 8, units: 'kg', isAccessory: true })
  expect(estimates).toMatchObject({
    '1_1_3_0': { RPE: '2', isAccessory: true, weightKG: Math.ceil((low + high) / 2) },
  })
})

test.each([
  ['the load over the prescribed fraction', { estimatedMaxFromPercentage: 200 }, 200],
  ['nothing without a fraction', {}, undefined],
])('a set below RPE 4 points to %s', async (_, more, weightKG) => {
  const easy = { percentageBased: true, subFourRpe: true, calculatedRpe: 2, originalRpe: '5', ...more }
  await log(SQUAT, 1, set('100', '3', '5', easy))
  const record = (await records('SQ0', 'highestEstimatedMaxes'))['1_1_0_1']
  // Without an expected weight this compares with undefined, so the second row demands that there
  // is no estimate at all.
  expect(record).toEqual(
    weightKG && expect.objectContaining({ weightKG, subFourRpe: true, originalRpe: '5' }),
  )
  // The set counts among the heaviest in both cases; only the estimate depends on the fraction.
  expect(Object.keys(await records('SQ0', 'heaviest'))).toEqual(['1_1_0_1'])
})

test('each set belongs to the exercise and the day it was done with', async () => {
  await log(SQUAT, 1, set('100', '5', '8'))
  Store.dispatch(setExerciseForSwapping({ lift: placeOf(SQUAT).lift }))
  const swap = { newCode: 'SQ300', change: 'today', isAccessory: false, cycleID: 0 } as const
  await Store.dispatch(swapExercise(swap))
  // The next set takes its exercise from the store, so the swap has to be there first, or the set
  // would be logged for the old one.
  await stateWhere(() => placeOf(SQUAT).lift.exercise.exerciseShortcode === 'SQ300')
  await log(SQUAT, 2, set('200', '5', '8'))
  expect(await historySets()).toEqual([
    [0, 'SQ0', ['1: 100']],
    [0, 'SQ300', ['2: 200']],
  ])
  // 5 × 200 kg alone: the 500 kg done with the other exercise at the same position don't count.
  expect((await records('SQ300', 'highestVolume'))['1_1_0_2']).toMatchObject({ kgVolume: 1000 })

  // `today` keeps the date of the first day, so the helpers go on reading that day's history after
  // the clock has moved.
  vi.setSystemTime(Date.now() + DAY)
  await log(SQUAT, 1, set('190', '5', '8'))
  vi.useRealTimers()
  // Set 1 was replaced a day later and with another exercise. Its old entry and records had to be
  // found under the old exercise and date, which the set in the day tells by `loggedIn`.
  expect(await historySets()).toEqual([[0, 'SQ300', ['2: 200']]])
  expect(await records('SQ0', 'heaviest')).toEqual({})
  // Set 2 of the first day and set 1 of the next one.
  expect(Object.keys(await records('SQ300', 'heaviest'))).toHaveLength(2)
})

test('what can not be logged says so and changes nothing', async () => {
  const before = await stored('programDays/week1_1')
  const post = { ...placeOf(SQUAT), isMaxTest: false, setIndex: 1, performance: set('100', '5', '8') }
  // The first post names a day that isn't open, the second a lift that the day doesn't have. Both
  // are turned down before the journal gets them, so nothing can show or be stored later.
  const otherDay = { ...post, currentWeek: 1, currentDay: 2 }
  const noSuchLift = { ...post, currentWeek: 1, currentDay: 1, lift: { ...post.lift, liftID: 9 } }
  for (const wrong of [otherDay, noSuchLift]) {
    expect(await Store.dispatch(postPerformance(wrong))).toBe(false)
    const { notifications } = Store.getState()
    expect(JSON.stringify(notifications)).toContain('Unable to log performance. Please try again.')
  }
  expect(await stored('programDays/week1_1')).toEqual(before)
})

test("another device's sets of the same day stay when those that have waited arrive", async () => {
  await log(SQUAT, 1, set('100', '5', '7'))
  // Set 1 has to be on the server before the connection goes, because the other device builds on
  // it below.
  await stored('programDays/week1_1')
  await disableNetwork(db)
  await log(BENCH, 1, set('80', '5', '8'))
  const path = `${home}/workoutHistory/${today}`
  const onOtherDevice = (await adminDb.get(path)) as { performances: PerformancePost[] }
  // The other device adds its set to the squat's entry and writes the whole document, while this
  // one still has the bench press waiting. If the waiting write carried the whole list, it would
  // wipe out the 110.
  onOtherDevice.performances[0]!.lift.performance![2] = set('110', '5', '8')
  await adminDb.write([{ path, set: onOtherDevice }])
  await enableNetwork(db)
  const both = [
    [0, 'SQ0', ['1: 100', '2: 110']],
    [1, 'BN47', ['1: 80']],
  ]
  expect(await historySets()).toEqual(both)
})

test('a set that has waited while the program was replaced stays in the history alone', async () => {
  const path = `${home}/programDays/week1_1`
  // Read before the set is logged, so the new program's day has no sets and can be compared as it
  // is at the end.
  const next = { ...(await adminDb.get(path)), programNumber: 2 }
  await disableNetwork(db)
  expect(await log(SQUAT, 1, set('100', '5', '8'))).toBe(true)
  await adminDb.write([{ path, set: next }])
  await enableNetwork(db)
  // The post has already reported success, as the journal had the set. That the day refused it can
  // only be told afterwards, by a notification.
  await stateWhere(({ notifications }) => notifications.showNotification)
  expect(await stored('programDays/week1_1')).toEqual(next)
  expect(await historySets()).toEqual([[0, 'SQ0', ['1: 100']]])
  expect(await records('SQ0', 'heaviest')).toHaveProperty('1_1_0_1')

  // Made before programs had numbers.
  const { programNumber: _none, ...older } = next
  await adminDb.write([{ path, set: older }])
  // The next set is made for the program that the store shows, so the day without a number has to
  // get there first.
  await stateWhere(({ firestore }) => firestore.data.dayInfo && !firestore.data.dayInfo.programNumber)
  await log(SQUAT, 1, set('100', '5', '8'))
  expect((await storedLift(SQUAT)).performance).toHaveProperty('1')
})

test("a device that didn't know of some sets neither removes them nor brings cleared ones back", async () => {
  // Gives the set numbers of the squat in the day, then those of each history entry of today. Two
  // equal strings therefore also mean that the history shows one joined entry, not one per device.
  const shown = () => {
    const entries = selectKnownHistory(Store.getState())[today]!.performances
    const lifts = [placeOf(SQUAT).lift, ...entries.map(({ lift }) => lift)]
    return lifts.map(({ performance }) => Object.keys(performance!).join())
  }
  await log(SQUAT, 1, set('100', '5', '8'))
  // Both copies are taken before set 2 is logged, so they stand for what the other device knew.
  const { mainLifts } = await stored<ProgramDay>('programDays/week1_1')
  const [entry] = await history()
  await log(SQUAT, 2, set('110', '5', '8'))

  // It knew only the first set, and has logged a third one.
  const third = set('120', '5', '9')
  mainLifts![0]!.performance![3] = third
  entry!.lift.performance![3] = third
  // A merge replaces a list as a whole, so `mainLifts` arrives with sets 1 and 3 and without 2.
  // `loggedSets` is a map and merges key by key, so its set 3 comes beside what is already there.
  const day = {
    path: `${home}/programDays/week1_1`,
    merge: { mainLifts, loggedSets: { mainLifts: { 0: { 3: third } } } },
  }
  // Two entries for the same lift, one with sets 1 and 2, the other with 1 and 3. Readers have to
  // get them as one with all three.
  const performances = [...(await history()), entry]
  await adminDb.write([day, { path: `${home}/workoutHistory/${today}`, set: { performances } }])
  await expect.poll(shown).toEqual(['1,2,3', '1,2,3'])

  await clear(SQUAT, 1)
  await arrival()
  // The old list comes once more and still contains set 1, which has been cleared since. It must
  // not show again.
  await adminDb.write([day])
  await expect.poll(shown).toEqual(['2,3', '2,3'])
})

test("a set can be cleared when the profile's number has grown under the same program", async () => {
  await log(SQUAT, 1, set('100', '5', '8'))
  await adminDb.write([{ path: home, merge: { currentMacrocycleNumber: 7 } }])
  // Clearing takes the profile's number from the store, so the test waits until the new one is
  // there. The entry still has the old number and is found because both sides name the same
  // program number.
  await stateWhere(({ firebase }) => firebase.profile.currentMacrocycleNumber === 7)
  await clear(SQUAT, 1)
  expect(await historySets()).toEqual([])
  expect(await records('SQ0', 'heaviest')).toEqual({})
})

test.each(['', ' whose history the device has yet to read'])(
  'a set of long ago%s leaves the history when it is cleared',
  async unread => {
    await log(SQUAT, 1, set('100', '5', '8'))
    const performances = await history()
    const path = `${home}/workoutHistory/2026-01-05`
    // Moves the entry to an old date and empties today's history, so that the set can't be found
    // among the recent days.
    await adminDb.write([
      { path, set: { performances } },
      { path: `${home}/workoutHistory/${today}`, set: { performances: [] } },
    ])
    const entriesOf = (state: RootState) => selectWorkoutHistory(state)?.['2026-01-05']?.performances
    await stateWhere(({ firestore }) => !firestore.data.recentHistory![today]!.performances!.length)
    // With the whole history loaded, the store knows the old entry. Otherwise clearing has to look
    // for it in the database.
    if (!unread) {
      await Store.dispatch(getWorkoutHistory())
      await stateWhere(state => entriesOf(state)?.length === 1)
    }
    await clear(SQUAT, 1)
    await stateWhere(state => entriesOf(state)?.length === 0)
    // Removing an old set from the history isn't part of what the clearing waits for, so the
    // server's copy is polled.
    await expect.poll(() => adminDb.get(path)).toEqual({ performances: [] })
  },
)

test('without connection everything works at once, and arrives later as it was done', async () => {
  await log(SQUAT, 1, set('100', '5', '7'))
  const before = await stored('programDays/week1_1')
  await disableNetwork(db)
  // All at the same time: each builds on the one before.
  const outcomes = await Promise.all([
    log(SQUAT, 2, set('110', '5', '8')),
    log(SQUAT, 3, set('120', '5', '9')),
    log(CURL, 0, set('20', '12', '1')),
    Store.dispatch(postNotes({ ...placeOf(BENCH), notes: 'Paused' })),
    clear(SQUAT, 2),
    log(SQUAT, 4, set('115', '5', '9')),
  ])
  expect(outcomes).toEqual(outcomes.map(() => true))
  await stateWhere(() => placeOf(SQUAT).lift.performance?.[4])
  expect(Object.keys(placeOf(SQUAT).lift.performance!)).toEqual(['1', '3', '4'])
  expect(placeOf(BENCH).lift.userNotes).toBe('Paused')
  // The server still has the old day, so everything seen above came from the device alone.
  expect(await adminDb.get(`${home}/programDays/week1_1`)).toEqual(before)

  await enableNetwork(db)
  expect(Object.keys((await storedLift(SQUAT)).performance!)).toEqual(['1', '3', '4'])
  expect((await storedLift(BENCH)).userNotes).toBe('Paused')
  expect(await historySets()).toEqual([
    [0, 'SQ0', ['1: 100', '3: 120', '4: 115']],
    [3, 'BI162', ['0: 20']],
  ])
  // Set 2 was logged and cleared while offline, so its records must not turn up either.
  for (const collection of RECORD_COLLECTIONS)
    expect(Object.keys(await records('SQ0', collection))).toEqual(['1_1_0_1', '1_1_0_3', '1_1_0_4'])
})

test('a set that is cleared after its lift was moved within the day takes no other lift out of the history', async () => {
  await log(SQUAT, 1, set('100', '5', '8'))
  await log(BENCH, 1, set('80', '5', '8'))
  await arrival()
  const { mainLifts, programNumber } = openFields()
  // Reversing the list puts another lift at the position where the squat's set was logged.
  await updateDoc(doc(db, `${home}/programDays/week1_1`), {
    mainLifts: [...mainLifts!].reverse(),
    programNumber,
  })
  await stateWhere(({ firestore }) => firestore.data.dayInfo?.mainLifts?.[0]?.liftID === 1)
  await clear(SQUAT, 1)
  // The bench press now stands where the squat was. Clearing by the present position could miss
  // the squat's entry or hit the wrong one, so the place stored with the set goes first.
  expect((await history()).map(({ performance }) => performance.weight)).toEqual(['80'])
})
