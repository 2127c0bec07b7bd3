import { formatMonthAndDay, getCalendarDay } from '#/model/dates'

const QUARTER = 15
/** The quarter hours of a day. */
export const MARKS = 96

/** The quarter hour in which this moment lies. */
export function getQuarterHour(moment = new Date()): number {
  const date = new Date(moment)
  date.setMinutes(date.getMinutes() - (date.getMinutes() % QUARTER), 0, 0)
  return date.getTime()
}

/** How many quarter hours of its day have passed. */
export function getMark(timestamp: number): number {
  const date = new Date(timestamp)
  return date.getHours() * 4 + Math.floor(date.getMinutes() / QUARTER)
}

/** The same day at another quarter hour. */
export const moveToMark = (timestamp: number, mark: number): number =>
  new Date(timestamp).setHours(0, mark * QUARTER)

/** The same time of day on another's day. */
export const moveToDay = (timestamp: number, day: Date): number =>
  new Date(timestamp).setFullYear(day.getFullYear(), day.getMonth(), day.getDate())

export function getYesterday(now = new Date()): Date {
  const date = new Date(now)
  date.setDate(date.getDate() - 1)
  return date
}

/** "Mar 5, 2024" */
export const formatDate = (date: Date) => `${formatMonthAndDay(getCalendarDay(date))}, ${date.getFullYear()}`
