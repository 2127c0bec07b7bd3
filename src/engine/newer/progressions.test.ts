/*
 * Pins down how a week code picks a step of a progression, and what that step does to reps, RPE
 * and the number of sets. One cycle structure, an H block that starts with its T2 week, serves the
 * tests that depend on the block. The last test splits a number of sets among the kinds.
 */
import { expect, test } from 'vitest'
import type { CycleStructureBlock } from '#/model/types'
import {
  distributeOrvaneSets,
  getOrvaneProgressionValue,
  getOrvaneSetsProgressionValue,
  getProgressionOffset,
  getProtocolsProgressionOffset,
  getWeekSetCount,
} from './progressions'

const cycleStructure: Record<string, CycleStructureBlock> = {
  H41: { startingWeek: 1, type: 'H', cycle: ['H4T2_1', 'H41_1', 'H42_1', 'H43_1', 'H44_1'] },
}

// Steps run T1, T2, 1, 2, 3, 4, so H41_1 is at 2 and P44_3 at 5. Codes without such a place, and a
// missing code, take step 0.
test.each([
  ['H4T1_1', 0],
  ['H4T2_1', 1],
  ['H41_1', 2],
  ['P44_3', 5],
  ['P33_1', 0],
  ['RH1_1', 0],
  ['FinalPhase', 0],
  [undefined, 0],
])('week %s takes step %i of a progression', (weekCode, offset) => {
  expect(getProgressionOffset(cycleStructure, weekCode)).toBe(offset)
})

test('every week of a block knows the step with which its block began', () => {
  // The cycle begins with H4T2_1, which is step 1, and H43_1 later in the same cycle reports that
  // step too. S41_1 is in no cycle.
  expect(['H4T2_1', 'H43_1'].map(code => getProtocolsProgressionOffset(cycleStructure, code))).toEqual([1, 1])
  expect(getProtocolsProgressionOffset(cycleStructure, 'S41_1')).toBe(0)
})

test('a progression step changes the reps and RPE of its own kind of set', () => {
  const volume = {
    orvaneWorkSets: {
      reps: [8, 10],
      rpe: [7],
      wsRepProgression: [0, 0, 0, -1, -2, 0],
      wsRpeProgression: [0, 0, 0.5, 1, 1.5, 0],
    },
    orvaneTopSets: { reps: [1], rpe: [9], tsIsUsed: true, tsRepProgression: [-3], tsRpeProgression: [2] },
    orvaneLastSets: { reps: [8], rpe: [8], lsIsUsed: false },
  }
  const lift = { fullMainLift: { liftID: 0, exercise: {}, volume } }
  // A range of 8 to 10 reps counts as 9, its average: 9 - 1 = 8, and RPE 7 + 1 = 8.
  expect(getOrvaneProgressionValue(lift, 0, 'workSet', 3)).toEqual({ reps: 8, rpe: 8 })
  expect(getOrvaneProgressionValue(lift, 0, 'workSet', 5)).toEqual({ reps: 9, rpe: 7 })
  // Without a step argument the first one applies. 1 - 3 reps stop at 1, and RPE 9 + 2 stops at
  // 10.
  expect(getOrvaneProgressionValue(lift, 0, 'topSet')).toEqual({ reps: 1, rpe: 10 })
  expect(getOrvaneProgressionValue(lift, 0, 'lastSet')).toBeUndefined()
  const easy = { volume: { orvaneWorkSets: { rpe: [6], wsRpeProgression: [-2] } } }
  expect(getOrvaneProgressionValue(easy, 0, 'workSet')?.rpe).toBe(4) // as the workout asks for
  expect(getOrvaneProgressionValue({ volume: { orvaneWorkSets: { reps: [-1] } } }, 2, 'workSet')).toEqual({
    reps: '+',
    rpe: 6,
  })
})

test('a set progression adds its step wherever it is stored, and never takes away more sets than there are', () => {
  const setProgression = [0, 0, 1, 1, 2, -1]
  expect(getOrvaneSetsProgressionValue({ sets: 3, setProgression }, 0, 2)).toBe(4)
  expect(getOrvaneSetsProgressionValue({ sets: 3, blockPreferences: { setProgression } }, 0, 5)).toBe(2)
  expect(getOrvaneSetsProgressionValue({ sets: 3, setProgression }, 2, 2, true)).toBe(5)
  // 1 - 3 would be negative, so the count stops at 0.
  expect(getOrvaneSetsProgressionValue({ sets: 1, setProgression: [-3] }, 0)).toBe(0)
})

test("a newer-engine lift's sets follow the week of its block", () => {
  const count = (blockType: string) =>
    getWeekSetCount({
      lift: { sets: [2, 5] },
      preference: { sets: 3, setProgression: [0, 0, 1, 1, 2, -1] },
      blockType,
      cycleStructure,
    })
  // The 3 sets of the preference win over the lift's own: 3 + 1 in week 1, 3 - 1 in week 4.
  // Without a preference the first entry of the lift's list counts.
  expect([count('H41_1'), count('H44_1'), count('S41_1')]).toEqual([4, 2, 3])
  expect(getWeekSetCount({ lift: { sets: [2, 5] } })).toBe(2)
})

test.each([
  [0, true, true, [0, 0, 0]],
  [1, true, true, [1, 0, 0]],
  [2, true, true, [1, 1, 0]],
  [5, true, true, [1, 3, 1]],
  [1, false, true, [0, 1, 0]],
  [3, false, true, [0, 2, 1]],
  [2, true, false, [1, 1, 0]],
])('%i sets (top set: %s, last set: %s) are %j', (total, hasTopSet, hasLastSet, expected) => {
  // Compares by the order of the result's keys: top, work, last. A last set comes in at three
  // sets, not at two.
  expect(Object.values(distributeOrvaneSets(total, hasTopSet, hasLastSet))).toEqual(expected)
})
