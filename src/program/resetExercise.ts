/*
 * Clears the exercise chosen for a slot, then resets the swap preference of the cycle that the
 * store's `exerciseSwap` holds. The slot's write is settled before that state is read.
 */
import { updateDoc } from '#/state/firebase/client'
import { userDoc } from './documents'
import { operation } from './operation'
import { slotPath } from './slotPreferences'
import type { SlotKey } from './slotTypes'
import { resetBlockPreferenceForDuration } from './swaps'
import type { BlockType } from './weekCode'

/** Gives a slot back to the program's own exercise. */
export const resetExercise = operation(
  { name: 'resetExercise', quietWhenSignedOut: true },
  async (
    { dispatch, getState, settle },
    { blockType, orvaneSlot }: { blockType: BlockType; orvaneSlot: SlotKey },
  ) => {
    const slot = userDoc(slotPath(blockType, orvaneSlot))
    // The dotted path changes this one field: whatever else the slot's document holds stays.
    await settle(updateDoc(slot, { 'exercises.exerciseShortcode': null }), slot)
    const { isAccessory, cycleID } = getState().exerciseSwap
    return dispatch(resetBlockPreferenceForDuration({ isAccessory, cycleID }))
  },
)
