import { getVolumeStep } from '#/engine/newer/volumeSteps'
import { addWeeklySets, getAverageSets, getChosenSets, getShareOfChosen } from '#/engine/newer/weeklySets'
import type { ProgramDetails } from '#/model/detailsTypes'
import type { MovementCode, TrainingStructure, WeeklySets } from '#/model/slotTypes'
import type { ProgramWeek } from '#/model/types'
import {
  getBlockTypeFromWeek,
  isBlockType,
  isFinalPhase,
  type BlockType,
  type WeekBlockCode,
} from '#/model/weekCode'
import type { BlockSplit } from '#/program/week/trainingSplits'
import {
  createMicrocycleFromProgramDays,
  createVolumeFromMicrocycle,
  type SplitSourceDay,
} from '#/program/week/weekToSplit'

/**
 * The weekly sets to choose for a block with a week like this one. What a week has of them depends on its place in the
 * block and on how much the lifter takes. A movement that has its planned sets keeps those that the lifter has chosen.
 */
function getSetsOfBlock(
  details: ProgramDetails,
  blockType: BlockType,
  code: WeekBlockCode,
  week: TrainingStructure,
): WeeklySets {
  const chosen = getChosenSets(details, blockType)
  // In the lifter's own split no accessory gives way any more.
  const asPlanned = addWeeklySets(week, getAverageSets(details, blockType), code, () => true)
  const planned = createVolumeFromMicrocycle(asPlanned)
  const found = Object.entries(createVolumeFromMicrocycle(week)).map(([key, sets]) => {
    const movement = key as MovementCode
    const share = getShareOfChosen(details) * getVolumeStep(code, movement)
    const known = sets === planned[movement] ? chosen[movement] : undefined
    return [movement, known ?? Math.round(sets / share)]
  })
  return Object.fromEntries(found) as WeeklySets
}

/** What a lifter who wants more blocks like the one that ends with this week has to choose. */
export function createBlockSplit(
  details: ProgramDetails | undefined,
  week: Pick<ProgramWeek, 'blockType' | 'trainingDaysCount'>,
  days: readonly SplitSourceDay[] | undefined,
): BlockSplit | undefined {
  const { blockType: code } = week
  const blockType = getBlockTypeFromWeek(code)
  if (!details || !days || isFinalPhase(code) || !isBlockType(blockType)) return undefined
  const { userProgramData } = details
  const preference = userProgramData.orvaneBlockTypePreferences?.[blockType]
  const split = createMicrocycleFromProgramDays(days, week, preference, userProgramData)
  return { blockType, split, volume: getSetsOfBlock(details, blockType, code, split.newStructure) }
}
