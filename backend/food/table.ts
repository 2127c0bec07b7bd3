import foods from './foods.json'
import { keyOf, stem, wordsOf } from './words'

// Ordinary foods, for a back end that has no key to a food service.

/** `quantity` of `unit` weigh `grams`. */
export interface Measure {
  quantity: number
  unit: string
  grams: number
}

export interface Food {
  id: string
  /** "chicken breast, grilled" */
  name: string
  /** What else lifters call it: "coke" */
  otherNames?: string[]
  brand?: string
  group: string
  /** What the source doesn't know is absent. */
  per100g: Partial<Record<Nutrient, number>>
  serving: Measure
  measures: Measure[]
}

export type Nutrient =
  | 'kcal'
  | 'protein'
  | 'fat'
  | 'carbs'
  | 'fiber'
  | 'sugar'
  | 'saturatedFat'
  | 'sodium'
  | 'potassium'
  | 'cholesterol'

interface Entry {
  food: Food
  words: string[]
  stems: string[]
  /** What stands before the comma, and its other names, whatever their order. */
  heads: string[]
}

/** More expected foods stand first. */
export const table: readonly Entry[] = (foods as Food[]).map(food => {
  const otherNames = food.otherNames ?? []
  const text = [food.name, food.brand, ...otherNames].join(' ')
  const words = [...wordsOf(text), ...wordsOf(text.replace(/[-&]/g, ''))] // "pop-tarts" are "poptarts", too
  const heads = [food.name.split(',')[0]!, ...otherNames].map(name => keyOf(wordsOf(name).map(stem)))
  return { food, words, stems: words.map(stem), heads }
})

const names = new Map(table.map(({ food }) => [food.name, food]))

export const findByName = (text: string): Food | undefined => names.get(text.trim().toLowerCase())

/** Best matches first: foods of that very name, then those with all the words, then those with words that begin so. */
export function searchTable(text: string): Food[] {
  const words = wordsOf(text)
  if (!words.length) return []
  const stems = words.map(stem)
  const head = keyOf(stems)
  const ranked: [Food[], Food[], Food[]] = [[], [], []]
  for (const entry of table) {
    const has = (word: string) => entry.stems.includes(word)
    const begins = (word: string, i: number) =>
      has(stems[i]!) || entry.words.some(own => own.startsWith(word))
    if (entry.heads.includes(head)) ranked[0].push(entry.food)
    else if (stems.every(has)) ranked[1].push(entry.food)
    else if (words.every(begins)) ranked[2].push(entry.food)
  }
  return ranked.flat()
}
