import { convertExactly } from '#/engine/loadUnits'
import { readLoggedSets } from '#/engine/loggedSets'
import { formatIsoDay, getCalendarDay } from '#/model/dates'
import type { PerformanceDay, PerformancePost, SetPerformance, WeightUnit } from '#/model/exerciseTypes'
import { roundToFive, roundToTwoPointFive } from '#/model/rounding'
import type { ById } from '#/state/mirror/documents'

// The log of all workouts is on the device, also without connection. So what a lifter has lifted shows at once.

/** By day, "YYYY-MM-DD". */
export type TrainingLog = ById<PerformanceDay>

interface LoggedLift {
  date: string
  post: PerformancePost
}

/** The workouts in which an exercise was done since a day, newest first. */
const findLoggedLifts = (log: TrainingLog, shortcode: string, since = ''): LoggedLift[] =>
  Object.keys(log)
    .filter(date => date >= since)
    .sort()
    .reverse()
    .flatMap(date =>
      (log[date]!.performances ?? [])
        .filter(({ lift }) => lift.exercise.exerciseShortcode === shortcode)
        .map(post => ({ date, post })),
    )

/** A logged set in numbers; what the lifter left empty is 0. */
export interface PerformancePoint {
  date: string
  weightLB: number
  weightKG: number
  reps: number
  RPE: number
  exerciseIndex: number
  setNumber: number
  orvaneSetType: SetPerformance['orvaneSetType']
}

export const getWeight = (point: Pick<PerformancePoint, 'weightKG' | 'weightLB'>, units: WeightUnit) =>
  units === 'kg' ? point.weightKG : point.weightLB

/** Loads of the past are shown as plates make them up. */
export const roundForDisplay = (load: number, units: WeightUnit): number =>
  units === 'lb' ? roundToFive(load) : roundToTwoPointFive(load)

/** "140.0", or "315" in pounds */
export const formatLoad = (load: number, units: WeightUnit): string =>
  roundForDisplay(load, units).toFixed(units === 'lb' ? 0 : 1)

function getPoints({ date, post: { lift, exerciseIndex, isAccessory } }: LoggedLift): PerformancePoint[] {
  return Array.from(readLoggedSets(lift.performance), ([setNumber, { weight, units, reps, rpe }]) => {
    const set = lift.performance![setNumber]!
    return {
      date,
      weightLB: convertExactly(weight, units, 'lb'),
      weightKG: convertExactly(weight, units, 'kg'),
      reps,
      // The effort of an accessory is logged in reps in reserve.
      RPE: isAccessory && set.rpe ? 10 - rpe : rpe,
      exerciseIndex,
      setNumber,
      orvaneSetType: set.orvaneSetType,
    }
  })
}

const HISTORY_DAYS = 84

export const getRecentSets = (log: TrainingLog, shortcode: string, now = new Date()): PerformancePoint[] =>
  findLoggedLifts(log, shortcode, formatIsoDay(getCalendarDay(now) - HISTORY_DAYS)).flatMap(getPoints)
