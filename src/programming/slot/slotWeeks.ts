import { getSlotKey } from '#/engine/dayEntries'
import { getOrderedOrvaneSetValues } from '#/engine/newer/orvaneSets'
import {
  getOrvaneProgressionValue,
  getProgressionOffset,
  getWeekSetCount,
  type CycleBlocks,
} from '#/engine/newer/progressions'
import { getOverriddenLift } from '#/engine/newer/slotPreferences'
import { toList } from '#/model/numberLists'
import type { SlotPreferences } from '#/model/slotTypes'
import type { ProgramDay, ProgramDayLift } from '#/model/types'
import { findBlockKey } from '#/model/weekCode'

type SetsOfWeek = { sets: number } & NonNullable<ReturnType<typeof getOrvaneProgressionValue>>

/** What a slot prescribes in one week. Nothing stands for a kind of set that isn't done. */
export interface SlotWeek {
  total: number
  topSet: SetsOfWeek | null
  workSet: SetsOfWeek | null
  lastSet: SetsOfWeek | null
}

interface SlotOfBlock {
  /** Of the week that is edited, as programmed. */
  lift: ProgramDayLift
  preferences: SlotPreferences | null | undefined
  /** The edited week's code. */
  blockType: string
  cycleStructure: CycleBlocks
  /** All days of the block. */
  blockDays: readonly ProgramDay[]
}

const DEFAULT_SETS = 3

/** The number of sets that the lifter chooses from, and where it stands: at this week's before they have chosen one. */
export function getBaseline({
  lift,
  preferences,
  blockType,
  cycleStructure,
}: Omit<SlotOfBlock, 'blockDays'>) {
  const defaultSets = toList(lift.sets)[0] || DEFAULT_SETS
  const step = preferences?.setProgression?.[getProgressionOffset(cycleStructure, blockType)] ?? 0
  return { defaultSets, sets: preferences?.sets ?? defaultSets + step }
}

const USUAL_LENGTH = 4

function getWeekCodes({ blockType, cycleStructure }: SlotOfBlock): readonly string[] {
  const key = cycleStructure && findBlockKey(blockType, cycleStructure)
  const cycle = (key && cycleStructure[key]?.cycle) || []
  return cycle.length ? cycle : Array<string>(USUAL_LENGTH).fill('')
}

/** The program gives a slot other sets from week to week. */
function findLiftOfWeek({ lift, blockDays }: SlotOfBlock, code: string): ProgramDayLift {
  const slotKey = getSlotKey(lift)
  const lifts = blockDays.filter(day => day.blockType === code).flatMap(({ mainLifts }) => mainLifts ?? [])
  return lifts.find(each => getSlotKey(each) === slotKey) ?? lift
}

/** What a slot prescribes in each week of its block, with all that the lifter has chosen for it. */
export function getSlotWeeks(slot: SlotOfBlock): SlotWeek[] {
  const { preferences, cycleStructure } = slot
  return getWeekCodes(slot).map(code => {
    const lift = findLiftOfWeek(slot, code)
    const total = getWeekSetCount({ lift, preference: preferences, blockType: code, cycleStructure })
    const chosen = getOverriddenLift(lift, preferences)
    const step = getProgressionOffset(cycleStructure, code)
    const types = getOrderedOrvaneSetValues(chosen, total).map(({ type }) => type) // as in the workout
    const describe = (kind: 'topSet' | 'workSet' | 'lastSet') => {
      const sets = types.filter(type => type === kind).length
      const values = getOrvaneProgressionValue(chosen, 0, kind, step)
      return values && sets ? { sets, ...values } : null
    }
    return {
      total,
      topSet: describe('topSet'),
      workSet: describe('workSet'),
      lastSet: describe('lastSet'),
    }
  })
}
