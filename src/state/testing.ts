import { auth, createUserWithEmailAndPassword, signInWithEmailAndPassword, signOut } from './firebase/client'
import { startSession } from './startSession'
import { Store, type RootState } from './store'

export const newAddress = () => `${crypto.randomUUID()}@example.com`
export const PASSWORD = 'squat-bench-deadlift'

let started = false

async function enter(open: typeof signInWithEmailAndPassword, email: string): Promise<string> {
  if (!started) startSession()
  started = true
  if (auth.currentUser) await signOut(auth)
  const { user } = await open(auth, email, PASSWORD)
  await stateWhere(state => state.firebase.auth.uid === user.uid && state.firebase.profile.isLoaded)
  return user.uid
}

/** For tests: signs a new user up through the app's own session. Returns their id. */
export const signUpLifter = () => enter(createUserWithEmailAndPassword, newAddress())

/** For tests: lets a user in who has signed up elsewhere. */
export const signInLifter = (email: string) => enter(signInWithEmailAndPassword, email)

/** For tests: waits until the store's state is as wanted. */
export function stateWhere(wanted: (state: RootState) => unknown, milliseconds = 4000): Promise<RootState> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      stop()
      reject(new Error(`The store never came to: ${wanted}`))
    }, milliseconds)
    const look = () => {
      const state = Store.getState()
      if (!wanted(state)) return
      clearTimeout(timer)
      stop()
      resolve(state)
    }
    const stop = Store.subscribe(look)
    look()
  })
}
