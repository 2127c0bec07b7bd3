import { useState } from 'react'
import type { ProgramWeek } from '#/model/types'
import { useTypedSelector } from '#/state/store'
import { findRunningWeek, findNextWorkout, type TrainingDayNumbers } from './nextWorkout'

const noWeeks: readonly ProgramWeek[] = []

interface NextPending extends TrainingDayNumbers {
  hasBeenLoaded: boolean
}

interface WorkoutInfo {
  nextPending: NextPending
  /** The whole week in which a workout runs; its day is the one with the status "active". */
  activeWorkout: ProgramWeek | undefined
}

const unknown: NextPending = { week: 1, day: 1, hasBeenLoaded: false }

/**
 * The running workout's week, and the day that is due. The latter stays once it is known, so that a finished day doesn't
 * slip away under the lifter. When the program goes, by a sign-out or for a new one, it starts afresh.
 */
export function useWorkoutInfo(): WorkoutInfo {
  const weeks = useTypedSelector(state => state.firestore.ordered.programWeeks ?? noWeeks)
  const [nextPending, setNextPending] = useState(unknown)
  if (nextPending.hasBeenLoaded && !weeks.length) setNextPending(unknown)
  if (!nextPending.hasBeenLoaded) {
    const next = findNextWorkout(weeks)
    if (next) setNextPending({ ...next, hasBeenLoaded: true })
  }
  return { nextPending, activeWorkout: findRunningWeek(weeks) }
}
