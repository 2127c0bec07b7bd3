/*
 * Checks the calculations behind the overall cards: week grouping, heat map, last days, intensity
 * and volume. Small builders turn tuples of reps and RPE into the shape of a logged day, and the
 * tests run those histories through the same readers that the selectors use. Expected values are
 * worked out by hand from the few sets in each history. Tests that depend on the calendar stub the
 * TZ variable, which is put back after each one.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import type { PerformanceDay, PerformancePost, SetPerformance } from '#/model/exerciseTypes'
import { readTrainedSets } from '../history/trainedSets'
import { aggregateHeatmapData, createHeatmap, summarizeWeeks } from './heatMap'
import { getFirstOfLastDays } from './lastDays'
import { chooseAxisInterval, readVolumeSets, summarizeVolume } from './periodVolume'
import { groupDatesByWeek, listWeeks } from './weekGroups'
import { calculateIntensityData, calculateWeekData, describeIntensity } from './weekIntensity'
import {
  calculateTotalForAllWeeks,
  calculateVolumeData,
  calculateWeekData as compareVolume,
} from './weekVolume'

/**
 * Everything is a string, as in a logged set; an empty RPE stands for one that wasn't filled in.
 */
type Set = [reps: string, rpe: string, weight?: string, units?: 'kg' | 'lb']

/**
 * Sets that don't name a weight are of 100 kg, which keeps tonnages easy to add up.
 */
const createSet = ([reps, rpe, weight = '100', units = 'kg']: Set) =>
  ({ reps, rpe, weight, units }) as SetPerformance

/**
 * Type '1' makes it a main slot unless a test says otherwise; a number such as 21 can be passed to
 * try types that aren't strings.
 */
const slot = (movement: string, sets: Set[], type: string | number = '1', category = '') =>
  ({ movement, type, category, sets }) as const

/**
 * The last set is stored a second time as the performance of the whole exercise, while the lift
 * holds all sets under keys that start at 1. A slot needs at least one set, as destructuring the
 * missing last one would throw.
 */
const day = (...slots: ReturnType<typeof slot>[]): PerformanceDay => ({
  performances: slots.map(
    ({ sets, ...exercise }, exerciseIndex) =>
      ({
        exerciseIndex,
        performance: createSet(sets.at(-1)!),
        lift: {
          exercise: { ...exercise, exerciseShortcode: `${exercise.movement}0` },
          performance: Object.fromEntries(sets.map((set, index) => [index + 1, createSet(set)])),
        },
      }) as unknown as PerformancePost,
  ),
})

// A zone left in place would shift the local dates of whichever test runs next.
afterEach(() => void vi.unstubAllEnvs())

test('weeks are counted back from the newest training day', () => {
  // With 2024-03-08 as the newest day, 03-07 lies 1 day back and falls in week 0, 03-01 lies
  // exactly 7 back and opens week 1, and 2023-12-31 lies 68 back, so floor(68 / 7) gives week 9.
  const weeks = groupDatesByWeek(['2024-03-01', '2024-03-07', '2024-03-08', '2023-12-31'])
  // A Map keeps the order of insertion, so week 1 comes first here, and sorting is left to
  // listWeeks.
  expect([...weeks]).toEqual([
    [1, ['2024-03-01']],
    [0, ['2024-03-07', '2024-03-08']],
    [9, ['2023-12-31']],
  ])
  expect(listWeeks(weeks).map(([first]) => first)).toEqual(['2024-03-07', '2024-03-01', '2023-12-31'])
  // Math.max of nothing is -Infinity, which does no harm because the loop has no day to compare
  // with it.
  expect(groupDatesByWeek([]).size).toBe(0)
})

