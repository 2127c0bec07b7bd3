/*
 * Puts the period that ends at `now` into words, where the index decides both how far back it
 * starts and how its ends are written.
 */
import { subDays } from 'date-fns/subDays'
import { subMonths } from 'date-fns/subMonths'
import { getOrdinal, MONTHS } from '#/model/dates'
import type { AnalyticsInterval } from './periods'

const asDay = (date: Date) => `${MONTHS[date.getMonth()]} ${getOrdinal(date.getDate())}`
const asMonth = (date: Date) => `${MONTHS[date.getMonth()]} ${date.getFullYear()}`

const MONTHS_BACK = [0, 0, 1, 3, 6, 12]

/** "March 1st - March 8th", and for long periods "September 2023 - March 2024". */
export function describePeriod(index: AnalyticsInterval, now = new Date()): string {
  const months = MONTHS_BACK[index]
  // The zeros in `MONTHS_BACK` fall through to days: index 0 goes back 7 and index 1 goes back 14.
  const start = months ? subMonths(now, months) : subDays(now, 7 * (index + 1))
  const write = index < 3 ? asDay : asMonth
  return `${write(start)} - ${write(now)}`
}
