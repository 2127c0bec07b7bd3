/*
 * Checks that the four exercise tables are complete and that a lookup lands on the right row. The
 * first test walks each table row by row and confirms that its codes exist in the catalogue. The
 * second sends single slots through findExerciseCode, which picks a row by weakness and slot, then
 * a column by the week's code.
 */
import { expect, test } from 'vitest'
import { findExercise } from '#/data/exercises/catalogue'
import {
  accessoryExerciseCodesByWeakness,
  benchExerciseCodesByWeakness,
  deadliftExerciseCodesByWeakness,
  findExerciseCode,
  squatExerciseCodesByWeakness,
} from '#/data/weaknessExercises'
import { slotTypes } from '#/model/slotDefaults'

test.each([
  ['squat', squatExerciseCodesByWeakness, 3, 1],
  ['bench', benchExerciseCodesByWeakness, 3, 3],
  ['deadlift', deadliftExerciseCodesByWeakness, 6, 1],
  ['accessory', accessoryExerciseCodesByWeakness, 1, 15],
])('the %s table has an exercise for every slot and block', (_, table, weaknesses, groups) => {
  expect(Object.keys(table)).toHaveLength(weaknesses)
  for (const [key, rows] of Object.entries(table)) {
    expect(rows.map(row => row.movement)).toEqual(Array.from({ length: groups }, () => slotTypes).flat())
    for (const row of rows) {
      expect(String(row.weakness)).toBe(key)
      // Four block letters times three versions.
      expect(Object.keys(row.blocks)).toHaveLength(12)
      // The set looks up each distinct code once, and the second argument names the missing code
      // when the check fails.
      for (const code of new Set(Object.values(row.blocks))) expect(findExercise(code), code).toBeDefined()
    }
  }
})

const lifts = (weakness: number, style: number) => ({
  squat: { weakness, style },
  bench: { weakness, style },
  deadlift: { weakness, style },
})

// The column is the first letter and the last character of the week's code: H42_1 reads h1. For DL
// slot 5 with style 1, weakness 0 becomes key 3, whose third strength code is DL102.
test.each([
  ['BN', '11', 'H42_1', lifts(1, 2), 'BN306'],
  ['BN', '2', 'W41_2', lifts(0, 0), 'BN311'],
  ['BN', '2', 'H41_1', lifts(0, 0), 'BN73'],
  ['BN', '2', 'P41_3', lifts(0, 0), 'BN310'],
  ['BN', '24', 'P41_3', lifts(2, 0), 'SH85'],
  ['SQ', '3', 'S41_1', lifts(1, 0), 'SQ11'],
  ['SQ', '31', 'S41_1', lifts(1, 0), 'SQ12'],
  ['SQ', '31', 'W41_1', lifts(1, 0), 'SQ0'],
  ['DL', '5', 'S41_1', lifts(0, 1), 'DL102'],
  ['DL', '34', 'S41_1', lifts(0, 0), 'DL301'],
  ['UB', '21', 'W4T1_1', lifts(2, 1), 'DL131'],
  ['QU', '36', 'H41_1', lifts(0, 0), 'QD33'],
  // Without one of the lifts' answers all of them count as balanced.
  ['BN', '11', 'H42_1', { squat: { weakness: 1, style: 0 }, bench: { weakness: 1, style: 0 } }, 'BN62'],
  ['BN', '11', 'H42_1', lifts(-1, 0), undefined],
  ['BN', '11', 'RH1_1', lifts(0, 0), undefined],
  ['BN', '11', 'B81_1', lifts(0, 0), undefined],
  ['BN', '11', 'H41_4', lifts(0, 0), undefined],
  ['BN', '11', 'FinalPhase', lifts(0, 0), undefined],
] as const)('%s slot %s in week %s', (movement, type, weekCode, answers, code) => {
  expect(findExerciseCode(movement, type, weekCode, answers)).toBe(code)
})
