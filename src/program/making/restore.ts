import { createAsyncThunk } from '@reduxjs/toolkit'
import { createError, logError, type ErrorMessage } from '#/state/errors'
import { fieldsOf, getDoc } from '#/state/firebase/client'
import { getUid } from '#/state/profile'
import { INIT_USER_DATA, restoreProgramDetails } from '#/state/slices/userProgram'
import type { AppDispatch, RootState } from '#/state/store'
import { userDoc } from '../documents/documents'
import {
  getProgramDays,
  getProgramWeeks,
  getRecentHistory,
  RECENT,
  mirrorProgramDocuments,
} from '../documents/listeners'
import { needWorkoutHistory } from '../documents/readHistory'

/** On a new device, or when the app wasn't opened for days, older sets may be missing, too. */
const canLackHistory = ({ firestore: { data } }: RootState) =>
  !data.workoutHistory || !Object.keys(data.recentHistory ?? {}).some(date => date >= RECENT)

/**
 * Brings the signed-in user's program into the store. The result's payload is true with a program, false without one.
 * While it runs, a second call does nothing.
 */
export const initUserData = createAsyncThunk<
  boolean | ErrorMessage,
  void,
  { state: RootState; dispatch: AppDispatch }
>(
  INIT_USER_DATA,
  async (_, { dispatch, getState }) => {
    if (!getUid()) return createError('Not logged in')
    // A running workout shows there. What the device knows of it can't wait for a line that doesn't answer.
    if (getState().firestore.data.programWeeks) void dispatch(getProgramWeeks())
    const needsHistory = canLackHistory(getState())
    const collections = Promise.all([dispatch(getProgramDays()), dispatch(getRecentHistory())])
    try {
      // Asked of the server: right after a program is made, the mirrored documents may still be the old ones.
      const documents = await Promise.all(
        ['cycleStructure', 'programDetails', 'volumeData'].map(name => getDoc(userDoc(`program/${name}`))),
      )
      await collections
      const hasProgram = documents.every(document => document.exists())
      dispatch(
        restoreProgramDetails(hasProgram ? { ...fieldsOf(documents[1]!), hasProgram } : { hasProgram }),
      )
      if (!hasProgram) return false
    } catch (error) {
      logError(error, 'restore program')
      // Nobody could say whether there is a program. What the device has of it goes on, and the rest comes with the
      // line.
      await dispatch(getProgramWeeks())
      return createError('Restore program failed')
    }
    await dispatch(getProgramWeeks())
    try {
      await mirrorProgramDocuments()
    } catch (error) {
      logError(error, 'program listener')
      return createError('Program listener failed')
    }
    // Nobody waits for it, but the lifter may look back where there is no connection.
    if (needsHistory) void dispatch(needWorkoutHistory())
    return true
  },
  { condition: (_, { getState }) => getState().initActions.status !== 'loading' },
)
