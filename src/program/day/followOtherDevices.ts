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
import type { MirrorState } from '#/state/mirror/slice'
import { showErrorNotification } from '#/state/slices/notifications'
import { Store } from '#/state/store'
import { FORMER_PROGRAM } from '../documents/operation'
import { keepLastTypedMaxes } from '../exercises/typedMaxes'

function failed(error: Error & { code?: string }) {
  if (!/permission-denied|cancelled/.test(error.code ?? '')) logError(error, 'other devices')
}

const programOf = (day: DocumentSnapshot): unknown => day.get('programNumber') ?? 0

/** The operations can't tell of changes that are refused when the app was closed since. */
async function tellOfRefused(uid: string): Promise<void> {
  const { firebase, firestore, userProgram } = Store.getState()
  const { currentWeek = 1 } = firebase.profile
  const lastSets = Object.values(firestore.data.recentHistory ?? {}).flatMap(day => day.performances ?? [])
  // The week before may still wait with its check-in, and they may have opened an old day, or trained it again.
  const trainedWeeks = lastSets.map(set => set.currentWeek || currentWeek)
  const firstWeek = Math.min(currentWeek - 1, userProgram.activeWeek ?? currentWeek, ...trainedWeeks)
  const latest = query(collection(db, `users/${uid}/programDays`), where('week', '>=', firstWeek))
  const days = (await getDocsFromCache(latest)).docs.filter(day => day.metadata.hasPendingWrites)
  if (!days.length) return
  await waitForPendingWrites(db)
  const stored = await Promise.all(days.map(day => getDocFromServer(day.ref)))
  if (stored.some((day, index) => !day.exists() || programOf(day) !== programOf(days[index]!)))
    Store.dispatch(showErrorNotification(FORMER_PROGRAM))
}

/**
 * Mends each document that has changed in the store, at first all of them, once the server has confirmed them: what the
 * last session has left may have been mended, or trained anew, on another device.
 */
function mendChanged<Document>(
  select: (state: MirrorState) => ById<Document> | undefined,
  mend: (id: string, document: Document) => Promise<void>,
): () => void {
  const seen = new Map<string, Document>()
  let last: ById<Document> | undefined
  function look() {
    const documents = select(Store.getState().firestore)
    if (documents === last) return
    last = documents
    for (const [id, document] of Object.entries(documents ?? {})) {
      if (seen.get(id) === document) continue
      seen.set(id, document)
      mend(id, document).catch((error: Error) => {
        seen.delete(id) // the next change of any document tries it again
        failed(error)
      })
    }
  }
  look()
  return Store.subscribe(look)
}

/**
 * Follows the maxes that the lifter types on their other devices, and tells them when changes of their training days were
 * refused because another device replaced the program while they waited for a connection (see `changeDay`).
 */
export function followOtherDevices(uid: string): () => void {
  tellOfRefused(uid).catch(failed)
  return mendChanged(({ data }) => data.allExercises, keepLastTypedMaxes())
}
