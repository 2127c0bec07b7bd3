import { getCalendarDay, getIsoWeekday } from '#/model/dates'
import type { Macros } from '#/model/food'
import { sumMacros } from '#/program/food/servings'

export interface CalorieDay extends Macros {
  /** The moment for which the day was read. */
  timestamp: number
  /** "MON" */
  day: string
  /** Of the month. */
  date: number
}

const WEEK_DAYS = ['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN']

export function summarizeDay(timestamp: number, log: { items: readonly Macros[] } | undefined): CalorieDay {
  const date = new Date(timestamp)
  return {
    timestamp,
    day: WEEK_DAYS[getIsoWeekday(getCalendarDay(date)) - 1]!,
    date: date.getDate(),
    ...sumMacros(log?.items ?? []),
  }
}

export const calculateAverageCalories = (days: readonly CalorieDay[] | null | undefined): number =>
  days?.length ? days.reduce((sum, { calories }) => sum + (calories || 0), 0) / days.length : 0

export const CHART_HEIGHT = 80
export const BAR_WIDTH = 10
export const BAR_GAP = 8
export const AVERAGE_LINE_GAP = 2
export const AVERAGE_LINE_STROKE_WIDTH = 1
export const AXIS_HEIGHT = 15
export const AVERAGE_TEXT_HEIGHT = 15
/** A bar above the average leaves room for the line that cuts it. */
const MAX_BAR_HEIGHT = CHART_HEIGHT - 2 * AVERAGE_LINE_GAP - AVERAGE_LINE_STROKE_WIDTH

/** A day without food shows as a stub. */
export const calculateHeight = (value: number | undefined, max: number): number =>
  (Math.max(value ?? 0, 2) / max) * MAX_BAR_HEIGHT
