/*
 * Checks the calculations behind the charts with small sets whose results can be worked out by
 * hand. Most cases feed logged records through the same chain that the tabs use, from grouping by
 * day to points. The last group repeats the date handling in three time zones, since days are
 * stored as texts but drawn at local midnight.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import { getXAxisDomains } from '../../kit/charts/xAxis'
import type { ChartPoint } from '../../kit/periods'
import { getChartDomain } from './chartDomain'
import { getIntensityZones, summarizeIntensity } from './intensityData'
import { getScaleLabel } from './intensityScale'
import { findRecords, getPeriodStart, moveToLocalDays, type LoggedRecord } from './loggedRecords'
import { fitTrendLine, transformMaxesData, transformResultData } from './trendsData'
import {
  calculateAggregateVolumeDataByDate,
  calculateTotalRepsDataByDate,
  transformHeaviestForIndividualVolumeBottomSheetData,
} from './volumeData'

/**
 * Pounds are simply twice the kilograms, so a result shows which of the two fields was read. Reps
 * may be a text, as a lifter's typed input can be.
 */
const set = (weightKG: number, reps: number | string, RPE?: number, date = '2024-03-05') =>
  ({ weightKG, weightLB: 2 * weightKG, unit: 'kg', reps, RPE, date }) as LoggedRecord

/**
 * One point a day from March 1, 2024 on, at local midnight.
 */
const points = (...values: number[]): ChartPoint[] =>
  values.map((value, day) => ({ date: new Date(2024, 2, day + 1), value }))

// March 5 has 5 + 3 + 20 = 28 reps, with the text '3' added as a number. Its tonnage is 100 × 5 +
// 110 × 3 = 830, because the set of 20 has no RPE and so no value.
test('a day has the reps of all its sets, and the tonnage of those with a known intensity', () => {
  const sets = [set(100, 5, 8), set(110, '3', 9), set(60, 20), set(50, 10, 8, '2024-03-07')]
  const read = (unit: 'kg' | 'lb') => transformHeaviestForIndividualVolumeBottomSheetData(sets, unit)
  const utcDays = [new Date('2024-03-05'), new Date('2024-03-07')]
  expect(calculateTotalRepsDataByDate(read('kg'))).toEqual([
    { date: utcDays[0], value: 28 },
    { date: utcDays[1], value: 10 },
  ])
  expect(calculateAggregateVolumeDataByDate(read('kg')).map(({ value }) => value)).toEqual([830, 500])
  expect(calculateAggregateVolumeDataByDate(read('lb')).map(({ value }) => value)).toEqual([1660, 1000])
})

// 142.5 and 187.5 widen to 140 and 190, a tenth of which is 5. Equal values get 5 on either side
// instead, but never a bound below 0.
test.each([
  [[142.5, 187.5], 10, [140, 190, 5]],
  [[150], 10, [145, 155, 1]],
  [[0, 0], 100, [0, 5, 1]],
  [[25, 60], 100, [0, 100, 10]],
])('values %j: an axis in steps of %d', (values, step, [minYDomain, maxYDomain, interval]) => {
  expect(getChartDomain(points(...values), step)).toEqual({ minYDomain, maxYDomain, interval })
})

test('the trend line has the least squares, and a single day has none', () => {
  // The mean is 115 and the slope 6 a day, so the line runs from 115 - 1.5 × 6 = 106 to 115 + 1.5
  // × 6 = 124.
  const line = fitTrendLine(points(100, 130, 100, 130))!
  expect([line.start, line.end]).toEqual([
    { date: new Date(2024, 2, 1), value: expect.closeTo(106) },
    { date: new Date(2024, 2, 4), value: expect.closeTo(124) },
  ])
  const [day] = points(100)
  expect([fitTrendLine([]), fitTrendLine([day!, { ...day!, value: 120 }])]).toEqual([undefined, undefined])
})

