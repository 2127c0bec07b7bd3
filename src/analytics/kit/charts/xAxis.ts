/*
 * Works out which span of time a chart covers and where its labels stand. The period's index picks
 * a configuration, from which `getAxis` counts the start back from the midnight after `now`. Both
 * exported functions build on it, one for the scale and one for the labels, so they agree as long
 * as `now` falls on the same day.
 */
import { addDays } from 'date-fns/addDays'
import { addMonths } from 'date-fns/addMonths'
import { startOfDay } from 'date-fns/startOfDay'
import { subMonths } from 'date-fns/subMonths'
import { MONTHS } from '#/model/dates'
import type { AnalyticsInterval } from '../periods'

export interface AxisLabel {
  date: Date
  label: string
}

interface AxisConfig {
  duration: number
  unit: 'days' | 'months'
  labelCount: number
  /** Of the first label, in units from the start. */
  offset: number
  format: (date: Date) => string
}

const DAYS = ['SUN', 'MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT']

const weekday = (date: Date) => DAYS[date.getDay()]!
const dayOfMonth = (date: Date) => String(date.getDate())
const month = (date: Date) => MONTHS[date.getMonth()]!.slice(0, 3).toUpperCase()

/**
 * Looked up by `AnalyticsInterval`, so the order of the rows matters. In each row `labelCount`
 * divides `duration` evenly, which keeps the labels whole days or months apart.
 */
const X_AXIS_CONFIGS: readonly AxisConfig[] = [
  { duration: 7, unit: 'days', labelCount: 7, offset: 0, format: weekday },
  { duration: 14, unit: 'days', labelCount: 7, offset: 1, format: weekday },
  { duration: 28, unit: 'days', labelCount: 4, offset: 6, format: dayOfMonth },
  { duration: 3, unit: 'months', labelCount: 3, offset: 1, format: month },
  { duration: 6, unit: 'months', labelCount: 6, offset: 1, format: month },
  { duration: 12, unit: 'months', labelCount: 4, offset: 3, format: month },
]

function getAxis(index: AnalyticsInterval, now: Date) {
  const config = X_AXIS_CONFIGS[index]
  if (!config) throw new Error(`There is no period ${index}.`)
  // Today counts as a full day: on March 15th the end is the 16th, and seven days back is the 9th.
  const end = addDays(startOfDay(now), 1)
  const start = config.unit === 'days' ? addDays(end, -config.duration) : subMonths(end, config.duration)
  return { config, start, end }
}

/** From the period's first midnight to the last moment of today. */
export function getXAxisDomains(index: AnalyticsInterval, now = new Date()): [start: Date, end: Date] {
  const { start, end } = getAxis(index, now)
  return [start, new Date(end.getTime() - 1)]
}

export function getXAxisData(index: AnalyticsInterval, now = new Date()): AxisLabel[] {
  const { config, start } = getAxis(index, now)
  const add = config.unit === 'days' ? addDays : addMonths
  return Array.from({ length: config.labelCount }, (_, label) => {
    // For period 1 the labels stand 1, 3, 5 and so on up to 13 days after the start.
    const date = add(start, config.offset + (label * config.duration) / config.labelCount)
    return { date, label: config.format(date) }
  })
}
