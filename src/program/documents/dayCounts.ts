import { logError } from '#/state/errors'
import {
  db,
  deleteField,
  fieldsOf,
  getDocsFromServer,
  onSnapshot,
  query,
  runTransaction,
  where,
  type DocumentData,
} from '#/state/firebase/client'
import { userCollection, userDoc } from './documents'

// The days of the logs hold what their entries come to. A device that changes an entry without having heard of another
// one's change gets that wrong. So it marks the day, which is counted anew once the server has everything.

/** Belongs into every batch that changes or deletes an entry of a day. */
export const UNCOUNTED = { isUncounted: true }

interface DayLog {
  log: 'foodlog' | 'weightlog'
  entries: string
  /** What a day holds of its entries. */
  count: (entries: DocumentData[]) => object
  onCounted: () => unknown
}

/** Resolves with whether it was to be done: all devices that are open try it at once. */
const countDay = (id: string, { log, entries, count }: DayLog): Promise<boolean> =>
  runTransaction(db, async transaction => {
    const day = userDoc(`${log}/${id}`)
    if (!(await transaction.get(day)).get('isUncounted')) return false
    // Entries change only together with their day, and then this transaction starts anew.
    const found = await getDocsFromServer(userCollection(`${log}/${id}/${entries}`))
    // One that is on its way changes the day, too, when it arrives.
    if (found.metadata.hasPendingWrites) return false
    const counted = count(found.docs.map(entry => fieldsOf(entry) ?? {}))
    transaction.update(day, { ...counted, isUncounted: deleteField() })
    return true
  })

/** Counts marked days anew, whichever device has marked them. */
export function countMarkedDays(log: DayLog): () => void {
  let isOpen = true
  const failed = (error: Error & { code?: string }) => {
    if (isOpen && !/permission-denied|cancelled|unavailable/.test(error.code ?? '')) logError(error, log.log)
  }
  const stop = onSnapshot(
    query(userCollection(log.log), where('isUncounted', '==', true)),
    { includeMetadataChanges: true },
    ({ docs, metadata }) => {
      if (metadata.fromCache || metadata.hasPendingWrites) return
      for (const { id } of docs)
        countDay(id, log)
          .then(isCounted => isCounted && isOpen && log.onCounted())
          .catch(failed)
    },
    failed,
  )
  return () => {
    isOpen = false
    stop()
  }
}
