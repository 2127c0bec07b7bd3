import { updateDoc } from '#/state/firebase/client'
import { userDoc } from '../documents/documents'
import { operation } from '../documents/operation'
import { slotPath } from '../slots/slotPreferences'
import type { SlotKey } from '#/model/slotTypes'
import { resetBlockPreferenceForDuration, type LiftInBlock } from './swaps'
import type { ProgramDayLift } from '#/model/types'
import type { BlockType } from '#/model/weekCode'

interface LiftOfSlot extends LiftInBlock {
  blockType: BlockType
  orvaneSlot: SlotKey
  lift: ProgramDayLift
}

/** Gives a slot back to the program's own exercise. */
export const resetExercise = operation(
  { name: 'resetExercise', quietWhenSignedOut: true },
  async ({ dispatch, settle }, { blockType, orvaneSlot, ...lift }: LiftOfSlot) => {
    const slot = userDoc(slotPath(blockType, orvaneSlot))
    await settle(updateDoc(slot, { 'exercises.exerciseShortcode': null }), slot)
    return dispatch(resetBlockPreferenceForDuration(lift))
  },
)
