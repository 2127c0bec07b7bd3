/*
 * Checks the point formulas and the strength classes at their edges, such as an empty total, a
 * missing bodyweight and a maximum that lies exactly on a class's load.
 */
import { expect, test } from 'vitest'
import { calculateDOTSScore, calculateWilksScore, getClassification } from './strength'

test.each([
  ['male', 600, 100, 369.3, 365.2],
  ['female', 400, 60, 443.4, 446],
  ['male', 0, 100, 0, 0],
  // No bodyweight answered yet.
  ['male', 600, 0, 0, 0],
  ['female', 400, Number.NaN, 0, 0],
])('%s, %d kg at %d kg: %d DOTS and %d Wilks points', (gender, total, bodyweight, dots, wilks) => {
  expect(calculateDOTSScore(gender, total, bodyweight)).toBe(dots)
  expect(calculateWilksScore(gender, total, bodyweight)).toBe(wilks)
})

// Gender codes are case-sensitive.
test('points need one of the two formulas', () => {
  expect(() => calculateDOTSScore('Male', 600, 100)).toThrow('Invalid gender code')
})

// A man of 82 kg: 142.5, 162.5, 185, 210, 235, 255 and 277.5 kg.
test.each([
  [100, 'Class 4'],
  [142.5, 'Class 4'],
  [185, 'Class 2'],
  [185.5, 'Class 1'],
  [300, "Int'l Elite"],
])('a squat of %d kg: %s', (maximum, name) => {
  // A load counts for its class when it is equal to the maximum, so 185 is still Class 2 and 185.5
  // moves on to the next load, 210. Above the last load no entry is found and the highest name is
  // the fallback.
  expect(getClassification(0, 82, maximum, 'Squat', 'Raw')).toBe(name)
})

test('no class without a bodyweight', () => {
  expect(getClassification(0, Number.NaN, 200, 'Squat', 'Raw')).toBe('Weight class not found')
})
