/*
 * Checks how a stored pair becomes a choice, how a new first benchmark affects the second, and
 * which benchmarks an exercise starts with.
 */
import { expect, test } from 'vitest'
import { chooseFirst, getUsualBenchmarks, readChoice } from './benchmarks'

test('what nobody has chosen is the usual benchmark of the block, without a second one', () => {
  expect(readChoice('strength')).toEqual({ first: '1@8', second: 'NONE' })
  // A stored null reads like a missing value.
  expect(readChoice('hypertrophy', { first: null, second: null })).toEqual({ first: '5@8', second: 'NONE' })
  expect(readChoice('strength', { first: '3@9', second: 'AMRAP' })).toEqual({ first: '3@9', second: 'AMRAP' })
})

test.each([
  ['5@9', '3@8', 'NONE'],
  ['3@9', '5@8', '5@8'],
  ['1@7', '3@9', '3@9'],
  ['5@9', 'AMRAP', 'AMRAP'],
  ['NONE', 'AMRAP', 'NONE'],
])('after a new first benchmark %s, %s becomes %s', (first, second, left) => {
  // The old first benchmark is the same in every row, as only the old second one counts.
  expect(chooseFirst(first, { first: '1@8', second })).toEqual({ first, second: left })
})

test.each(['SQ0', 'SQ5', '_OWN'])('%s always has benchmark sets once they are switched on', shortcode => {
  expect(getUsualBenchmarks(shortcode)).toEqual({
    hypertrophy: { first: '5@8', second: null },
    strength: { first: '1@8', second: null },
  })
})
