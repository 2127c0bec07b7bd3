import { findRaised, getAverageSets, getBlockPreference, type IsKept } from '#/engine/newer/weeklySets'
import { getBlockValues } from '#/engine/split/blockValues'
import { STRUCTURE_DAYS } from '#/engine/split/containers'
import { getFrequencies } from '#/engine/split/frequencies'
import { addSetsToNewStructure, processTrainingStructure } from '#/engine/split/trainingStructure'
import type { ProgramDetails } from '#/model/detailsTypes'
import type { ExerciseDataEntry } from '#/model/exerciseTypes'
import type { MainMovementCode, SlotKey, SlotType, TrainingStructure, WeeklySets } from '#/model/slotTypes'
import { placeDays, sortTrainingDays } from '#/model/trainingDays'
import type { CompetitionLift, TrainingDays } from '#/model/types'
import type { BlockType } from '#/model/weekCode'
import { isNewerEngine } from '#/model/engines'
import { getProgramName, getWeekdayFlags } from './answers'

// On which days the newer engine's sessions stand, and how many sets the lifter does in an average week of a block.

/** Where the block's sessions stand, before the sets of a week are known. */
export interface BlockLayout {
  frequencies: Record<CompetitionLift, number>
  volume: WeeklySets
  structure: TrainingStructure
  /** Accessories that give way to nothing. */
  isKept: IsKept
  /** The structure's days that have work, in order. */
  usedDays: (typeof STRUCTURE_DAYS)[number][]
  /** Seven flags from Monday on, one set for each used day; empty when they don't say where the days fall. */
  trainingDays: boolean[]
  /** The exercises of each used day, by block letter and version: the weeks of a block share theirs. */
  exercises: Map<string, ExerciseDataEntry[][]>
}

const MAIN_LIFTS = ['squat', 'bench', 'deadlift'] as const

const nearest = (allowed: readonly number[], wanted: number): number =>
  allowed.reduce((best, each) => (Math.abs(each - wanted) < Math.abs(best - wanted) ? each : best))

const isTrainable = (days: Partial<TrainingDays> | undefined): boolean => {
  const count = sortTrainingDays(days).length
  return count >= 3 && count <= 6
}

function getUsedDays(
  structure: TrainingStructure,
  chosen: Partial<TrainingDays> | undefined,
): Pick<BlockLayout, 'usedDays' | 'trainingDays'> {
  const usedDays = STRUCTURE_DAYS.filter(day => structure[`day${day}`]?.length)
  const placed = placeDays(usedDays, chosen)
  const flags = getWeekdayFlags(Object.fromEntries(placed.map(day => [day, true])))
  return { usedDays, trainingDays: placed.includes(undefined) ? [] : flags }
}

/** Training splits with more days than weekdays don't say where their days fall. Who needs to know gets another week. */
export function layOutBlock(details: ProgramDetails, type: BlockType, needsWeekdays = false): BlockLayout {
  const { userProgramData } = details
  const preference = getBlockPreference(details, type)
  const volume = getAverageSets(details, type)

  if (preference.mode === 'manual') {
    const splits = userProgramData.customTrainingSplits?.manuallyCreated
    const split = getBlockValues('manual', splits, preference, preference.programName)
    if (split.newStructure) {
      const structure = addSetsToNewStructure(split.newStructure, volume)
      const frequencies = {
        squat: split.squatFrequency || 1,
        bench: split.benchFrequency || 1,
        deadlift: split.deadliftFrequency || 1,
      }
      const days = getUsedDays(structure, split.trainingDays)
      const isPlaced = days.trainingDays.length > 0 || !needsWeekdays
      if (days.usedDays.length > 0 && isPlaced)
        return { frequencies, volume, structure, isKept: () => true, ...days, exercises: new Map() }
    }
  }

  const trainingDays = isTrainable(preference.trainingDays)
    ? preference.trainingDays
    : userProgramData.trainingDays
  const daysPerWeek = sortTrainingDays(trainingDays).length
  const [squat, bench, deadlift] = MAIN_LIFTS.map(movement =>
    nearest(getFrequencies({ movement, daysPerWeek }), preference[`${movement}Frequency`]),
  ) as [number, number, number]
  const structure = processTrainingStructure({
    userProgramData: { ...userProgramData, programOrvane: `${getProgramName(userProgramData)}Orvane` },
    squatFrequency: squat,
    benchFrequency: bench,
    deadliftFrequency: deadlift,
    daysPerWeek,
    updatedVolume: volume,
    trainingSplit: preference.trainingSplit === 1 ? 1 : 0,
  })
  if (!structure) throw new Error(`No training week for ${daysPerWeek} days`)
  return {
    frequencies: { squat, bench, deadlift },
    volume,
    structure,
    isKept: findRaised(details, type),
    ...getUsedDays(structure, trainingDays),
    exercises: new Map(),
  }
}

/** On which weekdays the lifter trains in blocks of this type: seven flags from Monday on. */
export const getBlockWeekdays = (details: ProgramDetails, type: BlockType): boolean[] =>
  isNewerEngine(details.userProgramData)
    ? layOutBlock(details, type, true).trainingDays
    : getWeekdayFlags(details.userProgramData.trainingDays)

/** The slot of a lift's heaviest session: in gear, when the lifter competes in it. */
export const getHeaviestSlot = ({ userProgramData }: ProgramDetails): SlotType =>
  getProgramName(userProgramData) === 'equipped' ? '31' : '1'

/** When that session came in the last week of the peak, in days from the Monday behind it. */
export function getPeakDays(details: ProgramDetails): Record<MainMovementCode, number> {
  const { structure, usedDays, trainingDays } = layOutBlock(details, 'peaking', true)
  const weekdays = trainingDays.flatMap((isChosen, weekday) => (isChosen ? [weekday] : []))
  const find = (movement: MainMovementCode) => {
    const slot: SlotKey = `${movement}${getHeaviestSlot(details)}`
    const day = usedDays.findIndex(each => structure[`day${each}`]!.includes(slot))
    return (weekdays[day] ?? 0) - 7
  }
  return { SQ: find('SQ'), BN: find('BN'), DL: find('DL') }
}
