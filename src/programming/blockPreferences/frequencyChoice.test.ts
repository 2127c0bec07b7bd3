/*
 * Checks that a change counts as the system's only while all three frequencies match the advice.
 */
import { expect, test } from 'vitest'
import { chooseFrequency } from './frequencyChoice'

const advised = {
  defaultOrvaneSquatFrequency: 2,
  defaultOrvaneBenchFrequency: 3,
  defaultOrvaneDeadliftFrequency: 2,
}

// The advice is 2, 3 and 2, so benching 4 times departs from it.
test.each([
  [4, { mode: 'collaborative', benchFrequency: 4, frequency: 242 }],
  [3, { mode: 'system', benchFrequency: 3, frequency: 232 }],
])('benching %i times a week', (bench, stored) => {
  expect(chooseFrequency({ squat: 2, bench, deadlift: 2 }, 'bench', advised)).toEqual(stored)
})
