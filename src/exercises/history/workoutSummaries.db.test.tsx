/*
 * Checks where `useRecentWorkouts` gets its workouts with and without a connection. The same
 * mounted hook is read twice: first offline, when it must fall back on the log of sets, and again
 * once the network returns, when the stored history must take over.
 */
import { expect, onTestFinished, test } from 'vitest'
import { DAY } from '#/model/dates'
import { adminDb } from '../../../backend/testing/admin'
import type { ExerciseHistoryEntry, SetPerformance } from '#/model/exerciseTypes'
import { getWorkoutHistory } from '#/program/documents/listeners'
import { startProgram } from '#/program/testing'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { showHook } from '#/state/testingHooks'
import { useRecentWorkouts } from './workoutSummaries'

test('the last five workouts stand first, and without a connection the log of all sets tells them', async () => {
  const home = await startProgram('pyrrel')
  const entry = (id: string, daysAgo: number, type: ExerciseHistoryEntry['type'], amount = 500) => ({
    path: `${home}/exercises/SQ0/history/${id}`,
    set: { type, amount, units: 'kg', date: new Date(Date.now() - daysAgo * DAY) },
  })
  // A logged weight is a string, whereas the history entries above have numeric amounts, so the
  // expected values also show which source was used.
  const workout = (currentWeek: number, weight: string) => {
    const set: SetPerformance = { weight, reps: '5', rpe: '8', units: 'kg' }
    const lift = { exercise: { exerciseShortcode: 'SQ0' }, performance: { 1: set } }
    return { performances: [{ currentWeek, currentDay: 1, isAccessory: false, performance: set, lift }] }
  }
  await adminDb.write([
    ...[1, 2, 3, 4, 5, 6, 7].map(n => entry(`workout${n}`, 2 * n, n === 3 ? 'meet' : 'straight', 200 - n)),
    entry('typed', 0, 'userEntered'),
    entry('estimate', 1, 'AIEstimate'),
    entry('learned', 3, 'rpe10'),
    { path: `${home}/workoutHistory/2026-01-05`, set: workout(8, '180') },
    { path: `${home}/workoutHistory/2026-01-07`, set: workout(9, '185') },
    // The day that is open.
    { path: `${home}/workoutHistory/2026-01-09`, set: workout(1, '190') },
  ])
  // The log has to be loaded while there is still a connection, as the hook is mounted only after
  // it is cut.
  await Store.dispatch(getWorkoutHistory())

  await disableNetwork(db)
  onTestFinished(() => enableNetwork(db))
  const shown = showHook(() => useRecentWorkouts('SQ0'))
  const amounts = () => shown.current?.workouts.map(({ amount }) => amount)
  // The 190 of January 9 is left out, and the newer of the other two days stands first.
  await expect.poll(amounts).toEqual(['185', '180'])

  await enableNetwork(db)
  await expect.poll(amounts).toEqual([199, 198, 197, 196, 195])
})
