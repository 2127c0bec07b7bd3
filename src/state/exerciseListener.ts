import { createAction, type Middleware } from '@reduxjs/toolkit'
import { logError } from './errors'
import { received, removed } from './mirror/slice'

export const startedExerciseListener = createAction('userProgram/startedExerciseListener')
export const cancelledExerciseListener = createAction('userProgram/cancelledExerciseListener')

const exerciseListeners = ['exercises', 'exercises2']

/** Tells the program slice when the open day's exercises are listened to. No failing reducer ever breaks a dispatch. */
export const exerciseListenerMiddleware: Middleware = api => next => action => {
  try {
    const result = next(action)
    if (received.match(action) && exerciseListeners.includes(action.payload.name))
      api.dispatch(startedExerciseListener())
    if (removed.match(action) && exerciseListeners.includes(action.payload.name))
      api.dispatch(cancelledExerciseListener())
    return result
  } catch (error) {
    logError(error, 'reducer', { action: (action as { type?: unknown }).type })
  }
}
