/*
 * Covers both ways an address change can end: it takes effect immediately, or it waits for a
 * confirmation by mail.
 */
import { expect, test } from 'vitest'
import { signInLine } from '../../../backend/testing/signInLine'
import { mailsTo } from '../../../backend/testing/admin'
import { auth } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { newAddress, PASSWORD, signUpLifter } from '#/state/testing'
import { updateEmail } from './changeAccount'

/**
 * Reads the store, which must follow the change, and not the auth client's own record.
 */
const shown = () => Store.getState().firebase.auth.email
const change = (newEmail: string) => Store.dispatch(updateEmail({ newEmail, currentPassword: PASSWORD }))

test('the app knows a new address at once', async () => {
  await signUpLifter()
  const address = newAddress()
  expect(await change(` ${address} `)).toBeUndefined()
  expect(shown()).toBe(address)
})

test('where a new address has to be confirmed, the old one counts until then', async () => {
  await signUpLifter()
  const old = auth.currentUser!.email!
  // Only the account update is refused; the password check and the confirmation mail still go
  // through. The refusal reaches `updateEmail` as `auth/operation-not-allowed`, the one code it
  // answers with a mail.
  signInLine.answer = async (path, forward) =>
    path.includes('accounts:update')
      ? Response.json({ error: { code: 400, message: 'OPERATION_NOT_ALLOWED' } }, { status: 400 })
      : forward()

  const address = newAddress()
  expect(await change(address)).toBe('verify')
  expect(shown()).toBe(old)

  await expect.poll(() => mailsTo(address)).toHaveLength(1)
})
