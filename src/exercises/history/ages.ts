import { getCalendarDay, parseIsoDay } from '#/model/dates'

/** "3 days ago" */
export function describeAge(date: Date, now = new Date()): string {
  const seconds = (now.getTime() - date.getTime()) / 1000
  const minutes = Math.round(seconds / 60)
  const hours = Math.round(seconds / 3600)
  const days = Math.round(seconds / 86_400)
  const months = Math.round(days / 30.44)
  const years = Math.round(days / 365)
  const count = (number: number, one: string, unit: string) =>
    `${number <= 1 ? one : `${number} ${unit}`} ago`
  if (seconds < 45) return 'a few seconds ago'
  if (minutes < 45) return count(minutes, 'a minute', 'minutes')
  if (hours < 22) return count(hours, 'an hour', 'hours')
  if (days < 26) return count(days, '1 day', 'days')
  if (months < 11) return count(months, 'a month', 'months')
  return count(years, 'a year', 'years')
}

/**
 * Days since one that is given as "YYYY-MM-DD". A day begins at midnight on this device; who has flown west may have
 * trained tomorrow.
 */
export const countDaysSince = (day: string, now = new Date()): number =>
  Math.max(0, getCalendarDay(now) - parseIsoDay(day))

/** "3d ago" */
export function describeDaysAgo(days: number): string {
  if (days < 1) return 'Today'
  if (days < 2) return 'Yesterday'
  if (days < 7) return `${days}d ago`
  if (days < 30) return `${Math.floor(days / 7)}w ago`
  if (days < 365) return `${Math.floor(days / 30)}mo ago`
  return `${Math.floor(days / 365)}y ago`
}
