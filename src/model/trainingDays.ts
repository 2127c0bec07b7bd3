import { dateToDate, getCalendarDay, getIsoWeekday } from './dates'
import type { UserProgramData } from './detailsTypes'
import type { PrepWeek, TrainingDays, Weekday } from './types'

/** In the order of the week. Training days are always read in this order. */
export const WEEK_DAYS = [
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
] as const satisfies Weekday[]

export function createTrainingDays(...chosen: Weekday[]): TrainingDays {
  return Object.fromEntries(WEEK_DAYS.map(day => [day, chosen.includes(day)])) as TrainingDays
}

type ChosenDay = [day: Weekday, daySort: number]

/** The chosen weekdays with their numbers, Monday being 1. */
export function sortTrainingDays(trainingDays: Partial<TrainingDays> | null | undefined): ChosenDay[] {
  return WEEK_DAYS.map((day, index): ChosenDay => [day, index + 1]).filter(([day]) => trainingDays?.[day])
}

/**
 * Where the used days of a week fall, which are numbered from 1: the n-th on the n-th chosen weekday, so that a weekday
 * without work is free. Without free ones, they follow each other.
 */
export function placeDays(
  usedDays: readonly number[],
  trainingDays: Partial<TrainingDays> | null | undefined,
): (Weekday | undefined)[] {
  const weekdays = sortTrainingDays(trainingDays).map(([day]) => day)
  const inOrder = usedDays.length === weekdays.length
  return usedDays.map((day, index) => weekdays[inOrder ? index : day - 1])
}

/**
 * A program that starts between the first and the last chosen weekday begins with a preparatory week of the days
 * that are left.
 */
export function hasPrepWeek({
  startDate,
  timezone,
  trainingDays,
}: Pick<UserProgramData, 'startDate' | 'timezone' | 'trainingDays'>): PrepWeek {
  const start = getIsoWeekday(getCalendarDay(dateToDate(startDate), timezone))
  const chosen = sortTrainingDays(trainingDays)
  const prepDays = chosen.filter(([, weekday]) => weekday >= start).length
  return { prepDays, hasPrep: prepDays > 0 && prepDays < chosen.length }
}

/**
 * What other training days change. The newer engine trains each type of block on days of its own; those of a custom split
 * stay as they are.
 */
export function moveTraining(
  { orvaneBlockTypePreferences = {} }: Pick<UserProgramData, 'orvaneBlockTypePreferences'>,
  days: Pick<UserProgramData, 'trainingDays' | 'trainingDaysPerWeek'>,
): Partial<UserProgramData> {
  const moved = Object.entries(orvaneBlockTypePreferences).map(([type, preference]) => [
    type,
    preference.mode === 'manual' ? preference : { ...preference, ...days },
  ])
  return { ...days, ...(moved.length > 0 && { orvaneBlockTypePreferences: Object.fromEntries(moved) }) }
}
