/*
 * Runs the older engine on a squat with round numbers, a 200 kg max and five reps at 0.8 of it, so
 * that expected loads can be worked out by hand. The first tests go the whole way from a day's
 * document through assembleDay and getDaySetValues to the row texts. The later ones call
 * getSetValues directly and look at the number of sets, the prescription and intensityAdj, the
 * fraction of the max that readiness and logged sets add. Logged sets are the main input: what set
 * 1 shows is seen in set 2, which is why many tests read index 1.
 */
import { expect, test } from 'vitest'
import type { BenchmarkPair, ExerciseSettings, SetPerformance, WeightUnit } from '#/model/exerciseTypes'
import type { ProgramDay, ProgramDayLift } from '#/model/types'
import { assembleDay } from '../dayEntries'
import type { EngineLift } from './liftKinds'
import { getDaySetValues } from './liftSettings'
import { getSetValues, type SetValuesInput } from './olderSets'
import { getSetRow } from './setRow'

/**
 * Takes the sets first and the unit second, so that one log can be read in kilograms or pounds.
 * Keys start at 1, since the engine looks a set up under index + 1.
 */
const log =
  (...sets: [weight: string, reps: string, rpe: string][]) =>
  (units: WeightUnit) =>
    Object.fromEntries(
      sets.map(([weight, reps, rpe], index): [number, SetPerformance] => [
        index + 1,
        { weight, reps, rpe, units },
      ]),
    )

const squat: ExerciseSettings = {
  exerciseShortcode: 'SQ0',
  repType: 'MR',
  units: 'kg',
  max: { amount: 200, units: 'kg', isEstimate: false, date: '2026-01-05' },
}

/**
 * One top set and three drop sets at neutral readiness. The MR plan puts the top set at 0.8 × 200
 * = 160 kg. A dropRepAdj of 0 is falsy, so the drop sets keep the reps of the volume.
 */
const squatLift: ProgramDayLift = {
  liftID: 0,
  movement: 'squat',
  exercise: { movement: 'SQ', type: 'A', category: 'SQ_1_A_H1', exerciseShortcode: 'SQ0' },
  sets: 4,
  dropset: true,
  dropPercentage: [0.9],
  dropRepAdj: [0],
  shifter: 'FALSE',
  volume: {
    MR: { reps: [5], percentage: [0.8], rpe: [7] },
    MR_HIGH_INTENSITY: { reps: [3], percentage: [0.86], rpe: [8] },
  },
}

/** From the day's document to the texts of the squat's rows. */
function readRows(
  units: WeightUnit,
  readiness: number,
  benchmark: BenchmarkPair | null,
  performance: Record<string, SetPerformance>,
): string[] {
  // Only the first readiness slot varies, because findReadiness maps the movement code SQ to index
  // 0. The block code must not be that of a deload week, or readiness would be ignored.
  const day: ProgramDay = {
    week: 2,
    day: 1,
    cycleID: 0,
    blockType: 'H42_1',
    status: 'active',
    readiness: [readiness, 0, 0, 0],
    mainLifts: [{ ...squatLift, performance }],
  }
  // Only the exercise's unit changes here; the max stays in kilograms, so the pound cases also go
  // through the conversion.
  const exerciseDetails = { ...squat, units, benchmark: { hypertrophy: benchmark } }
  const week = { blockType: day.blockType, trainingDayStatus: [] }
  const { allLiftingData } = assembleDay({
    day,
    week,
    programIndex: 0,
    slotPreferences: {},
    exercises: { SQ0: exerciseDetails },
  })
  const lift = allLiftingData[0] as EngineLift
  // The squat's own intensity of 2 beats the general 0 and selects the high intensity plan of
  // three reps at 0.86. With readiness 3 that makes 0.86 + 0.01 = 0.87 of 200 kg, 174 kg, which
  // the row shows as 175.
  const { sets } = getDaySetValues({
    lift,
    exerciseDetails,
    day,
    week,
    userProgramData: { programIndex: 0, intensity: 0, intensitySquat: 2 },
  })
  return sets.map(set => getSetRow({ set, setValues: sets, lift, exerciseDetails }).text)
}

test('a top set and its drop sets, from the day to the bar', () => {
  // Rather strong today: one percent more than planned.
  expect(readRows('kg', 3, null, {})).toEqual(['175kg', ' - ', ' - ', ' - '])
  const logged = log(['175', '3', '6'], ['160', '3', '9'])
  // An easy top set adds nothing at this intensity, a hard drop set takes two percent from those behind it.
  expect(readRows('kg', 3, null, logged('kg'))).toEqual(['175kg', '160kg', '157.5kg', '157.5kg'])
  expect(readRows('lb', 3, null, log(['385', '3', '10'])('lb'))).toEqual(['385lb', '345lb', '345lb', '345lb'])
})

