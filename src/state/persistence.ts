import type { Reducer, UnknownAction } from '@reduxjs/toolkit'
import { persistReducer, type PersistConfig } from 'redux-persist'
import autoMergeLevel1 from 'redux-persist/es/stateReconciler/autoMergeLevel1'
import { mirrorStorage } from './mirror/saved'
import { deviceStorage } from './platform/deviceStorage'

/**
 * Every root key that is kept on the device, with its name there. Of the others, `setChanges` and `slotChanges` stand
 * in the database's own queue as well, which outlasts a restart, and the rest belongs to the screens of this session.
 */
const savedAs = {
  // A questionnaire goes on where it was left.
  signUp: 'signUpState',
  // What the app was closed over shows again: a message, an explanation, an exercise that is being replaced.
  notifications: 'notificationsState',
  infoSheet: 'infoSheetState',
  exerciseSwap: 'swapState',
  // The open day, for whoever comes back to a workout.
  userProgram: 'programState',
  // Answers about the session and the week, and check-ins that wait for a connection.
  finishWorkoutSheet: 'finishWorkoutState',
  endOfWeekSheet: 'endOfWeekState',
  // A rest goes on while the app is closed.
  timer: 'timerState',
  // The measures last chosen for each food.
  globalUI: 'globalUIState',
  // Everything else that the first screen shows, which waits for no connection.
  macros: 'macros',
  firebase: 'firebaseState',
  firestore: 'firestoreState',
}

/** The part of the saved mirror that isn't restored at the start. */
export const restoreLater = () => mirrorStorage.getLater(savedAs.firestore)

type Settings<State> = Partial<PersistConfig<State, State, State, State>> & { deserialize?: false }

const special: { [key in keyof typeof savedAs]?: Settings<unknown> } = {
  globalUI: { blacklist: ['showLoading'] },
  // Only a questionnaire that is open has another one than at first.
  signUp: { blacklist: ['flow'] },
  // Whether a service has answered is a matter of this session.
  firebase: { blacklist: ['isConfirmed'] },
  firestore: {
    storage: mirrorStorage as unknown as typeof deviceStorage,
    serialize: false,
    deserialize: false,
    blacklist: ['answered', 'restored'],
  },
  timer: {
    whitelist: ['startTime', 'lengthSeconds'],
    version: 0,
    // A timer saved before records had versions starts afresh.
    migrate: async (state, version) =>
      state && state._persist?.version === version ? state : (undefined as typeof state),
  },
}

/** Keeps a root key's state on the device: stored fields replace initial ones, absent ones keep their initial value. */
export function saved<State>(key: keyof typeof savedAs, reducer: Reducer<State>): Reducer<State> {
  return persistReducer<State, UnknownAction>(
    {
      key: savedAs[key],
      keyPrefix: '',
      storage: deviceStorage,
      stateReconciler: autoMergeLevel1 as never,
      timeout: 4000, // a storage that doesn't answer must not hold the start
      ...(special[key] as Settings<State>),
    },
    reducer,
  ) as unknown as Reducer<State>
}
