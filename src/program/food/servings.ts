import type { FoodItem, Macros, MeasuredFood, ServingMeasurement } from '#/model/food'
import { replaceLocalDecimalWithDot } from '#/model/numbers'

const UNKNOWN_UNIT = 'Unit'
const LARGEST_QUANTITY = 999

/** Foods of unknown weight count as one gram: a cup's real grams would multiply their values. */
const hasKnownWeight = ({ servingWeightGrams, servingQty, servingUnit }: FoodItem) =>
  servingWeightGrams !== 1 || (servingUnit === 'g' && Number(servingQty) === 1)

/** Makes a food servable in the measures that are known for it. Its own unit is always among them. */
export function measureFood(
  food: FoodItem & { servingMeasurements?: readonly ServingMeasurement[] },
  found: readonly ServingMeasurement[] = [],
): MeasuredFood {
  const weight = food.servingWeightGrams
  const unit = food.servingUnit || UNKNOWN_UNIT
  const measures = food.servingMeasurements?.length
    ? food.servingMeasurements
    : hasKnownWeight(food)
      ? found.filter(({ servingWeight }) => servingWeight > 0)
      : []
  const own = { servingWeight: weight, measure: unit, seq: 1, qty: Number(food.servingQty) || 1 }
  return {
    ...food,
    servingUnit: unit,
    servingMeasurements: measures.some(({ measure }) => measure === unit)
      ? [...measures]
      : [own, ...measures],
    caloriesPerGram: food.calories / weight,
    fatsPerGram: food.fats / weight,
    carbsPerGram: food.carbs / weight,
    proteinsPerGram: food.proteins / weight,
  }
}

export const getGrams = ({ servingWeight, qty }: ServingMeasurement, quantity: number): number =>
  (servingWeight * quantity) / (qty || 1)

type PerGram = Pick<MeasuredFood, 'caloriesPerGram' | 'fatsPerGram' | 'carbsPerGram' | 'proteinsPerGram'>

/** Unrounded: some screens round down what they store, others don't. */
export const getMacros = (food: PerGram, grams: number): Macros => ({
  calories: food.caloriesPerGram * grams,
  fats: food.fatsPerGram * grams,
  carbs: food.carbsPerGram * grams,
  proteins: food.proteinsPerGram * grams,
})

/** A portion's 29 g, worked out by the gram, are 28.999…: they stay 29. */
const floor = (value: number) => Math.floor(Number(value.toPrecision(12)))

export const floorMacros = ({ calories, fats, carbs, proteins }: Macros): Macros => ({
  calories: floor(calories),
  fats: floor(fats),
  carbs: floor(carbs),
  proteins: floor(proteins),
})

export const sumMacros = (foods: readonly Macros[]): Macros => {
  const sum = (field: keyof Macros) => foods.reduce((total, food) => total + (Number(food[field]) || 0), 0)
  return { calories: sum('calories'), fats: sum('fats'), proteins: sum('proteins'), carbs: sum('carbs') }
}

/** What a field for quantities holds after typing: a number from 0 to 999 with two decimals. */
export function cleanQuantity(text: string): string {
  const typed = replaceLocalDecimalWithDot(text).replaceAll('-', '').replace(/^\./, '0.')
  if (typed.split('.').length > 2) return typed.slice(0, -1)
  const value = Math.min(LARGEST_QUANTITY, Number(typed))
  if (!Number.isFinite(value)) return '0'
  // More digits may follow: "1.0" on the way to "1.05".
  if (value < LARGEST_QUANTITY && /^(0|[1-9]\d*)\.0{0,2}$/.test(typed)) return typed
  return /\.\d{3}/.test(typed) ? value.toFixed(2) : String(value)
}
