import { formatMonthAndDay, parseWeekStart, type CalendarDay } from '#/model/dates'
import type { ProgramWeek, TrainingDayStatus } from '#/model/types'

// On which days of the calendar a week's training days fall.

/** A training day of a week, in the order of the week's statuses. */
interface DatedDayStatus {
  date: CalendarDay
  /** undefined when the week has fewer statuses than training days. */
  status: TrainingDayStatus | undefined
}

/** No screen uses this name. */
export { parseWeekStart as parseExpectedDate }

type WeekStart = Pick<ProgramWeek, 'expectedDate'>

/** null when the week has no readable date. */
export const getWeekStartDate = ({ expectedDate }: WeekStart): CalendarDay | null =>
  parseWeekStart(expectedDate)

/** No screen uses it. */
export function getNextWeekStartDate(week: WeekStart): CalendarDay | null {
  const start = getWeekStartDate(week)
  return start === null ? null : start + 7
}

/** For weeks that don't say on which days they are trained: days from the week's first, by their number. */
const DEFAULT_OFFSETS: Readonly<Record<number, readonly number[]>> = {
  2: [1, 4],
  3: [0, 3, 4],
  4: [0, 1, 3, 4],
  5: [0, 1, 2, 4, 5],
  6: [0, 1, 2, 3, 4, 5],
}

function trainingDaysToDates(
  weekStart: CalendarDay,
  trainingDays: readonly boolean[] | null | undefined,
  statuses: readonly TrainingDayStatus[],
): DatedDayStatus[] {
  const offsets = trainingDays?.length
    ? trainingDays.flatMap((isTrained, offset) => (isTrained ? offset : []))
    : (DEFAULT_OFFSETS[statuses.length] ?? [])
  return offsets.map((offset, index) => ({ date: weekStart + offset, status: statuses[index] }))
}

type DatedWeek = Pick<ProgramWeek, 'expectedDate' | 'trainingDays' | 'trainingDayStatus'>

export function regularWeekDatesWithStatus(week: DatedWeek | null | undefined): DatedDayStatus[] {
  const start = week ? getWeekStartDate(week) : null
  return week && start !== null ? trainingDaysToDates(start, week.trainingDays, week.trainingDayStatus) : []
}

/** The meet phase has a status for each calendar day, the last one being the meet's. */
export function getFinalPhaseDatesWithStatus(week: Omit<DatedWeek, 'trainingDays'>): {
  numberOfWeeks: number
  datesWithStatus: DatedDayStatus[]
} {
  const statuses = week.trainingDayStatus
  const numberOfWeeks = Math.ceil(statuses.length / 7)
  const start = getWeekStartDate(week)
  if (start === null || statuses.length === 0) return { numberOfWeeks, datesWithStatus: [] }
  const datesWithStatus = Array.from({ length: numberOfWeeks }, (_, index) => 7 * index).flatMap(first =>
    statuses
      .slice(first, first + 7)
      .filter(status => status !== 'comp')
      .map((status, offset): DatedDayStatus => ({ date: start + first + offset, status })),
  )
  const meetDay = { date: start + statuses.length - 1, status: statuses.at(-1) }
  return { numberOfWeeks, datesWithStatus: [...datesWithStatus, meetDay] }
}

/** "Jun 1" and "Jun 7" */
export const getFormattedStartAndEndDatesOfWeek = (start: CalendarDay, end: CalendarDay = start + 6) => ({
  startDate: formatMonthAndDay(start),
  endDate: formatMonthAndDay(end),
})

/** No screen uses it. */
export const getWeekTitle = ({
  weekCount,
  startDate,
  endDate,
}: {
  weekCount: number
  startDate: string
  endDate: string
}): string => `WEEK ${weekCount} · ${startDate} - ${endDate}`
