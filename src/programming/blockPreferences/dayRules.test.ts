/*
 * Checks which message a number of days and a pair of frequencies leads to. The rows cover a count
 * on either side of the allowed range, a squat and a bench frequency that don't fit the days, and
 * a combination that is accepted.
 */
import { expect, test } from 'vitest'
import { createTrainingDays, WEEK_DAYS } from '#/model/trainingDays'
import { getDaysErrorMessage } from './dayRules'

test.each([
  { days: 2, squat: 3, bench: 5, reason: 'You must select between 3 and 6 days per week.' },
  { days: 7, squat: 1, bench: 2, reason: 'You must select between 3 and 6 days per week.' },
  { days: 3, squat: 3, bench: 5, reason: expect.stringContaining('for squat does not exist for 3 days') },
  { days: 4, squat: 3, bench: 5, reason: expect.stringContaining('for bench does not exist for 4 days') },
  { days: 4, squat: 3, bench: 4, reason: '' },
])('$days days with squat $squat and bench $bench times', ({ days, squat, bench, reason }) => {
  // For 4 this takes the first four weekdays; the rule looks at how many there are, not which.
  const trainingDays = createTrainingDays(...WEEK_DAYS.slice(0, days))
  expect(getDaysErrorMessage(trainingDays, { squatFrequency: squat, benchFrequency: bench })).toEqual(reason)
})
