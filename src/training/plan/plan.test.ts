/*
 * Checks the texts that the plan cards show: planned rows of both engines, set counts, logged
 * sets, totals and the name of a strategy. Planned sets go through `describe`, which runs them
 * through the same row functions as the cards and joins each row into one string. Logged sets are
 * built with `logged` and `lift`, whose last argument overrides the defaults.
 */
import { expect, test } from 'vitest'
import type { EngineLift, LiftKind } from '#/engine/older/liftKinds'
import { getSetRow } from '#/engine/older/setRow'
import type { SetValue } from '#/engine/older/setValue'
import { createSetValue } from '#/engine/testing'
import type { ExerciseSettings, SetPerformance } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import {
  calculateTotalSets,
  describeLoggedSet,
  formattedTotalTonnage,
  getHighestEstimatedMax,
} from './performanceTotals'
import { findMovementType } from '../dayCard/movementType'
import { getOrvaneRows, getPlannedCount, getPyrrelRows } from './plannedRows'

/**
 * With a max of 100 kg a percentage reads directly as a load: 0.9 gives 90 kg.
 */
const max = { amount: 100, units: 'kg', isEstimate: false, date: '2026-01-05' } as const
const withMax: ExerciseSettings = { units: 'kg', max }

/**
 * Sets are numbered from 1 unless they bring a number. Each row is built with the whole list at
 * hand, because the text of a drop depends on the set it drops from.
 */
function describe(
  sets: Partial<SetValue>[],
  { lift = {}, exercise = withMax, kind = 'regularMainLift' as LiftKind } = {},
) {
  const setValues = sets.map((set, index) => createSetValue({ set: index + 1, ...set }))
  const rows = setValues.map(set => ({
    set,
    ...getSetRow({ set, setValues, lift, exerciseDetails: exercise }),
  }))
  // A missing label or tag falls out of the joined text, which is why "5 reps per set" has no
  // number in front. The row's detail isn't part of the string.
  return getPyrrelRows({ lift, exerciseDetails: exercise, exerciseType: kind, rows }).map(
    ({ label, text, tag, isRepeat }) =>
      isRepeat ? 'repeat' : [label, text, tag && `[${tag}]`].filter(Boolean).join(' '),
  )
}

const topSet: Partial<SetValue> = { type: 'topSet', reps: [3], percentage: [0.9], intensity: [0.9] }
const dropSet: Partial<SetValue> = { type: 'dropSet', reps: [5], percentage: [0.9], intensity: [0.9] }
/**
 * Spread after topSet, this replaces its percentage and intensity but keeps type and reps. The row
 * then names an effort instead of a load, as in "x 3 @ RPE 8".
 */
const effort: Partial<SetValue> = { percentage: [-1], rpe: [8], intensity: [8] }
const accessory: EngineLift = { isAccessory: true }

// A drop after an effort is told by the max: 0.9 of 87 % is 78.3 %, shown as 78%. With equal reps
// it is told against the top set instead, as -10%. An effort given as a range is averaged, so 7
// and 8 read 7.5, while a range of reps stays "8-12".
test.each<[string, Partial<SetValue>[], Parameters<typeof describe>[1], string[]]>([
  ['straight sets', [{}, {}, { reps: [8] }], {}, ['1 80 kg x 5', 'repeat', '3 80 kg x 8']],
  ['a drop from a load', [topSet, dropSet], {}, ['1 90 kg x 3 [Top Set]', '2 ~82.5 kg x 5']],
  [
    'a drop from an effort',
    [{ ...topSet, ...effort }, dropSet],
    { exercise: { units: 'kg' } },
    // Three reps at RPE 8 are 87 % of the max.
    ['1 x 3 @ RPE 8 [Top Set]', '2 78% e1RM x 5'],
  ],
  [
    'a drop with the same reps',
    [
      { ...topSet, ...effort },
      { ...dropSet, reps: [3] },
    ],
    { exercise: { units: 'kg' } },
    ['1 x 3 @ RPE 8 [Top Set]', '2 -10% top set x 3'],
  ],
  [
    'a benchmark',
    [{ type: 'benchmarkSet', reps: [-1], intensity: [0.7] }, dropSet],
    {},
    ['1 70% e1RM x AMRAP [Benchmark Set]', '2 90% e1RM x 5'],
  ],
  ['an effort', [{ ...effort, intensity: [7, 8] }], {}, ['1 x 5 @ RPE 7.5']],
  [
    'an accessory',
    [{ reps: [8, 12], intensity: [2, 3], isPerSide: true }],
    { lift: accessory, kind: 'regularAccessory' },
    ['1 x 8-12 per side @ 2.5 RIR'],
  ],
  [
    'a bridge lift',
    [{ reps: [5], percentage: [0.7], intensity: [0.7] }, {}],
    { lift: { isBridge: true, totalReps: 25, restTime: 90 }, kind: 'bridgeMainLift' },
    ['70 kg x 25 total reps [Main Lift]', '5 reps per set', '90 seconds rest'],
  ],
])('planned: %s', (_, sets, plan, rows) => {
  expect(describe(sets, plan)).toEqual(rows)
})

