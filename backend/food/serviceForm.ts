/*
 * Translates a food of the table into the fields and nutrient ids of the food service. Nutrients
 * are kept per 100 g and scaled to the grams of the measure that was eaten, or of the food's
 * serving if none is given.
 */
import { measuresOf } from './measures'
import type { Food, Measure, Nutrient } from './table'

// Foods as the food service describes them.

const nutrientIds: Record<Nutrient, number> = {
  kcal: 208,
  protein: 203,
  fat: 204,
  carbs: 205,
  fiber: 291,
  sugar: 269,
  saturatedFat: 606,
  sodium: 307,
  potassium: 306,
  cholesterol: 601,
}

/**
 * Expects names in lower case, since only the brand is converted before the comparison.
 */
const nameWithBrand = ({ name, brand }: Food) =>
  !brand || name.includes(brand.toLowerCase()) ? name : `${brand} ${name}`

/**
 * `Number` drops the zeros that `toFixed` adds: 165 per 100 g make 247.5 in 150 g, not "247.500".
 */
const round = (value: number) => Number(value.toFixed(3))

/** A food with the values of a serving. */
export function toServiceForm(food: Food, { quantity, unit, grams }: Measure = food.serving) {
  // Nutrients that `per100g` lacks are left out, not sent as 0.
  return {
    food_name: food.name,
    ...(food.brand
      ? { brand_name: food.brand, brand_name_item_name: nameWithBrand(food) }
      : { tag_id: food.id, tag_name: food.name, tags: { tag_id: food.id } }),
    serving_qty: round(quantity),
    serving_unit: unit,
    serving_weight_grams: round(grams),
    full_nutrients: Object.entries(food.per100g).map(([nutrient, value]) => ({
      attr_id: nutrientIds[nutrient as Nutrient],
      value: round((value * grams) / 100),
    })),
    alt_measures: measuresOf(food).map((measure, i) => ({
      serving_weight: measure.grams,
      measure: measure.unit,
      seq: i + 1,
      qty: measure.quantity,
    })),
  }
}
