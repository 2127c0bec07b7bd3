import { initializeApp } from 'firebase/app'
import { connectAuthEmulator, getAuth } from 'firebase/auth'
import type { DocumentData, DocumentSnapshot } from 'firebase/firestore'
import {
  clearIndexedDbPersistence,
  connectFirestoreEmulator,
  disableNetwork as switchOff,
  enableNetwork as switchOn,
  initializeFirestore,
  memoryLocalCache,
  memoryLruGarbageCollector,
  persistentLocalCache,
  persistentMultipleTabManager,
  type Firestore,
} from 'firebase/firestore'
import { connectFunctionsEmulator, getFunctions } from 'firebase/functions'
import { keepsSiteData } from '../platform/siteData'
import {
  firebaseOptions,
  FUNCTIONS_REGION,
  localPorts,
  USE_FIREBASE_AUTH_EMULATOR,
  USE_FIREBASE_DATABASE_EMULATOR,
  USE_FIREBASE_FUNCTIONS_EMULATOR,
} from '../settings'
import { nameSavedUserSoon } from './savedUser'

export {
  createUserWithEmailAndPassword,
  deleteUser,
  EmailAuthProvider,
  onAuthStateChanged,
  reauthenticateWithCredential,
  sendEmailVerification,
  sendPasswordResetEmail,
  signInWithEmailAndPassword,
  signOut,
  updateEmail,
  updatePassword,
  verifyBeforeUpdateEmail,
} from 'firebase/auth'
export type { User } from 'firebase/auth'
export {
  arrayRemove,
  arrayUnion,
  collection,
  deleteDoc,
  deleteField,
  doc,
  documentId,
  FieldPath,
  getDoc,
  getDocFromCache,
  getDocFromServer,
  getDocs,
  getDocsFromCache,
  getDocsFromServer,
  increment,
  limit,
  onSnapshot,
  orderBy,
  query,
  serverTimestamp,
  setDoc,
  Timestamp,
  updateDoc,
  waitForPendingWrites,
  where,
  writeBatch,
} from 'firebase/firestore'
export type {
  CollectionReference,
  DocumentData,
  DocumentReference,
  DocumentSnapshot,
  OrderByDirection,
  Query,
  QuerySnapshot,
  WhereFilterOp,
  WriteBatch,
} from 'firebase/firestore'
export { httpsCallable } from 'firebase/functions'

const app = initializeApp(firebaseOptions)

export const auth = getAuth(app)
nameSavedUserSoon(auth)
export const db = initializeFirestore(app, {
  ignoreUndefinedProperties: true,
  localCache: keepsSiteData
    ? persistentLocalCache({ tabManager: persistentMultipleTabManager() })
    : // Keeps what no screen shows right now, as the other one does: it may be needed without connection.
      memoryLocalCache({ garbageCollector: memoryLruGarbageCollector() }),
})
export const functions = getFunctions(app, FUNCTIONS_REGION)

// Even where phones come in over the network: the back end answers web pages of this machine only.
const HERE = '127.0.0.1'
if (USE_FIREBASE_FUNCTIONS_EMULATOR) connectFunctionsEmulator(functions, HERE, localPorts.functions)
if (USE_FIREBASE_DATABASE_EMULATOR) connectFirestoreEmulator(db, HERE, localPorts.database)
if (USE_FIREBASE_AUTH_EMULATOR)
  connectAuthEmulator(auth, `http://${HERE}:${localPorts.auth}`, { disableWarnings: true })

/** A document's fields; a server time that is still to come is there as an estimate. */
export const fieldsOf = (snapshot: DocumentSnapshot): DocumentData | undefined =>
  snapshot.data({ serverTimestamps: 'estimate' })

let isNetworkOff = false

export function disableNetwork(database: Firestore): Promise<void> {
  isNetworkOff = true
  return switchOff(database)
}

/** The client breaks down for good when a network that is on is switched on while a write is under way. */
export async function enableNetwork(database: Firestore): Promise<void> {
  if (!isNetworkOff) return
  isNetworkOff = false
  await switchOn(database)
}

/** Only before the database is first used, and while no other tab uses it. */
export async function clearCache(): Promise<void> {
  await clearIndexedDbPersistence(db)
  // By these its tabs tell each other who has changed what.
  for (const key of Object.keys(localStorage)) if (key.startsWith('firestore_')) localStorage.removeItem(key)
}
