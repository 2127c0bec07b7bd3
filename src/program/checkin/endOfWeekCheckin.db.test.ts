/*
 * Plays the weekly check-in from the store through to the server's documents, with the connection
 * cut at chosen moments: before a request goes out, or after the back end has worked but before
 * its answer arrives. A typical test starts a program, fills in the answers, starts the check-in,
 * clicks a button in the dialog that it raises, then reconnects and resumes. Server documents are
 * read with the admin connection, past the device's own copy. The tests share the user's path and
 * two lists of recorded calls, so they have to run one after the other.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { createSampleDetails, type SampleLifter } from '../../../backend/program/sampleLifter'
import { createTrainingDays } from '#/model/trainingDays'
import type { ProgramDay, ProgramWeek, Weekday } from '#/model/types'
import { db, disableNetwork, enableNetwork, updateDoc, waitForPendingWrites } from '#/state/firebase/client'
import { configureServices, services } from '#/state/services'
import { signOutAction } from '#/state/signOut'
import type { EndOfWeekSheetState } from '#/state/slices/endOfWeekSheet'
import { setActiveDay } from '#/state/slices/userProgram'
import { onAction, Store } from '#/state/store'
import { signUpLifter, stateWhere } from '#/state/testing'
import { dayDoc, weekDoc } from '../day/openDay'
import { setTrainingDayActive } from '../day/trainingDayState'
import { callBackend } from '../documents/backendFunctions'
import { getProgramDays, getProgramWeeks, mirrorProgramDocuments } from '../documents/listeners'
import { selectProgramData } from '../documents/programDocuments'
import { updateOrvaneBlockTypePreferences } from '../making/detailsWriters'
import { answerCheckin as answer, startProgram as startSmallProgram } from '../testing'
import { endOfWeekCheckin } from './endOfWeekCheckin'
import {
  resumeCheckin,
  resumeQuietly,
  selectCheckinBeforeBlock,
  selectWaitingCheckin,
} from './waitingCheckin'

// jsdom draws no dialogs.
HTMLDialogElement.prototype.showModal = () => {}
HTMLDialogElement.prototype.close = () => {}

const findAlert = () => document.querySelector('[role=alertdialog]')
/**
 * Waits for the text and not just for a dialog, because an alert with other words may still be on
 * the page. The click then goes to the alert that is there once the text matches.
 */
async function answerAlert(text: string, button: 'Try again' | 'Later') {
  await vi.waitFor(() => expect(findAlert()?.textContent).toContain(text), 20_000)
  const buttons = Array.from(findAlert()!.querySelectorAll('button'))
  buttons.find(({ textContent }) => textContent === button)!.click()
}

/**
 * The path of the current test's user document, such as `users/abc`. It has to be set before any
 * of the helpers below read from the server.
 */
let home: string
const readDay = async (week: number, day: number) =>
  (await adminDb.get(`${home}/programDays/week${week}_${day}`)) as ProgramDay | undefined
const readWeek = async (week: number) =>
  (await adminDb.get(`${home}/programWeeks/week${week}`)) as unknown as ProgramWeek

/** What the check-ins announced, in order. */
const announced: EndOfWeekSheetState['action'][] = []
// Compares the state before and after an action, so the same value set twice in a row is recorded
// once.
onAction({
  predicate: (_, { endOfWeekSheet }, before) => endOfWeekSheet.action !== before.endOfWeekSheet.action,
  effect: (_, { getState }) => void announced.push(getState().endOfWeekSheet.action),
})

/**
 * Keeps the parameters of the analytics events and drops their names; the tests tell the events
 * apart by `type`.
 */
const events: unknown[] = []
const logEvent = async (_: string, parameters?: object) => void events.push(parameters)
configureServices({ analytics: { ...services.analytics, logEvent } })

/**
 * The weekday matters: from a Monday the first full block has `cycleID` 0, whereas from a
 * Wednesday the preparatory week comes first and that block has 1.
 */
const monday = new Date('2025-01-06T12:00:00Z')
const wednesday = new Date('2025-01-08T12:00:00Z') // with a preparatory week
/**
 * Writes the details straight to the server, has the back end build the program from them and
 * loads the result into the store. `lifter` is spread last, so it can replace the start and the
 * meet too.
 */
