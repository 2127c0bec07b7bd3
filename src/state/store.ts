/*
 * Builds the app's Redux store from its slices, the mirror of documents and the middleware, and
 * connects it to what is saved on the device. The last session is read before the store is made,
 * so that the store can start with its user. If there was one, restoring the rest waits for a call
 * of `persistor.persist()`; otherwise it begins at once. Code that depends on restored state asks
 * `useIsRestored` in a component or hands its work to `whenRestored`.
 */
import {
  combineReducers,
  configureStore,
  createListenerMiddleware,
  type Reducer,
  type ThunkAction,
  type UnknownAction,
} from '@reduxjs/toolkit'
import { useSyncExternalStore } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { persistStore, type PersistorOptions } from 'redux-persist'
import { exerciseListenerMiddleware } from './exerciseListener'
import { auth } from './firebase/client'
import { readLastSession } from './lastSession'
import { createMirror } from './mirror/listeners'
import { firestore, type MirrorState } from './mirror/slice'
import { saved } from './persistence'
import { firebase } from './session'
import { clearedOnSignOut } from './signOut'
import { endOfWeekSheet } from './slices/endOfWeekSheet'
import { exerciseSwap } from './slices/exerciseSwap'
import { globalUI } from './slices/globalUI'
import { infoSheet } from './slices/infoSheet'
import { initializerLoadingHandler } from './slices/initializers'
import { bottomTabBar, safeAreaInsets } from './slices/layout'
import { macros } from './slices/macros'
import { manualMacros } from './slices/manualMacros'
import { notifications } from './slices/notifications'
import { setChanges } from './slices/setChanges'
import { signUp } from './slices/signUp'
import { signUpProgress } from './slices/signUpProgress'
import { slotChanges } from './slices/slotChanges'
import { initActions, userProgram } from './slices/userProgram'
import { individualExercise, interval } from '#/analytics/slice'
import { foodSelection } from '#/nutrition/search/slice'
import { finishWorkoutSheet, timer } from '#/workout/slice'

/**
 * The keys are the field names of `RootState`, which selectors read. Where a part has both
 * wrappers, `saved` is the outer one, and its first argument repeats the part's key.
 */
export const rootReducer = combineReducers({
  signUp: saved('signUp', clearedOnSignOut(signUp)),
  signUpProgress,
  initActions,
  notifications: saved('notifications', notifications),
  userProgram: saved('userProgram', clearedOnSignOut(userProgram)),
  endOfWeekSheet: saved('endOfWeekSheet', clearedOnSignOut(endOfWeekSheet)),
  exerciseSwap: saved('exerciseSwap', clearedOnSignOut(exerciseSwap)),
  macros: saved('macros', clearedOnSignOut(macros)),
  manualMacros: clearedOnSignOut(manualMacros),
  foodSelection: clearedOnSignOut(foodSelection),
  setChanges: clearedOnSignOut(setChanges),
  slotChanges: clearedOnSignOut(slotChanges),
  timer: saved('timer', clearedOnSignOut(timer)),
  finishWorkoutSheet: saved('finishWorkoutSheet', clearedOnSignOut(finishWorkoutSheet)),
  individualExercise: clearedOnSignOut(individualExercise),
  interval: clearedOnSignOut(interval),
  infoSheet: saved('infoSheet', clearedOnSignOut(infoSheet)),
  globalUI: saved('globalUI', globalUI),
  bottomTabBar,
  safeAreaInsets,
  initializerLoadingHandler,
  firebase: saved('firebase', firebase),
  firestore: saved('firestore', firestore as unknown as Reducer<MirrorState>),
})

export type RootState = ReturnType<typeof rootReducer>

/** What asynchronous actions get besides `dispatch` and `getState`. */
interface ThunkExtra {
  /** Sign-in service. */
  getFirebase: () => typeof auth
  /** The store's copies of documents. */
  getFirestore: () => typeof mirror
}

/**
 * `Result` is what `dispatch` returns for the thunk: an `AppThunk<Promise<void>>` can be awaited.
 */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, ThunkExtra, UnknownAction>

/**
 * `Store` is declared further down, so it is looked up only when the mirror dispatches. Passing
 * `Store.dispatch` itself would throw while the module loads.
 */
export const mirror = createMirror(action => Store.dispatch(action))

const extraArgument: ThunkExtra = { getFirebase: () => auth, getFirestore: () => mirror }

/**
 * The store's middleware and `onAction` must come from this same instance, or the listeners would
 * hear no actions.
 */
const listenerMiddleware = createListenerMiddleware()

/**
 * `undefined` stands for no last session. Then the store gets no preloaded state, and each slice
 * starts from its initial one.
 */
const lastSession = readLastSession()

export const Store = configureStore({
  reducer: rootReducer,
  preloadedState: lastSession && { firebase: lastSession },
  // Both middlewares come after the default ones, so thunks are taken out before they reach them.
  // The serializability check would complain of redux-persist's own actions, which carry
  // functions.
  middleware: defaults =>
    defaults({ thunk: { extraArgument }, immutableCheck: false, serializableCheck: false }).concat(
      exerciseListenerMiddleware,
      listenerMiddleware.middleware,
    ),
})

export type AppDispatch = typeof Store.dispatch

/** Answers to actions, also to changes of the state that last for one action only. Returns the way out. */
export const onAction = listenerMiddleware.startListening.withTypes<RootState, AppDispatch>()

/** Whether the first screen is known already. Then what is saved is fetched only after it, by `persistor.persist()`. */
export const isKnownUser = lastSession !== undefined

export const persistor = persistStore(Store, { manualPersist: isKnownUser } as PersistorOptions)

const onRestored = (changed: () => void) => persistor.subscribe(changed)
/**
 * `bootstrapped` turns true when the last saved part has been restored. With a known user it stays
 * false until `persistor.persist()` is called.
 */
const isRestored = () => persistor.getState().bootstrapped

/** Whether all that is saved is back in the store. Until then what is absent there may exist. */
export const useIsRestored = () => useSyncExternalStore(onRestored, isRestored)

/** For what a user presses in the moment before. */
export function whenRestored(act: () => void): void {
  if (isRestored()) return act()
  // The subscription calls back only on later changes, so `stop` is assigned by the time it is
  // used.
  const stop = onRestored(() => {
    // The persistor also reports steps on the way, such as a single part that has come back.
    if (!isRestored()) return
    // Unsubscribing first keeps `act` to one run, even if it throws or sets off another change.
    stop()
    act()
  })
}

export const useTypedSelector = useSelector.withTypes<RootState>()
export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
