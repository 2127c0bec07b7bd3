/*
 * Runs whole training days through createDay and prescribeDay and compares the rows with loads
 * worked out by hand. Each case changes one influence on the load: units, week, logged sets,
 * recent records, readiness or slot preferences. The helpers build the documents, turn logged sets
 * into performance entries and flatten each row to one string, so an assertion reads like a line
 * of the program. The maxes in inKilograms serve as the default lifter.
 */
import { expect, test } from 'vitest'
import type { ExerciseSettings, SetPerformance, WeightUnit } from '#/model/exerciseTypes'
import type { OrvaneSetType } from '#/model/slotTypes'
import type { OrvaneSetRow } from './newer/orvaneRow'
import { createDay, createExercise, prescribeDay, type LifterData } from './testing'

// Expected loads are worked out by hand from the chart: 3 reps at RPE 7 are 85% of the max, 5 at RPE 7 are 81.55%.

const squat = { movement: 'SQ', type: '1', exerciseShortcode: 'SQ0', sets: 4 } as const
const bench = { movement: 'BN', type: '2', exerciseShortcode: 'BN0', sets: 2 } as const
const row = { movement: 'UB', type: '11', exerciseShortcode: 'LT18', sets: 1 } as const

/**
 * Squat and bench get a max in the given units, and SQ3 gets nine tenths of the squat max. LT18
 * has none, which is the case where a row shows effort but no load.
 */
function createExercises(
  units: WeightUnit,
  squatMax: number,
  benchMax: number,
): Record<string, ExerciseSettings> {
  return {
    SQ0: createExercise('SQ0', { amount: squatMax, units }),
    SQ3: createExercise('SQ3', { amount: squatMax * 0.9, units }),
    BN0: createExercise('BN0', { amount: benchMax, units }),
    LT18: createExercise('LT18', null, units),
  }
}
const inKilograms = createExercises('kg', 200, 140)

/**
 * A row becomes "reps | effort | range | load". A missing range leaves its place empty, so the
 * number of separators stays the same and a lost range shows up as a difference.
 */
const show = ({ expectedPerformance, rpe, range }: OrvaneSetRow) =>
  [expectedPerformance.reps.join('-'), rpe, range ?? '', expectedPerformance.weight.join()].join(' | ')

const prescribe = (day: ReturnType<typeof createDay>, lifter: LifterData = { exercises: inKilograms }) =>
  prescribeDay(day, lifter).map(rows => rows.map(show))

const log = (
  orvaneSetType: OrvaneSetType,
  weight: string,
  reps: string,
  rpe: string,
  units: WeightUnit = 'kg',
): SetPerformance => ({ orvaneSetType, weight, reps, rpe, units })

test('a strength day from its document to the loads on the bar', () => {
  // The top set is 200 × 85% = 170. The work sets are 200 × 81.55% = 163.1, which lands on 162.5
  // because loads in kilograms move in steps of 2.5.
  const day = createDay('S42_1', [squat, bench, row])
  expect(prescribe(day)).toEqual([
    [
      '3 | RPE 7 | ~165-175 kg | 170',
      '5 | RPE 7 | ~160-167.5 kg | 162.5',
      '5 | RPE 7 | ~160-167.5 kg | 162.5',
      '5 | RPE 7 | ~160-167.5 kg | 162.5',
    ],
    ['5 | RPE 8 | ~112.5-120 kg | 117.5', '5 | RPE 8 | ~112.5-120 kg | 117.5'],
    // Without a max there is only the effort.
    ['6-10 | RPE 8 |  | '],
  ])
  // In pounds the steps are 5: 440 × 85% = 374 becomes 375, and 440 × 81.55% = 358.8 becomes 360.
  const [squatInPounds, benchInPounds] = prescribe(day, { exercises: createExercises('lb', 440, 310) })
  expect(squatInPounds?.slice(0, 2)).toEqual([
    '3 | RPE 7 | ~365-385 lb | 375',
    '5 | RPE 7 | ~350-370 lb | 360',
  ])
  expect(benchInPounds?.[0]).toBe('5 | RPE 8 | ~250-265 lb | 260')
})

test('the top set grows heavier through the block, the work sets settle', () => {
  // Two sets are enough to see one top set and one work set per week. The index picks the squat,
  // the only lift of the day.
  const weeks = (['S41_1', 'S42_1', 'S43_1', 'S44_1'] as const).map(
    week => prescribe(createDay(week, [{ ...squat, sets: 2 }]))[0],
  )
  expect(weeks).toEqual([
    ['3 | RPE 6 | ~162.5-170 kg | 167.5', '5 | RPE 6 | ~155-165 kg | 160'],
    ['3 | RPE 7 | ~165-175 kg | 170', '5 | RPE 7 | ~160-167.5 kg | 162.5'],
    ['3 | RPE 8 | ~170-177.5 kg | 175', '5 | RPE 7 | ~160-167.5 kg | 162.5'],
    ['3 | RPE 9 | ~175-182.5 kg | 177.5', '5 | RPE 7 | ~160-167.5 kg | 162.5'],
  ])
})

