import { DAY } from '#/model/dates'
import type { EstimatedMaxRecord, ExerciseSettings } from '#/model/exerciseTypes'
import type { OrvaneSetType } from '#/model/slotTypes'
import { getExerciseUnit } from '../loggedSets'
import { getStoredMax } from '../storedMax'

type MaxRecord = Pick<EstimatedMaxRecord, 'date' | 'weightLB' | 'weightKG'> &
  Partial<Pick<EstimatedMaxRecord, 'orvaneSetType' | 'subFourRpe'>>

/** In the exercise's own unit; 0 when neither the log nor the stored max tells. */
export type RollingMaxes = Record<OrvaneSetType, number> & {
  /** Over all sets, halfway to the stored max. */
  average: number
}

const WEEKS = 12
/** Older records don't count. One day more than the weeks have, since a record's day begins at another hour in UTC. */
export const HISTORY_DAYS = 7 * WEEKS + 1

/**
 * Where the weeks that end now begin, as the first day whose midnight (UTC) lies in each; the element before a week's
 * is its end. Days as texts compare like dates, and thousands of records need no parsing.
 */
function getWeekStarts(now: Date): string[] {
  return Array.from({ length: WEEKS + 1 }, (_, weeks) => {
    const start = new Date(now)
    start.setDate(start.getDate() - 7 * weeks)
    return new Date(Math.ceil(start.getTime() / DAY) * DAY).toISOString().slice(0, 10)
  })
}

/** Collects estimates by week; the latest week counts most, the twelfth least. */
class RollingMean {
  private readonly sums = new Array<number>(WEEKS).fill(0)
  private readonly counts = new Array<number>(WEEKS).fill(0)

  add(week: number, estimate: number): void {
    this.sums[week]! += estimate
    this.counts[week]! += 1
  }

  /** NaN when nothing was added. */
  get value(): number {
    let [sum, weights] = [0, 0]
    this.counts.forEach((count, week) => {
      if (count === 0) return
      const weight = (WEEKS - week) ** 2
      sum += (weight * this.sums[week]!) / count
      weights += weight
    })
    return sum / weights
  }
}

/** What the lifter has lately been good for, over all sets of the exercise and by kind of set. */
export function getRollingMaxes(
  records: Iterable<MaxRecord>,
  exerciseDetails: ExerciseSettings | null | undefined,
  now = new Date(),
): RollingMaxes {
  const field = getExerciseUnit(exerciseDetails) === 'kg' ? 'weightKG' : 'weightLB'
  const starts = getWeekStarts(now)
  const oldest = starts[WEEKS]!
  const all = new RollingMean()
  const byType = {
    topSet: new RollingMean(),
    intermediateSet: new RollingMean(),
    workSet: new RollingMean(),
    lastSet: new RollingMean(),
  }
  for (const record of records) {
    // Most records of a long history end here.
    if (!(record.date >= oldest)) continue
    const week = starts.findIndex(start => record.date >= start) - 1
    const estimate = record[field]
    // A set without a load says nothing about the max.
    if (week < 0 || !(estimate > 0)) continue
    all.add(week, estimate)
    const { orvaneSetType: type, subFourRpe } = record
    if (type && type !== 'notOrvane' && !subFourRpe) byType[type].add(week, estimate)
  }

  const storedMax = getStoredMax(exerciseDetails)
  const rolling = all.value || storedMax
  return {
    average: (rolling + (storedMax || rolling)) / 2,
    topSet: byType.topSet.value || storedMax,
    intermediateSet: byType.intermediateSet.value || storedMax,
    workSet: byType.workSet.value || storedMax,
    lastSet: byType.lastSet.value || storedMax,
  }
}
