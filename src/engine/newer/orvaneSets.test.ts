/*
 * Follows a lift's stored set groups all the way to what the lifter reads. The first tests cover
 * which kinds of sets come in and in what order, how a deload cuts their number, and how a week's
 * step changes reps, RPE and percentage. The later ones turn such values into a load, a range and
 * a text. They share a few fixtures, and loads are worked out by hand from a max of 200 or 75.
 */
import { expect, test } from 'vitest'
import { findSetGroupTemplate } from '#/data/setGroups'
import type { OrvaneSetGroup } from '#/model/slotTypes'
import type { LiftVolume } from '#/model/types'
import { getOrvaneIntensity, getOrvaneIntensityRpeOrRange, getOrvaneWeightToLift } from './orvaneIntensity'
import { getOrvaneSetValues } from './orvaneLift'
import { getOrderedOrvaneSetValues, getTransformedOrvaneSetValues } from './orvaneSets'

const workSets = { orvaneWorkSets: { wsIsUsed: true } }
const allSets = {
  orvaneTopSets: { tsIsUsed: true },
  orvaneIntermediateSets: { isIsUsed: true },
  ...workSets,
  orvaneLastSets: { lsIsUsed: true },
}

test.each<[string, LiftVolume, number, string]>([
  ['one of four kinds', allSets, 1, 'W'],
  ['two', allSets, 2, 'top W'],
  ['three', allSets, 3, 'top W last'],
  ['six', allSets, 6, 'top intermediate W work work last'],
  ['nothing used', {}, 2, 'work work'],
  ['top sets alone', { orvaneTopSets: { tsIsUsed: true } }, 2, 'top work'],
])('the order of sets: %s', (_case, volume, count, expected) => {
  // Six sets fill up as work, top, last, intermediate, work, work, and are then sorted. With
  // nothing used no set is marked as the first work set, so no W shows up.
  const sets = getOrderedOrvaneSetValues({ volume }, count)
  // W is the first work set.
  const kinds = sets.map(({ type, data }) => (data.isFirstWS ? 'W' : type.replace('Set', '')))
  expect(kinds.join(' ')).toBe(expected)
  // Numbers are given after sorting, so they run from 1 in the order in which the sets are done.
  expect(sets.map(({ set }) => set)).toEqual(sets.map((_, index) => index + 1))
})

test.each([
  [0, 2],
  [1, 3],
  [-1, 2],
  [-5, 0],
])('a day with a deload has half of its sets: four and a change of %i make %i', (change, count) => {
  // Nothing is logged here, so the planned count alone decides: 4 + 1 = 5 gives 3, as halves round
  // up, and 4 - 5 stops at 0.
  const lift = { liftID: 0, exercise: {}, sets: 4, volume: workSets }
  const day = {
    lift,
    preferences: null,
    readiness: 5,
    blockType: 'S41_1',
    cycleStructure: undefined,
  } as const
  expect(getOrvaneSetValues({ ...day, userSetModifications: change }).sets).toHaveLength(count)
})

test('a squat from its template to loads: week 1 of a strength block', () => {
  const volume = structuredClone(findSetGroupTemplate('S41_1', '1')!.volume)
  // The week is written into a clone, which leaves the template as it was for other users of it.
  // Index 2 is the step of week 1, behind T1 and T2.
  for (const group of Object.values(volume)) group.weekIndex = 2
  const sets = getTransformedOrvaneSetValues({ volume }, 3).map(({ type, data }) => ({
    type,
    reps: data.reps,
    rpe: data.rpe,
    percent: data.percentage?.map(value => value * 100),
    load: getOrvaneWeightToLift(data, { units: 'kg' }, 200, null),
  }))
  // 83.2 % of 200 is 166.4, which rounds to 167.5. The percentage went through a division and a
  // multiplication by 100, hence the comparison with a tolerance.
  expect(sets).toEqual([
    { type: 'topSet', reps: [3], rpe: [6], percent: [expect.closeTo(83.2)], load: 167.5 },
    { type: 'workSet', reps: [5], rpe: [6], percent: [80], load: 160 },
    { type: 'workSet', reps: [5], rpe: [6], percent: [80], load: 160 },
  ])
})

