import { use } from 'react'
import { unmarkActiveWorkout } from '../day/activeWorkout'
import { inTurn } from '../documents/documents'
import { unsetExercises } from '../exercises/exerciseDocuments'
import { fetchTrainingDay } from '../documents/listeners'
import { dayNumberOf } from '../day/openDay'
import { logError } from '#/state/errors'
import { noChangesOf } from '#/state/databaseCopy'
import { auth, db, signOut, waitForPendingWrites } from '#/state/firebase/client'
import { getUid } from '#/state/profile'
import { signOutAction } from '#/state/signOut'
import { clearUserProgram } from '#/state/slices/userProgram'
import { mirror, persistor, useAppDispatch, type AppThunk } from '#/state/store'
import { wait } from '#/state/wait'
import { ThemeContext } from '#/theme/useThemeState'

const SOON = 300

/** Runs every step, whatever becomes of the others. */
export async function attempt(name: string, step: () => unknown) {
  try {
    await step()
  } catch (error) {
    logError(error, name)
  }
}

/** Removes what the device keeps of the user, beyond what the session itself forgets as soon as they are signed out. */
export const forgetUser = (): AppThunk<Promise<void>> => async dispatch => {
  await attempt('active workout', unmarkActiveWorkout)
  await attempt('exercises', () => dispatch(unsetExercises()))
  dispatch(clearUserProgram())
  dispatch(signOutAction())
  mirror.clear()
  await attempt('saved state', () => persistor.purge())
}

/** Whether the server has all that the user has changed, or gets it in a moment. */
const isAllSent = (): Promise<boolean> =>
  Promise.race([waitForPendingWrites(db).then(() => true), wait(SOON).then(() => false)]).catch(() => false)

/** Signs out. Never fails. Changes that have not been sent yet stay on the device until the user signs in again. */
export const handleLogout = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const day = getState().firestore.ordered.dayInfo?.[0]
  // A set that they logged a moment ago is still theirs.
  await inTurn(async () => {})
  const uid = getUid()
  if (uid && (await isAllSent())) await attempt('unsent changes', () => noChangesOf(uid))
  // Before all else: the screens go at once, and nobody sees them being emptied.
  await attempt('sign out', () => signOut(auth))
  await dispatch(forgetUser())
  if (day) await dispatch(fetchTrainingDay({ week: day.week, day: dayNumberOf(day), unSet: true }))
}

/** For the buttons: signs out and goes back to the device's own appearance. */
export function useSignOut(): () => Promise<void> {
  const dispatch = useAppDispatch()
  const { updateThemeState } = use(ThemeContext)
  return async () => {
    await dispatch(handleLogout())
    updateThemeState('system')
  }
}
