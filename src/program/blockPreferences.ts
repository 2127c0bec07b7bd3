import { logError } from '#/state/errors'
import { getDocsFromServer } from '#/state/firebase/client'
import { getUid, updateProfile } from '#/state/profile'
import type { UserProfile } from '#/state/profileTypes'
import { settleWrite } from '#/state/settleWrite'
import { Store } from '#/state/store'
import { userCollection, userDoc, writeInBatches, type UserWrite } from './documents'
import { SLOT_BLOCK_TYPES, slotExerciseAndProtocolPreferences, slotKeys } from './slotDefaults'
import type { BlockType } from './weekCode'

/** Only the server can say which documents are missing; without connection this fails. */
async function findMissingSlots(blockType: BlockType): Promise<string[]> {
  const path = `blockPreferences/${blockType}/slots`
  const { docs } = await getDocsFromServer(userCollection(path))
  if (docs.length >= slotKeys.length) return []
  const found = new Set<string>(docs.map(({ id }) => id))
  return slotKeys.filter(key => !found.has(key)).map(key => `${path}/${key}`)
}

/** Resolves when the device holds the missing documents. */
async function addMissingSlots(): Promise<void> {
  const missing = (await Promise.all(SLOT_BLOCK_TYPES.map(findMissingSlots))).flat()
  const complete = () => updateProfile({ hasAllBlockPreferences: true })
  if (!missing.length) {
    complete().catch(() => {})
    return
  }
  const writes = missing.map((path): UserWrite => ({ path, set: { ...slotExerciseAndProtocolPreferences } }))
  await settleWrite(writeInBatches(writes).then(complete), userDoc(missing.at(-1)!), error =>
    logError(error, 'block preferences'),
  )
}

let running: { uid: string; done: Promise<void> } | undefined

/** One run at a time: two would both find the same documents missing. */
function completeSlots(uid: string): Promise<void> {
  if (running?.uid !== uid) {
    const done = addMissingSlots().finally(() => {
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

export const shouldRunBlockPreferencesCheck = (profile: UserProfile | null | undefined): boolean =>
  profile?.hasAllBlockPreferences !== true
