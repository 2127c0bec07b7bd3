/*
 * Feeds daily scores and weekly reports through both functions and checks the score of each lift.
 */
import { expect, test } from 'vitest'
import { createWeeklyReadiness, getDailyScores } from './weeklyReadiness'

/**
 * The mean is rounded, then held within 1 to 5: 2.5 gives 3, -0.15 gives 1 and 5.7 gives 5.
 */
const CASES: [days: number[], report: number, score: number][] = [
  [[], 3, 3],
  [[], 5, 5],
  [[2, 3, 3, 4], 3, 3],
  [[2, 3, 3, 4], 5, 5],
  [[4, 4], 1, 1],
  [[2, 3], 2, 3],
  [[-0.5, 0.2], 3, 1],
  [[5.6, 5.8], 3, 5],
]

test.each(CASES)('sessions of %j with a report of %i make %i', (days, report, score) => {
  const reports = { squatReport: report, benchReport: 3, deadliftReport: 3, upperPullReport: 3 }
  const daily = getDailyScores(days.map(squat => ({ squat, bench: 3, deadlift: 3 })))
  expect(createWeeklyReadiness({ ...daily, ...reports })).toEqual({
    squat: score,
    bench: 3,
    deadlift: 3,
    upperPull: 3,
  })
})
