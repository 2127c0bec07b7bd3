import { dateToDate, getCalendarDay } from '#/model/dates'
import { average } from '#/model/numberLists'
import type { ProgramWeek, ReadinessScore } from '#/model/types'
import type { ById } from '#/state/mirror/documents'

export interface ReadinessScorePoint {
  date: Date
  score: number
}

const LOWEST_SCORE = 11.5
const HIGHEST_SCORE = 30
/** What a lifter without any session counts as. */
const MIDDLE_SCORE = 15

function getScore({ date: _date, day: _day, ...ratings }: ReadinessScore): number {
  const numbers = Object.values(ratings).map(Number).filter(Number.isFinite)
  return average(numbers) * 3 + LOWEST_SCORE
}

/** One point for each day with a session, the oldest first. A day's first session counts. */
export function getScores(programWeeks: ById<ProgramWeek> | undefined): ReadinessScorePoint[] {
  const points: ReadinessScorePoint[] = []
  for (const { readinessScores = [] } of Object.values(programWeeks ?? {}))
    readinessScores.forEach((entry, index) => {
      const date = dateToDate(entry.date)
      const last = points.at(-1)
      if (index && last && getCalendarDay(date) === getCalendarDay(last.date)) return
      points.push({ date, score: getScore(entry) })
    })
  return points.sort((a, b) => a.date.getTime() - b.date.getTime())
}

/** The latest readiness, out of 100. */
export function getLatestReadiness(points: readonly ReadinessScorePoint[]): number {
  const latest = Math.round((points.at(-1)?.score ?? MIDDLE_SCORE) * 10) / 10
  return Math.round((latest / HIGHEST_SCORE) * 100)
}
