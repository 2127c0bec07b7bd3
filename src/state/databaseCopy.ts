import { auth, clearCache } from './firebase/client'
import { whenOnlyTab } from './platform/onlyTab'
import { deviceStorage } from './platform/deviceStorage'

// The database client keeps what its users have stored, also after they have signed out, and with it their changes that
// the server doesn't have yet. It can be cleared only as a whole, and only before it is first used after a start.

const ORDER = 'clearDatabaseCopy'
const UNSENT = 'unsent/'

/** From now on the copy may hold changes of this user that nobody else has. */
export const expectChangesOf = (uid: string): Promise<void> => deviceStorage.setItem(UNSENT + uid, 'true')

/** They have left with everything sent, or have nothing to send it to. */
export const noChangesOf = (uid: string): Promise<void> => deviceStorage.removeItem(UNSENT + uid)

export const orderClearing = (): Promise<void> => deviceStorage.setItem(ORDER, 'true')

/**
 * For the start. What can't be cleared yet, for another tab or for somebody's unsent changes, waits for the next one.
 */
export async function clearIfOrdered(): Promise<void> {
  if ((await deviceStorage.getItem(ORDER)) === null) return
  await auth.authStateReady()
  if (auth.currentUser || (await deviceStorage.getAll(UNSENT)).length) return
  await whenOnlyTab(async () => {
    await clearCache()
    await deviceStorage.removeItem(ORDER)
  })
}
