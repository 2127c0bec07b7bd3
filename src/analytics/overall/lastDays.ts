import { formatIsoDay, getCalendarDay } from '#/model/dates'

/** Where the last so many days begin, today among them: "YYYY-MM-DD". */
export const getFirstOfLastDays = (count: number, now = new Date()): string =>
  formatIsoDay(getCalendarDay(now) - count + 1)
