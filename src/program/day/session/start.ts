import { currentUserDocRef, updateProfile } from '#/state/profile'
import { operation } from '../../documents/operation'
import { shownDay } from '../openDay'
import { setTrainingDayActive } from '../trainingDayState'

/** Starts the open day without a check-in, and tells the lifter's other devices which workout runs. */
export const startWorkout = operation({ name: 'startWorkout' }, async ({ dispatch, getState, settle }) => {
  const { week, day } = shownDay(getState())
  if (!(await dispatch(setTrainingDayActive()))) return false
  await settle(updateProfile({ activeWorkout: { week, day } }), currentUserDocRef())
})
