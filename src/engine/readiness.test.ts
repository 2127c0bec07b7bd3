/*
 * Pins the readiness scores to the lifter's answers, and the rating to a score. `answer` starts
 * from 2 for each question and `every` gives the lifts one score unless told otherwise, so a row
 * shows just what differs.
 */
import { expect, test } from 'vitest'
import { computeReadinessScores, readinessRatingFromScore, type ReadinessAnswers } from './readiness'

/**
 * Soreness goes in its own argument: `userBodyParts` comes after `changes` and would replace any
 * given there.
 */
const answer = (changes: Partial<ReadinessAnswers> = {}, soreness = {}): ReadinessAnswers => ({
  ...{ userSleep: 2, userMotivation: 2, userBody: 2, userDiet: 2 },
  ...changes,
  userBodyParts: { userPec: 2, userLat: 2, userLB: 2, userGlutes: 2, userQuads: 2, ...soreness },
})
const every = (squat: number, bench = squat, deadlift = squat, upperPull = squat) => ({
  ...{ squat, bench, deadlift, upperPull },
})
const worst = { userSleep: 0, userMotivation: 0, userBody: 0, userDiet: 0 }
const rested = { userSleep: 4, userMotivation: 4 }

test.each([
  ['an average day', answer(), null, { score: 2.5, ...every(2.5) }],
  ['well rested', answer(rested), null, { score: 4, ...every(4) }],
  ['well rested after an average session', answer(rested), every(3), { score: 4, ...every(3.6) }],
  [
    'without a score of the upper pull',
    answer(rested),
    { ...every(3), upperPull: undefined },
    { upperPull: 2.5 },
  ],
  ['everything bad', answer(worst), null, { score: 0.25, ...every(-3) }],
  ['sore lats', answer({}, { userLat: 0 }), null, every(2.5, 2.25, 2.47, 2.05)],
  ['fresh legs', answer({}, { userQuads: 4, userGlutes: 4 }), null, every(2.83, 2.5, 2.79, 2.5)],
])('readiness: %s', (_, answers, previous, expected) => {
  // A partial match, as the row without an upper pull score names that lift alone.
  expect(computeReadinessScores(answers, previous)).toMatchObject(expected)
})

// Scores outside 1 to 5 are held at the ends. Halves don't all go up: 2.5 is rated 3, but so is
// 3.5.
test.each([
  [-3, 1],
  [0.9, 1],
  [1.5, 2],
  [2.4, 2],
  [2.5, 3],
  [3.5, 3],
  [3.6, 4],
  [4.5, 5],
  [5.75, 5],
])('a score of %f is rated %i', (score, rating) => {
  expect(readinessRatingFromScore(score)).toBe(rating)
})
