/*
 * Checks the estimate of a one-rep max, the charts behind it and the conversion of loads between
 * kilograms and pounds. The expected numbers are fixed, so a change to a chart cell or a rounding
 * step shows up here.
 */
import { expect, test } from 'vitest'
import { getEstimatedMaxRange, getRelativeIntensity } from './estimatedMax'
import { convertLoad, convertToKG, convertToLB } from './loadUnits'
import { findNearestRpe, ModernizedRPEChart, RPEChart } from '#/data/rpeChart'

// For 100 kg, five reps at RPE 8, the chart gives 120 and the linear formula 122.5. Their middle,
// 121.25, rounds up to 122.5; less 2.5 percent it is 118.2, which rounds up to 120.
test.each([
  ['five reps', { weight: 100, reps: 5, rpe: 8, units: 'kg' }, [120, 122.5]],
  ['typed texts', { weight: '100', reps: '5', rpe: '8', units: 'kg' }, [120, 122.5]],
  ['pounds', { weight: 225, reps: 5, rpe: 8, units: 'lb' }, [275, 280]],
  ['six reps', { weight: 100, reps: 6, rpe: 7, units: 'kg' }, [122.5, 127.5]],
  ['more than twelve reps', { weight: 100, reps: 15, rpe: 8, units: 'kg' }, [140, 147.5]],
  ['a single with nothing left', { weight: 181, reps: 1, rpe: 10, units: 'kg' }, [181, 181]],
  ['a single beyond RPE 10', { weight: 181, reps: 1, rpe: 10.5, units: 'kg' }, [181, 181]],
  ['no reps left', { weight: 100, reps: 2, rpe: 12, units: 'kg' }, [0, 0]],
  ['no weight', { weight: '', reps: 5, rpe: 8, units: 'kg' }, [0, 0]],
  ['an unreadable effort', { weight: 100, reps: 5, rpe: 'hard', units: 'kg' }, [0, 0]],
  ['an accessory', { weight: 50, reps: 10, rpe: 8, units: 'kg', isAccessory: true }, [64, 68]],
] as const)('the max behind %s', (_case, set, range) => {
  expect(getEstimatedMaxRange(set)).toEqual(range)
})

test('cells of the charts', () => {
  const modern = [
    [1, 10],
    [1, 9.5],
    [5, 8],
    [10, 10],
    [12, 6],
    [63, 0],
  ] as const
  expect(modern.map(([reps, rpe]) => ModernizedRPEChart[reps]?.[rpe])).toEqual([
    100, 97.1, 83.2, 78.5, 70, 27.5,
  ])
  expect([RPEChart[3]?.[8.5], RPEChart[2]?.[7.5], RPEChart[30]?.[0.5], RPEChart[1]?.[0]]).toEqual([
    87.8,
    87,
    9.4,
    undefined,
  ])
})

test('of equally near cells the whole RPE comes first', () => {
  // 85 is 5 away from both 90 and 80, so RPE 10 beats 9.5.
  expect(findNearestRpe({ 10: 90, 9.5: 80, 9: 70 }, 85)).toBe(10)
  expect(findNearestRpe({ 10: 90, 9.5: 80, 9: 70 }, 75)).toBe(9)
  expect(findNearestRpe(ModernizedRPEChart[5]!, 80)).toBe(6)
})

test('relative intensity', () => {
  // Each cell is measured against RPE 10 for the same reps, so five reps at RPE 10 are 100
  // percent.
  expect([getRelativeIntensity(1, 8), getRelativeIntensity(5, 10)]).toEqual([91.7, 100])
  expect([getRelativeIntensity(64, 10), getRelativeIntensity(5, 7.25)]).toEqual([null, null])
})

test('loads in the other unit', () => {
  expect([convertToLB(100), convertToKG(225)]).toEqual([225, 102.5])
  // A load already in the wanted unit isn't rounded: 101 stays 101. The last call sets its own
  // step of 1 and gets 220, not 225.
  expect([
    convertLoad(101, 'kg', 'kg'),
    convertLoad(225, 'lb', 'kg'),
    convertLoad(100, 'kg', 'lb', 1),
  ]).toEqual([101, 102.5, 220])
})
