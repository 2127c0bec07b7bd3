import { userDoc } from '#/program/documents/documents'
import { logError } from '#/state/errors'
import { db, writeBatch } from '#/state/firebase/client'
import type { Fields } from '#/state/mirror/slice'
import { getUid } from '#/state/profile'
import { settleWrite } from '#/state/settleWrite'
import { showErrorNotification } from '#/state/slices/notifications'
import { Store } from '#/state/store'

/** New values of fields, each named by its path, by the path of their document. */
export type Changes = Readonly<Record<string, Fields>>

/** Changes documents that exist, all or none. The lifter is told when that fails, also when the server refuses it later. */
export async function savePreferences(writer: string, changes: Changes): Promise<void> {
  const uid = getUid()
  if (!uid) return
  const report = (error: unknown) => {
    logError(error, writer)
    if (getUid() !== uid) return
    Store.dispatch(showErrorNotification({ description: 'Your change could not be saved.' }))
  }
  try {
    const batch = writeBatch(db)
    for (const [path, fields] of Object.entries(changes)) batch.update(userDoc(path), fields)
    await settleWrite(batch.commit(), userDoc(Object.keys(changes)[0]!), report)
  } catch (error) {
    report(error)
  }
}
