import { initializeApp } from 'firebase/app'
import { connectAuthEmulator, createUserWithEmailAndPassword, getAuth } from 'firebase/auth'
import {
  connectFirestoreEmulator,
  doc,
  getDoc,
  getFirestore,
  serverTimestamp,
  setDoc,
} from 'firebase/firestore'
import { expect, test } from 'vitest'
import { adminDb } from './testing/admin'

test('smoke', async () => {
  const app = initializeApp({ projectId: 'demo-tovrin', apiKey: 'local' })
  const auth = getAuth(app)
  connectAuthEmulator(auth, `http://127.0.0.1:${BACKEND_PORTS!.auth}`, { disableWarnings: true })
  const db = getFirestore(app)
  connectFirestoreEmulator(db, '127.0.0.1', BACKEND_PORTS!.database)
  const { user } = await createUserWithEmailAndPassword(auth, 'a@b.c', 'secret12')
  await setDoc(doc(db, 'users', user.uid), { name: 'Ann', at: serverTimestamp() })
  expect((await getDoc(doc(db, 'users', user.uid))).data()?.name).toBe('Ann')
  await adminDb.write([{ path: `users/${user.uid}`, merge: { seen: new Date(5) } }])
  expect((await getDoc(doc(db, 'users', user.uid))).data()?.seen.toMillis()).toBe(5)
  expect(await adminDb.get(`users/${user.uid}`)).toMatchObject({ name: 'Ann', seen: new Date(5) })
})