// Readiness 4 turns four planned sets into five, hence five rows in the first two cases and three
// when the AMRAP set costs two.
test('benchmark sets lead, and the sets behind them follow what they showed', () => {
  const pair = { first: '5@8', second: null }
  const logged = (weight: string) => log([weight, '5', '8'], ['150', '3', '9'], ['145', '3', '10'])
  // Strong enough for a fifth set; 160 kg for five at RPE 8 point to a max of 192.3 kg.
  expect(readRows('kg', 4, pair, logged('160')('kg'))).toEqual(['8 RPE', '150kg', '145kg', '135kg', '135kg'])
  expect(readRows('lb', 4, pair, logged('355')('lb'))).toEqual(['8 RPE', '335lb', '325lb', '300lb', '300lb'])
  // A set of as many reps as possible costs so much that two drop sets are left out.
  expect(readRows('kg', 4, { first: '5@8', second: 'AMRAP' }, log(['160', '5', '8'])('kg'))).toEqual([
    '8 RPE',
    '135kg',
    '150kg',
  ])
})

/**
 * Without dropset each set is of the kind straightSets, so all of them share one prescription and
 * differ only in what the log carries over.
 */
const straight: EngineLift = { ...squatLift, dropset: false }

/**
 * Skips the lookup of readiness and volume key: both are given directly, neutral and MR unless a
 * test overrides them.
 */
const prescribe = (lift: SetValuesInput['lift'], more: Partial<SetValuesInput> = {}) =>
  getSetValues({ lift, exerciseDetails: squat, readiness: 2, blockType: 'H41_1', repType: 'MR', ...more })

const fiveLogged = log(['160', '5', '7'], ['160', '5', '7'], ['160', '5', '7'])('kg')

// The columns are name, lift, overrides, expected count and expected range. Readiness 0 takes one
// set (4 to 3) but not the last one, and readiness 5 halves (4 to 2). Deload weeks and
// rehabilitation ignore readiness. In a group the last lift that states its sets decides, so the
// empty third one is passed over and 4 counts. A set logged under 5 raises a plan of two sets to
// five.
test.each<[string, SetValuesInput['lift'], Partial<SetValuesInput>, number, number[]?]>([
  ['weak', straight, { readiness: 0 }, 3],
  ['weak on the day of a single set', { ...straight, sets: 1 }, { readiness: 0 }, 1],
  ['strong', straight, { readiness: 4 }, 5],
  ['due for a deload', straight, { readiness: 5 }, 2],
  ['due for a deload, a set removed', { ...straight, sets: 5 }, { readiness: 5, userRemovedSets: -1 }, 2],
  ['due for a deload, a set added', straight, { readiness: 5, userAddedSets: 1 }, 3],
  ['weak in a deload week', straight, { readiness: 0, blockType: 'H44_1' }, 4],
  ['sets added', straight, { userAddedSets: 2, userRemovedSets: -1 }, 5],
  ['more sets than anybody does', { ...straight, sets: 1e9 }, {}, 100],
  ['all sets removed', straight, { readiness: 0, userRemovedSets: -4 }, 0],
  [
    'a gap in the log',
    { ...straight, sets: 2, performance: { 1: fiveLogged[1]!, 5: fiveLogged[2]! } },
    {},
    5,
  ],
  ['accessories done together', [{ sets: 3 }, { sets: 4 }, {}], {}, 4],
  ['a bridge lift', { isBridge: true, totalReps: 30, repsPerSet: [5, 6] }, { readiness: 5 }, 5, [5, 7]],
  [
    'a bridge accessory',
    { isBridge: true, isAccessory: true, repsPerSet: [8, 12], volume: { MR: [30, 40] } },
    {},
    3,
    [3, 5],
  ],
  [
    'core work in a bridge',
    { isBridge: true, isAccessory: true, sets: [2, 4], exercise: { category: 'AB' } },
    {},
    2,
    [2, 4],
  ],
  ['taper work', { isTaper: true, topSets: [1], dropSetAmt: [3, 4] }, {}, 1, [1, 4]],
  [
    'taper work with drop sets',
    { isTaper: true, topSets: [1], dropSetAmt: [3, 4], dropPercentage: 0.8 },
    {},
    4,
    [1, 4],
  ],
  ['rehabilitation', { isRehab: true, SRI: [3, 8, 0.5] }, { readiness: 0 }, 3, [3]],
  ['nothing planned', {}, { readiness: 0 }, 0],
])('sets of a lift: %s', (_, lift, more, count, setRange) => {
  const result = prescribe(lift, more)
  expect(result.count).toBe(count)
  expect(result.sets).toHaveLength(count)
  // Rows without a fifth value expect no range, and the optional chaining lets the cases with zero
  // sets pass the same check.
  expect(result.sets[0]?.setRange).toEqual(setRange)
})