describe('the heat map', () => {
  // Turns the flat grid back into pairings. A row has 13 columns for 1 to 13 repetitions, and each
  // row is half an RPE below the one before: index 17 is row 1, column 4, so "9.5 x 5". Cells
  // below 0 are empty and left out.
  const now = new Date('2024-03-08T12:00')
  /** "RPE x reps": level */
  const readLevels = (...parameters: Parameters<typeof summarizeWeeks>) =>
    Object.fromEntries(
      summarizeWeeks(...parameters).gridData.flatMap((level, index) =>
        level < 0 ? [] : [[`${10 - Math.floor(index / 13) / 2} x ${(index % 13) + 1}`, level]],
      ),
    )

  test('counts every set of the main lifts that it has a place for', () => {
    // Beside ordinary sets there are some at the edges: more repetitions than columns, no
    // repetitions at all, an RPE below the rows and an empty one.
    const history = {
      '2024-03-08': day(
        slot('SQ', [
          ['15', '8'],
          ['12', '8'],
          ['5', '9.5'],
          ['5', '9.5'],
          ['0', '8'],
          ['5', '4.5'],
          ['5', ''],
        ]),
        slot('OP', [['5', '9.5']], '21', 'OP'),
        slot('UP', [['5', '9.5']]),
        slot('BN', [['5', '9.5']], '21', 'TR'),
      ),
    }
    // The set of 15 repetitions lands in the last column, 13. Pairings trained once are at 0 and
    // the most frequent one is at 100.
    expect(readLevels(history, 1, 'ALL', now)).toEqual({ '8 x 13': 0, '8 x 12': 0, '9.5 x 5': 100 })
    expect(readLevels(history, 1, 'SQ', now)).toEqual({ '8 x 13': 0, '8 x 12': 0, '9.5 x 5': 100 })
    // A movement without sets gives a grid with no filled cell, not an error.
    expect(readLevels(history, 1, 'DL', now)).toEqual({})
  })

  test('heats up with how often a pairing was trained, beside the most frequent one', () => {
    // Puts count copies of a set at index + 1 repetitions, so [1, 2] means one single and two
    // doubles.
    const repeat = (counts: number[]) =>
      counts.flatMap((count, index) => Array<object>(count).fill({ rpe: 10, reps: index + 1 }))
    const heat = (counts: number[]) => {
      const SQ = repeat(counts) as { rpe: number; reps: number }[]
      // All these sets have RPE 10 and stand in the first row, so the first six cells are those of
      // 1 to 6 repetitions.
      return createHeatmap(aggregateHeatmapData({ SQ, BN: [], DL: [], OP: [] })).gridData.slice(0, 6)
    }
    // The levels fit (count - 1) / (5 - 1) in percent, rounded to tens: a count of 2 gives 25 and
    // so 30, a count of 4 gives 75 and so 80.
    expect(heat([1, 2, 3, 4, 5])).toEqual([0, 30, 50, 80, 100, -1])
    // With a single pairing the highest count is 1 and that fraction would be 0 / 0; the pairing
    // is expected at full heat.
    expect(heat([1])).toEqual([100, -1, -1, -1, -1, -1])
    expect(heat([0, 7])).toEqual([-1, 100, -1, -1, -1, -1])
  })
})

test.each(['America/Los_Angeles', 'Europe/Berlin', 'Pacific/Auckland'])(
  'the last days are those of the calendar in %s',
  zone => {
    vi.stubEnv('TZ', zone)
    // Without an offset these are local times. Clocks change in Berlin on 2024-03-31 and in
    // Auckland on 2024-04-07, and the window before 2025-01-02 reaches into the old year.
    const moments = ['2024-03-31T00:30', '2024-03-31T23:30', '2025-01-02T12:00', '2024-04-07T23:30']
    expect(moments.map(now => getFirstOfLastDays(7, new Date(now)))).toEqual([
      ...['2024-03-25', '2024-03-25', '2024-12-27', '2024-04-01'],
    ])
    // Counting 83 days back from May 15 passes February 29 and, in the American and European
    // zones, a clock change.
    expect(getFirstOfLastDays(84, new Date('2024-05-15T12:00'))).toBe('2024-02-22')
  },
)

describe('the intensity of a week', () => {
  test('is the mean of each main slot’s last set', () => {
    // Only two slots count: the squat's last set at 8 and UP at 9, so 17 / 2 = 8.5. The deadlift
    // has no RPE, and slot 21 isn't a main one.
    const history = {
      '2024-03-08': day(
        slot('SQ', [
          ['5', '6'],
          ['5', '8'],
        ]),
        slot('UP', [['5', '9']], 'A'),
        slot('DL', [['5', '']]),
        slot('BN', [['5', '10']], 21),
      ),
      '2024-02-20': day(slot('DL', [['5', '']])),
    }
    const weeks = listWeeks(calculateIntensityData(history, groupDatesByWeek(Object.keys(history))))
    expect(weeks).toMatchObject([
      { averageRPE: 8.5, totalRPE: 17, count: 2, UP: { totalRPE: 9, count: 1 }, DL: { count: 0 } },
      { averageRPE: NaN },
    ])
    // The older week's NaN isn't above 0 and drops out of the mean, so 8.5 is compared with
    // itself.
    expect(calculateWeekData(weeks)).toEqual({
      last4Weeks: [0, 1],
      percentage: 100,
      lastSevenDaysOverallIntensity: 8.5,
    })
  })

  // In the first row the two weeks at 1 lie beyond the recent four: 7 / 7.5 is 93.3 percent. In
  // the second, 8 / 7.25 is 110.3.
  test.each([
    [[7, 8, 7.5, 7.5, 1, 1], 4, 93.3],
    [[8, 7, 7.5, 6.5], 4, 110.3],
    [[8, NaN], 2, 100],
    [[], 0, 0],
  ])('stands beside the recent ones: %j', (averages, count, percentage) => {
    const data = calculateWeekData(averages.map(averageRPE => ({ averageRPE })))
    expect(data.last4Weeks).toHaveLength(count)
    expect(data.percentage).toBeCloseTo(percentage, 1)
  })

  test('in words', () => {
    // Each bound still belongs to its own word, so 8.5 is High and 8.51 is past the last bound.
    expect([5, 6.5, 7, 7.5, 8, 8.5, 8.51].map(describeIntensity)).toEqual([
      ...['Very Low', 'Low', 'Low-Mod', 'Moderate', 'Mod-High', 'High', 'Very High'],
    ])
  })
})

