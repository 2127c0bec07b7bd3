/*
 * Drives the sign-in service through the real Firebase client, and with plain `fetch` where a mail
 * page or an older phone call is meant. Tests sign up with fresh addresses, so they don't get in
 * each other's way. Codes are taken from the newest mail, as a user would do it. The two tests
 * that move the clock or watch the log start a back end of their own.
 */
import {
  applyActionCode,
  confirmPasswordReset,
  createUserWithEmailAndPassword,
  deleteUser,
  EmailAuthProvider,
  reauthenticateWithCredential,
  reload,
  sendEmailVerification,
  sendPasswordResetEmail,
  signInWithEmailAndPassword,
  updateEmail,
  updatePassword,
  verifyBeforeUpdateEmail,
  verifyPasswordResetCode,
  type User,
} from 'firebase/auth'
import { doc, onSnapshot, setDoc } from 'firebase/firestore'
import { expect, onTestFinished, test, vi } from 'vitest'
import { DEFAULT_KEY } from '../defaultProject'
import { mailsTo } from '../testing/admin'
import { newAddress, openClient, PASSWORD, signUpClient } from '../testing/client'
import { startTestBackend } from '../testing/startTestBackend'

const addressOf = (user: User) => user.email ?? ''
/**
 * `toMatchObject` compares just this field, so the rest of the client's error doesn't matter.
 */
const fault = (code: string) => ({ code: `auth/${code}` })

/**
 * Throws when there is no mail, so a test fails with the address instead of a puzzling undefined
 * further on.
 */
async function newestMail(address: string) {
  const mail = (await mailsTo(address)).at(-1)
  if (!mail) throw new Error(`No mail to ${address}`)
  return mail
}

test('accounts are refused for the reasons that the real service gives', async () => {
  const { auth } = openClient()
  const address = newAddress()
  const create = (email: string, password: string) => createUserWithEmailAndPassword(auth, email, password)
  // Both sign-ups run at once, one of them in capitals. One can only fail if case is ignored and
  // the address is checked again after hashing. Which one wins is open, hence the sorting.
  const both = await Promise.allSettled([create(address, PASSWORD), create(address.toUpperCase(), PASSWORD)])
  expect(both.map(({ status }) => status).sort()).toEqual(['fulfilled', 'rejected'])
  await expect(create(address, PASSWORD)).rejects.toMatchObject(fault('email-already-in-use'))
  await expect(create('no address', PASSWORD)).rejects.toMatchObject(fault('invalid-email'))
  // Five characters, one below the minimum of `accounts.ts`.
  await expect(create(newAddress(), 'short')).rejects.toMatchObject(fault('weak-password'))

  const signIn = (email: string, password: string) => signInWithEmailAndPassword(auth, email, password)
  // A wrong password and an unknown address must give the same fault.
  await expect(signIn(address, 'another one')).rejects.toMatchObject(fault('invalid-credential'))
  await expect(signIn(newAddress(), PASSWORD)).rejects.toMatchObject(fault('invalid-credential'))
  await expect(signIn(address, PASSWORD)).resolves.toMatchObject({ user: { email: address } })
  await expect(sendPasswordResetEmail(auth, newAddress())).rejects.toMatchObject(fault('user-not-found'))
})

