/*
 * Sets the range of birthdays by counting whole years back from now, and words the message for a
 * date outside it. The same limits serve the date field and the check.
 */
import { getCalendarDay } from '#/model/dates'
import { REQUIRED } from '#/ui/forms/validationMessages'
import { formatSlashDate } from '#/ui/inputs/slashDate'

const MIN_AGE = 12
const MAX_AGE = 100
const USUAL_AGE = 24

/**
 * Works on a copy, so the caller's date isn't changed. 29 February becomes 1 March where the
 * target year has no such day.
 */
function yearsBefore(now: Date, years: number): Date {
  const date = new Date(now)
  date.setFullYear(now.getFullYear() - years)
  return date
}

export const getBirthdayLimits = (now = new Date()) => ({
  earliest: yearsBefore(now, MAX_AGE),
  latest: yearsBefore(now, MIN_AGE),
})

export const getUsualBirthday = (now = new Date()): Date => yearsBefore(now, USUAL_AGE)

/** What is wrong with a birthday, if anything. The limits are days: the time of day doesn't count. */
export function checkBirthday(birthday: Date | undefined, now = new Date()): string | undefined {
  if (!birthday) return REQUIRED
  const { earliest, latest } = getBirthdayLimits(now)
  const day = getCalendarDay(birthday)
  if (day < getCalendarDay(earliest))
    return `Minimum date is ${formatSlashDate(earliest)} (Age: ${MAX_AGE} years)`
  // Both limits are allowed: someone who turns 12 today passes, someone who turns 12 tomorrow
  // doesn't.
  if (day > getCalendarDay(latest))
    return `Maximum date is ${formatSlashDate(latest)} (Age: ${MIN_AGE} years)`
  return undefined
}
