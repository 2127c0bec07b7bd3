import {
  collection,
  db,
  doc,
  getDocFromCache,
  writeBatch,
  type DocumentReference,
  type WriteBatch,
} from '#/state/firebase/client'
import type { Fields } from '#/state/mirror/slice'
import { alone } from '#/state/platform/alone'
import { getUid } from '#/state/profile'
import { createQueue } from '#/state/queue'
import { readDocument } from '#/state/readDocument'
import { confirmed } from './backendFunctions'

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
  return (cached?.exists() ? (readDocument(cached) as Document) : mirrored) ?? undefined
}

const afterOthers = createQueue()

/**
 * Runs operations that rewrite whole lists of a document one after another, so that each builds on the last one's result
 * (read it with `newestFields`), also on that of another tab. Never wait for the server in here: it would hold up all that
 * follow. And never nest it: the inner one would wait for the outer one for ever.
 */
export const inTurn = <Result>(work: () => Promise<Result>): Promise<Result> =>
  afterOthers(() => alone('documents', work))

export type UserWrite = { path: string; set: Fields } | { path: string; delete: true }

const MOST_WRITES = 450 // the database takes 500 in a batch
const MOST_CHARACTERS = 4_000_000 // and 10 MiB

function toBatches(writes: Iterable<UserWrite>, mostCharacters = MOST_CHARACTERS): WriteBatch[] {
  const batches: WriteBatch[] = []
  let count = MOST_WRITES
  let characters = 0
  for (const write of writes) {
    const size = 'set' in write ? JSON.stringify(write.set).length : 0
    if (count === MOST_WRITES || characters + size > mostCharacters) {
      batches.push(writeBatch(db))
      count = characters = 0
    }
    const batch = batches.at(-1)!
    if ('set' in write) batch.set(userDoc(write.path), write.set)
    else batch.delete(userDoc(write.path))
    count++
    characters += size
  }
  return batches
}

/**
 * Writes any number of the signed-in user's documents, in as many batches as that takes. The device queues all of them at
 * once; resolves when the server has them, so don't wait for it where a lifter could be without connection.
 */
export async function writeInBatches(writes: Iterable<UserWrite>): Promise<void> {
  await Promise.all(toBatches(writes).map(batch => batch.commit()))
}

const SMALL_BATCH = 60_000 // characters

/**
 * The same for much that isn't urgent: the server confirms one small batch before the next one, which a slow line takes in
 * time. All at once would hold up whatever is written after them.
 */
export async function writeBitByBit(writes: Iterable<UserWrite>): Promise<void> {
  for (const batch of toBatches(writes, SMALL_BATCH)) await confirmed(batch.commit())
}
