import { DAY, MONTHS, parseWeekStart } from '#/model/dates'

const WEEK = 7

/** "March 28" and "4", from the day on which the week starts as it is stored. */
export function getWeekDates(expectedDate: string | undefined) {
  const start = parseWeekStart(expectedDate)
  if (start === null) return undefined
  const first = new Date(start * DAY)
  return {
    startDate: `${MONTHS[first.getUTCMonth()]} ${first.getUTCDate()}`,
    endDate: String(new Date((start + WEEK) * DAY).getUTCDate()),
  }
}
