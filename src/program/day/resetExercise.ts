import { db, writeBatch } from '#/state/firebase/client'
import { logEvent } from '#/state/services'
import { inTurn, userDoc } from '../documents/documents'
import { operation, type OperationContext } from '../documents/operation'
import { slotPath } from '../slots/slotPreferences'
import type { SlotKey } from '#/model/slotTypes'
import { OVERLAY_STAYS, resetBlockPreferenceForDuration, SWAP_FAILURE, type LiftInBlock } from './swaps'
import type { ProgramDayLift } from '#/model/types'

interface LiftOfSlot extends LiftInBlock {
  /** As `getBlockTypeFromWeek` names it. */
  blockType: string
  orvaneSlot: SlotKey
  lift: Partial<ProgramDayLift>
}

/** The last choice wins: days that were given another exercise before follow the slot again. */
const setSlotExercise = (
  { getState, settle }: OperationContext,
  { blockType, orvaneSlot, ...lift }: LiftOfSlot,
  exerciseShortcode: string | null,
) =>
  inTurn(async () => {
    const slot = userDoc(slotPath(blockType, orvaneSlot))
    const batch = writeBatch(db)
    // A slot without a document gets one.
    batch.set(slot, { exercises: { exerciseShortcode } }, { mergeFields: ['exercises.exerciseShortcode'] })
    await resetBlockPreferenceForDuration(batch, getState(), lift, exerciseShortcode)
    await settle(batch.commit(), slot)
  })

/** Puts an exercise into a slot, in every week of the block type. */
export const preferExercise = operation(
  { name: 'preferExercise', failure: SWAP_FAILURE },
  async (context, slot: LiftOfSlot, exerciseShortcode: string) => {
    await setSlotExercise(context, slot, exerciseShortcode)
    logEvent('swapped_exercise')
  },
)

/** Gives a slot back to the program's own exercise. */
export const resetExercise = operation(
  {
    name: 'resetExercise',
    failure:
      'Unable to reset block preference, please try again. If this problem persists please try restarting the app.',
    overlay: 'Resetting Block Preference...',
    overlayStays: OVERLAY_STAYS,
    quietWhenSignedOut: true,
  },
  async (context, slot: LiftOfSlot) => {
    await setSlotExercise(context, slot, null)
    logEvent('reset_block_preference_exercise')
  },
)
