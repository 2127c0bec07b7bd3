/*
 * Checks how serve works out a food's macros for another measure and quantity, as a table of cases
 * run by one test body. A case that gives no measure takes the one findMeasure returns for the
 * food, which is -1 for an unknown unit.
 */
import { expect, test } from 'vitest'
import { measureFood } from '#/program/food/servings'
import { findMeasure, serve, type ServedFood } from './serving'

/**
 * 760 calories in 200 g are 3.8 a gram. The cases count on cup, 100 g, at index 0 and oz at 1: 2
 * oz are 56.7 g and 215.46 calories, floored to 215.
 */
const measured = measureFood(
  {
    name: 'Oats',
    tagId: 'oats',
    tagName: 'oats',
    servingUnit: 'cup',
    servingQty: '2',
    servingWeightGrams: 200,
    calories: 760,
    fats: 13,
    carbs: 135,
    proteins: 27,
  },
  [{ servingWeight: 28.35, measure: 'oz', qty: 1 }],
)
/**
 * Has neither values per gram nor proteins, so serve can only scale it: half the quantity gives
 * 380 calories and 0 proteins.
 */
const older = { name: 'Oats', servingUnit: 'cup', servingQty: '2', calories: 760, fats: 13, carbs: 135 }
/**
 * Worked out anew, 0.13 cup would give 49 calories. The expected 47.5 thus proves that an
 * unchanged serving keeps its values.
 */
const eighth: ServedFood = {
  ...measured,
  servingQty: '0.13',
  calories: 47.5,
  fats: 0.8,
  carbs: 8.4,
  proteins: 1.7,
}
const stew: ServedFood = { ...measured, servingUnit: 'plate' }

test.each<[string, ServedFood, [measure: number | undefined, quantity: number], (string | number)[]]>([
  ['just as it was', eighth, [undefined, 0.13], ['0.13 cup', 47.5, 0.8, 8.4, 1.7]],
  ['more of the same', measured, [undefined, 3], ['3 cup', 1140, 19, 202, 40]],
  ['another measure', measured, [1, 2], ['2 oz', 215, 3, 38, 7]],
  ['a measure that isn’t among the food’s', stew, [undefined, 3], ['3 plate', 1140, 19, 202, 40]],
  ['from that to a known one', stew, [0, 1], ['1 cup', 380, 6, 67, 13]],
  [
    'a measure of unknown weight',
    { ...measured, servingMeasurements: [{ measure: 'cup' } as never] },
    [0, 1],
    ['1 cup', 380, 6, 67, 13],
  ],
  [
    'values as text, and one missing',
    { ...older, calories: '760' } as never,
    [0, 1],
    ['1 cup', 380, 6, 67, 0],
  ],
  [
    'a quantity that nobody can read',
    { ...stew, servingQty: 'some' },
    [undefined, 1],
    ['1 plate', 760, 13, 135, 27],
  ],
])('a food served anew: %s', (_, food, [measure = findMeasure(food), quantity], expected) => {
  const { servingQty, servingUnit, calories, fats, carbs, proteins } = serve(food, measure, quantity)
  expect([`${servingQty} ${servingUnit}`, calories, fats, carbs, proteins]).toEqual(expected)
})
