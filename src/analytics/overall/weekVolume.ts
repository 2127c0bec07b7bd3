/*
 * Counts the repetitions of the main lifts per week, by movement and in total. The grouped days
 * are read set by set into one record per week, which can be summed over the whole history or
 * reduced to a comparison of the newest week with the recent ones.
 */
import type { PerformanceDay } from '#/model/exerciseTypes'
import type { ById } from '#/state/mirror/documents'
import { readTrainedDay } from '../history/trainedSets'
import { findVolumeMovement, isMainSlot, type VolumeMovement } from './mainLifts'
import { sum } from './sum'
import { compareNewest, type WeekGroups } from './weekGroups'

/** Repetitions. */
type WeekRepTotals = Record<VolumeMovement | 'total', number>

function countReps(history: ById<PerformanceDay>, days: readonly string[]): WeekRepTotals {
  const totals = { SQ: 0, BN: 0, DL: 0, OP: 0, total: 0 }
  for (const { slotType, movement, reps } of days.flatMap(day => readTrainedDay(day, history[day]!))) {
    // Either false or undefined when the set doesn't count, otherwise a key of totals; UP in a
    // main slot is skipped here.
    const counted = isMainSlot(slotType) && findVolumeMovement(movement)
    if (!counted) continue
    // Truncated before adding in both places, so that the total stays the sum of the four
    // movements.
    totals[counted] += Math.trunc(reps)
    totals.total += Math.trunc(reps)
  }
  return totals
}

/** The repetitions of the main lifts, week by week. */
export const calculateVolumeData = (
  history: ById<PerformanceDay>,
  weeks: WeekGroups,
): Map<number, WeekRepTotals> =>
  new Map(Array.from(weeks, ([week, days]) => [week, countReps(history, days)]))

export function calculateTotalForAllWeeks(weeks: ReadonlyMap<number, WeekRepTotals>): WeekRepTotals {
  // Gives 0 for each key when there are no weeks.
  const add = (of: keyof WeekRepTotals) => sum(Array.from(weeks.values(), week => week[of]))
  return { SQ: add('SQ'), BN: add('BN'), DL: add('DL'), OP: add('OP'), total: add('total') }
}

const RECENT = 12

/** The newest week beside the recent ones, itself among them. `weeks` begins with the newest. */
export function calculateWeekData(weeks: readonly Pick<WeekRepTotals, 'total'>[] = []) {
  // Takes list entries, so weeks that the list leaves out don't count towards the twelve.
  const totals = weeks.slice(0, RECENT).map(({ total }) => total)
  return {
    /** Their positions. */
    last12Weeks: [...totals.keys()],
    percentage: compareNewest(totals),
    lastSevenDaysOverallVolume: totals[0] ?? 0,
  }
}
