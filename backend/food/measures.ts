import type { Food, Measure } from './table'

const weights: Measure[] = [
  { quantity: 100, unit: 'g', grams: 100 },
  { quantity: 1, unit: 'oz', grams: 28.35 },
]
const largeWeights: Measure[] = [
  { quantity: 1, unit: 'lb', grams: 453.6 },
  { quantity: 1, unit: 'kg', grams: 1000 },
]
/** In millilitres. */
const volumes: Record<string, number> = {
  tsp: 4.93,
  tbsp: 14.79,
  'fl oz': 29.57,
  cup: 236.6,
  pint: 473.2,
  ml: 1,
  liter: 1000,
}

const addMissing = (measures: Measure[], others: Measure[]) => [
  ...measures,
  ...others.filter(({ unit }) => measures.every(own => own.unit !== unit)),
]

/** What a lifter can choose from: the food's own measures, then weights. */
export const measuresOf = ({ measures }: Food) => addMissing(measures, weights)

/** All that the lifter can say: who knows what a cup weighs knows it of a spoon. */
export function sayableMeasuresOf(food: Food) {
  const known = food.measures.find(({ unit }) => unit in volumes)
  const gramsPerMl = known && known.grams / known.quantity / volumes[known.unit]!
  const spoons = gramsPerMl
    ? Object.entries(volumes).map(([unit, ml]) => ({ quantity: 1, unit, grams: ml * gramsPerMl }))
    : []
  return addMissing(measuresOf(food), [...largeWeights, ...spoons])
}

const units = new Set([...weights, ...largeWeights].map(({ unit }) => unit).concat(Object.keys(volumes)))
/** Of any food, so that it names none. */
export const isUnit = (word: string) => units.has(word)

/** Pieces, so that "two" of the food says how much. */
export const isCountable = ({ unit }: Measure) => !isUnit(unit)

export const take = ({ quantity, unit, grams }: Measure, wanted: number): Measure => ({
  quantity: wanted,
  unit,
  grams: (grams / quantity) * wanted,
})
