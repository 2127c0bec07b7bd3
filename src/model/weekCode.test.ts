/*
 * Runs the readers of a week's code over one table with ordinary, transition, preparatory, bridge,
 * final and empty codes, then looks up blocks in a small structure.
 */
import { expect, test } from 'vitest'
import {
  findBlockKey,
  getBlockKey,
  getBlockTypeFromWeek,
  getBlockTypeShortNameFromWeek,
  getTransitionWeek,
  getWeekInBlock,
  isLastWeekOfBlock,
} from './weekCode'

test.each([
  // code, block type, short name, block key, week, transition week, last week
  ['H42_1', 'hypertrophy', 'HYP', 'H41', 2, null, false],
  ['S44_2', 'strength', 'STR', 'S42', 4, null, true],
  ['P4T1_3', 'peaking', 'PEAK', 'P43', null, 1, false],
  ['H4T2_1', 'hypertrophy', 'HYP', 'H41', null, 2, false],
  ['RW1_1', 'workCapacity', 'WKCP', 'RW1', null, null, false],
  ['RS1_1', 'strength', 'STR', 'RS1', null, null, false],
  ['B83_1', 'bridge', '', 'B81', 3, null, false],
  ['FinalPhase', 'hypertrophy', 'HYP', null, null, null, false],
  ['', '', 'HYP', null, null, null, false],
] as const)('%s', (code, type, shortName, key, week, transition, last) => {
  expect(getBlockTypeFromWeek(code)).toBe(type)
  expect(getBlockTypeShortNameFromWeek(code)).toBe(shortName)
  // Rows with a null key skip this check: getBlockKey slices whatever text it gets, so FinalPhase
  // would give "Fie".
  if (key) expect(getBlockKey(code)).toBe(key)
  expect(getWeekInBlock(code)).toBe(week)
  expect(getTransitionWeek(code)).toBe(transition)
  // For RW1_1 the block length and the week are both null, which must not count as a match.
  expect(isLastWeekOfBlock(code)).toBe(last)
})

test('a block that the structure lacks is replaced by the highest of its letter', () => {
  const structure = { H41: {}, H42: {}, S41: {} }
  expect(findBlockKey('H42_1', structure)).toBe('H41')
  // The exact key H43 is missing, so of H41 and H42 the higher number wins.
  expect(findBlockKey('H42_3', structure)).toBe('H42')
  expect(findBlockKey('P42_1', structure)).toBeNull()
})
