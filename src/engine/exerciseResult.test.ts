/*
 * Checks what is kept of a lift after a session: the choice of its best set, the kind of result
 * built from its sets and the better of two results. Sets are written as short texts and numbered
 * by a helper, because the numbering decides which set counts as the top set or the test.
 */
import { expect, test } from 'vitest'
import type { ExerciseResult, SetPerformance } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import type { WeekBlockCode } from '#/model/weekCode'
import { buildExerciseResult, findBestSet, findBetterResult } from './exerciseResult'

/**
 * Reads "weight reps rpe", so "100 5 8" is 100 kg for five reps at 8. Parts left out at the end
 * become empty texts. For accessories the third number is reps in reserve.
 */
const set = (text: string, fields?: Partial<SetPerformance>): SetPerformance => {
  const [weight = '', reps = '', rpe = ''] = text.split(' ')
  return { weight, reps, rpe, units: 'kg', ...fields }
}
/**
 * Keys count up from the given number. Starting at 2 leaves out the top set, and starting at 0
 * imitates a card of several exercises.
 */
const from = (first: number, ...sets: SetPerformance[]) =>
  Object.fromEntries(sets.map((each, index) => [first + index, each]))

// Where two sets are equal, one is written "100.0", so the text shows which was kept. 200 lb are
// about 90.7 kg and lose to 100 kg only once both are in one unit.
test.each<[string, SetPerformance[], string]>([
  ['the heavier of equal efforts, though its text sorts first', [set('95 5 8'), set('100 5 8')], '100'],
  ['the harder one of equal loads', [set('100 3 6'), set('100 5 8')], '100'],
  ['the first of equal sets', [set('100 5 8'), set('100.0 5 8')], '100'],
  ['pounds beside kilograms', [set('200 5 8', { units: 'lb' }), set('100 5 8')], '100'],
  // 14 reps at 60 point to 92, five easy ones at 90 to 81.
  ['many reps', [set('90 5 5'), set('60 14 10')], '60'],
])('the best set: %s', (_, sets, weight) => {
  expect(findBestSet(from(1, ...sets)).weight).toBe(weight)
})

const date = new Date(0)
/**
 * The accessory flag is taken from the lift, so a case sets it in one place.
 */
const build = (
  performance: ProgramDayLift['performance'],
  lift: Partial<ProgramDayLift> = {},
  blockType: WeekBlockCode = 'S41_1',
  isTechnique = false,
) =>
  buildExerciseResult({
    lift: { liftID: 0, exercise: {}, performance, ...lift },
    ...{ date, week: { blockType }, isAccessory: !!lift.isAccessory, isTechnique, isTimeBased: false },
  })

const sets = from(1, set('100 5 8'), set('105 5 9'), set('100.5 4 9'))
/**
 * The mean load of 101.83 is rounded to the nearest 0.25, the mean reps of 4.67 to 5 and the mean
 * effort of 8.67 to 9.
 */
const average = { amount: 101.75, reps: 5, intensity: 9 }
const isAccessory = true

// The same three sets give 105 as the best set, 100 as the top set and 101.75 as the average,
// depending on the lift and its week. A logged effort of "0" counts as an effort, while a missing
// one leaves the intensity undefined.
test.each<[string, ReturnType<typeof build>, Partial<ExerciseResult> | undefined]>([
  [
    'a main lift',
    build(sets),
    { type: 'straight', amount: '105', reps: '5', intensity: '9', intensityType: 'rpe' },
  ],
  ['technique work', build(sets, {}, 'S41_1', true), { type: 'technique' }],
  ['a top set', build(sets, { dropset: true }), { type: 'top', amount: '100', ERM: [120, 122.5] }],
  [
    'back-off sets without their top set',
    build(from(2, set('80 5 6'), set('85 5 7')), { dropset: true }),
    { type: 'straight', amount: '85', reps: '5', intensity: '7' },
  ],
  ['an accessory', build(sets, { isAccessory }), { type: 'accessory', intensityType: 'rir', ...average }],
  ['sets to failure', build(from(1, set('20 12 0')), { isAccessory }), { intensity: 0 }],
  ['sets without an effort', build(from(1, set('20 12')), { isAccessory }), { intensity: undefined }],
  ['a bridge week', build(sets, {}, 'B11_1'), { type: 'bridge', intensityType: 'rpe', ...average }],
  [
    'a first, partial week',
    build(sets, { isAccessory }, 'RH1_1'),
    { type: 'preparatory', intensityType: 'rir' },
  ],
  [
    'a carry',
    build(from(1, set('40')), { isAccessory, isCarrying: true, distance: 60 }),
    { type: 'carrying', amount: 40, intensityType: 'yards', intensity: 60 },
  ],
  ['a set of a superset', build(from(0, set('40 10 2')), { isAccessory }), { amount: 40, units: 'kg' }],
  ['no set at all', build({}), undefined],
])('the result of %s', (_, result, expected) => {
  if (expected) expect(result).toMatchObject({ ...expected, date })
  else expect(result).toBeUndefined()
})

test('a test of the ten-rep max', () => {
  const is10RMTest = true
  // Only the first set carries the mark of a test, and the third, under key 2, is the one that
  // gets evaluated.
  const test = (last: string) =>
    build(from(0, set('30 10 5', { is10RMTest }), set('35 10 4'), set(last)), { isAccessory })
  // Ten reps with one in reserve count as the ten-rep max itself, so the 42.5 is kept. Twelve reps
  // with two in reserve don't, and E10RM then equals the estimate of 40, a multiple of 5.
  expect(test('42.5 10 1')).toMatchObject({ type: 'RM10Test', amount: '42.5', ERM: 40, E10RM: 42.5 })
  expect(test('42.5 12 2')).toMatchObject({ ERM: 40, E10RM: 40 })
})

test('an exercise that was done twice keeps its better result', () => {
  const [heavy, light] = [build(sets)!, build(from(1, set('80 5 8')))!]
  const accessory = build(sets, { isAccessory })!
  // Both orders are tried, so the better result must win whichever place it is in.
  expect(findBetterResult(light, heavy)).toBe(heavy)
  expect(findBetterResult(heavy, light)).toBe(heavy)
  // An accessory's result has no max and counts as 0, so the lighter main lift wins although the
  // accessory's average load is higher.
  expect(findBetterResult(accessory, light)).toBe(light)
})