test.each<[string, OrvaneSetGroup, Partial<OrvaneSetGroup>]>([
  [
    'reps never fall below one',
    { reps: [3], rpe: [8], wsRepProgression: [0, -2] },
    { reps: [1], rpe: [8], percentage: [expect.closeTo(0.9165)] },
  ],
  [
    'RPE stays within 4 to 10',
    { reps: [1], rpe: [9.5], wsRpeProgression: [0, 1] },
    { rpe: [10], percentage: [1] },
  ],
  [
    'as many as possible keeps its stored load',
    { reps: [-1], rpe: [8], percentage: [0.6], wsRepProgression: [3, 3] },
    { reps: [-1], percentage: [0.6] },
  ],
  [
    'an overridden percentage takes the load step and stops at the max',
    { reps: [2], rpe: [8], percentage: [0.98], wsIsPercentageOverride: true, wsLoadProgression: [0, 0.05] },
    { percentage: [1] },
  ],
  [
    'nor does it fall below 30 percent',
    { reps: [2], rpe: [8], percentage: [0.3], wsIsPercentageOverride: true, wsLoadProgression: [0, -0.025] },
    { percentage: [0.3] },
  ],
])('this week’s values: %s', (_case, group, expected) => {
  // Index 1 takes the second number of a progression: 3 - 2 reps make 1, RPE 9.5 + 1 stops at 10,
  // and 0.98 + 0.05 stops at 1.
  const volume = { orvaneWorkSets: { ...group, wsIsUsed: true, weekIndex: 1 } }
  expect(getTransformedOrvaneSetValues({ volume }, 1)[0]!.data).toMatchObject(expected)
})

const kilograms = { weightIncrement: 2.5, units: 'kg' as const }
const half: OrvaneSetGroup = { reps: [10], rpe: [8], percentage: [0.5] }
const asManyAsPossible: OrvaneSetGroup = { reps: [-1], rpe: [7, 8], percentage: [0] }

test('intensity in words', () => {
  const common = { exerciseDetails: kilograms, maxAmount: 200, units: 'kg' }
  expect(getOrvaneIntensity({ ...common, data: half })).toBe('RPE 8 (~97.5-102.5 kg)')
  expect(getOrvaneIntensity({ ...common, data: half, showOnlyRPE: true })).toBe('RPE 8')
  // A percentage of -1 stands for no prescribed load, which leaves the effort alone.
  expect(getOrvaneIntensity({ ...common, data: { ...half, percentage: [-1] } })).toBe('RPE 8')
  expect(getOrvaneIntensity({ ...common, data: asManyAsPossible, weight: '80' })).toBe('(80 kg)')
})

// The range is 2.5 % to either side, each end rounded by itself. For 37.5 that is 36.6 and 38.4,
// which both round back to 37.5. For as many reps as possible a max of 0 still gives a range, but
// null doesn't.
test.each<[string, OrvaneSetGroup, number | null, unknown, string | null]>([
  ['a prescribed load', half, 200, 100, '~97.5-102.5 kg'],
  ['a light load', half, 75, 37.5, '~37.5-37.5 kg'],
  ['an exact load', { ...half, wsIsPercentageOverride: true }, 200, 100, '100 kg'],
  ['no max', half, 0, [], null],
  ['no load prescribed', { ...half, percentage: [-1] }, 200, [], null],
  ['as many as possible', asManyAsPossible, 0, '80', '80 kg'],
  ['as many as possible without a max', asManyAsPossible, null, '80', null],
])('load and range: %s', (_case, data, max, load, range) => {
  expect(getOrvaneWeightToLift(data, kilograms, max, '80')).toEqual(load)
  // The kind of set has to be passed, as the override flag is looked up by its prefix.
  expect(getOrvaneIntensityRpeOrRange(data, kilograms, max, 'kg', '80', 'workSet').range).toBe(range)
})

test('without an increment pounds go by fives', () => {
  // 51 % of 200 is 102: steps of 5 give 100, where steps of 2.5 would give 102.5.
  expect(getOrvaneWeightToLift({ ...half, percentage: [0.51] }, { units: 'lb' }, 200, null)).toBe(100)
})
