/*
 * Makes up a lifter's training history as a map from document paths to documents. Sessions are
 * numbered from the oldest, 0, to the newest, and the number alone settles a session's program,
 * week, day, lifts and answers. From it comes one session object, which the set, entry and
 * check-in builders all read, so the two documents of a session agree. Only the dates depend on
 * the clock.
 */
import { ModernizedRPEChart } from '#/data/rpeChart'
import { computeReadinessScores } from '#/engine/readiness'
import { DAY } from '#/model/dates'
import type { PerformanceDay, PerformancePost, SetPerformance } from '#/model/exerciseTypes'
import { round } from '#/model/rounding'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import type { ProgramDayLift } from '#/model/types'
import { getLocalDate } from '#/program/day/setRecords'

const SESSIONS_A_YEAR = 200
const SESSIONS_A_WEEK = 4
const LIFTS = 5
const SETS = 5
/** Of one block after the other. */
const REPS = [8, 6, 5, 3, 2, 1]
/** At the end, in kilograms. */
const MAXES: Record<string, number> = { SQ0: 180, BN0: 125, DL0: 215 }
const OTHER_MAX = 60

interface Session {
  number: number
  date: Date
  program: number
  week: number
  day: number
  /** As a part of the maxes at the end. */
  strength: number
}

/** From 0 to one less than `choices`: up and down, and the same each time. */
const vary = (seed: number, choices: number): number =>
  Math.floor(((Math.sin(seed) + 1) / 2) * choices * 0.999)

/**
 * Accessories get their weight from the same chart, but log 10 minus the RPE: 8 becomes 2.
 */
function createSets({ number, strength }: Session, shortcode = '', isAccessory: boolean): SetPerformance[] {
  // A block is 16 sessions, four weeks: session 40 is in block 2 and has 5 reps. After 96 sessions
  // the list starts over.
  const reps = REPS[Math.floor(number / 16) % REPS.length]!
  return Array.from({ length: SETS }, (_, set) => {
    // Half steps from 6 to 9.5, with a seed of its own for each set.
    const rpe = 6 + vary(number * SETS + set, 8) / 2
    const max = (MAXES[shortcode] ?? OTHER_MAX) * strength
    const weight = round((max * ModernizedRPEChart[reps]![rpe]!) / 100, 2.5)
    const effort = isAccessory ? 10 - rpe : rpe
    return { weight: `${weight}`, reps: `${reps}`, rpe: `${effort}`, units: 'kg', bands: false }
  })
}

/** The last lift of each session is an accessory. */
function createEntry(session: Session, lift: ProgramDayLift, exerciseIndex: number): PerformancePost {
  const isAccessory = exerciseIndex === LIFTS - 1
  const sets = createSets(session, lift.exercise.exerciseShortcode, isAccessory)
  return {
    currentMacrocycleNumber: session.program,
    currentWeek: session.week,
    currentDay: session.day,
    exerciseIndex,
    setIndex: SETS,
    isMaxTest: false,
    isAccessory,
    performance: sets.at(-1)!,
    lift: { ...lift, performance: Object.fromEntries(sets.map((set, index) => [index + 1, set])) },
  }
}

function createCheckin({ number, date, week, day }: Session): ReadinessCheckin {
  // One value from 0 to 4 for all five body parts. The seeds below are offset so that the answers
  // of a session differ from one another.
  const soreness = vary(number, 5)
  const answers = {
    userSleep: vary(number + 1, 5),
    userMotivation: vary(number + 2, 5),
    userBody: 2,
    userDiet: 2,
    userBodyParts: {
      userPec: soreness,
      userLat: soreness,
      userLB: soreness,
      userGlutes: soreness,
      userQuads: soreness,
    },
  }
  const { dataPoints, ...initialScore } = computeReadinessScores(answers)
  return {
    ...{ week, day, date, initialScore, dataPoints, dataValues: answers, finalScore: initialScore },
    bodyweight: { weight: '90', units: 'kg' },
    postSessionReview: { sessionRPE: 5 + vary(number + 3, 6), ableToComplete: true },
    sessionLength: { hours: 1, minutes: 30 },
  }
}

/** What `years` of training leave, up to today: 200 sessions a year of 25 sets each. Paths to documents. */
export function createPastSessions(
  years: number,
  workouts: readonly ProgramDayLift[][],
): Record<string, PerformanceDay | ReadinessCheckin> {
  // Sessions lie 365 / 200 = 1.825 days apart, so no two share a date. With less than a day
  // between them, a later one would overwrite an earlier one under the same workoutHistory path.
  const count = years * SESSIONS_A_YEAR
  // At least one workout needs five lifts, or the look-up below finds nothing to slice.
  const long = workouts.filter(lifts => lifts.length >= LIFTS)
  const createSession = (number: number) => {
    const program = Math.floor(number / SESSIONS_A_YEAR)
    const place = number % SESSIONS_A_YEAR
    // With three years, session 207 of 600 is in program 1 at place 7: week 2, day 4, strength
    // about 0.836. Programs count from 0, weeks and days from 1.
    const session: Session = {
      ...{ number, program },
      date: new Date(Date.now() - ((count - 1 - number) * 365 * DAY) / SESSIONS_A_YEAR),
      week: Math.floor(place / SESSIONS_A_WEEK) + 1,
      day: (place % SESSIONS_A_WEEK) + 1,
      strength: 0.75 + (0.25 * number) / count,
    }
    const lifts = long[number % long.length]!.slice(0, LIFTS)
    const performances = lifts.map((lift, index) => createEntry(session, lift, index))
    return [
      [`workoutHistory/${getLocalDate(session.date)}`, { performances }],
      [`readiness/past${program}_${session.week}_${session.day}`, createCheckin(session)],
    ]
  }
  // Each session gives two pairs of path and document. Flattening one level leaves the pairs whole
  // for fromEntries.
  return Object.fromEntries(Array.from({ length: count }, (_, number) => createSession(number)).flat())
}
