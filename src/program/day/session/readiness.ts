/*
 * Stores what a lifter reports before a session, and later overrides of the ratings that came from
 * it. A check-in writes the day, the profile, the program's details and the session document in
 * one batch; an override writes only the session and the day. Scores and ratings are two scales
 * for the same thing: the session document holds scores, the day holds ratings.
 */
import { convertExactly } from '#/engine/loadUnits'
import { DELOAD_RATING, getDayRatings, type LiftScores, type ReadinessDataPoints } from '#/engine/readiness'
import type { Bodyweight, CheckinAnswers, ReadinessCheckin } from '#/model/sessionTypes'
import type { Readiness, RehabAnswers } from '#/model/types'
import { db, writeBatch } from '#/state/firebase/client'
import { currentUserDocRef } from '#/state/profile'
import { logEvent } from '#/state/services'
import { operation } from '../../documents/operation'
import { programDetailsDoc } from '../../making/detailsWriters'
import { changeDay, heldDay, openDay, shownDay } from '../openDay'
import { sessionDoc } from './sessionDocument'

/** What a lifter tells before a session. */
interface ReadinessReport {
  scores: LiftScores & { score: number }
  /**
   * Kept with the scores in the session document; the day gets neither, only the ratings.
   */
  dataPoints: ReadinessDataPoints
  bodyweight: Bodyweight
  /** All answers, for a second check-in of the same session. */
  readinessScoreIndex: CheckinAnswers
  rehab: RehabAnswers
  sessionMindset: string
}

/** Stores the check-in, and the day's ratings that its loads and sets follow. */
export const postReadiness = operation(
  {
    name: 'postReadiness',
    failure:
      'Unable to post readiness, please try again. If this problem persists please reach out to our team.',
  },
  async ({ getState, settle }, report: ReadinessReport) => {
    const { week, day } = shownDay(getState())
    const held = await heldDay(getState(), week, day)
    const { scores, dataPoints, bodyweight, readinessScoreIndex, sessionMindset } = report
    // One movement that needs rehab is enough. If there is none, `false` is stored in place of the
    // answers, in the day and in the session.
    const isInRehab = Object.values(report.rehab.movementsToRehab).some(Boolean)
    const rehab = isInRehab && report.rehab

    const batch = writeBatch(db)
    changeDay(batch, held, { readiness: getDayRatings(scores), rehab })
    // The weight comes as text, such as '180'. The profile gets it as a number in the lifter's
    // unit, the program's details get it in kilograms.
    const [weight, { units }] = [Number(bodyweight.weight), bodyweight]
    // Checking in also names this day as the active workout in the profile, which other devices
    // can read.
    const profile = { bodyweight: { value: weight, units }, activeWorkout: { week, day } }
    batch.set(currentUserDocRef(), profile, { merge: true })
    const userBioData = { bodyweight: convertExactly(weight, units, 'kg') }
    batch.set(programDetailsDoc(), { userBioData }, { merge: true })
    const checkin: ReadinessCheckin = {
      week,
      day,
      date: new Date(),
      initialScore: scores,
      dataPoints,
      dataValues: readinessScoreIndex,
      bodyweight,
      rehab,
      sessionMindset,
    }
    // Not merged: a second check-in replaces the whole session document, a review included.
    batch.set(sessionDoc(getState(), { week, day }), checkin)
    await settle(batch.commit(), held.document)
  },
)

/**
 * Stands in for a score where the rating asks for a deload, which has no place on the score scale.
 */
const NEUTRAL_SCORE = 3

/** Overrides the open day's ratings. `ratings` has no upper pull in programs without one. */
export const updateReadiness = operation(
  {
    name: 'updateReadiness',
    failure:
      'Unable to update readiness, please try again. If this problem persists please reach out to our team.',
  },
  async ({ getState, settle }, ratings: Readiness) => {
    const open = openDay(getState())
    const { week, day } = open
    const date = new Date()
    const lifts = ['squat', 'bench', 'deadlift', 'upperPull'] as const
    // Ratings are matched to lifts by position: [0, 4] gives squat 1 and bench 5. Three ratings
    // leave upperPull out of the object, and the merge below then keeps its stored score.
    const initialScore = Object.fromEntries(
      ratings.map((rating, index) => [lifts[index], rating === DELOAD_RATING ? NEUTRAL_SCORE : rating + 1]),
    )
    const batch = writeBatch(db)
    batch.set(sessionDoc(getState(), open), { initialScore }, { merge: true })
    changeDay(batch, open, { readiness: ratings, week, day, date })
    await settle(batch.commit(), open.document)
    // Logged after the batch, so an override that throws there isn't counted.
    logEvent('updated_readiness', { readiness: ratings, week, day, date })
  },
)
