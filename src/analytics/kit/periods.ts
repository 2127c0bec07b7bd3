import { subDays } from 'date-fns/subDays'

/** 0 "Day" to 5 "Year": the position in each of these lists. */
export type AnalyticsInterval = number

interface Period {
  chip: string
  days: number
  /** Which of a chart's lists it shows. */
  points: 'daily' | 'weekly' | 'monthly'
  short: string
  current: string
}

const PERIODS: readonly Period[] = [
  { chip: 'Day', days: 7, points: 'daily', short: '7-Day', current: 'Week' },
  { chip: '2-Week', days: 14, points: 'daily', short: '2-Wk', current: '2 Weeks' },
  { chip: 'Month', days: 30, points: 'weekly', short: '1-Mo', current: 'Month' },
  { chip: '3-Month', days: 90, points: 'weekly', short: '3-Mo', current: '3 Months' },
  { chip: '6-Month', days: 180, points: 'monthly', short: '6-Mo', current: '6 Months' },
  { chip: 'Year', days: 365, points: 'monthly', short: '1-Yr', current: 'Year' },
]

export const PERIOD_CHIPS = PERIODS.map(({ chip }) => chip)
export const timeFrames = PERIODS.map(({ days }) => days)

const textOf = (write: (period: Period) => string) => (index: AnalyticsInterval) => {
  const period = PERIODS[index]
  return period ? write(period) : ''
}

export const intervalIndexToString = textOf(({ short }) => `${short} average`)
export const intervalIndexToComparisonString = textOf(({ short }) => `${short} Comparison`)
export const intervalIndexToCurrentPeriod = textOf(({ current }) => `This ${current}`) // no screen uses it
export const intervalIndexToPreviousPeriod = textOf(({ current }) => `Last ${current}`) // no screen uses it

/** So many days of the calendar ago, at this time of day. */
export const getTimeAgoDate = (days: number, now = new Date()): Date => subDays(now, days)

/** A point of a time chart. */
export interface ChartPoint {
  date: Date
  value: number
  /** Drawn above the plot. */
  topLabel?: string
}

/** The points of the list that serves the period, cut to it. Undefined without such a list. */
export function getChartData<Point extends ChartPoint>(
  index: AnalyticsInterval,
  daily: readonly Point[] | undefined,
  weekly: readonly Point[] | undefined,
  monthly: readonly Point[] | undefined,
  getStart = getTimeAgoDate,
): Point[] | undefined {
  const period = PERIODS[index]
  const start = period && getStart(period.days)
  return start && { daily, weekly, monthly }[period.points]?.filter(({ date }) => date >= start)
}

export function calculateVolumeTrend(current: number, previous: number): 'up' | 'down' | 'the same' {
  if (current > previous) return 'up'
  return current < previous ? 'down' : 'the same'
}

const DIGITS = ['zero', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine']

export const numberToWords = (n: number): string => DIGITS[n] ?? ''
