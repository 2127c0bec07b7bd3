/*
 * Checks how a layout's sessions are spread over the weekdays, how sets are summed, and which
 * changes of training days are allowed.
 */
import { expect, test } from 'vitest'
import { createTrainingDays } from '#/model/trainingDays'
import { countChangedDays, countSets, transformData } from './mainLifts'

const days = { day1: ['SQ 1-4', 'BN 1-5', 'DL 1-3'], day2: ['BN 2-4'], day3: ['UP 1-2'] }

test('the layout’s days stand on the training days, the first lift on top', () => {
  // Sunday is the fourth training day, but the layout has no `day4`, so its bar stays empty.
  const bars = transformData(days, createTrainingDays('tuesday', 'thursday', 'saturday', 'sunday'))
  expect(bars.map(({ segments }) => segments.map(({ movementCode }) => movementCode).join(' '))).toEqual([
    '',
    'DL BN SQ',
    '',
    'BN',
    '',
    'UP',
    '',
  ])
  // The number after the dash counts: 4 + 5 + 3.
  expect(bars[1]!.total).toBe(12)
  // Bench is summed over two days, 5 + 4.
  expect([countSets(bars, 'BN'), countSets(bars, 'SQ')]).toEqual([9, 4])
  expect(transformData(days, undefined).every(({ segments }) => !segments.length)).toBe(true)
})

test('a week keeps three to six training days', () => {
  const three = createTrainingDays('monday', 'wednesday', 'friday')
  // Dropping Monday would leave two days, below the minimum; adding Sunday gives four.
  expect([countChangedDays(three, 'monday'), countChangedDays(three, 'sunday')]).toEqual([undefined, 4])
  const six = createTrainingDays('monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday')
  expect([countChangedDays(six, 'monday'), countChangedDays(six, 'sunday')]).toEqual([5, undefined])
})
