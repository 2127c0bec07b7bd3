import { chunkArray, logError } from '#/state/errors'
import { getDocsFromServer } from '#/state/firebase/client'
import { alone } from '#/state/platform/alone'
import { getUid, updateProfile } from '#/state/profile'
import type { UserProfile } from '#/state/profileTypes'
import { Store } from '#/state/store'
import {
  inTurn,
  newestFields,
  userCollection,
  userDoc,
  writeInBatches,
  type UserWrite,
} from '../documents/documents'
import { SLOT_BLOCK_TYPES, slotExerciseAndProtocolPreferences, slotKeys } from '#/model/slotDefaults'
import type { BlockType } from '#/model/weekCode'

/** Only the server can say which documents are missing; without connection this fails. */
async function findMissingSlots(blockType: BlockType): Promise<string[]> {
  const path = `blockPreferences/${blockType}/slots`
  const { docs } = await getDocsFromServer(userCollection(path))
  if (docs.length >= slotKeys.length) return []
  const found = new Set<string>(docs.map(({ id }) => id))
  return slotKeys.filter(key => !found.has(key)).map(key => `${path}/${key}`)
}

/** More at once would keep a set that the lifter logs meanwhile waiting, on a slow phone for seconds. */
const AT_A_TIME = 25

/** Resolves when the server has all documents. Without connection that is later. */
async function addMissingSlots(uid: string): Promise<void> {
  const missing = (await Promise.all(SLOT_BLOCK_TYPES.map(findMissingSlots))).flat()
  for (const group of chunkArray(missing, AT_A_TIME)) {
    // In turn, or a choice that the lifter makes between the look and the write would be lost.
    const { stored } = await inTurn(async () => {
      const writes = await Promise.all(group.map(startSlot))
      return { stored: getUid() === uid ? writeInBatches(writes.flat()) : undefined }
    })
    await stored
    if (getUid() !== uid) return
  }
  await updateProfile({ hasAllBlockPreferences: true })
}

/** Nothing when the lifter has made the document in the meantime. */
async function startSlot(path: string): Promise<UserWrite[]> {
  const isThere = await newestFields(userDoc(path))
  return isThere ? [] : [{ path, set: { ...slotExerciseAndProtocolPreferences } }]
}

let running: { uid: string; done: Promise<void> } | undefined

/** One run at a time, of all tabs: two would both find the same documents missing, and slow each other down. */
function completeSlots(uid: string): Promise<void> {
  if (running?.uid !== uid) {
    const done = alone(`slots of ${uid}`, () => addMissingSlots(uid)).finally(() => {
      if (running?.done === done) running = undefined
    })
    running = { uid, done }
  }
  return running.done
}

/** Gives a new account its slot documents. */
export const createBlockPreferences = completeSlots

/** Adds the slot documents that the signed-in user lacks. */
export async function createBlockPreferencesIfNotExists(): Promise<void> {
  const uid = getUid()
  if (!uid || !shouldRunBlockPreferencesCheck(Store.getState().firebase.profile)) return
  await completeSlots(uid).catch((error: unknown) => logError(error, 'block preferences'))
}

const shouldRunBlockPreferencesCheck = (profile: UserProfile | null | undefined): boolean =>
  profile?.hasAllBlockPreferences !== true
