import { createAction, type Reducer } from '@reduxjs/toolkit'

/** Sent whenever a signed-in user goes away, by their own wish or not. */
export const signOutAction = createAction('SIGN_OUT')

/** A slice that holds a user's data starts afresh when they go away, so that the next one doesn't see it. */
export const clearedOnSignOut =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(signOutAction.match(action) ? undefined : state, action)
