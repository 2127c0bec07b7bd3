import { startOfDay } from 'date-fns/startOfDay'
import { startOfMonth } from 'date-fns/startOfMonth'
import { startOfWeek } from 'date-fns/startOfWeek'
import { dateToDate, type StoredDate } from '#/model/dates'
import { average } from '#/model/numberLists'
import { roundDecimals } from '#/model/numbers'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import { getTimeAgoDate, type AnalyticsInterval, type ChartPoint } from '../kit/periods'

// What the four wellness cards make of the check-ins. Weeks and months are those of the device's calendar.

export const count = <Item>(list: readonly Item[], test: (item: Item) => boolean): number =>
  list.filter(test).length

interface Dated {
  date: StoredDate
}

const itemsOfLast =
  (days: number) =>
  <Item extends Dated>(items: readonly Item[], now = new Date()): Item[] => {
    const start = getTimeAgoDate(days, now)
    return items.filter(({ date }) => dateToDate(date) > start)
  }

export const getLastTwelveWeeksItems = itemsOfLast(84)
export const getLastSevenDaysItems = itemsOfLast(7)

interface WellnessSeries {
  byDate: ChartPoint[]
  byWeek: ChartPoint[]
  byMonth: ChartPoint[]
}

/** One point with the mean of each group, at the group's first date. */
function groupPoints(points: readonly ChartPoint[], startOf: (date: Date) => Date): ChartPoint[] {
  const groups = new Map<number, ChartPoint[]>()
  for (const point of points) {
    const start = startOf(point.date).getTime()
    const group = groups.get(start)
    if (group) group.push(point)
    else groups.set(start, [point])
  }
  return Array.from(groups.values(), group => ({
    date: group[0]!.date,
    value: roundDecimals(average(group.map(({ value }) => value)), 1),
  }))
}

/** In the order of their dates. Records without a value make no point. */
export const createPoints = (
  records: readonly ReadinessCheckin[],
  getValue: (record: ReadinessCheckin) => number | undefined,
): ChartPoint[] =>
  records
    .flatMap(record => {
      const value = getValue(record)
      return value === undefined ? [] : { date: dateToDate(record.date), value }
    })
    .sort((a, b) => a.date.getTime() - b.date.getTime())

/** Charts label a day where it starts: an evening's check-in would stand beside the name of the next one. */
export function createSeries(points: readonly ChartPoint[]): WellnessSeries {
  const byDate = points.map(({ date, value }) => ({ date: startOfDay(date), value }))
  return {
    byDate,
    byWeek: groupPoints(byDate, date => startOfWeek(date)), // from Sunday to Saturday, also across a New Year
    byMonth: groupPoints(byDate, startOfMonth),
  }
}

/** By how a recent average stands to a longer one. Without anything to compare it is the last. */
export function chooseByTrend(ratio: number, above: string, below: string, otherwise: string): string {
  if (ratio > 1) return above
  return ratio < 1 ? below : otherwise
}

const PERIOD_NAMES = ['seven day', 'two week', 'one month', 'three month', 'six month', 'one year']

export const getPeriodName = (index: AnalyticsInterval): string => PERIOD_NAMES[index] ?? ''

export const averageOf = (points: readonly ChartPoint[]): number => average(points.map(({ value }) => value))

export const lowestOf = (points: readonly ChartPoint[]): ChartPoint | undefined =>
  points.reduce<ChartPoint | undefined>(
    (lowest, point) => (lowest && lowest.value <= point.value ? lowest : point),
    undefined,
  )

export const highestOf = (points: readonly ChartPoint[]): ChartPoint | undefined =>
  points.reduce<ChartPoint | undefined>(
    (highest, point) => (highest && highest.value >= point.value ? highest : point),
    undefined,
  )

/** "62.5", "62", and "-" for what isn't known. */
export const writeTenths = (value = NaN): string =>
  Number.isFinite(value) ? String(roundDecimals(value, 1)) : '-'

/** "62.0" */
export const writeFullTenths = (value: number): string =>
  Number.isFinite(value) ? roundDecimals(value, 1).toFixed(1) : '-'
