import { logError } from '#/state/errors'
import {
  collection,
  db,
  getDocFromServer,
  getDocsFromCache,
  query,
  waitForPendingWrites,
  where,
  type DocumentSnapshot,
} from '#/state/firebase/client'
import type { ById } from '#/state/mirror/documents'
import { showErrorNotification } from '#/state/slices/notifications'
import { Store, type RootState } from '#/state/store'
import { FORMER_PROGRAM } from '../documents/operation'
import { mendDay, mendHistory } from './mending'

function failed(error: Error & { code?: string }) {
  if (!/permission-denied|cancelled/.test(error.code ?? '')) logError(error, 'other devices')
}

const programOf = (day: DocumentSnapshot): unknown => day.get('programNumber') ?? 0

/** The operations can't tell of changes that are refused when the app was closed since. */
async function tellOfRefused(uid: string): Promise<void> {
  const { currentWeek = 1 } = Store.getState().firebase.profile
  const latest = query(collection(db, `users/${uid}/programDays`), where('week', '>=', currentWeek - 1))
  const days = (await getDocsFromCache(latest)).docs.filter(day => day.metadata.hasPendingWrites)
  if (!days.length) return
  await waitForPendingWrites(db)
  const stored = await Promise.all(days.map(day => getDocFromServer(day.ref)))
  if (stored.some((day, index) => !day.exists() || programOf(day) !== programOf(days[index]!)))
    Store.dispatch(showErrorNotification(FORMER_PROGRAM))
}

/** Mends each document that has changed in the store, at first all of them. */
function mendChanged<Document>(
  select: (state: RootState) => ById<Document> | undefined,
  mend: (id: string, document: Document) => Promise<void>,
): () => void {
  const seen = new Map<string, Document>()
  let last: ById<Document> | undefined
  function look() {
    const documents = select(Store.getState())
    if (documents === last) return
    last = documents
    for (const [id, document] of Object.entries(documents ?? {})) {
      if (seen.get(id) === document) continue
      seen.set(id, document)
      mend(id, document).catch((error: Error) => {
        seen.delete(id)
        failed(error)
      })
    }
  }
  look()
  return Store.subscribe(look)
}

/**
 * Follows what the lifter's other devices do to his sets. Mends what two devices have written without knowing of each
 * other, and tells him when changes of his training days were refused because another device replaced the program while
 * they waited for a connection (see `changeDay`).
 */
export function followOtherDevices(uid: string): () => void {
  tellOfRefused(uid).catch(failed)
  const stops = [
    mendChanged(({ firestore }) => firestore.data.programDays, mendDay),
    mendChanged(({ firestore }) => firestore.data.workoutHistory, mendHistory),
  ]
  return () => stops.forEach(stop => stop())
}
