/*
 * Checks the block review's pure helpers with plain values: the readiness feedback, the transition
 * texts, the sets derived for a next block and the stress trend. Most tests are tables whose rows
 * sit on or near a limit or name a special pair of codes. Nothing here needs a store or a
 * database.
 */
import { expect, test } from 'vitest'
import {
  createBlockTypePreferences,
  createUserBioData,
  createUserLiftingData,
  createUserProgramData,
} from '#/model/detailsDefaults'
import type { WeekBlockCode } from '#/model/weekCode'
import { createBlockSplit } from './blockSplit'
import { getReadinessFeedback } from './readinessFeedback'
import { getStressTrend } from './stressTrend'
import { getBlockTransitionText } from './transitionTexts'

test.each([
  [NaN, 'not have enough', 'not have enough', 'not have enough'],
  [0, 'not have enough', 'not have enough', 'not have enough'],
  [0.5, 'less training', 'less training', 'less training'],
  [2.24, 'less training', 'less training', 'less training'],
  [2.25, 'right where', 'right where', 'right where'],
  [3.5, 'train harder', 'train harder', 'train harder'],
  [4.25, 'right where', 'train harder', 'train harder'],
])('a mean readiness of %d', (readiness, ...expected) => {
  // The order of the lifts must be that of the three expected columns.
  const feedback = (['squat', 'bench', 'deadlift'] as const).map(lift =>
    getReadinessFeedback(lift, readiness),
  )
  expect(feedback).toEqual(expected.map(text => expect.stringContaining(text)))
})

// The first three rows share the letters HH and differ only in the last digits: 1 to 2 and 3 to 4
// keep the reps, 2 to 3 does not.
test.each([
  ['H41_1', 'H51_2', 'keep the reps'],
  ['H51_2', 'H51_3', 'fewer reps'],
  ['H51_3', 'H51_4', 'keep the reps'],
  ['H51_4', 'S41_1', 'feel heavy'],
  ['S41_2', 'H41_3', 'Back to hypertrophy'],
  ['S41_1', 'P41_1', 'Time to peak'],
  ['RH1_1', 'H41_1', undefined],
  ['P41_1', 'FinalPhase', undefined],
  ['P41_1', undefined, undefined],
])('from %s to %s', (finished, next, text) => {
  // A row without a text demands exactly the empty string, not just a missing phrase.
  expect(getBlockTransitionText(finished, next)).toEqual(text ? expect.stringContaining(text) : '')
})

// The first row's 8 + 8 + 7 = 23 sets lead back to the saved 20. One set more no longer equals the
// plan, so 24 is divided by the week's share of the block and gives 21.
test.each<[why: string, code: WeekBlockCode, benchSets: number[], recovery: number, saved: number]>([
  ['as planned', 'H44_1', [8, 8, 7], 2, 20],
  ['with more of it', 'H44_1', [8, 8, 8], 2, 21],
  ['as planned for a tired lifter', 'H44_1', [7, 6, 6], 0, 20],
  ['as planned towards a meet', 'P43_3', [5, 5, 4], 2, 20],
])('the weekly sets behind a last week %s', (_, blockType, benchSets, historicRecovery, saved) => {
  const preferences = createBlockTypePreferences()
  // Both block types get the same volume, so the hypertrophy and peaking rows can expect the same
  // 20.
  const volume = { BN: 20, LA: 4 }
  const details = {
    userBioData: { ...createUserBioData(), historicRecovery, historicWorkload: historicRecovery },
    userLiftingData: createUserLiftingData(),
    userProgramData: {
      ...createUserProgramData(),
      orvaneBlockTypePreferences: {
        ...preferences,
        hypertrophy: { ...preferences.hypertrophy, volume },
        peaking: { ...preferences.peaking, volume },
      },
    },
  }
  const days = benchSets.map((sets, index) => {
    // The cast only satisfies the type; at run time the three days carry '1', '2' and '3'.
    const type = `${index + 1}` as '1'
    return {
      day: index + 1,
      exercises: [{ movement: 'BN' as const, type, exerciseShortcode: `BN${index}`, sets }],
    }
  })
  const block = createBlockSplit(details, { blockType, trainingDaysCount: 3 }, days)
  expect(block?.volume.BN).toBe(saved)
})

test('what is unknown is left out of how the stress has gone', () => {
  const stress = (squat: number) => ({ squat, bench: NaN, deadlift: 1, upperPull: NaN, timestamp: '' })
  const history = [stress(7), stress(NaN), stress(8)]
  // The NaN in the middle drops out, so the value before is the 8 that came last. For the bench
  // nothing is known, and `toEqual` treats an undefined `before` like a missing one.
  expect(getStressTrend(history, stress(9), 'squat')).toEqual({ before: 8, current: 9, values: [7, 8, 9] })
  expect(getStressTrend(history, stress(9), 'bench')).toEqual({ values: [] })
})