test("readiness moves the first set's load, not what the day adds to it", () => {
  // Collecting the values in a Set shows that all sets of a day share one offset. The reported
  // adjustment stays 0 because the engine subtracts the readiness offset from it.
  const adjustments = [0, 1, 2, 3, 4, 5].map(readiness => {
    const { sets, adjustment } = prescribe(straight, { readiness })
    expect(adjustment).toBe(0)
    return new Set(sets.map(set => set.intensityAdj))
  })
  expect(adjustments).toEqual([-0.06, -0.03, 0, 0.01, 0.02, -0.08].map(offset => new Set([offset])))
})

const adjustmentsOf = (lift: EngineLift, more: Partial<SetValuesInput> = {}) =>
  prescribe(lift, more).sets.map(set => set.intensityAdj)

test('hard sets lighten the next ones until the day is over', () => {
  // Five reps at RPE 10 where RPE 7 was planned cost 0.06 each time. The fourth set would be
  // lighter still, and as only three sets are logged, the list may end there. The count still
  // tells the four planned sets.
  const performance = log(['160', '5', '10'], ['150', '5', '10'], ['137.5', '5', '10'])('kg')
  const { sets, count, adjustment } = prescribe({ ...straight, performance })
  expect(sets.map(set => set.intensityAdj)).toEqual([0, -0.06, -0.12])
  expect([count, adjustment]).toEqual([4, -0.12])

  // In a deload week each set stores an adjustment of 0, so even three sets at RPE 10 neither
  // lighten the next ones nor end the day.
  const asShown = log(['160', '5', '10'], ['160', '5', '10'], ['160', '5', '10'])('kg')
  expect(adjustmentsOf({ ...straight, performance: asShown }, { blockType: 'H44_1' })).toEqual([0, 0, 0, 0])
  // Slot type T carries nothing over: the sets keep the -0.03 of readiness 1 despite the hard log.
  const technique = { ...straight, performance, exercise: { ...straight.exercise, type: 'T' as const } }
  expect(adjustmentsOf(technique, { readiness: 1 })).toEqual([-0.03, -0.03, -0.03, -0.03])
})

// The effort is as planned, so only the weight counts, as a ratio to the planned 160 kg. 176 / 160
// gives +0.1. 192 / 160 would give +0.2 but stops at 0.12, and 136 / 160 would give -0.15 but
// stops at -0.1. The comma in 176,0 must be read as a decimal sign.
test.each([
  ['as planned', '160', 0],
  ['ten percent heavier', '176,0', 0.1],
  ['far heavier', '192', 0.12],
  ['far lighter', '136', -0.1],
  ['without a weight', '', 0],
])('a set lifted %s', (_, weight, step) => {
  expect(adjustmentsOf({ ...straight, performance: log([weight, '5', '7'])('kg') })[1]).toBeCloseTo(step, 6)
})

test('of a set from before a swap only the effort counts', () => {
  const adjustmentAfter = (rpe: string) => {
    // The set's shortcode SQ5 differs from the exercise's SQ0. Were its 300 kg compared with the
    // planned 160, the next set would go up; instead only RPE 7 or 10 has a say.
    const set = { weight: '300', reps: '5', rpe, units: 'kg', exerciseShortcode: 'SQ5' } as const
    return adjustmentsOf({ ...straight, performance: { 1: set } })[1]
  }
  expect([adjustmentAfter('7'), adjustmentAfter('10')]).toEqual([0, -0.06])
})

