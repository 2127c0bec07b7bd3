/*
 * Checks how logged estimates and the stored max combine into rolling maxes, with a fixed `now` so
 * that the week limits stay put.
 */
import { expect, test } from 'vitest'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { getRollingMaxes } from './rollingMax'

const now = new Date('2026-03-02T00:00:00Z')
/**
 * Pounds are simply twice the kilograms, so a result shows which field was read.
 */
const record = (date: string, weightKG: number, fields?: object) => ({
  date,
  weightKG,
  weightLB: weightKG * 2,
  orvaneSetType: 'workSet' as const,
  ...fields,
})
const withMax = (amount: number, units: 'kg' | 'lb', exerciseUnits = units): ExerciseSettings => ({
  units: exerciseUnits,
  max: { amount, units, isEstimate: false, date: now },
})

test('recent weeks count most, and the stored max half', () => {
  // This week and four weeks back.
  const records = [record('2026-03-01', 100), record('2026-01-28', 90)]
  // Weights are 12² = 144 and 8² = 64, so (144 × 100 + 64 × 90) / 208 = 96.92; the average then
  // goes halfway to 100.
  const maxes = getRollingMaxes(records, withMax(100, 'kg'), now)
  expect(maxes.workSet).toBeCloseTo(96.92, 2)
  expect(maxes.average).toBeCloseTo(98.46, 2)
  expect(maxes.topSet).toBe(100)
  expect(getRollingMaxes(records, { units: 'lb' }, now).average).toBeCloseTo(193.85, 2)
})

test('a week includes its start and ends before now; older than twelve weeks counts no more', () => {
  // The first date weighs 100, later ones 90, and a result of 80 means that no record counted.
  const inWeeks = (...dates: string[]) =>
    getRollingMaxes(
      dates.map((date, index) => record(date, index ? 90 : 100)),
      withMax(80, 'kg'),
      now,
    ).workSet
  const [latest, secondLatest] = [144, 121]
  // A week ago to the day is still the latest week.
  expect(inWeeks('2026-02-23', '2026-02-22')).toBeCloseTo(
    (100 * latest + 90 * secondLatest) / (latest + secondLatest),
  )
  expect(inWeeks('2026-03-02')).toBe(80)
  // The twelfth week has the least weight, but alone it still decides the mean.
  expect([inWeeks('2025-12-08'), inWeeks('2025-12-07')]).toEqual([100, 80])
})

test('sets too light to judge by and sets without a load', () => {
  // The light set still counts over all sets, (60 + 100) / 2 = 80, but not for its kind.
  const light = record('2026-03-01', 60, { subFourRpe: true })
  const maxes = getRollingMaxes([light, record('2026-03-01', 0)], withMax(100, 'kg'), now)
  expect(maxes).toMatchObject({ workSet: 100, average: 80 })
})

test('the stored max is read in the exercise’s unit', () => {
  // 198.5 lb is read as 90 kg, and (110 + 90) / 2 = 100.
  expect(getRollingMaxes([record('2026-03-01', 110)], withMax(198.5, 'lb', 'kg'), now).average).toBe(100)
  expect(getRollingMaxes([], withMax(198.5, 'lb', 'kg'), now)).toMatchObject({ average: 90, lastSet: 90 })
  expect(getRollingMaxes([], undefined, now)).toMatchObject({ average: 0, lastSet: 0 })
})
