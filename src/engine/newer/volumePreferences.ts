import type {
  OrvaneSetGroup,
  OrvaneSetType,
  SetGroupPreference,
  SetGroupPrefix,
  SlotPreferences,
} from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'
import { findBlockKey } from '#/model/weekCode'
import { clamp, toList } from '#/model/numberLists'
import { getOrvaneSetsProgressionValue, getProgressionOffset, type CycleBlocks } from './progressions'
import { findNearestRpe, ModernizedRPEChart } from '#/data/rpeChart'
import { getLiftSetGroup, readGroupField, SET_GROUPS } from './setGroups'

const SET_TYPES = {
  TopSets: 'topSet',
  LastSets: 'lastSet',
  IntermediateSets: 'intermediateSet',
  WorkSets: 'workSet',
} as const satisfies Record<string, OrvaneSetType>

export type VolumeSetType = keyof typeof SET_TYPES

/** A week's code and the program's blocks; without both a change that differs by week is left out. */
export interface WeekOfProgram {
  blockType?: string | null
  cycleStructure?: CycleBlocks
}

function findWeek({ blockType, cycleStructure }: WeekOfProgram): { position: number; step: number } | null {
  const key = blockType && cycleStructure && findBlockKey(blockType, cycleStructure)
  const cycle: readonly string[] | undefined = key ? cycleStructure[key]?.cycle : undefined
  if (!blockType || !cycle) return null
  return {
    position: Math.max(0, cycle.indexOf(blockType)),
    step: getProgressionOffset(cycleStructure, blockType),
  }
}

/** What the rules for one set group read. */
interface Context {
  prefix: SetGroupPrefix
  preference: SetGroupPreference
  programmed: OrvaneSetGroup | undefined
  week: ReturnType<typeof findWeek>
}

/** A fixed fraction of the max, with the effort that it means for the set's reps. */
function getPercentageOverride(context: Context): OrvaneSetGroup {
  const { prefix, preference, programmed, week } = context
  const base = preference.percentage?.[0]
  if (!readGroupField(preference, prefix, 'IsPercentageOverride') || base === undefined) return {}
  const steps = week && readGroupField(preference, prefix, 'LoadProgression')
  // Only a hundredth of the step: the whole one is added with the week's values.
  const fraction = steps ? clamp(base + (steps[week.position + week.step] ?? 0) / 100, 0.3, 1) : base
  const { reps = programmed?.reps } = getAdjustments(context)
  const row = ModernizedRPEChart[preference.reps?.[0] ?? reps?.[0] ?? 5]
  const rpe = row ? clamp(findNearestRpe(row, fraction * 100), 4, 9) : 7.5
  return {
    percentage: [fraction],
    rpe: [rpe],
    rir: [10 - rpe],
    [`${prefix}IsPercentageOverride`]: true,
    [`${prefix}PreferenceIsActive`]: true,
    [`${prefix}IgnoreProgressions`]: true,
  }
}

const clampRpe = (rpe: number) => clamp(rpe, 4, 10)

/** More or fewer reps and sets than programmed: top and work sets only. */
function getAdjustments({ prefix, preference, programmed }: Context): OrvaneSetGroup {
  if (prefix !== 'ts' && prefix !== 'ws') return {}
  const values: OrvaneSetGroup = {}
  const extraReps = readGroupField(preference, prefix, 'RepAdjustment')
  if (extraReps !== undefined && readGroupField(preference, prefix, 'IsUsed') !== false) {
    if (programmed?.reps?.length) values.reps = programmed.reps.map(count => clamp(count + extraReps, 1, 30))
    if (preference.rpe) values.rpe = preference.rpe.map(clampRpe)
  }
  const extraSets = readGroupField(preference, prefix, 'SetAdjustment')
  if (extraSets !== undefined && programmed?.sets?.length) {
    values.sets = programmed.sets.map(count => clamp(count + extraSets, 1, 8))
  }
  return values
}

const ACTIVE_FIELDS = [
  'IsUsed',
  'LoadProgression',
  'RpeProgression',
  'RirProgression',
  'RepProgression',
  'SetProgression',
] as const

/** The values that the lifter has set outright, and the progressions chosen for them. */
function getExplicitValues({ prefix, preference }: Context): OrvaneSetGroup {
  if (!readGroupField(preference, prefix, 'PreferenceIsActive')) return {}
  const fields = ACTIVE_FIELDS.map(field => [prefix + field, readGroupField(preference, prefix, field)])
  const { reps, rpe, rir, percentage } = preference
  return {
    ...Object.fromEntries(fields.filter(([, value]) => value !== undefined)),
    ...(readGroupField(preference, prefix, 'IgnoreProgressions') && {
      ...(reps && { reps: reps.map(count => Math.max(count, 1)) }),
      ...(rpe && { rpe: rpe.map(clampRpe) }),
      ...(rir && { rir }),
      ...(percentage && { percentage }),
    }),
  }
}

/**
 * Rewrites one set group of `updatedLift`, a copy of `lift`, as the lifter prefers it, and the lift's set count by the
 * week's step. Later rules win over earlier ones; what is relative starts from `lift`.
 */
export function applyVolumePreferences({
  setType,
  preferences,
  lift,
  updatedLift,
  ...weekOfProgram
}: {
  setType: VolumeSetType
  preferences: SlotPreferences
  lift: Readonly<ProgramDayLift>
  updatedLift: ProgramDayLift
} & WeekOfProgram): void {
  const type = SET_TYPES[setType]
  const { name, prefix } = SET_GROUPS[type]
  const preference = preferences.volume?.[name]
  if (!preference) return
  const week = findWeek(weekOfProgram)
  const rewritten = updatedLift.fullMainLift ? [updatedLift, updatedLift.fullMainLift] : [updatedLift]

  const context: Context = { prefix, preference, programmed: getLiftSetGroup(lift, type), week }
  const values = {
    ...getPercentageOverride(context),
    ...getAdjustments(context),
    ...getExplicitValues(context),
  }
  for (const { volume } of rewritten) {
    if (volume?.[name]) Object.assign(volume[name], values)
  }

  if (!week || !lift.isOrvaneProgram || !preferences.setProgression) return
  const sets = preferences.sets ?? toList(lift.sets)[0] ?? 0
  const thisWeek = getOrvaneSetsProgressionValue({ ...preferences, sets }, week.position, week.step)
  if (thisWeek === sets) return
  for (const target of rewritten) target.sets = thisWeek
}
