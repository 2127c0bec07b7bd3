/** A date as the database and restored state may hold it; `dateToDate` reads every form. */
export type StoredDate =
  | string
  | Date
  | { toDate(): Date }
  | { seconds: number; nanoseconds?: number }
  | { _seconds: number; _nanoseconds?: number }

/** In milliseconds. When the clocks change, a calendar day is longer or shorter. */
export const DAY = 86_400_000

/** What a missing or unreadable date becomes: one millisecond after the epoch. */
const fallbackDate = () => new Date(1)

type ErrorReporter = (error: unknown, tag: string) => void
let reportError: ErrorReporter = () => {}

/** Reporting errors needs the network, which this file knows nothing of. */
export function setDateErrorReporter(reporter: ErrorReporter): void {
  reportError = reporter
}

export function dateToDate(value: unknown): Date {
  try {
    return readDate(value) ?? fallbackDate()
  } catch (error) {
    reportError(error, 'date convert error')
    return fallbackDate()
  }
}

function readDate(value: unknown): Date | null {
  if (typeof value === 'string') {
    const date = new Date(value)
    return Number.isNaN(date.getTime()) ? null : date
  }
  if (typeof value !== 'object' || value === null) return null
  if ('toDate' in value && typeof value.toDate === 'function') return value.toDate()
  if (value instanceof Date) return value
  if ('seconds' in value && typeof value.seconds === 'number') return new Date(value.seconds * 1000)
  if ('_seconds' in value && typeof value._seconds === 'number') return new Date(value._seconds * 1000)
  return null
}

/** A copy that the caller may change. */
export const firebaseTimestampToDate = (value: unknown): Date => new Date(dateToDate(value))

/** No screen uses it. */
export function isFirebaseTimestamp(value: unknown): value is { seconds: number; nanoseconds: number } {
  if (typeof value !== 'object' || value === null) return false
  const { seconds, nanoseconds } = value as Record<string, unknown>
  return typeof seconds === 'number' && typeof nanoseconds === 'number'
}

/** NaN for a missing timestamp. No screen uses it. */
export function firebaseTimestampToMillis(
  timestamp: { seconds?: number; nanoseconds?: number } | null | undefined,
): number {
  return (timestamp?.seconds ?? NaN) * 1000 + (timestamp?.nanoseconds ?? NaN) / 1_000_000
}

/**
 * A day of the calendar, counted from 1 January 1970. It belongs to no zone: days add and subtract as whole
 * numbers, whatever the clocks did in between.
 */
export type CalendarDay = number

/** An IANA zone name; without one the device's own zone counts. */
export type TimeZone = string | null | undefined

const formatters = new Map<string, Intl.DateTimeFormat | null>()

function getFormatter(timeZone: string): Intl.DateTimeFormat | null {
  let formatter = formatters.get(timeZone)
  if (formatter === undefined) {
    try {
      formatter = new Intl.DateTimeFormat('en-US', {
        timeZone,
        hourCycle: 'h23',
        year: 'numeric',
        month: 'numeric',
        day: 'numeric',
        hour: 'numeric',
        minute: 'numeric',
        second: 'numeric',
      })
    } catch (error) {
      // A zone that this device's tables lack.
      reportError(error, 'unknown time zone')
      formatter = null
    }
    formatters.set(timeZone, formatter)
  }
  return formatter
}

/**
 * What the clocks of the zone show, as the instant at which clocks in UTC show the same. Differences between two
 * such values leave daylight-saving changes out.
 */
export function getWallClock(date: Date, timeZone: TimeZone): number {
  const formatter = timeZone ? getFormatter(timeZone) : null
  if (!formatter) return date.getTime() - date.getTimezoneOffset() * 60_000
  const fields: Partial<Record<Intl.DateTimeFormatPartTypes, number>> = {}
  for (const part of formatter.formatToParts(date)) fields[part.type] = Number(part.value)
  const { year = 1970, month = 1, day = 1, hour = 0, minute = 0, second = 0 } = fields
  // Some engines call midnight 24 o'clock.
  return Date.UTC(year, month - 1, day, hour % 24, minute, second, date.getMilliseconds())
}

export function getCalendarDay(date: Date, timeZone?: TimeZone): CalendarDay {
  return Math.floor(getWallClock(date, timeZone) / DAY)
}

/** The first instant of the day: 1 o'clock where the clocks skip midnight, the first of two midnights. */
export function getMidnight(day: CalendarDay, timeZone: TimeZone): Date {
  const wallClock = day * DAY
  const offsetAt = (time: number) => getWallClock(new Date(time), timeZone) - time
  const candidates = [wallClock - offsetAt(wallClock - DAY), wallClock - offsetAt(wallClock + DAY)].sort(
    (a, b) => a - b,
  )
  const first = candidates.find(time => getCalendarDay(new Date(time), timeZone) === day)
  return new Date(first ?? candidates[1]!)
}

/** Whole days from one date to the other as the zone's calendar has them. */
export function countDays(from: Date, to: Date, timeZone: TimeZone): number {
  return getCalendarDay(to, timeZone) - getCalendarDay(from, timeZone)
}

