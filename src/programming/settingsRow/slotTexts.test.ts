/*
 * Checks the three text functions of a slot against whole expected sentences. Each row packs its
 * input into a short name that is taken apart again, so the same string labels the test and feeds
 * it. Exact sentences can be compared because the wording follows from the slot by fixed
 * arithmetic.
 */
import { expect, test } from 'vitest'
import type { ProgramDayLift } from '#/model/types'
import { toCategory, toExerciseType, toPriority } from './slotTexts'

/**
 * Fills only the path that `toExerciseType` reads; the cast covers the rest of the lift.
 */
const liftOf = (reps?: number[]) => ({ volume: { orvaneWorkSets: { reps } } }) as ProgramDayLift

// For 'UB26 of 12' the U counts 85, and 85 + 26 = 111 leaves 6 when divided by 7 and 7 when
// divided by 8, hence "Commonly, it's" and "emphasizing".
test.each([
  [
    'SQ1 of 3',
    'Primary Strength, Highest',
    "Skill-building, low-rep squat pattern focus. Typically, it's a comp-specific movement directed at strength and performance gains.",
  ],
  [
    'BN3 of -1',
    'Strength, Medium-High',
    "Strength focused, very low rep movement pattern. Commonly, it's an exercise specificity movement prioritizing strength and performance gains.",
  ],
  [
    'TR11 of 8',
    'Low Rep Accessory, Highest',
    "Challenging, mid-rep tricep movement. In most cases, it's a weak-point focused movement emphasizing technical improvement and skill development.",
  ],
  [
    'UB26 of 12',
    'High Rep Accessory, Lowest',
    "Bread and Butter, high rep movement pattern. Commonly, it's a bodybuilding focused movement emphasizing muscle growth and hypertrophy.",
  ],
  [
    'SQ31 of 13',
    'Equipped, Highest',
    "Skill-building, very high rep squat pattern focus. Most of the time, it's a comp-specific movement aimed at strength and performance gains.",
  ],
  [
    'DL32 of none',
    'Strength, High',
    "Strength focused, mid-rep deadlift-pattern work. Most of the time, it's an exercise specificity movement directed at strength and performance gains.",
  ],
  [
    'CA7 of 5',
    'Unknown Category, ',
    "Unknown, low-rep calf work. In most cases, it's a focused movement aimed at overall performance enhancement.",
  ],
])('%s is "%s"', (slot, labels, sentence) => {
  // Splits 'DL32 of none' into 'DL', '32' and 'none', where 'none' means a lift without reps.
  const [, movement = '', type = '', reps] = /^(..)(\d+) of (.+)$/.exec(slot)!
  expect(`${toCategory(type)}, ${toPriority(type)}`).toBe(labels)
  expect(toExerciseType(type, movement, liftOf(reps === 'none' ? undefined : [Number(reps)]))).toBe(sentence)
})
