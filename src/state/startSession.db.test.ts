/*
 * Signs a lifter up and out again through the app's own session and checks which records on the
 * device outlast that.
 */
import { expect, test } from 'vitest'
import { auth, signOut } from './firebase/client'
import { deviceStorage } from './platform/deviceStorage'
import { storage } from './platform/storage'
import { signUpLifter, stateWhere } from './testing'

test('who is signed out from elsewhere leaves no records to the next one, and their waiting sets stay', async () => {
  const uid = await signUpLifter()
  storage.set('recent_searches', '[{"name":"Porridge"}]')
  await deviceStorage.setItem(`sets/${uid}/1`, '{}')
  await signOut(auth) // as the client itself does when the server refuses it
  // `storage.clearAll()` runs before the sign-out is dispatched, so the records are gone once this
  // resolves.
  await stateWhere(state => !state.firebase.auth.uid)
  expect(storage.get('recent_searches')).toBeNull()
  expect(await deviceStorage.getAll(`sets/${uid}`)).toHaveLength(1)
})
