/*
 * Turns a slot and a number of sets into a complete lift of a program day. The exercise comes from
 * the lifter's answers, the set groups from the template of the block type, and the step of the
 * progression from the cycle. If the answers, the exercise or the template are absent, there is no
 * lift at all rather than a partial one.
 */
import { findSetGroupTemplate } from '#/data/setGroups'
import { findExerciseCode, getWeaknessIndex } from '#/data/weaknessExercises'
import { getExerciseNameByShortcode } from '#/engine/exerciseNames'
import { getProgressionOffset, type CycleBlocks } from '#/engine/newer/progressions'
import type { UserLiftingData } from '#/model/detailsTypes'
import type { MovementCode, SlotType } from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'

export interface NewLift {
  movement: MovementCode
  type: SlotType
  /**
   * A count, not a position in a list of choices.
   */
  sets: number
}

interface Program {
  /** The week's. */
  blockType: string
  userLiftingData: UserLiftingData | undefined
  cycleStructure: CycleBlocks
}

/** What the program trains in a slot that the lifter adds to a week; nothing where it knows no exercise for it. */
export function createAddedLift(
  { movement, type, sets }: NewLift,
  liftID: number,
  { blockType, userLiftingData, cycleStructure }: Program,
): ProgramDayLift | undefined {
  // Without answers the search is skipped, and the check below ends the call.
  const exerciseShortcode = userLiftingData && findExerciseCode(movement, type, blockType, userLiftingData)
  const template = findSetGroupTemplate(blockType, type)
  if (!exerciseShortcode || !template) return undefined
  const weekIndex = getProgressionOffset(cycleStructure, blockType)
  // Each group is copied before it gets its week, so the template keeps its own groups unchanged
  // for the next lift.
  const groups = Object.entries(template.volume).map(([name, group]) => [name, { ...group, weekIndex }])
  return {
    liftID,
    movement,
    isOrvaneProgram: true,
    sets,
    exercise: {
      movement,
      type,
      exerciseShortcode,
      exerciseName: getExerciseNameByShortcode(exerciseShortcode),
      weakness: getWeaknessIndex(movement, userLiftingData),
      category: `${movement}_${type}_${blockType}_${liftID}`,
      blockPreferenceExerciseShortcode: null,
    },
    volume: Object.fromEntries(groups),
  }
}
