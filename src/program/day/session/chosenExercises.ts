import { followsSlot, getSlotKey } from '#/engine/dayEntries'
import type { SlotPreferences } from '#/model/slotTypes'
import type { ProgramDay, ProgramDayLift } from '#/model/types'
import { getBlockTypeFromWeek } from '#/model/weekCode'
import type { RootState } from '#/state/store'
import { newestFields, userDoc } from '../../documents/documents'
import { selectSlot, slotPath, withoutDeletedExercise } from '../../slots/slotPreferences'

/**
 * The day whose main lifts name the exercises that the lifter has chosen for their slots. Lifts that were done name them
 * themselves, and no longer follow the slots.
 */
export async function withChosenExercises(state: RootState, day: ProgramDay): Promise<ProgramDay> {
  const blockType = getBlockTypeFromWeek(day.blockType)
  if (!blockType) return day
  const withChosen = async (lift: ProgramDayLift): Promise<ProgramDayLift> => {
    if (!followsSlot(day, lift)) return lift
    const key = getSlotKey(lift)
    const slot =
      key &&
      (await newestFields<SlotPreferences>(
        userDoc(slotPath(blockType, key)),
        selectSlot(state, blockType, key),
      ))
    const chosen = slot && withoutDeletedExercise(state, slot).exercises?.exerciseShortcode
    return chosen
      ? { ...lift, exercise: { ...lift.exercise, blockPreferenceExerciseShortcode: chosen } }
      : lift
  }
  return { ...day, mainLifts: await Promise.all((day.mainLifts ?? []).map(withChosen)) }
}
