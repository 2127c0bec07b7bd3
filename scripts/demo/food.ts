/*
 * Logs a day's meals for the demo lifter through the app's own food log, at the time that the
 * clock shows.
 */
import type { FoodItem } from '#/model/food'
import { addFoodLogItems } from '#/program/food/foodLog'
import { measureFood } from '#/program/food/servings'
import { Store } from '#/state/store'
import { pick } from './strength'

/**
 * The whole portion is one serving, so the nutrients are for all of it: 213 calories are for 300 g
 * of oatmeal, not for 100 g.
 */
const food = (
  name: string,
  grams: number,
  calories: number,
  proteins: number,
  carbs: number,
  fats: number,
): FoodItem => ({
  ...{
    name,
    tagId: name,
    tagName: name,
    servingUnit: 'g',
    servingQty: `${grams}`,
    servingWeightGrams: grams,
  },
  calories,
  proteins,
  carbs,
  fats,
})
const MEALS = [
  [food('Oatmeal', 300, 213, 8, 36, 5), food('Banana', 118, 105, 1, 27, 0)],
  [food('Chicken breast', 200, 330, 62, 0, 7), food('White rice', 250, 325, 7, 70, 1)],
  [food('Greek yogurt', 250, 243, 23, 10, 13)],
]

/** Some days they forget to log it. */
export async function eat(): Promise<void> {
  // Three equally likely days: nothing, the first two meals or all three.
  for (const meal of pick([], MEALS.slice(0, 2), MEALS))
    await Store.dispatch(
      addFoodLogItems(
        meal.map(item => measureFood(item)),
        Date.now(),
      ),
    )
}
