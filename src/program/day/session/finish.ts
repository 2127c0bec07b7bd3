/*
 * Finishes the open day's session, or corrects one that is finished, in a single Firestore batch.
 * The newest day's status picks addFinish or addCorrections; both go through sumUpDay, which adds
 * each result to its exercise's history and hands back the lifts for the day document. These
 * helpers only fill the batch they are given, and finishWorkout commits it. Raising maxes,
 * removing the device's mark and requesting the weeks follow the commit, and only after a first
 * finish.
 */
import { getDoneExercise } from '#/engine/dayEntries'
import { getFinalScores, type AdjustmentValues } from '#/engine/readiness'
import { splitByExercise } from '#/engine/swappedSets'
import { dateToDate } from '#/model/dates'
import type { ExerciseResult } from '#/model/exerciseTypes'
import type { PostSessionReview, ReadinessCheckin } from '#/model/sessionTypes'
import type { ProgramDay, ProgramDayLift, SessionLength } from '#/model/types'
import { logError } from '#/state/errors'
import { db, writeBatch, type WriteBatch } from '#/state/firebase/client'
import { currentUserDocRef } from '#/state/profile'
import type { AppThunk, RootState } from '#/state/store'
import { inTurn, newestFields, userDoc } from '../../documents/documents'
import { getProgramWeeks } from '../../documents/listeners'
import { operation } from '../../documents/operation'
import { selectProgramData } from '../../documents/programDocuments'
import { withoutUndefined } from '../../documents/withoutUndefined'
import { changeExercise } from '../../exercises/changeExercise'
import { newestExercises } from '../../exercises/exerciseDocuments'
import { isDeletedExercise } from '../../exercises/exerciseSettings'
import { updateMax } from '../../exercises/maxes'
import { unmarkActiveWorkout } from '../activeWorkout'
import { changeDay, newestOpenDay, setDayStatus, weekDoc, type OpenDay } from '../openDay'
import { getAdjustmentValues } from './adjustments'
import { withChosenExercises } from './chosenExercises'
import { findMaxUpdates, getSessionResults, type SessionResults } from './results'
import { sessionDoc, sessionId } from './sessionDocument'

/** How much the loads of each movement had to change, card by card, as fractions of the max. */
export interface SessionReview extends Required<PostSessionReview> {
  /** The place on the scale that begins with RPE 5. */
  sessionRPE: number
  /**
   * Taken from the answers and not from the clock; the session's end is worked out from it.
   */
  sessionLength: SessionLength
  /** Worked out from the day when absent. */
  adjustmentValues?: Partial<AdjustmentValues>
}

export const LOWEST_RPE = 5

/**
 * Names its fields one by one, so that sessionLength and adjustmentValues stay out of the stored
 * review. Place 3 becomes RPE 3 + 5 = 8.
 */
const toStoredReview = ({ sessionRPE, ...review }: SessionReview): PostSessionReview => ({
  sessionRPE: sessionRPE + LOWEST_RPE,
  ableToComplete: review.ableToComplete,
  unableReason: review.unableReason,
  sessionPositive: review.sessionPositive,
  sessionNegative: review.sessionNegative,
})

/**
 * A start at 10:00 with 1 h 35 min ends at 11:35: (1 * 60 + 35) * 60,000 ms later. A day without a
 * stored start counts from `now`.
 */
function getSessionTimes({ sessionStart: stored }: ProgramDay, { hours, minutes }: SessionLength, now: Date) {
  const sessionStart = stored ? dateToDate(stored) : now
  const sessionEnd = new Date(sessionStart.getTime() + (hours * 60 + minutes) * 60_000)
  return { sessionStart, sessionEnd }
}

/**
 * Lifts are split first, so that an exercise from before a swap is read as well. The set drops
 * duplicates, and `?? []` drops lifts without an exercise.
 */
function readExercises(state: RootState, { mainLifts = [], accLifts = [] }: ProgramDay) {
  const lifts = [...mainLifts, ...accLifts].flatMap(splitByExercise)
  return newestExercises(state, new Set(lifts.flatMap(lift => getDoneExercise(lift) ?? [])))
}

async function addResults(
  batch: WriteBatch,
  state: RootState,
  open: OpenDay,
  results: SessionResults['results'],
): Promise<void> {
  const addResult = async ([shortcode, result]: [string, ExerciseResult]) => {
    // Firestore rejects undefined values unless it is told to ignore them, and one of them would
    // fail the whole batch.
    const lastSet = withoutUndefined(result)
    // The entry's id is the session's, so summing up the same session again replaces its entry
    // instead of adding a second.
    batch.set(userDoc(`exercises/${shortcode}/history/${sessionId(state, open)}`), lastSet)
    const known = state.firestore.data.allExercises?.[shortcode]?.lastSet
    // An older session must not push out a newer lastSet. Equal dates pass, because a correction
    // carries the date of the first finish and has to replace that result.
    const isNewest = !known || dateToDate(known.date) <= dateToDate(lastSet.date)
    // A deleted exercise still gets its history entry, but its own document is left as it is.
    if (isNewest && !isDeletedExercise(state, shortcode))
      await changeExercise(batch, state, shortcode, { lastSet })
  }
  await Promise.all([...results].map(addResult))
}

