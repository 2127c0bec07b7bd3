import { getDocFromCache, type DocumentReference } from './firebase/client'

/**
 * Resolves as soon as the device holds a write. The client's own promise waits for the server, and a gym has no signal.
 * `touched` is a document that the write changes: it is read from the cache behind the write, so any answer, even "not
 * there", means that the write is stored. A refusal that comes later goes to `refused`.
 */
export async function settleWrite(
  write: Promise<unknown>,
  touched: DocumentReference,
  refused: (error: unknown) => void,
): Promise<void> {
  const answered = write.then(() => {}, refused)
  const stored = getDocFromCache(touched).then(
    () => {},
    () => {},
  )
  await Promise.race([answered, stored])
}