describe('volume', () => {
  // The pull-type UP slot and the 20 squats in slot 21 must not show up in any volume below.
  const history = {
    '2024-03-09': day(
      slot('SQ', [
        ['5', '8', '102.5'],
        ['5', '8', '102.5'],
      ]),
      slot('UP', [['8', '8']]),
    ), // a Saturday
    '2024-03-10': day(slot('BN', [['3', '8', '225', 'lb']]), slot('SQ', [['20', '8']], 21)),
    '2024-03-11': day(slot('OP', [['4', '8']], '16')),
    '2024-02-10': day(slot('DL', [['10', '8', '150']], 'E')),
  }
  // Read once, before a zone is stubbed, and used in all zones and periods below.
  const volumeSets = readVolumeSets(readTrainedSets(history))

  test('of a week is all repetitions of its main lifts', () => {
    // February 10 lies 30 days before the newest day, hence week 4.
    const weeks = calculateVolumeData(history, groupDatesByWeek(Object.keys(history)))
    expect([...weeks]).toEqual([
      [0, { SQ: 10, BN: 3, DL: 0, OP: 4, total: 17 }],
      [4, { SQ: 0, BN: 0, DL: 10, OP: 0, total: 10 }],
    ])
    expect(calculateTotalForAllWeeks(weeks)).toEqual({ SQ: 10, BN: 3, DL: 10, OP: 4, total: 27 })
    // The weeks of 1000 begin at position 12, just outside the recent ones; if one slipped in, the
    // percentage would fall below 100.
    const twentyWeeks = Array.from({ length: 20 }, (_, week) => ({ total: week < 12 ? 10 : 1000 }))
    expect(compareVolume(twentyWeeks)).toMatchObject({ percentage: 100, lastSevenDaysOverallVolume: 10 })
    expect(compareVolume([])).toEqual({ last12Weeks: [], percentage: 0, lastSevenDaysOverallVolume: 0 })
  })

  test.each([
    [0, { '2024-03-09': 10, '2024-03-10': 3, '2024-03-11': 4 }],
    [2, { '2024-03-04': 10, '2024-03-11': 7 }], // a Sunday belongs to the Monday after it
    [5, { '2024-02-01': 10, '2024-03-01': 17 }],
  ])('of period %d is told part by part, each at its local midnight', (index, expected) => {
    // The expected dates are parsed inside the loop too, so that they are midnights of the stubbed
    // zone.
    for (const zone of ['America/Los_Angeles', 'Europe/Berlin', 'Pacific/Auckland']) {
      vi.stubEnv('TZ', zone)
      const { points } = summarizeVolume(volumeSets, index, new Date('2024-03-12T12:00'))
      expect(points).toEqual(
        Object.entries(expected).map(([start, value]) => ({ date: new Date(`${start}T00:00`), value })),
      )
    }
  })

  test('weighs whole kilograms and pounds, and compares with the period before', () => {
    const { reps, tonnage, previousTonnage } = summarizeVolume(volumeSets, 2, new Date('2024-03-12T12:00'))
    expect(reps).toEqual({ SQ: 10, BN: 3, DL: 0, OP: 4 })
    // The squats weigh 102 and not 102.5: 10 x 102 + 4 x 100 is 1420 kg, and 3 x 225 lb adds about
    // 306.2 kg. Rounding comes after the sum.
    expect(tonnage).toEqual({ kg: 1726, lb: 3806 })
    expect(previousTonnage.kg).toBe(1500)
  })

  test('is compared with that of as many days before, whatever months begin among them', () => {
    vi.stubEnv('TZ', 'America/New_York')
    // Runs from 2023-04-02 to 2024-03-17, each day with 5 x 100 = 500 kg. The evening chosen as
    // now is already the next day in UTC.
    const everyTenthDay = Array.from(
      { length: 36 },
      (_, index) => new Date(Date.UTC(2023, 3, 2 + 10 * index)),
    )
    const same = Object.fromEntries(
      everyTenthDay.map(date => [date.toISOString().slice(0, 10), day(slot('SQ', [['5', '8']]))]),
    )
    const { tonnage, previousTonnage } = summarizeVolume(
      readVolumeSets(readTrainedSets(same)),
      4,
      new Date('2024-03-20T20:30'),
    )
    // 18 of the 36 days fall in each period, and 18 x 500 is 9000.
    expect([tonnage.kg, previousTonnage.kg]).toEqual([9000, 9000])
  })

  test('keeps its axis to six steps', () => {
    // 300 is just six steps of 50, while 301 needs steps of 100.
    expect([0, 127, 300, 301, 700, 1500, 5000].map(chooseAxisInterval)).toEqual([
      ...[50, 50, 50, 100, 200, 500, 1000],
    ])
  })
})
