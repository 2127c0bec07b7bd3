import { followsSlot, getDoneExercise, getSlotKey } from '#/engine/dayEntries'
import type { SlotKey, SlotPreferences } from '#/model/slotTypes'
import type { ProgramDay, ProgramDayLift } from '#/model/types'
import { getBlockTypeFromWeek } from '#/model/weekCode'
import type { MainRoutes } from '#/navigation/routes'
import { useSlotPreferences } from '#/program/slots/slotPreferences'
import { useTypedSelector } from '#/state/store'

type PlannedLift = MainRoutes['OrvaneSwapExerciseScreen']

/** A lift's slot, as it is stored now: edits show at once. */
export interface EditedSlot extends PlannedLift {
  programDay: ProgramDay
  /** As programmed. */
  unalteredLift: ProgramDayLift
  orvaneSlot: SlotKey
  /** As `getBlockTypeFromWeek` names it. */
  blockType: string
  preferences: SlotPreferences | null | undefined
  /** Of the exercise that fills the slot, also where this day was done with another one. One that isn't over can have its own. */
  shortcode: string
}

/** Nothing when the lift has left its day, say from another device. */
export function useEditedSlot(place: PlannedLift): EditedSlot | null {
  const { week, day, liftID } = place
  const programDay = useTypedSelector(({ firestore }) => firestore.data.programDays?.[`week${week}_${day}`])
  const unalteredLift = programDay?.mainLifts?.find(lift => lift.liftID === liftID)
  const orvaneSlot = getSlotKey(unalteredLift)
  const blockType = getBlockTypeFromWeek(programDay?.blockType)
  const preferences = useSlotPreferences(blockType, orvaneSlot)
  if (!programDay || !unalteredLift || !orvaneSlot) return null
  const hasOwnExercise = programDay.status !== 'complete' && !followsSlot(programDay, unalteredLift)
  const chosen = hasOwnExercise ? null : preferences?.exercises?.exerciseShortcode
  const shortcode = chosen || getDoneExercise(unalteredLift) || ''
  return { ...place, programDay, unalteredLift, orvaneSlot, blockType, preferences, shortcode }
}
