import type { MaxHistoryEntry } from '#/model/exerciseTypes'
import { COMPETITION_EXERCISES, COMPETITION_LIFTS } from '#/model/meetDay'
import { selectUserQuery, useUserQuery, type UserQuery } from '#/program/documents/userDocuments'
import type { RootState } from '#/state/store'

const mainLifts: UserQuery = {
  name: 'mainLifts',
  where: [['exerciseShortcode', 'in', Object.values(COMPETITION_EXERCISES)]],
}
const heaviest: UserQuery = { name: 'heaviest', where: [['type', 'in', ['rpe10', 'peakSingle']]] }

/**
 * Brings what the attempts are worked out from into the store and onto the device: the three lifts with their maxes, and
 * their heaviest sets. Without them there are no new attempts in a hall without signal.
 */
export function useMeetLifts() {
  const { documents: exercises, isConfirmed } = useUserQuery('exercises', mainLifts)
  const histories = [
    useUserQuery(`exercises/${COMPETITION_EXERCISES.squat}/history`, heaviest),
    useUserQuery(`exercises/${COMPETITION_EXERCISES.bench}/history`, heaviest),
    useUserQuery(`exercises/${COMPETITION_EXERCISES.deadlift}/history`, heaviest),
  ]
  return { exercises, isConfirmed: isConfirmed && histories.every(history => history.isConfirmed) }
}

/** The three lifts as `useMeetLifts` has brought them; undefined while one of them is missing. */
export function selectMeetLifts(state: RootState) {
  const exercises = selectUserQuery(state, 'exercises', mainLifts)
  const lifts = COMPETITION_LIFTS.flatMap(lift => {
    const shortcode = COMPETITION_EXERCISES[lift]
    const exercise = exercises?.[shortcode]
    const history = selectUserQuery(state, `exercises/${shortcode}/history`, heaviest)
    return exercise && history
      ? [{ lift, max: exercise.max, history: Object.values(history) as MaxHistoryEntry[] }]
      : []
  })
  return lifts.length === COMPETITION_LIFTS.length ? lifts : undefined
}
