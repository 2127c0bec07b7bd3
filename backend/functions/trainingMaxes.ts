import { findExercise } from '#/data/exercises/catalogue'
import { convertExactly } from '#/engine/loadUnits'
import { readLoggedSets } from '#/engine/loggedSets'
import { ModernizedRPEChart } from '#/engine/rpeChart'
import type { ExerciseMax, MaxHistoryEntry } from '#/program/exerciseTypes'
import { getProgramId } from '#/program/programDates'
import type { ProgramDay, ProgramDayLift } from '#/program/types'
import { dateToDate } from '#/state/dates'
import { weightUnitFromIndex } from '#/state/units'
import { getZone } from '../program/answers'
import { storeMax, toAmount, VARIATIONS } from './maxes'
import { pathOf } from './programDocuments'
import { readDays, type StoredProgram } from './storedProgram'
import type { FunctionContext, FunctionWrite } from './types'

// Loads are shares of the stored maxes, which therefore follow what the lifter shows, week by week.

const WEEKS = 2
const MOST_REPS = 8
/** Of easier sets nobody can tell how many reps were left. */
const LEAST_RPE = 7
/** In a week. Who has named too much is helped soon; one good day makes nobody strong. */
const MOST_RISE = 0.03
const MOST_FALL = 0.05

interface Session {
  /** In kilograms. */
  estimate: number
  date: Date
}

/** Accessory slots of the newer engine train a lift's muscles, not the lift. */
const isStrengthWork = ({ exercise, isOrvaneProgram }: ProgramDayLift): boolean =>
  !isOrvaneProgram || Number(exercise.type) < 10 || Number(exercise.type) > 30

function estimateMax({ performance = {} }: ProgramDayLift): number {
  const estimates = [...readLoggedSets(performance)].map(([key, { weight, reps, rpe, units }]) => {
    const percent = ModernizedRPEChart[reps]?.[rpe]
    const counts = percent && reps <= MOST_REPS && rpe >= LEAST_RPE && !performance[key]!.bands
    return counts ? (convertExactly(weight, units, 'kg') / percent) * 100 : 0
  })
  return Math.max(0, ...estimates)
}

/** What the lifter has shown in an exercise on each day, by the exercise's code. */
function findSessions(days: readonly ProgramDay[], lift: string, now: Date): Map<string, Session[]> {
  const sessions = new Map<string, Session[]>()
  for (const { mainLifts = [], sessionStart } of days)
    for (const each of mainLifts) {
      const { movement, exerciseShortcode, blockPreferenceExerciseShortcode } = each.exercise
      const estimate = estimateMax(each)
      if (!estimate || movement !== lift || !isStrengthWork(each)) continue
      const code = blockPreferenceExerciseShortcode || exerciseShortcode!
      const session = { estimate, date: sessionStart ? dateToDate(sessionStart) : now }
      sessions.set(code, [...(sessions.get(code) ?? []), session])
    }
  return sessions
}

/** The max in kilograms that follows from the stored one and the last weeks' training. */
function learn(max: ExerciseMax | undefined, sessions: readonly Session[]): number {
  const shown = sessions.reduce((sum, { estimate }) => sum + estimate, 0) / sessions.length
  if (!max?.amount) return shown
  const stored = convertExactly(max.amount, max.units, 'kg')
  // A max that is newer than the training stays: the lifter's own, and that of a repeated check-in.
  if (sessions.every(({ date }) => date <= dateToDate(max.date))) return stored
  return Math.min(Math.max(shown, (1 - MOST_FALL) * stored), (1 + MOST_RISE) * stored)
}

export async function learnMaxes(
  context: FunctionContext,
  program: StoredProgram,
  lastWeek: number,
): Promise<FunctionWrite[]> {
  const weeks = Object.values(program.weeks).filter(
    ({ startingWeek }) => startingWeek <= lastWeek && startingWeek > lastWeek - WEEKS,
  )
  const days = (await Promise.all(weeks.map(week => readDays(context, week)))).flat()
  const { details } = program
  const unit = weightUnitFromIndex(details.userBioData.unitsIndex) ?? 'kg'
  const programId = getProgramId(details.userProgramData.startDate, getZone(details))

  const learnLift = async ([movement, variations]: [string, readonly string[]]) => {
    const sessions = findSessions(days, movement, context.now)
    const read = (code: string) => context.db.get(pathOf(context, `exercises/${code}`))
    const competition = `${movement}0`
    const main = (await read(competition))?.max as ExerciseMax | undefined
    const ownSessions = sessions.get(competition)
    const before = main?.amount ? convertExactly(main.amount, main.units, 'kg') : 0
    const growth = before && ownSessions ? learn(main, ownSessions) / before : 1

    const codes = [...new Set([competition, ...variations, ...sessions.keys()])]
    const writes = codes.map(async (code): Promise<FunctionWrite[]> => {
      const stored = await read(code)
      const isDeleted = !stored && !findExercise(code)
      if (isDeleted) return []
      const max = stored?.max as ExerciseMax | undefined
      const own = sessions.get(code)
      const old = max?.amount ? convertExactly(max.amount, max.units, 'kg') : 0
      // Estimated maxes of variations that he hasn't trained lately grow with the competition lift.
      const kilograms = own ? learn(max, own) : max?.isEstimate ? growth * old : old
      if (kilograms === old) return []
      const units = max?.units ?? unit
      const learned = { amount: toAmount(kilograms, units), units, isEstimate: true, date: context.now }
      const path = pathOf(context, `exercises/${code}`)
      const entry: MaxHistoryEntry = { ...learned, type: 'AIEstimate' }
      return [
        storeMax(path, code, stored, learned),
        { path: `${path}/history/${programId}_${lastWeek}_AIEstimate`, set: { ...entry } },
      ]
    })
    return (await Promise.all(writes)).flat()
  }
  const lifts: [string, string[]][] = [
    ['SQ', Object.keys(VARIATIONS.squat)],
    ['BN', Object.keys(VARIATIONS.bench)],
    ['DL', Object.keys(VARIATIONS.deadlift)],
  ]
  return (await Promise.all(lifts.map(learnLift))).flat()
}
