/*
 * Checks the calculations behind an exercise's history without a database or a rendered screen.
 * Functions that depend on the time are given a fixed one, so the results don't hang on the day of
 * the run. One training log is turned into `points` once, and the tests of the log, the rep
 * records and the sorting all read that shared array; a changed set in the log can therefore shift
 * the expectations of all three.
 */
import { expect, test } from 'vitest'
import type { ExerciseHistoryEntry, PerformancePost, SetPerformance } from '#/model/exerciseTypes'
import type { OrvaneSetType } from '#/model/slotTypes'
import { countDaysSince, describeAge, describeDaysAgo } from './ages'
import { formatLoad, getRecentSets, type PerformancePoint, type TrainingLog } from './loggedSets'
import { calculateRepPRs } from './repRecords'
import { getActiveSetType } from './setTypes'
import { sortSets, type SortOrder } from './sortSets'
import { getWeeklyMaxes } from './weeklyMaxes'
import { describeWorkout } from './describeWorkout'
import { describeEntry, formatTime, groupByDay } from './historyEntries'

/**
 * Months count from 0, so this is May 15, 2026, at 18:00 on this device.
 */
const now = new Date(2026, 4, 15, 18)
const set = (weight: string, reps = '5'): SetPerformance => ({
  ...{ weight, reps, rpe: '8', units: 'kg' },
  orvaneSetType: 'workSet',
})

const MINUTE = 60_000
const DAY = 1440 * MINUTE
// Several cases sit near a threshold: 330 days round to 11 months, which is no longer below 11, so
// the text goes over to years, and 330 / 365 rounds to 1.
test.each([
  [10_000, 'a few seconds ago'],
  [MINUTE, 'a minute ago'],
  [44 * MINUTE, '44 minutes ago'],
  [60 * MINUTE, 'an hour ago'],
  [21 * 60 * MINUTE, '21 hours ago'],
  [DAY, '1 day ago'],
  [3 * DAY, '3 days ago'],
  [30 * DAY, 'a month ago'],
  [200 * DAY, '7 months ago'],
  [330 * DAY, 'a year ago'],
  [800 * DAY, '2 years ago'],
])('something %i ms old happened %s', (age, text) =>
  expect(describeAge(new Date(now.getTime() - age), now)).toBe(text),
)

// March 31 is 45 days back, and 45 / 30 is rounded down to 1 month; April 10 of the year before is
// 400 days back. A day ahead gives -1, which is held at 0.
test.each([
  ['2026-05-16', 'Today'], // flown west
  ['2026-05-15', 'Today'],
  ['2026-05-14', 'Yesterday'],
  ['2026-05-09', '6d ago'],
  ['2026-05-05', '1w ago'],
  ['2026-03-31', '1mo ago'],
  ['2025-04-10', '1y ago'],
])('a set of %s was done %s, whatever the hour', (day, text) => {
  // The first and the last hour of a day must give the same count, since calendar days are
  // subtracted rather than hours.
  for (const hour of [0, 23])
    expect(describeDaysAgo(countDaysSince(day, new Date(2026, 4, 15, hour)))).toBe(text)
})

test('a workout is one line', () => {
  const date = now
  expect(
    [
      { date, amount: '100', units: 'kg', reps: '5', intensity: '8', intensityType: 'rpe' } as const,
      {
        date,
        amount: 20,
        units: 'lb',
        reps: 45,
        repType: 'seconds',
        intensity: 2,
        intensityType: 'rir',
      } as const,
      { date, amount: 30, units: 'kg', reps: 12, intensity: 0, intensityType: 'rir' } as const,
      { date, amount: 50, units: 'kg', intensity: 40, intensityType: 'yards' } as const,
      { date, amount: 250, units: 'kg' } as const,
    ].map(workout => describeWorkout(workout)),
  ).toEqual([
    '100kg x 5 reps @ 8RPE',
    '20lb x 45 seconds @ 2RIR',
    '30kg x 12 reps @ 0RIR',
    '50kg x 40 yards',
    '250kg',
  ])
})

