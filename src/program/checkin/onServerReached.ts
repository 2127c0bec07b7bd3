import { logError } from '#/state/errors'
import { onSnapshot } from '#/state/firebase/client'
import { userDoc } from '../documents/documents'

/**
 * Calls once the database has answered, and again whenever it does so after a lost connection. Devices often believe that
 * they are online when nothing gets through. Returns how to stop listening.
 */
export function onServerReached(listener: () => void): () => void {
  let isReached = false
  return onSnapshot(
    userDoc('program/cycleStructure'),
    { includeMetadataChanges: true },
    ({ metadata }) => {
      const wasReached = isReached
      isReached = !metadata.fromCache
      if (isReached && !wasReached) listener()
    },
    error => logError(error, 'waiting work'),
  )
}
