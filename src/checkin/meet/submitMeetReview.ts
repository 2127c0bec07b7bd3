import type { ExerciseMax, WeightUnit } from '#/model/exerciseTypes'
import { COMPETITION_EXERCISES, COMPETITION_LIFTS, type MeetDayRecord } from '#/model/meetDay'
import { getProgramId } from '#/model/programDates'
import type { CompetitionLift } from '#/model/types'
import { isFinalPhase } from '#/model/weekCode'
import { waitForWrites } from '#/program/checkin/sendCheckins'
import { callBackend, isUnanswered, ServerError } from '#/program/documents/backendFunctions'
import { userDoc } from '#/program/documents/documents'
import { comesTrue } from '#/program/documents/listeners'
import { operation } from '#/program/documents/operation'
import { selectProgram, selectProgramData } from '#/program/documents/programDocuments'
import { changeExercise } from '#/program/exercises/changeExercise'
import { getDeviceZone } from '#/program/week/programContext'
import { logError } from '#/state/errors'
import { db, writeBatch } from '#/state/firebase/client'
import { hideLoading, showLoading } from '#/state/slices/globalUI'
import { showErrorNotification } from '#/state/slices/notifications'
import type { AppThunk } from '#/state/store'
import { meetDayDoc } from './meetDay'
import { resultInKilograms } from './meetResults'

export interface LiftReview {
  /** As typed; a number. */
  weight: string
  updateMax: boolean
  /** The number of their verdict. */
  feedback: number
}

/** Ends the meet with its results: all of them or, when the device can't take them, none. */
export const submitMeetReview = operation(
  {
    name: 'submitMeetReview',
    failure:
      'Unable to save your results, please try again. If this problem persists please reach out to our team.',
  },
  async ({ getState, settle }, review: Record<CompetitionLift, LiftReview>, units: WeightUnit) => {
    const { startDate, timezone } = selectProgramData(getState()) ?? {}
    const programId = getProgramId(startDate, timezone || getDeviceZone())
    if (!programId) throw new Error('There is no program whose meet this was.')
    const ofLifts = <Value>(getValue: (lift: LiftReview) => Value) =>
      Object.fromEntries(COMPETITION_LIFTS.map(lift => [lift, getValue(review[lift])])) as Record<
        CompetitionLift,
        Value
      >

    const batch = writeBatch(db)
    const results: MeetDayRecord = {
      feedback: ofLifts(({ feedback }) => feedback),
      performance: ofLifts(({ weight }) => ({ weight, units })),
      status: 'completed',
    }
    // A lifter who hasn't opened the planner has no document yet.
    batch.set(meetDayDoc(), results, { merge: true })
    for (const lift of COMPETITION_LIFTS) {
      const { weight, updateMax } = review[lift]
      const shortcode = COMPETITION_EXERCISES[lift]
      const amount = Number(weight)
      const result: ExerciseMax = { amount, units, date: new Date(), type: 'meet', isEstimate: false }
      batch.set(userDoc(`exercises/${shortcode}/history/${programId}_meet`), result)
      // Whoever bombed out is as strong as before.
      if (!updateMax || !amount) continue
      await changeExercise(batch, getState(), shortcode, { max: result })
      batch.update(userDoc('program/programDetails'), {
        [`userLiftingData.${lift}.max`]: resultInKilograms(amount, units),
      })
    }
    await settle(batch.commit(), meetDayDoc())
  },
)

const FAILURE = {
  title: 'Error',
  description: 'Error, please try again. If this problem persists please reach out to our team.',
}

/**
 * Has the back end change the next program's volume by what the lifter said about this one. It does so once, however
 * often it is called. Resolves with whether it has answered; never fails.
 */
export const createFinalVolume = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  dispatch(showLoading('Calculating your results...'))
  try {
    await waitForWrites() // it reads the review from the database
    const weeks = Object.values(getState().firestore.data.programWeeks ?? {})
    const week = weeks.find(({ blockType }) => isFinalPhase(blockType))
    if (!week) throw new Error('The program has no final phase.')
    const { cycleID } = week
    await callBackend('powerlifting-endOfProgramVolumeAdjustment', { blockType: 'FinalPhase', cycleID })
    // The next program's questionnaire begins with the program as the store has it.
    const isChanged = () => !!selectProgram(getState()).cycleStructure?.volumeAdjusted
    if (await comesTrue(isChanged)) return true
    throw new ServerError('The changed program hasn’t arrived.', 'deadline-exceeded')
  } catch (error) {
    logError(error, 'createFinalVolume')
    dispatch(showErrorNotification(FAILURE))
    return !(await isUnanswered(error))
  } finally {
    dispatch(hideLoading())
  }
}
