import { formatFullDay, formatMonthAndDay, formatMonthAndTwoDigitDay, getCalendarDay } from '#/model/dates'

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** "Mar 05, 2025" */
export const formatMealDate = (date: Date) =>
  `${formatMonthAndTwoDigitDay(getCalendarDay(date))}, ${date.getFullYear()}`

/** "12 AM" for 0, "1 PM" for 13. */
export const formatHour = (hour: number) => `${hour % 12 || 12} ${hour < 12 ? 'AM' : 'PM'}`

/** "07:05 PM" */
export const formatMealTime = (date: Date) =>
  `${twoDigits(date.getHours() % 12 || 12)}:${twoDigits(date.getMinutes())} ${date.getHours() < 12 ? 'AM' : 'PM'}`

/** When something is eaten that is logged now: at this time of day, on the day that the lifter looks at. */
export function getMealTime(shownDay: number = Date.now(), now = new Date()): number {
  const date = new Date(shownDay)
  date.setHours(now.getHours(), now.getMinutes(), 0, 0)
  return date.getTime()
}

/** "Wednesday, Mar 4" */
export function formatDay(timestamp: number) {
  const day = getCalendarDay(new Date(timestamp))
  return `${formatFullDay(day).split(',')[0]}, ${formatMonthAndDay(day)}`
}
