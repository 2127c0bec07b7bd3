import type { ServingMeasurement } from '#/model/food'

const cut = (text: string, length: number) => `${text.slice(0, length)}...`

/** For a chip among others. */
export const shortenMeasure = (measure: string): string => (measure.length > 12 ? cut(measure, 12) : measure)

/** For a food's row, where a long name leaves less room. */
export function shortenUnit(unit: string, foodName: string): string {
  if (foodName.length >= 25) return unit.length > 10 ? cut(unit, 8) : unit
  return unit.length > 18 ? cut(unit, 16) : unit
}

/** How many measures are offered before any was chosen. */
const OFFERED_FIRST = 3

/** Where grams are among the measures, if they need a place of their own beside the recent ones. */
export function findGrams(
  measures: readonly ServingMeasurement[],
  recent: readonly number[],
): number | undefined {
  const index = measures.findIndex(({ measure }) => measure === 'g')
  return index >= OFFERED_FIRST && !recent.includes(index) ? index : undefined
}
