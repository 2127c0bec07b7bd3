import { expect, test } from 'vitest'
import { signInLine } from '../../../backend/testing/signInLine'
import { mailsTo } from '../../../backend/testing/admin'
import { auth, signInWithEmailAndPassword } from '#/state/firebase/client'
import { secureStore } from '#/state/platform/secureStore'
import { Store } from '#/state/store'
import { newAddress, PASSWORD, signUpLifter } from '#/state/testing'
import { refreshAccount, updateEmail, updatePassword } from './changeAccount'
import { rememberSignIn } from './rememberedSignIn'

const remember = (email: string) => rememberSignIn({ email, password: PASSWORD })
const remembered = async () => JSON.parse((await secureStore.getItem('EMAIL')) ?? 'null')
const shown = () => Store.getState().firebase.auth.email
const change = (newEmail: string) => Store.dispatch(updateEmail({ newEmail, currentPassword: PASSWORD }))

test('the app and the remembered sign-in know a new address at once', async () => {
  await signUpLifter()
  await remember(` ${auth.currentUser!.email!.toUpperCase()}`)
  const address = newAddress()
  expect(await change(` ${address} `)).toBeUndefined()
  expect([shown(), await remembered()]).toEqual([address, address])

  await remember('somebody@example.com')
  await change(newAddress())
  expect(await remembered()).toBe('somebody@example.com')
})

test('a lifter whose new password has no answer reads that it may hold already', async () => {
  await signUpLifter()
  const address = auth.currentUser!.email!
  signInLine.answer = async (path, forward) => {
    const answer = await forward()
    if (path.includes('accounts:update')) throw new Error('The answer is lost.')
    return answer
  }
  const passwords = { currentPassword: PASSWORD, newPassword: 'another-pass-word' }
  expect(await Store.dispatch(updatePassword(passwords))).toHaveProperty(
    'message',
    expect.stringContaining('the new one holds already'),
  )
  signInLine.answer = (_, forward) => forward()
  await signInWithEmailAndPassword(auth, address, passwords.newPassword)
})

test('where a new address has to be confirmed, the old one counts until then', async () => {
  await signUpLifter()
  const old = auth.currentUser!.email!
  await remember(old)
  signInLine.answer = async (path, forward) =>
    path.includes('accounts:update')
      ? Response.json({ error: { code: 400, message: 'OPERATION_NOT_ALLOWED' } }, { status: 400 })
      : forward()

  const address = newAddress()
  expect(await change(address)).toBe('verify')
  await Store.dispatch(refreshAccount())
  expect([shown(), await remembered()]).toEqual([old, old])

  await expect.poll(() => mailsTo(address)).toHaveLength(1)
  await fetch((await mailsTo(address))[0]!.link)
  signInLine.answer = (_, forward) => forward()
  // Their password is right, though this device knows only the old address.
  const passwords = { currentPassword: PASSWORD, newPassword: 'another-pass-word' }
  expect(await Store.dispatch(updatePassword(passwords))).toBeUndefined()
  await Store.dispatch(refreshAccount())
  expect([shown(), await remembered()]).toEqual([address, address])
  expect(Store.getState().notifications.description).toBe('Your email has been updated')
})
