import { formatMonthAndDay, getCalendarDay } from '#/model/dates'
import { DEFAULT_DECIMAL_DIGITS, roundDecimals } from '#/model/numbers'
import { toShownWeight, toStoredWeight } from '#/model/shownWeight'
import { INVALID_WEIGHT } from '#/ui/forms/validationMessages'
import { formatHour } from '../time/mealTime'

const IMPOSSIBLE_KILOGRAMS = 500

/** What is wrong with a weighing, if anything: most often its decimal point is missing. */
export const checkWeighing = (kilograms: number): string | undefined =>
  kilograms > 0 && kilograms < IMPOSSIBLE_KILOGRAMS ? undefined : INVALID_WEIGHT

/** "Mar 4, 2026 • 8 PM" */
export function formatWeighingTime(timestamp: number): string {
  const date = new Date(timestamp)
  return `${formatMonthAndDay(getCalendarDay(date))}, ${date.getFullYear()} • ${formatHour(date.getHours())}`
}

/** What has been typed over a stored weight, and in which unit. */
export interface TypedWeight {
  text: string
  unitsIndex: number
}

/** What a weight's field holds. */
export function getWeightText(kilograms: number, unitsIndex: number, typed?: TypedWeight): string {
  if (typed?.unitsIndex === unitsIndex) return typed.text
  const shown = typed
    ? roundDecimals(
        toShownWeight(toStoredWeight(Number(typed.text), typed.unitsIndex), unitsIndex),
        DEFAULT_DECIMAL_DIGITS,
      )
    : roundDecimals(toShownWeight(kilograms, unitsIndex), 2)
  return shown.toFixed(2)
}
