/*
 * Checks grams typed for each macro: required, whole and not below 0, with one message whichever
 * rule is broken.
 */
import { number, object } from 'yup'

function wholeGrams(macro: string) {
  const message = `${macro} must be a valid positive integer.`
  return number().typeError(message).integer(message).min(0, message).required(message)
}

export const manualMacrosSchema = object({
  gramsFats: wholeGrams('Fat'),
  gramsCarbs: wholeGrams('Carbs'),
  gramsProtein: wholeGrams('Protein'),
})
