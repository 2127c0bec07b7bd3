import { expect, test, vi } from 'vitest'
import { signUpLifter } from '../testing'
import {
  db,
  disableNetwork,
  doc,
  enableNetwork,
  getDocFromServer,
  setDoc,
  waitForPendingWrites,
} from './client'

const forgotten = new Promise<void>(() => {})
const ask = vi.hoisted(() => vi.fn<() => Promise<void>>())
vi.mock('firebase/firestore', async importOriginal => ({
  ...(await importOriginal<object>()),
  waitForPendingWrites: ask,
}))

test('a tab that the client forgets to tell hears all the same that the changes have arrived', async () => {
  ask.mockReturnValueOnce(forgotten).mockResolvedValue(undefined)
  await waitForPendingWrites(db)
  expect(ask).toHaveBeenCalledTimes(2)
})

test('a network that is switched on twice loses no write', async () => {
  const exercise = doc(db, `users/${await signUpLifter()}/exercises/SQ0`)
  await setDoc(exercise, { weightIncrement: 1 })
  const write = setDoc(exercise, { weightIncrement: 2 })
  await enableNetwork(db)
  await write
  await disableNetwork(db)
  const later = setDoc(exercise, { weightIncrement: 3 })
  await Promise.all([enableNetwork(db), enableNetwork(db)])
  await later
  expect((await getDocFromServer(exercise)).data()).toEqual({ weightIncrement: 3 })
})
