import { average } from '#/model/numberLists'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import { createPoints, createSeries, getLastSevenDaysItems, getLastTwelveWeeksItems } from './series'

/** By answer: the middle of the hours that it names. */
const HOURS = [4.5, 5.5, 7, 8.5, 10]

const answersOf = (records: readonly ReadinessCheckin[]) =>
  records.flatMap(({ dataValues }) => dataValues?.userSleep ?? [])

const LEVELS = [
  { upTo: 7, level: 'Sub-optimal' },
  { upTo: 8, level: 'Good' },
  { upTo: 9, level: 'Mod-High' },
]

export function summarizeSleep(records: readonly ReadinessCheckin[], now = new Date()) {
  const answers = answersOf(getLastTwelveWeeksItems(records, now))
  const hours = average(answers.map(answer => HOURS[answer] ?? 0)) || 0
  return {
    hours,
    level: LEVELS.find(({ upTo }) => hours <= upTo)?.level ?? 'Very High',
    /** Of the last seven days' answers. Not a number without any: a week off is no bad sleep. */
    sleepTrend: average(answersOf(getLastSevenDaysItems(records, now))) / average(answers),
  }
}

export const createSleepSeries = (records: readonly ReadinessCheckin[]) =>
  createSeries(createPoints(records, ({ dataValues }) => HOURS[dataValues?.userSleep ?? -1]))