test('whoever lifts what the rows say keeps their loads, whatever units and bases they come from', () => {
  // 0.8 × 400 lb is 320 lb, about 145 kg, so the logged 145 kg is the plan met on kilogram plates
  // and must not count as a deviation.
  const inPounds: ExerciseSettings = { ...squat, max: { ...squat.max!, amount: 400, units: 'lb' } }
  const performance = log(['145', '5', '7'], ['145', '5', '7'])('kg')
  expect(adjustmentsOf({ ...straight, performance }, { exerciseDetails: inPounds })).toEqual([0, 0, 0, 0])

  // 325 lb in a gym with plates in kilograms.
  const poundsOnly: ExerciseSettings = { ...inPounds, units: 'lb', max: { ...inPounds.max!, amount: 405 } }
  const onOtherPlates = log(['147.5', '5', '7'], ['147.5', '5', '7'], ['147.5', '5', '7'])('kg')
  expect(adjustmentsOf({ ...straight, performance: onOtherPlates }, { exerciseDetails: poundsOnly })).toEqual(
    [0, 0, 0, 0],
  )

  // A shifter of 100 becomes the base of the drop sets: 0.9 × 100 = 90 kg is as planned. Measured
  // against the top set, 90 kg would look far too light.
  const fromLastWeek = log(['160', '5', '7'], ['90', '5', '7'], ['90', '5', '7'])('kg')
  expect(adjustmentsOf({ ...squatLift, performance: fromLastWeek }, { shifter: 100 })).toEqual([0, 0, 0, 0])
})

test('a top set with other reps than planned is judged by the max that it shows', () => {
  // Index 1 is the first drop set, the first one that the top set can move. In the first case
  // eight reps with three left and five with six left both make eleven, which is why RPE 7 is read
  // as RPE 4.
  const afterTopSet = (reps: string, rpe: string, exerciseDetails = squat) => {
    const performance = log(['160', reps, rpe])('kg')
    return adjustmentsOf({ ...squatLift, performance }, { exerciseDetails })[1]
  }
  // Five reps were planned. Eight at RPE 7 are like five at RPE 4: light work.
  expect(afterTopSet('8', '7')).toBe(0.04)
  // Two reps with nothing left: 97 % where five reps allow 87 %.
  expect(afterTopSet('1', '9.5')).toBeCloseTo(0.8695 - 0.97 - 0.02, 6)
  // Without a max the logged RPE is held against the planned one.
  const { max, ...withoutMax } = squat
  expect(max).toBeDefined()
  // RPE 7 is planned, so 7 changes nothing. Easier sets add 0.01 however easy they were, while
  // harder ones take more the further they go.
  expect([5, 6, 7, 8, 10].map(rpe => afterTopSet('5', String(rpe), withoutMax))).toEqual([
    0.01, 0.01, 0, -0.02, -0.06,
  ])
})

test.each([
  // Between the table's rows the effort counts against the plan.
  [0.8915, '10', -0.04],
  [0.8915, '8', 0],
  [0.8915, '7', 0.01],
  [0.9165, '10', -0.04],
])('a top set planned at %d of the max and done at RPE %s moves the drop sets', (fraction, rpe, step) => {
  // Two reps are both planned and done, which leaves the effort to decide: two points above the
  // planned RPE 8 take 0.04, one point below adds 0.01.
  const volume = { MR: { reps: [2], percentage: [fraction], rpe: [8] } }
  const performance = log(['180', '2', rpe])('kg')
  expect(adjustmentsOf({ ...squatLift, volume, performance })[1]).toBe(step)
})

test.each([
  ['straight sets', { dropset: false }],
  ['sets behind a benchmark', { sets: 5, benchmarkTopSetSettings: ['5@8'] }],
] satisfies [string, EngineLift][])('a correction hides no later set that is logged: %s', (_, kind) => {
  // Three sets at RPE 10 would end the list after the third, but the fourth is logged and has to
  // stay. Behind the benchmark the running sum is -0.06 at set 3 and -0.12 at set 4, past the
  // limit of -0.1, so there too only the log keeps set 4.
  const performance = log(
    ['160', '5', '10'],
    ['150', '5', '10'],
    ['137.5', '5', '10'],
    ['137.5', '5', '8'],
  )('kg')
  expect(prescribe({ ...squatLift, ...kind, performance }).sets).toHaveLength(4)
})

test('the plan of a benchmark lift doesn’t grow with the log, and what is logged stays in view', () => {
  const set = { weight: '140', reps: '3', rpe: '8', units: 'kg' } as const
  const performance = { 1: set, 2: set, 3: set, 4: set, 5: set }
  const lift: EngineLift = { ...squatLift, sets: 3, benchmarkTopSetSettings: ['5@8'], performance }
  // The set loop stops at the count of 3, so rows 4 and 5 come from the benchmark step that
  // follows it. For a lift without benchmarks the count itself would grow with the log.
  const { count, sets } = prescribe(lift)
  expect(count).toBe(3)
  expect(sets.map(each => [each.set, each.performance])).toEqual([1, 2, 3, 4, 5].map(number => [number, set]))
})

