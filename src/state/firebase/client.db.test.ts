import { expect, test, vi } from 'vitest'
import { db, waitForPendingWrites } from './client'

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
