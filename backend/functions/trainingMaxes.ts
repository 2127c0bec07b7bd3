import { findExercise } from '#/data/exercises/catalogue'
import { VARIATIONS } from '#/data/exercises/variations'
import { getBenchmarks } from '#/engine/dayBenchmarks'
import { convertExactly } from '#/engine/loadUnits'
import { getExerciseUnit, readLoggedSets, type LoggedSet } from '#/engine/loggedSets'
import { findReadiness, getDaySetValues } from '#/engine/older/liftSettings'
import { getExpectedForm } from '#/engine/older/olderSets'
import { DELOAD_RATING } from '#/engine/readiness'
import { getEstimateUnit, getKilograms, toAmount } from '#/engine/storedMax'
import { splitByExercise } from '#/engine/swappedSets'
import { ModernizedRPEChart } from '#/data/rpeChart'
import type { ProgramDetails, UserProgramData } from '#/model/detailsTypes'
import type { ExerciseSettings, MaxHistoryEntry, WeightUnit } from '#/model/exerciseTypes'
import { average, clamp } from '#/model/numberLists'
import { getProgramId } from '#/model/programDates'
import type { ProgramDay, ProgramDayLift, ProgramWeek } from '#/model/types'
import { dateToDate } from '#/model/dates'
import { weightUnitFromIndex } from '#/model/units'
import { getZone } from '../program/answers'
import { storeMax } from './maxes'
import { pathOf } from './programDocuments'
import { readDays, type StoredProgram } from './storedProgram'
import { getSessionDate, getTrainedExercise } from './trainedSets'
import type { Fields, FunctionContext, FunctionWrite } from './types'

// Loads are shares of the stored maxes, which therefore follow what the lifter shows, week by week.

const WEEKS = 2
const MOST_REPS = 8
/** Of easier sets nobody can tell well how many reps were left. */
const LEAST_RPE = 7
const EASIEST_RPE = 4
/** By so much, in RPE, an easy set may have been harder than it felt. */
const DOUBT = 1
/** Whoever stops short of their reps has at most one left, whatever effort they have logged. */
const RPE_OF_FEWER_REPS = 9
/** In a week. Who has named too much is helped soon; one good day makes nobody strong. */
const MOST_RISE = 0.03
const MOST_FALL = 0.1

/** The maxes that a lift's sets allow, in kilograms. */
interface Shown {
  /** 0 when the lifter failed. */
  least: number
  /** Infinite when it was all easy. */
  most: number
}

interface TrainedDay {
  day: ProgramDay
  week: ProgramWeek
  date: Date
}

interface Session extends TrainedDay {
  lift: ProgramDayLift
  shown: Shown
}

/** Accessory slots of the newer engine train a lift's muscles, not the lift. */
const isStrengthWork = ({ exercise, isOrvaneProgram }: ProgramDayLift): boolean =>
  !isOrvaneProgram || Number(exercise.type) < 10 || Number(exercise.type) > 30

/** Bridges and deloads are light on purpose, with reps as the lifter likes: they say nothing about a max. */
const isLight = ({ exercise, isBridge }: ProgramDayLift, { readiness }: ProgramDay): boolean =>
  !!isBridge || findReadiness(exercise.movement, readiness) === DELOAD_RATING

const toKilograms = ({ weight, units }: LoggedSet): number => convertExactly(weight, units, 'kg')

function estimateMax(sets: readonly LoggedSet[], doubt = 0): number {
  const estimates = sets.map(set => {
    const percent = ModernizedRPEChart[set.reps]?.[Math.max(set.rpe, EASIEST_RPE) + doubt]
    return percent && set.reps <= MOST_REPS ? (toKilograms(set) / percent) * 100 : 0
  })
  return Math.max(0, ...estimates)
}

const readSets = ({ performance = {} }: ProgramDayLift) =>
  [...readLoggedSets(performance)].filter(([key, set]) => set.weight && !performance[key]!.bands)

/** What a lifter can do so often, as a share of their max, when they have next to nothing left. */
const getHardShare = (reps: number, rpe = 0): number =>
  ModernizedRPEChart[reps]?.[Math.max(rpe, RPE_OF_FEWER_REPS)] ?? NaN

