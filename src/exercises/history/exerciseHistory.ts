import { dateToDate } from '#/model/dates'
import type { ExerciseHistoryEntry } from '#/model/exerciseTypes'
import { userDoc } from '#/program/documents/documents'
import { operation } from '#/program/documents/operation'
import { useUserQuery, type UserQuery } from '#/program/documents/userDocuments'
import { deleteDoc } from '#/state/firebase/client'
import type { Workout } from './describeWorkout'

/** An entry as the screen deletes it. */
export type StoredEntry = ExerciseHistoryEntry & { id: string }

const everything: UserQuery = { name: 'all', orderBy: [['date', 'desc']] }

/** All maxes and workouts of an exercise. Undefined until they have arrived. */
export function useExerciseHistory(shortcode: string): readonly StoredEntry[] | undefined {
  const { documents } = useUserQuery(`exercises/${shortcode}/history`, everything)
  return documents && Object.entries(documents).map(([id, entry]) => ({ ...entry, id }))
}

/** Estimates and typed maxes stand in the same history, but nobody has lifted them. */
const LIFTED: ExerciseHistoryEntry['type'][] = [
  ...(['top', 'straight', 'average', 'technique', 'accessory', 'bridge', 'preparatory'] as const),
  ...(['carrying', 'RM10Test', 'meet'] as const),
]

const newestLifted: UserQuery = {
  name: 'newest',
  where: [['type', 'in', LIFTED]],
  orderBy: [['date', 'desc']],
  limit: 5,
}

/** The last five workouts with an exercise, newest first. Undefined until they have arrived. */
export function useRecentWorkouts(shortcode: string): readonly Workout[] | undefined {
  const { documents } = useUserQuery(`exercises/${shortcode}/history`, newestLifted)
  const timeOf = ({ date }: Workout) => dateToDate(date).getTime()
  return documents && (Object.values(documents) as Workout[]).sort((a, b) => timeOf(b) - timeOf(a))
}

export const deleteHistoryEntry = operation(
  { name: 'deleteHistoryEntry', failure: 'Unable to delete this entry, please try again.' },
  async ({ settle }, shortcode: string, id: string) => {
    const entry = userDoc(`exercises/${shortcode}/history/${id}`)
    await settle(deleteDoc(entry), entry)
  },
)
