// The phones' client keeps its cache and its queue of unsent writes on disk, so both outlive a killed app. It takes the
// project's settings from the native build (google-services.json, GoogleService-Info.plist).
import { getApp } from '@react-native-firebase/app'
import { connectAuthEmulator, getAuth } from '@react-native-firebase/auth'
import type { DocumentData, DocumentSnapshot } from '@react-native-firebase/firestore'
import {
  clearIndexedDbPersistence,
  connectFirestoreEmulator,
  initializeFirestore,
} from '@react-native-firebase/firestore'
import { connectFunctionsEmulator, getFunctions } from '@react-native-firebase/functions'
import {
  FUNCTIONS_REGION,
  localHost,
  localPorts,
  USE_FIREBASE_AUTH_EMULATOR,
  USE_FIREBASE_DATABASE_EMULATOR,
  USE_FIREBASE_FUNCTIONS_EMULATOR,
} from '../settings'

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
} from '@react-native-firebase/auth'
export type { User } from '@react-native-firebase/auth'
export {
  arrayRemove,
  arrayUnion,
  collection,
  deleteDoc,
  deleteField,
  disableNetwork,
  doc,
  documentId,
  enableNetwork,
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
} from '@react-native-firebase/firestore'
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
} from '@react-native-firebase/firestore'
export { httpsCallable } from '@react-native-firebase/functions'

const app = getApp()

export const auth = getAuth(app)
export const db = initializeFirestore(app, {
  ignoreUndefinedProperties: true,
  serverTimestampBehavior: 'estimate',
})
export const functions = getFunctions(app, FUNCTIONS_REGION)

if (USE_FIREBASE_FUNCTIONS_EMULATOR) connectFunctionsEmulator(functions, localHost, localPorts.functions)
if (USE_FIREBASE_DATABASE_EMULATOR) connectFirestoreEmulator(db, localHost, localPorts.database)
if (USE_FIREBASE_AUTH_EMULATOR) connectAuthEmulator(auth, `http://${localHost}:${localPorts.auth}`)

/** A document's fields; a server time that is still to come is there as an estimate. */
export const fieldsOf = (snapshot: DocumentSnapshot): DocumentData | undefined => snapshot.data()

/** Only before the database is first used. */
export const clearCache = (): Promise<void> => clearIndexedDbPersistence(db)
