/*
 * Follows two sets that are logged while the database is offline through a sign-out, a second user
 * on the same device and the return of the first. The app's side goes through the store and the
 * client, while the admin connection reads what the server has received in the end.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { postPerformance } from '../day/logSet'
import { openDay } from '../day/openDay'
import { startProgram } from '../testing'
import type { ProgramDay } from '#/model/types'
import {
  auth,
  db,
  disableNetwork,
  enableNetwork,
  signInWithEmailAndPassword,
  waitForPendingWrites,
} from '#/state/firebase/client'
import { Store } from '#/state/store'
import { PASSWORD, signUpLifter } from '#/state/testing'
import { handleLogout } from './signOut'

test('sets logged without connection just before signing out arrive when the lifter is back', async () => {
  const home = await startProgram()
  const email = auth.currentUser!.email!
  const lift = openDay(Store.getState()).fields.mainLifts![0]!
  const performance = { weight: '100', reps: '5', rpe: '8', units: 'kg' } as const
  const place = { isAccessory: false, lift, currentWeek: 1, currentDay: 1, isMaxTest: false }
  await disableNetwork(db)
  const logged = [1, 2].map(setIndex => Store.dispatch(postPerformance({ ...place, setIndex, performance })))
  // With the network off, `isAllSent` gives up after 300 ms and answers false, so `handleLogout`
  // skips `noChangesOf` and the two writes stay queued for their owner.
  await Store.dispatch(handleLogout())
  expect(auth.currentUser).toBeNull()
  expect(await Promise.all(logged)).toEqual([true, true])

  await enableNetwork(db)
  await signUpLifter() // somebody else, on the same phone
  await signInWithEmailAndPassword(auth, email, PASSWORD)
  await waitForPendingWrites(db)
  const { mainLifts } = (await adminDb.get(`${home}/programDays/week1_1`)) as unknown as ProgramDay
  expect(mainLifts![0]!.performance).toEqual({ 1: performance, 2: performance })
  const [day] = await adminDb.list(`${home}/workoutHistory`)
  expect(day!.fields.performances).toMatchObject([
    { lift: { performance: { 1: performance, 2: performance } } },
  ])
})
