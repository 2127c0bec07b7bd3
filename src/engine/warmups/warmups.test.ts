/*
 * Pins down the warm-up calculations with tables of worked results: the ladder of weights, its
 * reps, the plates for one side, which lifts get warm-ups, and the planned load of the first
 * working set. Many rows sit right at a limit where the code changes to another formula, so moving
 * a limit or a rounding step shows up as a changed row.
 */
import { expect, test } from 'vitest'
import type { ExerciseSettings, WarmupStyle, WeightUnit } from '#/model/exerciseTypes'
import type { LiftExercise } from '#/model/types'
import type { SetValue } from '../older/setValue'
import { createSetValue } from '../testing'
import { getPlannedFirstWorkingSetWeight, isWarmup } from './firstWorkingSet'
import { calculateWarmupReps, calculateWarmupWeights } from './ladder'
import { calculatePlates } from './plates'

/**
 * The unit indexes that the ladder and the plates compare with `STANDARD_INDEX`.
 */
const LB = 0
const KG = 1

// 95 lb on a 45 lb bar is below 135, so it takes 0.6, 0.78 and 0.92 of the weight: 57, 74.1 and
// 87.4, rounded to 55, 75 and 85. At 135 the next formula begins. Between 249 and 250 kg the load
// without the bar reaches 230, which adds a pair of plates and drops the empty bar. The 15 kg bar
// isn't among the usual ones, counts as 0 and so gives a first step of 0.
test.each<[number, string, string, number, number[]]>([
  [LB, '45lb', '0lb each', 95, [55, 75, 85]],
  [LB, '45lb', '0lb each', 135, [55, 80, 105, 120]],
  [LB, '45lb', '0lb each', 225, [45, 85, 125, 165, 205]],
  [LB, '45lb', '2.5lb each', 315, [45, 125, 180, 215, 255, 290]],
  [LB, '45lb', '0lb each', 405, [45, 135, 225, 275, 330, 380]],
  [LB, '45lb', '0lb each', 445, [135, 225, 315, 350, 390, 425]],
  [LB, '45lb', '0lb each', 745, [135, 225, 315, 405, 495, 585, 625, 670, 710]],
  [KG, '20kg', '0kg each', 60, [35, 45, 55]],
  [KG, '20kg', '0kg each', 100, [20, 40, 55, 75, 90]],
  [KG, '15kg', '0kg each', 100, [0, 40, 55, 70, 80, 90]],
  [KG, '20kg', '0kg each', 180, [20, 70, 95, 120, 145, 170]],
  [KG, '20kg', '0kg each', 249, [20, 70, 120, 165, 205, 235]],
  [KG, '20kg', '0kg each', 250, [70, 120, 170, 195, 225, 240]],
  [KG, '20kg', '2.5kg each', 400, [75, 125, 175, 225, 275, 315, 360, 385]],
])('warm-ups in unit %i with a %s bar and collars of %s for %i', (unit, bar, collars, weight, ladder) => {
  expect(calculateWarmupWeights(unit, bar, collars, weight, 0)).toEqual(ladder)
  expect(calculateWarmupWeights(unit, bar, collars, weight, 1)).toEqual(ladder.slice(-2))
})

// 405 lb has six warm-ups. For Standard with 10 and 5, the second is 15 / 2, rounded to 8, the
// third 13 / 2, rounded to 7, and the rest are half of 5, rounded up to 3. With -1, for as many as
// possible, the later ones would come out at zero, so they are raised to 1.
test.each<[WarmupStyle, number, number, number[]]>([
  ['Standard', 10, 5, [10, 8, 7, 3, 3, 3]],
  ['Use Lower Reps', 8, 5, [8, 5, 4, 1, 1, 1]],
  ['Use Higher Reps', 10, 5, [10, 8, 7, 5, 5, 5]],
  ['Standard', 10, -1, [10, 5, 2, 1, 1, 1]],
])('warm-up reps: %s, from %i to a set of %i', (style, most, working, reps) => {
  expect(calculateWarmupReps(most, working, LB, '45lb', '', 405, 0, style)).toEqual(reps)
  expect(calculateWarmupReps(most, working, LB, '45lb', '', 405, 1, style)).toEqual(reps.slice(-2))
})

