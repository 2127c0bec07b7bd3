/*
 * Checks the path of a set from the form to the record, along with the rest timer and the max
 * estimates. Small builders make a logged set, a plan, the screen's parameters and a stored record
 * from short texts, so that a table row names only what differs from a plain set of 5 reps with
 * 100 kg at RPE 8. The expected numbers also pin the behaviour of the chart, rounding and
 * conversion that the functions rely on.
 */
import { expect, test } from 'vitest'
import type { ExerciseSettings, SetPerformance } from '#/model/exerciseTypes'
import type { PerformanceRouteParams } from '#/navigation/routes'
import { getAutoTimerSeconds } from './autoTimer'
import {
  calculateRpeFromPercentage,
  getEstimatedMax,
  getEstimatedTenRepMax,
  getTenRepMaxIncrease,
} from './maxEstimates'
import {
  comparePerformanceToPlan,
  findInputFault,
  prefillSet,
  setBodyweight,
  STEP_BOUNDS,
  stepSet,
  typeReps,
  type SetForm,
  type StepType,
} from './setForm'
import { createSetRecord, type SetInput } from './setRecord'

/**
 * Reads "weight reps rpe" split at single spaces, so a missing part leaves its place empty: "60
 * 8" has no reps.
 */
const logged = (text: string, fields?: Partial<SetPerformance>): SetPerformance => {
  const [weight = '', reps = '', rpe = ''] = text.split(' ')
  return { weight, reps, rpe, units: 'kg', ...fields }
}

const plan = (weight: number[], reps: number[], rpe: number[]) => ({
  weight,
  reps,
  rpe,
  units: 'kg' as const,
})

/**
 * The fields come last and replace whole values: a row that passes a lift or a plan must give all
 * of it that matters.
 */
const open = (fields: Partial<PerformanceRouteParams> = {}): PerformanceRouteParams => ({
  expectedPerformance: plan([100], [5], [8]),
  ...{ exerciseIndex: 0, setIndex: 1, currentWeek: 1, currentDay: 1 },
  exerciseType: 'regularMainLift',
  exerciseID: 'SQ0',
  lift: { liftID: 0, exercise: {} },
  weightIncrement: 2.5,
  ...fields,
})

/**
 * Meets the conditions under which prefillSet may copy the set before, load included, instead of
 * starting from the plan.
 */
const range = {
  expectedPerformance: plan([60], [8, 10], [8]),
  orvaneSetType: 'workSet',
  sameProtocolAsPreviousSet: true,
}

// In the range that was too hard, 8 reps at RPE 9.5 count as 6.5 at the planned 8, below the
// fewest 8. The load returns to the planned 60, but the effort of 9.5 stays. The 220 lb are about
// 99.8 kg, expected as 100 with steps of 2.5.
test.each<[string, Partial<PerformanceRouteParams>, string]>([
  ['the plan', {}, '100 5 8'],
  ['as many reps as possible', { expectedPerformance: plan([100], [-1], [10]) }, '100 12 10'],
  ['no load yet', { expectedPerformance: plan([], [5], [8]) }, ' 5 8'],
  ['the effort of the set before', { previousPerformance: logged('90 5 9') }, '100 5 9'],
  [
    'the load of the set before, in pounds',
    { expectedPerformance: plan([], [5], [8]), previousPerformance: logged('220 5 8', { units: 'lb' }) },
    '100 5 8',
  ],
  [
    'a set before that was another kind',
    { previousPerformance: logged('90 3 9'), ignorePreviousPerformance: true },
    '100 5 8',
  ],
  [
    'a range of reps after a set within it',
    { ...range, previousPerformance: logged('62.5 9 8') },
    '62.5 9 8',
  ],
  [
    'a range of reps after too hard a set',
    { ...range, previousPerformance: logged('62.5 8 9.5') },
    '60 8 9.5',
  ],
  [
    'a logged set, whatever came before',
    { ...range, previousPerformance: logged('62.5 9 8'), actualPerformance: logged('65 8 9') },
    '65 8 9',
  ],
  ['a benchmark set', { lift: { liftID: 0, exercise: {}, benchmarkTopSetSettings: ['5@8'] } }, ' 5 8'],
])('a set opens with %s', (_, params, expected) => {
  const { weight, reps, rpe, units } = prefillSet(open(params))
  expect([weight, reps, rpe].join(' ')).toBe(expected)
  expect(units).toBe('kg')
})

// Each point of RPE counts as one rep: 7 reps at RPE 7 could have been 8, which is within the
// range, while 8 at RPE 9 would have been 7. Without reps the sum is NaN, which fails every
// comparison and ends as unknown.
test.each([
  ['9 8', 'withinBounds'],
  ['7 7', 'withinBounds'],
  ['8 9', 'tooHard'],
  ['11 8', 'tooEasy'],
  [' 8', 'unknown'],
])('against 8 to 10 reps at RPE 8, "%s" is %s', (text, expected) => {
  expect(comparePerformanceToPlan(plan([], [8, 10], [8]), logged(`60 ${text}`))).toBe(expected)
})

