/*
 * Checks that switching on a network that is already on, with a write under way, leaves the client
 * working.
 */
import { expect, test } from 'vitest'
import { signUpLifter } from '../testing'
import { db, disableNetwork, doc, enableNetwork, getDocFromServer, setDoc } from './client'

test('a network that is switched on twice loses no write', async () => {
  const exercise = doc(db, `users/${await signUpLifter()}/exercises/SQ0`)
  await setDoc(exercise, { weightIncrement: 1 })
  const write = setDoc(exercise, { weightIncrement: 2 })
  await enableNetwork(db)
  await write
  await disableNetwork(db)
  // Not awaited: without network the promise stays open until the server has the write.
  const later = setDoc(exercise, { weightIncrement: 3 })
  // The first call clears the flag before it awaits, so the second returns at once.
  await Promise.all([enableNetwork(db), enableNetwork(db)])
  await later
  expect((await getDocFromServer(exercise)).data()).toEqual({ weightIncrement: 3 })
})
