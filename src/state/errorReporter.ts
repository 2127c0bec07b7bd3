import type { Reducer, Store } from '@reduxjs/toolkit'
import * as Sentry from '@sentry/react-native'
import { CRASH_REPORTER_DSN } from './settings'
import type { RootState } from './store'

Sentry.init({ dsn: CRASH_REPORTER_DSN, enabled: Boolean(CRASH_REPORTER_DSN) })

export const { captureException, setUser, wrap } = Sentry

/** These hold no address, nothing about the lifter's body and no notes. */
const reported = [
  'signUpProgress',
  'initActions',
  'initializerLoadingHandler',
  'timer',
  'interval',
  'individualExercise',
  'infoSheet',
  'bottomTabBar',
  'safeAreaInsets',
] as const satisfies readonly (keyof RootState)[]

const enhancer = Sentry.createReduxEnhancer({
  actionTransformer: ({ type }: { type: string }) => ({ type }), // the rest may be a password or a weight
  stateTransformer: ({ userProgram: { activeWeek, activeDay }, ...state }: RootState) => ({
    activeWeek,
    activeDay,
    ...Object.fromEntries(reported.map(name => [name, state[name]])),
  }),
})

/** From now on a report tells what the store did before, and its state. */
export function reportStore(store: Store, reducer: Reducer): void {
  enhancer((watched: Reducer) => {
    store.replaceReducer(watched)
    return store
  })(reducer)
}
