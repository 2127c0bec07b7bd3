/*
 * Builds what an editor shows of one set group, by setting the group as programmed beside the same
 * group as overridden. The stored progressions have a step for each possible week, so the block is
 * found first and its weeks become a window that cuts each list. The cut steps are then added to
 * the group's base reps, and to its base RPE or percentage, to give the points of the graphs.
 * Separate helpers rename preference fields between their plain and their prefixed form; nothing
 * here changes its input.
 */
import type {
  OrvaneSetGroup,
  OrvaneSetType,
  PrefixedSetGroupFields,
  SetGroupName,
  SetGroupPrefix,
} from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'
import { findBlockKey } from '#/model/weekCode'
import { average, clamp, toList } from '#/model/numberLists'
import { findProgressionType } from './progressionPatterns'
import { getProtocolsProgressionOffset, type CycleBlocks } from './progressions'
import { getLiftSetGroup, readGroupField, SET_GROUPS } from './setGroups'
import type { VolumeSetType } from './volumePreferences'

// What the editors of a slot's preferences show of one set group.

/** No screen uses it. */
export const orvaneSetsPrefixMap: Readonly<Record<VolumeSetType, SetGroupPrefix>> = {
  TopSets: 'ts',
  WorkSets: 'ws',
  IntermediateSets: 'is',
  LastSets: 'ls',
}

const TITLES: Readonly<Record<OrvaneSetType, string>> = {
  topSet: 'Top Set',
  workSet: 'Working Sets',
  intermediateSet: 'Intermediate Sets',
  lastSet: 'Last Set',
}

function getFieldsFrom(
  orvaneSet: OrvaneSetType,
): [prefix: SetGroupPrefix, field: SetGroupName, title: string] {
  const { prefix, name } = SET_GROUPS[orvaneSet]
  return [prefix, name, TITLES[orvaneSet]]
}

/**
 * Names outside this list keep their form in both directions, as `reps` does. The type check
 * refuses a misspelt name but doesn't notice one that is left out.
 */
const PREFIXED_FIELDS = [
  'ignoreProgressions',
  'isUsed',
  'loadProgression',
  'preferenceIsActive',
  'progression',
  'protocol',
  'repAdjustment',
  'repPreference',
  'repPreferenceIndex',
  'repProgression',
  'rirProgression',
  'rpeProgression',
] as const satisfies Uncapitalize<keyof PrefixedSetGroupFields>[]

/** Absent fields stay absent: the database refuses undefined. */
function renameFields(
  record: Readonly<Record<string, unknown>>,
  names: readonly (readonly [from: string, to: string])[],
): Record<string, unknown> {
  // Values are passed on as they are, so a list in the result is the same list as in the record.
  const renamed = new Map(names)
  return Object.fromEntries(Object.entries(record).map(([name, value]) => [renamed.get(name) ?? name, value]))
}

/**
 * Pairs of plain and stored name: for a top set, `repPreferenceIndex` goes with
 * `tsRepPreferenceIndex`.
 */
const getNames = (orvaneSet: OrvaneSetType) =>
  PREFIXED_FIELDS.map(
    field => [field, SET_GROUPS[orvaneSet].prefix + field.charAt(0).toUpperCase() + field.slice(1)] as const,
  )

/** `isUsed` becomes `tsIsUsed`, as the database holds it. No screen uses it. */
export const addOrvaneSetPrefix = (orvaneSet: OrvaneSetType, record: Readonly<Record<string, unknown>>) =>
  renameFields(record, getNames(orvaneSet))

/** No screen uses it. */
export const stripOrvaneSetPrefix = (orvaneSet: OrvaneSetType, record: Readonly<Record<string, unknown>>) =>
  renameFields(
    record,
    getNames(orvaneSet).map(([plain, prefixed]) => [prefixed, plain] as const),
  )

/** A range as its middle, rounded up; as many as possible counts as one. */
export function sanitizeRepArrayToNumber(reps: readonly unknown[] | null | undefined): number {
  // As many as possible is stored as -1, which the lower bound of 1 then raises.
  const counts = (reps ?? []).filter(count => typeof count === 'number')
  return counts.length ? Math.max(1, Math.ceil(average(counts))) : 1
}

/**
 * Rounds to two decimals, so 0.825 becomes 82.5 and the noise of adding fractions disappears.
 */
const toPercent = (fraction: number) => Math.round(fraction * 10_000) / 100

/**
 * The points are percentages of the max when the group overrides by percentage, else RPE values. A
 * missing progression gives no points at all, not a flat line.
 */
