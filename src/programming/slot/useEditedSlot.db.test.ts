/*
 * Follows one lift through a series of writes to the test database and checks which exercise its
 * slot page shows after each. The steps build on each other: a preference, a swap on the day,
 * completion, a new preference, then the day reopened with results. Since writes reach the hook
 * through the store, every check polls.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { preferExercise } from '#/program/day/resetExercise'
import { swapExercise } from '#/program/day/swaps'
import { getProgramDays } from '#/program/documents/listeners'
import { startProgram } from '#/program/testing'
import { setExerciseForSwapping } from '#/state/slices/exerciseSwap'
import { Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { useEditedSlot } from './useEditedSlot'

test('the page of a slot shows what its lift was swapped for or done with, unless the day is over', async () => {
  const home = await startProgram('orvane')
  await Store.dispatch(getProgramDays())
  const { firestore } = await stateWhere(({ firestore }) => firestore.data.programDays?.week1_1)
  // Read before any change, so it keeps the programmed exercise for the last check.
  const lift = firestore.data.programDays!.week1_1!.mainLifts![0]!
  const slot = { blockType: 'hypertrophy', orvaneSlot: 'SQ1', lift, isAccessory: false, cycleID: 0 } as const
  const page = showHook(() => useEditedSlot({ week: 1, day: 1, liftID: lift.liftID }))
  const shown = () => page.current?.shortcode

  await Store.dispatch(preferExercise(slot, 'SQ3'))
  await expect.poll(shown).toBe('SQ3')
  // swapExercise isn't told which lift to change, so the lift is put into the state first.
  Store.dispatch(setExerciseForSwapping({ lift }))
  await Store.dispatch(swapExercise({ change: 'block', newCode: 'SQ5', isAccessory: false, cycleID: 0 }))
  await expect.poll(shown).toBe('SQ5')
  // The swap left the preference alone: once the day is complete, the page goes back to SQ3.
  await adminDb.write([{ path: `${home}/programDays/week1_1`, merge: { status: 'complete' } }])
  await expect.poll(shown).toBe('SQ3')
  await Store.dispatch(preferExercise(slot, 'SQ11'))
  await expect.poll(shown).toBe('SQ11')

  // Open again, the day keeps what was done there.
  const done = { ...lift, results: {} }
  // Built from the lift as first read, so the swap to SQ5 is gone. Its results make the active day
  // keep its own exercise in spite of the preference for SQ11.
  await adminDb.write([
    { path: `${home}/programDays/week1_1`, merge: { status: 'active', mainLifts: [done] } },
  ])
  await expect.poll(shown).toBe(lift.exercise.exerciseShortcode)
})
