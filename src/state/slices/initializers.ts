/*
 * Tracks by name which start-up tasks are still running. Each task is added when it begins and
 * removed when it ends; an empty set with `initializationStarted` true means that those added have
 * finished, while false means that none was added since the start or the last reset.
 */
import { createAction, type UnknownAction } from '@reduxjs/toolkit'

type InitializerName = 'userInit' | 'BlockPreferencesInitializer'

interface InitializersState {
  initializationStarted: boolean
  /** Those still running. Never changed in place: every change makes a new set. */
  initializers: ReadonlySet<InitializerName>
}

const initialState: InitializersState = { initializationStarted: false, initializers: new Set() }

export const addInitializer = createAction<InitializerName>('initializerLoadingHandler/addInitializer')
export const removeInitializer = createAction<InitializerName>('initializerLoadingHandler/removeInitializer')
export const resetInitializers = createAction('initializerLoadingHandler/resetInitializers')

export function initializerLoadingHandler(state = initialState, action: UnknownAction): InitializersState {
  const { initializers } = state
  if (addInitializer.match(action)) {
    // A name counts once, however often it is added, so a single removal ends it.
    const known = initializers.has(action.payload)
    return {
      initializationStarted: true,
      initializers: known ? initializers : new Set([...initializers, action.payload]),
    }
  }
  // Removing a name that isn't in the set falls through to the unchanged state. The started flag
  // survives the last removal.
  if (removeInitializer.match(action) && initializers.has(action.payload))
    return { ...state, initializers: new Set([...initializers].filter(name => name !== action.payload)) }
  if (resetInitializers.match(action)) return initialState
  return state
}
