/*
 * Covers the checking, writing and reading of body weights in both units, including decimal commas
 * and missing values.
 */
import { expect, test } from 'vitest'
import { checkBodyWeight, readBodyWeight, writeBodyWeight } from './bodyWeight'

const [pounds, kilograms] = [0, 1]

// The range is checked before the format: "heavy" gets the minimum message, while 80.55 lies in
// range and fails for its second decimal.
test.each([
  ['180.5', pounds, undefined],
  ['180,5', pounds, undefined],
  ['80.55', kilograms, 'Invalid weight'],
  ['', pounds, 'Minimum weight is 50 lb'],
  ['heavy', kilograms, 'Minimum weight is 22.7 kg'],
  ['22.7', kilograms, undefined],
  ['1000', pounds, 'Maximum weight is 400 lb'],
  ['181.5', kilograms, 'Maximum weight is 181.4 kg'],
])('a bodyweight of "%s" in unit %i', (text, unitsIndex, problem) =>
  expect(checkBodyWeight(text, unitsIndex)).toBe(problem),
)

test('a bodyweight is shown with one decimal and stored as typed', () => {
  // 80 * 2.20462 = 176.3696, shown as 176.4.
  expect([
    writeBodyWeight(80, pounds),
    writeBodyWeight(80, kilograms),
    writeBodyWeight(null, pounds),
  ]).toEqual(['176.4', '80', '0'])
  expect(readBodyWeight('100', pounds)).toBe(100 / 2.20462)
  expect(readBodyWeight('80,5', kilograms)).toBe(80.5)
})
