import { updateDoc } from '#/state/firebase/client'
import { userDoc } from '../documents/documents'
import { operation } from '../documents/operation'
import { slotPath } from '../slots/slotPreferences'
import type { SlotKey } from '#/model/slotTypes'
import { resetBlockPreferenceForDuration } from './swaps'
import type { BlockType } from '#/model/weekCode'

/** Gives a slot back to the program's own exercise. */
export const resetExercise = operation(
  { name: 'resetExercise', quietWhenSignedOut: true },
  async (
    { dispatch, getState, settle },
    { blockType, orvaneSlot }: { blockType: BlockType; orvaneSlot: SlotKey },
  ) => {
    const slot = userDoc(slotPath(blockType, orvaneSlot))
    await settle(updateDoc(slot, { 'exercises.exerciseShortcode': null }), slot)
    const { isAccessory, cycleID } = getState().exerciseSwap
    return dispatch(resetBlockPreferenceForDuration({ isAccessory, cycleID }))
  },
)