test('a benchmark set that was done as asked takes nothing from the day', () => {
  // The measure is the benchmark's own single at RPE 8, not the five reps at RPE 7 of the volume.
  const lift: EngineLift = { ...squatLift, sets: 2, benchmarkTopSetSettings: ['1@8'] }
  expect(prescribe({ ...lift, performance: log(['180', '1', '8'])('kg') }).adjustment).toBe(0)
  expect(prescribe({ ...lift, performance: log(['180', '1', '10'])('kg') }).adjustment).toBe(-0.06)
})

test('rehabilitation loads are fractions of the competition lift, in the unit of the exercise', () => {
  // SRI holds sets, reps and the fraction of the max, in this order. The max is looked up under
  // the movement code followed by 0, here SQ0, and not under the shortcode of the exercise that is
  // done.
  const lift: EngineLift = {
    isRehab: true,
    movement: 'SQ',
    SRI: [3, 8, 0.5],
    exercise: { exerciseShortcode: 'SQ42' },
  }
  const boxSquat = (units: WeightUnit) => ({ exerciseShortcode: 'DL134', units })
  const first = (units: WeightUnit, exercises?: SetValuesInput['exercises']) =>
    prescribe(lift, { exerciseDetails: boxSquat(units), exercises }).sets[0]!
  // Half of 200 kg is 100 kg. In pounds the expected value is 225, although 100 kg is about 220
  // lb, so the conversion is more than rounding to the nearest five. Without the competition lift
  // there is no load at all, and the list is empty.
  expect(first('kg', { SQ0: squat })).toMatchObject({ reps: [8], rpe: [6], intensity: [100] })
  expect(first('lb', { SQ0: squat }).intensity).toEqual([225])
  expect(first('kg').intensity).toEqual([])
})

const accessory = (category: string, more: EngineLift = {}): EngineLift => ({
  isAccessory: true,
  sets: 1,
  intensity: [1, 2],
  exercise: { category },
  volume: { MR: [8, 12], TUT: [30, 45] },
  ...more,
})

test.each<[EngineLift, number, string, number[], number[]]>([
  [accessory('TR'), 0, 'H41_1', [8, 12], [1, 2]],
  [accessory('TR'), 1, 'P44_1', [8, 12], [1, 2]],
  [accessory('AB'), 0, 'H41_1', [30, 45], [2, 3]],
  [accessory('AB'), 1, 'H41_1', [30, 45], [1, 2]],
  [accessory('JP', { reps: 5, intensity: 0.3 }), 0, 'B81_1', [5], [0.3]],
  [accessory('CE', { distance: 40 }), 0, 'B81_1', [40], [40]],
  [accessory('TR', { isTaper: true, topReps: 10 }), 0, 'P44_1', [10], [4]],
])('accessory %j in program %i, week %s', (lift, programIndex, blockType, reps, intensity) => {
  // The TUT style matters to core work only: AB rows take the seconds 30 to 45, while TR rows keep
  // their 8 to 12 reps.
  const exerciseDetails: ExerciseSettings = { repType: 'MR', style: 'TUT' }
  expect(prescribe(lift, { exerciseDetails, programIndex, blockType }).sets[0]).toMatchObject({
    reps,
    intensity,
  })
})

test('a top set takes the day’s readiness, and its drop sets are lighter and easier', () => {
  // Readiness 4 makes five sets of four, one on top and four behind it. Its 0.02 stays in
  // intensityAdj and is not mixed into the planned 0.8.
  const [top, ...dropSets] = prescribe(squatLift, { readiness: 4 }).sets
  expect(top).toMatchObject({ type: 'topSet', intensity: [0.8], rpe: [7], intensityAdj: 0.02 })
  expect(dropSets).toHaveLength(4)
  for (const set of dropSets)
    expect(set).toMatchObject({ type: 'dropSet', percentage: [0.9], intensity: [0.9], rpe: [6] })
})

test('taper work has loads of its own', () => {
  const lift: EngineLift = {
    isTaper: true,
    dropset: true,
    topSets: 1,
    topReps: 1,
    topPercentage: 0.9,
    dropSetAmt: [2],
    dropPercentage: 0.8,
    dropRepAdj: 3,
    dropRPE: 6,
  }
  // Two sets are demanded, since toMatchObject compares array lengths too: a dropSetAmt of 2
  // includes the top set. The top set's RPE 8 is fixed, whereas the drop set brings its own.
  expect(prescribe(lift).sets).toMatchObject([
    { type: 'topSet', reps: [1], intensity: [0.9], rpe: [8] },
    { type: 'dropSet', reps: [3], intensity: [0.8], rpe: [6] },
  ])
})
