import type { OrvaneSetType, ProgressionSteps, SetGroupPrefix } from '#/model/slotTypes'
import type { CycleStructureBlock, ProgramDayLift } from '#/model/types'
import { findBlockKey, getBlockKey } from '#/model/weekCode'
import { average, clamp, toList } from '#/model/numberLists'
import { getLiftSetGroup, readGroupField } from './setGroups'

// The newer engine's progressions: lists of six steps, one for each week that a four-week block can have.

const STEP_WEEKS = ['T1', 'T2', '1', '2', '3', '4']

export type CycleBlocks = Readonly<Record<string, CycleStructureBlock>> | null | undefined

/** The step of a week: 0 (T1) to 5 (week 4). Weeks outside four-week blocks take the first. */
export function getProgressionOffset(
  cycleStructure: CycleBlocks,
  weekCode: string | null | undefined,
): number {
  if (!cycleStructure || !weekCode) return 0
  const week = /^[A-Z]4(T[12]|[1-4])_/.exec(weekCode)?.[1]
  return week ? STEP_WEEKS.indexOf(week) : 0
}

/** The step of the first week of a week's block. */
export function getProtocolsProgressionOffset(
  cycleStructure: CycleBlocks,
  weekCode: string | null | undefined,
): number {
  if (!cycleStructure || !weekCode) return 0
  const key = findBlockKey(weekCode, cycleStructure)
  return getProgressionOffset(cycleStructure, key && cycleStructure[key]?.cycle?.[0])
}

/** A set type's reps and RPE in a week; "+" stands for as many reps as possible. */
export function getOrvaneProgressionValue(
  lift: Pick<ProgramDayLift, 'volume' | 'fullMainLift'>,
  weekIndex: number,
  setType: OrvaneSetType,
  offset = 0,
): { reps: number | '+'; rpe: number } | undefined {
  const [type, prefix]: [OrvaneSetType, SetGroupPrefix] =
    setType === 'topSet' ? ['topSet', 'ts'] : setType === 'lastSet' ? ['lastSet', 'ls'] : ['workSet', 'ws']
  const group = getLiftSetGroup(lift, type)
  if (!group || (type !== 'workSet' && !readGroupField(group, prefix, 'IsUsed'))) return undefined

  const getStep = (field: 'RepProgression' | 'RpeProgression') =>
    readGroupField(group, prefix, field)?.[offset + weekIndex] || 0
  const range = toList(group.reps)
  const baseReps = range.length === 2 ? Math.ceil(average(range)) : (range[0] ?? 5)
  const rpe = clamp((toList(group.rpe)[0] ?? 6) + getStep('RpeProgression'), 4, 10)
  if (baseReps === -1) return { reps: '+', rpe }
  return { reps: Math.max(1, Math.round(baseReps + getStep('RepProgression'))), rpe }
}

interface SetsPreference {
  sets?: number | null
  setProgression?: ProgressionSteps | null
  blockPreferences?: { setProgression?: ProgressionSteps | null } | null
}

/** The set count of a week. `sliced` counts the week from the offset on; else the offset alone is the step. */
export function getOrvaneSetsProgressionValue(
  preference: SetsPreference | null | undefined,
  weekIndex: number,
  offset = 0,
  sliced = false,
): number {
  const steps = preference?.setProgression ?? preference?.blockPreferences?.setProgression
  const step = steps?.[sliced ? weekIndex + offset : offset] ?? 0
  return Math.max(0, (preference?.sets ?? 0) + step)
}

/**
 * The number of sets of each kind: the first is the top set, the last one the last set, the rest is work. No screen uses it:
 * in a workout a single set is work, see `getOrderedOrvaneSetValues`.
 */
export function distributeOrvaneSets(total: number, hasTopSet: boolean, hasLastSet: boolean) {
  const topSets = hasTopSet && total > 0 ? 1 : 0
  // Beside a top set the second set is work, so a last set needs a third.
  const lastSets = hasLastSet && total > (hasTopSet ? 2 : 1) ? 1 : 0
  return { topSets, workSets: Math.max(0, total) - topSets - lastSets, lastSets }
}

/** This week's set count of a newer-engine lift, from the lifter's preference for its slot. */
export function getWeekSetCount({
  lift,
  preference,
  blockType,
  cycleStructure,
}: {
  lift: Partial<Pick<ProgramDayLift, 'sets'>>
  preference?: Pick<SetsPreference, 'sets' | 'setProgression'> | null
  /** The week's code. */
  blockType?: string
  cycleStructure?: CycleBlocks
}): number {
  const sets = preference?.sets ?? toList(lift.sets)[0] ?? 0
  if (!blockType || !cycleStructure?.[getBlockKey(blockType)]?.cycle) return sets
  const offset = getProgressionOffset(cycleStructure, blockType)
  return getOrvaneSetsProgressionValue({ sets, setProgression: preference?.setProgression }, 0, offset)
}
