/*
 * Pins the colours, the name endings and the flat list of days, with inputs at and beyond the
 * edges of each.
 */
import { expect, test } from 'vitest'
import {
  defaultMovementLocationList,
  getExerciseBackgroundColorByIndex,
  getExerciseColorByIndex,
  getSuffix,
  transformData,
} from './slotLists'

test('colours of a movement', () => {
  // Accessories have a text colour of their own, but index 4 has none.
  expect([2, 3, 4].map(getExerciseColorByIndex)).toEqual(['deadliftData', 'labelSecondary', undefined])
  // Backgrounds fall back instead, both below and above their list.
  expect([-1, 0, 3].map(getExerciseBackgroundColorByIndex)).toEqual([
    'labelSecondary',
    'onSquatData',
    'labelSecondary',
  ])
})

test('the kind of a slot behind its name', () => {
  // Type 31 is the exception among the supplements, so 33 reads as strength. Type 7 and a missing
  // type get no ending.
  expect(['SQ6', 'QU11', 'CH26', 'SQ31', 'SQ33', 'SQ7', 'SQ'].map(getSuffix)).toEqual([
    ' - Strength',
    ' - Acc. Lower Reps',
    ' - Acc. Higher Reps',
    ' - Equipped',
    ' - Strength',
    '',
    '',
  ])
})

test('a list of days and their exercises', () => {
  // Tuesday is overwritten in place and keeps its position among the keys.
  const list = transformData({ ...defaultMovementLocationList(), tuesday: ['SQ0'] })
  expect(list.slice(0, 4)).toEqual([
    { type: 'header', id: 'monday', day: 'monday' },
    { type: 'header', id: 'tuesday', day: 'tuesday' },
    { type: 'exercise', id: 'tuesday-SQ0', exerciseName: 'SQ0' },
    { type: 'header', id: 'wednesday', day: 'wednesday' },
  ])
})
