/*
 * Runs meals as people would type them through the whole reader, from text to foods with their
 * weight in grams. Each case is a line of words and the foods expected from it, in the order in
 * which they were mentioned.
 */
import { expect, test } from 'vitest'
import { readMeal } from './meal'

/**
 * An ounce is about 28.35 g, so 6 oz make 170, and "2 x 100 g" multiplies to 200. A comma may mark
 * decimals or thousands: "0,5 kg" is 500 and "1,000 g" is 1000. Milk that follows tea is a splash
 * of 30, while a glass of it is 244. Unknown foods such as the dragonfruit are left out, and
 * amounts without a food give an empty result.
 */
const cases: [string, string][] = [
  ['6oz of chicken and one cup of white rice', 'chicken breast, grilled 170 | white rice, cooked 158'],
  ['Chicken 200g, rice 1 cup.', 'chicken breast, grilled 200 | white rice, cooked 158'],
  ['1½ cups of oats with 1/2 banana', 'oats, dry 122 | banana 59'],
  ['one and a half cups of rice', 'white rice, cooked 237'],
  ['two hundred and fifty grams of cooked ground beef', 'ground beef 80% lean, cooked 250'],
  ['0,5 kg strawberries & 1,000 g potatoes', 'strawberries 500 | potato, baked 1000'],
  ['half a dozen egg whites, and an avocado', 'egg white 198 | avocado 201'],
  ['2 x 100 g tuna', 'tuna, canned in water 200'],
  ['a cup and a half of rice, 2-3 eggs', 'white rice, cooked 237 | egg, whole 150'],
  ['2 slices of bread, 2 slices and half a banana', 'white bread 56 | banana 59'],
  [
    'six ounces chicken breast one cup rice a banana',
    'chicken breast, grilled 170 | white rice, cooked 158 | banana 118',
  ],
  // A food's own measures, and others that follow from them.
  ['3 scrambled eggs, 3 slices of bacon', 'egg, scrambled 183 | bacon, fried 35'],
  ['10 almonds, 5 strawberries', 'almonds 12 | strawberries 60'],
  ['3 tablespoons of oats with 200 ml milk', 'oats, dry 15 | milk, whole 206'],
  ['a handful of almonds, 2 bowls of strawberries', 'almonds 28 | strawberries 288'],
  ['french fries', 'french fries, oven-baked 100'],
  ['a cup of greek yogurt, a tin of tuna', 'greek yogurt, nonfat 245 | tuna, canned in water 165'],
  ['a pint of beer', 'beer 475'],
  // Words that are part of a name, and some that aren't.
  ['2 cups of macaroni and cheese and a beer', 'macaroni and cheese 396 | beer 356'],
  [
    'mac & cheese, peanut butter on toast',
    'macaroni and cheese 198 | peanut butter 32 | toast, white bread 22',
  ],
  ['2 quarter pounders with cheese', 'quarter pounder with cheese 398'],
  ['6oz of grilled chicken and rice cakes', 'chicken breast, grilled 170 | rice cakes 18'],
  ['chicken breast, steamed, and half and half', 'chicken breast, grilled 196 | half and half 15'],
  ['plain yoghurt, omelette', 'yogurt, plain, whole milk 170 | omelet 122'],
  ['a bowl of oatmeal and a dragonfruit', 'oatmeal, cooked 234'],
  ['a bowl of rice with chicken', 'white rice, cooked 158 | chicken breast, grilled 196'],
  // As lifters call them.
  ['burger and chips, a diet coke', 'hamburger 110 | potato chips 28 | diet cola 355'],
  ['tea with sugar and milk, a glass of milk', 'tea, black 237 | sugar 4 | milk, whole 30 | milk, whole 244'],
  ['coffee with a splash of cream', 'coffee, black 237 | heavy cream 15'],
  ['6 oz, cooked and a cup', ''],
]

// The meal's own words become the name of its test.
test.each(cases)('%s', (text, expected) => {
  // Household measures seldom come to whole grams, so the weights are rounded before comparing.
  const portions = readMeal(text).map(({ food, eaten }) => `${food.name} ${Math.round(eaten.grams)}`)
  // Comparing one joined text makes an extra, missing or misplaced food fail, as well as a wrong
  // weight.
  expect(portions.join(' | ')).toBe(expected)
})