async function startProgram(lifter: SampleLifter = {}) {
  home = `users/${await signUpLifter()}`
  const details = createSampleDetails({ start: monday, meet: new Date('2025-07-05T12:00:00Z'), ...lifter })
  await adminDb.write([{ path: `${home}/program/programDetails`, set: { ...details } }])
  await callBackend('powerlifting-createNewProgram')
  await Promise.all([
    Store.dispatch(getProgramWeeks()),
    Store.dispatch(getProgramDays()),
    mirrorProgramDocuments(),
  ])
  // `weeksOf` reads the store without waiting and would throw if `programWeeks` were not there
  // yet.
  await stateWhere(({ firestore }) => firestore.answered.programDays && firestore.data.programWeeks?.week1)
}

/** Logs a set of every lift of a training day, as the app does. */
async function train(week: number, day: number) {
  const { mainLifts = [], programNumber } = (await readDay(week, day))!
  const set = { weight: '100', reps: '5', rpe: '8', units: 'kg', bands: false }
  const logged = mainLifts.map(lift => ({ ...lift, performance: { 1: set } }))
  const { trainingDayStatus } = await readWeek(week)
  // Not awaited, because `updateDoc` resolves only when the server has confirmed the write, and
  // this helper is also used without a connection.
  void updateDoc(dayDoc(week, day), { mainLifts: logged, status: 'complete', programNumber })
  // Days count from 1 and the list from 0, so day 1 is entry 0. `with` returns a copy and leaves
  // the other days as they were read.
  void updateDoc(weekDoc(week), { trainingDayStatus: trainingDayStatus.with(day - 1, 'complete') })
}

/**
 * A missing day gives false, and so does a day with a main lift that lacks its first set.
 */
const hasSets = async (week: number, day: number) =>
  (await readDay(week, day))?.mainLifts?.every(lift => lift.performance?.[1]) ?? false

/**
 * Where a dialog is expected, the tests hold on to this promise, answer the dialog, and await the
 * promise last.
 */
const checkIn = (withProgramModifications = false) =>
  Store.dispatch(endOfWeekCheckin({ withProgramModifications }))

/** The back end does its work, but the line is cut before the app hears of it. */
function loseAnswers(of = /powerlifting-/) {
  // Taken before the stub goes in, so that the stub can still reach the real `fetch` and pass on
  // what doesn't match.
  const { fetch } = globalThis
  vi.stubGlobal('fetch', async (...request: Parameters<typeof fetch>) => {
    if (!of.test(String(request[0]))) return fetch(...request)
    // The database goes offline before the request is sent on, so what the back end writes can't
    // reach the device by way of the listeners either. The request itself still gets through,
    // since the mocked `onLine` doesn't stop `fetch`.
    await loseConnection()
    await fetch(...request)
    // `fetch` rejects with a `TypeError` when the network fails, so to the app this looks like a
    // request that never arrived.
    throw new TypeError('Failed to fetch')
  })
}

/**
 * Both are needed: the mock changes what the browser reports, but the database client would stay
 * connected in spite of it.
 */
const loseConnection = async () => {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  await disableNetwork(db)
}
/**
 * This takes back the `onLine` mock but not a stubbed `fetch`; after `loseAnswers` a test must
 * also call `vi.unstubAllGlobals`.
 */
async function reconnect() {
  vi.restoreAllMocks()
  await enableNetwork(db)
}

const goOn = () => Store.dispatch(resumeQuietly(() => true))
/**
 * Block 0 starts with week 1, so the number of its weeks is also the number of its last week: with
 * four weeks, week 4 ends it and week 5 opens block 1.
 */
const weeksOf = (cycleID: number) =>
  Object.values(Store.getState().firestore.data.programWeeks!).filter(week => week.cycleID === cycleID)
/**
 * Adds up the planned sets of one movement over days 1 to 4, on the server. Days that don't exist
 * add nothing, and a fifth day would not be counted.
 */
const countSets = async (week: number, movement: string) => {
  const days = await Promise.all([1, 2, 3, 4].map(day => readDay(week, day)))
  const lifts = days.flatMap(day => day?.mainLifts ?? []).filter(lift => lift.exercise.movement === movement)
  return lifts.reduce((sum, { sets }) => sum + Number(sets), 0)
}