test('the newer engine tells reps and effort', () => {
  // Reps of -1 read as AMRAP and bring the effort into the text. The third set equals the second
  // and becomes a repeat.
  const rows = getOrvaneRows(
    [
      { set: 1, type: 'topSet', data: { type: 'topSet', reps: [-1], rpe: [9] } },
      { set: 2, type: 'workSet', data: { type: 'workSet', reps: [8, 10], rpe: [8] } },
      { set: 3, type: 'workSet', data: { type: 'workSet', reps: [8, 10], rpe: [8] } },
    ],
    withMax,
  )
  expect(rows.map(({ text, isRepeat }) => (isRepeat ? 'repeat' : text))).toEqual([
    'AMRAP to RPE 9',
    '8-10 reps',
    'repeat',
  ])
})

test('a count is told with its range', () => {
  const count = (lift: EngineLift, setRange?: number[]) =>
    getPlannedCount(lift, [createSetValue({ setRange })])
  expect(count({})).toBe('1 set')
  // The upper end of the range is not included: 3 and 6 read "3 - 5".
  expect(count({ isBridge: true }, [3, 6])).toBe('3 - 5 set clusters')
})

/**
 * For an accessory the third value means reps left in reserve, not RPE.
 */
const logged = (weight: string, reps: string, rpe: string, more?: Partial<SetPerformance>) =>
  ({ weight, reps, rpe, units: 'kg', ...more }) satisfies SetPerformance

const lift = (
  performance: Record<string, SetPerformance>,
  more?: Partial<ProgramDayLift>,
): ProgramDayLift => ({
  liftID: 0,
  exercise: {},
  performance,
  ...more,
})

test('a day adds up what was logged, in one unit', () => {
  // The day mixes a single lift with a group to show that nested entries are added up too. The
  // bodyweight set counts as a set but adds no tonnage.
  const day = [
    lift({ 1: logged('100', '5', '8'), 2: logged('220', '5', '8', { units: 'lb' }) }),
    [lift({ 0: logged('', '12', '2', { usingBodyweight: true }) }, { isAccessory: true })],
  ]
  expect(calculateTotalSets(day)).toBe(3)
  // 100 kg x 5 is 500, and 220 lb converts to 100 kg for another 500. In pounds both sets give 220
  // x 5 = 1,100.
  expect(formattedTotalTonnage(day)).toBe('1,000 kg')
  expect(formattedTotalTonnage(day, 'lb')).toBe('2,200 lb')
  expect(formattedTotalTonnage([])).toBe('0 ')
  // The pound set is converted to the unit of the first set before the best is taken, so the
  // result is in kg.
  expect(getHighestEstimatedMax(day[0] as ProgramDayLift)).toBe(120)
})

test.each([
  [logged('100', '5', '8'), false, '100 kg x 5 @ RPE 8'],
  [logged('100', '5', '4'), false, '100 kg x 5 @ RPE 4'],
  [logged('20', '12', '6'), true, '20 kg x 12 @ 6 RIR'],
  [
    logged('', '8', '2', { usingBodyweight: true, bands: { red: 1, blue: 0, green: 2 } }),
    true,
    'BW + (1x red) + (2x green) x 8 @ 2 RIR',
  ],
])('a logged set reads as it was done', (set, isAccessory, text) => {
  // Bodyweight takes the place of the load, and a band with a count of 0 is left out.
  expect(describeLoggedSet(set, isAccessory)).toBe(text)
})

// The order of precedence matters here: type T alone means technique sets, but together with a
// dropset it reads as top set and back-off sets.
test.each<[string, Partial<ProgramDayLift>]>([
  ['Top Set / Back-off Sets', { dropset: true, exercise: { type: 'T' } }],
  ['Top Set / Back-off Sets', { benchmarkTopSetSettings: ['5@8'] }],
  ['Bridge Accessory Set', { isBridge: true, isAccessory: true }],
  ['Technique Sets', { exercise: { type: 'T' } }],
  ['Straight Sets', {}],
])('a lift is done as %s', (strategy, lift) => {
  expect(findMovementType({ liftID: 0, exercise: {}, ...lift })).toBe(strategy)
})
