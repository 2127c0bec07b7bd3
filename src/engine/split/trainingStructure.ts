import { findTrainingStructureTemplate } from '#/data/structures'
import { createDefaultWeeklySets } from '#/model/detailsDefaults'
import type { UserProgramData } from '#/model/detailsTypes'
import type { MovementCode, SlotKey, StructureGoal, TrainingStructure, WeeklySets } from '#/model/slotTypes'
import { isBlockType } from '#/model/weekCode'
import { copyStructure, getDaySlots, STRUCTURE_DAYS, type StructureDay } from './containers'
import { BLOCKS } from '#/model/movements'
import { shareSets } from './shareSets'

const getSlotNumber = (slot: SlotKey) => Number.parseInt(slot.slice(2), 10) || 0

/** Each slot's sets and the day they count for: a slot that stands on two days has its sets on the first. */
function distributeSets(structure: TrainingStructure, weeklySets: WeeklySets, chosen: WeeklySets) {
  const placed = new Map<SlotKey, { day: StructureDay; sets: number }>()
  const slotsByMovement = new Map<MovementCode, SlotKey[]>()
  for (const day of STRUCTURE_DAYS) {
    for (const slot of getDaySlots(structure, day)) {
      if (placed.has(slot)) continue
      placed.set(slot, { day, sets: 1 })
      const movement = slot.slice(0, 2) as MovementCode
      slotsByMovement.set(movement, [...(slotsByMovement.get(movement) ?? []), slot])
    }
  }
  for (const [movement, slots] of slotsByMovement) {
    const total = weeklySets[movement]
    if (!total) continue
    const counts = shareSets(total, slots.length, chosen[movement])
    slots
      .sort((a, b) => getSlotNumber(a) - getSlotNumber(b))
      .forEach((slot, index) => (placed.get(slot)!.sets = counts[index]!))
  }
  return placed
}

/**
 * A copy of the structure with every day's slots, and the weekly sets spread over them. Those of a single week can
 * differ from the `chosen` ones.
 */
export function addSetsToNewStructure<Structure extends TrainingStructure>(
  structure: Structure,
  weeklySets: WeeklySets | null | undefined,
  chosen = weeklySets,
): Structure {
  const result = copyStructure(structure)
  if (!weeklySets) return result
  const placed = distributeSets(result, weeklySets, chosen ?? weeklySets)
  for (const day of STRUCTURE_DAYS) {
    const slots = getDaySlots(result, day)
    const sets = slots.map(slot => {
      const place = placed.get(slot)
      return place?.day === day ? place.sets : 1
    })
    Object.assign(result, { [`day${day}`]: slots, [`day${day}Sets`]: sets })
  }
  return result
}

interface StructureRequest {
  userProgramData: Partial<UserProgramData>
  squatFrequency?: number | null
  benchFrequency?: number | null
  deadliftFrequency?: number | null
  daysPerWeek?: number | null
  /** A block type, whose preferences give the volume. */
  blockType?: string
  updatedVolume?: WeeklySets | null
  /** 0: squat and deadlift may share a day. 1: they don't. */
  trainingSplit?: number | null
}

function getGoal(programOrvane: UserProgramData['programOrvane']): StructureGoal {
  if (programOrvane === 'powerliftingOrvane') return 'PL'
  return programOrvane === 'powerbuildingOrvane' ? 'PB' : 'EQ'
}

function getStoredSplit(data: Partial<UserProgramData>): number {
  if (data.programIndexOrvane === 0) return data.frequencyPreferenceOrvanePowerlifting ?? 0
  return data.programIndexOrvane === 1 ? (data.frequencyPreferenceOrvanePowerbuilding ?? 0) : 0
}

/** The week that the lifter's choices ask for; null when a lift isn't trained or no layout fits. */
export function processTrainingStructure(request: StructureRequest): TrainingStructure | null {
  const { userProgramData: data, blockType = 'hypertrophy' } = request
  const frequencies = [
    request.squatFrequency ?? data.orvaneSquatFrequency ?? 1,
    request.benchFrequency ?? data.orvaneBenchFrequency ?? 1,
    request.deadliftFrequency ?? data.orvaneDeadliftFrequency ?? 1,
  ]
  if (frequencies.includes(0)) return null

  const preferences = data.orvaneBlockTypePreferences
  const block = BLOCKS.find(each => each[0] === blockType[0]?.toLowerCase())
  const weeklySets =
    request.updatedVolume ??
    (block && (preferences?.[block]?.volume ?? data.orvaneVolumeData?.[block])) ??
    createDefaultWeeklySets()
  const daysPerWeek =
    request.daysPerWeek ??
    (isBlockType(blockType) ? preferences?.[blockType]?.trainingDaysPerWeek : undefined) ??
    data.trainingDaysPerWeek

  const template = findTrainingStructureTemplate({
    days: `${daysPerWeek}Day`,
    frequency: frequencies.join(''),
    style: String(request.trainingSplit ?? getStoredSplit(data)),
    goal: getGoal(data.programOrvane),
  })
  return template ? addSetsToNewStructure(template, weeklySets) : null
}
