import { parseIsoDay } from '#/model/dates'
import { average } from '#/model/numberLists'

/** "YYYY-MM-DD" days by how many weeks they lie before the newest one; week 0 ends on it. */
export type WeekGroups = ReadonlyMap<number, readonly string[]>

export function groupDatesByWeek(days: readonly string[]): WeekGroups {
  const newest = Math.max(...days.map(parseIsoDay))
  const weeks = new Map<number, string[]>()
  for (const day of days) {
    const week = Math.floor((newest - parseIsoDay(day)) / 7)
    const others = weeks.get(week)
    if (others) others.push(day)
    else weeks.set(week, [day])
  }
  return weeks
}

/** From the newest to the oldest. Weeks without a logged day aren't among them. */
export const listWeeks = <Week>(weeks: ReadonlyMap<number, Week>): Week[] =>
  [...weeks].sort(([a], [b]) => a - b).map(([, week]) => week)

/** The first value in percent of the mean of all that are above 0; NaN when none is. */
export const compareNewest = (values: readonly number[]): number =>
  values.length ? (values[0]! / average(values.filter(value => value > 0))) * 100 : 0
