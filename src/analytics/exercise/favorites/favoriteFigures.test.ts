/*
 * Checks the figures of favourites and competition lifts, and how weights are written, on small
 * hand-made records without a store.
 */
import { expect, test } from 'vitest'
import type { SetRecord } from '../../history/exerciseRecords'
import { formatWeight, getFavoriteFigures, getLiftFigures } from './favoriteFigures'

/**
 * Kilograms in one pound.
 */
const POUND = 0.45359237

/**
 * Holds just the fields needed here, hence the cast.
 */
const record = (weightKG: number, unit: 'kg' | 'lb') =>
  ({ weightKG, weightLB: weightKG / POUND, unit, date: '2024-03-01' }) as SetRecord

test('a card shows the recorded max, without one the heaviest set in its own unit', () => {
  // 225 lb is about 102.06 kg, so it beats the 100 kg set although the units differ.
  const sets = { heaviest: [record(100, 'kg'), record(225 * POUND, 'lb')], highestEstimatedMaxes: [] }
  const max = { amount: 140, units: 'kg', isEstimate: false, date: new Date() } as const
  expect(getFavoriteFigures({ max, ...sets })).toEqual({
    value: 140,
    unit: 'kg',
    e1RM: '-',
    trend: 'lower',
  })
  // Converting to kilograms and back may not give exactly 225.
  expect(getFavoriteFigures(sets)).toMatchObject({ value: expect.closeTo(225), unit: 'lb' })
  expect(getFavoriteFigures({ heaviest: [], highestEstimatedMaxes: [] })).toMatchObject({ unit: undefined })
  // A load of zero counts as no weight.
  const pullUps = { heaviest: [record(0, 'kg')], highestEstimatedMaxes: [] }
  expect(getFavoriteFigures(pullUps)).toMatchObject({ value: undefined, e1RM: '-' })
})

test('the estimated max of a lift without a recorded one is in the unit of its sets', () => {
  const sets = { heaviest: [], highestEstimatedMaxes: [record(150, 'kg')] }
  expect(getLiftFigures(sets)).toMatchObject({ value: undefined, e1RM: 150, unit: 'kg' })
})

// 99.9 becomes "100.0" because the decimals depend on the weight before rounding.
test.each([
  [102.25, 'kg', '102.5'],
  [100, 'kg', '100'],
  [99.9, 'kg', '100.0'],
  [142.5, 'kg', '142.5'],
  [225.5, 'lb', '226'],
  [undefined, 'kg', '-'],
] as const)('writes %s %s as %s', (weight, unit, text) => {
  expect(formatWeight(weight, unit)).toBe(text)
})
