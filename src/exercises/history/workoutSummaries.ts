import { buildExerciseResult } from '#/engine/exerciseResult'
import { dateToDate } from '#/model/dates'
import type {
  ExerciseHistoryEntry,
  ExerciseResult,
  PerformancePost,
  SetPerformance,
} from '#/model/exerciseTypes'
import type { ProgramDay } from '#/model/types'
import { dayNumberOf, selectOpenDay } from '#/program/day/openDay'
import { useUserQuery, type UserQuery } from '#/program/documents/userDocuments'
import { useWorkoutHistory } from '#/program/documents/readHistory'
import { useTypedSelector } from '#/state/store'
import type { Workout } from './describeWorkout'
import { findLoggedLifts, type LoggedLift, type TrainingLog } from './loggedSets'

const COUNT = 5

/** The server answers sooner. Only without it the log of all sets is worth reading. */
export const PATIENCE = 1000

/** Estimates and typed maxes stand in the same history, but nobody has lifted them. */
const LIFTED: ExerciseHistoryEntry['type'][] = [
  ...(['top', 'straight', 'average', 'technique', 'accessory', 'bridge', 'preparatory'] as const),
  ...(['carrying', 'RM10Test', 'meet'] as const),
]

const newestLifted: UserQuery = {
  name: 'newest',
  where: [['type', 'in', LIFTED]],
  orderBy: [['date', 'desc']],
  limit: COUNT,
}

const isFrom = ({ currentWeek, currentDay }: PerformancePost, day: ProgramDay) =>
  currentWeek === day.week && currentDay === dayNumberOf(day)

const findTime = ({ date, post }: LoggedLift): Date => {
  const { loggedAt }: SetPerformance & { loggedAt?: number } = post.performance ?? {}
  return new Date(loggedAt ?? `${date}T12:00`)
}

/** What the workouts before the running one have left in the log. */
export function summarizeLog(
  log: TrainingLog,
  shortcode: string,
  openDay: ProgramDay | null | undefined,
  count = COUNT,
): ExerciseResult[] {
  const running = openDay?.status === 'complete' ? undefined : openDay
  return findLoggedLifts(log, shortcode)
    .filter(({ post }) => !running || !isFrom(post, running))
    .slice(0, count)
    .flatMap(logged => {
      const { lift, isAccessory } = logged.post
      return (
        buildExerciseResult({
          lift,
          date: findTime(logged),
          week: {},
          isAccessory,
          isTechnique: false,
          isTimeBased: false,
        }) ?? []
      )
    })
}

/**
 * The last five workouts with an exercise, newest first. A device that can't ask the server may lack some of them: until
 * the server has answered, the log of all sets speaks for them.
 */
export function useRecentWorkouts(shortcode: string): {
  workouts: readonly Workout[]
  isLoading: boolean
} {
  const { documents, isConfirmed } = useUserQuery(`exercises/${shortcode}/history`, newestLifted)
  const log = useWorkoutHistory(isConfirmed ? undefined : PATIENCE)
  const openDay = useTypedSelector(selectOpenDay)
  const logged = log && !isConfirmed ? summarizeLog(log, shortcode, openDay) : []
  const workouts = logged.length ? logged : (Object.values(documents ?? {}) as Workout[])
  return {
    workouts: [...workouts].sort((a, b) => dateToDate(b.date).getTime() - dateToDate(a.date).getTime()),
    isLoading: !documents && !log,
  }
}
