import { Platform } from 'react-native'
import { getDocFromCache, type DocumentReference } from './firebase/client'

/**
 * Resolves as soon as the device holds a write. The client's own promise waits for the server, and a gym has no signal.
 * `touched` is a document that the write changes: it is read from the cache behind the write, so any answer, even "not
 * there", means that the write is stored. Fails when the write doesn't get that far; a refusal that comes later goes to
 * `refused`.
 */
export async function settleWrite(
  write: Promise<unknown>,
  touched: DocumentReference,
  refused: (error: unknown) => void,
): Promise<void> {
  let isHeld = false
  const answered = write.catch((error: unknown) => {
    if (!isHeld) throw error
    refused(error)
  })
  const readBehind = () => getDocFromCache(touched).catch(() => {})
  // Android's client hands a write on in two steps, between which one read can slip through.
  const stored = (Platform.OS === 'android' ? readBehind().then(readBehind) : readBehind()).then(() => {
    isHeld = true
  })
  await Promise.race([answered, stored])
}
