import { useState } from 'react'
import type { ExerciseHistoryEntry } from '#/model/exerciseTypes'
import { selectOpenDay } from '#/program/day/openDay'
import { userDoc } from '#/program/documents/documents'
import { operation } from '#/program/documents/operation'
import { useUserQuery, type UserQuery } from '#/program/documents/userDocuments'
import { useWorkoutHistory } from '#/program/documents/readHistory'
import { deleteDoc } from '#/state/firebase/client'
import { useTypedSelector } from '#/state/store'
import { PATIENCE, summarizeLog } from './workoutSummaries'

const everything: UserQuery = { name: 'all', orderBy: [['date', 'desc']] }

/**
 * All maxes and workouts of an exercise. A device that has never seen them, and can't ask the server, tells the workouts
 * from the log of all sets; those entries have no id. Undefined until something is known.
 */
export function useExerciseHistory(shortcode: string): readonly ExerciseHistoryEntry[] | undefined {
  const { documents, isConfirmed } = useUserQuery(`exercises/${shortcode}/history`, everything)
  const log = useWorkoutHistory(isConfirmed ? undefined : PATIENCE)
  const openDay = useTypedSelector(selectOpenDay)
  const stored = documents && Object.entries(documents).map(([id, entry]) => ({ ...entry, id }))
  // Who deletes the last of them doesn't want it back from the log.
  const [isStored, setStored] = useState(false)
  if (stored?.length && !isStored) setStored(true)
  if (isConfirmed || isStored || !log) return stored
  const logged = summarizeLog(log, shortcode, openDay, Infinity)
  return logged.length ? logged : stored
}

export const deleteHistoryEntry = operation(
  { name: 'deleteHistoryEntry', failure: 'Unable to delete this entry, please try again.' },
  async ({ settle }, shortcode: string, id: string) => {
    const entry = userDoc(`exercises/${shortcode}/history/${id}`)
    await settle(deleteDoc(entry), entry)
  },
)
