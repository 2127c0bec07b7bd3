import { withTimestamps } from '#/state/mirror/saved'
import { deviceStorage } from '#/state/platform/deviceStorage'
import { placeOf, type SetChange } from '#/state/slices/setChanges'

// The database client takes a tenth of a second to store a set with its history and records. Until then it stands here,
// where one small record is enough to keep it, whatever happens to the app.

const journalOf = (uid: string) => `sets/${uid}/`
const keyOf = (change: SetChange) => `${journalOf(change.uid)}${placeOf(change)}/${change.time}`

export const keepSet = (change: SetChange): Promise<void> =>
  deviceStorage.setItem(keyOf(change), JSON.stringify(change))

export const dropSet = (change: SetChange): Promise<void> => deviceStorage.removeItem(keyOf(change))

/** A user's sets that were kept and not dropped, in their order. */
export async function readKeptSets(uid: string): Promise<SetChange[]> {
  const records = await deviceStorage.getAll(journalOf(uid))
  return records
    .map(([, text]) => withTimestamps(JSON.parse(text)) as SetChange)
    .sort((a, b) => a.time - b.time)
}

export async function dropSetsOf(uid: string): Promise<void> {
  const records = await deviceStorage.getAll(journalOf(uid))
  await Promise.all(records.map(([key]) => deviceStorage.removeItem(key)))
}
