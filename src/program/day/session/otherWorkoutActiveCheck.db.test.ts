/*
 * Checks how the device's mark, the profile and the program's weeks together decide whether a
 * workout is running. A day's status is set on the server and awaited in the store, because the
 * check reads the weeks from there.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../../backend/testing/admin'
import { stateWhere } from '#/state/testing'
import { markActiveWorkout, readActiveWorkout, unmarkActiveWorkout } from '../activeWorkout'
import { startProgram } from '../../testing'
import { otherWorkoutActiveCheck } from './otherWorkoutActiveCheck'

test('a workout counts as running while its week says so, whichever device started it', async () => {
  const home = await startProgram()
  const setDay = async (status: string) => {
    await adminDb.write([
      { path: `${home}/programWeeks/week2`, merge: { trainingDayStatus: ['pending', status] } },
    ])
    // Days count from 1 and the array from 0, so index 1 is day 2.
    await stateWhere(({ firestore }) => firestore.data.programWeeks?.week2?.trainingDayStatus[1] === status)
  }
  await unmarkActiveWorkout()
  expect(await otherWorkoutActiveCheck()).toEqual({ status: null, week: null, day: null })

  const running = { status: 'active', week: 2, day: 2 }
  await adminDb.write([{ path: home, merge: { activeWorkout: { week: 2, day: 2 } } }])
  await stateWhere(({ firebase }) => firebase.profile.activeWorkout)
  await setDay('active')
  // Week 1 day 1 isn't active, so this mark is passed over, the profile's workout is found, and
  // the mark is replaced.
  await markActiveWorkout({ week: 1, day: 1 }) // long finished
  expect(await otherWorkoutActiveCheck()).toEqual(running)
  expect(await readActiveWorkout()).toEqual(running)

  await setDay('complete')
  expect(await otherWorkoutActiveCheck()).toMatchObject({ status: null })
})
