import type { Macros, MeasuredFood, ServingMeasurement } from '#/model/food'
import { floorMacros, getGrams, getMacros } from '#/program/food/servings'

/** A logged food may lack its measures, or what a gram of it holds. */
export type ServedFood = Macros & Pick<MeasuredFood, 'name'> & Partial<MeasuredFood>

const isMeasured = (food: ServedFood): food is MeasuredFood =>
  [food.caloriesPerGram, food.fatsPerGram, food.carbsPerGram, food.proteinsPerGram].every(Number.isFinite) &&
  (food.servingMeasurements ?? []).every(({ servingWeight }) => servingWeight > 0)

/** The measures in which the food's values can be worked out. */
export const getMeasures = (food: ServedFood): ServingMeasurement[] =>
  isMeasured(food) ? (food.servingMeasurements ?? []) : []

/** -1 when the food is served in something that isn't among its measures. */
export const findMeasure = (food: ServedFood): number =>
  getMeasures(food).findIndex(({ measure }) => measure === food.servingUnit)

/** 1 when the food doesn't say. */
export function readQuantity({ servingQty = '' }: ServedFood): number {
  const quantity = parseFloat(servingQty)
  return Number.isFinite(quantity) ? quantity : 1
}

/** Some older foods have them as text, or lack one. */
export const readMacros = ({ calories, fats, carbs, proteins }: Macros): Macros => ({
  calories: Number(calories) || 0,
  fats: Number(fats) || 0,
  carbs: Number(carbs) || 0,
  proteins: Number(proteins) || 0,
})

const scale = ({ calories, fats, carbs, proteins }: Macros, factor: number): Macros => ({
  calories: calories * factor,
  fats: fats * factor,
  carbs: carbs * factor,
  proteins: proteins * factor,
})

/**
 * The food in another quantity and measure; in one that isn't known its values follow the quantity alone. As long as both are
 * what they were, it keeps its values.
 */
export function serve<Food extends ServedFood>(food: Food, measureIndex: number, quantity: number): Food {
  const measure = getMeasures(food)[measureIndex]
  const isUnchanged = quantity === readQuantity(food) && (!measure || measure.measure === food.servingUnit)
  const serveAnew = () =>
    measure && isMeasured(food)
      ? getMacros(food, getGrams(measure, quantity))
      : scale(readMacros(food), quantity / (readQuantity(food) || 1))
  return {
    ...food,
    ...(isUnchanged ? readMacros(food) : floorMacros(serveAnew())),
    ...(measure && { servingUnit: measure.measure }),
    servingQty: String(quantity),
  }
}
