/*
 * Feeds getFineTunedTargets a week of averages and stored answers, and pins the expenditure
 * learned from them. Each case changes one or two inputs of the same base, so a different figure
 * can be traced to them.
 */
import { expect, test } from 'vitest'
import type { RootState } from '#/state/store'
import { getFineTunedTargets } from './fineTunedTargets'
import { userBioData, userNutritionData } from './testing'

const stored = { ...userNutritionData, initialTdee: 3067, currentTdee: 2800 }
const week = {
  ...{ avgCalories: 2400, avgCarbs: 0, avgFats: 0, avgProteins: 0, totalDaysLogged: 7 },
  avgWeight: 79.7,
}

/**
 * A `before` of 0 stands for a week without weighings; passing undefined would bring back the
 * default of 80. The cast is needed because just the two slices that are read get filled.
 */
const tune = ({ nutrition = {}, bio = {}, averages = {}, before = 80 } = {}) =>
  getFineTunedTargets({
    macros: {
      data: {
        canUpdateMacros: true,
        weeksAvgs: { ...week, ...averages },
        avgWeightBefore: before || undefined,
      },
    },
    firestore: {
      data: {
        userProgram: {
          programDetails: { userBioData: { ...userBioData, goalWeight: 74.7, ...bio } },
          programDetails2: { userNutritionData: { ...stored, ...nutrition } },
        },
      },
    },
  } as unknown as RootState)

test('the targets follow from a week of food and weight', () => {
  // The weight fell by 0.3 kg from 80 to 79.7, so the lifter burns more than the 2400 they ate,
  // though less than the 2800 assumed before.
  expect(tune()).toMatchObject({
    currentTdee: 2765,
    targets: { dailyCalorieTarget: 2327 },
    weeksTilFinished: 13,
  })
  // Half a percent of 79.7 kg. The 5 kg to the goal take about 12.5 such weeks, hence 13 above.
  expect(tune()!.weightChangePerWeek).toBeCloseTo(0.3985)
})

// The second case expects the 2765 of the base: the stored weight now equals the week's, but the
// change is still measured from 80.
test.each([
  ['a gain is measured against the week before', { before: 79.5, averages: { avgCalories: 2800 } }, 2690],
  ['not against a weight that a check-in has changed', { bio: { bodyweight: 79.7 } }, 2765],
  ['which only serves without one', { before: 0, averages: { avgCalories: 2800 } }, 2940],
  ['a lifter who never did this starts from the first estimate', { nutrition: { currentTdee: null } }, 2914],
])('%s', (_, changes, tdee) => expect(tune(changes)?.currentTdee).toBe(tdee))

// An average weight of 0 is what a week without weighings yields. The other two gaps turn into
// NaN, which the final check on finite figures catches.
test.each([
  ['averages', { averages: { avgWeight: 0 } }],
  ['a height', { bio: { height: null } }],
  ['a protein level', { nutrition: { protein: null } }],
])('there are none without %s', (_, changes) => expect(tune(changes)).toBeUndefined())