function getGraphRpe(group: OrvaneSetGroup | undefined, prefix: SetGroupPrefix, weeks: [number, number]) {
  const basePercentage = group?.percentage?.[0]
  // A percentage that is absent or 0 falls through to RPE, even with the override switched on.
  if (basePercentage && readGroupField(group, prefix, 'IsPercentageOverride')) {
    const steps = readGroupField(group, prefix, 'LoadProgression') ?? []
    return steps.slice(...weeks).map(step => clamp(toPercent(basePercentage + step), 30, 100))
  }
  // Without an RPE the base is 0, so steps up to 4 all end at the lower bound of 4.
  const baseRpe = toList(group?.rpe)[0] ?? 0
  const steps = readGroupField(group, prefix, 'RpeProgression') ?? []
  return steps.slice(...weeks).map(step => clamp(baseRpe + step, 4, 10))
}

/** One set group, as programmed and as overridden, over the weeks of its block. */
export function getProtocolSetData({
  orvaneSet,
  unalteredLift,
  overriddenLift,
  blockTypeShortCode,
  cycleStructure,
}: {
  orvaneSet: OrvaneSetType
  /**
   * Source of the defaults: what the values are when the lifter changes nothing.
   */
  unalteredLift: ProgramDayLift
  /**
   * Source of the current values and of the graphs.
   */
  overriddenLift: ProgramDayLift
  /** The week's code. */
  blockTypeShortCode: string
  /**
   * Without blocks the length and the current week are 0 and the cut progressions are empty.
   */
  cycleStructure: CycleBlocks
}) {
  const [prefix, field, title] = getFieldsFrom(orvaneSet)
  const programmed = getLiftSetGroup(unalteredLift, orvaneSet)
  const overridden = getLiftSetGroup(overriddenLift, orvaneSet)
  const isWorkSet = orvaneSet === 'workSet'

  const blockKey = cycleStructure && findBlockKey(blockTypeShortCode, cycleStructure)
  const cycle: readonly string[] = (blockKey && cycleStructure[blockKey]?.cycle) || []
  // The window starts at the step of the block's first week, not of the current one. A block from
  // S41_1 to S43_1 starts at step 2 and is three weeks long, so the window is 2 to 5, end
  // excluded, whichever of its weeks is asked for.
  const firstStep = getProtocolsProgressionOffset(cycleStructure, blockTypeShortCode)
  const weeks: [number, number] = [firstStep, firstStep + cycle.length]

  const currentRepProgression = readGroupField(overridden, prefix, 'RepProgression') ?? []
  const currentRpeProgression = readGroupField(overridden, prefix, 'RpeProgression') ?? []
  // The whole list is returned as well, since the cut one no longer tells which steps its values
  // came from.
  const repProgression = currentRepProgression.slice(...weeks)
  const programmedRpe = toList(programmed?.rpe)
  // Work sets count as used whatever their stored flag says. The default RPE is the mean of the
  // programmed values, 6.5 for 6 and 7, or 6 when there are none, whereas the RPE graph starts
  // from the first overridden value alone.
  return {
    orvaneSet,
    prefix,
    field,
    title,
    currentRepProgression,
    currentRpeProgression,
    /** undefined when the program doesn't say. */
    usedByDefault: isWorkSet || readGroupField(programmed, prefix, 'IsUsed'),
    totalBlockLength: cycle.length,
    /** From 1; 0 when the week isn't in the block. */
    currentWeek: cycle.indexOf(blockTypeShortCode) + 1,
    setsData: {
      repProgression,
      rpeProgression: currentRpeProgression.slice(...weeks),
      baseReps: overridden?.reps ?? [],
      baseRpe: overridden?.rpe ?? [],
      graphRepProgressionData: repProgression.map(step => sanitizeRepArrayToNumber(overridden?.reps) + step),
      graphRpeProgressionData: getGraphRpe(overridden, prefix, weeks),
      isUsed: isWorkSet || !!readGroupField(overridden, prefix, 'IsUsed'),
      originalRepArray: programmed?.reps ?? [],
      defaultRep: sanitizeRepArrayToNumber(programmed?.reps),
      defaultRepProgression: findProgressionType(readGroupField(programmed, prefix, 'RepProgression')),
      defaultRpe: programmedRpe.length ? average(programmedRpe) : 6,
      defaultRpeProgression: findProgressionType(readGroupField(programmed, prefix, 'RpeProgression'), true),
      usingPercentageOverride: !!readGroupField(overridden, prefix, 'IsPercentageOverride'),
      basePercentage: overridden?.percentage?.[0] || null,
      currentLoadProgression: readGroupField(overridden, prefix, 'LoadProgression') ?? [],
    },
  }
}
