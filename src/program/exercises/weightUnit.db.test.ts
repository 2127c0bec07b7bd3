/*
 * Checks which exercises follow when a lifter changes their weight unit, what becomes of their
 * weights, and whether changing back restores them. Both tests store exercises with the admin
 * client and wait until these and the profile have reached the state, and only then dispatch.
 * Where whole documents are compared with `toEqual`, fields that should have gone are noticed as
 * well.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { db, disableNetwork, enableNetwork, waitForPendingWrites } from '#/state/firebase/client'
import { updateProfile } from '#/state/profile'
import { mirror, Store } from '#/state/store'
import { signUpLifter, stateWhere } from '#/state/testing'
import { changeWeightUnit } from './changeWeightUnit'
import { updateExercise } from './exerciseSettings'

test('a lifter who changes their unit takes along the exercises that have had it, also without connection', async () => {
  const home = `users/${await signUpLifter()}`
  // The lifter's unit is lb, so the first two are to follow. `DL0` is in kg already and must keep
  // even its increment.
  const exercises = {
    SQ0: { units: 'lb', barWeight: 55, weightPerCollar: 5, weightIncrement: 10 },
    BN0: { units: 'lb', barWeight: 45, max: { amount: 300, units: 'lb' } },
    DL0: { units: 'kg', barWeight: 25, weightIncrement: 1 }, // set apart
  }
  await adminDb.write([
    { path: home, merge: { units: 0, warmups: { units: 'lb', maxWarmupReps: 8 } } },
    ...Object.entries(exercises).map(([exerciseShortcode, fields]) => ({
      path: `${home}/exercises/${exerciseShortcode}`,
      set: { exerciseShortcode, ...fields },
    })),
  ])
  mirror.listen({ path: `${home}/exercises`, storeAs: 'allExercises' })
  // Both waits must be over before the network goes, or the exercises and the profile would be
  // missing from the state.
  await stateWhere(({ firestore }) => firestore.answered.allExercises)
  await stateWhere(({ firebase }) => firebase.profile.warmups)

  await disableNetwork(db)
  expect(await Store.dispatch(changeWeightUnit('kg'))).toBe(true)
  // Not awaited, as there is no connection; the next line waits for the state to show the change
  // instead.
  void updateProfile({ warmups: { maxWarmupReps: 12 } })
  await stateWhere(({ firebase }) => firebase.profile.warmups?.maxWarmupReps === 12)
  // `TR300` has no document yet. It has to start in kg although the server doesn't know of the new
  // unit.
  await Store.dispatch(updateExercise('TR300', {})) // their next exercise
  await enableNetwork(db)
  await waitForPendingWrites(db)

  // The profile's own `units: 0` is left alone. The new unit and the 12 reps are two changes to
  // the same map, and neither may undo the other.
  expect(await adminDb.get(home)).toMatchObject({ units: 0, warmups: { units: 'kg', maxWarmupReps: 12 } })
  const exercise = (code: string) => adminDb.get(`${home}/exercises/${code}`)
  // 55 lb are 24.95 kg and become 25; 5 lb are 2.27 kg and become 2.25. The increment of 10 is
  // dropped.
  expect(await exercise('SQ0')).toEqual({
    exerciseShortcode: 'SQ0',
    units: 'kg',
    barWeight: 25,
    weightPerCollar: 2.25,
  })
  // The bar of 45 lb is dropped here. A max carries its own unit, so 300 lb stay as they are.
  expect(await exercise('BN0')).toEqual({
    exerciseShortcode: 'BN0',
    units: 'kg',
    max: { amount: 300, units: 'lb' },
  })
  expect(await exercise('DL0')).toEqual({ exerciseShortcode: 'DL0', ...exercises.DL0 })
  expect(await exercise('TR300')).toMatchObject({ units: 'kg' })

  // A second press right after the first one.
  void Store.dispatch(changeWeightUnit('lb'))
  // The first change is still under way when this one starts. The later one must win, with the bar
  // at 25 again.
  await Store.dispatch(changeWeightUnit('kg'))
  await waitForPendingWrites(db)
  expect(await exercise('SQ0')).toMatchObject({ units: 'kg', barWeight: 25 })
})

test('a lifter who changes their mind has their exercises as they were, but for what they have changed since', async () => {
  const home = `users/${await signUpLifter()}`
  const exercises = {
    SQ0: { exerciseShortcode: 'SQ0', units: 'lb', barWeight: 55, weightPerCollar: 5, weightIncrement: 10 },
    BN0: { exerciseShortcode: 'BN0', units: 'lb', weightIncrement: 2.5 },
    DL0: { exerciseShortcode: 'DL0', units: 'kg', weightIncrement: 1 }, // set apart
  }
  await adminDb.write([
    { path: home, merge: { warmups: { units: 'lb' } } },
    ...Object.entries(exercises).map(([code, set]) => ({ path: `${home}/exercises/${code}`, set })),
  ])
  mirror.listen({ path: `${home}/exercises`, storeAs: 'allExercises' })
  await stateWhere(({ firestore }) => firestore.answered.allExercises)
  await stateWhere(({ firebase }) => firebase.profile.warmups)
  const exercise = (code: string) => adminDb.get(`${home}/exercises/${code}`)

  // All changes of this test share this object. Converting back could not restore `SQ0` exactly,
  // since a change to kg drops its increment of 10.
  const former = {}
  // Four changes start without waiting for each other; the fifth, which is awaited, leaves the
  // lifter in kg.
  for (const units of ['kg', 'lb', 'kg', 'lb'] as const) void Store.dispatch(changeWeightUnit(units, former))
  await Store.dispatch(changeWeightUnit('kg', former))
  await Store.dispatch(updateExercise('BN0', { barWeight: 15 }))
  await Store.dispatch(changeWeightUnit('lb', former))
  await waitForPendingWrites(db)
  expect(await exercise('SQ0')).toEqual(exercises.SQ0)
  // `BN0` had no bar weight at first, so there is no former one to return to: the 15 kg set in
  // between are 33.07 lb and become 33.
  expect(await exercise('BN0')).toMatchObject({ units: 'lb', barWeight: 33 })
  expect(await exercise('DL0')).toEqual(exercises.DL0)
})
