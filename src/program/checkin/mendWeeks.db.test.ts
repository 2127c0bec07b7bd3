/*
 * Puts the running week mender between two devices that disagree: the app's Store is one, and
 * admin writes to the database stand for the other. Writes made while the network is disabled are
 * held back and land after the tablet's once it is enabled again, so the outdated knowledge
 * arrives last. Each test then polls the stored documents until they are in line again.
 */
import { beforeEach, expect, onTestFinished, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { getUid } from '#/state/profile'
import { Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { setTrainingDayActive, skipTrainingDay } from '../day/trainingDayState'
import { getProgramDays } from '../documents/listeners'
import { openTrainingDay, startProgram } from '../testing'
import { mendWeeks } from './mendWeeks'

let home: string
beforeEach(async () => {
  home = await startProgram()
  await Store.dispatch(getProgramDays())
  // The mender starts here at once; what is handed over for the end of the test is its unsubscribe
  // function.
  onTestFinished(mendWeeks(getUid()!))
})

/**
 * Paths are relative to the lifter's own document, so an empty path changes the profile itself.
 */
const onTablet = (changes: Record<string, object>) =>
  adminDb.write(Object.entries(changes).map(([path, merge]) => ({ path: home + path, merge: { ...merge } })))

const checkedIn = (day: number) => ({
  status: 'complete',
  checkIn: { number: 1, date: new Date(Date.UTC(2030, 0, day)) },
})

test('a day that one device has skipped without connection leaves the others of its week as they are', async () => {
  await disableNetwork(db)
  await Store.dispatch(skipTrainingDay({}))
  await onTablet({
    '/programDays/week1_2': { status: 'complete' },
    '/programWeeks/week1': { trainingDayStatus: ['pending', 'complete'] },
  })
  await enableNetwork(db)
  await expect
    .poll(() => adminDb.get(`${home}/programWeeks/week1`), { timeout: 5000 })
    .toMatchObject({ trainingDayStatus: ['skipped', 'complete'] })
})

test('a session that was begun without connection takes nobody back who has gone on meanwhile', async () => {
  await openTrainingDay(2, 1)
  await disableNetwork(db)
  await Store.dispatch(setTrainingDayActive())
  await stateWhere(({ firebase }) => firebase.profile.currentWeek === 2)
  await onTablet({
    '/programWeeks/week1': checkedIn(6),
    '/programWeeks/week2': checkedIn(13),
    '/programWeeks/week3': { status: 'pending' },
    '/programBlocks/Block1': { status: 'active' },
    '': { currentWeek: 3, currentBlock: 1 },
  })
  await enableNetwork(db)
  // Seeing week 2 first proves that the late write has landed. Without this, the next poll could
  // pass on the tablet's own 3.
  await expect.poll(() => adminDb.get(home), { timeout: 5000 }).toMatchObject({ currentWeek: 2 })
  await expect
    .poll(() => adminDb.get(home), { timeout: 5000 })
    .toMatchObject({ currentWeek: 3, currentBlock: 1 })
})

test('who checks a week in anew does the next one again', async () => {
  // Week 1 was checked in on the 14th, after week 2 on the 13th, so the search for the lifter's
  // place stops at week 2 although week 3 is open.
  await onTablet({
    '/programWeeks/week1': checkedIn(14),
    '/programWeeks/week2': checkedIn(13),
    '/programWeeks/week3': { status: 'pending' },
    '/programBlocks/Block1': { status: 'active' },
  })
  await expect
    .poll(() => adminDb.get(home), { timeout: 5000 })
    .toMatchObject({ currentWeek: 2, currentBlock: 0 })
  // Longer than the second the mender waits before it acts, so a further move to week 3 would
  // show.
  await new Promise(resolve => setTimeout(resolve, 1500))
  expect(await adminDb.get(home)).toMatchObject({ currentWeek: 2 })
})
