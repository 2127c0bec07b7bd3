import { findNearestRpe, ModernizedRPEChart } from '#/data/rpeChart'
import { readGroupField } from '#/engine/newer/setGroups'
import { clamp, formatRange } from '#/model/numberLists'
import type { OrvaneSetType, SetGroupPreference, SetGroupPrefix } from '#/model/slotTypes'

// What a lifter's choices for a set group show and store.

const range = (from: number, to: number, step: number) =>
  Array.from({ length: (to - from) / step + 1 }, (_, index) => from + index * step)

export const REP_COUNTS = range(1, 30, 1)
export const RPES = range(4, 9, 0.5)
export const PERCENTAGES = range(30, 100, 1)

export interface SetGroupChoices {
  orvaneSet: OrvaneSetType
  prefix: SetGroupPrefix
  /** What the lifter has chosen so far. */
  preference: SetGroupPreference | undefined
  /** As programmed. */
  defaultRep: number
  defaultRpe: number
}

/** A list's reps as a lifter reads them; -1 is as many as possible. */
function formatRepRange(reps: readonly unknown[] | null | undefined): string {
  const counts = (reps ?? []).filter(count => typeof count === 'number')
  if (!counts.length) return ''
  if (counts.includes(-1)) return 'AMRAP'
  return formatRange([Math.min(...counts), Math.max(...counts)])
}

export function formatSetSummary(reps: readonly number[], rpe: readonly number[]): string {
  const text = formatRepRange(reps)
  const firstRpe = rpe[0] ?? 0
  return text || firstRpe ? `x${text} @${firstRpe}` : ''
}

export const formatRpe = (rpe: number) => (Number.isInteger(rpe) ? `${rpe}.0` : `${rpe}`)
export const formatPercentage = (percentage: number) => `${percentage}%`

const readChart = (reps: number, rpe: number) => ModernizedRPEChart[reps]?.[rpe]

const toFraction = (reps: number, rpe: number): number[] | null => {
  const percentage = readChart(reps, rpe)
  return percentage === undefined ? null : [percentage / 100]
}

const DEFAULT_PERCENTAGE = 70
const DEFAULT_RPE = 7.5

const toPercentage = (reps: number, rpe: number) => Math.round(readChart(reps, rpe) ?? DEFAULT_PERCENTAGE)

const LOWEST_RPE = RPES[0]!
const HIGHEST_RPE = RPES.at(-1)!

/**
 * Every chosen value is kept, and makes the preference count. The group stays in use: only one that is can be changed, and
 * a new slot's preference says that it isn't.
 */
export const activate = (prefix: SetGroupPrefix, changes: SetGroupPreference): SetGroupPreference => ({
  ...changes,
  [`${prefix}IsUsed`]: true,
  [`${prefix}IgnoreProgressions`]: true,
  [`${prefix}PreferenceIsActive`]: true,
})

/** For a group that can be left out. Back to what is programmed, the preference ends, if it holds nothing else. */
export function changeUse(
  { prefix, preference }: Pick<SetGroupChoices, 'prefix' | 'preference'>,
  isUsed: boolean,
  isProgrammed: boolean | undefined,
): SetGroupPreference {
  const hasValues = readGroupField(preference, prefix, 'IgnoreProgressions') === true
  return {
    [`${prefix}IsUsed`]: isUsed,
    [`${prefix}PreferenceIsActive`]: hasValues || isUsed !== isProgrammed,
  }
}

export function getReps({ prefix, preference, defaultRep }: SetGroupChoices): number {
  const adjustment = readGroupField(preference, prefix, 'RepAdjustment')
  return adjustment === undefined ? (preference?.reps?.[0] ?? defaultRep) : defaultRep + adjustment
}

export const getRpe = ({ preference, defaultRpe }: SetGroupChoices): number =>
  preference?.rpe?.[0] || defaultRpe

/** The effort stays, and with it a fixed percentage follows the reps. */
export function chooseReps(group: SetGroupChoices, reps: number, rpe: number): SetGroupPreference {
  const { orvaneSet, prefix, defaultRep } = group
  return activate(prefix, {
    [`${orvaneSet}RepAdjustment`]: null,
    [`${prefix}RepAdjustment`]: reps - defaultRep,
    rir: [10 - rpe],
    percentage: toFraction(reps, rpe),
  })
}

/** How hard a set group is: by RPE, or by a fixed share of the max. */
export function getIntensity(group: SetGroupChoices) {
  const { prefix, preference, defaultRpe } = group
  const rpe = getRpe(group)
  if (!readGroupField(preference, prefix, 'IsPercentageOverride'))
    return { isPercentage: false, value: rpe, defaultValue: defaultRpe }
  const reps = getReps(group)
  const chosen = Math.round((preference?.percentage?.[0] ?? 0) * 100)
  return {
    isPercentage: true,
    value: chosen || toPercentage(reps, rpe),
    defaultValue: toPercentage(reps, defaultRpe),
  }
}

/** From RPE to percentage and back. The first percentage is what the RPE comes to. */
export function switchIntensity(group: SetGroupChoices): SetGroupPreference {
  const { prefix, preference } = group
  const isPercentage = !getIntensity(group).isPercentage
  const isNew = isPercentage && !preference?.percentage?.length
  return activate(prefix, {
    [`${prefix}IsPercentageOverride`]: isPercentage,
    ...(isNew && { percentage: [toPercentage(getReps(group), getRpe(group)) / 100] }),
  })
}

/** The effort of a value that the lifter can choose: a light percentage has one below all RPEs to choose from. */
export function toRpe(group: SetGroupChoices, value: number): number {
  if (!getIntensity(group).isPercentage) return value
  const row = ModernizedRPEChart[getReps(group)]
  return row ? findNearestRpe(row, value) : DEFAULT_RPE
}

export const canChooseRpe = (rpe: number) => rpe >= LOWEST_RPE && rpe <= HIGHEST_RPE

/** Nothing for the value that is stored already. */
export function chooseIntensity(group: SetGroupChoices, value: number): SetGroupPreference | undefined {
  const { isPercentage, value: current } = getIntensity(group)
  const isStored = isPercentage ? group.preference?.percentage?.[0] : group.preference?.rpe?.[0]
  if (isStored && value === current) return undefined
  const rpe = clamp(toRpe(group, value), LOWEST_RPE, HIGHEST_RPE)
  return activate(group.prefix, {
    rpe: [rpe],
    rir: [10 - rpe],
    percentage: isPercentage ? [value / 100] : toFraction(getReps(group), value),
    [`${group.prefix}IsPercentageOverride`]: isPercentage,
  })
}
