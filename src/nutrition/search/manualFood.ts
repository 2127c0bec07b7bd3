import type { FoodItem, Macros, MeasuredFood } from '#/model/food'
import { roundDecimals } from '#/model/numbers'
import { measureFood } from '#/program/food/servings'
import { CARBS_PER_GRAM, FATS_PER_GRAM, PROTEIN_PER_GRAM } from '#/program/targets/constants'
import { getCalories } from '#/program/targets/targetRules'

/** A food as it is typed in. */
export interface ManualFood {
  name: string
  proteins: string
  fats: string
  carbs: string
}

export function readMacros({ proteins, fats, carbs }: ManualFood): Macros {
  const grams = { proteins: Number(proteins) || 0, fats: Number(fats) || 0, carbs: Number(carbs) || 0 }
  return { ...grams, calories: roundDecimals(getCalories({ ...grams, protein: grams.proteins }), 2) }
}

/** "0." on the way to "0.5" isn't. */
const isFinished = (grams: string) => grams === '0' || Number(grams) > 0

export const canSave = (food: ManualFood): boolean =>
  food.name !== '' &&
  [food.proteins, food.fats, food.carbs].every(isFinished) &&
  readMacros(food).calories > 0

/** One unit, whose weight nobody knows. */
const oneUnit = { servingQty: '1', servingWeightGrams: 1 }

/** The lifter's own food, which later searches find. They look for small letters. */
export function createCustomFood(typed: ManualFood, now = Date.now()): MeasuredFood & { date: number } {
  const name = typed.name.toLowerCase()
  const macros = readMacros(typed)
  const food: FoodItem = { ...oneUnit, ...macros, name, tagId: name, tagName: name, servingUnit: 'Unit' }
  return {
    ...measureFood(food),
    sodium: 0,
    caffeine: 0,
    date: now,
    // Energy, not grams: so these fields are stored. Whoever serves the food measures it anew.
    caloriesPerGram: macros.calories / (macros.proteins + macros.fats + macros.carbs),
    proteinsPerGram: PROTEIN_PER_GRAM,
    fatsPerGram: FATS_PER_GRAM,
    carbsPerGram: CARBS_PER_GRAM,
  }
}

/** The same as it is logged. */
export function createLoggedFood(typed: ManualFood): MeasuredFood {
  const tag = `manual-${typed.name}`
  return measureFood({
    ...oneUnit,
    ...readMacros(typed),
    name: typed.name,
    tagId: tag,
    tagName: tag,
    servingUnit: 'unit',
    photo: '',
  })
}