// A set is next if neither it nor the one after it is logged and the one before it is. With 1 and
// 2 logged that is set 3, the work set; with all four logged there is none, and the first set's
// kind is taken.
test.each<[string, OrvaneSetType, number[], boolean?]>([
  ['the first set', 'topSet', []],
  ['the set after those that are logged', 'workSet', [1, 2]],
  ['an intermediate set', 'intermediateSet', [1]],
  ['the first set again when all are logged', 'topSet', [1, 2, 3, 4]],
  ['the first set of an exercise that they aren’t at', 'topSet', [1, 2], false],
])('the estimates open at %s', (_, expected, logged, isActive = true) => {
  const sets = (['topSet', 'intermediateSet', 'workSet', 'lastSet'] as const).map(type => ({ type }))
  const performance = Object.fromEntries(logged.map(number => [number, set('100')]))
  expect(getActiveSetType(sets, performance, isActive)).toBe(expected)
})

const workout = (shortcode: string, performance: Record<number, SetPerformance>, fields = {}) =>
  ({
    lift: { exercise: { exerciseShortcode: shortcode }, performance },
    exerciseIndex: 0,
    ...fields,
  }) as unknown as PerformancePost

/**
 * 84 days before May 15 is February 20, so that day is just within the range and February 19 just
 * outside. The sets of May 13 are written as 1, 3, 2, but integer keys of an object are enumerated
 * in ascending order.
 */
const log: TrainingLog = {
  '2026-02-19': { performances: [workout('SQ0', { 1: set('200') })] },
  '2026-02-20': { performances: [workout('SQ0', { 1: set('141.3') })] },
  '2026-05-13': {
    performances: [
      workout('BN0', { 1: set('120') }),
      workout('SQ0', { 1: set('150'), 3: set('130', '12'), 2: set('140', '3') }),
    ],
  },
  '2026-05-10': { performances: [workout('SQ0', { 1: set('150') }, { isAccessory: true })] },
}
const points = getRecentSets(log, 'SQ0', now)

test('the log tells the sets of twelve weeks, numbered as they were done', () => {
  expect(points.map(({ date, setNumber, weightKG, RPE }) => [date, setNumber, weightKG, RPE])).toEqual([
    ['2026-05-13', 1, 150, 8],
    ['2026-05-13', 2, 140, 8],
    ['2026-05-13', 3, 130, 8],
    ['2026-05-10', 1, 150, 2], // reps in reserve
    ['2026-02-20', 1, 141.3, 8],
  ])
})

// The 12 reps at 130 kg are over the limit of ten. The two fives at 150 kg tie, and May 13 wins
// because the points come newest day first.
test('the heaviest set of each number of reps up to ten is a record, of equal ones the newest', () => {
  const records = calculateRepPRs(points, 'kg', now)
  expect(Object.keys(records)).toEqual(['3', '5'])
  expect(records[5]).toMatchObject({
    load: { value: '150.0', description: '5 x 150.0 kg' },
    date: '2d ago',
    longDate: 'May 13, 2026',
  })
})

// 141.3 / 2.5 is 56.52, which rounds to 57 steps or 142.5; pounds go in steps of five and show no
// decimal.
test.each([
  [141.3, 'kg', '142.5'],
  [140, 'kg', '140.0'],
  [312, 'lb', '310'],
] as const)('%d %s show as %s', (load, units, text) => expect(formatLoad(load, units)).toBe(text))

test.each<[SortOrder, (keyof PerformancePoint)[], unknown[][]]>([
  [
    { column: 'date', isAscending: true },
    ['date', 'setNumber'],
    [
      ['2026-02-20', 1],
      ['2026-05-10', 1],
      ['2026-05-13', 1],
      ['2026-05-13', 2],
      ['2026-05-13', 3],
    ],
  ],
  [{ column: 'weight', isAscending: false }, ['weightKG'], [[150], [150], [141.3], [140], [130]]],
  [{ column: 'reps', isAscending: true }, ['reps'], [[3], [5], [5], [5], [12]]],
])('sets sort by %o', (order, fields, expected) =>
  expect(sortSets(points, order, 'kg').map(point => fields.map(field => point[field]))).toEqual(expected),
)

