import { beforeEach, expect, test, vi } from 'vitest'
import { signInLine } from '../../../backend/testing/signInLine'
import { adminDb } from '../../../backend/testing/admin'
import { startProgram } from '../testing'
import { auth } from '#/state/firebase/client'
import { configureServices, services } from '#/state/services'
import { Store } from '#/state/store'
import { PASSWORD } from '#/state/testing'
import { refreshAccount } from './changeAccount'
import { deleteAccount } from './deleteAccount'

beforeEach(() => {
  signInLine.answer = (_, forward) => forward()
})

const leave = (password = PASSWORD) => Store.dispatch(deleteAccount({ password }))

test('the support chat ends with the account, not with a wrong password', async () => {
  await startProgram()
  const logout = vi.fn(async () => {})
  configureServices({ supportChat: { ...services.supportChat, logout } })
  expect(await leave('guess-work')).toHaveProperty('message')
  expect(logout).not.toHaveBeenCalled()

  expect(await Promise.all([leave(), leave()])).toEqual([undefined, undefined])
  expect(logout).toHaveBeenCalledOnce()
})

test('whose deletion has no answer learns of it as soon as they come back to the app', async () => {
  const home = await startProgram()
  signInLine.answer = async (path, forward) => {
    const answer = await forward()
    if (path.includes('accounts:delete')) throw new Error('The answer is lost.')
    return answer
  }
  expect(await leave()).toHaveProperty('message', expect.stringContaining('Network request failed'))
  expect(await adminDb.get(home)).toBeUndefined()
  expect(await Store.dispatch(refreshAccount())).toBe('ended')
  expect(auth.currentUser).toBeNull()
})
