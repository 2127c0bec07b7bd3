/*
 * Opens Firebase clients that talk to the local back end instead of the public services. Each
 * client has its own app and sign-in, so one test can act as several devices or users.
 */
import { randomUUID } from 'node:crypto'
import { deleteApp, initializeApp, setLogLevel } from 'firebase/app'
import {
  connectAuthEmulator,
  createUserWithEmailAndPassword,
  getAuth,
  inMemoryPersistence,
  initializeAuth,
} from 'firebase/auth'
import { connectFirestoreEmulator, initializeFirestore } from 'firebase/firestore'
import { connectFunctionsEmulator, getFunctions } from 'firebase/functions'
import { inject, onTestFinished } from 'vitest'
import { DEFAULT_PROJECT } from '../defaultProject'
import type { Ports } from '../server'

setLogLevel('silent') // tests look at the errors themselves

interface Options {
  ports?: Ports
  project?: string
}

/** An app of its own, as on another device. */
export function openClient({ ports = inject('backendPorts'), project = DEFAULT_PROJECT }: Options = {}) {
  // The random name keeps apps apart; a second app under the same name would clash with the first.
  const app = initializeApp({ projectId: project, apiKey: project }, randomUUID())
  // Has to come before getAuth, which would otherwise set up auth with its default persistence. In
  // memory, a sign-in stays within this app.
  initializeAuth(app, { persistence: inMemoryPersistence })
  const auth = getAuth(app)
  connectAuthEmulator(auth, `http://127.0.0.1:${ports.auth}`, { disableWarnings: true })
  const db = initializeFirestore(app, {})
  connectFirestoreEmulator(db, '127.0.0.1', ports.database)
  const functions = getFunctions(app)
  connectFunctionsEmulator(functions, '127.0.0.1', ports.functions)
  // Works only while a test is running, so clients can't be opened at the top of a file.
  onTestFinished(() => deleteApp(app))
  return { auth, db, functions }
}

export const newAddress = () => `${randomUUID()}@example.com`
export const PASSWORD = 'squat-bench-deadlift'

export async function signUpClient(options?: Options) {
  const client = openClient(options)
  // Creating the user also signs it in, so db and functions of this client act as that user.
  const { user } = await createUserWithEmailAndPassword(client.auth, newAddress(), PASSWORD)
  return { ...client, user, home: `users/${user.uid}` }
}
