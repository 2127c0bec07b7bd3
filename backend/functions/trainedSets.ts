import type { ProgramDay, ProgramDayLift, ProgramWeek } from '#/model/types'
import { dateToDate, getMidnight, parseWeekStart } from '#/model/dates'

// What was trained and when, for whatever the system learns from it.

/** Swapped for a whole block, the program's own exercise stays beside the one that was done. */
export const getTrainedExercise = ({ exercise }: ProgramDayLift): string =>
  exercise.blockPreferenceExerciseShortcode || exercise.exerciseShortcode!

const MID_WEEK = 3

/** A day without a start counts as the middle of its week: the same date at every check-in. */
export const getSessionDate = (
  { sessionStart }: ProgramDay,
  { expectedDate }: ProgramWeek,
  zone: string,
): Date =>
  sessionStart ? dateToDate(sessionStart) : getMidnight(parseWeekStart(expectedDate)! + MID_WEEK, zone)
