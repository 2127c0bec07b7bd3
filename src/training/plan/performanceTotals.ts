import type { DayEntry, DayLift } from '#/engine/dayEntries'
import { getEstimatedMaxRange } from '#/engine/estimatedMax'
import { convertExactly } from '#/engine/loadUnits'
import { readLoggedSet, readLoggedSets, readUnit } from '#/engine/loggedSets'
import type { SetPerformance, WeightUnit } from '#/model/exerciseTypes'
import { average } from '#/model/numberLists'
import { roundToFive } from '#/model/rounding'
import {
  convertKgToLbsAndRoundToNearestFive,
  convertLbsToKgAndRoundToNearestTwoPointFive,
} from '#/model/units'

// What a finished lift or day adds up to.

type Entries = DayEntry | readonly DayEntry[]

const toLifts = (entries: Entries): DayLift[] =>
  Array.isArray(entries) ? (entries as readonly DayEntry[]).flatMap(toLifts) : [entries as DayLift]

const getLoggedSets = (entries: Entries) =>
  toLifts(entries).flatMap(({ performance }) => [...readLoggedSets(performance).values()])

/** Those that the lifter has logged. */
export const calculateTotalSets = (entries: Entries): number => getLoggedSets(entries).length

/** "3 sets" */
export const formattedTotalSets = (count: number): string => `${count} set${count > 1 ? 's' : ''}`

/** The unit of the first logged set. */
const getPerformanceUnit = (entries: Entries): WeightUnit | undefined => getLoggedSets(entries)[0]?.units

function convertSetWeight(weight: number, from: WeightUnit, to: WeightUnit): number {
  if (from === to) return weight
  return to === 'lb'
    ? convertKgToLbsAndRoundToNearestFive(weight)
    : convertLbsToKgAndRoundToNearestTwoPointFive(weight)
}

/** Weight times reps over all logged sets. */
const calculateTotalTonnage = (entries: Entries, unit: WeightUnit): number =>
  getLoggedSets(entries).reduce(
    (sum, { weight, reps, units }) => sum + convertSetWeight(weight, units, unit) * reps,
    0,
  )

/** "2,200 lb", in the unit of the first set unless told otherwise; "0 " without sets. */
export function formattedTotalTonnage(entries: Entries, unit = getPerformanceUnit(entries)): string {
  const tonnage = unit ? Math.round(1000 * calculateTotalTonnage(entries, unit)) / 1000 : 0
  return `${tonnage.toLocaleString()} ${unit ?? ''}`
}

/** The best estimated max of a lift's logged sets in the unit of the first, to the nearest five; 0 without one. */
export function getHighestEstimatedMax({ performance, isAccessory }: DayLift): number {
  const sets = [...readLoggedSets(performance).values()]
  const estimates = sets.map(({ weight, reps, rpe, units }) => {
    const estimate = average(getEstimatedMaxRange({ weight, reps, rpe: isAccessory ? 10 - rpe : rpe, units }))
    return roundToFive(convertExactly(estimate, units, sets[0]!.units))
  })
  return Math.max(0, ...estimates)
}

/** "100 kg", "BW + (1x red)", "20 kg + (2x green)" */
function weightTextFromPerformance(set: SetPerformance): string {
  const { weight } = readLoggedSet(set)
  const bands = Object.entries(set.bands || {}).flatMap(([name, count]) =>
    count > 0 ? `(${count}x ${name})` : [],
  )
  const load = weight > 0 || !bands.length ? `${weight} ${readUnit(set.units)}` : ''
  return [set.usingBodyweight ? 'BW' : load, ...bands].filter(Boolean).join(' + ')
}

/** Accessories are logged by the reps that were left, all others by RPE. */
function formatRpe(effort: string, isAccessory = false): string {
  if (effort === '') return ''
  return isAccessory ? `@ ${effort} RIR` : `@ RPE ${effort}`
}

/** "100 kg x 5 @ RPE 8" */
export const describeLoggedSet = (set: SetPerformance, isAccessory?: boolean): string =>
  `${weightTextFromPerformance(set)} x ${set.reps} ${formatRpe(set.rpe, isAccessory)}`.trim()
