import type { MeasuredFood } from '#/model/food'

const count = (text: string, separator: RegExp) => text.split(separator).filter(part => part.trim()).length

/** The database leaves out what it doesn't know. Where that may have happened, the lifter reads what was found. */
export function describeFound(text: string, foods: readonly MeasuredFood[]): string {
  const said = count(text, /,(?!\d)|[;&\n]|\b(?:and|with|plus)\b/i)
  const names = foods.map(({ name }) => name)
  const found = count(names.join(' and '), /\b(?:and|with)\b/i) // macaroni and cheese are one food
  return found < said ? `Only found: ${names.join('; ')}.` : ''
}
