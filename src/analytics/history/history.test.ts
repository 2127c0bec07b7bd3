/*
 * Feeds hand-made posts through readTrainedSets and createExerciseRecord, then checks the
 * estimated-max helpers on bare records. The builders fill in only some of the model's fields and
 * cast the result, so code that starts to read another field needs it added here. The posts go in
 * as a history keyed by day, the same shape that readTrainedSets takes, so sorting, places and
 * units are tested together with the reading of texts.
 */
import { describe, expect, test } from 'vitest'
import type { PerformanceDay, PerformancePost, SetPerformance } from '#/model/exerciseTypes'
import { createExerciseRecord } from './exerciseRecords'
import { getMaxesByDate, getMostRecentEstMax, isEstMaxIncreasing } from './recentMax'
import { readTrainedSets } from './trainedSets'

/**
 * Values stay texts because an empty one and "0" mean different things: reps of "0" are a failure,
 * while reps of "" were just not typed.
 */
const createSet = (weight: string, reps: string, rpe: string, units: 'kg' | 'lb' = 'kg') =>
  ({ weight, reps, rpe, units }) as SetPerformance

/**
 * The sets are keyed from 1, so two of them get the keys 1 and 2, and the post's own performance
 * is the last one. What is passed in fields overrides these defaults.
 */
const createPost = (
  exerciseShortcode: string,
  sets: SetPerformance[],
  fields: Partial<PerformancePost> = {},
) =>
  ({
    currentMacrocycleNumber: 0,
    currentWeek: 2,
    currentDay: 1,
    exerciseIndex: 0,
    setIndex: sets.length,
    performance: sets.at(-1),
    lift: {
      exercise: { exerciseShortcode, movement: 'SQ', type: 1 },
      performance: Object.fromEntries(sets.map((set, index) => [index + 1, set])),
    },
    ...fields,
  }) as unknown as PerformancePost

const day = (...performances: PerformancePost[]): PerformanceDay => ({ performances })

test('a load on which the lifter failed is none of their bests, one without typed reps is', () => {
  const sets = [createSet('140', '1', '9'), createSet('200', '0', '10'), createSet('150', '', '')]
  const { heaviest } = createExerciseRecord(
    undefined,
    readTrainedSets({ '2024-03-01': day(createPost('SQ0', sets)) }),
  )
  expect(heaviest.map(({ weightKG }) => weightKG)).toEqual([140, 0, 150])
})

// The later day is listed first to show that days get sorted, and places start again at 0 on each.
// The accessory's 2 are reps in reserve, so its RPE is 10 - 2 = 8.
test('every set counts, in its own unit, with the effort of accessories as RPE', () => {
  const history = {
    '2024-03-02': day(createPost('LT1', [createSet('50', '10', '2', 'lb')], { isAccessory: true })),
    '2024-03-01': day(createPost('SQ0', [createSet('140', '1', '9'), createSet('227.5', '5', '', 'lb')])),
  }
  const sets = readTrainedSets(history)
  expect(sets.map(({ exerciseShortcode, rpe, place }) => [exerciseShortcode, rpe, place])).toEqual([
    ['SQ0', 9, 0],
    ['SQ0', undefined, 1],
    ['LT1', 8, 0],
  ])
  expect(sets[0]).toMatchObject({ sessionCode: '0_2_1', slotType: '1', weight: { kg: 140 } })
  expect(sets[1]).toMatchObject({ weight: { lb: 227.5 }, estimatedMax: undefined })
  expect(sets[1]!.weight.kg).toBeCloseTo(103.19, 2)
  // A day that hasn't changed isn't read again.
  expect(readTrainedSets({ ...history })[0]).toBe(sets[0])
})

test('a set of an older entry is its last one, and one without a load has no estimated max', () => {
  const post = createPost('AB1', [createSet('0', '12', '8')])
  // Without sets in the lift, only the post's own performance is left to read.
  const older = { ...post, lift: { ...post.lift, performance: undefined } } as PerformancePost
  const sets = readTrainedSets({ '2024-03-01': day(older) })
  expect(sets).toMatchObject([{ reps: 12, estimatedMax: undefined }])
  expect(createExerciseRecord(undefined, sets)).toMatchObject({
    heaviest: [{ weightKG: 0, reps: 12 }], // its volume is in its repetitions
    highestEstimatedMaxes: [],
  })
})

test('the two records of a set share a time on their local day', () => {
  const sets = readTrainedSets({
    '2024-12-31': day(createPost('SQ0', [createSet('140', '5', '8'), createSet('150', '5', '9')])),
  })
  const { heaviest, highestEstimatedMaxes } = createExerciseRecord({ exerciseName: 'Squat' }, sets)
  // Months count from 0 here, so 11 is December. The second set has place 1 and therefore lies one
  // second after local midnight.
  const seconds = new Date(2024, 11, 31).getTime() / 1000
  expect(heaviest.map(({ timestamp }) => timestamp.seconds)).toEqual([seconds, seconds + 1])
  expect(highestEstimatedMaxes.map(({ timestamp }) => timestamp.seconds)).toEqual([seconds, seconds + 1])
  expect(highestEstimatedMaxes[1]!.weightKG).toBeGreaterThan(heaviest[1]!.weightKG)
})

describe('the estimated max of late', () => {
  // The factor 2.2 is rough, which does no harm as these tests compare kilograms only.
  const record = (date: string, weightKG: number) => ({ date, weightKG, weightLB: weightKG * 2.2 })
  // Twelve weeks before this moment is noon on 1 January 2024, so 31 December is out and 2 January
  // is in.
  const now = Date.parse('2024-03-25T12:00Z')

  // In turn: a gap of two days, two adjacent days, and adjacent days across the end of a leap
  // February.
  test.each([
    [[record('2024-03-01', 200), record('2024-03-03', 150)], 150],
    [[record('2024-03-02', 200), record('2024-03-03', 150)], 200],
    [[record('2024-02-29', 200), record('2024-03-01', 150)], 200],
  ])('is the best of the last day and the day before: %j', (records, max) => {
    expect(getMostRecentEstMax(records, 'kg')).toEqual({ max, unit: 'kg' })
  })

  test('rises when it is above the mean of twelve weeks', () => {
    const days = getMaxesByDate([
      record('2023-12-31', 900), // too old
      record('2024-01-02', 150),
      record('2024-03-03', 160),
      record('2024-03-03', 10),
    ])
    // The days' bests are 150 and 160, as the 10 of 3 March doesn't count, so the mean is 155 and
    // equalling it is enough.
    expect(isEstMaxIncreasing(days, 'kg', 155, now)).toBe(true)
    expect(isEstMaxIncreasing(days, 'kg', 154, now)).toBe(false)
    expect(isEstMaxIncreasing(getMaxesByDate([record('2023-12-31', 1)]), 'kg', 154, now)).toBe(false)
    expect(getMostRecentEstMax([])).toBe(0)
  })
})
