/*
 * Follows typed text through the rules of a manual food: what it counts as, whether it may be
 * saved, and the two forms it takes, one to be found again and one for the log.
 */
import { expect, test } from 'vitest'
import { canSave, createCustomFood, createLoggedFood, readMacros } from './manualFood'

const bar = { name: 'Protein Bar', proteins: '10', fats: '5', carbs: '20' }

// Proteins and carbs count 4 a gram and fats 9, so the bar has 10 × 4 + 5 × 9 + 20 × 4 = 165. "0."
// reads as 0, which leaves 120: enough calories, but the row is still refused for the unfinished
// number.
test.each([
  ['all macros', bar, 165, true],
  ['protein alone', { ...bar, proteins: '1.5', fats: '0', carbs: '0' }, 6, true],
  ['tenths', { ...bar, proteins: '0.1', fats: '0.1', carbs: '0.2' }, 2.1, true],
  ['no macros', { ...bar, proteins: '0', fats: '0', carbs: '0' }, 0, false],
  ['a number that is half typed', { ...bar, fats: '0.' }, 120, false],
  ['no name', { ...bar, name: '' }, 165, false],
])('a typed food: %s', (_, food, calories, isReady) => {
  expect(readMacros(food).calories).toBe(calories)
  expect(canSave(food)).toBe(isReady)
})

test('a typed food is kept in small letters and logged as typed', () => {
  // The energy is spread over the 10 + 5 + 20 = 35 grams of macros, not over the serving.
  expect(createCustomFood(bar, 1)).toMatchObject({
    name: 'protein bar',
    tagId: 'protein bar',
    caloriesPerGram: 165 / 35,
    fatsPerGram: 9,
    servingMeasurements: [{ servingWeight: 1, measure: 'Unit', seq: 1, qty: 1 }],
    date: 1,
  })
  // Here the unit weighs one gram, so the calories per gram are those of the whole unit.
  expect(createLoggedFood(bar)).toMatchObject({
    name: 'Protein Bar',
    tagId: 'manual-Protein Bar',
    calories: 165,
    caloriesPerGram: 165,
    servingMeasurements: [{ servingWeight: 1, measure: 'unit', seq: 1, qty: 1 }],
  })
})