/** What a lift's sets say by themselves, the hard ones first. */
function readLift(lift: ProgramDayLift): Shown | undefined {
  const logged = readSets(lift)
  const sets = logged.map(([, set]) => set)
  const estimate = estimateMax(sets.filter(({ rpe }) => rpe >= LEAST_RPE))
  if (estimate) return { least: estimate, most: estimate }

  // Reps that nobody has typed are no failure.
  const failed = logged.filter(
    ([key, { reps }]) => !reps && String(lift.performance![key]!.reps ?? '').trim(),
  )
  if (failed.length) return { least: 0, most: Math.min(...failed.map(([, set]) => toKilograms(set))) }
  const least = estimateMax(
    sets.filter(({ rpe }) => rpe > 0),
    DOUBT,
  )
  return least ? { least, most: Infinity } : undefined
}

/** A bad day's loads were lighter from the start: they mustn't make the next good day lighter, too. */
const getForm = ({ exercise }: ProgramDayLift, { readiness }: ProgramDay): number =>
  getExpectedForm(findReadiness(exercise.movement, readiness))

/**
 * What sets of the older engine say beside their plan. Loads are rounded up: a first set that was done exactly as asked
 * allows every max that asks for its load, or the next load would rise without end. Missing reps lower that max by what
 * they are worth: light sets at the end of a session are cut short by more than a lack of strength.
 */
function compareToPlan(
  { lift, day, week }: Session,
  exerciseDetails: ExerciseSettings,
  userProgramData: UserProgramData,
): Shown | undefined {
  if (lift.isOrvaneProgram) return undefined
  const exercisesWithSettings = { [lift.exercise.exerciseShortcode!]: exerciseDetails }
  const [today] = getBenchmarks({ dayProgramming: [lift], blockType: week.blockType, exercisesWithSettings })
  const { sets } = getDaySetValues({ lift: today!, exerciseDetails, day, week, userProgramData })
  const logged = readSets(lift)
  const [planned] = sets
  const first = new Map(logged).get(1)
  const share = planned ? planned.intensity[0]! + planned.intensityAdj : 0
  if (!planned || !first || !(share > 0 && share <= 1)) return undefined

  const most = toKilograms(first) / share
  const cutShort = logged.flatMap(([key, { reps, rpe }]) => {
    const asked = sets[key - 1]?.reps[0] ?? 0
    return reps < asked ? [getHardShare(asked) / getHardShare(reps, rpe)] : []
  })
  // Without those that the chart doesn't know, or in which nothing was done.
  const parts = cutShort.filter(part => part > 0)
  if (parts.length) return { least: 0, most: most * Math.min(...parts) }

  if (!planned.reps.includes(first.reps) || !planned.rpe.includes(first.rpe)) return undefined
  const step = convertExactly(planned.weightIncrement, getExerciseUnit(exerciseDetails), 'kg')
  return { least: most - step / share, most }
}

/** What the lifter has shown in an exercise on each day, by the exercise's code. */
function findSessions(days: readonly TrainedDay[], movement: string): Map<string, Session[]> {
  const sessions = new Map<string, Session[]>()
  for (const trained of days)
    for (const lift of (trained.day.mainLifts ?? []).flatMap(splitByExercise)) {
      if (lift.exercise.movement !== movement || !isStrengthWork(lift) || isLight(lift, trained.day)) continue
      const sets = readLift(lift)
      if (!sets) continue
      const code = getTrainedExercise(lift)
      const form = getForm(lift, trained.day)
      const shown = { least: sets.least / form, most: sets.most / form }
      sessions.set(code, [...(sessions.get(code) ?? []), { ...trained, lift, shown }])
    }
  return sessions
}

/** The max in kilograms that follows from the stored one and the last weeks' training, when that tells anything new. */
function learn(
  exerciseDetails: ExerciseSettings | undefined,
  sessions: readonly Session[],
  userProgramData: UserProgramData,
): number | undefined {
  const max = exerciseDetails?.max
  const stored = getKilograms(max)
  // A max that is newer than the training stays: the lifter's own, and that of a repeated check-in.
  if (stored && sessions.every(({ date }) => date <= dateToDate(max!.date))) return undefined
  const estimates = sessions.flatMap(session => {
    const compared = stored ? compareToPlan(session, exerciseDetails!, userProgramData) : undefined
    const { least, most } = compared ?? session.shown
    const isOpen = !least || most === Infinity
    if (!stored) return isOpen ? [] : [most]
    const estimate = clamp(stored, least, most)
    return isOpen && estimate === stored ? [] : [estimate]
  })
  if (!estimates.length) return undefined
  const shown = average(estimates)
  return stored ? clamp(shown, (1 - MOST_FALL) * stored, (1 + MOST_RISE) * stored) : shown
}

