/*
 * Prepares the data of the trend charts and fits a straight line through their points. Maxes first
 * get a local date, then become points in the chosen unit, sorted by time. Sets take a separate
 * path, grouped by day and limited to 1 to 15 reps.
 */
import type { WeightUnit } from '#/model/exerciseTypes'
import type { ChartPoint } from '../../kit/periods'
import {
  getLocalDay,
  getWeightIn,
  groupByDay,
  isRepCountCharted,
  toChartedSet,
  type ChartedSet,
  type LoggedRecord,
  type SetsByDay,
} from './loggedRecords'

interface DatedMax extends Pick<LoggedRecord, 'weightKG' | 'weightLB' | 'unit' | 'reps' | 'RPE'> {
  /** The start of its local day. */
  date: Date
}

export const transformMaxesData = (records: readonly LoggedRecord[]): DatedMax[] =>
  records.map(({ date, weightKG, weightLB, unit, reps, RPE }) => ({
    date: getLocalDay(date),
    weightKG,
    weightLB,
    unit,
    reps,
    RPE,
  }))

/** The oldest first. */
export const transformResultData = (maxes: readonly DatedMax[], unit: WeightUnit): ChartPoint[] =>
  maxes
    .map(max => ({ date: max.date, value: getWeightIn(unit, max) || 0 }))
    .sort((a, b) => a.date.getTime() - b.date.getTime())

/** The sets by their local days. */
export const transformHeaviestData = (
  records: readonly LoggedRecord[],
  unit: WeightUnit,
): SetsByDay<Omit<LoggedRecord, 'date'> & ChartedSet> =>
  groupByDay(records.filter(isRepCountCharted), record => ({ ...record, ...toChartedSet(record, unit) }))

interface TrendLine {
  start: ChartPoint
  end: ChartPoint
}

/** The straight line with the least squares from the first point to the last; none through a single day. */
export function fitTrendLine(points: readonly ChartPoint[]): TrendLine | undefined {
  const mean = (read: (point: ChartPoint) => number) =>
    points.reduce((sum, point) => sum + read(point), 0) / points.length
  // Taken by position, so the points must already be in order of time.
  const [first, last] = [points[0], points.at(-1)]
  const time = mean(({ date }) => date.getTime())
  const value = mean(point => point.value)
  const spread = mean(({ date }) => (date.getTime() - time) ** 2)
  // No points make the mean NaN and a single day makes the spread 0; both end here, before the
  // division.
  if (!first || !last || !spread) return undefined
  // Change in value per millisecond. For 100, 100 and 130 on successive days the mean is 110 and
  // the slope 15 a day, so the line runs from 95 to 125.
  const slope = mean(point => (point.date.getTime() - time) * (point.value - value)) / spread
  const fit = ({ date }: ChartPoint) => ({ date, value: value + slope * (date.getTime() - time) })
  return { start: fit(first), end: fit(last) }
}
