/*
 * Sorts an exercise's logged sets by one column in either direction, without changing the array it
 * is given.
 */
import type { WeightUnit } from '#/model/exerciseTypes'
import { getWeight, type PerformancePoint } from './loggedSets'

export type SortColumn = 'date' | 'weight' | 'reps' | 'rpe'

export interface SortOrder {
  column: SortColumn
  isAscending: boolean
}

/** The sets of a day always stand in the order in which they are done. */
export function sortSets(
  sets: readonly PerformancePoint[],
  { column, isAscending }: SortOrder,
  units: WeightUnit,
): PerformancePoint[] {
  const compare = (a: PerformancePoint, b: PerformancePoint): number => {
    if (column === 'date') return a.date < b.date ? -1 : Number(a.date > b.date)
    if (column === 'weight') return getWeight(a, units) - getWeight(b, units)
    return column === 'reps' ? a.reps - b.reps : a.RPE - b.RPE
  }
  const direction = isAscending ? 1 : -1
  // The direction applies to the column alone: a tie gives 0 and passes to `compareInDay`, so
  // within a day set 1 precedes set 2 also in descending order. Tied sets of different days keep
  // the order they came in.
  return [...sets].sort((a, b) => direction * compare(a, b) || compareInDay(a, b))
}

const compareInDay = (a: PerformancePoint, b: PerformancePoint): number =>
  a.date === b.date ? a.exerciseIndex - b.exerciseIndex || a.setNumber - b.setNumber : 0
