export interface CalendarDay {
  /** The month that the day belongs to, seen from the one that is drawn. */
  type: 'previous-month' | 'current-month' | 'next-month'
  dayOfMonth: number
  date: Date
}

const DAYS_IN_WEEK = 7

/** The same time of day on another day; `dayOfMonth` may lie outside the month. */
function onDay(date: Date, dayOfMonth: number) {
  const moved = new Date(date)
  moved.setDate(dayOfMonth)
  return moved
}

const daysInMonth = (date: Date) => new Date(date.getFullYear(), date.getMonth() + 1, 0).getDate()

function typeOf(day: number, length: number): CalendarDay['type'] {
  if (day < 1) return 'previous-month'
  return day > length ? 'next-month' : 'current-month'
}

/** The weeks that a month touches, from Sunday to Saturday. */
export function getDatesInMonth(monthStart: Date): CalendarDay[][] {
  const length = daysInMonth(monthStart)
  const weekday = monthStart.getDay()
  const weeks = Math.ceil((weekday + length) / DAYS_IN_WEEK)
  return Array.from({ length: weeks }, (_week, week) =>
    Array.from({ length: DAYS_IN_WEEK }, (_day, index) => {
      const day = week * DAYS_IN_WEEK + index + 1 - weekday
      const date = onDay(monthStart, day)
      return { type: typeOf(day, length), dayOfMonth: date.getDate(), date }
    }),
  )
}

/** The first days of the months from the start's up to the one before the end's. */
export function getMonthStartDates(startDate: Date, endDate: Date): Date[] {
  const first = onDay(startDate, 1)
  const months = 12 * (endDate.getFullYear() - first.getFullYear()) + endDate.getMonth() - first.getMonth()
  return Array.from({ length: Math.max(0, months) }, (_, index) => {
    const start = new Date(first)
    start.setMonth(first.getMonth() + index)
    return start
  })
}