// Emptied in place, since the listener and `logEvent` go on pushing into these same arrays.
beforeEach(() => {
  announced.splice(0)
  events.splice(0)
})
// A test that fails halfway can leave a stub, a cut connection or an open dialog behind, which
// would upset the next one.
afterEach(async () => {
  vi.unstubAllGlobals()
  await reconnect()
  findAlert()?.remove()
})

test.each(['orvane', 'pyrrel'] as const)(
  'the answer gets lost on Sunday, they train on Monday, and their sets outlast the next attempt: %s',
  async engine => {
    await startProgram({ engine })
    const lastWeek = weeksOf(0).length
    // Week 1 has only the following week adjusted, while the last week of block 0 has a whole
    // block built. The lost answer must do no harm in either case.
    for (const [week, text] of [
      [1, 'Your next week will be adjusted once you are online.'],
      [lastWeek, 'Your next block will be built once you are online.'],
    ] as const) {
      answer(week)
      loseAnswers()
      const sunday = checkIn()
      await answerAlert(text, 'Later')
      await sunday
      // `splice(0)` hands over the list and empties it, so the expectations further down see only
      // what comes after this point.
      expect(announced.splice(0)).toContain('check_in_postponed')
      expect(selectWaitingCheckin(Store.getState())).toBe(week)
      expect(selectCheckinBeforeBlock(Store.getState())).toBe(week === 1 ? undefined : week)

      // The stub has to go before `goOn`, or the resumed check-in would lose its answer as well.
      vi.unstubAllGlobals()
      await reconnect()
      // These sets go into a week that the back end has already changed, although the app never
      // heard of it. Doing that work over again would wipe them out.
      await train(week + 1, 1)
      await goOn()
      expect(await hasSets(week + 1, 1)).toBe(true)
      expect(selectWaitingCheckin(Store.getState())).toBeUndefined()
      // Nobody is led away from what they do, except to the review of their block.
      expect(announced.includes('end_of_block_complete')).toBe(week === lastWeek)
      expect(announced).not.toContain('end_of_week_complete')
    }
  },
)

/**
 * Three days and five, against the four that the sample lifter's weeks have otherwise.
 */
const [fewer, more] = [
  createTrainingDays('monday', 'wednesday', 'saturday'),
  createTrainingDays('monday', 'tuesday', 'wednesday', 'friday', 'saturday'),
]
// The last column is what week 2 must look like in the end. If it shrinks from four days to three
// while day 4 is running, that day is kept: three pending and one active. If day 1 is running,
// three days are enough.
test.each([
  ['fewer', 1, fewer, monday, ['active', 'pending', 'pending']],
  ['fewer', 4, fewer, monday, ['pending', 'pending', 'pending', 'active']],
  ['fewer', 4, fewer, wednesday, ['pending', 'pending', 'pending', 'active']],
  ['more', 1, more, monday, ['active', 'pending', 'pending', 'pending', 'pending']],
])(
  'by an answer that got lost their week has %s days, and all of them can be trained, also day %i, which runs',
  async (_, activeDay, newTrainingDays, start, statuses) => {
    await startProgram({ engine: 'pyrrel', start })
    const { programModifiers } = Store.getState().endOfWeekSheet
    answer(1, { newTrainingDays, programModifiers: { ...programModifiers, trainingDays: true } })
    // Narrower than the default pattern, so other back-end calls keep their answers and the line
    // is cut only at one of these two.
    loseAnswers(/endOfWeekMods|createBlock/)
    const sunday = checkIn(true)
    await answerAlert('No Connection', 'Later')
    await sunday
    vi.unstubAllGlobals()
    // The device still has the old week 2 here, because its database went offline before the back
    // end changed that week. A day 4 can therefore be started that the new plan no longer has.
    Store.dispatch(setActiveDay({ activeWeek: 2, activeDay }))
    await Store.dispatch(setTrainingDayActive())
    await reconnect()
    await goOn()
    expect(Store.getState().firestore.data.programWeeks!.week2!.trainingDayStatus).toEqual(statuses)
    // A day's status is stored twice, in the week's list and in its own document, and the two have
    // to agree.
    const days = await Promise.all(statuses.map((_, index) => readDay(2, index + 1)))
    expect(days.map(day => day?.status)).toEqual(statuses)
    expect(days.every(day => day?.mainLifts?.length)).toBe(true)
  },
)

