import { getMidnight, getCalendarDay, dateToDate } from '#/model/dates'
import type { ProgramDay } from '#/model/types'
import { dayNumberOf } from '#/program/day/openDay'
import { withChosenExercises } from '#/program/day/session/chosenExercises'
import { inTurn, userCollection } from '#/program/documents/documents'
import { logError } from '#/state/errors'
import { fieldsOf, getDocs } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { getExercisesToRank, rankSession, type ExerciseRecords, type SessionAwards } from './awards'

async function readRecords<Name extends keyof ExerciseRecords>(
  shortcode: string,
  collection: Name,
): Promise<ExerciseRecords[Name]> {
  const { docs } = await getDocs(userCollection(`exercises/${shortcode}/${collection}`))
  return docs.map(fieldsOf) as unknown as ExerciseRecords[Name]
}

async function readExercise(shortcode: string): Promise<[string, ExerciseRecords]> {
  const [heaviest, highestEstimatedMaxes, highestVolume] = await Promise.all([
    readRecords(shortcode, 'heaviest'),
    readRecords(shortcode, 'highestEstimatedMaxes'),
    readRecords(shortcode, 'highestVolume'),
  ])
  return [shortcode, { heaviest, highestEstimatedMaxes, highestVolume }]
}

/** So long ago a session can have been left that is resumed. */
const LONGEST_BREAK = 48 * 3_600_000

/** Today begins with the session, which can last past midnight, and with its first set when it was started again. */
function getSessionStart(day: ProgramDay, records: readonly ExerciseRecords[]): Date {
  const { sessionStart } = day
  const start = sessionStart ? dateToDate(sessionStart) : getMidnight(getCalendarDay(new Date()), undefined)
  const earliest = start.getTime() - LONGEST_BREAK
  const sets = records
    .flatMap(({ heaviest }) => heaviest)
    .filter(set => set.week === day.week && set.day === dayNumberOf(day))
    .map(({ timestamp }) => dateToDate(timestamp).getTime())
    .filter(time => time > earliest)
  return new Date(Math.min(start.getTime(), ...sets))
}

/** Finds what a session's sets are worth. Without a connection that can take the client ten seconds. */
export const useGamification = (day: ProgramDay | null | undefined) => ({
  async fetchExercisesDetails(): Promise<SessionAwards | undefined> {
    if (!day?.exercises) return undefined
    try {
      await inTurn(async () => {}) // the last set may be on its way to its records
      const shortcodes = getExercisesToRank(await withChosenExercises(Store.getState(), day))
      const records = Object.fromEntries(await Promise.all(shortcodes.map(readExercise)))
      return rankSession(records, getSessionStart(day, Object.values(records)))
    } catch (error) {
      logError(error, 'awards')
      return undefined
    }
  },
})
