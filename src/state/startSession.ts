import { auth, onAuthStateChanged } from './firebase/client'
import { PROFILE } from './mirror/slice'
import { authChanged } from './session'
import { signOutAction } from './signOut'
import { mirror, Store } from './store'

/** Follows the sign-in service: who is signed in, and his profile. */
export function startSession(): () => void {
  let closeProfile = () => {}
  const stop = onAuthStateChanged(auth, user => {
    const before = Store.getState().firebase.auth.uid
    closeProfile()
    if (before && before !== user?.uid) Store.dispatch(signOutAction())
    Store.dispatch(
      authChanged(user && { uid: user.uid, email: user.email, emailVerified: user.emailVerified }),
    )
    mirror.follow(user?.uid ?? null)
    closeProfile = user ? mirror.listen({ path: `users/${user.uid}`, storeAs: PROFILE }) : () => {}
  })
  return () => {
    stop()
    closeProfile()
  }
}
