/*
 * Checks which exercises of a day count as active and how repeated ones are numbered, using small
 * made-up days.
 */
import { expect, test } from 'vitest'
import type { ProgramDayLift } from '#/model/types'
import { isActiveExercise, repeatedBeforeExerciseCount } from './activeExercise'

const set = { weight: '100', reps: '5', rpe: '8', units: 'kg' } as const
/**
 * Logged sets are keyed from 1, so lift(2) has sets 1 and 2 of three planned, and lift(1, 4) has
 * one of four.
 */
const lift = (logged: number, sets = 3, exerciseShortcode = 'SQ0'): ProgramDayLift => ({
  liftID: 0,
  sets,
  exercise: { exerciseShortcode },
  performance: Object.fromEntries(Array.from({ length: logged }, (_, index) => [index + 1, set])),
})

// In the third row four sets of three leave -1 open, not 0, so the exercise below isn't active.
test.each([
  { what: 'the first one', day: [lift(0), lift(0)], active: [0] },
  { what: 'the one after a finished one', day: [lift(3), lift(1, 4), lift(0)], active: [1] },
  { what: 'none after further sets', day: [lift(4), lift(0)], active: [] },
  { what: 'each after a finished one', day: [lift(1), lift(3), lift(0)], active: [0, 2] },
  { what: 'no group, nor the one after it', day: [lift(3), [lift(0)], [lift(3)], lift(0)], active: [] },
])('active is $what', ({ day, active }) => {
  expect([...day.keys()].filter(index => isActiveExercise(day, index))).toEqual(active)
})

test('an exercise that comes again is counted, to two at most', () => {
  // The last entry has three squats above it, yet counts two; the bench code in between doesn't
  // interrupt the count.
  const entries = ['SQ0', 'BN0', 'SQ0', 'SQ0', 'SQ0'].map(code => lift(0, 3, code))
  expect(entries.map((_, index) => repeatedBeforeExerciseCount(entries, index))).toEqual([0, 0, 1, 2, 2])
})
