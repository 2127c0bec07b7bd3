/*
 * Writes the notes and the server's time into the current user's profile document, as an operation
 * that carries its own failure message.
 */
import { operation } from '#/program/documents/operation'
import { serverTimestamp, setDoc } from '#/state/firebase/client'
import { currentUserDocRef } from '#/state/profile'

export const savePersistentNotes = operation(
  {
    name: 'savePersistentNotes',
    failure:
      'Unable to save your notes, please try again. If this problem persists please reach out to our team.',
  },
  ({ settle }, text: string) => {
    const profile = currentUserDocRef()
    const persistentNotes = { text, timestamp: serverTimestamp() }
    // Without merge, setDoc would replace the whole profile.
    return settle(setDoc(profile, { persistentNotes }, { merge: true }), profile)
  },
)
