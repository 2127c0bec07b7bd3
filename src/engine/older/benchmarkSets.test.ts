/*
 * Checks how benchmark sets take over a plan's first sets and how the drop sets behind them are
 * repeated or cut until the session's stress comes near the planned total. One test fixes the
 * stress figures themselves, and the later ones compare whole plans through short strings of
 * number, type and reps.
 */
import { expect, test } from 'vitest'
import {
  generateBenchmarkSetValue,
  modifySetsWithBenchmarkAndStress,
  modifySetsWithBenchmarkSettings,
  modifySetsWithStressIndex,
  parseBenchmarkSetting,
} from './benchmarkSets'
import type { SetKind, SetValue } from './setValue'
import { getNearestRPE, getSingleSetStresses, sumSetCollectionStresses } from './stress'
import { createSetValue } from '../testing'

/**
 * The fraction is of the max for a top set, but for a later set with `hasDrop` it is of the top
 * set: 0.9 behind 0.86 means 0.774 of the max.
 */
const createSet = (set: number, type: SetKind, reps: number, fraction: number, hasDrop = true): SetValue =>
  createSetValue({ set, type, reps: [reps], percentage: [fraction], intensity: [fraction], hasDrop })

/** A top set of three and drop sets at 90 % of it. */
const plan = (count: number): SetValue[] =>
  Array.from({ length: count }, (_, index) =>
    index === 0 ? createSet(1, 'topSet', 3, 0.86) : createSet(index + 1, 'dropSet', 3, 0.9),
  )

const summary = (sets: readonly SetValue[]) => sets.map(set => `${set.set} ${set.type} ${set.reps}`)

test('benchmark settings', () => {
  expect(parseBenchmarkSetting('5@8')).toEqual({ reps: 5, RPE: 8 })
  expect(parseBenchmarkSetting('AMRAP')).toEqual({ reps: 'AMRAP' })
  for (const setting of ['10@8', '5@7.5', '5x8', '', null])
    expect(parseBenchmarkSetting(setting)).toBeUndefined()
  // Neither digit of a setting may run to two, so "10@8" doesn't parse and the base set comes back
  // as a top set, with only its number replaced.
  const baseSetValue = createSet(1, 'topSet', 3, 0.86)
  expect(generateBenchmarkSetValue({ baseSetValue, benchmarkSetting: '10@8', setNumber: 1 })).toEqual(
    baseSetValue,
  )
})

test('the stress of a set and of a plan', () => {
  expect(getSingleSetStresses({ reps: 5, RPE: 8 })).toEqual({ total: 90, metabolic: 100, central: 80 })
  expect(getSingleSetStresses({ reps: 15, RPE: 5 })).toEqual({ total: 40, metabolic: 60, central: 10 })
  expect(getSingleSetStresses({ reps: -1 })).toEqual({ total: 120, metabolic: 180, central: 50 })
  // Reps without a stress give undefined, not zero, so that a plan holding them isn't taken for an
  // easy one.
  expect(getSingleSetStresses({ reps: 16, RPE: 8 })).toBeUndefined()
  expect(getNearestRPE(5, 80)).toBe(6)
  expect(sumSetCollectionStresses(plan(4))?.total).toBe(200)
  // Straight sets are fractions of the max even where the second one stands for a drop set.
  const straight = [createSet(1, 'topSet', 5, 0.832, false), createSet(2, 'dropSet', 5, 0.832, false)]
  expect(sumSetCollectionStresses(straight)?.total).toBe(180)
})

// Each row gives the planned count, the settings and the sets expected. Drop sets are added or cut
// until the total is nearest the plan's, though one stays if any stood behind the benchmarks. The
// second benchmark goes only when the nearest total is still 100 or more too high. Without drop
// sets the difference counts as 0, so both benchmarks stay.
test.each<[string, number, string[], string[]]>([
  [
    'one benchmark is about as hard as the top set',
    4,
    ['5@8'],
    ['benchmarkSet 5', 'dropSet 3', 'dropSet 3', 'dropSet 3'],
  ],
  [
    'a lighter one leaves room for a set more',
    4,
    ['1@7'],
    ['benchmarkSet 1', ...Array<string>(4).fill('dropSet 3')],
  ],
  ['a second one costs a drop set', 4, ['5@8', 'AMRAP'], ['benchmarkSet 5', 'benchmarkSet -1', 'dropSet 3']],
  ['a second one that is too much goes again', 3, ['5@9', 'AMRAP'], ['benchmarkSet 5', 'dropSet 3']],
  ['benchmarks alone are never shortened', 2, ['5@9', 'AMRAP'], ['benchmarkSet 5', 'benchmarkSet -1']],
])('%s', (_, count, benchmarkTopSetSettings, expected) => {
  const sets = modifySetsWithBenchmarkAndStress(plan(count), { benchmarkTopSetSettings })
  expect(summary(sets)).toEqual(expected.map((text, index) => `${index + 1} ${text}`))
  // Logging one set must not touch another.
  expect(new Set(sets.map(set => set.performance)).size).toBe(sets.length)
})

test('drop sets behind a benchmark are fractions of the max', () => {
  const [benchmark, dropSet] = modifySetsWithBenchmarkSettings(plan(2), ['5@8'])
  expect(benchmark).toMatchObject({ intensity: [8], rpe: [8] })
  expect(benchmark!.percentage[0]).toBeCloseTo(0.832, 10)
  // The reference is the top set that the benchmark replaced, giving 0.774; the benchmark's own
  // 0.832 would give about 0.749.
  expect(dropSet!.intensity[0]).toBeCloseTo(0.86 * 0.9, 10)
  // Straight sets that go by effort take the fraction that the chart gives for it.
  const byEffort = [1, 2].map(set => createSet(set, 'straightSets', 5, -1, false))
  expect(modifySetsWithBenchmarkSettings(byEffort, ['5@8'])[1]!.intensity[0]).toBeCloseTo(0.832, 10)
})

test('between two equally near lengths the longer one wins', () => {
  const planned = [createSet(1, 'topSet', 2, 0.949)]
  const candidates = [
    createSet(1, 'benchmarkSet', 5, 0.832),
    createSet(2, 'dropSet', 1, 0.9165),
    createSet(3, 'dropSet', 1, 0.9165),
  ]
  const totals = [planned, candidates, candidates.slice(0, 2)].map(
    sets => sumSetCollectionStresses(sets)?.total,
  )
  // The plan asks for 180. Three sets are 30 over and two are 30 under, and a shorter length must
  // be strictly nearer to win.
  expect(totals).toEqual([180, 210, 150])
  expect(modifySetsWithStressIndex(planned, candidates)).toHaveLength(3)
})

test('sets that the stress tables leave out keep their number', () => {
  const planned = [createSet(1, 'topSet', 20, 0.5), createSet(2, 'dropSet', 20, 0.9)]
  // Twenty reps have no stress, so there is no total to aim for and the candidates come back
  // uncounted.
  const sets = modifySetsWithBenchmarkAndStress(planned, { benchmarkTopSetSettings: ['5@8'] })
  expect(summary(sets)).toEqual(['1 benchmarkSet 5', '2 dropSet 20'])
})
