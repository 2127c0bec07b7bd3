/*
 * Runs the provider against the database and follows one exercise through its settings: its own
 * value, a typed load, a chosen maximum and a reset. Each step checks the list shown and, where it
 * matters, what has been stored.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import { startProgram } from '#/program/testing'
import { updateProfile } from '#/state/profile'
import { stateWhere } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { useWarmupsContext, WarmupsProvider } from './WarmupsProvider'

const lift: ProgramDayLift = { liftID: 0, isOrvaneProgram: true, exercise: { exerciseShortcode: 'SQ0' } }

/** For a first set of 100 kg. */
function showWarmups(exerciseDetails: ExerciseSettings) {
  const shown = showHook(useWarmupsContext, ({ children }) => (
    <WarmupsProvider
      {...{ repeatedBeforeExerciseCount: 0, lift, exerciseDetails, expectedWeight: 100 }}
      intensities={undefined}
      firstSet={undefined}
    >
      {children}
    </WarmupsProvider>
  ))
  const reps = () => shown.current?.warmupData.map(warmup => `${warmup.weight}x${warmup.reps}`).join(' ')
  // A function, so that each call gets the latest context. The setters build on the choices of
  // their own render, and an older one would drop the typed load.
  return { warmups: () => shown.current!, reps }
}

test('only what a lifter chooses for their warm-ups is stored; a reset brings back what they have set for all exercises', async () => {
  const home = await startProgram()
  await updateProfile({ warmups: { units: 'kg', maxWarmupReps: 12, warmupStyle: 'Standard' } })
  // The reset below falls back on this 12, so the store must have it first.
  await stateWhere(({ firebase }) => firebase.profile.warmups?.maxWarmupReps === 12)
  const stored = async () => {
    const { maxWarmupReps, warmupStyle } = (await adminDb.get(`${home}/exercises/SQ0`)) as ExerciseSettings
    return { maxWarmupReps, warmupStyle }
  }
  const { warmups, reps } = showWarmups({ exerciseShortcode: 'SQ0', units: 'kg', maxWarmupReps: 25 })
  // The exercise's own 25 wins over the 12 from the profile.
  await expect.poll(reps).toBe('barx25 40x13 55x7 75x1 90x1')
  warmups().setCustomFirstWorkingSetWeight(60)
  await expect.poll(reps).toBe('35x25 45x13 55x7')
  // The typed load stays on the card, and nothing has been written for the exercise.
  expect(await stored()).toEqual({})

  warmups().setMaxWarmupReps(8)
  await expect.poll(reps).toBe('35x8 45x4 55x2')
  await expect.poll(stored).toEqual({ maxWarmupReps: 8 })
  warmups().resetMaxWarmupReps()
  // The ladder still leads to 60, as a reset changes only the repetitions. It stores the 12
  // instead of removing the entry.
  await expect.poll(reps).toBe('35x12 45x6 55x3')
  await expect.poll(stored).toEqual({ maxWarmupReps: 12 })
})
