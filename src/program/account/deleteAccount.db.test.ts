import { beforeEach, expect, test, vi } from 'vitest'
import { signInLine } from '../../../backend/testing/signInLine'
import { adminDb } from '../../../backend/testing/admin'
import { startProgram } from '../testing'
import { auth, deleteUser } from '#/state/firebase/client'
import { secureStore } from '#/state/platform/secureStore'
import { configureServices, services } from '#/state/services'
import { Store } from '#/state/store'
import { PASSWORD } from '#/state/testing'
import { deleteAccount, finishDeletion } from './deleteAccount'
import { noteLeaving } from './leaving'
import { rememberSignIn } from './rememberedSignIn'

beforeEach(() => {
  signInLine.answer = (_, forward) => forward()
})

const leave = (password = PASSWORD) => Store.dispatch(deleteAccount({ password }))

/** The request for the deletion, or only its answer, gets lost. */
function lose(lost: 'request' | 'answer') {
  signInLine.answer = async (path, forward) => {
    if (!path.includes('accounts:delete')) return forward()
    if (lost === 'answer') await forward()
    throw new Error(`The ${lost} is lost.`)
  }
}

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

test('a deletion whose answer is lost has happened, and one that was never heard has not', async () => {
  const home = await startProgram()
  lose('request')
  expect(await leave()).toHaveProperty('message', expect.stringContaining('Network request failed'))
  expect(auth.currentUser).toBeTruthy()
  expect(await adminDb.get(home)).toBeDefined()

  lose('answer')
  expect(await leave()).toBeUndefined()
  expect(auth.currentUser).toBeNull()
  expect(await adminDb.get(home)).toBeUndefined()
})

test('who closed the app before they knew of their deletion is forgotten at the next start, if it has happened', async () => {
  await startProgram()
  const { uid, email } = auth.currentUser!
  await rememberSignIn({ email: email!, password: PASSWORD })
  await noteLeaving({ uid, email: email! })
  await Store.dispatch(finishDeletion())
  expect(await secureStore.getItem('EMAIL')).toBeTruthy()

  await noteLeaving({ uid, email: email! })
  await deleteUser(auth.currentUser!)
  await Store.dispatch(finishDeletion())
  expect(await secureStore.getItem('EMAIL')).toBeNull()
})
