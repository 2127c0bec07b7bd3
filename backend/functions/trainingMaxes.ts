import { findExercise } from '#/data/exercises/catalogue'
import { convertExactly } from '#/engine/loadUnits'
import { readLoggedSets, type LoggedSet } from '#/engine/loggedSets'
import { splitByExercise } from '#/engine/swappedSets'
import { ModernizedRPEChart } from '#/data/rpeChart'
import type { ExerciseMax, MaxHistoryEntry } from '#/model/exerciseTypes'
import { getProgramId } from '#/model/programDates'
import type { ProgramDay, ProgramDayLift, ProgramWeek } from '#/model/types'
import { dateToDate } from '#/model/dates'
import { weightUnitFromIndex } from '#/model/units'
import { getZone } from '../program/answers'
import { storeMax, toAmount, VARIATIONS } from './maxes'
import { pathOf } from './programDocuments'
import { readDays, type StoredProgram } from './storedProgram'
import { getSessionDate, getTrainedExercise } from './trainedSets'
import type { FunctionContext, FunctionWrite } from './types'

// Loads are shares of the stored maxes, which therefore follow what the lifter shows, week by week.

const WEEKS = 2
const MOST_REPS = 8
/** Of easier sets nobody can tell well how many reps were left. */
const LEAST_RPE = 7
const EASIEST_RPE = 4
/** By so much, in RPE, an easy set may have been harder than it felt. */
const DOUBT = 1
/** In a week. Who has named too much is helped soon; one good day makes nobody strong. */
const MOST_RISE = 0.03
const MOST_FALL = 0.05

interface Shown {
  /** In kilograms. */
  estimate: number
  /** Easy sets show what he can lift at least, a failed one what he can't. */
  bound?: 'least' | 'most'
}

interface Session extends Shown {
  date: Date
}

/** Accessory slots of the newer engine train a lift's muscles, not the lift. */
const isStrengthWork = ({ exercise, isOrvaneProgram }: ProgramDayLift): boolean =>
  !isOrvaneProgram || Number(exercise.type) < 10 || Number(exercise.type) > 30

const toKilograms = ({ weight, units }: LoggedSet): number => convertExactly(weight, units, 'kg')

function estimateMax(sets: readonly LoggedSet[], doubt = 0): number {
  const estimates = sets.map(set => {
    const percent = ModernizedRPEChart[set.reps]?.[Math.max(set.rpe, EASIEST_RPE) + doubt]
    return percent && set.reps <= MOST_REPS ? (toKilograms(set) / percent) * 100 : 0
  })
  return Math.max(0, ...estimates)
}

/** What a lift's sets say about its max, the hard ones first. */
function readLift({ performance = {} }: ProgramDayLift): Shown | undefined {
  const logged = [...readLoggedSets(performance)].filter(
    ([key, set]) => set.weight && !performance[key]!.bands,
  )
  const sets = logged.map(([, set]) => set)
  const estimate = estimateMax(sets.filter(({ rpe }) => rpe >= LEAST_RPE))
  if (estimate) return { estimate }

  // Reps that nobody has typed are no failure.
  const failed = logged.filter(([key, { reps }]) => !reps && String(performance[key]!.reps ?? '').trim())
  if (failed.length)
    return { estimate: Math.min(...failed.map(([, set]) => toKilograms(set))), bound: 'most' }
  const least = estimateMax(
    sets.filter(({ rpe }) => rpe > 0),
    DOUBT,
  )
  return least ? { estimate: least, bound: 'least' } : undefined
}

/** What the lifter has shown in an exercise on each day, by the exercise's code. */
function findSessions(
  days: readonly { day: ProgramDay; date: Date }[],
  movement: string,
): Map<string, Session[]> {
  const sessions = new Map<string, Session[]>()
  for (const { day, date } of days)
    for (const lift of (day.mainLifts ?? []).flatMap(splitByExercise)) {
      const shown = lift.exercise.movement === movement && isStrengthWork(lift) && readLift(lift)
      if (!shown) continue
      const code = getTrainedExercise(lift)
      sessions.set(code, [...(sessions.get(code) ?? []), { ...shown, date }])
    }
  return sessions
}

