/*
 * Checks when deleting an account also ends the support chat, using a spy in place of the chat's
 * logout.
 */
import { expect, test, vi } from 'vitest'
import { startProgram } from '../testing'
import { configureServices, services } from '#/state/services'
import { Store } from '#/state/store'
import { PASSWORD } from '#/state/testing'
import { deleteAccount } from './deleteAccount'

const leave = (password = PASSWORD) => Store.dispatch(deleteAccount({ password }))

test('the support chat ends with the account, not with a wrong password', async () => {
  await startProgram()
  const logout = vi.fn(async () => {})
  configureServices({ supportChat: { ...services.supportChat, logout } })
  expect(await leave('guess-work')).toHaveProperty('message')
  expect(logout).not.toHaveBeenCalled()

  // Two deletions at once, as from a double press: both must resolve without a failure, yet the
  // chat ends a single time.
  expect(await Promise.all([leave(), leave()])).toEqual([undefined, undefined])
  expect(logout).toHaveBeenCalledOnce()
})
