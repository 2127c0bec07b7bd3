/*
 * These flows log sets while the back end can't be reached and then check that each one arrives
 * exactly once. Every test creates a lifter of its own, logs through the page, and reads the
 * result twice: on the screen by the labels of finished sets, and on the server through `adminDb`.
 * The server side is always polled with `eventually`, since the sets arrive some time after the
 * line is restored. `line.cut()`, `line.silence()` and `line.restore()` mark the stages, so their
 * place between the steps matters.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import type { PerformancePost } from '#/model/exerciseTypes'
import { withAllSets } from '#/model/storedDays'
import type { ProgramDay } from '#/model/types'
import {
  createLifter,
  findDay,
  logNextSet,
  openTraining,
  resumeSession,
  signIn,
  startSession,
} from './lifter'
import { eventually, openPhone, type Page } from './phone'

async function openPhoneOf(email: string) {
  const phone = await openPhone({ path: '/sign-in' })
  await signIn(phone.page, email)
  return phone
}

const storedLifts = async (home: string) =>
  withAllSets((await adminDb.get(`${home}/programDays/week1_1`)) as unknown as ProgramDay).mainLifts!

/** Waits until the squats stand on the server, once each: in the day, in the history and among the records. */
async function expectStored(home: string, loads: string[]) {
  // Sets are keyed by number from 1, so three loads must give the keys '1', '2' and '3'.
  // JavaScript lists such keys in ascending order, whatever order they were written in.
  const sets = loads.map((_, index) => String(index + 1))
  await eventually(async () =>
    expect(Object.keys((await storedLifts(home))[0]!.performance ?? {})).toEqual(sets),
  )
  // The entries of all history documents are put into one list, which must equal a list with a
  // single element. A workout written twice would add a second inner array and fail here.
  await eventually(async () => {
    const history = await adminDb.list(`${home}/workoutHistory`)
    const entries = history.flatMap(({ fields }) => fields.performances as PerformancePost[])
    const logged = entries.map(({ lift }) => Object.values(lift.performance!).map(({ weight }) => weight))
    expect(logged).toEqual([loads])
  })
  await eventually(async () => {
    const heaviest = await adminDb.list(`${home}/exercises/SQ0/heaviest`)
    expect(heaviest.map(({ fields }) => fields.weightKG)).toEqual(loads)
  })
}

test('sets logged without connection survive a restart and arrive once, in order', async () => {
  const { email, home } = await createLifter()
  const { page, line } = await openPhoneOf(email)
  const log = (weight: string) => logNextSet(page, 'Comp Squat', weight)
  const done = page.getByRole('button', { name: /^Set .* done$/ })
  // The pattern takes the digits right before " kg x", so "105 kg x" gives '105'. Keep the loads
  // whole: from "102.5 kg x" it would take only '5'.
  const expectLoads = (...loads: string[]) =>
    eventually(async () => {
      const rows = await done.evaluateAll(all => all.map(row => row.ariaLabel))
      expect(rows.map(row => /(\d+) kg x/.exec(row!)?.[1])).toEqual(loads)
    })
  await findDay(page).waitFor()

  line.silence()
  await page.reload()
  await openTraining(page)
  await startSession(page) // before the sign-in service is given up
  line.cut()
  // The third set is logged with 115 and then cleared, so that a removal is also among the changes
  // made without connection. Only 100 and 105 may be left, and 110 takes the third place after the
  // restart.
  for (const weight of ['100', '105', '115']) await log(weight)
  await done.last().click()
  await page.getByRole('button', { name: 'Clear' }).click()
  await expectLoads('100', '105')

  line.silence()
  await page.reload()
  await openTraining(page)
  await resumeSession(page)
  await expectLoads('100', '105')
  await log('110')
  await expectLoads('100', '105', '110')
  // Proves that nothing has reached the server so far. Without this check the test could pass even
  // if the sets had slipped through before the restore.
  expect((await storedLifts(home))[0]!.performance).toBeUndefined()

  line.restore()
  await expectStored(home, ['100', '105', '110'])
  await expectLoads('100', '105', '110')
})

