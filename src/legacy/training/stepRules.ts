import { dateToDate, getCalendarDay, getMidnight, type StoredDate } from '#/model/dates'
import { replaceLocalDecimalWithDot } from '#/model/numbers'
import { convertLbsToKg, isStandard } from '#/model/units'
import { writeMax } from '#/onboarding/questions/lifts/maxes'
import { addWeeks } from '#/onboarding/questions/schedule/schedule'

/** A question without an answer may hold -1 or nothing. */
export const isAnswered = (answer: number | null | undefined): boolean => (answer ?? -1) >= 0

interface DateRange {
  earliest: Date
  latest: Date
}

export const getStartRange = (now = new Date()): DateRange => ({
  earliest: getMidnight(getCalendarDay(now), null),
  latest: addWeeks(now, 2),
})

/** A date of the last program is no answer any more once its day is out of range. */
export function readDateAnswer(
  stored: StoredDate | null | undefined,
  { earliest, latest }: DateRange,
): Date | undefined {
  if (!stored) return undefined
  const date = dateToDate(stored)
  const day = getCalendarDay(date)
  return day >= getCalendarDay(earliest) && day <= getCalendarDay(latest) ? date : undefined
}

const HEAVIEST_POUNDS = 3000

/**
 * A typed max in kilograms; undefined when it can't be one. An unchanged text stands for the stored max, which it may show
 * rounded.
 */
export function readTypedMax(text: string, stored: number | null, unitsIndex: number): number | undefined {
  if (text === writeMax(stored, unitsIndex)) return stored ?? 0
  const typed = Number(replaceLocalDecimalWithDot(text))
  const kilograms = isStandard(unitsIndex) ? convertLbsToKg(typed) : typed
  return kilograms >= 0 && kilograms <= convertLbsToKg(HEAVIEST_POUNDS) ? kilograms : undefined
}