test('without signal they train the planned week, which is adjusted around that later', async () => {
  await startProgram({ volume: 2 })
  const planned = await countSets(3, 'SQ')
  answer(2, { mainLiftsReport: { squat: 5, bench: 3, deadlift: 3, upperPull: 3 } })
  await loseConnection()
  const sunday = checkIn()
  await answerAlert('No Connection', 'Later')
  await sunday
  // The profile moves on to week 3 while the connection is down, so the lifter can train without
  // waiting for the adjustment.
  await stateWhere(({ firebase }) => firebase.profile.currentWeek === 3)
  await expect
    .poll(() => Store.getState().firestore.data.programWeeks?.week2)
    .toMatchObject({ status: 'complete', readiness: [5, 3, 3] })
  await train(3, 1)
  await goOn() // still in the cellar
  // The quiet attempt can't succeed without a connection, and neither a dialog nor a loading
  // screen may show that it was made.
  expect(findAlert()).toBeNull()
  expect(Store.getState().globalUI.showLoading).toBe(false)

  await reconnect()
  await goOn()
  expect(await hasSets(3, 1)).toBe(true)
  // The high squat score adds one set over the whole of week 3, such as 13 instead of 12, and the
  // day with logged sets has to survive that.
  expect(await countSets(3, 'SQ')).toBe(planned + 1)
  expect(await readWeek(2)).toMatchObject({ mindset: 'Patience', checkIn: { number: 1 } })
})

test('of two devices that check a week in, the one that reaches the server first counts on both', async () => {
  await startProgram()
  const planned = await countSets(2, 'SQ')
  // The phone reports 5 for the squat and the tablet 3, so the number of squat sets at the end
  // tells whose answers shaped week 2.
  answer(1, { mindset: 'Phone', mainLiftsReport: { squat: 5, bench: 3, deadlift: 3, upperPull: 3 } })
  await loseConnection()
  const checkedIn = checkIn()
  await vi.waitFor(() => expect(findAlert()?.textContent).toContain('once you are online'), 20_000)
  const tablet = {
    ...{ status: 'complete', mindset: 'Tablet', readiness: [3, 3, 3] },
    checkIn: { number: 1, date: new Date('2025-01-12T18:00:00Z') },
    doneCheckIns: { weekToWeekAdjustment: 1 },
  }
  // Written past the phone, which is offline and learns of it only after `reconnect`.
  await adminDb.write([
    { path: `${home}/programWeeks/week1`, merge: tablet },
    { path: home, merge: { currentWeek: 2 } },
  ])
  await reconnect()
  await answerAlert('once you are online', 'Try again')
  await checkedIn
  await stateWhere(({ firestore }) => firestore.data.programWeeks?.week1?.mindset === 'Tablet')
  expect(await readWeek(1)).toMatchObject(tablet)
  expect(await countSets(2, 'SQ')).toBe(planned)
})

test('a block that can’t be built is not entered before it is', async () => {
  // The block of this small program ends with week 2, so the check-in below has to build the next
  // one.
  home = await startSmallProgram()
  await Store.dispatch(getProgramDays())
  const chooseDays = (...days: Weekday[]) =>
    adminDb.write([
      {
        path: `${home}/program/programDetails`,
        merge: { userProgramData: { trainingDays: createTrainingDays(...days) } },
      },
    ])
  await chooseDays('monday') // too few for the back end
  answer(2)
  const checkedIn = checkIn()
  await vi.waitFor(
    () => expect(findAlert()?.textContent).toContain('please contact support at https://'),
    9000,
  )
  // The failed build must leave the user where they were, in week 2 of block 0, and not in a week
  // without training days.
  expect(await adminDb.get(home)).toMatchObject({ currentWeek: 2, currentBlock: 0 })
  await chooseDays('monday', 'tuesday', 'friday')
  await answerAlert('Unexpected error', 'Later')
  await checkedIn
  await Store.dispatch(resumeCheckin())
  expect(announced).toContain('end_of_week_complete')
  // The admin connection sees the client's writes only after they have been sent.
  await waitForPendingWrites(db)
  expect(await adminDb.get(home)).toMatchObject({ currentWeek: 3, currentBlock: 1 })
  // The device has the new week already, for whoever is without signal from now on.
  expect(Store.getState().firestore.data.programDays).toHaveProperty('week3_1')
})