test('a new password ends the sessions of other devices, not this one', async () => {
  const { auth, user, db, home } = await signUpClient()
  const other = openClient()
  await signInWithEmailAndPassword(other.auth, addressOf(user), PASSWORD)
  const shown: unknown[] = []
  // `onSnapshot` returns the function that ends listening, so it can be handed over as the
  // cleanup.
  onTestFinished(onSnapshot(doc(db, home), document => shown.push(document.get('n'))))
  // Gives the other device an open listener too, so the password change meets a live connection
  // there. Its error is expected and ignored.
  onTestFinished(onSnapshot(doc(other.db, home), { error: () => {} }))
  const credential = EmailAuthProvider.credential(addressOf(user), 'not my password')
  await expect(reauthenticateWithCredential(user, credential)).rejects.toMatchObject(
    fault('invalid-credential'),
  )
  await reauthenticateWithCredential(user, EmailAuthProvider.credential(addressOf(user), PASSWORD))

  // Raises the session from 1 to 2. This client gets tokens for 2 with the answer, while the other
  // one still holds tokens for 1.
  await updatePassword(user, 'new password')
  // The other client only finds out when it next uses its tokens, so this has to be polled.
  await expect.poll(() => other.auth.currentUser).toBeNull()
  // The password change dismissed this user's database connections. The write and the snapshot
  // show that this client came back with its new token.
  await setDoc(doc(db, home), { n: 1 })
  await expect.poll(() => shown.at(-1)).toBe(1)
  expect(auth.currentUser?.uid).toBe(user.uid)
  await signInWithEmailAndPassword(other.auth, addressOf(user), 'new password')
})

test('an address changes at once, or when its new owner has answered the mail', async () => {
  const { auth, user } = await signUpClient()
  const { user: stranger } = await signUpClient()
  await expect(updateEmail(user, addressOf(stranger))).rejects.toMatchObject(fault('email-already-in-use'))
  const second = newAddress()
  await updateEmail(user, second)
  expect(user).toMatchObject({ email: second, emailVerified: false })

  const third = newAddress()
  await verifyBeforeUpdateEmail(user, third)
  // Fetches the account anew: asking for the change must not alter the address before the mail is
  // answered.
  await reload(user)
  expect(user.email).toBe(second)
  // The mail went to the new address, not to the account's current one, which is why it is looked
  // up under `third`.
  await applyActionCode(auth, (await newestMail(third)).code)
  await reload(user)
  expect(user).toMatchObject({ email: third, emailVerified: true })
})

test('the links in mails open pages that verify the address and set a new password', async () => {
  const { auth, user } = await signUpClient()
  await sendEmailVerification(user)
  const verification = await newestMail(addressOf(user))
  const open = async (link: string, init?: RequestInit) => (await fetch(link, init)).text()
  expect(await open(verification.link)).toContain('Email verified')
  await reload(user)
  expect(user.emailVerified).toBe(true)
  // The first visit spent the code, so the same link now leads to the problem page.
  expect(await open(verification.link)).toContain('has been used already')

  await sendPasswordResetEmail(auth, addressOf(user))
  const { link } = await newestMail(addressOf(user))
  // The link keeps the code in its query, and `URLSearchParams` makes `fetch` send the body like a
  // browser's form.
  const submit = (password: string) => open(link, { method: 'POST', body: new URLSearchParams({ password }) })
  expect(await open(link)).toContain('type="password"')
  // Seven characters are enough for `accounts.ts`, which wants 6, but not for the page, which
  // wants 8. The refusal leaves the code unspent, so the next line can use the same link.
  expect(await submit('1234567')).toContain('at least 8 characters')
  expect(await submit('from the page')).toContain('Password changed')
  expect(await submit('once more')).toContain('has been used already')
  await signInWithEmailAndPassword(auth, addressOf(user), 'from the page')

  // Two mails for the same session. Using the newer one must end the older one as well.
  await sendPasswordResetEmail(auth, addressOf(user))
  const { code: older } = await newestMail(addressOf(user))
  await sendPasswordResetEmail(auth, addressOf(user))
  const { code } = await newestMail(addressOf(user))
  // Asks without a new password, which leaves the code usable for the next line.
  expect(await verifyPasswordResetCode(auth, code)).toBe(user.email)
  await confirmPasswordReset(auth, code, 'from the app')
  // They fail for different reasons: `code` was spent. `older` is still stored, but with session
  // 2, to which the page's reset had raised it, while the account is now at 3.
  for (const spent of [code, older])
    await expect(confirmPasswordReset(auth, spent, 'again')).rejects.toMatchObject(
      fault('invalid-action-code'),
    )
  await signInWithEmailAndPassword(auth, addressOf(user), 'from the app')
})

