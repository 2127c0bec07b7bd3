/*
 * Checks where the lifter is in a day, for single lifts and for groups, and how repeated exercises
 * are counted.
 */
import { expect, test } from 'vitest'
import type { DayEntry } from '#/engine/dayEntries'
import type { ProgramDayLift } from '#/model/types'
import { findNextEntry, repeatedBeforeExerciseCount } from './nextEntry'

const set = { weight: '100', reps: '5', rpe: '8', units: 'kg' } as const
const lift = (logged: number, exerciseShortcode = 'SQ0'): ProgramDayLift => ({
  liftID: 0,
  exercise: { exerciseShortcode },
  performance: Object.fromEntries(Array.from({ length: logged }, (_, index) => [index + 1, set])),
})

// With [1, 0, 2] the latest set is in entry 2, which is still open. With [1, 0, 3] that entry is
// done and none follows, so the first open one, 0, is next.
test.each([
  { logged: [0, 0, 0], next: 0 },
  { logged: [3, 1, 0], next: 1 },
  { logged: [3, 0, 0], next: 1 },
  { logged: [4, 0, 0], next: 1 },
  { logged: [1, 0, 2], next: 2 },
  { logged: [1, 0, 3], next: 0 },
  { logged: [3, 3, 3], next: undefined },
])('with $logged of 3 sets done the lifter is at $next', ({ logged, next }) => {
  const entries: DayEntry[] = logged.map(count => lift(count))
  expect(findNextEntry(entries, index => logged[index]! >= 3)).toBe(next)
  // Each lift becomes a group of one, which must give the same answer as the lift alone.
  const grouped = entries.map(entry => [entry as ProgramDayLift])
  expect(findNextEntry(grouped, index => logged[index]! >= 3)).toBe(next)
})

test('an exercise that comes again is counted, to two at most', () => {
  const entries = ['SQ0', 'BN0', 'SQ0', 'SQ0', 'SQ0'].map(code => lift(0, code))
  expect(entries.map((_, index) => repeatedBeforeExerciseCount(entries, index))).toEqual([0, 0, 1, 2, 2])
})
