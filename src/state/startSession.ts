import { clearIfOrdered, expectChangesOf } from './databaseCopy'
import { logError } from './errors'
import { auth, onAuthStateChanged } from './firebase/client'
import { PROFILE } from './mirror/documents'
import { restoredLater } from './mirror/slice'
import { restoreLater } from './persistence'
import { cancelAllNotifications } from './platform/notifications'
import { noteOpenTab } from './platform/onlyTab'
import { storage } from './platform/storage'
import { services } from './services'
import { authChanged } from './session'
import { signOutAction } from './signOut'
import { mirror, Store } from './store'

/** For whoever comes next, also after somebody was signed out from elsewhere. Changes that wait to be sent stay. */
function forgetLastUser() {
  try {
    storage.clearAll()
  } catch (error) {
    logError(error, 'clear records')
  }
  void cancelAllNotifications()
  services.supportChat.logout().catch((error: unknown) => logError(error, 'support chat'))
  Store.dispatch(signOutAction())
}

/** Follows the sign-in service: who is signed in, and their profile. */
export function startSession(): () => void {
  let closeProfile = () => {}
  const stop = onAuthStateChanged(auth, user => {
    const before = Store.getState().firebase.auth.uid
    closeProfile()
    if (before && before !== user?.uid) forgetLastUser()
    Store.dispatch(
      authChanged(
        user && {
          uid: user.uid,
          email: user.email,
          emailVerified: user.emailVerified,
          creationTime: user.metadata.creationTime,
        },
      ),
    )
    if (user) expectChangesOf(user.uid).catch(logError)
    mirror.follow(user?.uid ?? null)
    closeProfile = user ? mirror.listen({ path: `users/${user.uid}`, storeAs: PROFILE }) : () => {}
  })
  return () => {
    stop()
    closeProfile()
  }
}

/** What needn't be there for the first screen: the long results that the last session left, then the session itself. */
export function startSessionLater(): () => void {
  let stop = () => {}
  let isOver = false
  async function start() {
    const results = await restoreLater().catch(logError)
    await clearIfOrdered().catch(logError)
    noteOpenTab()
    if (isOver) return
    if (results) Store.dispatch(restoredLater(results))
    stop = startSession()
  }
  void start()
  return () => {
    isOver = true
    stop()
  }
}