// An empty RPE counts as 0, and one step to 0.5 is lifted to the minimum of 4. From 1200, above
// the buttons' limit of 1000, a step down gives 1197.5 rather than a jump to 1000.
test.each<[StepType, 'increase' | 'decrease', string, string]>([
  ['weight', 'increase', '62.5', '65'],
  ['weight', 'decrease', '1', '0'],
  ['weight', 'increase', '', '2.5'],
  ['weight', 'decrease', '0', '0'],
  ['weight', 'decrease', '1200', '1197.5'],
  ['reps', 'decrease', '1', '1'],
  ['seconds', 'increase', '100', '100'],
  ['rpe', 'increase', '9.5', '10'],
  ['rpe', 'increase', '', '4'],
  ['rir', 'decrease', '0', '0'],
])('%s: %s of "%s" gives "%s"', (type, change, before, after) => {
  // Seconds share the reps field, and reps in reserve share the RPE field.
  const field = type === 'weight' ? 'weight' : type === 'rpe' || type === 'rir' ? 'rpe' : 'reps'
  const form = { ...prefillSet(open()), [field]: before }
  expect(stepSet(form, { type, change, ...STEP_BOUNDS[type] }, 2.5)[field]).toBe(after)
})

test('only whole numbers are typed as reps, and only numbers are stored', () => {
  const typed = ['12', '7.', '7.5', 'x', '', '08']
  expect(typed.map(typeReps)).toEqual(['12', '7', '1', '1', '0', '8'])
  const check = (fields: Partial<SetForm>) =>
    findInputFault({ ...prefillSet(open()), ...fields }, { hasReps: true, canUseBodyweight: false })
  for (const weight of ['0', '62,5', '100.']) expect(check({ weight })).toBeUndefined()
  // "1e3" fails although Number would read it as 1000, and "1000,5" is a valid number but exceeds
  // the 1000 kg limit.
  for (const weight of ['', '.', 'abc', '-5', '1e3', '1000,5']) expect(check({ weight })).toMatch(/weight/)
  // Over the limit in kilograms, but within the 2000 for pounds.
  expect(check({ weight: '1200', units: 'lb' })).toBeUndefined()
  expect(check({ reps: '' })).toMatch(/^Enter the reps/)
  expect(check({ reps: '0' })).toBeUndefined()
  expect(check(setBodyweight(prefillSet(open()), true))).toBeUndefined()
  expect(setBodyweight(prefillSet(open()), true).weight).toBe('0')
})

const rm10: ExerciseSettings['rm10'] = { amount: 50, units: 'kg', isEstimate: true, date: new Date(0) }

const record = (
  text: string,
  params: Partial<PerformanceRouteParams> = {},
  input: Partial<SetInput> = {},
) => {
  // The form starts as the prefilled one, so a text that equals the logged set can come out as
  // unchanged.
  const all = open(params)
  const [weight = '', reps = '', rpe = ''] = text.split(' ')
  const form = { ...prefillSet(all), weight, reps, rpe }
  const day = { blockType: 'S41_1' as const }
  return createSetRecord({
    ...{ form, params: all, day, exercise: { rm10 }, maxUpdate: false, max10: 0, max10Update: 0 },
    ...input,
  })
}

const single = { expectedPerformance: plan([100], [1], [9]) }
const peaking = { blockType: 'P41_1' as const }
/**
 * One rep at 80% is expected at RPE 2, below 4, so the max comes from the percentage: 80 / 0.8 =
 * 100.
 */
const byPercentage = { isUsingPercentageOverride: true, currentSetPercentage: 0.8 }
/**
 * Test sets count from 0, so index 2 is the third and last.
 */
const tenRepMaxTest = { is10RMTest: true, setIndex: 2 }

test.each<[string, ReturnType<typeof record>, object]>([
  ['plain', record('62,5 5 8'), { performance: { weight: '62.5', percentageBased: false, bands: false } }],
  ['unchanged', record('100 5 8', { actualPerformance: logged('100 5 8') }), {}],
  ['plain', record('100 6 8', { actualPerformance: logged('100 5 8') }), { performance: { reps: '6' } }],
  ['newMax', record('100 1 9', single, { maxUpdate: true }), { performance: logged('100 1 9') }],
  ['peakingSingle', record('100 1 9', single, { day: peaking }), { estimate: { type: 'peakSingle' } }],
  ['plain', record('100 1 9', single, { day: { ...peaking, isTaper: true } }), {}],
  [
    'tenRepMaxTest',
    record('50 10 2', tenRepMaxTest, { max10: 50 }),
    { max: { max: 50, type: '10RM' }, estimate: { rm10: 50, type: '10RMTest', estimatedMax: 67.5 } },
  ],
  [
    'tenRepMaxIncrease',
    record('50 17 1', {}, { max10Update: 2.5 }),
    { performance: { maxUpdate: { exerciseID: 'SQ0', max: 52.5, units: 'kg' } } },
  ],
  [
    'subFourRpe',
    record('80 1 6', byPercentage),
    { performance: { calculatedRpe: 2, subFourRpe: true }, estimate: { estimatedMax: 100 } },
  ],
  ['plain', record('80 1 6', { isUsingPercentageOverride: true }), { performance: { calculatedRpe: null } }],
  [
    'plain',
    record('95 1 9', { ...byPercentage, currentSetPercentage: 0.95 }),
    { performance: { calculatedRpe: 9, subFourRpe: false, originalRpe: '9', percentageBased: true } },
  ],
])('a set is stored as %s', (kind, result, expected) => {
  // Only the listed fields are compared; an empty object checks the kind alone.
  expect(result).toMatchObject({ kind, ...expected })
})

