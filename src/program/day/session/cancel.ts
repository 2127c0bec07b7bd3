/*
 * Puts the open day back to pending with an end time and clears the profile's activeWorkout in one
 * batch, so neither changes without the other. After that the device's own mark goes, the
 * program's weeks are requested again, and CANCEL_WORKOUT_UPDATE is dispatched if the operation
 * resolved to true.
 */
import { db, writeBatch } from '#/state/firebase/client'
import { currentUserDocRef } from '#/state/profile'
import type { AppThunk } from '#/state/store'
import { inTurn } from '../../documents/documents'
import { getProgramWeeks } from '../../documents/listeners'
import { operation } from '../../documents/operation'
import { unmarkActiveWorkout } from '../activeWorkout'
import { openDay, setDayStatus } from '../openDay'

const cancelWorkout = operation(
  {
    name: 'postCancelWorkout',
    failure:
      'Unable to cancel workout, please try again. If this problem persists please reach out to our team.',
  },
  async ({ dispatch, getState, settle }) => {
    const { week, day, document } = openDay(getState())
    await inTurn(async () => {
      const batch = writeBatch(db)
      await setDayStatus(batch, week, day, 'pending', { day: { sessionEnd: new Date() } })
      batch.set(currentUserDocRef(), { activeWorkout: null }, { merge: true })
      await settle(batch.commit(), document)
    })
    // Runs after the batch, so if that step throws, the device's mark stays with the workout it
    // names.
    await unmarkActiveWorkout()
    void dispatch(getProgramWeeks())
  },
)

/** Ends the open day's session without a result. Its sets stay. */
export const postCancelWorkout = (): AppThunk<Promise<boolean>> => async dispatch => {
  const isCancelled = await dispatch(cancelWorkout())
  if (isCancelled) dispatch({ type: 'CANCEL_WORKOUT_UPDATE' })
  return isCancelled
}
