import type { OrvaneSetGroup, OrvaneSetValue, SlotPreferences } from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'
import { average } from '#/model/numberLists'
import { getLastLogged } from '../loggedSets'
import { DELOAD_RATING } from '../readiness'
import { getTransformedOrvaneSetValues } from './orvaneSets'
import { getWeekSetCount } from './progressions'
import { ModernizedRPEChart } from '#/data/rpeChart'
import { readGroupField, SET_GROUPS } from './setGroups'
import { applySlotPreferences } from './slotPreferences'
import type { WeekOfProgram } from './volumePreferences'

const DELOAD_RPE = 5

/** Makes the first sets easy, and leaves out the others. */
function deload(sets: readonly OrvaneSetValue[], count: number): OrvaneSetValue[] {
  return sets.slice(0, count).map(set => {
    const { prefix } = SET_GROUPS[set.type]
    const data: OrvaneSetValue['data'] = { ...set.data }
    for (const field of ['RirProgression', 'RpeProgression', 'LoadProgression'] as const) {
      if (readGroupField(data, prefix, field)) Object.assign(data, { [prefix + field]: [0, 0, 0, 0, 0, 0] })
    }
    const values: OrvaneSetGroup = { rpe: [DELOAD_RPE] }
    if (data.rir) values.rir = [10 - DELOAD_RPE]
    if (data.reps?.length) {
      const percent = ModernizedRPEChart[Math.round(average(data.reps))]?.[DELOAD_RPE] ?? 0
      values.percentage = [percent / 100]
    }
    return { ...set, data: Object.assign(data, values) }
  })
}

interface TodaysOrvaneSets {
  /** The lift as the lifter prefers it for its slot: the exercise to do stands here. */
  updatedLift: ProgramDayLift
  /** On a day with a deload fewer than planned for the week. */
  sets: OrvaneSetValue[]
}

/** The newer engine: from a lift, its slot's preferences and the day's readiness to today's sets. */
export function getOrvaneSetValues({
  lift,
  preferences,
  readiness,
  blockType,
  cycleStructure,
  userSetModifications = 0,
}: {
  lift: ProgramDayLift
  preferences: SlotPreferences | null | undefined
  /** Of the lift's movement, 0 to 5. */
  readiness: number
  /** Sets that the lifter adds to or takes from today's. */
  userSetModifications?: number
} & WeekOfProgram): TodaysOrvaneSets {
  const updatedLift = applySlotPreferences(lift, preferences, { blockType, cycleStructure })
  const weekSetCount = getWeekSetCount({
    lift,
    preference: preferences,
    blockType: blockType ?? undefined,
    cycleStructure,
  })
  const count = Math.max(0, weekSetCount + userSetModifications)
  const lastLogged = getLastLogged(lift.performance)
  const plannedSets = getTransformedOrvaneSetValues(updatedLift, Math.max(count, lastLogged))
  const isDeload = readiness === DELOAD_RATING
  return {
    updatedLift,
    // What is done stays in view.
    sets: isDeload ? deload(plannedSets, Math.max(Math.ceil(count / 2), lastLogged)) : plannedSets,
  }
}