/** The days of the last weeks. */
async function readLastDays(
  context: FunctionContext,
  { details, weeks }: StoredProgram,
  lastWeek: number,
): Promise<TrainedDay[]> {
  const zone = getZone(details)
  const lastWeeks = Object.values(weeks).filter(
    ({ startingWeek }) => startingWeek <= lastWeek && startingWeek > lastWeek - WEEKS,
  )
  const days = lastWeeks.map(async week =>
    (await readDays(context, week)).map(day => ({ day, week, date: getSessionDate(day, week, zone) })),
  )
  return (await Promise.all(days)).flat()
}

interface Exercise {
  code: string
  /** Nothing where the lifter has neither done nor chosen anything. */
  stored: (ExerciseSettings & Fields) | undefined
  /** Those of its estimates. */
  units: WeightUnit
  /** The max in kilograms that follows from its training. */
  learned: number | undefined
}

const roundAsStored = (kilograms: number, units: WeightUnit): number =>
  convertExactly(toAmount(kilograms, units), units, 'kg')

/** Where an estimated max goes when that of its competition lift moves, all in kilograms. */
function follow({ stored }: Exercise, usualShare: number | undefined, before: number, after: number) {
  const max = stored?.max
  if (!max?.isEstimate || !before) return undefined
  const share = max.isLearned ? getKilograms(max) / before : usualShare
  return share && share * after
}

const LIFTS = [
  ['SQ', VARIATIONS.squat],
  ['BN', VARIATIONS.bench],
  ['DL', VARIATIONS.deadlift],
] as const

/** The exercises of a lift whose maxes change, with the new ones as they are stored. */
async function learnLift(
  context: FunctionContext,
  { userBioData, userProgramData }: ProgramDetails,
  [movement, usualShares]: (typeof LIFTS)[number],
  days: readonly TrainedDay[],
): Promise<(Exercise & { amount: number })[]> {
  const unit = weightUnitFromIndex(userBioData.unitsIndex) ?? 'kg'
  const sessions = findSessions(days, movement)
  const readExercise = async (code: string): Promise<Exercise> => {
    const stored = (await context.db.get(pathOf(context, `exercises/${code}`))) as Exercise['stored']
    const learned = learn(stored, sessions.get(code) ?? [], userProgramData)
    return { code, stored, units: getEstimateUnit(stored, unit), learned }
  }
  const codes = new Set([`${movement}0`, ...Object.keys(usualShares), ...sessions.keys()])
  const exercises = await Promise.all(Array.from(codes, readExercise))

  const competition = exercises[0]!
  const before = getKilograms(competition.stored?.max)
  // As it will be stored: the others would drift away from it with every rounding.
  const after = competition.learned ? roundAsStored(competition.learned, competition.units) : before
  return exercises.flatMap(exercise => {
    const { code, stored, units, learned } = exercise
    const isDeleted = !stored && !findExercise(code)
    const isFollowing = exercise !== competition && !sessions.has(code)
    const kilograms = isFollowing ? follow(exercise, usualShares[code], before, after) : learned
    const amount = kilograms && toAmount(kilograms, units)
    const isNew = !!learned || amount !== stored?.max?.amount
    return amount && isNew && !isDeleted ? [{ ...exercise, amount }] : []
  })
}

export async function learnMaxes(
  context: FunctionContext,
  program: StoredProgram,
  lastWeek: number,
): Promise<FunctionWrite[]> {
  const { details } = program
  const days = await readLastDays(context, program, lastWeek)
  const lifts = await Promise.all(LIFTS.map(lift => learnLift(context, details, lift, days)))
  const programId = getProgramId(details.userProgramData.startDate, getZone(details))
  return lifts.flat().flatMap(({ code, stored, units, learned, amount }) => {
    const estimate = { amount, units, isEstimate: true, date: context.now }
    const isLearned = learned !== undefined || stored?.max?.isLearned === true
    const path = pathOf(context, `exercises/${code}`)
    const entry: MaxHistoryEntry = { ...estimate, type: 'AIEstimate' }
    return [
      storeMax(path, code, stored, { ...estimate, isLearned }),
      { path: `${path}/history/${programId}_${lastWeek}_AIEstimate`, set: { ...entry } },
    ]
  })
}
