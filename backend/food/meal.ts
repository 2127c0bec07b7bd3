import { isUnit, sayableMeasuresOf, take } from './measures'
import { writeNumbers } from './numbers'
import { findPortion, isServing, isVague } from './portions'
import { table, type Food, type Measure } from './table'
import { keyOf, saysSomething, simplify, stem } from './words'

// Meals in plain words: "6oz of chicken and one cup of white rice".

interface Portion {
  food: Food
  eaten: Measure
}

const otherWords: Record<string, string> = {
  gram: 'g',
  kilo: 'kg',
  kilogram: 'kg',
  ounce: 'oz',
  pound: 'lb',
  tablespoon: 'tbsp',
  teaspoon: 'tsp',
  fluid: 'fl',
  milliliter: 'ml',
  millilitre: 'ml',
  l: 'liter',
  litre: 'liter',
  tin: 'can',
  plus: 'and',
}

const isSeparator = (token: string) => [',', 'and', 'with'].includes(token)
const isNumber = (token: string) => /^[\d.]+$/.test(token)

function readTokens(text: string): string[] {
  const written = writeNumbers(simplify(text))
    .replace(/ (?:[&+]|n|on) /g, ' and ')
    .replace(/\bmac and cheese/g, 'macaroni and cheese')
    .replace(/\bsplash\b/g, 'tbsp')
    .replace(/[;\n]|\.(?!\d)/g, ',')
  const tokens = written.match(/\d*\.?\d+%?|[a-z]+|,/g) ?? []
  return tokens.map(stem).map(word => (Object.hasOwn(otherWords, word) ? otherWords[word]! : word))
}

/** "2 x 100 g" are 200. */
function readQuantity(tokens: string[]) {
  const numbers = tokens.map(Number).filter(number => number > 0)
  return {
    words: tokens.filter(token => !isNumber(token) && saysSomething(token)),
    quantity: numbers.length ? numbers.reduce((product, number) => product * number) : undefined,
  }
}

function findFood(tokens: string[]): Portion | undefined {
  const { words, quantity } = readQuantity(tokens)
  if (words.every(word => isVague(word) || isUnit(word))) return undefined
  let best: (Portion & { faults: number }) | undefined
  for (const { food, stems, heads } of table) {
    const name = words.filter(word => stems.includes(word))
    const others = words.filter(word => !stems.includes(word))
    const portion = name.length ? findPortion(food, { words, others, quantity }) : undefined
    if (!portion) continue
    // "A bowl of rice" isn't the rice bowl with chicken.
    const unlike = heads.includes(keyOf(name)) ? 0 : 1 + 2 * name.filter(isServing).length
    const faults = 2 * portion.ignored + unlike
    if (!best || faults < best.faults) best = { food, eaten: portion.eaten, faults }
  }
  return best
}

/** Nobody says commas: "two eggs a banana" are two foods, since a number begins the second. */
function findFoods(tokens: string[]): Portion[] {
  const food = findFood(tokens)
  if (food) return [food]
  const next = tokens.findIndex((token, i) => i > 0 && isNumber(token) && !isNumber(tokens[i - 1]!))
  return next < 0 ? [] : [...findFoods(tokens.slice(0, next)), ...findFoods(tokens.slice(next))]
}

/** "chicken and rice" are two foods, "macaroni and cheese" is one. */
function isOne(food: Food, name: string) {
  const parts = name.split(/ and | with /)
  const found = parts.length > 1 ? parts.map(part => findFood(part.split(' '))?.food) : []
  return !found.length || found.some(other => !other || other === food)
}

/** The longest come first, since one may hold another. */
const foodsOfSeveralParts = table
  .filter(({ food }) => /,| and | with /.test(food.name))
  .map(({ food }) => ({ food, name: readTokens(food.name).join(' ') }))
  .filter(({ food, name }) => isOne(food, name))
  .sort((a, b) => b.name.length - a.name.length)
const MOST_PARTS = 4

function findFoodOfSeveralParts(tokens: string[]): Portion | undefined {
  const text = ` ${tokens.join(' ')} `
  for (const { food, name } of foodsOfSeveralParts) {
    const rest = text.replace(` ${name} `, ' ')
    if (rest === text) continue
    const { words, quantity } = readQuantity(rest.split(' ').filter(Boolean))
    const portion = findPortion(food, { words, others: words, quantity })
    if (portion) return { food, eaten: portion.eaten }
  }
}

/** Nobody pours a whole cup of milk into a coffee. */
function pour({ food, eaten }: Portion, before: readonly Portion[]): Portion {
  const drink = before.findLast(other => other.food.name !== 'sugar')?.food.name
  const isSplash = eaten === food.serving && /\bmilk\b/.test(food.name) && /^(coffee|tea),/.test(drink ?? '')
  const spoon = isSplash && sayableMeasuresOf(food).find(({ unit }) => unit === 'tbsp')
  return { food, eaten: spoon ? take(spoon, 2) : eaten }
}

/** The foods of a meal, each as much as was eaten of it. What isn't known is left out. */
export function readMeal(text: string): Portion[] {
  const tokens = readTokens(text)
  const stops = [...tokens.keys()].filter(i => isSeparator(tokens[i]!)).concat(tokens.length)
  const portions: Portion[] = []
  let start = 0
  for (const [i, stop] of stops.entries()) {
    if (stop < start) continue // inside the food before
    const whole = stops
      .slice(i, i + MOST_PARTS)
      .map(end => ({ end, portion: findFoodOfSeveralParts(tokens.slice(start, end)) }))
      .findLast(({ portion }) => portion)
    const found = whole?.portion ? [whole.portion] : findFoods(tokens.slice(start, stop))
    portions.push(...found.map(portion => pour(portion, portions)))
    start = (whole?.end ?? stop) + 1
  }
  return portions
}
