/*
 * Runs the hook against the database and checks that a due day, once known, is kept when it is
 * finished, and is looked up afresh for another lifter. One hook instance lives through both
 * halves, as the day is kept in its state.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../backend/testing/admin'
import { openTrainingDay, startProgram, writeProgram } from '#/program/testing'
import { signUpLifter } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { useWorkoutInfo } from './useWorkoutInfo'

const goOnToSecondDay = (home: string) =>
  adminDb.write([
    { path: `${home}/programWeeks/week1`, merge: { trainingDayStatus: ['complete', 'active'] } },
  ])

test('the day that is due stays when it is finished, but not for another lifter', async () => {
  const info = showHook(useWorkoutInfo)
  await goOnToSecondDay(await startProgram())
  await expect.poll(() => info.current?.activeWorkout?.startingWeek).toBe(1)
  // Day 1 is 'complete' by now and day 2 'active', so a fresh lookup isn't what gives day 1.
  expect(info.current?.nextPending).toEqual({ week: 1, day: 1, hasBeenLoaded: true })

  const uid = await signUpLifter()
  await writeProgram(uid)
  await goOnToSecondDay(`users/${uid}`)
  await openTrainingDay(1, 2)
  await expect.poll(() => info.current?.nextPending).toEqual({ week: 1, day: 2, hasBeenLoaded: true })
})
