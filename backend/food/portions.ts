import { isCountable, sayableMeasuresOf, take } from './measures'
import type { Food, Measure } from './table'
import { stem, wordsOf } from './words'

const stemsOf = (words: string) => words.split(/\s+/).map(stem)

/** As much as one eats at a time, for foods that aren't measured in them. */
const servingWords = new Set(stemsOf('glass bowl plate portion serving handful bottle can'))

export const isServing = (word: string) => servingWords.has(word)

/** Don't count where they tell none of the foods or measures apart. */
const vagueWords = new Set([
  ...servingWords,
  ...stemsOf(`big large medium small extra fresh plain lean homemade organic boneless skinless hot cold piece
  whole wheat wholemeal cooked raw baked grilled roasted roast fried boiled steamed poached chopped diced sliced`),
])
export const isVague = (word: string) => vagueWords.has(word)

/** Of "slice" and "slices" the one that reads well. */
const choose = (measures: Measure[], count: number) =>
  measures.find(({ quantity }) => quantity > 1 === count > 1) ?? measures[0]

/** What a lifter said of a food: all words, those that don't belong to its name, and how many. */
interface Said {
  words: string[]
  others: string[]
  quantity?: number
}

const serve = ({ serving }: Food, count: number) => take(serving, serving.quantity * count)

function measure(food: Food, { words, others, quantity }: Said): Measure | undefined {
  if (!others.length && quantity === undefined) return food.serving
  const count = quantity ?? 1
  const isSaid = ({ unit }: Measure) => {
    const stems = wordsOf(unit).map(stem)
    return stems.every(word => words.includes(word)) && others.every(word => stems.includes(word))
  }
  const said = choose(sayableMeasuresOf(food).filter(isSaid), count)
  if (said) return take(said, count)
  if (others.length) return undefined
  const pieces = [food.serving, ...food.measures.filter(({ unit }) => unit === 'medium'), ...food.measures]
  const piece = choose(pieces.filter(isCountable), count)
  return piece ? take(piece, count) : serve(food, count)
}

/** How much was eaten, and how many vague words had to be ignored for it. Nothing when other words don't fit the food. */
export function findPortion(food: Food, said: Said) {
  const exact = measure(food, said)
  if (exact) return { eaten: exact, ignored: 0 }
  const others = said.others.filter(word => !isVague(word))
  const isServed = !others.length && said.others.some(word => servingWords.has(word))
  const eaten = isServed ? serve(food, said.quantity ?? 1) : measure(food, { ...said, others })
  return eaten && { eaten, ignored: said.others.length - others.length }
}
