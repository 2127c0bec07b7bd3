/*
 * Pins the arithmetic of the row layout and the rules for moving a row, on two days with three
 * exercises.
 */
import { expect, test } from 'vitest'
import type { WeekExerciseListItem } from '#/program/week/weekExercises'
import {
  createPositions,
  getContentContainerHeight,
  getDayContainerLayouts,
  getId,
  getOrder,
  getPosition,
  isAloneInDay,
  moveTo,
} from './positions'

const item = (id: string, day: number) =>
  ({ id, day, type: id.startsWith('day') ? 'header' : 'exercise' }) as WeekExerciseListItem
const data = [item('day-1', 1), item('SQ1', 1), item('BN1', 1), item('day-2', 2), item('DL1', 2)]
const positions = createPositions(data)
const gaps = { dayPadding: 0, dayGap: 8, exerciseGap: 8 }

test('the tops of the rows, the days behind them, and the row under a finger', () => {
  // Each row takes 8 + 65 = 73, so the tops are 73 apart, from 8 on.
  expect(data.map(({ id }) => getPosition({ for: id, positions, ...gaps }))).toEqual([8, 81, 154, 227, 300])
  // Three rows end at 3 * 73 = 219, and 219 - 8 = 211. The gap above a header belongs to no
  // ground.
  expect(getDayContainerLayouts({ positions, ...gaps })).toEqual([
    { y: 8, height: 211 },
    { y: 227, height: 138 },
  ])
  expect(getContentContainerHeight({ data, ...gaps })).toBe(365)
  // An offset right on a row's lower edge, such as 365, still counts as that row.
  expect([0, 100, 365, 366].map(ty => getOrder({ positions, ty, ...gaps }))).toEqual([0, 1, 4, -1])
})

test('an exercise changes places, also with a header, but never with the first', () => {
  const moved = moveTo(positions, 'BN1', 3)!
  expect([0, 1, 2, 3, 4].map(index => getId(moved, index))).toEqual(['day-1', 'SQ1', 'day-2', 'BN1', 'DL1'])
  // A quick finger takes nothing but its own exercise along.
  const quick = moveTo(positions, 'SQ1', 4)!
  // A single exchange of places 1 and 4 would have carried DL1 into the first day.
  expect([0, 1, 2, 3, 4].map(index => getId(quick, index))).toEqual(['day-1', 'BN1', 'day-2', 'DL1', 'SQ1'])
  expect(moveTo(positions, 'SQ1', 0)).toBeUndefined()
  expect(moveTo(positions, 'SQ1', -1)).toBeUndefined()
  expect(data.filter(({ id }) => isAloneInDay(positions, id)).map(({ id }) => id)).toEqual(['DL1'])
})