// The pairs stand in the order 100 lb, 55 lb, 35 lb, 50 kg. 125 lb leaves (125 - 45 - 5) / 2 =
// 37.5 for each side: 25, 10 and 2.5. At 47.5 lb the 1.25 left is less than the smallest plate,
// and a weight below the bar gives no plates instead of a negative count.
test.each<[number, number, string, string, number[], number[]]>([
  [205, LB, '45lb', '0lb each', [], [10, 25, 45]],
  [125, LB, '45lb', '2.5lb each', [], [2.5, 10, 25]],
  [225, LB, '45lb', '', [1, 1, 1], [35, 55]],
  [275, LB, '45lb', '', [1, 1, 1], [5, 10, 100]],
  [47.5, LB, '45lb', '', [], []],
  [0, KG, '15kg', '', [], []],
  [40, KG, '15kg', '', [], [2.5, 10]],
  [270, KG, '20kg', '2.5kg each', [0, 0, 0, 1], [2.5, 20, 25, 25, 50]],
])(
  'the plates for %f in unit %i on a %s bar with collars of %s',
  (weight, unit, bar, collars, pairs, plates) => {
    expect(calculatePlates(weight, unit, bar, collars, ...pairs)).toEqual(plates)
  },
)

// Types 1 to 6, 11 to 16 and 21 to 26 count, so 26 passes and 31 doesn't. The cast is there
// because the type of the field doesn't list 26. A main lift may be named by its category alone.
test.each<[LiftExercise, boolean]>([
  [{ movement: 'SQ', type: '1' }, true],
  [{ movement: 'SQ', type: '26' as '25' }, true],
  [{ category: 'UP', type: 'A' }, true],
  [{ movement: 'SQ', type: '31' }, false],
  [{ movement: 'SQ', type: 'T' }, false],
  [{ movement: 'LT', category: 'LT', type: 'A' }, false],
])('warm-ups before %o: %s', (exercise, expected) => {
  expect(isWarmup({ exercise })).toBe(expected)
})

/**
 * The max can have another unit than the exercise, which makes the load go through a conversion.
 */
const exercise = (units: WeightUnit, amount: number, maxUnits = units): ExerciseSettings => ({
  units,
  max: { amount, units: maxUnits, isEstimate: false, date: '2026-01-05' },
})
/**
 * 220 lb is 100 kg to the nearest 2.5, and 0.8 of that is the 80 expected below.
 */
const logged = { weight: '220', reps: '5', rpe: '8', units: 'lb' } as const

// The range uses the average of its ends: 0.775 of 200 is 155. An intensity of 1 or more is an
// effort and gives no load, and neither does a shifter of -1.
test.each<[string, Partial<SetValue>, ExerciseSettings, number | undefined]>([
  ['a top set', {}, exercise('kg', 200), 160],
  ['a range', { intensity: [0.75, 0.8] }, exercise('kg', 200), 155],
  ['pounds, rounded up', {}, exercise('lb', 405), 325],
  ['an exact load, which noise would raise', { intensity: [0.55] }, exercise('lb', 200), 110],
  ['a max in pounds', {}, exercise('kg', 440, 'lb'), 160],
  [
    "last week's weight, whatever unit the max has",
    { shifter: 100, type: 'dropSet' },
    exercise('kg', 440, 'lb'),
    80,
  ],
  ['a weight logged in pounds', { performance: logged, type: 'dropSet' }, exercise('kg', 200), 80],
  ['effort', { intensity: [8] }, exercise('kg', 200), undefined],
  ['no weight last week', { shifter: -1 }, exercise('kg', 200), undefined],
])('the first working set: %s', (_, fields, exerciseDetails, expected) => {
  // The fields come after `topSet`, so a row can still ask for a drop set.
  const set = createSetValue({ type: 'topSet', ...fields })
  expect(getPlannedFirstWorkingSetWeight({}, set.intensity, set, 1, exerciseDetails, false)).toBe(expected)
})