const getKilograms = (max: ExerciseMax | undefined): number =>
  max?.amount ? convertExactly(max.amount, max.units, 'kg') : 0

/** The max in kilograms that follows from the stored one and the last weeks' training, when that tells anything new. */
function learn(max: ExerciseMax | undefined, sessions: readonly Session[] = []): number | undefined {
  const stored = getKilograms(max)
  // A max that is newer than the training stays: the lifter's own, and that of a repeated check-in.
  if (stored && sessions.every(({ date }) => date <= dateToDate(max!.date))) return undefined
  const telling = sessions.filter(({ estimate, bound }) => {
    if (!bound) return true
    return stored > 0 && (bound === 'least' ? estimate > stored : estimate < stored)
  })
  if (!telling.length) return undefined
  const shown = telling.reduce((sum, { estimate }) => sum + estimate, 0) / telling.length
  return stored ? Math.min(Math.max(shown, (1 - MOST_FALL) * stored), (1 + MOST_RISE) * stored) : shown
}

const LIFTS = [
  ['SQ', VARIATIONS.squat],
  ['BN', VARIATIONS.bench],
  ['DL', VARIATIONS.deadlift],
] as const

export async function learnMaxes(
  context: FunctionContext,
  program: StoredProgram,
  lastWeek: number,
): Promise<FunctionWrite[]> {
  const { details } = program
  const zone = getZone(details)
  const weeks = Object.values(program.weeks).filter(
    ({ startingWeek }) => startingWeek <= lastWeek && startingWeek > lastWeek - WEEKS,
  )
  const readWeek = async (week: ProgramWeek) =>
    (await readDays(context, week)).map(day => ({ day, date: getSessionDate(day, week, zone) }))
  const days = (await Promise.all(weeks.map(readWeek))).flat()
  const unit = weightUnitFromIndex(details.userBioData.unitsIndex) ?? 'kg'
  const programId = getProgramId(details.userProgramData.startDate, zone)

  const learnLift = async ([movement, shares]: (typeof LIFTS)[number]) => {
    const sessions = findSessions(days, movement)
    const read = (code: string) => context.db.get(pathOf(context, `exercises/${code}`))
    const competition = `${movement}0`
    const main = (await read(competition))?.max as ExerciseMax | undefined
    const before = getKilograms(main)
    const learned = learn(main, sessions.get(competition))
    // As it will be stored: the others would drift away from it with every rounding.
    const mainUnit = main?.units ?? unit
    const present = learned ? convertExactly(toAmount(learned, mainUnit), mainUnit, 'kg') : before

    /** Estimated maxes of variations that he hasn't trained lately move with the competition lift. */
    const follow = (code: string, max: ExerciseMax | undefined): number | undefined => {
      if (!max?.isEstimate || !before || code === competition || sessions.has(code)) return undefined
      const share = max.isLearned ? getKilograms(max) / before : shares[code]
      return share && share * present
    }

    const codes = [...new Set([competition, ...Object.keys(shares), ...sessions.keys()])]
    const writes = codes.map(async (code): Promise<FunctionWrite[]> => {
      const stored = await read(code)
      const isDeleted = !stored && !findExercise(code)
      if (isDeleted) return []
      const max = stored?.max as ExerciseMax | undefined
      const own = learn(max, sessions.get(code))
      const kilograms = own ?? follow(code, max)
      const units = max?.units ?? unit
      const amount = kilograms && toAmount(kilograms, units)
      if (!amount || (!own && amount === max?.amount)) return []
      const isLearned = own !== undefined || max?.isLearned === true
      const estimate = { amount, units, isEstimate: true, date: context.now }
      const path = pathOf(context, `exercises/${code}`)
      const entry: MaxHistoryEntry = { ...estimate, type: 'AIEstimate' }
      return [
        storeMax(path, code, stored, { ...estimate, isLearned }),
        { path: `${path}/history/${programId}_${lastWeek}_AIEstimate`, set: { ...entry } },
      ]
    })
    return (await Promise.all(writes)).flat()
  }
  return (await Promise.all(LIFTS.map(learnLift))).flat()
}
