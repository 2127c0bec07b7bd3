/*
 * Checks how an answer about squat and deadlift days is written into the blocks' preferences and
 * read back out. The writing cases start from one lifter, `powerlifter`, and spread it into new
 * records instead of changing it. `splitsAfter` reduces an answer to four numbers in a fixed
 * order, so a row such as 0, 0, 0, 1 shows at once that only peaking kept its split.
 */
import { expect, test } from 'vitest'
import { createBlockTypePreferences, createUserProgramData } from '#/model/detailsDefaults'
import type { UserProgramData } from '#/model/detailsTypes'
import { answerTrainingSplit, getTrainingSplit } from './trainingSplit'

const SAME_DAY = 0
const SEPARATE_DAYS = 1

/**
 * A program on separate days whose hypertrophy the lifter has set otherwise, and whose peaking follows a split of their
 * own.
 */
const preferences = createBlockTypePreferences()
preferences.workCapacity.trainingSplit = preferences.strength.trainingSplit = SEPARATE_DAYS
preferences.peaking = { ...preferences.peaking, mode: 'manual', trainingSplit: SEPARATE_DAYS }
const powerlifter: UserProgramData = {
  ...createUserProgramData(),
  programIndexOrvane: 0,
  frequencyPreferenceOrvanePowerlifting: SEPARATE_DAYS,
  orvaneBlockTypePreferences: preferences,
}
const splitsAfter = (answer: Partial<UserProgramData>) => {
  // An answer that leaves the blocks alone has no preferences; the empty record then gives four
  // undefined splits instead of an error.
  const { workCapacity, hypertrophy, strength, peaking } = answer.orvaneBlockTypePreferences ?? {}
  return [workCapacity, hypertrophy, strength, peaking].map(block => block?.trainingSplit)
}

test('a new answer goes into every block but those with a split of their own', () => {
  const answer = answerTrainingSplit(SAME_DAY, powerlifter, powerlifter)
  expect(answer.frequencyPreferenceOrvanePowerlifting).toBe(SAME_DAY)
  expect(splitsAfter(answer)).toEqual([SAME_DAY, SAME_DAY, SAME_DAY, SEPARATE_DAYS])

  // Merging the first answer in makes 0 the last answer, so 1 counts as new although the current
  // program already has it.
  const thoughtAgain = answerTrainingSplit(SEPARATE_DAYS, { ...powerlifter, ...answer }, powerlifter)
  expect(splitsAfter(thoughtAgain)).toEqual([SEPARATE_DAYS, SEPARATE_DAYS, SEPARATE_DAYS, SEPARATE_DAYS])
})

test('an answer that stays leaves the blocks as they are', () => {
  expect(answerTrainingSplit(SEPARATE_DAYS, powerlifter, powerlifter)).toEqual({
    frequencyPreferenceOrvanePowerlifting: SEPARATE_DAYS,
  })
})

test('an old answer for another kind of program counts as new', () => {
  const powerbuilder = {
    ...powerlifter,
    programIndexOrvane: 1,
    frequencyPreferenceOrvanePowerbuilding: SAME_DAY,
  }
  // The powerbuilding field already holds 0, so only the current program's 1 makes this answer
  // new.
  expect(splitsAfter(answerTrainingSplit(SAME_DAY, powerbuilder, powerlifter))[0]).toBe(SAME_DAY)
})

test.each([
  [0, SAME_DAY],
  [1, SEPARATE_DAYS], // not asked
  [2, SAME_DAY],
])('program %i takes the answer to its own question', (programIndexOrvane, split) => {
  expect(getTrainingSplit({ programIndexOrvane, frequencyPreferenceOrvanePowerlifting: SAME_DAY })).toBe(
    split,
  )
})
