/*
 * Finds the heaviest set for each number of reps and words it for display. A single pass over the
 * points keeps the best one per rep count, and only counts from 1 to `MOST_REPS` become records.
 */
import { formatLongDay, getMidnight, parseIsoDay } from '#/model/dates'
import type { WeightUnit } from '#/model/exerciseTypes'
import { countDaysSince, describeDaysAgo } from './ages'
import { formatLoad, getWeight, type PerformancePoint } from './loggedSets'

/** The heaviest set of a number of reps. */
interface RepPR {
  rep: number
  load: { value: string; description: string }
  date: string
  longDate: string
  timestamp: number
  /** Not rounded. */
  weight: number
}

export const MOST_REPS = 10

/** By number of reps, from 1 to 10. The first of equally heavy sets counts. */
export function calculateRepPRs(
  points: readonly PerformancePoint[],
  units: WeightUnit,
  now = new Date(),
): Partial<Record<number, RepPR>> {
  const heaviest = new Map<number, PerformancePoint>()
  for (const point of points) {
    const record = heaviest.get(point.reps)
    // An equal weight doesn't replace the record, so with points given newest first the newest
    // stays. Starting from 0 keeps out sets without a weight.
    if (getWeight(point, units) > (record ? getWeight(record, units) : 0)) heaviest.set(point.reps, point)
  }
  // Reps that were left empty are 0 and fall out here, as do sets of 11 and more.
  const isCounted = (reps: number) => reps >= 1 && reps <= MOST_REPS
  return Object.fromEntries(
    [...heaviest]
      .filter(([reps]) => isCounted(reps))
      .map(([reps, point]) => [reps, createRepPR(point, units, now)]),
  )
}

function createRepPR(point: PerformancePoint, units: WeightUnit, now: Date): RepPR {
  const { date, reps } = point
  // Records are compared and kept as lifted but shown rounded: 141.3 kg reads "142.5".
  const weight = getWeight(point, units)
  const value = formatLoad(weight, units)
  const day = parseIsoDay(date)
  return {
    rep: reps,
    load: { value, description: `${reps} x ${value} ${units}` },
    date: describeDaysAgo(countDaysSince(date, now)),
    longDate: formatLongDay(day),
    timestamp: getMidnight(day, undefined).getTime(),
    weight,
  }
}

export const getBestRepPR = (
  points: readonly PerformancePoint[],
  rep: number,
  units: WeightUnit,
): RepPR | undefined => calculateRepPRs(points, units)[rep]
