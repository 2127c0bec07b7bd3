/*
 * Runs a training session against the database in two ways: cancelling it, and logging a set that
 * should lower the loads. The first test compares the stored documents and the store after the
 * cancellation. The second logs through the store and reads the adjustments from its state, with
 * no page rendered.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../../backend/testing/admin'
import { mirror, Store } from '#/state/store'
import { startProgram } from '../../testing'
import { readActiveWorkout } from '../activeWorkout'
import { postPerformance } from '../logSet'
import { selectOpenDay } from '../openDay'
import { setTrainingDayActive } from '../trainingDayState'
import { getAdjustmentValues } from './adjustments'
import { postCancelWorkout } from './cancel'

test('a cancelled session leaves its day open with its sets', async () => {
  const home = await startProgram()
  await Store.dispatch(setTrainingDayActive())
  // Sets the first day to 'disabled' in its week, so that the 'pending' expected below can only
  // come from the cancellation.
  await adminDb.write([
    { path: home, merge: { activeWorkout: { week: 1, day: 1 } } },
    { path: `${home}/programWeeks/week1`, merge: { trainingDayStatus: ['disabled', 'pending'] } },
  ])
  expect(await Store.dispatch(postCancelWorkout())).toBe(true)
  await expect.poll(() => adminDb.get(home)).toMatchObject({ activeWorkout: null })
  const day = await adminDb.get(`${home}/programDays/week1_1`)
  expect(day).toMatchObject({ status: 'pending', sessionEnd: expect.anything() as unknown })
  expect(await adminDb.get(`${home}/programWeeks/week1`)).toMatchObject({
    trainingDayStatus: ['pending', 'pending'],
  })
  expect(await readActiveWorkout()).toBeNull()
  expect(Store.getState().finishWorkoutSheet.action).toBe('workout_cancelled')
})

test.each(['orvane', 'pyrrel'] as const)('a squat that was too hard counts: %s', async engine => {
  const home = await startProgram(engine)
  // The adjustment looks up the lift's exercise in the store, so the squat's document has to be
  // listened to.
  const leave = mirror.listen({
    path: `${home}/exercises`,
    storeAs: 'exercises',
    where: [['exerciseShortcode', '==', 'SQ0']],
  })
  const { mainLifts } = selectOpenDay(Store.getState())!
  const performance = { weight: '150', reps: '6', rpe: '10', units: 'kg' } as const
  const set = { currentWeek: 1, currentDay: 1, isAccessory: false, lift: mainLifts![0]!, setIndex: 1 }
  await Store.dispatch(postPerformance({ ...set, performance, isMaxTest: false }))
  // Six reps at RPE 10 must give a value below zero. It is polled because the documents it depends
  // on reach the store in their own time.
  await expect.poll(() => getAdjustmentValues(Store.getState()).squat[0]).toBeLessThan(0)
  // The bench is the second entry of the day, hence key 1, and with no set logged its adjustment
  // stays 0.
  expect(getAdjustmentValues(Store.getState()).bench).toEqual({ 1: 0 })
  leave()
})
