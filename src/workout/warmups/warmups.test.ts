/*
 * Checks two sets of rules without a store or screen: which routine a day's lifts lead to, and how
 * one press changes a whole row of checks.
 */
import { expect, test } from 'vitest'
import { findWarmupRoutine } from './generalWarmupRoutines'
import { pressWarmup } from '#/programming/warmups/useWarmupsState'

// The last two rows cover the fallback: no lifts, and a style that is undefined. Null, in the
// fourth, is a known lack of style and doesn't fall back.
test.each([
  { movements: ['SQ', 'BN', 'DL'], style: 0, routine: 'SBD' },
  { movements: ['SQ', 'BN'], style: 0, routine: 'BDC' },
  { movements: ['SQ', 'BN'], style: 1, routine: 'BDM' },
  { movements: ['BN', 'UP'], style: null, routine: 'BDM' },
  { movements: ['SQ', 'DL'], style: 0, routine: 'S' },
  { movements: ['UP'], style: 0, routine: 'B' },
  { movements: ['DL'], style: 0, routine: 'DC' },
  { movements: ['TR'], style: 0, routine: 'S' },
  { movements: [], style: 0, routine: 'SBD' },
  { movements: ['DL'], style: undefined, routine: 'SBD' },
])('$movements with deadlift style $style warm up by $routine', ({ movements, style, routine }) => {
  expect(findWarmupRoutine(movements, style)).toBe(routine)
})

test('checking a warm-up checks those before it, and unchecking one unchecks those after it', () => {
  // Positions count from 0, so 3 is the fourth of five; the result is the input of the second
  // press.
  const fourth = pressWarmup({}, 3, 5)
  expect(fourth).toEqual({ 0: true, 1: true, 2: true, 3: true, 4: false })
  expect(pressWarmup(fourth, 1, 5)).toEqual({ 0: true, 1: false, 2: false, 3: false, 4: false })
})