test.each([
  ['in kilograms', log('workSet', '162,5', '5', '9')],
  ['in pounds', log('workSet', '358', '5', '9', 'lb')],
])('a work set that was harder than planned makes the next one lighter: logged %s', (_case, workSet) => {
  // Performance is keyed by set number from 1. The top set at RPE 10 is there to show that it
  // leaves the work sets alone, while the second entry is the one that counts.
  const performance = { '1': log('topSet', '170', '3', '10'), '2': workSet }
  // With a max of 191, the next work set is 191 × 81.55% = 155.8, shown as 155. The decimal comma
  // and the 358 lb, about 162.4 kg, have to lead to the same rows.
  const [rows] = prescribeDay(createDay('S42_1', [{ ...squat, performance }]), { exercises: inKilograms })
  // The first work set goes by the stored max of 200. 162.5 for 5 at RPE 9 is a max of 191.
  expect(rows?.map(show).slice(1, 3)).toEqual([
    '5 | RPE 7 | ~160-167.5 kg | 162.5',
    '5 | RPE 7 | ~152.5-160 kg | 155',
  ])
  // Two sets are logged, so the third is the one to do now.
  expect(rows?.map(({ isActiveSet }) => isActiveSet)).toEqual([false, false, true, false])
})

test('work done as planned leaves the next loads as they are', () => {
  // The rows go into a Set, so a single member proves that all four sets, logged or not, read the
  // same.
  const workSets = (units: WeightUnit, max: number, set: SetPerformance) => {
    const day = createDay('S42_1', [{ ...bench, sets: 4, performance: { '1': set, '2': set, '3': set } }])
    return new Set(prescribe(day, { exercises: createExercises(units, 0, max) })[0])
  }
  // 275 lb on plates in kilograms.
  expect(workSets('lb', 330, log('workSet', '125', '5', '8'))).toEqual(
    new Set(['5 | RPE 8 | ~270-280 lb | 275']),
  )
  // Without its effort a set says nothing about the max.
  expect(workSets('kg', 140, log('workSet', '117.5', '5', ''))).toEqual(
    new Set(['5 | RPE 8 | ~112.5-120 kg | 117.5']),
  )
})

test('recent sets of a kind set its loads', () => {
  // The load comes from this record of 180 kg instead of the stored 200: 180 × 81.55% = 146.8,
  // shown as 147.5. The top set has no record of its own kind and stays at 170.
  const record = { date: '2026-03-01', weightKG: 180, weightLB: 400, orvaneSetType: 'workSet' as const }
  const lifter = {
    exercises: inKilograms,
    maxRecords: { SQ0: [record] },
    now: new Date('2026-03-02T12:00:00Z'),
  }
  // Then a top set says nothing about work sets.
  const performance = { '1': log('topSet', '150', '3', '10') }
  expect(prescribe(createDay('S42_1', [{ ...squat, sets: 2, performance }]), lifter)[0]).toEqual([
    '3 | RPE 7 | ~165-175 kg | 170',
    '5 | RPE 7 | ~142.5-150 kg | 147.5',
  ])
})

test('a deload halves the sets of the lift that needs it and makes them easy', () => {
  // These scores ease the squat alone: four sets become two at RPE 5, while the bench keeps its
  // sets and its RPE 8.
  const day = createDay('S42_1', [squat, bench], { readiness: [5, 2, 2, 2] })
  expect(prescribe(day)).toEqual([
    ['3 | RPE 5 | ~160-167.5 kg | 162.5', '5 | RPE 5 | ~152.5-160 kg | 157.5'],
    ['5 | RPE 8 | ~112.5-120 kg | 117.5', '5 | RPE 8 | ~112.5-120 kg | 117.5'],
  ])
})

test('a deload in the middle of a lift hides no logged set', () => {
  const topSet = { weight: '160', reps: '3', rpe: '8', units: 'kg' } as const
  // Three of the four sets are already logged when the deload comes. Halving alone would leave two
  // rows and drop the third logged set.
  const performance = { 1: topSet, 2: topSet, 3: topSet }
  const day = createDay('S42_1', [{ ...squat, performance }], { readiness: [5, 2, 2, 2] })
  expect(prescribe(day)[0]).toHaveLength(3)
})

test('the slot’s preferences choose exercise, sets, reps and load', () => {
  // Preferences are keyed by movement and slot, so SQ1 reaches the squat above. With sets at 1 the
  // day has two rows, the top set and a single work set.
  const slotPreferences: LifterData['slotPreferences'] = {
    SQ1: {
      exercises: { exerciseShortcode: 'SQ3' },
      sets: 1,
      setProgression: [0, 0, 0, 1, 2, 3],
      volume: {
        orvaneTopSets: {
          tsPreferenceIsActive: true,
          tsIgnoreProgressions: true,
          tsIsUsed: true,
          tsIsPercentageOverride: true,
          tsLoadProgression: [0, 0, 0, 0, 0, 0],
          percentage: [0.9],
        },
        orvaneWorkSets: { wsRepPreference: true, wsRepPreferenceIndex: 3 },
      },
    },
  }
  // Pause squats, max 180: 90% of it exactly; 6 reps at RPE 7 are 80%.
  expect(prescribe(createDay('S42_1', [squat]), { exercises: inKilograms, slotPreferences })[0]).toEqual([
    '3 | RPE 10 | 162.5 kg | 162.5',
    '6 | RPE 7 | ~140-147.5 kg | 145',
  ])
})
