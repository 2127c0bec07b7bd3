/*
 * Takes accounts through their whole life against a test backend: made, signed in to, changed,
 * signed out of and deleted. The actions answer failures with a record instead of rejecting, so
 * the tests compare return values and catch nothing. Success looks different by action: an id,
 * true or undefined. Mail and database are read through the admin helpers, apart from what the app
 * itself believes.
 */
import { expect, test } from 'vitest'
import { adminDb, mailsTo } from '../../../backend/testing/admin'
import { markActiveWorkout, readActiveWorkout } from '../day/activeWorkout'
import { startProgram } from '../testing'
import { createError } from '#/state/errors'
import { auth, signOut } from '#/state/firebase/client'
import { storage } from '#/state/platform/storage'
import { getProfile } from '#/state/profile'
import { startSession } from '#/state/startSession'
import { Store } from '#/state/store'
import { newAddress, PASSWORD, signUpLifter, stateWhere } from '#/state/testing'
import { createUser, login, sendPasswordResetEmail, updateUserAccountData } from './accounts'
import { updateEmail, updatePassword } from './changeAccount'
import { deleteAccount } from './deleteAccount'
import { describeFailure } from './failures'
import { handleLogout } from './signOut'

const NEW_PASSWORD = 'front-squat'

test('an account is made with its profile, and its mail is sent', async () => {
  startSession()
  const email = newAddress()
  // The spaces have to be trimmed away, as the mail is looked up under the bare address.
  const uid = await Store.dispatch(createUser({ email: ` ${email} `, password: PASSWORD }))
  expect(uid).toBe(auth.currentUser?.uid)
  // Polled because `createUser` returns without waiting for its mail.
  await expect.poll(() => mailsTo(email)).toMatchObject([{ kind: 'VERIFY_EMAIL' }])

  const consents = { terms: true, shareData: false, marketing: true }
  // The cast is needed because `createUser` may also return a failure; the check above has ruled
  // that out.
  const data = { uid: uid as string, firstName: 'Ada', lastName: 'Strong', ...consents }
  expect(await Store.dispatch(updateUserAccountData(data))).toBe(true)
  expect(await getProfile()).toMatchObject({
    name: 'Ada Strong',
    role: 'user',
    isSignUpComplete: false,
    isPostSignUpComplete: false,
    ...consents,
  })
  expect(await Store.dispatch(createUser({ email, password: PASSWORD }))).toEqual(
    createError('Email address is already in use\nPlease go back and log in to your account'),
  )
})

test('who signs in is known by address and password only', async () => {
  const uid = await signUpLifter()
  const email = auth.currentUser!.email!
  await signOut(auth)
  // One record for both failures: a wrong password and an unknown address must read the same, so
  // the login form doesn't tell which addresses have accounts.
  const wrong = createError('Invalid email or password')
  expect(await Store.dispatch(login({ email, password: 'not-this-one' }))).toEqual(wrong)
  expect(await Store.dispatch(login({ email: newAddress(), password: PASSWORD }))).toEqual(wrong)
  expect(await Store.dispatch(login({ email: ` ${email}  `, password: PASSWORD }))).toBe(uid)
})

test('a forgotten password is replaced by mail, and an unknown address is told', async () => {
  await signUpLifter()
  const email = auth.currentUser!.email!
  expect(await Store.dispatch(sendPasswordResetEmail({ email }))).toBeUndefined()
  await expect.poll(() => mailsTo(email)).toMatchObject([{ kind: 'PASSWORD_RESET' }])
  expect(await Store.dispatch(sendPasswordResetEmail({ email: newAddress() }))).toEqual(
    createError('Account not found'),
  )
})

test('address and password change only with the current password', async () => {
  await signUpLifter()
  const newEmail = newAddress()
  const wrong = createError('Your current password is incorrect, please try again')
  expect(
    await Store.dispatch(updatePassword({ currentPassword: 'guess-work', newPassword: NEW_PASSWORD })),
  ).toEqual(wrong)
  expect(await Store.dispatch(updateEmail({ currentPassword: 'guess-work', newEmail }))).toEqual(wrong)

  const changed = { currentPassword: PASSWORD, newPassword: NEW_PASSWORD }
  // The order counts. Once the password has changed, the address change must be given the new one,
  // and the login at the end proves that both took effect.
  expect(await Store.dispatch(updatePassword(changed))).toBeUndefined()
  expect(await Store.dispatch(updateEmail({ currentPassword: NEW_PASSWORD, newEmail }))).toBeUndefined()
  expect(await Store.dispatch(login({ email: newEmail, password: NEW_PASSWORD }))).toBe(auth.currentUser!.uid)
})

// The last column is the number of program days left in the database: signing out clears only the
// device and leaves all 4, deleting leaves 0.
test.each([
  ['signing out', () => handleLogout(), 4],
  ['deleting the account', () => deleteAccount({ password: PASSWORD }), 0],
])('%s leaves nothing of the user on the device', async (_, leave, daysInDatabase) => {
  const home = await startProgram()
  // This entry and the active workout lie outside the store, so emptying the store alone would
  // leave them behind.
  storage.set('reviews', '{}')
  await markActiveWorkout({ week: 1, day: 1 })

  // A refused deletion must not have cleared anything yet, so the loaded day is still there
  // afterwards.
  expect(await Store.dispatch(deleteAccount({ password: 'guess-work' }))).toHaveProperty('message')
  expect(Store.getState().firestore.data.dayInfo).toBeTruthy()

  await Store.dispatch(leave())
  // The session's end reaches the store on its own time, so the checks wait until no user id is
  // left.
  const { firebase, firestore, userProgram } = await stateWhere(state => !state.firebase.auth.uid)
  expect(firebase.profile).toEqual({ isLoaded: false })
  // Both parts of the state are searched as one text, which finds the string however deeply it is
  // nested.
  expect(JSON.stringify([firestore.data, userProgram])).not.toContain('SQ0')
  expect(storage.get('reviews')).toBeNull()
  expect(await readActiveWorkout()).toBeNull()

  expect(await adminDb.list(`${home}/programDays`)).toHaveLength(daysInDatabase)
  // Nobody is signed in by now, whichever way the user left, and the action still answers with a
  // readable failure.
  expect(await Store.dispatch(deleteAccount({ password: PASSWORD }))).toEqual(
    createError('Account not found'),
  )
})

// Three shapes of failure: a code in its own field, a code within the message, and a bracketed
// code before readable words, of which only the words remain.
test.each([
  [{ code: 'auth/network-request-failed' }, 'Unable to log in. Please check your connection and try again.'],
  [{ message: 'Firebase: Error (auth/internal-error).' }, 'Something went wrong. Please try again.'],
  [{ message: '[auth/quota] Too many people.' }, 'Too many people.'],
])('no failure shows a code: %j', (error, message) => {
  expect(describeFailure(error, 'login')).toEqual({ message })
})
