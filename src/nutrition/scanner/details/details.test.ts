/*
 * Checks the arithmetic behind the serving input and the time selector without rendering anything.
 * Servings are changed in a chain, each from the result before, and dates are tried where months
 * differ in length.
 */
import { expect, test } from 'vitest'
import { roundDecimals } from '#/model/numbers'
import { measureFood } from '#/program/food/servings'
import { changeServing } from './changeServing'
import { formatDate, getQuarterHour, getYesterday, moveToDay, moveToMark } from './mealTimestamp'

/**
 * Two cookies weigh 30 g and have 150 kcal, which makes 15 g a cookie and 5 kcal a gram. The
 * cookies' own unit is at index 0, the ounce at 1.
 */
const cookies = measureFood(
  {
    ...{ name: 'Cookies', tagId: '1', tagName: 'cookies' },
    ...{ servingUnit: 'cookies', servingQty: '2', servingWeightGrams: 30 },
    ...{ calories: 150, fats: 6, carbs: 21, proteins: 3 },
  },
  [{ servingWeight: 28.35, measure: 'oz', qty: 1 }],
)

test('a serving has exact values in every quantity and unit', () => {
  const three = changeServing(cookies, { quantity: '3' })
  // The quantity stays 3 and only the unit changes: 3 × 28.35 g are 85.05 g, or 425.25 kcal.
  const ounces = changeServing(three, { unitIndex: 1 })
  // Has to give 225 again; values rounded on the way would show up here.
  const back = changeServing(ounces, { unitIndex: 0 })
  const read = (food: typeof cookies) =>
    `${food.servingQty} ${food.servingUnit} ${roundDecimals(food.calories, 2)}`
  expect([three, ounces, back].map(read)).toEqual(['3 cookies 225', '3 oz 425.25', '3 cookies 225'])
})

/**
 * Months count from 0, so 2027, 2, 31 is the 31st of March.
 */
const at = (...parts: [number, number, number, number, number]) => new Date(...parts)

// A plus before a date gives its milliseconds. Mark 95 is 95 × 15 = 1425 minutes after midnight,
// which is 23:45.
test.each([
  ['now is the quarter hour that has begun', getQuarterHour(at(2027, 2, 31, 10, 7)), at(2027, 2, 31, 10, 0)],
  ['a shorter month', moveToDay(+at(2027, 2, 31, 9, 15), at(2027, 1, 15, 0, 0)), at(2027, 1, 15, 9, 15)],
  ['a longer one', moveToDay(+at(2027, 1, 28, 9, 15), at(2027, 2, 31, 0, 0)), at(2027, 2, 31, 9, 15)],
  ['the last quarter hour', moveToMark(+at(2027, 2, 31, 9, 15), 95), at(2027, 2, 31, 23, 45)],
  ['yesterday on the first', +getYesterday(at(2027, 2, 1, 8, 0)), at(2027, 1, 28, 8, 0)],
])('%s', (_, timestamp, expected) => expect(new Date(timestamp)).toEqual(expected))

test('dates are written in full', () => expect(formatDate(at(2024, 2, 5, 0, 0))).toBe('Mar 5, 2024'))