test('a week that the server refuses is checked in with the next attempt', async () => {
  await startProgram()
  const path = `${home}/programWeeks/week1`
  const week = (await adminDb.get(path))!
  answer(1)
  // Cuts off the database alone, unlike `loseConnection`: the browser still reports a connection
  // while the write waits.
  await disableNetwork(db)
  const checkedIn = checkIn()
  // The week disappears while the check-in's write is still queued, so the server turns it down
  // when it arrives.
  await adminDb.write([{ path, delete: true }])
  await enableNetwork(db)
  await vi.waitFor(() => expect(findAlert()?.textContent).toContain('Unexpected error'), 9000)
  await adminDb.write([{ path, set: week }])
  await stateWhere(({ firestore }) => firestore.data.programWeeks?.week1)
  await answerAlert('Unexpected error', 'Try again')
  await checkedIn
  expect(await readWeek(1)).toMatchObject({ status: 'complete', doneCheckIns: { weekToWeekAdjustment: 1 } })
})

test('a preparatory week ends without the server', async () => {
  await startProgram({ start: wednesday })
  await loseConnection()
  answer(1)
  // Awaited at once, as there must be no dialog to answer although the connection is down.
  await checkIn()
  expect(announced).toContain('end_of_week_complete')
  expect(events).toEqual([{ blockType: expect.stringMatching(/^R/), type: 'non-updating' }])
  const { endOfWeekSheet } = await stateWhere(({ firebase }) => firebase.profile.currentWeek === 2)
  expect(endOfWeekSheet).toMatchObject({ action: 'close_end_of_week_sheet', week: '', waiting: [] })
})

test('what they change in a preparatory week is in the block behind it', async () => {
  await startProgram({ start: wednesday })
  const data = {
    trainingDays: createTrainingDays('monday', 'wednesday', 'friday'),
    trainingDaysPerWeek: 3,
    benchFrequency: 3,
  }
  await updateOrvaneBlockTypePreferences({ blockType: 'workCapacity', data })
  await stateWhere(
    state => selectProgramData(state)?.orvaneBlockTypePreferences?.workCapacity?.trainingDaysPerWeek === 3,
  )
  // The new preference alone leaves the planned block at four days. It is the check-in that builds
  // the block again, with three.
  expect(await readWeek(2)).toMatchObject({ trainingDaysCount: 4 })
  answer(1)
  await checkIn()
  expect(await readWeek(2)).toMatchObject({ trainingDaysCount: 3 })
  expect(await adminDb.get(home)).toMatchObject({ currentWeek: 2, currentBlock: 1 })
})

test('their new answers change the program, and a powerbuilder’s week has a score more', async () => {
  await startProgram({ engine: 'pyrrel', program: 'powerbuilding' })
  const { programModifiers } = Store.getState().endOfWeekSheet
  // The bench goes from 0 to 2 between the rounds, so the second can't pass on what the first has
  // stored.
  for (const [week, weakness] of [
    [1, 0],
    [weeksOf(0).length, 2],
  ] as const) {
    const newWeaknesses = { squat: 2, bench: weakness, deadlift: 0 }
    Store.dispatch({ type: 'MODIFY_WEAKNESSES', newWeaknesses })
    answer(week, { programModifiers: { ...programModifiers, weaknesses: true } })
    await checkIn(true)
    expect(await adminDb.get(`${home}/program/programDetails`)).toMatchObject({
      userLiftingData: { squat: { weakness: 2 }, bench: { weakness } },
    })
  }
  expect(await readWeek(1)).toMatchObject({ readiness: [3, 3, 3, 3], accReadiness: { chest: 3 } })
  expect(events).toMatchObject([{ type: 'end_of_week_with_mods' }, { type: 'endOfBlock' }])
  expect(announced).toEqual(expect.arrayContaining(['end_of_week_complete', 'end_of_block_complete']))
})

