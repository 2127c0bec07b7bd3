/*
 * Checks what choosing and resetting a slot's exercise leaves in the database. Each test starts a
 * program, loads its days into the store, dispatches the action with the first main lift of the
 * open day, and then reads the documents through the admin connection instead of the store. The
 * first goes from a swapped slot back to the program's exercise, the second makes a choice before
 * the slot has a document.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { db, waitForPendingWrites } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { getProgramDays } from '../documents/listeners'
import { openDay } from './openDay'
import { createSlot } from '../slots/slotPreferences'
import { preferExercise, resetExercise } from './resetExercise'
import { startProgram } from '../testing'
import type { ProgramDay } from '#/model/types'

test("a slot goes back to the program's exercise, in its preferences and on the days of the block", async () => {
  const home = await startProgram()
  const slot = `${home}/blockPreferences/hypertrophy/slots/SQ1`
  const dayPath = `${home}/programDays/week2_1`
  const day = (await adminDb.get(dayPath)) as unknown as ProgramDay
  // Week 2 stands for a day that an earlier swap has reached. The whole list is written back
  // below, because a merge replaces an array and can't change one element of it.
  day.mainLifts![0]!.exercise.blockPreferenceExerciseShortcode = 'SQ3'
  await adminDb.write([
    { path: slot, set: { sets: 5, exercises: { exerciseShortcode: 'SQ3' } } },
    { path: dayPath, merge: { mainLifts: day.mainLifts } },
  ])
  await Store.dispatch(getProgramDays())
  const [lift] = openDay(Store.getState()).fields.mainLifts!
  const reset = {
    blockType: 'hypertrophy',
    orvaneSlot: 'SQ1',
    lift: lift!,
    isAccessory: false,
    cycleID: 0,
  } as const

  expect(await Store.dispatch(resetExercise(reset))).toBe(true)
  // The 5 sets survive because the reset names only `exercises.exerciseShortcode` in its
  // `mergeFields`.
  await expect.poll(() => adminDb.get(slot)).toEqual({ sets: 5, exercises: { exerciseShortcode: null } })
  await expect
    .poll(async () => ((await adminDb.get(dayPath)) as unknown as ProgramDay).mainLifts![0]!.exercise)
    .toMatchObject({ exerciseShortcode: 'SQ0', blockPreferenceExerciseShortcode: null })
})

test('an exercise that is chosen before its slot has a document stays', async () => {
  const home = await startProgram()
  await Store.dispatch(getProgramDays())
  const [lift] = openDay(Store.getState()).fields.mainLifts!
  const slot = { blockType: 'hypertrophy', orvaneSlot: 'SQ1', isAccessory: false, cycleID: 0 } as const
  await Store.dispatch(preferExercise({ ...slot, lift: lift! }, 'SQ3'))
  await createSlot('hypertrophy', 'SQ1')
  // Once the server has confirmed both writes, a single read is enough and needs no polling.
  await waitForPendingWrites(db)
  expect(await adminDb.get(`${home}/blockPreferences/hypertrophy/slots/SQ1`)).toEqual({
    exercises: { exerciseShortcode: 'SQ3' },
  })
})
