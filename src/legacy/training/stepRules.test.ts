/*
 * Checks the rules that turn typed maxes and stored dates into answers, or into undefined when
 * they can't be one. The clock is fixed, so the date limits don't depend on the day of the run.
 */
import { expect, test } from 'vitest'
import { getStartRange, isAnswered, readDateAnswer, readTypedMax } from './stepRules'

const [POUNDS, KILOGRAMS] = [0, 1]
const now = new Date(2026, 5, 15, 9)
const inDays = (days: number, hour = 9) => new Date(2026, 5, 15 + days, hour)

// 3000 lb is about 1360.8 kg, so 1360 passes and 1361 doesn't. Text equal to what the stored max
// shows returns that max unconverted: 175 gives 80, not 79.4.
test.each([
  ['175', 80, POUNDS, 80], // what a max of 80 kg shows as
  ['225', 80, POUNDS, 225 / 2.20462],
  ['3000', null, POUNDS, 3000 / 2.20462],
  ['3001', null, POUNDS, undefined],
  ['-1', null, POUNDS, undefined],
  ['', 80, POUNDS, 0],
  ['142.9', 142.86, KILOGRAMS, 142.86],
  ['102,5', 80, KILOGRAMS, 102.5],
  ['1360', null, KILOGRAMS, 1360],
  ['1361', null, KILOGRAMS, undefined],
  ['1.2.3', 80, KILOGRAMS, undefined],
])('"%s" typed over a max of %s kg in unit %i is stored as %s', (text, stored, unitsIndex, max) =>
  expect(readTypedMax(text, stored, unitsIndex)).toBe(max),
)

test('the dates of the last program count only while they are possible', () => {
  const range = getStartRange(now)
  const isPossible = (date: Date) => readDateAnswer(date.toISOString(), range) !== undefined
  // Limits are compared by day, not by time: 23:00 on the last day still counts.
  expect([inDays(-1, 23), inDays(0, 0), inDays(14, 23), inDays(15, 0)].map(isPossible)).toEqual([
    false,
    true,
    true,
    false,
  ])
  expect(readDateAnswer(null, range)).toBeUndefined()
})

test('-1 and nothing are no answers', () =>
  expect([0, 3, -1, null, undefined].map(isAnswered)).toEqual([true, true, false, false, false]))