test('only who decides to repeat a complete week clears the next one', async () => {
  await startProgram()
  answer(1)
  await checkIn()
  await train(2, 1)
  // Puts the user past week 2, so that a check-in of week 1 that wrongly counted anew would show
  // by leading them back.
  await adminDb.write([{ path: home, merge: { currentWeek: 3 } }])
  await stateWhere(({ firebase }) => firebase.profile.currentWeek === 3)
  answer(1) // as from a device that has not heard of the first time
  await checkIn()
  expect(await hasSets(2, 1)).toBe(true)
  expect(await adminDb.get(home)).toMatchObject({ currentWeek: 3 })

  // They have turned back behind the dialog, and trained a day of the week once more.
  Store.dispatch({ type: 'REPEAT_CHECKIN', week: 1 })
  // A repetition clears the next week only if the repeated week is still complete when it is
  // checked in. Here it is pending again, so the sets in week 2 stay.
  await adminDb.write([{ path: `${home}/programWeeks/week1`, merge: { status: 'pending' } }])
  await stateWhere(({ firestore }) => firestore.data.programWeeks?.week1?.status === 'pending')
  answer(1)
  await checkIn()
  expect(await hasSets(2, 1)).toBe(true)

  // The check-in just before has made week 1 complete again, so this time the repetition does
  // clear week 2.
  Store.dispatch({ type: 'REPEAT_CHECKIN', week: 1 })
  answer(1)
  await checkIn()
  expect(await hasSets(2, 1)).toBe(false)
})

test('a repeated week end clears the next week or, at the end of a block, the next block, and nothing else', async () => {
  await startProgram()
  const last = weeksOf(0).length
  for (let week = 1; week <= last; week++) {
    answer(week)
    await checkIn()
  }
  const repeat = async (week: number) => {
    Store.dispatch({ type: 'REPEAT_CHECKIN', week })
    answer(week)
    await checkIn()
  }
  const readPlace = async () => (await adminDb.get(home))!
  // Sets on both sides of the block's border show what a repetition clears. With four weeks in
  // block 0, weeks 4, 5 and 6 have sets: repeating week 3 clears week 4 alone, and repeating week
  // 4 clears 5 and 6.
  await train(last, 1)
  await train(last + 1, 1)
  await train(last + 2, 1)

  await repeat(last - 1)
  expect(await readPlace()).toMatchObject({ currentWeek: last, currentBlock: 0 })
  expect(await hasSets(last, 1)).toBe(false)
  expect(await readWeek(last)).not.toHaveProperty('checkIn')
  // The next check-in must not start while the store still has the week as complete.
  await stateWhere(({ firestore }) => firestore.data.programWeeks?.[`week${last}`]?.status === 'pending')
  // This one is no repetition. It leads into block 1, which exists already, and must leave the
  // sets there alone.
  answer(last)
  await checkIn()
  expect(await readPlace()).toMatchObject({ currentWeek: last + 1, currentBlock: 1 })
  expect(await hasSets(last + 1, 1)).toBe(true)

  await repeat(last)
  expect(await readPlace()).toMatchObject({ currentWeek: last + 1, currentBlock: 1 })
  expect(await hasSets(last + 1, 1)).toBe(false)
  expect(await hasSets(last + 2, 1)).toBe(false)
  expect(await readWeek(last + 1)).toMatchObject({ trainingDayStatus: Array(4).fill('pending') })
})

test('what they change in a check-in that waits also counts when a repeated one takes its place', async () => {
  await startProgram({ start: wednesday })
  const { programModifiers } = Store.getState().endOfWeekSheet
  await loseConnection()
  Store.dispatch({ type: 'MODIFY_WEAKNESSES', newWeaknesses: { squat: 2, bench: 1, deadlift: 0 } })
  answer(1, { programModifiers: { ...programModifiers, weaknesses: true } })
  const first = checkIn(true)
  await answerAlert('No Connection', 'Later')
  await first
  // The next `answerAlert` looks for the same text and would click in the old dialog if that were
  // still open.
  await vi.waitFor(() => expect(findAlert()).toBeNull())
  Store.dispatch({ type: 'REPEAT_CHECKIN', week: 1 })
  answer(1)
  // Runs without modifications, so the new weaknesses can come only from the first check-in, whose
  // place this one takes.
  const second = checkIn()
  await answerAlert('No Connection', 'Later')
  await second

  await reconnect()
  await Store.dispatch(resumeCheckin())
  expect(Store.getState().endOfWeekSheet.waiting).toEqual([])
  expect(await adminDb.get(`${home}/program/programDetails`)).toMatchObject({
    userLiftingData: { squat: { weakness: 2 }, bench: { weakness: 1 } },
  })
})

