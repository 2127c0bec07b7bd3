import type { UserProgramData, ZandrelEngine } from '#/model/detailsTypes'
import { countDays, dateToDate, getCalendarDay, getIsoWeekday, getMidnight } from '#/model/dates'
import { REQUIRED } from '#/ui/forms/validationMessages'
import { formatSlashDate } from '#/ui/inputs/slashDate'
import { NO, YES } from '../yesNo'

// The dates of a program, by the device's own calendar.

/** The same time of day, whatever the clocks do in between. */
function addDays(date: Date, days: number): Date {
  const moved = new Date(date)
  moved.setDate(date.getDate() + days)
  return moved
}
export const addWeeks = (date: Date, weeks: number) => addDays(date, 7 * weeks)

const getWeekday = (date: Date) => getIsoWeekday(getCalendarDay(date))
const toMonday = (date: Date) => addDays(date, 1 - getWeekday(date))

export function getStartDates(now = new Date()) {
  const monday = getMidnight(getCalendarDay(toMonday(now)), null)
  return { earliest: addWeeks(monday, -1), usual: monday, latest: addDays(now, 13) }
}

/** What is wrong with a start date, if anything. The limits are days: the time of day doesn't count. */
export function checkStartDate(startDate: Date | undefined, now = new Date()): string | undefined {
  if (!startDate) return REQUIRED
  const { earliest, latest } = getStartDates(now)
  const day = getCalendarDay(startDate)
  if (day < getCalendarDay(earliest)) return `Minimum date is ${formatSlashDate(earliest)}`
  return day > getCalendarDay(latest) ? `Maximum date is ${formatSlashDate(latest)}` : undefined
}

/** The first Monday that leaves room for four weeks of training, to a Monday more than half a year away. */
export const getMeetDates = (startDate: Date) => ({
  earliest: getWeekday(startDate) === 1 ? addWeeks(startDate, 4) : toMonday(addWeeks(startDate, 5)),
  latest: toMonday(addWeeks(startDate, 32)),
})

/** The nearest day on which the meet can be. A date that was set for the last program may lie in the past. */
export function toPossibleMeetDate(meetDate: Date, startDate: Date): Date {
  const { earliest, latest } = getMeetDates(startDate)
  if (meetDate < earliest) return earliest
  return meetDate > latest ? latest : meetDate
}

/** When a program is tested whose lifter has no meet in mind. */
export const getUsualTestDate = (engine: ZandrelEngine | undefined, now = new Date()) =>
  addWeeks(now, engine === 'orvane' ? 12 : 26)

const WEEKS_WITHOUT_BRIDGE = 12

/** A bridge block needs its time before the meet. */
export function canHaveBridge(
  { meetIndex, meetDate }: Pick<UserProgramData, 'meetIndex' | 'meetDate'>,
  now = new Date(),
): boolean {
  if (meetIndex !== YES) return meetIndex === NO
  return !!meetDate && Math.floor(countDays(now, dateToDate(meetDate), null) / 7) > WEEKS_WITHOUT_BRIDGE
}
