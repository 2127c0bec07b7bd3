/*
 * Pins the level bounds and the progress within a level: a bound still belongs to its level, so
 * 316 is Level 3 at 100 percent and 316.1 begins Level 4.
 */
import { expect, test } from 'vitest'
import { selectBadgeAndTitle } from './strengthLevel'

test.each([
  [300, 'male', 'Level 3', 57.1],
  [200, 'male', 'Level 1', 84],
  [316, 'male', 'Level 3', 100],
  [316.1, 'male', 'Level 4', 0.4],
  [496, 'male', 'Level 10', 100],
  [200, 'female', 'Level 1', 95.4],
  [0, 'female', 'Level 1', 0],
])('a score of %d (%s) is %s', (score, sex, badgeTitle, progress) => {
  const level = selectBadgeAndTitle(score, sex)
  expect(level.badgeTitle).toBe(badgeTitle)
  expect(level.progress).toBeCloseTo(progress, 1)
})
