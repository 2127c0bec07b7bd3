import { beforeEach, expect, test, vi } from 'vitest'
import { signInLine } from '../../../backend/testing/signInLine'
import { adminDb } from '../../../backend/testing/admin'
import { startProgram } from '../testing'
import { auth } from '#/state/firebase/client'
import { secureStore } from '#/state/platform/secureStore'
import { configureServices, services } from '#/state/services'
import { Store } from '#/state/store'
import { PASSWORD } from '#/state/testing'
import { refreshAccount } from './changeAccount'
import { deleteAccount } from './deleteAccount'
import { rememberSignIn } from './rememberedSignIn'

beforeEach(() => {
  signInLine.answer = (_, forward) => forward()
})

const leave = (password = PASSWORD) => Store.dispatch(deleteAccount({ password }))

test('the support chat and the remembered sign-in end with the account, not with a wrong password', async () => {
  await startProgram()
  await rememberSignIn({ email: auth.currentUser!.email!, password: PASSWORD })
  const logout = vi.fn(async () => {})
  configureServices({ supportChat: { ...services.supportChat, logout } })
  expect(await leave('guess-work')).toHaveProperty('message')
  expect(logout).not.toHaveBeenCalled()
  expect(await secureStore.getItem('EMAIL')).toBeTruthy()

  expect(await Promise.all([leave(), leave()])).toEqual([undefined, undefined])
  expect(logout).toHaveBeenCalledOnce()
  expect(await secureStore.getItem('EMAIL')).toBeNull()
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
