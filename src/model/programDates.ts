import {
  DAY,
  dateToDate,
  formatCompactDay,
  formatFullDay,
  getCalendarDay,
  getWallClock,
  type StoredDate,
  type TimeZone,
} from './dates'

/** "YYYYMMDD": the day on which the program starts where it is trained. Readiness and history entries carry it. */
export const getProgramId = (
  startDate: StoredDate | null | undefined,
  timezone: TimeZone,
): string | undefined =>
  startDate ? formatCompactDay(getCalendarDay(dateToDate(startDate), timezone)) : undefined

interface MeetDay {
  actualMeetDate: Date | null
  /** Days from today to the meet; negative when it is over. */
  meetDate: number | null
  /** "Saturday, June 1st 2024" */
  formattedMeetDate: string
}

export function getMeetDay(
  stored: StoredDate | null | undefined,
  timezone: TimeZone,
  now = new Date(),
): MeetDay {
  if (!stored) return { actualMeetDate: null, meetDate: null, formattedMeetDate: '' }
  const actualMeetDate = dateToDate(stored)
  const days = getWallClock(actualMeetDate, timezone) / DAY - getCalendarDay(now, timezone)
  return {
    actualMeetDate,
    meetDate: Math.trunc(days) + 0, // not -0
    formattedMeetDate: formatFullDay(getCalendarDay(actualMeetDate, timezone)),
  }
}
