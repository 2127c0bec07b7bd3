/*
 * Runs the history hooks and the deletion of an entry against a database that the test fills
 * through `adminDb`. Both hooks are mounted and filled before the connection is cut, so they hold
 * their lists when the deletion happens offline. The last step reconnects and waits for the entry
 * to vanish on the server.
 */
import { expect, onTestFinished, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { DAY } from '#/model/dates'
import type { ExerciseHistoryEntry } from '#/model/exerciseTypes'
import { startProgram } from '#/program/testing'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { showHook } from '#/state/testingHooks'
import { deleteHistoryEntry, useExerciseHistory, useRecentWorkouts } from './exerciseHistory'

test('the last five workouts stand first, and one that is deleted without connection is gone at once', async () => {
  const home = await startProgram('pyrrel')
  const entry = (id: string, daysAgo: number, type: ExerciseHistoryEntry['type'], amount = 500) => ({
    path: `${home}/exercises/SQ0/history/${id}`,
    set: { type, amount, units: 'kg', date: new Date(Date.now() - daysAgo * DAY) },
  })
  // Workout n is 2n days old and weighs 200 - n, so the newest five read 199 to 195, with the meet
  // as 197. The other three entries default to 500 and would stand out if the query took them for
  // workouts.
  await adminDb.write([
    ...[1, 2, 3, 4, 5, 6, 7].map(n => entry(`workout${n}`, 2 * n, n === 3 ? 'meet' : 'straight', 200 - n)),
    entry('typed', 0, 'userEntered'),
    entry('estimate', 1, 'AIEstimate'),
    entry('learned', 3, 'rpe10'),
  ])
  const recent = showHook(() => useRecentWorkouts('SQ0'))
  const all = showHook(() => useExerciseHistory('SQ0'))
  const amounts = () => recent.current?.map(({ amount }) => amount)
  await expect.poll(amounts).toEqual([199, 198, 197, 196, 195])
  await expect.poll(() => all.current?.length).toBe(10)

  await disableNetwork(db)
  onTestFinished(() => enableNetwork(db))
  expect(await Store.dispatch(deleteHistoryEntry('SQ0', 'workout2'))).toBe(true)
  // With 198 gone, the sixth workout, 194, moves up to fill the limit of five.
  await expect.poll(amounts).toEqual([199, 197, 196, 195, 194])
  expect(all.current?.map(({ id }) => id)).not.toContain('workout2')

  await enableNetwork(db)
  await expect.poll(() => adminDb.get(`${home}/exercises/SQ0/history/workout2`)).toBeFalsy()
})