test('a set that was shown is safe, even if the page is gone in the same moment', async () => {
  const { email, home } = await createLifter()
  const { page } = await openPhoneOf(email)
  await startSession(page)
  const loads = ['100', '105', '110']
  for (const load of loads) {
    // The wait is set up before the set is logged, because the reload may come before `logNextSet`
    // returns and its event would be missed.
    const reloaded = page.waitForEvent('load')
    // Reloads the page from inside as soon as the finished set is visible, which is sooner than a
    // step sent from the test could do it. A set that is in the document but still hidden doesn't
    // count. The observer goes with the page it watches, so each round installs a new one.
    await page.evaluate(`new MutationObserver(() => {
      const set = document.querySelector('[aria-label*="${load} kg x"][aria-label$="done"]')
      if (set?.checkVisibility()) location.reload()
    }).observe(document.body, { subtree: true, childList: true, attributes: true })`)
    await logNextSet(page, 'Comp Squat', load)
    await reloaded
    await openTraining(page)
    await resumeSession(page)
    await page.getByRole('button', { name: `${load} kg x` }).waitFor()
  }
  await expectStored(home, loads)
})

test('what two tabs and a second phone log without connection is there once on all of them, also when one is killed', async () => {
  const { email, home } = await createLifter()
  const phone = await openPhoneOf(email)
  await startSession(phone.page)
  await phone.page.getByRole('button', { name: /^Set/ }).first().waitFor()
  // A page of the same context shares its storage and its back-end ports with the first one. The
  // second phone below gets a context and a line of its own.
  const tab = await phone.page.context().newPage()
  await tab.goto(new URL('/', phone.page.url()).href)
  await openTraining(tab)
  const other = await openPhoneOf(email)
  // Both join the session that the first page started, and they do so before the lines are cut.
  await Promise.all([resumeSession(tab), resumeSession(other.page)])

  phone.line.cut()
  other.line.cut()
  const logSets = async (page: Page, lift: string) => {
    for (const weight of ['50', '55', '60']) await logNextSet(page, lift, weight)
  }
  // Each page trains a different lift, so no two of them write the same set. Together they log
  // nine sets at the same time.
  await Promise.all([
    logSets(phone.page, 'Comp Squat'),
    logSets(tab, 'Bench Press'),
    logSets(other.page, 'Cable Pushdown'),
  ])
  const restart = async (page: Page) => {
    await page.reload()
    await openTraining(page)
    await resumeSession(page)
  }
  other.line.silence() // the page itself needs a connection
  await restart(other.page)

  phone.line.restore()
  other.line.restore()
  // Turns each lift into its set numbers, such as '1,2,3'. A lift without a performance gives an
  // empty string, so a missing one shows up as a difference and doesn't throw.
  const numbersOf = (lifts: readonly { performance?: object }[]) =>
    lifts.map(({ performance = {} }) => Object.keys(performance).join())
  const all = ['1,2,3', '1,2,3', '1,2,3']
  await eventually(async () => expect(numbersOf(await storedLifts(home))).toEqual(all), 60) // clients come back by their own steps
  await eventually(async () => {
    const history = await adminDb.list(`${home}/workoutHistory`)
    const entries = history.flatMap(({ fields }) => fields.performances as PerformancePost[])
    expect(numbersOf(entries.map(({ lift }) => lift))).toEqual(all)
  })
  // Nine is three lifts of three sets, so each page must show what the other two logged as well as
  // its own.
  const expectAll = (page: Page) =>
    eventually(async () => expect(await page.getByRole('button', { name: /^Set .* done$/ }).count()).toBe(9))
  for (const page of [phone.page, tab, other.page]) await expectAll(page)
  // The first phone and the second one are loaded anew, to see that the merged sets are there
  // after a restart too.
  for (const { page } of [phone, other]) {
    await restart(page)
    await expectAll(page)
  }
})
