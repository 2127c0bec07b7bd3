/*
 * Checks the arithmetic of a meet without any database: from history and max to three attempts,
 * from stored kilograms to shown weights, and from marks or typed text to a result. Most cases are
 * table rows whose expected numbers also pin down the rounding.
 */
import { expect, test } from 'vitest'
import type { MaxHistoryEntry } from '#/model/exerciseTypes'
import { ATTEMPTS } from '#/model/meetDay'
import { findAttempts, planAttempts } from './attempts'
import { describeInOtherUnit, getShownWeights, stepInKilograms } from './attemptTexts'
import { getBestAttempt, isWeight, stepResult } from './meetResults'

/**
 * Three reps are the most that still count as a heavy set, so the default sits right on that
 * limit.
 */
const heavy = (amount: number, reps = 3, day = 1): MaxHistoryEntry => ({
  type: 'rpe10',
  amount,
  units: 'kg',
  reps,
  date: new Date(2026, 0, day),
})
const single = (amount: number): MaxHistoryEntry => ({ ...heavy(amount, 1), type: 'peakSingle' })
const inPounds = (entry: MaxHistoryEntry): MaxHistoryEntry => ({ ...entry, units: 'lb' })
const kilograms = (amount: number) => ({ amount, units: 'kg' }) as const

// With 200 kg, 184 and 192 round to 185 and 192.5. In the row with both kinds, the heavy sets
// average 181.25 and the single is 185, so the estimate is about 183. The later of the two long
// sets is listed first, which makes the sorting by date matter.
test.each([
  ['nothing but a max', kilograms(200), [], [185, 192.5, 200]],
  ['a max in pounds', { amount: 405, units: 'lb' }, [], [167.5, 175, 182.5]],
  ['no max', null, [], [0, 0, 0]],
  ['a max that is no number', kilograms(NaN), [], [0, 0, 0]],
  ['both kinds of sets', kilograms(150), [heavy(180), heavy(182.5), single(185)], [167.5, 175, 182.5]],
  ['singles, with the max beside them', kilograms(180), [single(200)], [175, 182.5, 190]],
  ['long sets: the earliest counts', kilograms(100), [heavy(210, 5, 9), heavy(200, 5, 2)], [185, 192.5, 200]],
  ['long sets beside a short one', kilograms(100), [heavy(300, 5), heavy(200)], [185, 192.5, 200]],
  ['sets in pounds', kilograms(100), [inPounds(heavy(405))], [167.5, 175, 182.5]],
] as const)('attempts follow from %s', (_, max, records, expected) => {
  const attempts = findAttempts({ records, max })
  expect(ATTEMPTS.map(type => attempts[type].attempt.weight)).toEqual(expected)
})

// 182.5 kg are 402.3 lb, shown as 400 on steps of 5. The other unit is worked out from that shown
// 400, not from what is stored. At 0 the lower weight stops at 0.
test.each([
  [182.5, 'kg', [180, 182.5, 185], '402.0 lb'],
  [182.5, 'lb', [395, 400, 405], '181.0 kg'],
  [0, 'kg', [0, 0, 2.5], 'N/A'],
] as const)('%d kg is shown in %s', (stored, units, expected, other) => {
  const { low, weight, high } = getShownWeights(stored, units)
  expect([low, weight, high]).toEqual(expected)
  expect(describeInOtherUnit(weight, units)).toBe(other)
})

test('each press in pounds shows five more', () => {
  // The sums stay unrounded: 184.77 kg is 407.3 lb and shows 405. Rounded to 185 kg it would be
  // 407.9 lb and show 410, skipping a step.
  const pressed = [1, 2, 3].map(presses => 182.5 + presses * stepInKilograms('lb'))
  expect(pressed.map(stored => getShownWeights(stored, 'lb').weight)).toEqual([405, 410, 415])
})

test.each([
  [['pass', 'pass', 'miss'], '192.5', '425'],
  [['miss', 'miss', 'miss'], '', ''],
] as const)('the heaviest of %j is the result', (statuses, inKilograms, inPoundsUp) => {
  // Planned afresh for each row, because the next line changes the statuses in place.
  const attempts = planAttempts(200)
  ATTEMPTS.forEach((type, index) => (attempts[type].status = statuses[index]!))
  expect(getBestAttempt(attempts, 'kg')).toBe(inKilograms)
  expect(getBestAttempt(attempts, 'lb')).toBe(inPoundsUp)
})

// A blank needs its own refusal, since Number(' ') is 0, and 1e999 turns into Infinity.
test('only a possible weight is a result, and 0 is one', () => {
  expect(['182.5', '0', '', ' ', '.', '-5', '1825', '1e999'].filter(text => isWeight(text, 'kg'))).toEqual([
    '182.5',
    '0',
  ])
})

// Text that holds no number steps from 20 in either unit.
test.each([
  ['', 'kg', ['17.5', '22.5']],
  ['.', 'lb', ['15', '25']],
  ['180', 'lb', ['175', '185']],
] as const)('the result "%s" in %s steps to %j', (text, units, expected) => {
  expect([stepResult(text, units, 'decrease'), stepResult(text, units, 'increase')]).toEqual(expected)
})
