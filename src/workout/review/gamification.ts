import { estimateMax } from '#/engine/estimatedMax'
import type { PerformanceDay } from '#/model/exerciseTypes'
import type { ProgramDay } from '#/model/types'
import { joinEntries } from '#/program/day/historyEntries'
import { withChosenExercises } from '#/program/day/session/chosenExercises'
import { createSetRecords, getLocalDate, getLoggedSets } from '#/program/day/setRecords'
import { inTurn, newestFields, userDoc } from '#/program/documents/documents'
import { needWorkoutHistory } from '#/program/documents/readHistory'
import { selectKnownHistory } from '#/program/documents/workoutHistory'
import { logError } from '#/state/errors'
import type { ById } from '#/state/mirror/documents'
import { Store } from '#/state/store'
import { getExercisesToRank, rankSession, type ExerciseRecords, type SessionAwards } from './awards'

/** All logged sets, by the days on which they were. Without a connection, those that the device knows. */
async function readHistory(): Promise<ById<PerformanceDay>> {
  // The workout has had it read. Without signal that was the device's own answer: the server's isn't waited for again.
  const isRead = 'workoutHistory' in Store.getState().firestore.restored
  if (!isRead && (await Store.dispatch(needWorkoutHistory())) !== true)
    throw new Error('The history is unknown.')
  await inTurn(async () => {}) // the last set may be on its way
  const history = selectKnownHistory(Store.getState())
  const date = getLocalDate(new Date())
  const today = await newestFields(userDoc(`workoutHistory/${date}`), history[date])
  return today ? { ...history, [date]: joinEntries(today) } : history
}

/**
 * The records that an exercise's sets have left. The database has them, too, in three documents a set: far too many to read
 * at the end of a workout.
 */
function findRecords(history: ById<PerformanceDay>, shortcode: string): ExerciseRecords {
  const records = Object.entries(history).flatMap(([date, { performances = [] }]) =>
    performances
      .filter(({ lift }) => lift.exercise.exerciseShortcode === shortcode)
      .flatMap(post =>
        getLoggedSets(post).map(([setIndex, performance]) => {
          const set = { ...post, setIndex, performance }
          return createSetRecords(set, estimateMax(set), new Date(`${date}T12:00`))
        }),
      ),
  )
  return {
    heaviest: records.map(({ heaviest }) => heaviest),
    highestEstimatedMaxes: records.flatMap(({ highestEstimatedMaxes }) => highestEstimatedMaxes ?? []),
    highestVolume: records.map(({ highestVolume }) => highestVolume),
  }
}

/** Finds what a session's sets are worth. The workout has the older history read while it goes on. */
export const useGamification = (day: ProgramDay | null | undefined) => ({
  async fetchExercisesDetails(): Promise<SessionAwards | undefined> {
    if (!day?.exercises) return undefined
    try {
      const history = await readHistory()
      const shortcodes = getExercisesToRank(await withChosenExercises(Store.getState(), day))
      const records = Object.fromEntries(shortcodes.map(code => [code, findRecords(history, code)]))
      return rankSession(records, getLocalDate(new Date()))
    } catch (error) {
      logError(error, 'awards')
      return undefined
    }
  },
})
