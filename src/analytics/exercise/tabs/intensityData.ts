/*
 * Turns a period's records into what the intensity tab draws: points per day and per set, RPE
 * points, an average and the shares of three zones. Sets outside 1 to 15 reps are dropped first,
 * then the rest are grouped by day. Means use all sets left in a day, while the RPE points and the
 * average read just the first one.
 */
import { getRelativeIntensity } from '#/engine/estimatedMax'
import type { WeightUnit } from '#/model/exerciseTypes'
import { average } from '#/model/numberLists'
import { roundDecimals } from '#/model/numbers'
import type { ChartPoint } from '../../kit/periods'
import {
  createDayPoints,
  getMeanValue,
  groupByDay,
  isRepCountCharted,
  moveToLocalDays,
  toChartedSet,
  type ChartedSet,
  type LoggedRecord,
  type SetsByDay,
} from './loggedRecords'

interface IntensitySet extends ChartedSet {
  /** Percent of the most that can be lifted for its reps. */
  relativeIntensity: number | undefined
}

const transformHeaviestData = (records: readonly LoggedRecord[], unit: WeightUnit): SetsByDay<IntensitySet> =>
  groupByDay(records.filter(isRepCountCharted), record => ({
    ...toChartedSet(record, unit),
    relativeIntensity: getRelativeIntensity(Number(record.reps), Number(record.RPE)) ?? undefined,
  }))

/**
 * Each zone includes `from` and excludes `to`, so 70 falls in the second. The outer bounds are
 * open: 45 counts in the first zone, 100 in the last.
 */
const ZONES = [
  { from: 0, to: 70, range: '50-70%' },
  { from: 70, to: 85, range: '70-85%' },
  { from: 85, to: Infinity, range: '85-100%' },
]

export interface IntensityZone {
  range: string
  /** Percent of the sets. */
  share: number
  /** Several can be equally large. */
  isLargest: boolean
}

export function getIntensityZones(points: readonly ChartPoint[]): IntensityZone[] {
  const shares = ZONES.map(({ from, to }) => {
    const count = points.filter(({ value }) => value >= from && value < to).length
    // Without points the share is 0 rather than 0 / 0.
    return points.length ? (count / points.length) * 100 : 0
  })
  const largest = Math.max(...shares)
  return ZONES.map(({ range }, zone) => ({
    range,
    share: shares[zone]!,
    isLargest: shares[zone] === largest,
  }))
}

/** What the tab draws of the period's sets. */
export function summarizeIntensity(records: readonly LoggedRecord[]) {
  // The unit has no effect here, as none of the results reads a weight.
  const days = transformHeaviestData(records, 'lb')
  const relativeIntensities = Object.values(days).flatMap(([first]) => first?.relativeIntensity ?? [])
  // Day points are made at midnight UTC and need moving; set points already carry their local day.
  return {
    dayPoints: moveToLocalDays(createDayPoints(days, getMeanValue)),
    /** With one decimal; "NaN" when none can be told. */
    averageRelativeIntensity: roundDecimals(average(relativeIntensities), 1).toFixed(1),
    setPoints: Object.values(days)
      .flat()
      .flatMap(({ date, value }): ChartPoint[] => (value === undefined ? [] : [{ date, value }])),
    rpePoints: moveToLocalDays(createDayPoints(days, ([first]) => Number(first?.RPE))).filter(({ value }) =>
      Number.isFinite(value),
    ),
  }
}
