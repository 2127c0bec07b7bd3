import { ModernizedRPEChart } from '#/data/rpeChart'
import { DAY, getMidnight, parseIsoDay } from '#/model/dates'
import type { WeightUnit } from '#/model/exerciseTypes'
import type { SetRecord } from '../../history/exerciseRecords'
import { getMaxesByDate } from '../../history/recentMax'
import { timeFrames, type AnalyticsInterval, type ChartPoint } from '../../kit/periods'
import { getFirstOfLastDays } from '../../overall/lastDays'

/** A set's record; its numbers can be the texts that the lifter typed. */
export interface LoggedRecord extends Omit<SetRecord, 'reps' | 'RPE'> {
  reps: number | string
  RPE: number | string | undefined
}

type LoggedEffort = Pick<LoggedRecord, 'reps' | 'RPE'>

/** A set as the charts take it. */
export interface ChartedSet extends LoggedEffort {
  /** The start of its local day. */
  date: Date
  weight: number
  /** Percent of the one-rep max; absent where the RPE chart has no cell. */
  value: number | undefined
}

/** By "YYYY-MM-DD", in the order of their first sets. */
export type SetsByDay<Charted = ChartedSet> = Record<string, Charted[]>

const getUtcDay = (day: string): Date => new Date(parseIsoDay(day) * DAY)

/** Its start on this device. */
export const getLocalDay = (day: string): Date => new Date(`${day}T00:00`)

/** The first day of the last `count` periods, today being the last one: "YYYY-MM-DD". */
export const getPeriodStart = (index: AnalyticsInterval, count = 1, now?: Date): string =>
  getFirstOfLastDays(count * (timeFrames[index] ?? 0), now)

/** The records from the day `first` on, up to the day before `next`. */
export const findRecords = <Source extends { date: string }>(
  records: readonly Source[] = [],
  first: string,
  next?: string,
): Source[] => records.filter(({ date }) => date >= first && (!next || date < next))

export const getWeightIn = (unit: WeightUnit, record: Pick<SetRecord, 'weightKG' | 'weightLB'>): number =>
  unit === 'lb' ? record.weightLB : record.weightKG

function getPercentOfMax({ reps, RPE }: LoggedEffort): number | undefined {
  const isEffortKnown = RPE !== undefined && RPE !== ''
  return isEffortKnown ? ModernizedRPEChart[Number(reps)]?.[Number(RPE)] : undefined
}

export const toChartedSet = (record: LoggedRecord, unit: WeightUnit): ChartedSet => ({
  date: getLocalDay(record.date),
  weight: getWeightIn(unit, record),
  value: getPercentOfMax(record),
  reps: record.reps,
  RPE: record.RPE,
})

export const groupByDay = <Source extends { date: string }, Charted>(
  records: readonly Source[],
  read: (record: Source) => Charted,
): SetsByDay<Charted> =>
  Object.fromEntries(Array.from(getMaxesByDate(records), ([day, sets]) => [day, sets.map(read)]))

/** What the RPE chart is made for. */
export const isRepCountCharted = ({ reps }: Pick<LoggedRecord, 'reps'>): boolean =>
  Number(reps) >= 1 && Number(reps) <= 15

/** A point for each day, at midnight UTC. */
export const createDayPoints = <Charted>(
  days: SetsByDay<Charted>,
  getValue: (sets: readonly Charted[]) => number,
): ChartPoint[] =>
  Object.entries(days).map(([day, sets]) => ({ date: getUtcDay(day), value: getValue(sets) }))

/** A set without a value counts as 0. */
export const getMeanValue = (sets: readonly Pick<ChartedSet, 'value'>[]): number =>
  sets.reduce((sum, { value = 0 }) => sum + value, 0) / sets.length

/** Time axes are local: in America a point at midnight UTC would stand in the day before. */
export const moveToLocalDays = <Point extends ChartPoint>(points: readonly Point[]): Point[] =>
  points.map(point => ({ ...point, date: getMidnight(point.date.getTime() / DAY, null) }))
