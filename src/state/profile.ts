import { useEffect } from 'react'
import { auth, db, doc, fieldsOf, getDoc, setDoc, type DocumentReference } from './firebase/client'
import type { DocumentsByPath } from './mirror/documents'
import type { ThemeChoice, UserProfile } from './profileTypes'
import { mirror, useTypedSelector } from './store'

/** The account signed in at this moment, straight from the sign-in service. */
export const getUid = (): string | undefined => auth.currentUser?.uid

/** The same also right after the start, while the sign-in service has yet to name the saved user. */
export async function findUid(): Promise<string | undefined> {
  if (!getUid()) await auth.authStateReady()
  return getUid()
}

export async function awaitUid(): Promise<string> {
  const uid = await findUid()
  if (!uid) throw new Error('User is not authenticated.')
  return uid
}

const nothing = {}

/** Keeps one document live; an empty map until it has arrived and when there is none. */
export function useFirestoreConnect<Path extends keyof DocumentsByPath>(
  path?: Path | null,
): Partial<DocumentsByPath[Path]> {
  const uid = useTypedSelector(state => state.firebase.auth.uid)
  useEffect(() => (path && uid ? mirror.listen({ path, storeAs: path }) : undefined), [path, uid])
  return useTypedSelector(state => (path && uid && state.firestore.data[path]) || nothing)
}

/** The signed-in user's profile; an empty map when signed out. */
export function useProfile(): UserProfile {
  return useTypedSelector(state => (state.firebase.auth.uid ? state.firebase.profile : nothing))
}

export function currentUserDocRef(): DocumentReference {
  const uid = getUid()
  if (!uid) throw new Error('User is not authenticated.')
  return doc(db, 'users', uid)
}

export const getProfile = async (): Promise<UserProfile | undefined> =>
  fieldsOf(await getDoc(currentUserDocRef()))

/** Merges fields into the profile. Resolves when the server has them: without connection, that is later. */
export const updateProfile = async (fields: UserProfile): Promise<void> =>
  setDoc(currentUserDocRef(), fields, { merge: true })

export const saveSignUpCompleteEvent = () => updateProfile({ isSignUpComplete: true })
export const savePostSignUpStartEvent = () => updateProfile({ isPostSignUpComplete: false })
export const savePostSignUpCompleteEvent = () => updateProfile({ isPostSignUpComplete: true })
export const saveTheme = (theme: ThemeChoice) => updateProfile({ theme })