/** Monday 1 to Sunday 7. */
export function getIsoWeekday(day: CalendarDay): number {
  return ((((day + 3) % 7) + 7) % 7) + 1
}

const twoDigits = (value: number) => String(value).padStart(2, '0')

function getDayParts(day: CalendarDay) {
  const date = new Date(day * DAY)
  return {
    year: String(date.getUTCFullYear()).padStart(4, '0'),
    month: twoDigits(date.getUTCMonth() + 1),
    day: twoDigits(date.getUTCDate()),
  }
}

/** "YYYYMMDD" */
export function formatCompactDay(calendarDay: CalendarDay): string {
  const { year, month, day } = getDayParts(calendarDay)
  return year + month + day
}

/** "YYYY-MM-DD" */
export function formatIsoDay(calendarDay: CalendarDay): string {
  const { year, month, day } = getDayParts(calendarDay)
  return `${year}-${month}-${day}`
}

const WEEK_DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']
export const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
]

/** "1st" */
export function getOrdinal(day: number): string {
  const ending = Math.trunc(day / 10) === 1 ? undefined : ['st', 'nd', 'rd'][(day % 10) - 1]
  return day + (ending ?? 'th')
}

/** "June 1st 2024" */
export function formatOrdinalDay(calendarDay: CalendarDay): string {
  const { year, month, day } = getDayParts(calendarDay)
  return `${MONTHS[Number(month) - 1]} ${getOrdinal(Number(day))} ${year}`
}

/** "Saturday, June 1st 2024" */
export const formatFullDay = (calendarDay: CalendarDay): string =>
  `${WEEK_DAYS[getIsoWeekday(calendarDay) - 1]}, ${formatOrdinalDay(calendarDay)}`

/** "Sat, Jun 1st 2024" */
export function formatAbbreviatedDay(calendarDay: CalendarDay): string {
  const { year, month, day } = getDayParts(calendarDay)
  const weekday = WEEK_DAYS[getIsoWeekday(calendarDay) - 1]?.slice(0, 3)
  return `${weekday}, ${MONTHS[Number(month) - 1]?.slice(0, 3)} ${getOrdinal(Number(day))} ${year}`
}

/** "Jun 1" */
export function formatMonthAndDay(calendarDay: CalendarDay): string {
  const { month, day } = getDayParts(calendarDay)
  return `${MONTHS[Number(month) - 1]?.slice(0, 3)} ${Number(day)}`
}

/** "June 1, 2024" */
export function formatLongDay(calendarDay: CalendarDay): string {
  const { year, month, day } = getDayParts(calendarDay)
  return `${MONTHS[Number(month) - 1]} ${Number(day)}, ${year}`
}

/** "June 01, 2024" */
export function formatLongTwoDigitDay(calendarDay: CalendarDay): string {
  const { year, month, day } = getDayParts(calendarDay)
  return `${MONTHS[Number(month) - 1]} ${day}, ${year}`
}

/** "Jun 01", as ranges and cards have it whose dates must keep their width. */
export function formatMonthAndTwoDigitDay(calendarDay: CalendarDay): string {
  const { month, day } = getDayParts(calendarDay)
  return `${MONTHS[Number(month) - 1]?.slice(0, 3)} ${day}`
}

/** "M/D/YYYY" */
export function formatShortDay(calendarDay: CalendarDay): string {
  const { year, month, day } = getDayParts(calendarDay)
  return `${Number(month)}/${Number(day)}/${year}`
}

/** "MM/DD/YY", as the program's weeks store the day they start. */
export function formatWeekStart(calendarDay: CalendarDay): string {
  const { year, month, day } = getDayParts(calendarDay)
  return `${month}/${day}/${year.slice(-2)}`
}

/** Reads "YYYY-MM-DD"; NaN for anything else. */
export const parseIsoDay = (text: string): CalendarDay => Date.parse(`${text}T00:00Z`) / DAY

/** Reads "MM/DD/YY"; null for anything else. */
export function parseWeekStart(text: string | null | undefined): CalendarDay | null {
  const [, month, day, year] = /^(\d\d?)\/(\d\d?)\/(\d\d)$/.exec(text ?? '') ?? []
  return year ? Date.UTC(2000 + Number(year), Number(month) - 1, Number(day)) / DAY : null
}

/**
 * This time of day on each of the last days on this device, the oldest first and today last. The days on which the clocks
 * change don't have 24 hours.
 */
export function getLastDays(count: number, now: number): number[] {
  const today = new Date(now)
  return Array.from({ length: count }, (_, day) => new Date(now).setDate(today.getDate() - (count - 1 - day)))
}

/** The n + 1 days before today on this device, newest first, as "YYYY-MM-DD". */
export function getLastNDays(n: number, now = new Date()): string[] {
  const yesterday = getCalendarDay(now) - 1
  return Array.from({ length: n + 1 }, (_, index) => formatIsoDay(yesterday - index))
}