describe('intensity', () => {
  test('sets without effort count in the percentage of their day only, and long sets in nothing', () => {
    const { dayPoints, setPoints, rpePoints, averageRelativeIntensity } = summarizeIntensity([
      set(100, 5, 10),
      set(100, 5),
      set(100, 16, 10),
      set(100, 5, undefined, '2024-03-06'),
      set(100, 1, 8, '2024-03-07'),
    ])
    const [fiveReps, single] = setPoints.map(({ value }) => value)
    expect(setPoints).toHaveLength(2)
    // On the first day the set without RPE adds 0 but still divides, hence the half; the set of 16
    // reps is gone before the mean is taken. The second day has only a set without RPE and stays
    // as 0.
    expect(dayPoints.map(({ value }) => value)).toEqual([fiveReps! / 2, 0, single])
    expect(rpePoints.map(({ value }) => value)).toEqual([10, 8])
    expect(averageRelativeIntensity).toBe('95.9') // of 100 and 91.7
    expect(summarizeIntensity([]).averageRelativeIntensity).toBe('NaN')
  })

  test('equally large zones are both the largest; 70 and 85 percent belong to the harder one', () => {
    // Two of the five points lie below 70, two from 70 to below 85, and one at 85.
    const zones = getIntensityZones(points(60, 69.9, 70, 84.9, 85))
    expect(zones.map(({ share, isLargest }) => [share, isLargest])).toEqual([
      [40, true],
      [40, true],
      [20, false],
    ])
    expect(getIntensityZones([]).map(({ share }) => share)).toEqual([0, 0, 0])
  })

  test('a bound belongs to the lower word', () => {
    expect([60, 60.1, 80, 90, 90.1].map(getScaleLabel)).toEqual([
      'Very Low',
      'Low',
      'Moderate',
      'High',
      'Very High',
    ])
  })
})

describe.each(['America/Los_Angeles', 'Europe/Berlin', 'Pacific/Auckland'])('in %s', zone => {
  // Gives the real time zone back, so that it can't leak into other tests.
  afterEach(() => void vi.unstubAllEnvs())

  test('a set stands at the start of its own day, also when the clocks have changed since', () => {
    // Must come before the first date is made, since local dates depend on the zone in force.
    // Auckland's clocks change on April 7, between the two charted days.
    vi.stubEnv('TZ', zone)
    const now = new Date(2024, 3, 8, 12)
    const today = set(100, 5, 8, '2024-04-08')
    const first = set(100, 5, 8, '2024-04-02')
    const records = findRecords([set(90, 5, 8, '2024-03-31'), first, today], getPeriodStart(0, 1, now))
    const days = transformHeaviestForIndividualVolumeBottomSheetData(records, 'kg')
    const starts = [new Date(2024, 3, 2), new Date(2024, 3, 8)]
    const dates = (charted: readonly ChartPoint[]) => charted.map(({ date }) => date)
    expect(dates(moveToLocalDays(calculateTotalRepsDataByDate(days)))).toEqual(starts)
    expect(dates(summarizeIntensity(records).dayPoints)).toEqual(starts)
    // Passed with the newest first, so this also covers the sorting.
    expect(dates(transformResultData(transformMaxesData([today, first]), 'kg'))).toEqual(starts)
    expect(starts[0]).toEqual(getXAxisDomains(0, now)[0])
  })

  test('a period has the same days from morning to night', () => {
    vi.stubEnv('TZ', zone)
    const records = ['2024-04-01', '2024-04-02', '2024-04-08'].map(date => ({ date }))
    // Half an hour after midnight it is still April 7 in UTC for Berlin, and at 23:30 it is
    // already April 9 for Los Angeles. The period must follow the local day in both cases.
    for (const now of [new Date(2024, 3, 8, 0, 30), new Date(2024, 3, 8, 23, 30)]) {
      expect(findRecords(records, getPeriodStart(0, 1, now))).toEqual(records.slice(1))
      expect(findRecords(records, getPeriodStart(0, 2, now), getPeriodStart(0, 1, now))).toEqual([records[0]])
    }
  })
})