test('who checks an old week in late stays in the block that they train', async () => {
  await startProgram()
  const lastWeek = weeksOf(0).length
  // With four weeks in block 0 this is week 6 in block 1, whereas the check-in of week 2 would
  // otherwise lead to week 3 in block 0.
  const place = { currentWeek: lastWeek + 2, currentBlock: 1 }
  await adminDb.write([{ path: home, merge: place }])
  await stateWhere(({ firebase }) => firebase.profile.currentWeek === place.currentWeek)
  answer(2)
  await checkIn()
  expect(await readWeek(2)).toMatchObject({ status: 'complete' })
  expect(await adminDb.get(home)).toMatchObject(place)
})

test('while the end of a block waits, old weeks lead on to it and not back', async () => {
  await startProgram()
  const last = weeksOf(0).length
  await loseConnection()
  // Checks a week in without a connection; `place` is the week in which the user must be
  // afterwards. The day that they had open must be closed by then.
  const end = async (week: number, place: number) => {
    Store.dispatch(setActiveDay({ activeWeek: week, activeDay: 1 }))
    answer(week)
    const checkedIn = checkIn()
    await answerAlert('No Connection', 'Later')
    await checkedIn
    await vi.waitFor(() => expect(findAlert()).toBeNull())
    const { userProgram } = await stateWhere(({ firebase }) => firebase.profile.currentWeek === place)
    expect(userProgram.activeWeek).toBeNull()
  }
  // With four weeks, week 4 waits and the user stays there, as block 1 can't be built yet. Week 1
  // then leads to 4 as well, not to 2. Once they choose to repeat week 1, the weeks lead on one by
  // one: 2, 3, 4.
  await end(last, last)
  await end(1, last)
  Store.dispatch({ type: 'REPEAT_CHECKIN', week: 1 })
  for (let week = 1; week < last; week++) await end(week, week + 1)
  await reconnect()
  await goOn()
  expect(await adminDb.get(home)).toMatchObject({ currentWeek: last + 1, currentBlock: 1 })
})

test('a preparatory week that ends late leads to no block that is yet to be built', async () => {
  await startProgram({ start: wednesday })
  // The preparatory week comes before this block, so the number of its weeks is not the number of
  // its last week.
  const last = weeksOf(1).at(-1)!.startingWeek
  await loseConnection()
  answer(last)
  const checkedIn = checkIn()
  await answerAlert('No Connection', 'Later')
  await checkedIn
  answer(1)
  await checkIn()
  const { firebase } = await stateWhere(
    ({ firestore }) => firestore.data.programWeeks?.week1?.status === 'complete',
  )
  // By itself the preparatory week leads to week 2. Here the later check-in still waits, so the
  // user stays in the last week of block 1.
  expect(firebase.profile).toMatchObject({ currentWeek: last, currentBlock: 1 })
})

test('another program and a sign-out have no use for a check-in that waits', async () => {
  await startProgram()
  const postpone = async (week: number) => {
    answer(week)
    await loseConnection()
    const checkedIn = checkIn()
    await answerAlert('No Connection', 'Later')
    await checkedIn
    expect(selectWaitingCheckin(Store.getState())).toBe(week)
  }
  await postpone(1)
  // The program is replaced while this device is offline, so the waiting check-in belongs to weeks
  // that no longer exist and must be dropped, not sent.
  await callBackend('powerlifting-regenerateUserProgram', { fullReset: true }) // on another device
  await reconnect()
  await stateWhere(state => selectWaitingCheckin(state) === undefined)
  await stateWhere(({ firestore }) => firestore.data.programWeeks?.week1?.status === 'pending')
  expect(await readWeek(1)).toMatchObject({ status: 'pending' })
  expect(await adminDb.get(home)).toMatchObject({ currentWeek: 1 })
  answer(1)
  await checkIn()
  expect(announced).toContain('end_of_week_complete')

  await postpone(2)
  // The action alone has to empty the list, without the rest of the sign-out.
  Store.dispatch(signOutAction())
  expect(selectWaitingCheckin(Store.getState())).toBeUndefined()
})
