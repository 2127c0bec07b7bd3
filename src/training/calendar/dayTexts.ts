import type { TrainingDayStatus } from '#/model/types'

/** In the meet phase each calendar day is a day of the week, from Monday on. */
export const weekDays = [
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
  'Sunday',
] as const

interface DayOfWeek {
  /** The meet of the final phase. */
  isMeetDay: boolean
  /** From 0. */
  index: number
  day: TrainingDayStatus
  isFinalPhase: boolean
  dayName: string
}

/** The title of a day in a week's list; nothing for a day of the taper before the final phase. */
export function getDayText({ isMeetDay, index, day, isFinalPhase, dayName }: DayOfWeek): string | undefined {
  if (day === 'disabled') return `Day ${index + 1} - Skipped`
  if (day === 'RAS') return `${dayName} - Recovery`
  if (isFinalPhase && !isMeetDay) return dayName
  if (isMeetDay || day === 'comp') return `${dayName} - Meet Day`
  if (day === 'off') return `${dayName} - Off`
  return day === 'taper' ? undefined : `Day ${index + 1}`
}
