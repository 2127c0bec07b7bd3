import { handleLogout } from '#/program/account/signOut'
import { showAlert } from '#/state/platform/alert'
import type { AppThunk } from '#/state/store'

/** Back from the first questions signs out, and with that deletes the answers: nobody should lose them by a slip. */
export const leaveSignUp = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const hasAnswers = getState().signUp.userBioData.genderIndex !== null // the first question of all
  if (hasAnswers) {
    const choice = await showAlert('Sign out?', 'This deletes the answers that you have given.', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Sign Out', style: 'destructive' },
    ])
    if (choice === 0) return
  }
  await dispatch(handleLogout())
}
