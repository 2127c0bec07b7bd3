/*
 * Runs the workout setup hook against the test backend and watches which exercises a reader gets
 * from the store. The first test swaps a lift while the network is off and follows the new
 * exercise from the device to the server. The second replaces a program in its first week and
 * expects the exercises to load again under the same mounted hook.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { initializeUserData } from '#/program/making/createProgram'
import { openDay } from '#/program/day/openDay'
import { updateIntensity } from '#/program/making/programChanges'
import { swapExercise } from '#/program/day/swaps'
import { answerQuestionnaire, startProgram } from '#/program/testing'
import { useExercises } from '#/program/exercises/useExercises'
import { getCalendarDay, getIsoWeekday, getMidnight } from '#/model/dates'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { setExerciseForSwapping } from '#/state/slices/exerciseSwap'
import { updateProgramData } from '#/state/slices/signUp'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { useWorkoutSetup } from './useWorkoutSetup'

/**
 * The setup hook fills the store and the reader hook returns what is there, so shown.current
 * follows each render of both.
 */
const showExercises = () =>
  showHook(() => {
    useWorkoutSetup()
    return useExercises()
  })

test('an exercise chosen without connection can be done at once, and is stored later', async () => {
  const home = await startProgram()
  const shown = showExercises()
  await expect.poll(() => shown.current?.allExercisesLoaded).toBe(true)
  await disableNetwork(db)
  const [lift] = openDay(Store.getState()).fields.mainLifts!
  Store.dispatch(setExerciseForSwapping({ lift }))
  await Store.dispatch(swapExercise({ newCode: 'SQ300', change: 'today', isAccessory: false, cycleID: 0 }))
  // The network is still off here, so this document can only come from the device itself.
  await expect.poll(() => shown.current?.exercises.SQ300).toMatchObject({ units: 'kg', repType: 'HR' })
  await enableNetwork(db)
  await expect.poll(() => adminDb.get(`${home}/exercises/SQ300`)).toMatchObject({ units: 'kg' })
})

test('a program made anew in its first week shows its exercises', async () => {
  await signUpLifter()
  answerQuestionnaire()
  // With a full week to begin with, the day that is due stays the same.
  const today = getCalendarDay(new Date(), 'UTC')
  // ISO weekdays run from 1 to 7: a Monday gives today + 7 and a Sunday today + 1, so the start is
  // never today.
  const nextMonday = today + 8 - getIsoWeekday(today)
  Store.dispatch(updateProgramData({ startDate: getMidnight(nextMonday, 'UTC') }))
  await Store.dispatch(initializeUserData())
  const shown = showExercises()
  await expect.poll(() => shown.current?.allExercisesLoaded).toBe(true)
  expect(await Store.dispatch(updateIntensity(0))).toBe(true)
  // The hook was not shown anew, so it must find the exercises of the new program by itself.
  await expect.poll(() => shown.current?.allExercisesLoaded).toBe(true)
})