test('sessions are renewed by themselves, but grow too old for changes of password; mails grow old too', async () => {
  // The back end's clock reads this at each call, so raising it moves time forward without fake
  // timers.
  let hours = 0
  const backend = await startTestBackend({ now: () => Date.now() + hours * 3600 * 1000 })
  const { auth, db, user, home } = await signUpClient({ ports: backend.ports })
  await sendPasswordResetEmail(auth, addressOf(user))

  // Beyond both limits: the 24 hours of a mail and the five minutes of a recent sign-in.
  hours = 30
  // Works because the client renews its token by itself. The renewed one keeps the old
  // `auth_time`, and so the two calls below are refused.
  await setDoc(doc(db, home), { n: 1 })
  await expect(updatePassword(user, 'new password')).rejects.toMatchObject(fault('requires-recent-login'))
  await expect(deleteUser(user)).rejects.toMatchObject(fault('requires-recent-login'))
  // This mail was sent at hour 0 and ran out at hour 24.
  const code = backend.mails.at(-1)?.code ?? ''
  await expect(confirmPasswordReset(auth, code, 'new one')).rejects.toMatchObject(
    fault('expired-action-code'),
  )
})

test('phones sign in by the older calls, to the same accounts as browsers', async () => {
  const log = vi.fn()
  const backend = await startTestBackend({ log })
  const { auth, user } = await signUpClient({ ports: backend.ports })
  const call = async (path: string, body: object) => {
    // The service's host name is part of the path here. `run` ignores what stands before
    // `/v3/relyingparty/` or `/v1/`.
    const url = `http://127.0.0.1:${backend.ports.auth}/${path}?key=${DEFAULT_KEY}`
    return (await fetch(url, { method: 'POST', body: JSON.stringify(body) })).json()
  }
  const callOlder = (name: string, body: object) =>
    call(`www.googleapis.com/identitytoolkit/v3/relyingparty/${name}`, body)
  const login = { email: user.email, password: PASSWORD }

  const { refreshToken, localId } = await callOlder('verifyPassword', login)
  expect(localId).toBe(user.uid)
  // A JSON body with `refreshToken`, where browsers send a form with `refresh_token`.
  const renewal = { grantType: 'refresh_token', refreshToken }
  // `access_token` and `id_token` hold the same value in this answer, so it can serve as the ID
  // token below.
  const { access_token: idToken } = await call('securetoken.googleapis.com/v1/token', renewal)
  expect(await callOlder('getAccountInfo', { idToken })).toMatchObject({ users: [{ email: user.email }] })
  const email = newAddress()
  // Needs a recent sign-in. The renewed token has the time of `verifyPassword`, moments ago, so it
  // passes.
  const changed = await callOlder('setAccountInfo', { idToken, email })
  expect(changed).toMatchObject({ email })
  await callOlder('getOobConfirmationCode', { requestType: 'PASSWORD_RESET', email })
  const { code: oobCode } = backend.mails.at(-1)!
  await callOlder('resetPassword', { oobCode, newPassword: 'from the phone' })
  // The browser's client gets in with the address and password set by phone calls, so both reach
  // the same account.
  await signInWithEmailAndPassword(auth, email, 'from the phone')

  const other = { email: newAddress(), password: PASSWORD }
  const created = await callOlder('signupNewUser', other)
  await callOlder('deleteAccount', { idToken: created.idToken })
  // A deleted account gets the same answer as a wrong password.
  expect(await callOlder('verifyPassword', other)).toMatchObject({
    error: { message: 'INVALID_LOGIN_CREDENTIALS' },
  })

  // Mails are printed through the same `log`, so the earlier lines have to go before the
  // comparison.
  log.mockClear()
  await callOlder('sendVerificationCode', login)
  // The pattern ends right after the call's name: the query with the key and the body with the
  // password must not be logged.
  expect(log.mock.calls.flat()).toEqual([
    expect.stringMatching(/^Unknown sign-in call: \S+sendVerificationCode$/),
  ])
})
