/*
 * Checks the conversion between a stored layout and grid positions, along with adding, moving and
 * counting accessories. The tests share one three-day week and derive new positions from it
 * without changing it.
 */
import { expect, test } from 'vitest'
import { createTrainingDays } from '#/model/trainingDays'
import { moveBar } from '#/splits/structure/grid'
import { addAccessory, decodePositions, getTotals, toItems, toPositions } from './accessoryWeek'

/**
 * These days are columns 0, 2 and 4, which is where the numbers in the ids below come from.
 */
const trainingDays = createTrainingDays('monday', 'wednesday', 'friday')
const items = toItems({ day1: ['QD 1-3', 'BK 1-3'], day2: [], day3: ['SH 1'] }, trainingDays)

test('a week that is read and stored again is the same', () => {
  expect(items.map(({ id }) => id)).toEqual(['QD-0-0', 'BK-1-0', 'end-0', 'end-2', 'SH-0-4', 'end-4'])
  // Only the code of an entry survives the way back: "QD 1-3" is written as "QD 1".
  expect(decodePositions(toPositions(items), trainingDays)).toEqual({
    days: '3Day',
    day1: ['QD 1', 'BK 1'],
    day2: [],
    day3: ['SH 1'],
    ...{ day4: [], day5: [], day6: [], day7: [] },
  })
})

test('a week without a layout has nothing to add to', () => {
  expect(toItems({}, trainingDays)).toEqual([])
})

test('accessories are added at the end of a day, and moved to an empty one', () => {
  // The end of column 2 starts at row 0, so the two bars take rows 0 and 1 and get different ids.
  const twice = addAccessory(addAccessory(toPositions(items), 2, 'AB'), 2, 'AB')
  const moved = moveBar(twice, 'QD-0-0', { row: 0, column: 2 })!
  expect(decodePositions(moved, trainingDays)).toMatchObject({
    day1: ['BK 1'],
    day2: ['QD 1', 'AB 1', 'AB 1'],
  })
  expect(moveBar(twice, 'QD-0-0', { row: 0, column: 1 })).toBeUndefined() // a day of rest
})

test('totals by muscle group', () => {
  expect(getTotals(items).map(({ code, count, share }) => [code, count, share])).toEqual([
    ['QD', 1, '33.3'],
    ['BK', 1, '33.3'],
    ['SH', 1, '33.3'],
  ])
})
