/*
 * Counts how often each pairing of repetitions and RPE was trained in recent weeks and scales the
 * counts to heat levels. summarizeWeeks runs the whole path: it picks the days, reads their sets,
 * reduces each usable set to a pair, counts equal pairs, and lays the counts out as a flat grid. A
 * set without a usable RPE or outside the main lifts drops out before the counting, so it does not
 * affect the scale either.
 */
import type { PerformanceDay } from '#/model/exerciseTypes'
import type { ById } from '#/state/mirror/documents'
import { readTrainedDay, type TrainedSet } from '../history/trainedSets'
import { getFirstOfLastDays } from './lastDays'
import { createByMovement, isMainSlot, VOLUME_MOVEMENTS, type VolumeMovement } from './mainLifts'
import { groupDatesByWeek, listWeeks, type WeekGroups } from './weekGroups'

// How often the main lifts were trained at each pairing of repetitions and RPE.

export type LiftFilter = 'ALL' | 'SQ' | 'BN' | 'DL'

interface SetPair {
  rpe: number
  /** 13 stands for all above 12. */
  reps: number
}

interface HeatCell extends SetPair {
  count: number
}

const HIGHEST_RPE = 10
const LOWEST_RPE = 5
const MOST_REPS = 13
/**
 * Half steps from 10 down to 5, both ends included, make 11 rows.
 */
const RPE_ROWS = 2 * (HIGHEST_RPE - LOWEST_RPE) + 1

const MAIN_CATEGORIES = new Set<string | undefined>([...VOLUME_MOVEMENTS, 'UP'])

/**
 * Returns an empty list for a set that does not count, because flatMap then drops it without a
 * separate filter. Part repetitions are cut off before the limit applies: 12.5 counts as 12, and
 * 15 falls into the column for 13.
 */
function readPair({ slotType, category, reps, rpe }: TrainedSet): SetPair | [] {
  const isMainLift = isMainSlot(slotType) || MAIN_CATEGORIES.has(category)
  const wholeReps = Math.trunc(reps)
  if (!isMainLift || wholeReps < 1 || !rpe || rpe < LOWEST_RPE || rpe > HIGHEST_RPE) return []
  return { rpe, reps: Math.min(wholeReps, MOST_REPS) }
}

function aggregatePerformancesByLift(
  history: ById<PerformanceDay>,
  weeks: WeekGroups,
  filter: LiftFilter,
): Record<VolumeMovement, SetPair[]> {
  const sets = listWeeks(weeks)
    .flat()
    .flatMap(day => readTrainedDay(day, history[day]!))
  // Each movement gets a list, empty where the filter excludes it, so the counting can go through
  // all movements without checks.
  return createByMovement(movement =>
    filter === 'ALL' || filter === movement
      ? sets.filter(set => set.movement === movement).flatMap(readPair)
      : [],
  )
}

export function aggregateHeatmapData(lifts: Record<VolumeMovement, readonly SetPair[]>): HeatCell[] {
  const cells = new Map<string, HeatCell>()
  for (const { rpe, reps } of VOLUME_MOVEMENTS.flatMap(movement => lifts[movement])) {
    // A Map compares objects by identity, so the pair is written as text to let equal pairs meet
    // in one cell.
    const key = `${rpe} ${reps}`
    const cell = cells.get(key)
    if (cell) cell.count++
    else cells.set(key, { rpe, reps, count: 1 })
  }
  return [...cells.values()]
}

export interface Heatmap {
  maxRPE: number
  RPERows: number
  maxReps: number
  /** Row by row, from RPE 10 and one repetition: -1 without a set, else 0 to 100 in steps of ten. */
  gridData: number[]
}

/** The most frequent pairing is the hottest, also when it is the only one. */
const getLevel = (count: number, most: number) =>
  most === 1 ? 100 : 10 * Math.round((10 * (count - 1)) / (most - 1))

/**
 * Levels are relative to the most frequent pairing: counts of 1, 3 and 5 become 0, 50 and 100. The
 * 0 in the maximum covers an empty list, for which the grid stays at -1 throughout.
 */
export function createHeatmap(cells: readonly HeatCell[]): Heatmap {
  const most = Math.max(0, ...cells.map(({ count }) => count))
  const gridData = Array<number>(RPE_ROWS * MOST_REPS).fill(-1)
  for (const { rpe, reps, count } of cells) {
    // RPE 8 is row 4, so 5 repetitions go to position 13 * 4 + 5 - 1 = 56. An RPE between the half
    // steps, such as 8.25, has no row and is not drawn.
    const row = 2 * (HIGHEST_RPE - rpe)
    if (Number.isInteger(row)) gridData[MOST_REPS * row + reps - 1] = getLevel(count, most)
  }
  return { maxRPE: HIGHEST_RPE, RPERows: RPE_ROWS, maxReps: MOST_REPS, gridData }
}

/** The sets of the last weeks, today's among them. */
export function summarizeWeeks(
  history: ById<PerformanceDay>,
  weeks: number,
  filter: LiftFilter,
  now?: Date,
): Heatmap {
  const first = getFirstOfLastDays(7 * weeks, now)
  // The days are compared as text, which matches their order in time because ISO days put the year
  // first and pad with zeros.
  const days = Object.keys(history).filter(day => day >= first)
  return createHeatmap(
    aggregateHeatmapData(aggregatePerformancesByLift(history, groupDatesByWeek(days), filter)),
  )
}
