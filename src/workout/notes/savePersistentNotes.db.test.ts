/*
 * Saves notes for a freshly signed-up lifter and reads the profile back from the database.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { savePersistentNotes } from './savePersistentNotes'

test('persistent notes are stored with the time of the save, beside what else the profile holds', async () => {
  const home = `users/${await signUpLifter()}`
  // A field written beforehand shows whether the save merges into the profile or replaces it. A
  // replacing write would drop the name.
  await adminDb.write([{ path: home, merge: { name: 'Ada' } }])
  expect(await Store.dispatch(savePersistentNotes('Belt on'))).toBe(true)
  await expect
    .poll(() => adminDb.get(home))
    .toMatchObject({ name: 'Ada', persistentNotes: { text: 'Belt on', timestamp: expect.any(Date) as Date } })
})
