/*
 * Follows one open day through the hook `useAllLiftingData` while its slot document is created,
 * changed and pointed at an exercise of the lifter's own. The steps build on each other, since
 * each starts from the choice that the one before has left in the slot. At the end another day is
 * opened, and the selector is read directly from the store.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import type { DayLift } from '#/engine/dayEntries'
import { deleteDoc, doc, db, setDoc, updateDoc } from '#/state/firebase/client'
import { setActiveDay } from '#/state/slices/userProgram'
import { mirror, Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { selectAllLiftingData, useAllLiftingData } from './allLiftingData'
import { openTrainingDay, startProgram } from '../testing'

test("the open day follows the lifter's choice of exercise; missing preferences leave the program's own", async () => {
  const home = await startProgram()
  const slot = `${home}/blockPreferences/hypertrophy/slots/SQ1`
  const shown = showHook(useAllLiftingData)
  await expect.poll(() => shown.current?.liftsToFind).toEqual(['SQ0', 'BN0', 'TR300'])

  // Nothing was there: the slot begins without a choice.
  await expect
    .poll(() => adminDb.get(slot))
    .toMatchObject({ exercises: { exerciseShortcode: null }, isDefault: true, createdAt: expect.any(Date) })
  expect(shown.current?.liftsToFind).toEqual(['SQ0', 'BN0', 'TR300'])

  await updateDoc(doc(db, slot), { 'exercises.exerciseShortcode': 'SQ3' })
  // The chosen SQ3 joins the list beside SQ0 instead of replacing it, because the lift keeps both
  // shortcodes.
  await expect.poll(() => shown.current?.liftsToFind).toEqual(['SQ0', 'SQ3', 'BN0', 'TR300'])
  const squat = shown.current?.allLiftingData?.[0] as DayLift
  expect(squat.exercise).toMatchObject({ exerciseShortcode: 'SQ0', blockPreferenceExerciseShortcode: 'SQ3' })

  // The lifter's own exercises reach the selector through `allExercises`, so this listener must
  // have answered before the slot names one of them.
  mirror.listen({ path: `${home}/exercises`, storeAs: 'allExercises' })
  await stateWhere(({ firestore }) => firestore.answered.allExercises)
  const own = doc(db, `${home}/exercises/_Steinborn`)
  await setDoc(own, { exerciseShortcode: '_Steinborn', exerciseName: 'Steinborn' })
  await updateDoc(doc(db, slot), { 'exercises.exerciseShortcode': '_Steinborn' })
  await expect.poll(() => shown.current?.liftsToFind).toContain('_Steinborn')
  await deleteDoc(own)
  // The slot still names `_Steinborn`, but its document is gone, so the day falls back to the
  // program's own exercise.
  await expect.poll(() => shown.current?.liftsToFind).toEqual(['SQ0', 'BN0', 'TR300'])

  Store.dispatch(setActiveDay({ activeWeek: 2, activeDay: 2 }))
  // Read straight after the dispatch, before day 2 of week 2 has been requested: the selector must
  // give null and not the lifts of the day that was open before.
  expect(selectAllLiftingData(Store.getState()).allLiftingData).toBeNull()
  await openTrainingDay(2, 2)
  await stateWhere(state => selectAllLiftingData(state).activeDay?.id === 'week2_2')
  expect(selectAllLiftingData(Store.getState()).activeWeek?.startingWeek).toBe(2)
})
