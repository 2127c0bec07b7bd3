import {
  collection,
  db,
  doc,
  fieldsOf,
  getDocFromCache,
  writeBatch,
  type DocumentReference,
} from '#/state/firebase/client'
import type { Fields } from '#/state/mirror/slice'
import { alone } from '#/state/platform/alone'
import { getUid } from '#/state/profile'

function home(): string {
  const uid = getUid()
  if (!uid) throw new Error('User is not authenticated.')
  return `users/${uid}`
}

/** A document or a collection of the signed-in user: `userDoc('programDays/week1_2')`. */
export const userDoc = (path: string) => doc(db, `${home()}/${path}`)
export const userCollection = (path: string) => collection(db, `${home()}/${path}`)

/**
 * A document as the device holds it at this moment, with changes that the store has not heard of yet. `mirrored` is the
 * store's copy, for a document that the cache lacks.
 */
export async function newestFields<Document extends object>(
  document: DocumentReference,
  mirrored?: Document | null,
): Promise<Document | undefined> {
  const cached = await getDocFromCache(document).catch(() => undefined)
  return (cached?.exists() ? (fieldsOf(cached) as Document) : mirrored) ?? undefined
}

let queue: Promise<unknown> = Promise.resolve()

/**
 * Runs operations that rewrite whole lists of a document one after another, so that each builds on the last one's result
 * (read it with `newestFields`), also on that of another tab. Never wait for the server in here: it would hold up all that follow. And never nest it:
 * the inner one would wait for the outer one for ever.
 */
export function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const result = queue.then(() => alone(work))
  queue = result.catch(() => {})
  return result
}

export type UserWrite = { path: string; set: Fields } | { path: string; delete: true }

const MOST_WRITES = 450 // the database takes 500 in a batch
const MOST_CHARACTERS = 4_000_000 // and 10 MiB

/**
 * Writes any number of the signed-in user's documents, in as many batches as that takes. The device queues all of them at
 * once; resolves when the server has them, so don't wait for it where a lifter could be without connection.
 */
export async function writeInBatches(writes: Iterable<UserWrite>): Promise<void> {
  const commits: Promise<void>[] = []
  let batch = writeBatch(db)
  let count = 0
  let characters = 0
  const commit = () => {
    if (count) commits.push(batch.commit())
    batch = writeBatch(db)
    count = characters = 0
  }
  for (const write of writes) {
    const size = 'set' in write ? JSON.stringify(write.set).length : 0
    if (count === MOST_WRITES || characters + size > MOST_CHARACTERS) commit()
    if ('set' in write) batch.set(userDoc(write.path), write.set)
    else batch.delete(userDoc(write.path))
    count++
    characters += size
  }
  commit()
  await Promise.all(commits)
}
