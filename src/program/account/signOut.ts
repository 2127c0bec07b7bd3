import { use } from 'react'
import { unmarkActiveWorkout } from '../day/activeWorkout'
import { inTurn } from '../documents/documents'
import { unsetExercises } from '../exercises/exerciseDocuments'
import { fetchTrainingDay } from '../documents/listeners'
import { dayNumberOf } from '../day/openDay'
import { logError } from '#/state/errors'
import { auth, signOut } from '#/state/firebase/client'
import { storage } from '#/state/platform/storage'
import { services } from '#/state/services'
import { signOutAction } from '#/state/signOut'
import { clearUserProgram } from '#/state/slices/userProgram'
import { mirror, persistor, useAppDispatch, type AppThunk } from '#/state/store'
import { ThemeContext } from '#/theme/useThemeState'

/** Runs every step, whatever becomes of the others. */
async function attempt(name: string, step: () => unknown) {
  try {
    await step()
  } catch (error) {
    logError(error, name)
  }
}

/** Removes whatever the device keeps of the user. */
export const forgetUser = (): AppThunk<Promise<void>> => async dispatch => {
  await attempt('clear records', () => storage.clearAll())
  await attempt('active workout', unmarkActiveWorkout)
  await attempt('exercises', () => dispatch(unsetExercises()))
  dispatch(clearUserProgram())
  dispatch(signOutAction())
  mirror.clear()
  await attempt('saved state', () => persistor.purge())
}

export const leaveSupportChat = () => void attempt('support chat', () => services.supportChat.logout())

/** Signs out. Never fails. Changes that have not been sent yet stay on the device until the user signs in again. */
export const handleLogout = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const day = getState().firestore.ordered.dayInfo?.[0]
  leaveSupportChat()
  // A set that he logged a moment ago is still his.
  await inTurn(async () => {})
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
