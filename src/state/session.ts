import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import { PROFILE } from './mirror/documents'
import { received } from './mirror/slice'
import type { UserProfile } from './profileTypes'
import { signOutAction } from './signOut'

interface SignedInUser {
  uid: string
  email: string | null
  emailVerified: boolean
  /** Of the account, as text. */
  creationTime?: string
}

export interface SessionState {
  /** As the sign-in service reports it; the last session's until the service has answered. */
  auth: Partial<SignedInUser> & { isLoaded: boolean; isEmpty: boolean }
  /** `isLoaded`: the profile's document has arrived, or the server has said that there is none. */
  profile: UserProfile & { isLoaded: boolean }
  /** The sign-in service has answered since the app started. Nothing can be asked of the database before. */
  isConfirmed: boolean
  /**
   * Since this user signed in, their data has been brought to the device once: their screens have something to show.
   */
  isSetUp: boolean
}

/** Only the sign-in service's own listener sends this. */
export const authChanged = createAction<SignedInUser | null>('session/authChanged')
/** The signed-in account has got another address. */
export const addressChanged = createAction<string | null>('session/addressChanged')
export const sessionSetUp = createAction('session/setUp')

const initialState: SessionState = {
  auth: { isLoaded: false, isEmpty: true },
  profile: { isLoaded: false },
  isConfirmed: false,
  isSetUp: false,
}

export function firebase(state = initialState, action: UnknownAction): SessionState {
  if (authChanged.match(action)) {
    const user = action.payload
    return { ...state, auth: { ...user, isLoaded: true, isEmpty: !user }, isConfirmed: true }
  }
  if (addressChanged.match(action)) return { ...state, auth: { ...state.auth, email: action.payload } }
  if (sessionSetUp.match(action)) return { ...state, isSetUp: true }
  if (signOutAction.match(action)) return { ...state, profile: initialState.profile, isSetUp: false }
  if (received.match(action) && action.payload.name === PROFILE) {
    const { found, fromServer } = action.payload
    const fields = found.kind === 'document' ? found.fields : null
    if (fields) return { ...state, profile: { ...fields, isLoaded: true } }
    // An absence that only the cache reports may be a lack of connection.
    return fromServer ? { ...state, profile: { isLoaded: true } } : state
  }
  return state
}
