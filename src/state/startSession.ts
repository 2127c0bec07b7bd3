import { auth, onAuthStateChanged } from './firebase/client'
import { authChanged, PROFILE } from './session'
import { signOutAction } from './signOut'
import { mirror, Store } from './store'

/** Follows the sign-in service: who is signed in, and his profile. */
export function startSession(): () => void {
  let closeProfile = () => {}
  let answered = false
  const stop = onAuthStateChanged(auth, user => {
    const before = Store.getState().firebase.auth.uid
    const changed = before !== user?.uid
    closeProfile()
    if (before && changed) Store.dispatch(signOutAction())
    Store.dispatch(
      authChanged(user && { uid: user.uid, email: user.email, emailVerified: user.emailVerified }),
    )
    // Signing out has ended the listeners of screens that are still there.
    if (user && changed && answered) mirror.reopen()
    closeProfile = user ? mirror.listen({ path: `users/${user.uid}`, storeAs: PROFILE }) : () => {}
    answered = true
  })
  return () => {
    stop()
    closeProfile()
  }
}
