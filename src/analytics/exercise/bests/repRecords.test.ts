/*
 * Checks how logged sets become ranked records and table rows: grouping, order, texts, and the
 * link from an estimated max to the set behind it. The sets come from one helper whose timestamps
 * rise with each call, so the order of the calls decides which set counts as later.
 */
import { expect, test } from 'vitest'
import type { LoggedRecord } from '../tabs/loggedRecords'
import {
  createRepsMaxIndex,
  formatRepLoadDateData,
  formatRepLoadDateDataWithHeaviestDescriptionAndSets,
  getMaxLoadData,
  getTopThree,
  getTopThreeEstimatedWithHeaviestDescription,
  groupByRep,
  mergeActualAndEstimated,
} from './repRecords'

/**
 * Shared by all tests in the file; they rely on rising and distinct values, not on particular
 * ones.
 */
let seconds = 0
/**
 * Fills both weights from the one given, since ranking compares kilograms while the texts use the
 * set's own unit.
 */
const set = (weight: number, unit: 'kg' | 'lb', reps: number | string, RPE?: number, date = '2024-03-05') =>
  ({
    weightKG: unit === 'kg' ? weight : weight / 2.20462,
    weightLB: unit === 'kg' ? weight * 2.20462 : weight,
    unit,
    reps,
    RPE,
    date,
    timestamp: { seconds: (seconds += 1) },
  }) as LoggedRecord

test('like sets of a day are one record, and the heaviest is the best whatever its unit', () => {
  // The reps 5 and '5' give the same group key, so the first two sets merge into one record of two
  // sets. The last set has 12 reps, beyond the ten lists.
  const records = [
    set(100, 'kg', 5, 8),
    set(100, 'kg', '5', 8),
    set(225, 'lb', 5),
    set(227.5, 'lb', 5),
    set(105 / 0.65, 'kg', 8),
    set(100, 'kg', 5, 8, '2023-03-05'),
    set(60, 'kg', 12, 8),
  ]
  const index = createRepsMaxIndex(records)
  // Position 4 holds five reps: two loads in pounds, the merged pair, and the same load from a
  // year before, which its date keeps apart.
  expect(index.map(groups => groups.length)).toEqual([0, 0, 0, 0, 4, 0, 0, 1, 0, 0])
  // 227.5 lb is about 103.2 kg and 225 lb about 102.1 kg, so both rank above 100 kg. The two equal
  // loads keep the order in which they were logged.
  expect(formatRepLoadDateData(index[4]!).map(({ load }) => load)).toEqual([
    { value: '227.5 lb', description: '1x5x227.5lb' },
    { value: '225 lb', description: '1x5x225lb' },
    { value: '100 kg', description: '2x5x100kg @8 RPE' },
    { value: '100 kg', description: '1x5x100kg @8 RPE' },
  ])
  const table = getMaxLoadData(index)
  expect(table.map(({ rep }) => rep).join(' ')).toBe('1RM 2RM 3RM 4RM 5RM 6RM 7RM 8RM 9RM 10RM')
  expect(table[4]).toMatchObject({ load: { value: '227.5 lb' }, date: 'Mar 05', longDate: 'Mar 05, 2024' })
  // 105 / 0.65 is 161.538..., shown with two decimals.
  expect(table[7]!.load).toEqual({ value: '161.54 kg', description: '1x8x161.54kg' })
  // A rep count without records still gets a row, so the table keeps its ten places.
  expect(table[0]).toEqual({
    rep: '1RM',
    load: { value: '-', description: '-' },
    date: '-',
    longDate: '-',
    timestamp: 0,
  })
})

test('of equal loads the easier ranks first, then the later; any number of reps counts', () => {
  // 240 lb is about 108.9 kg and leads despite its 12 reps. Three sets weigh 100 kg: the two at
  // RPE 8 go before the one at RPE 9, which ends up fourth and is cut. Between those two, the
  // higher timestamp wins.
  const ranked = getTopThree([
    set(100, 'kg', 5, 9),
    set(100, 'kg', 5, 8, '2024-03-01'),
    set(100, 'kg', 5, 8, '2024-03-03'),
    set(90, 'kg', 5, 6),
    set(240, 'lb', 12, 10),
  ])
  expect(ranked.map(({ value, date, description }) => [value, date, description])).toEqual([
    ['240 lb', 'Mar 05', '1x12x240 lb @10 RPE'],
    ['100 kg', 'Mar 03', '1x5x100 kg @8 RPE'],
    ['100 kg', 'Mar 01', '1x5x100 kg @8 RPE'],
  ])
  expect(getTopThree(undefined)).toEqual([])
})

test('an estimated max shows the set that it comes from', () => {
  const lifted = [set(100, 'kg', 5, 8), set(225, 'lb', 5, 9)]
  // The spread comes first, so the lifted set's timestamp replaces the new one; that match is what
  // ties an estimate to its set.
  const estimated = lifted.map(({ timestamp, unit }) => ({
    ...set(unit === 'kg' ? 118 : 262, unit, 5, 8),
    timestamp,
  }))
  // Keeps its own timestamp, which no lifted set has, so its description lacks a number before
  // "kg".
  estimated.push(set(50, 'kg', 5, 8))
  const descriptions = ['1x5x225 lb @8 RPE', '1x5x100 kg @8 RPE', '1x5x kg @8 RPE']
  const rows = groupByRep(formatRepLoadDateDataWithHeaviestDescriptionAndSets(estimated, lifted))
  expect(rows[4]!.map(({ load }) => load.value)).toEqual(['262 lb', '118 kg', '50 kg'])
  expect(rows[4]!.map(({ load }) => load.description)).toEqual(descriptions)
  const topThree = getTopThreeEstimatedWithHeaviestDescription(estimated, lifted)
  expect(topThree.map(({ description }) => description)).toEqual(descriptions)
  expect(topThree[1]).toMatchObject({ weightKGDescription: 100 })

  // Rep counts without records still get a key, with two empty lists.
  const merged = mergeActualAndEstimated(createRepsMaxIndex(lifted), createRepsMaxIndex(estimated))
  expect([merged['5RM']!.actual.length, merged['5RM']!.estimated.length, merged['10RM']]).toEqual([
    2,
    3,
    { actual: [], estimated: [] },
  ])
})
