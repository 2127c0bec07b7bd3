/*
 * Checks how a slot's preferences rewrite a programmed lift. The rep ranges on offer are tested
 * alone first, then the rules for a single group of work sets, and finally a whole lift with
 * exercise, sets, rep range and top sets together. Most cases share one week, the second of a
 * four-week block, because load and set steps depend on where the week stands.
 */
import { expect, test } from 'vitest'
import type { OrvaneSetGroup, SetGroupPreference, SlotPreferences } from '#/model/slotTypes'
import type { CycleStructureBlock, ProgramDayLift } from '#/model/types'
import { generateWorkingSetsData } from './repRanges'
import { applySlotPreferences, getOverriddenLift } from './slotPreferences'

// Neighbouring ranges share an end, so each starts where the one before stops. At the bottom they
// collapse to 1-1 instead of reaching zero.
test.each([
  ['nothing programmed', undefined, '1 2 3 4 5'],
  ['one count', [5], '3 4 5 6 7'],
  ['never below one', [1], '1 1 1 2 3'],
  ['a range', [8, 10], '5-6 6-8 8-10 10-12 12-15'],
  ['a range that skips a step', [3, 5], '1-2 2-3 3-5 5-6 6-8'],
  ['the lowest range', [1, 2], '1-1 1-1 1-2 2-3 3-4'],
  ['the highest range', [25, 30], '15-20 20-25 25-30 30-33 33-38'],
  ['counts between the steps', [7, 9], '5-6 6-7 7-9 9-10 10-12'],
])('rep ranges around the programmed one: %s', (_case, reps, expected) => {
  expect(
    generateWorkingSetsData(reps)
      .map(range => range.join('-'))
      .join(' '),
  ).toBe(expected)
})

const block: CycleStructureBlock = {
  startingWeek: 1,
  type: 'H',
  cycle: ['H41_1', 'H42_1', 'H43_1', 'H44_1'],
}
/**
 * The code reads as step 3, since T1, T2 and week 1 come before it in the progressions.
 */
const secondWeek = { blockType: 'H42_1', cycleStructure: { H41: block } }

const createLift = (workSets: OrvaneSetGroup, topSets?: OrvaneSetGroup): ProgramDayLift => ({
  liftID: 0,
  isOrvaneProgram: true,
  sets: 3,
  exercise: { exerciseShortcode: 'SQ0', movement: 'SQ', type: '1' },
  volume: { orvaneWorkSets: workSets, ...(topSets && { orvaneTopSets: topSets }) },
})
const programmed: OrvaneSetGroup = {
  reps: [5],
  rpe: [7],
  rir: [3],
  percentage: [0.82],
  sets: [3],
  wsIsUsed: true,
}

// Each row gives the preference and only the fields that matter in the result. The load step is
// read at position 1 + step 3 = 4, and a hundredth of its 0.05 turns 0.8 into 0.8005. Limits show
// in the extremes: 5 + 26 reps stop at 30, 3 - 4 sets at 1, and RPE 3 and 11 at 4 and 10.
test.each<[string, SetGroupPreference, Partial<OrvaneSetGroup>]>([
  ['nothing set', { wsPreferenceIsActive: false, wsIsUsed: false, reps: null, rpe: null }, programmed],
  [
    // The cell for five reps nearest to 80 stands at RPE 6.
    'a percentage of the max brings its effort',
    { wsIsPercentageOverride: true, percentage: [0.8] },
    { percentage: [0.8], rpe: [6], rir: [4], wsIsPercentageOverride: true, wsIgnoreProgressions: true },
  ],
  [
    'a percentage for more reps than programmed',
    { wsIsPercentageOverride: true, percentage: [0.8], wsRepAdjustment: 1 },
    { reps: [6], rpe: [7], rir: [3] },
  ],
  ['a near maximal percentage', { wsIsPercentageOverride: true, percentage: [0.95] }, { rpe: [9], rir: [1] }],
  [
    // Week 2 stands at position 1 of its block and at step 3 of the progressions.
    'a hundredth of the load step',
    { wsIsPercentageOverride: true, percentage: [0.8], wsLoadProgression: [0, 0, 0, 0, 0.05, 0] },
    { percentage: [0.8005] },
  ],
  ['more reps', { wsRepAdjustment: 26, rpe: [3] }, { reps: [30], rpe: [4] }],
  ['fewer sets', { wsSetAdjustment: -4 }, { sets: [1] }],
  ['an adjustment of an unused group', { wsRepAdjustment: 2, wsIsUsed: false }, { reps: [5] }],
  [
    'explicit values win over adjustments',
    {
      wsPreferenceIsActive: true,
      wsIgnoreProgressions: true,
      wsRepAdjustment: 2,
      reps: [0],
      rpe: [11],
      rir: [0],
    },
    { reps: [1], rpe: [10], rir: [0], percentage: [0.82], wsIsUsed: true },
  ],
  [
    'explicit values of a preference that is switched off',
    { wsPreferenceIsActive: false, wsIgnoreProgressions: true, reps: [12] },
    { reps: [5] },
  ],
])('work sets as preferred: %s', (_case, orvaneWorkSets, expected) => {
  const updated = applySlotPreferences(createLift(programmed), { volume: { orvaneWorkSets } }, secondWeek)
  expect(updated.volume?.orvaneWorkSets).toMatchObject(expected)
})

test('the slot’s exercise, sets and rep range, on a copy', () => {
  // The nested main lift has to receive the week's set count too.
  const lift = {
    ...createLift(programmed, { reps: [3], tsIsUsed: true }),
    fullMainLift: createLift(programmed),
  }
  // A deep copy, because a shallow one would share the nested groups and change along with them.
  const before = structuredClone(lift)
  const preferences: SlotPreferences = {
    exercises: { exerciseShortcode: 'SQ3' },
    sets: 4,
    setProgression: [0, 0, 0, -2, 0, 0],
    volume: {
      orvaneWorkSets: { wsRepPreference: true, wsRepPreferenceIndex: 4, wsRepProgression: null },
      orvaneTopSets: { tsPreferenceIsActive: true, tsIsUsed: false },
    },
  }
  // Index 4 picks the last of 3, 4, 5, 6, 7 reps. Step 3 of the set progression takes 2 from the
  // preferred 4 sets; both groups apply it, but each starts from the preference, so it isn't
  // subtracted twice.
  const updated = applySlotPreferences(lift, preferences, secondWeek)
  expect(updated).toMatchObject({
    exercise: { exerciseShortcode: 'SQ3' },
    sets: 2,
    volume: { orvaneWorkSets: { reps: [7] }, orvaneTopSets: { reps: [3], tsIsUsed: false } },
    fullMainLift: { sets: 2 },
  })
  // Editors show the slot in any week, with the program's exercise and reps.
  expect(getOverriddenLift(lift, preferences)).toMatchObject({ exercise: lift.exercise, sets: 4 })
  // Both calls must leave the program's own lift untouched, down to its set groups.
  expect(lift).toEqual(before)
})
