import { findExercise } from '#/data/exercises/catalogue'
import { getDoneExercise } from '#/engine/dayEntries'
import { buildExerciseResult, findBetterResult } from '#/engine/exerciseResult'
import { convertExactly } from '#/engine/loadUnits'
import { readUnit } from '#/engine/loggedSets'
import { splitByExercise, withSetsWhere } from '#/engine/swappedSets'
import type { ExerciseResult, ExerciseSettings, SetPerformance, TenRepMaxUpdate } from '#/model/exerciseTypes'
import type { ProgramDay, ProgramDayLift, ProgramWeek } from '#/model/types'
import { logError } from '#/state/errors'

// What a finished session leaves of each lift, in the day itself and in the exercise's history.

/** By shortcode; an exercise without a document is absent. */
type Exercises = Readonly<Record<string, ExerciseSettings | undefined>>

interface Session {
  week: Pick<ProgramWeek, 'blockType'>
  exercises: Exercises
  date: Date
  /** The number of the session's day. */
  day: number
  /** It was summed up before. */
  isFinished?: boolean
}

export interface SessionResults {
  mainLifts: ProgramDayLift[]
  accLifts: ProgramDayLift[]
  /** By shortcode. Of an exercise that was done twice the better result stays. */
  results: Map<string, ExerciseResult>
}

/** One lift that can't be summed up doesn't keep the lifter from finishing. */
function sumUp(lift: ProgramDayLift, isAccessory: boolean, { week, exercises, date }: Session) {
  const shortcode = getDoneExercise(lift)
  const { style } = exercises[shortcode ?? ''] ?? findExercise(shortcode) ?? {}
  try {
    return buildExerciseResult({
      lift,
      date,
      week,
      isAccessory,
      isTechnique: !isAccessory && lift.exercise.type === 'T',
      isTimeBased: isAccessory && style === 'TUT',
    })
  } catch (error) {
    logError(error, 'exercise result')
    return undefined
  }
}

/** The lift with what was done of it in this session: it may have come from another day, with the sets of that one. */
function withOwnSets(lift: ProgramDayLift, { day }: Session): ProgramDayLift {
  const isOwn = ({ loggedIn }: SetPerformance) => !loggedIn || loggedIn.currentDay === day
  return Object.values(lift.performance ?? {}).every(isOwn) ? lift : withSetsWhere(lift, isOwn)
}

export function getSessionResults(
  { mainLifts = [], accLifts = [] }: Pick<ProgramDay, 'mainLifts' | 'accLifts'>,
  session: Session,
): SessionResults {
  const results: SessionResults['results'] = new Map()
  const addResult = (lift: ProgramDayLift, isAccessory: boolean) => {
    const shortcode = getDoneExercise(lift)
    const result = shortcode && sumUp(lift, isAccessory, session)
    if (!result) return undefined
    const entry = lift.userNotes ? { ...result, userNotes: lift.userNotes } : result
    const other = results.get(shortcode)
    results.set(shortcode, other ? findBetterResult(other, entry) : entry)
    return { shortcode, result }
  }
  const withResults = (lift: ProgramDayLift, isAccessory: boolean): ProgramDayLift => {
    // What was done before a swap counts for that exercise alone.
    const present = splitByExercise(withOwnSets(lift, session))
      .map(each => addResult(each, isAccessory))
      .at(-1)
    if (!present) return lift
    const { shortcode, result } = present
    if (!isAccessory) return { ...lift, results: result }
    const { max = null, rm10 = null } = session.exercises[shortcode] ?? {}
    // The loads of a finished day followed from the maxes of then.
    const usedWeights = (session.isFinished && lift.results?.usedWeights) || { rm1: max, rm10 }
    const is10RMTest = lift.performance?.[0]?.is10RMTest ?? false
    return { ...lift, results: { ...result, usedWeights, is10RMTest } }
  }
  return {
    mainLifts: mainLifts.map(lift => withResults(lift, false)),
    accLifts: accLifts.map(lift => withResults(lift, true)),
    results,
  }
}

/** The new ten-rep maxes that wait on the sets of accessories. */
export function findMaxUpdates({ accLifts = [] }: ProgramDay, exercises: Exercises): TenRepMaxUpdate[] {
  return accLifts.flatMap(({ performance = {}, results }) => {
    const update = Object.values(performance).find(({ maxUpdate }) => maxUpdate)?.maxUpdate
    if (!update?.max) return []
    const current = exercises[update.exerciseID]?.rm10
    const isHigher =
      !current || update.max > convertExactly(current.amount, readUnit(current.units), update.units)
    // Finished once before, the session has given its max: a later one must not fall back to it.
    return results && !isHigher ? [] : [update]
  })
}
