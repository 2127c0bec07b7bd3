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

const DAY = 86_400_000
const READ_AT_ONCE = 10

/** The last thirty days, the oldest first, in the lists that the log can read. */
export const getDaysToRead = (now: number): number[][] =>
  [29, 19, 9].map(first => Array.from({ length: READ_AT_ONCE }, (_, day) => now - (first - day) * DAY))

/** Days whose weighings were all deleted have no weight. */
export const toPoints = (days: readonly WeightLogDay[], unitsIndex: number | undefined): BodyweightPoint[] =>
  days.flatMap(({ date, averageWeight }) => {
    if (!averageWeight) return []
    const [, month, day] = date.split('-').map(Number)
    const y = isStandard(unitsIndex) ? Math.round(convertKgToLbs(averageWeight)) : averageWeight
    return { x: `${month}/${day}`, y, date }
  })
