import { useState } from 'react'
import type { ProgramWeek } from '#/program/types'
import { useTypedSelector } from '#/state/store'
import { findActiveWeek, findNextWorkout, type TrainingDayNumbers } from './nextWorkout'

const noWeeks: readonly ProgramWeek[] = []

interface NextPending extends TrainingDayNumbers {
  hasBeenLoaded: boolean
}

const unknown: NextPending = { week: 1, day: 1, hasBeenLoaded: false }

/**
 * The running workout's week, and the day that is due. The latter stays once it is known, so that a finished day doesn't
 * slip away under the lifter; another user or a new program starts afresh.
 */
export function useWorkoutInfo(): { nextPending: NextPending; activeWorkout: ProgramWeek | undefined } {
  const uid = useTypedSelector(state => state.firebase.auth.uid)
  const weeks = useTypedSelector(
    state => (state.firestore.ordered.programWeeks ?? noWeeks) as readonly ProgramWeek[],
  )
  const [held, setHeld] = useState({ uid, nextPending: unknown })

  const isStale = held.nextPending.hasBeenLoaded ? held.uid !== uid || !weeks.length : weeks.length > 0
  if (isStale) {
    const next = findNextWorkout(weeks)
    if (next || held.nextPending.hasBeenLoaded)
      setHeld({ uid, nextPending: next ? { ...next, hasBeenLoaded: true } : unknown })
  }
  return { nextPending: held.nextPending, activeWorkout: findActiveWeek(weeks) }
}
