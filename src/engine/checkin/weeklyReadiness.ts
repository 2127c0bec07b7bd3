/*
 * Turns the daily scores of a week and the lifter's four reports into one score per lift.
 * getDailyScores regroups the sessions into a list per lift; createWeeklyReadiness averages those
 * lists and lets an extreme report override the average.
 */
import type { MainLift, ReadinessScore } from '#/model/types'

// How ready a lifter was in a week: by their sessions, unless they say that the week was far too hard or too easy.

type ByLift<Value> = Record<MainLift, Value>

const AS_PLANNED = 3
const FAR_TOO_HARD = 1
const FAR_TOO_EASY = 5

/** Each of the `days` is a finished session. A week without any counts as planned. */
export function getDailyScores(days: readonly Pick<ReadinessScore, MainLift>[] = []) {
  // An empty week gets one session of threes, since getMean would otherwise divide zero by zero
  // and give NaN.
  const scores = days.length
    ? days
    : [{ squat: AS_PLANNED, bench: AS_PLANNED, deadlift: AS_PLANNED, upperPull: AS_PLANNED }]
  // A missing or zero upper pull score counts as 3, so sessions that record just the other three
  // lifts still give a usable mean.
  return {
    squatReadiness: scores.map(({ squat }) => squat),
    benchReadiness: scores.map(({ bench }) => bench),
    deadliftReadiness: scores.map(({ deadlift }) => deadlift),
    upperPullReadiness: scores.map(({ upperPull }) => upperPull || AS_PLANNED),
  }
}

type DailyScores = ReturnType<typeof getDailyScores>

const getMean = (scores: readonly number[]) => scores.reduce((sum, score) => sum + score, 0) / scores.length

const findAverageReadiness = (daily: DailyScores): ByLift<number> => ({
  squat: getMean(daily.squatReadiness),
  bench: getMean(daily.benchReadiness),
  deadlift: getMean(daily.deadliftReadiness),
  upperPull: getMean(daily.upperPullReadiness),
})

/**
 * Reports of 2, 3 or 4 leave the score to the average, rounded with halves up and held within 1 to
 * 5: a report of 2 with sessions of 2 and 3 gives 3.
 */
function getScore(report: number, average: number): number {
  if (report === FAR_TOO_HARD || report === FAR_TOO_EASY) return report
  return Math.min(Math.max(Math.round(average), FAR_TOO_HARD), FAR_TOO_EASY)
}

const finalScores = (reports: ByLift<number>, averages: ByLift<number>): ByLift<number> => ({
  squat: getScore(reports.squat, averages.squat),
  bench: getScore(reports.bench, averages.bench),
  deadlift: getScore(reports.deadlift, averages.deadlift),
  upperPull: getScore(reports.upperPull, averages.upperPull),
})

interface Reports {
  squatReport: number
  benchReport: number
  deadliftReport: number
  upperPullReport: number
}

export function createWeeklyReadiness({
  squatReport,
  benchReport,
  deadliftReport,
  upperPullReport,
  ...daily
}: DailyScores & Reports): ByLift<number> {
  const reports = {
    squat: squatReport,
    bench: benchReport,
    deadlift: deadliftReport,
    upperPull: upperPullReport,
  }
  return finalScores(reports, findAverageReadiness(daily))
}
