/*
 * Checks `getSetRow` and the chart lookup with literal numbers. The helpers build an exercise with
 * a max, a logged set and a set value, and `read` puts them together into one call, so a test
 * names just what it changes. Unless overridden, a set is five reps at RPE 8 with 80 % of the max.
 * The tests go from main lifts to drop sets, which need the first set's log, then to the other
 * kinds of lift, the expected performance and the fraction of the max.
 */
import { expect, test } from 'vitest'
import type { ExerciseSettings, SetPerformance, WeightUnit } from '#/model/exerciseTypes'
import type { EngineLift } from './liftKinds'
import { averagePercentageOf1RMBasedOnPerformance, getSetRow } from './setRow'
import type { SetValue } from './setValue'
import { createSetValue } from '../testing'

/**
 * The max may have a unit of its own, so that a row can force a conversion; otherwise it shares
 * the exercise's.
 */
const exercise = (units: WeightUnit, amount: number, maxUnits = units): ExerciseSettings => ({
  units,
  max: { amount, units: maxUnits, isEstimate: false, date: '2026-01-05' },
})

const logged = (weight: string, reps: string, rpe: string, units: WeightUnit = 'kg'): SetPerformance => ({
  weight,
  reps,
  rpe,
  units,
})

/**
 * Without `first` the set stands in as its own first set, but as a second, equal object: the `set
 * === firstSet` check in `getBaseWeight` doesn't hold between the two.
 */
const read = (
  set: Partial<SetValue>,
  exerciseDetails = exercise('kg', 100),
  lift: EngineLift = {},
  first: Partial<SetValue> = set,
) => getSetRow({ set: createSetValue(set), setValues: [createSetValue(first)], lift, exerciseDetails })

// An undefined exercise falls back to the 100 kg max of `read`. The adjusted rows sit on either
// side of `MAX_INTENSITY_ADJUSTMENT`: 0.8 - 0.15 still gives 65 kg, while -0.16 ends the lift. The
// deload rows need a chart load at least one increment heavier: 64 kg goes up to 65, well below
// 77.5, but 76 kg already goes up to 77.5.
test.each<[string, Partial<SetValue>, ExerciseSettings | undefined, string]>([
  ['rounded up', { intensity: [0.81] }, undefined, '82.5kg'],
  ['an exact load, which noise would raise', { intensity: [0.55] }, undefined, '55kg'],
  ['all there is', { intensity: [1] }, undefined, '100kg'],
  ['a range', { intensity: [0.75, 0.8] }, undefined, '75 - 80kg'],
  ['a range of equal values', { intensity: [0.75, 0.75] }, undefined, '75kg'],
  ['adjusted', { intensityAdj: -0.15 }, undefined, '65kg'],
  ['spent', { intensityAdj: -0.16 }, undefined, 'FINISH'],
  ['a max in pounds', {}, exercise('kg', 400, 'lb'), '145kg'],
  ['a max in kilograms', { weightIncrement: 5 }, exercise('lb', 102.5, 'kg'), '185lb'],
  ["last week's weight, whatever unit the max has", { shifter: 90 }, exercise('kg', 400, 'lb'), '72.5kg'],
  ['no max', {}, { units: 'kg' }, ' - '],
  ['no weight last week', { shifter: -1, intensity: [8] }, undefined, '8 RPE'],
  ['effort', { intensity: [7, 8] }, undefined, '7 - 8 RPE'],
  ['effort on a bad day', { intensity: [8], intensityAdj: -0.08 }, undefined, '6 RPE'],
  // Five reps at RPE 8 less five percent are 78.2 % of 100 kg.
  ['a light deload', { shifter: 80, isDeload: true }, undefined, '65 - 77.5kg'],
  ['a deload near the chart', { shifter: 95, isDeload: true }, undefined, '77.5kg'],
])('a main lift: %s', (_, set, exerciseDetails, text) => {
  expect(read(set, exerciseDetails).text).toBe(text)
})

test('drop sets follow the first set, in whatever unit it was logged', () => {
  const dropSet: Partial<SetValue> = { set: 2, type: 'dropSet', intensity: [0.9] }
  const after = (first: Partial<SetValue>) => read(dropSet, exercise('kg', 100), {}, first).text
  // With nothing logged, the base has no amount and the row shows no load.
  expect(after({ type: 'topSet' })).toBe(' - ')
  expect(after({ type: 'topSet', performance: logged('100', '3', '8') })).toBe('90kg')
  // 90 % of 220 lb is 198 lb, about 89.8 kg, which rounds to 90.
  expect(after({ type: 'topSet', performance: logged('220', '3', '8', 'lb') })).toBe('90kg')
  // Done with another exercise before a swap, it says nothing: what was planned for it counts.
  const before = { ...logged('150', '3', '8'), exerciseShortcode: 'SQ5' }
  // The planned 80 kg is the base, and 90 % of it, 72 kg, goes up to 72.5. The logged 150 kg would
  // have given 135.
  expect(after({ type: 'topSet', intensity: [0.8], performance: before })).toBe('72.5kg')
  // A benchmark set points to a max: 83.2 kg for five at RPE 8.
  expect(after({ type: 'benchmarkSet', performance: logged('83.2', '5', '8') })).toBe('90kg')
  // A failed one can't.
  expect(after({ type: 'benchmarkSet', performance: logged('83.2', '0', '10') })).toBe(' - ')
})

test.each<[EngineLift, number[], string]>([
  [{ isAccessory: true }, [2, 3], '2 - 3 RIR'],
  [{ isAccessory: true, isCarrying: true }, [40], '40 yards'],
  [{ isAccessory: true, isJumping: true }, [0.55], '55% of max'],
  [{ isRehab: true }, [100], '100kg'],
  [{ isRehab: true }, [], ' - '],
])('%j with %j reads "%s"', (lift, intensity, text) => {
  expect(read({ intensity }, undefined, lift).text).toBe(text)
})

test('the logging screen expects what the row asks for', () => {
  const expected = { reps: [5], rpe: [8], weight: [], units: 'kg' }
  expect(read({}).expectedPerformance).toEqual({ ...expected, weight: [80] })
  expect(read({ intensity: [7] }).expectedPerformance).toEqual({ ...expected, rpe: [7] })
  // An adjustment beyond the limit empties the weights, though 60 kg could still be worked out.
  expect(read({ intensityAdj: -0.2 }).expectedPerformance).toEqual(expected)
  // Reps and effort come from the lift's `repsPerSet` and `RIR` here, not from the set.
  const bridge: EngineLift = { isBridge: true, isAccessory: true, repsPerSet: [8, 12], RIR: [3] }
  expect(read({}, undefined, bridge).expectedPerformance).toEqual({ ...expected, reps: [8, 12], rpe: [3] })
})

test('a logged set as a fraction of the max', () => {
  const fraction = (reps: string, rpe: string) =>
    averagePercentageOf1RMBasedOnPerformance({ performance: logged('100', reps, rpe) })
  expect(fraction('5', '8')).toBeCloseTo(0.832, 10)
  // More than twenty reps count as twenty.
  expect(fraction('25', '8')).toBe(fraction('20', '8'))
  // The chart has no row for 0 reps and no column for RPE 7.3.
  expect([fraction('0', '8'), fraction('5', '7.3')]).toEqual([null, null])
})
