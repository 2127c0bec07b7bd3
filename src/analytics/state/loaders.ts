import { getAllExercises, getReadinessRecords, refreshWorkoutHistory } from '#/program/documents/listeners'
import type { ErrorMessage } from '#/state/errors'
import { showErrorNotification } from '#/state/slices/notifications'
import type { AppThunk } from '#/state/store'

// The documents are live. These make sure that they are, and wait for what the server has: for whoever asks for it.

const loader =
  (load: () => AppThunk<Promise<boolean | ErrorMessage>>, description: string) =>
  (): AppThunk<Promise<void>> =>
  async dispatch => {
    if ((await dispatch(load())) !== true) dispatch(showErrorNotification({ title: 'Error', description }))
  }

export const fetchAllExercises = loader(getAllExercises, 'Unable to fetch exercise analytics data')
export const fetchAllWorkoutHistory = loader(refreshWorkoutHistory, 'Unable to fetch workoutHistory')
export const fetchAllReadiness = loader(getReadinessRecords, 'Unable to fetch allReadiness')
