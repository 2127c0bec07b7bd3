import { createBlockTypePreferences, createDefaultWeeklySets } from '#/model/detailsDefaults'
import type { OrvaneBlockTypePreference, ProgramDetails } from '#/model/detailsTypes'
import { isMovementCode } from '#/model/orvaneMovements'
import type { MovementCode, SlotKey, TrainingStructure, WeeklySets } from '#/model/slotTypes'
import type { BlockType, WeekBlockCode } from '#/model/weekCode'
import { STRUCTURE_DAYS } from '../split/containers'
import { FEWEST_SETS, fitSingleAccessories } from '../split/fitAccessories'
import { addSetsToNewStructure } from '../split/trainingStructure'
import { getWorkLevel } from '../workLevel'
import { getVolumeStep, isMainLift } from './volumeSteps'

// From the weekly sets that a lifter has chosen for a block to those of one of its weeks.

const mapSets = (volume: WeeklySets, change: (sets: number, movement: string) => number): WeeklySets =>
  Object.fromEntries(Object.entries(volume).map(([movement, sets]) => [movement, change(sets, movement)]))

export const getBlockPreference = (
  { userProgramData }: ProgramDetails,
  type: BlockType,
): OrvaneBlockTypePreference =>
  userProgramData.orvaneBlockTypePreferences?.[type] ?? createBlockTypePreferences(userProgramData)[type]

/** Of a movement, however much the lifter wants. */
export const MOST_WEEKLY_SETS = 40

export function getChosenSets(details: ProgramDetails, type: BlockType): WeeklySets {
  const chosen =
    getBlockPreference(details, type).volume ??
    details.userProgramData.orvaneVolumeData?.[type] ??
    createDefaultWeeklySets()
  const known = Object.entries(chosen).filter(([movement]) => isMovementCode(movement))
  return mapSets(Object.fromEntries(known), sets => Math.min(sets, MOST_WEEKLY_SETS))
}

/** Who sleeps badly, recovers slowly or is new to hard work does this share of the sets that they have chosen. */
const TIRED_SHARE = 0.8

export const getShareOfChosen = (details: ProgramDetails): number =>
  getWorkLevel(details) === 0 ? TIRED_SHARE : 1

/** What the lifter does in an average week of the block. */
export function getAverageSets(details: ProgramDetails, type: BlockType): WeeklySets {
  const share = getShareOfChosen(details)
  return mapSets(getChosenSets(details, type), sets => share * sets)
}

/** The sets of each movement in one week of a block. A single set of an accessory isn't worth its warm-up. */
export const getWeeklySets = (average: WeeklySets, code: WeekBlockCode): WeeklySets =>
  mapSets(average, (sets, movement) => {
    const least = isMainLift(movement) ? 0 : Math.min(sets, FEWEST_SETS)
    return Math.round(Math.max(sets * getVolumeStep(code, movement), least))
  })

/** Whether a movement has its sets on full days, too. */
export type IsKept = (movement: string) => boolean

/** Who sets an accessory higher than the system does wants it done. */
export function findRaised(details: ProgramDetails, type: BlockType): IsKept {
  const chosen = getChosenSets(details, type)
  const advised = details.userProgramData.orvaneVolumeData?.[type]
  return movement => {
    const code = movement as MovementCode
    return (chosen[code] ?? 0) > (advised?.[code] ?? Infinity)
  }
}

/** The structure with the sets of one week of a block. */
export function addWeeklySets(
  structure: TrainingStructure,
  average: WeeklySets,
  code: WeekBlockCode,
  isKept: IsKept,
): TrainingStructure {
  const structureIn = (week: WeekBlockCode) =>
    addSetsToNewStructure(structure, getWeeklySets(average, week), average)
  const result = structureIn(code)
  // Accessories don't take the room that the lifts leave them towards a meet.
  const fullest = code[0] === 'P' ? structureIn(`P41_${Number(code.slice(-1))}`) : result
  for (const day of STRUCTURE_DAYS) {
    const key = `day${day}Sets` as const
    result[key] = fitDay(result[`day${day}`]!, result[key]!, fullest[key]!, isKept)
  }
  return result
}

/**
 * The sets of a day's slots, with no more accessories than fit beside the lifts when these have their fullest sets.
 * What is kept comes on top: no other accessory has less for it.
 */
function fitDay(
  slots: readonly SlotKey[],
  sets: readonly number[],
  fullest: readonly number[],
  isKept: IsKept,
): number[] {
  const movements = slots.map(slot => slot.slice(0, 2))
  const mainSets = fullest.reduce((sum, count, index) => sum + (isMainLift(movements[index]!) ? count : 0), 0)
  const isFixed = movements.map(movement => isMainLift(movement) || isKept(movement))
  const most = Math.max(0, ...sets.filter((_, index) => !isFixed[index]))
  const fitted = fitSingleAccessories(
    mainSets,
    sets.map((count, index) => (isMainLift(movements[index]!) ? 0 : Math.min(count, most))),
  )
  return sets.map((count, index) => (isFixed[index] ? count : fitted[index]!))
}
