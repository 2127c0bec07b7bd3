import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import type { SetPerformance } from '#/model/exerciseTypes'
import { getWorkoutHistory } from '#/program/documents/listeners'
import { startProgram } from '#/program/testing'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { showHook } from '#/state/testingHooks'
import { deleteHistoryEntry, useExerciseHistory } from './exerciseHistory'

test('without connection the log tells what the device doesn’t have, but not what the lifter has deleted', async () => {
  const home = await startProgram('pyrrel')
  const set: SetPerformance = { weight: '180', reps: '5', rpe: '8', units: 'kg' }
  const lift = { exercise: { exerciseShortcode: 'SQ0' }, performance: { 1: set } }
  const post = { currentWeek: 8, currentDay: 1, isAccessory: false, performance: set, lift }
  await adminDb.write([
    { path: `${home}/exercises/SQ0/history/8_1`, set: { type: 'top', amount: '180', date: new Date() } },
    { path: `${home}/workoutHistory/2026-01-05`, set: { performances: [post] } },
  ])
  await Store.dispatch(getWorkoutHistory())
  await disableNetwork(db)
  const shown = showHook(() => useExerciseHistory('SQ0'))
  const types = () => shown.current?.map(({ type }) => type)
  await expect.poll(types).toEqual(['straight'])

  await enableNetwork(db)
  await expect.poll(types).toEqual(['top'])
  await disableNetwork(db)
  expect(await Store.dispatch(deleteHistoryEntry('SQ0', '8_1'))).toBe(true)
  await expect.poll(types).toEqual([])
  await enableNetwork(db)
  await expect.poll(() => adminDb.get(`${home}/exercises/SQ0/history/8_1`)).toBeFalsy()
})
