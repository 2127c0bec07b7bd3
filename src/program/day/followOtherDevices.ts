import { logError } from '#/state/errors'
import {
  collection,
  db,
  documentId,
  onSnapshot,
  query,
  where,
  type DocumentSnapshot,
  type QuerySnapshot,
} from '#/state/firebase/client'
import { showErrorNotification } from '#/state/slices/notifications'
import { Store } from '#/state/store'
import { FORMER_PROGRAM } from '../documents/operation'
import { mendDay, mendHistory } from './mending'
import { getLocalDate } from './setRecords'

const programOf = (day: DocumentSnapshot): unknown => day.get('programNumber') ?? 0

function failed(error: Error & { code?: string }) {
  if (!error.code?.endsWith('permission-denied')) logError(error, 'other devices')
}

function followDays(uid: string): () => void {
  /** The days with changes that the server doesn't have yet, with their programs' numbers. */
  const waiting = new Map<string, unknown>()
  /** The days with logged sets that nobody has looked at since they changed. */
  const changed = new Set<string>()

  function lookForRefused(days: ReadonlyMap<string, DocumentSnapshot>) {
    for (const [id, program] of waiting) {
      const day = days.get(id)
      const isRefused = !day || programOf(day) !== program
      if (isRefused) Store.dispatch(showErrorNotification(FORMER_PROGRAM))
      if (isRefused || !day.metadata.hasPendingWrites) waiting.delete(id)
    }
  }

  function mendChanged(days: ReadonlyMap<string, DocumentSnapshot>) {
    for (const id of changed) {
      const day = days.get(id)
      if (day?.metadata.hasPendingWrites) continue
      changed.delete(id)
      if (day)
        mendDay(day).catch((error: Error) => {
          changed.add(id)
          failed(error)
        })
    }
  }

  function look(snapshot: QuerySnapshot) {
    for (const { doc: day } of snapshot.docChanges()) if (day.get('loggedSets')) changed.add(day.id)
    for (const day of snapshot.docs)
      if (day.metadata.hasPendingWrites && !waiting.has(day.id)) waiting.set(day.id, programOf(day))
    // Right after a refusal the cache still has the day of the former program.
    if (snapshot.metadata.fromCache) return
    const days = new Map(snapshot.docs.map(day => [day.id, day]))
    lookForRefused(days)
    mendChanged(days)
  }

  return onSnapshot(
    collection(db, `users/${uid}/programDays`),
    { includeMetadataChanges: true },
    look,
    failed,
  )
}

/** So long a device may have been without connection. */
const LONGEST_SILENCE = 30 * 86_400_000

function followHistory(uid: string): () => void {
  const since = getLocalDate(new Date(Date.now() - LONGEST_SILENCE))
  const recent = query(collection(db, `users/${uid}/workoutHistory`), where(documentId(), '>=', since))
  const look = (snapshot: QuerySnapshot) => {
    for (const { doc: day } of snapshot.docChanges()) mendHistory(day).catch(failed)
  }
  return onSnapshot(recent, look, failed)
}

/**
 * Follows what the lifter's other devices do to his sets. Mends what two devices have written without knowing of each
 * other, and tells him when changes of his training days were refused because another device replaced the program while
 * they waited for a connection (see `changeDay`). The operations can't tell it when the app was closed since.
 */
export function followOtherDevices(uid: string): () => void {
  const stops = [followDays(uid), followHistory(uid)]
  return () => stops.forEach(stop => stop())
}