test.each([
  ['tenRepMaxIncrease', 2.5, 52.5],
  ['plain', 0, undefined],
])('a logged increase is stored anew: %s with %f', (kind, max10Update, max) => {
  // The new max is built on the exercise's 50, not on the logged 55: 50 + 2.5 = 52.5. With an
  // increase of 0, the logged one still keeps the set from counting as unchanged, and its max is
  // cleared.
  const maxUpdate = { exerciseID: 'SQ0', max: 55, units: 'kg', type: '10RM' } as const
  const actualPerformance = { ...logged('50 17 1'), maxUpdate: { ...logged('50 17 1'), ...maxUpdate } }
  const result = record('50 17 1', { actualPerformance }, { max10Update })
  expect([result.kind, result.performance.maxUpdate?.max]).toEqual([kind, max])
})

test('a test that tells no ten-rep max leaves the known one alone', () => {
  // Here max10 is 0 and there are neither bands nor bodyweight, so no max is written.
  expect(record('50 20 2', tenRepMaxTest).max).toBeUndefined()
})

test.each<[string, boolean, number | undefined, number | null]>([
  ['6.5', false, undefined, 120],
  ['7.5', false, undefined, 150],
  ['8.5', false, undefined, 180],
  ['9', false, undefined, 240],
  ['', false, undefined, 240],
  ['5', true, undefined, 120],
  ['3', true, undefined, 150],
  ['2', true, undefined, 180],
  ['0', true, undefined, 240],
  ['9', false, 90, 90],
])('rest after an effort of "%s" (accessory: %s, prescribed: %s)', (rpe, isAccessory, restTime, seconds) => {
  // Minutes by effort: 2.5 gives 150 seconds. An empty effort parses to NaN and lands in the
  // hardest band, 240 seconds.
  const autoTimer = { 6: 2, 7: 2.5, 8: 3, 9: 4 }
  expect(getAutoTimerSeconds({ rpe, isAccessory, restTime, autoTimer })).toBe(seconds)
  expect(getAutoTimerSeconds({ rpe, isAccessory, autoTimer: { 6: 0, 7: 0, 8: 0, 9: 0 } })).toBeNull()
})

test('the maxes that a set points to', () => {
  expect(getEstimatedMax(logged('100 5 8'))).toEqual([120, 122.5])
  // More than 12 reps tell no max.
  expect(getEstimatedMax(logged('100 13 8'))).toEqual([0, 0])
  expect(getEstimatedTenRepMax(logged('40 12 2'), 2.5)).toBe(40)
  expect(getEstimatedTenRepMax(logged('50 10 2'), 2.5)).toBe(50)
  // Five reps in reserve are too many for an estimate.
  expect(getEstimatedTenRepMax(logged('50 10 5'), 2.5)).toBe(0)
  expect([calculateRpeFromPercentage(1, 0.8), calculateRpeFromPercentage(-1, 0.8)]).toEqual([2, null])
})

// In the first row the average of 16.33 rounds up to 17, which reaches the 16 for that block, and
// 40 kg is above the working weight of 50 * 0.7 = 35. In the S block it is 50 * 0.8 = 40, which 40
// kg just meets. The W block has no rep limit listed, so it gives 0.
test.each([
  ['H41_1', '16 16 17', '40', 2.5],
  ['H41_1', '15 15 15', '40', 0],
  ['H41_1', '16 16 17', '30', 0],
  ['S41_3', '8 8 8', '40', 2.5],
  ['W41_1', '20 20 20', '40', 0],
])(
  'in %s, sets of %s reps with %s kg raise a ten-rep max of 50 kg by %f',
  (blockType, reps, weight, increase) => {
    const [first, second, third] = reps.split(' ').map(count => logged(`${weight} ${count} 1`))
    // The stored entry 3 is the set being logged, so it must be left out; counting its 1 rep would
    // drag the average down.
    const input = { set: third!, setIndex: 3, performance: { 1: first!, 2: second!, 3: logged('1 1 1') } }
    expect(getTenRepMaxIncrease({ ...input, exercise: { rm10 }, blockType, weightIncrement: 2.5 })).toBe(
      increase,
    )
  },
)
