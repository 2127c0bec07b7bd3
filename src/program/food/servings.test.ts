/*
 * Checks the arithmetic of servings without any service: which measures a food ends up with, how a
 * quantity becomes grams and then macros, and what a typed quantity turns into.
 */
import { expect, test } from 'vitest'
import { cleanQuantity, floorMacros, getGrams, getMacros, measureFood } from './servings'

/**
 * Half a cup weighs 100 g, so a whole one weighs 200 g, as in `cup` below.
 */
const rice = {
  name: 'rice',
  tagId: '1',
  tagName: 'rice',
  servingUnit: 'cup',
  servingQty: '0.5',
  servingWeightGrams: 100,
  calories: 130,
  fats: 0,
  carbs: 28,
  proteins: 3,
}
const ounce = { servingWeight: 28.35, measure: 'oz', seq: 2, qty: 1 }
const cup = { servingWeight: 200, measure: 'cup', seq: 1, qty: 1 }

// A weight of 1 means unknown unless the serving is 1 g. Found measures are then dropped, since
// real grams multiplied by values per "gram" would be far too high.
test.each([
  ['its own unit comes first where it is unknown', rice, [ounce], ['cup', 'oz']],
  ['known measures keep their order', rice, [ounce, cup], ['oz', 'cup']],
  ['of unknown weight', { ...rice, servingWeightGrams: 1 }, [cup, ounce], ['cup']],
  ['one gram', { ...rice, servingWeightGrams: 1, servingUnit: 'g', servingQty: '1' }, [ounce], ['g', 'oz']],
  ['it brings its own', { ...rice, servingMeasurements: [cup] }, [ounce], ['cup']],
  ['without a unit', { ...rice, servingUnit: undefined }, [], ['Unit']],
] as const)('measures of a food: %s', (_, food, found, expected) => {
  expect(measureFood(food, found).servingMeasurements.map(({ measure }) => measure)).toEqual(expected)
})

test('a serving is worked out from what a gram holds', () => {
  // 1.5 cups are 100 × 1.5 / 0.5 = 300 g, and at 1.3 kcal a gram that makes 390.
  const food = measureFood(rice, [ounce])
  expect(food.servingMeasurements[0]).toEqual({ servingWeight: 100, measure: 'cup', seq: 1, qty: 0.5 })
  expect(getGrams(food.servingMeasurements[0]!, 1.5)).toBe(300)
  expect(floorMacros(getMacros(food, 300))).toEqual({ calories: 390, fats: 0, carbs: 84, proteins: 9 })
  // 29 / 100 × 100 falls just below 29 in floating point, and plain rounding down would give 28.
  const oats = measureFood({ ...rice, carbs: 29 })
  expect(floorMacros(getMacros(oats, 100)).carbs).toBe(29)
})

// Unfinished input such as "1." has to survive, or nobody could type "1.05". A second dot is
// dropped, and larger numbers stop at 999.
test.each([
  ['1.0', '1.0'],
  ['1.05', '1.05'],
  ['1.', '1.'],
  ['2,', '2.'],
  ['0.00', '0.00'],
  ['1.239', '1.24'],
  ['1.2.', '1.2'],
  ['1000', '999'],
  ['999.9', '999'],
  ['007', '7'],
  ['', '0'],
  ['.', '0.'],
  ['.5', '0.5'],
  ['-5', '5'],
  ['x', '0'],
])('the typed quantity %s becomes %s', (typed, expected) => {
  expect(cleanQuantity(typed)).toBe(expected)
})
