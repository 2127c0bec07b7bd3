/*
 * Walks through what holds the clearing back, one user's unsent changes after another and then a
 * second tab, until it can happen.
 */
import { expect, test } from 'vitest'
import { clearIfOrdered, expectChangesOf, noChangesOf, orderClearing } from './databaseCopy'
import { deviceStorage } from './platform/deviceStorage'

test("the database's copy is cleared once nobody's changes wait in it and no other tab uses it", async () => {
  let isFree = true
  // Like the browser's lock manager, it hands over null when the lock is taken.
  const request = (_name: string, _options: object, work: (lock: object | null) => Promise<void>) =>
    work(isFree ? {} : null)
  Object.assign(navigator, { locks: { request } }) // jsdom has none
  const isWaiting = async () => {
    await clearIfOrdered()
    return (await deviceStorage.getItem('clearDatabaseCopy')) !== null
  }
  // Must outlast each attempt that is put off, and go with the clearing.
  localStorage.setItem('firestore_mutations_1_ada', '')
  await Promise.all([expectChangesOf('ada'), expectChangesOf('bob'), orderClearing()])

  await noChangesOf('ada')
  expect(await isWaiting()).toBe(true)
  await noChangesOf('bob')
  isFree = false
  expect(await isWaiting()).toBe(true)
  expect(localStorage).toHaveLength(1)
  isFree = true
  expect(await isWaiting()).toBe(false)
  expect(localStorage).toHaveLength(0)
})
