/*
 * Averages each lift's check-in scores over a sliding window and scales them to percent, 20 for
 * each point.
 */
import { getCheckinScores } from '#/engine/readiness'
import { dateToDate } from '#/model/dates'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import type { CompetitionLift } from '#/model/types'

const FOUR_WEEKS = 28 * 24 * 3600 * 1000
const PERCENT_A_POINT = 20

/** How well the lifter has recovered in the last four weeks, in percent. */
export function getRecoveryScores(
  checkins: readonly ReadinessCheckin[],
  now: Date,
): Record<CompetitionLift, number> {
  // A check-in without a date is left out, and so is one exactly 28 days old.
  const isRecent = ({ date }: ReadinessCheckin) =>
    date && now.getTime() - dateToDate(date).getTime() < FOUR_WEEKS
  const recent = checkins.filter(isRecent).map(getCheckinScores)
  const average = (lift: CompetitionLift) => {
    // A missing score is dropped, not counted as 0, so each lift has its own divisor. With no
    // scores at all the result is 0, which also avoids dividing by zero.
    const scores = recent.map(each => each?.[lift]).filter(score => Number.isFinite(score)) as number[]
    const sum = scores.reduce((total, score) => total + score, 0)
    return scores.length ? Math.round((sum / scores.length) * PERCENT_A_POINT) : 0
  }
  return { squat: average('squat'), bench: average('bench'), deadlift: average('deadlift') }
}