/** What was done of lifts that leave a day before its session is finished: the session will know nothing of them. */
export async function addResultsOfLeaving(
  batch: WriteBatch,
  state: RootState,
  open: OpenDay,
  leaving: ProgramDayLift[],
): Promise<void> {
  const { fields, day } = open
  // A finished day has its results in the histories already.
  if (fields.status === 'complete' || !leaving.length) return
  const { mainLifts } = await withChosenExercises(state, { ...fields, mainLifts: leaving })
  const date = fields.sessionStart ? dateToDate(fields.sessionStart) : new Date()
  // Without exercise documents the style comes from the catalogue. Maxes are read for accessories
  // only, and here the lifts go in as main lifts.
  const { results } = getSessionResults({ mainLifts }, { week: fields, exercises: {}, date, day })
  await addResults(batch, state, open, results)
}

/** Adds what the sets of a day have come to. Its lifts, which hold it as well, are the caller's to store. */
async function sumUpDay(batch: WriteBatch, state: RootState, open: OpenDay, date: Date) {
  const { fields, week, day } = open
  const [programWeek, exercises] = await Promise.all([
    newestFields(weekDoc(week), state.firestore.data.programWeeks?.[`week${week}`]),
    readExercises(state, fields),
  ])
  const session = {
    week: programWeek ?? fields,
    exercises,
    date,
    day,
    isFinished: fields.status === 'complete',
  }
  const { results, ...lifts } = getSessionResults(fields, session)
  await addResults(batch, state, open, results)
  return { lifts, exercises }
}

/** All that a session leaves, so that no half of it can be stored. Resolves with the maxes that it has raised. */
async function addFinish(batch: WriteBatch, state: RootState, open: OpenDay, review: SessionReview) {
  const now = new Date()
  const { week, day } = open
  // Comes before the summing up, as results and histories are filed under the exercise that each
  // lift names.
  const fields = await withChosenExercises(state, open.fields)
  const session = await newestFields<ReadinessCheckin>(sessionDoc(state, open))
  // The values are derived from the state only if the review brings none.
  const { sessionLength, adjustmentValues = getAdjustmentValues(state) } = review
  const times = getSessionTimes(fields, sessionLength, now)
  const hasUpperPull = selectProgramData(state)?.programIndex === 1
  const scores = getFinalScores(session ?? {}, adjustmentValues, hasUpperPull)
  const { lifts, exercises } = await sumUpDay(batch, state, { ...open, fields }, now)

  const record = { week, day, date: now, postSessionReview: toStoredReview(review), sessionLength }
  // Merged, so that what the check-in stored, such as the mindset, stays.
  batch.set(sessionDoc(state, open), { ...record, ...scores, ...times }, { merge: true })
  await setDayStatus(batch, week, day, 'complete', {
    day: withoutUndefined({ ...lifts, sessionLength, sessionEnd: times.sessionEnd }),
    readinessScore: { ...scores.finalScore, date: now },
  })
  batch.set(currentUserDocRef(), { activeWorkout: null }, { merge: true })
  // `fields` still holds the lifts from before this summing up. Lifts with the new results would
  // look finished once before, and a max that isn't higher than the present one would be dropped.
  return findMaxUpdates(fields, exercises)
}

/** A finished session takes other answers, and sets that were corrected since. When it was, and its scores, stay. */
async function addCorrections(batch: WriteBatch, state: RootState, open: OpenDay, review: SessionReview) {
  const { mainLifts = [], accLifts = [], sessionEnd: end } = open.fields
  // The date of the first finish, from the first lift that has a result, or else the session's
  // end. Histories keep their date this way.
  const finished = [...mainLifts, ...accLifts].find(({ results }) => results)?.results?.date ?? end
  const { lifts } = await sumUpDay(batch, state, open, finished ? dateToDate(finished) : new Date())
  const { sessionLength } = review
  const { sessionEnd } = getSessionTimes(open.fields, sessionLength, new Date())
  const answers = { postSessionReview: toStoredReview(review), sessionLength, sessionEnd }
  batch.set(sessionDoc(state, open), answers, { merge: true })
  changeDay(batch, open, withoutUndefined({ ...lifts, sessionLength, sessionEnd }))
  // Tells finishWorkout that this was a correction. A first finish without new maxes gives an
  // empty array, which is truthy and goes on.
  return null
}

const finishWorkout = operation(
  {
    name: 'postFinishWorkout',
    failure:
      'Unable to finish workout, please try again. If this problem persists please reach out to our team.',
  },
  async ({ dispatch, getState, settle }, review: SessionReview) => {
    // Reading the day and committing share one turn: the status that picks the path has to be the
    // one that the batch builds on.
    const newMaxes = await inTurn(async () => {
      const open = await newestOpenDay(getState())
      const batch = writeBatch(db)
      const add = open.fields.status === 'complete' ? addCorrections : addFinish
      const maxes = await add(batch, getState(), open, review)
      await settle(batch.commit(), open.document)
      return maxes
    })
    // Another workout may be running by now.
    if (!newMaxes) return
    // Not awaited, so raising a max doesn't hold up the end of the workout.
    for (const max of newMaxes) void dispatch(updateMax(max))
    // It is finished, whatever the device's storage says.
    await unmarkActiveWorkout().catch((error: unknown) => logError(error, 'active workout'))
    void dispatch(getProgramWeeks())
  },
)

/** Ends the open day's session with all that it has brought, or corrects one that is finished. */
export const postFinishWorkout =
  (review: SessionReview): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const isFinished = await dispatch(finishWorkout(review))
    dispatch({ type: isFinished ? 'FINISH_WORKOUT_UPDATE' : 'HIDE_FINISH_WORKOUT_LOADING' })
    return isFinished
  }
