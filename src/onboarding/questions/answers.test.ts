/*
 * Checks the rules for two kinds of answers without any screen: the age limits of a birthday, and
 * the periodization styles with their way into storage and back.
 */
import { expect, test } from 'vitest'
import { checkBirthday } from './body/birthday'
import {
  readStyles,
  validationSchema,
  writeStyles,
  type PeriodizationValues,
} from './program/periodizationStyles'

/**
 * Months count from 0, so this is 15 June 2026.
 */
const now = new Date(2026, 5, 15, 9)

test.each([
  [new Date(2014, 5, 15, 23), undefined], // the twelfth birthday, whatever the hour
  [new Date(2014, 5, 16), 'Maximum date is 06/15/2014 (Age: 12 years)'],
  [new Date(1926, 5, 15), undefined],
  [new Date(1926, 5, 14, 23), 'Minimum date is 06/15/1926 (Age: 100 years)'],
])('a birthday on %s', (birthday, problem) => expect(checkBirthday(birthday, now)).toBe(problem))

test('periodization styles count only for a lifter who chooses them, and none may be left out then', async () => {
  const none = readStyles(undefined)
  const isValid = (values: PeriodizationValues) => validationSchema.isValid(values)
  expect(await isValid({ ynIndex: 0, ...none })).toBe(true)
  expect(await isValid({ ynIndex: 1, ...none })).toBe(false)

  const chosen = { ...none }
  // Gives the nine fields 0, 1, 2, 3, 0, 1, 2, 3, 0 in the order of their keys, so a mix-up of
  // lifts or phases shows below.
  for (const [index, field] of Object.keys(none).entries()) chosen[field as keyof typeof none] = index % 4
  expect(await isValid({ ynIndex: 1, ...chosen })).toBe(true)
  // A single unanswered style is enough to fail.
  expect(await isValid({ ynIndex: 1, ...chosen, benchPeakingIndex: -1 })).toBe(false)
  expect(writeStyles(chosen)).toEqual({
    squat: { hypertrophy: 0, strength: 1, peaking: 2 },
    bench: { hypertrophy: 3, strength: 0, peaking: 1 },
    deadlift: { hypertrophy: 2, strength: 3, peaking: 0 },
  })
  expect(readStyles(writeStyles(chosen))).toEqual(chosen)
})
