/*
 * Answers the three kinds of question from the table, in the form of the food service. A search
 * gives an object even when both its lists are empty, while a meal or barcode without a match
 * gives undefined, which `answerFoodCall` reports as not found.
 */
import { sampleBarcodes } from '#/data/sampleBarcodes'
import { readMeal } from './meal'
import type { Question } from './questions'
import { toServiceForm } from './serviceForm'
import { findByName, searchTable } from './table'

/** Of each kind. */
const MOST_FOUND = 20

function search(text: string) {
  const found = searchTable(text)
  // Filters before it cuts, so that many branded foods can't crowd out the common ones. Both lists
  // keep the ranking of `searchTable`.
  const send = (isBranded: boolean) =>
    found
      .filter(({ brand }) => !brand !== isBranded)
      .slice(0, MOST_FOUND)
      .map(food => toServiceForm(food))
  return { branded: send(true), common: send(false) }
}

function describeMeal(text: string) {
  // A text that is exactly a food's name means one serving of it; only other texts are read as a
  // meal.
  const food = findByName(text)
  const portions = food ? [{ food, eaten: food.serving }] : readMeal(text)
  return portions.length
    ? { foods: portions.map(({ food, eaten }) => toServiceForm(food, eaten)) }
    : undefined
}

function findByBarcode(upc: string) {
  const food = findByName(sampleBarcodes.find(({ code }) => code === upc)?.food ?? '')
  return food && { foods: [toServiceForm(food)] }
}

const answers = { search, meal: describeMeal, barcode: findByBarcode }

/** What the food service would answer, from the table; nothing for what isn't known. */
export const answerFromTable = ({ kind, text }: Question): object | undefined => answers[kind](text)
