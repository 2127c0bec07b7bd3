import type { PerformanceDay } from '#/model/exerciseTypes'
import type { ById } from '#/state/mirror/documents'
import { readTrainedDay } from '../history/trainedSets'
import { createByMovement, isMainSlot, type VolumeMovement } from './mainLifts'
import { sum } from './sum'
import { compareNewest, type WeekGroups } from './weekGroups'

/** Repetitions. */
export type WeekRepTotals = Record<VolumeMovement | 'total', number>

function countReps(history: ById<PerformanceDay>, days: readonly string[]): WeekRepTotals {
  const sets = days
    .flatMap(day => readTrainedDay(day, history[day]!))
    .filter(({ slotType }) => isMainSlot(slotType))
  return withTotal(movement => sum(sets.map(set => (set.movement === movement ? Math.trunc(set.reps) : 0))))
}

function withTotal(count: (movement: VolumeMovement) => number): WeekRepTotals {
  const totals = createByMovement(count)
  return { ...totals, total: sum(Object.values(totals)) }
}

/** The repetitions of the main lifts, week by week. */
export const calculateVolumeData = (
  history: ById<PerformanceDay>,
  weeks: WeekGroups,
): Map<number, WeekRepTotals> =>
  new Map(Array.from(weeks, ([week, days]) => [week, countReps(history, days)]))

export const calculateTotalForAllWeeks = (weeks: ReadonlyMap<number, WeekRepTotals>): WeekRepTotals =>
  withTotal(movement => sum(Array.from(weeks.values(), week => week[movement])))

const RECENT = 12

/** The newest week beside the recent ones, itself among them. `weeks` begins with the newest. */
export function calculateWeekData(weeks: readonly Pick<WeekRepTotals, 'total'>[] = []) {
  const totals = weeks.slice(0, RECENT).map(({ total }) => total)
  return {
    /** Their positions. */
    last12Weeks: [...totals.keys()],
    percentage: compareNewest(totals),
    lastSevenDaysOverallVolume: totals[0] ?? 0,
  }
}
