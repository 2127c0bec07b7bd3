import { createBlockPreferences } from '../slots/blockPreferences'
import { logError, type ErrorMessage } from '#/state/errors'
import {
  auth,
  createUserWithEmailAndPassword,
  db,
  doc,
  sendEmailVerification,
  sendPasswordResetEmail as sendReset,
  setDoc,
  signInWithEmailAndPassword,
  Timestamp,
} from '#/state/firebase/client'
import type { UserProfile } from '#/state/profileTypes'
import { settleWrite } from '#/state/settleWrite'
import type { AppThunk } from '#/state/store'
import { describeFailure, wrongLogin } from './failures'

// None of these rejects: a failure comes back as a record whose message the user can read.
// They are plain actions, without types of their own, so that no password ever travels through the store.

export interface Credentials {
  email: string
  password: string
}

/** Returns the new account's id. */
export const createUser =
  ({ email, password }: Credentials): AppThunk<Promise<string | ErrorMessage>> =>
  async () => {
    try {
      const { user } = await createUserWithEmailAndPassword(auth, email.trim(), password)
      // The account exists now, whether its mail can be sent or not.
      sendEmailVerification(user).catch((error: unknown) => logError(error, 'verification mail'))
      return user.uid
    } catch (error) {
      return describeFailure(error, 'createUser')
    }
  }

export interface AccountData {
  uid: string
  firstName: string
  lastName: string
  terms: boolean
  shareData: boolean
  marketing: boolean
}

/** Gives a new account its profile. Resolves with whether the device holds it. */
export const updateUserAccountData =
  ({ uid, firstName, lastName, ...consents }: AccountData): AppThunk<Promise<boolean>> =>
  async () => {
    try {
      const profile: UserProfile = {
        name: `${firstName} ${lastName}`,
        role: 'user',
        isSignUpComplete: false,
        isPostSignUpComplete: false,
        lastSeen: Timestamp.now(),
        ...consents,
      }
      const document = doc(db, 'users', uid)
      const report = (error: unknown) => logError(error, 'account data')
      await settleWrite(setDoc(document, profile, { merge: true }), document, report)
      createBlockPreferences(uid).catch(() => {})
      return true
    } catch (error) {
      logError(error, 'account data')
      return false
    }
  }

/** Returns the user's id. */
export const login =
  ({ email, password }: Credentials): AppThunk<Promise<string | ErrorMessage>> =>
  async () => {
    try {
      const { user } = await signInWithEmailAndPassword(auth, email.trim(), password)
      return user?.uid ?? wrongLogin()
    } catch (error) {
      return describeFailure(error, 'login')
    }
  }

export const sendPasswordResetEmail =
  ({ email }: { email: string }): AppThunk<Promise<ErrorMessage | undefined>> =>
  async () => {
    try {
      await sendReset(auth, email)
    } catch (error) {
      return describeFailure(error, 'sendPasswordResetEmail')
    }
  }
