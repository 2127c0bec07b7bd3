/*
 * Checks when describeFound reports that foods may be missing.
 */
import { expect, test } from 'vitest'
import { measureFood } from '#/program/food/servings'
import { describeFound } from './mealParts'

const macros = { calories: 100, fats: 1, carbs: 1, proteins: 1 }
const found = ['egg, whole', 'macaroni and cheese'].map(name =>
  measureFood({ ...macros, name, tagId: name, tagName: name, servingWeightGrams: 50 }),
)

// The found names count as 3 parts. The first text has 3 as well, since the comma in 1,000 doesn't
// split; the second has 4.
test.each([
  ['1,000 g of macaroni & cheese, and two eggs', ''],
  ['2 eggs, macaroni and cheese and a dragonfruit', 'Only found: egg, whole; macaroni and cheese.'],
])('%s', (text, notice) => expect(describeFound(text, found)).toBe(notice))
