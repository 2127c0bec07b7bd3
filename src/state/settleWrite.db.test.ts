/*
 * Exercises `settleWrite` against the two moments at which a write can fail: before the device
 * holds it, and after.
 */
import { expect, test, vi } from 'vitest'
import { db, disableNetwork, doc, enableNetwork, setDoc } from './firebase/client'
import { settleWrite } from './settleWrite'
import { signUpLifter } from './testing'

test('a write that the device can’t take fails; one that the server refuses later is reported', async () => {
  const own = doc(db, 'users', await signUpLifter())
  const refused = vi.fn()
  await expect(settleWrite(Promise.reject(new Error('full')), own, refused)).rejects.toThrow('full')
  expect(refused).not.toHaveBeenCalled()

  const foreign = doc(db, 'users/somebody')
  // Offline, the server can't answer, so `settleWrite` has to resolve through the cache read.
  await disableNetwork(db)
  await settleWrite(setDoc(foreign, { name: 'Ada' }), foreign, refused)
  await enableNetwork(db)
  // The refusal arrives some time after the reconnect, so it's polled for.
  await vi.waitFor(() => expect(refused).toHaveBeenCalledOnce())
})
