import { estimateMax } from '#/engine/estimatedMax'
import { convertExactly } from '#/engine/loadUnits'
import { readLoggedSet } from '#/engine/loggedSets'
import type { PerformanceDay, PerformancePost, SetPerformance, WeightUnit } from '#/model/exerciseTypes'
import { getLoggedSets } from '#/program/day/setRecords'
import type { ById } from '#/state/mirror/documents'

/** A weight in both units, unrounded: 225 and 227.5 lb are not the same weight. */
export type BothUnits = Record<WeightUnit, number>

/** A logged set, with its texts read as numbers. */
export interface TrainedSet {
  /** "YYYY-MM-DD" on the device that logged it. */
  day: string
  /** Its place among the day's sets, from 0. */
  place: number
  /** "{macrocycle}_{week}_{day}" */
  sessionCode: string
  week: number
  weekDay: number
  exerciseIndex: number
  setIndex: number
  exerciseShortcode: string
  /** Of the slot in the program; empty for older entries. */
  slotType: string
  movement: string | undefined
  category: string | undefined
  units: WeightUnit
  /** What was lifted: 0 without a load, and in a failed set. */
  weight: BothUnits
  /** 0 when nobody has typed any. */
  reps: number
  /** Also of accessories, whose effort is logged in reps in reserve. Absent when it wasn't logged. */
  rpe: number | undefined
  /** Absent where load or effort is missing. */
  estimatedMax: BothUnits | undefined
}

const inBothUnits = (value: number, units: WeightUnit): BothUnits => ({
  kg: convertExactly(value, units, 'kg'),
  lb: convertExactly(value, units, 'lb'),
})

function readRpe(text: SetPerformance['rpe'] | undefined, isAccessory: boolean): number | undefined {
  if (text === undefined || text === null || String(text).trim() === '') return undefined
  const effort = readLoggedSet({ rpe: text }).rpe
  return isAccessory ? 10 - effort : effort
}

function readEstimate(post: PerformancePost, performance: SetPerformance, setIndex: number) {
  const { isAccessory, lift } = post
  const estimate = estimateMax({ performance, setIndex, isAccessory, lift })?.middle
  return estimate && Number.isFinite(estimate)
    ? inBothUnits(estimate, readLoggedSet(performance).units)
    : undefined
}

/** Field by field: years of training are read at once, and spreading objects took most of the time. */
function readPost(day: string, post: PerformancePost, firstPlace: number): TrainedSet[] {
  const { exercise } = post.lift
  const { exerciseShortcode } = exercise
  if (!exerciseShortcode) return []
  const isAccessory = Boolean(post.isAccessory)
  const sessionCode = [post.currentMacrocycleNumber, post.currentWeek, post.currentDay].join('_')
  return getLoggedSets(post).map(([setIndex, set], index) => {
    const { weight, reps, units } = readLoggedSet(set)
    const rpe = readRpe(set.rpe, isAccessory)
    // Reps that nobody has typed are no failure.
    const hasFailed = Number.parseFloat(set.reps) === 0
    return {
      day,
      place: firstPlace + index,
      sessionCode,
      week: post.currentWeek,
      weekDay: post.currentDay,
      exerciseIndex: post.exerciseIndex,
      exerciseShortcode,
      slotType: String(exercise.type ?? ''),
      movement: exercise.movement,
      category: exercise.category,
      setIndex,
      units,
      weight: inBothUnits(hasFailed ? 0 : weight, units),
      reps,
      rpe,
      estimatedMax: weight > 0 && rpe !== undefined ? readEstimate(post, set, setIndex) : undefined,
    }
  })
}

const known = new WeakMap<PerformanceDay, readonly TrainedSet[]>()

/** Each day is read once: the store keeps days that haven't changed. */
export function readTrainedDay(day: string, document: PerformanceDay): readonly TrainedSet[] {
  const read = known.get(document)
  if (read) return read
  const sets: TrainedSet[] = []
  for (const post of document.performances ?? []) sets.push(...readPost(day, post, sets.length))
  known.set(document, sets)
  return sets
}

/** All sets of all days, the oldest first. */
export const readTrainedSets = (history: ById<PerformanceDay>): readonly TrainedSet[] =>
  Object.keys(history)
    .sort()
    .flatMap(day => readTrainedDay(day, history[day]!))
