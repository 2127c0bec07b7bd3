import { logError } from '#/state/errors'
import {
  collection,
  db,
  onSnapshot,
  type DocumentSnapshot,
  type QuerySnapshot,
} from '#/state/firebase/client'
import { showErrorNotification } from '#/state/slices/notifications'
import { Store } from '#/state/store'

const programOf = (day: DocumentSnapshot): unknown => day.get('programNumber') ?? 0

/**
 * Tells the lifter when the database has refused changes of his training days because another device replaced the program
 * while they waited for a connection (see `changeDay`). The operations themselves can't: the app may have been closed since.
 */
export function followRefusedDays(uid: string): () => void {
  /** The days with changes that the server doesn't have yet, with their programs' numbers. */
  let waiting = new Map<string, unknown>()

  function look({ docs }: QuerySnapshot) {
    const days = new Map(docs.map(day => [day.id, day]))
    const isRefused = [...waiting].some(([id, program]) => {
      const day = days.get(id)
      return !day || programOf(day) !== program
    })
    waiting = new Map(docs.filter(day => day.metadata.hasPendingWrites).map(day => [day.id, programOf(day)]))
    if (!isRefused) return
    const description =
      'Your last sets belong to your former program, which was replaced on another device. They are not in the new one.'
    Store.dispatch(showErrorNotification({ title: 'Notice', description }))
  }

  return onSnapshot(
    collection(db, `users/${uid}/programDays`),
    { includeMetadataChanges: true },
    look,
    (error: Error & { code?: string }) => {
      if (!error.code?.endsWith('permission-denied')) logError(error, 'refused days')
    },
  )
}
