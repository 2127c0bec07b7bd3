import { placeIn } from '#/engine/checkin/openWeek'
import { logError } from '#/state/errors'
import { db, writeBatch } from '#/state/firebase/client'
import { currentUserDocRef, getUid, updateProfile } from '#/state/profile'
import { logEvent } from '#/state/services'
import type { AppThunk, RootState } from '#/state/store'
import { markActiveWorkout, unmarkActiveWorkout } from './activeWorkout'
import { inTurn } from '../documents/documents'
import { getProgramWeeks } from '../documents/listeners'
import { dayDoc, findOpenDay, heldDay, setDayStatus, shownDay } from './openDay'
import { operation, type OperationContext } from '../documents/operation'
import { selectProgramNumber } from '../documents/programDocuments'
import type { ProgramWeek, TrainingDayStatus } from '#/model/types'

/** Changes a day and its week together. */
const changeStatus = (
  settle: OperationContext['settle'],
  { week, day }: { week: number; day: number },
  status: TrainingDayStatus,
  also?: Parameters<typeof setDayStatus>[4],
) =>
  inTurn(async () => {
    const batch = writeBatch(db)
    await setDayStatus(batch, week, day, status, also)
    await settle(batch.commit(), dayDoc(week, day))
  })

/**
 * Whether a day's start takes the lifter to its week. One of a week that they have checked in, trained once more,
 * doesn't. And where they are already, nothing is written: without connection that would arrive after their other
 * device has gone on.
 */
function changesWeek({ firebase }: RootState, { startingWeek, checkIn }: ProgramWeek): boolean {
  const { currentWeek = 0 } = firebase.profile
  return currentWeek < startingWeek || (currentWeek > startingWeek && !checkIn)
}

/** Starts the open day. */
export const setTrainingDayActive = operation(
  { name: 'setTrainingDayActive' },
  async ({ getState, settle }) => {
    const shown = shownDay(getState())
    const { fields } = await heldDay(getState(), shown.week, shown.day)
    // A lifter who goes back to the check-in and on again is still in the same session.
    const isRunning = fields?.status === 'active' && fields.sessionStart
    await changeStatus(settle, shown, 'active', isRunning ? {} : { day: { sessionStart: new Date() } })
    await markActiveWorkout(shown)
    const program = selectProgramNumber(getState())
    // The screens that follow the current week must not change while the workout opens.
    setTimeout(() => {
      const week = getState().firestore.data.programWeeks?.[`week${shown.week}`]
      if (!week || selectProgramNumber(getState()) !== program || !changesWeek(getState(), week)) return
      updateProfile(placeIn(week)).catch((error: unknown) =>
        logError(error, `Failed to update currentWeek in profile: ${error}`),
      )
    }, 1000)
  },
)

const cancelWorkout = operation(
  { name: 'cancelActiveWorkout' },
  async ({ getState, settle }, week: number | null, day: number | null) => {
    const target = week !== null && day !== null ? { week, day } : findOpenDay(getState())
    const weeks = getState().firestore.data.programWeeks
    if (!target || !weeks) return false
    // A workout of a program that has since been replaced may have no day any more.
    const status = weeks[`week${target.week}`]?.trainingDayStatus[target.day - 1]
    if (status && status !== 'disabled')
      await changeStatus(settle, target, 'pending', { week: { status: 'pending' } })
    await unmarkActiveWorkout()
    await settle(updateProfile({ activeWorkout: null }), currentUserDocRef())
  },
)

/** Ends the running workout of a day, or of the open day, without a result. */
export const cancelActiveWorkout =
  (week: number | null = null, day: number | null = null): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const cancelled = await dispatch(cancelWorkout(week, day))
    if (getUid()) void dispatch(getProgramWeeks())
    return cancelled
  }

const SKIP_FAILED =
  'Unable to skip day, please try again. If this problem persists please reach out to our team.'

export type SkipReason = 'scheduling' | 'fatigue' | 'other' | ''

/** Skips the open day, or makes a skipped one available again. */
export const skipTrainingDay = operation(
  { name: 'skipTrainingDay', failure: SKIP_FAILED, overlay: '', quietWhenSignedOut: true },
  async (
    { dispatch, getState, settle },
    { reason = '', unskip = false }: { reason?: SkipReason; unskip?: boolean },
  ) => {
    const tired = { bench: 0, squat: 0, deadlift: 0, date: new Date() }
    await changeStatus(settle, shownDay(getState()), unskip ? 'pending' : 'skipped', {
      ...(unskip && { week: { status: 'pending' }, readinessScore: null }),
      ...(reason === 'fatigue' && { readinessScore: tired }),
    })
    logEvent('skipped_workout', { reason })
    void dispatch(getProgramWeeks())
  },
)

/** Opens the finished open day again. */
export const resumeWorkout = operation(
  { name: 'resumeWorkout', failure: SKIP_FAILED, quietWhenSignedOut: true },
  async ({ dispatch, getState, settle }) => {
    await changeStatus(settle, shownDay(getState()), 'pending', { week: { status: 'pending' } })
    void dispatch(getProgramWeeks())
  },
)
