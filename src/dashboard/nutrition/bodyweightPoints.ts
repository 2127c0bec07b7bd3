import { getLastDays } from '#/model/dates'
import { convertKgToLbs, isStandard } from '#/model/units'
import type { WeightLogDay } from '#/program/weight/weightLog'

export interface BodyweightPoint {
  /** "3/5" */
  x: string
  /** In the lifter's unit. */
  y: number
  /** "YYYY-MM-DD" */
  date: string
}

const READ_AT_ONCE = 10

/** The last thirty days, the oldest first, in the lists that the log can read. */
export function getDaysToRead(now: number): number[][] {
  const days = getLastDays(3 * READ_AT_ONCE, now)
  return [0, 1, 2].map(list => days.slice(list * READ_AT_ONCE, (list + 1) * READ_AT_ONCE))
}

/** Days whose weighings were all deleted have no weight. */
export const toPoints = (days: readonly WeightLogDay[], unitsIndex: number | undefined): BodyweightPoint[] =>
  days.flatMap(({ date, averageWeight }) => {
    if (!averageWeight) return []
    const [, month, day] = date.split('-').map(Number)
    const y = isStandard(unitsIndex) ? Math.round(convertKgToLbs(averageWeight)) : averageWeight
    return { x: `${month}/${day}`, y, date }
  })