test('each of the last twelve weeks has its best estimate of a kind of set', () => {
  const estimate = (date: string, weightKG: number, fields = {}) => ({
    ...{ date, weightKG, weightLB: 2 * weightKG, orvaneSetType: 'topSet' as const },
    ...fields,
  })
  const estimates = [
    estimate('2026-05-12', 180),
    estimate('2026-05-14', 185),
    estimate('2026-05-14', 300, { subFourRpe: true }),
    estimate('2026-05-14', 300, { orvaneSetType: 'lastSet' }),
    estimate('2026-05-07', 175), // eight days ago
    estimate('2026-02-21', 160),
    estimate('2026-02-20', 150),
  ]
  // February 21 is 83 days back: 83 / 7 rounds down to 11, which makes it week 1. February 20 is
  // 84 days back and would be week 0, which is dropped. Both 300s are passed over, one for
  // `subFourRpe`, the other for its kind of set.
  expect(getWeeklyMaxes(estimates, 'topSet', 'kg', now)).toEqual([
    { week: 1, maxValue: 160, date: '2026-02-21' },
    { week: 11, maxValue: 175, date: '2026-05-07' },
    { week: 12, maxValue: 185, date: '2026-05-14' },
  ])
})

const lifted = {
  amount: '100',
  units: 'kg',
  reps: '5',
  intensity: '9',
  intensityType: 'rpe',
  date: now,
} as const

// `texts` holds title, block, assessment and estimate in that order; an undefined estimate is
// filtered out, so a list of three also asserts that there is none.
test.each<[entry: ExerciseHistoryEntry, blockName: string, texts: string[]]>([
  [
    { ...lifted, type: 'top', ERM: [142, 150] },
    'Strength',
    ['100kg x 5 reps @ 9 RPE', 'Strength Top Set', '-', '142 - 150 kg'],
  ],
  [
    { ...lifted, type: 'top', intensity: '8.5', ERM: [142, 150] },
    '',
    ['100kg x 5 reps @ 8.5 RPE', 'Top Set', '-'],
  ],
  [
    { ...lifted, type: 'bridge', intensityType: undefined },
    'Bridge',
    ['100kg x 5 reps @ 9', 'Bridge Set', 'Average Set'],
  ],
  [
    { type: 'carrying', amount: 40, units: 'kg', intensityType: 'yards', intensity: 50, date: now },
    'Hypertrophy',
    ['40kg x 50 yards', 'Hypertrophy Carrying Set', 'Average Set'],
  ],
  [{ type: 'meet', amount: 200, units: 'kg', date: now }, '', ['200 kg', '-', 'Competition Max']],
  [{ type: '10RMUpdate', amount: 61.25, units: 'lb', date: now }, '', ['61.25 lb', '-', 'New Max']],
])('%o in a %s block', (entry, blockName, texts) =>
  expect(Object.values(describeEntry(entry, blockName)).filter(Boolean)).toEqual(texts),
)

test('the history goes by days, newest first', () => {
  // Month 2 is March. The entries are given in mixed order, and the one at noon checks that hour
  // 12 stays 12 PM.
  const at = (day: number, hour: number) =>
    ({ ...lifted, type: 'top', date: new Date(2024, 2, day, hour, 5) }) as const
  const days = groupByDay([at(5, 9), at(4, 12), at(5, 19)])
  const times = days.map(({ title, data }) => [title, ...data.map(({ date }) => formatTime(date as Date))])
  expect(times).toEqual([
    ['March 5, 2024', '7:05 PM', '9:05 AM'],
    ['March 4, 2024', '12:05 PM'],
  ])
})
