/*
 * Finds a food's current unit among its measurements and works out the food anew for another
 * quantity or unit, as a copy.
 */
import type { MeasuredFood } from '#/model/food'
import { getGrams, getMacros } from '#/program/food/servings'

/**
 * Gives -1 if no measurement has the food's unit; `changeServing` then returns the same food,
 * unchanged.
 */
export const findUnit = ({ servingMeasurements, servingUnit }: MeasuredFood) =>
  servingMeasurements.findIndex(({ measure }) => measure === servingUnit)

/** The food in another quantity or unit, with its exact values. */
export function changeServing(
  food: MeasuredFood,
  {
    quantity = food.servingQty ?? '1',
    unitIndex = findUnit(food),
  }: { quantity?: string; unitIndex?: number },
): MeasuredFood {
  const measure = food.servingMeasurements[unitIndex]
  if (!measure) return food
  // An empty quantity counts as 0 here, but stays empty in the result, so the field can be
  // cleared.
  const macros = getMacros(food, getGrams(measure, Number(quantity)))
  return { ...food, ...macros, servingQty: quantity, servingUnit: measure.measure }
}
