/*
 * Runs the sign-up through the store and checks what reaches the database, first for the account
 * and then for the first program. A new lifter is signed up before each test and their id kept in
 * `uid`; the account test signs them out again to begin as a stranger. Profile writes may still be
 * on their way when an action resolves, so the tests poll for them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { adminDb } from '../../backend/testing/admin'
import { answerQuestionnaire } from '#/program/testing'
import { createTrainingDays } from '#/model/trainingDays'
import { auth, signOut } from '#/state/firebase/client'
import { configureServices, services } from '#/state/services'
import { setNavigationFlow, updateNutritionData, updateProgramData } from '#/state/slices/signUp'
import { Store } from '#/state/store'
import { newAddress, signUpLifter, stateWhere } from '#/state/testing'
import { createAccount } from './account/createAccount'
import { generateFirstProgram } from './summary/generateProgram'

// jsdom draws no dialogs.
HTMLDialogElement.prototype.showModal = () => {}
HTMLDialogElement.prototype.close = () => {}

const findAlert = () => document.querySelector<HTMLButtonElement>('[role=alertdialog] button')
/**
 * The stray spaces are deliberate: the profile has to end up with "Ada Strong".
 */
const ada = { firstName: ' Ada', lastName: 'Strong ', terms: true, shareData: false, marketing: true }

let uid: string
beforeEach(async () => {
  uid = await signUpLifter()
})

const { analytics } = services
afterEach(() => configureServices({ analytics }))

test('an account is created once, with its profile, whatever the other services do', async () => {
  await signOut(auth)
  // This promise never settles, so a sign-up that waited for analytics would hang here until the
  // test times out.
  configureServices({ analytics: { ...analytics, setUserId: () => new Promise(() => {}) } })
  const account = { ...ada, email: newAddress(), password: 'deadlift-day' }
  const first = Store.dispatch(createAccount(account))
  // Both calls are under way before either is awaited, so the second must not report the address
  // that the first has just taken.
  await Promise.all([first, Store.dispatch(createAccount(account))]) // pressed twice
  expect(Store.getState().notifications.description).not.toMatch('already in use')

  const { firebase } = await stateWhere(state => state.firebase.profile.name)
  await expect
    .poll(() => adminDb.get(`users/${firebase.auth.uid}`))
    .toMatchObject({ name: 'Ada Strong', marketing: true, isSignUpComplete: false })

  // Signed out, the same data is a real second attempt, and now the taken address has to be
  // reported.
  await signOut(auth)
  await Store.dispatch(createAccount(account))
  expect(Store.getState().notifications.description).toMatch('already in use')
  expect(auth.currentUser).toBeNull()
  expect(JSON.stringify(Store.getState())).not.toContain('deadlift-day')
})

test('a first program that fails is tried again, one at a time, and ends the sign-up', async () => {
  answerQuestionnaire()
  Store.dispatch(setNavigationFlow({ navigationFlow: 'Onboarding' }))
  Store.dispatch(updateNutritionData({ bodyfat: 15, protein: 2, preferredDiet: 0 }))
  const { trainingDays } = Store.getState().signUp.userProgramData
  // With these days the making fails. The answered ones are kept in `trainingDays` and put back
  // before the retry.
  Store.dispatch(updateProgramData({ trainingDays: createTrainingDays('monday') }))

  const made = Store.dispatch(generateFirstProgram())
  // Identity matters here: the second caller gets the very promise of the run in progress.
  expect(Store.dispatch(generateFirstProgram())).toBe(made)
  // Each attempt pauses for two seconds before it makes anything, longer than the one second
  // `waitFor` allows by default.
  await vi.waitFor(() => expect(findAlert()?.textContent).toBe('Try again'), 8000)
  expect(await adminDb.get(`users/${uid}`)).not.toMatchObject({ isSignUpComplete: true })
  Store.dispatch(updateProgramData({ trainingDays }))
  // `made` is still pending after the failure and resolves only once the retry has succeeded.
  findAlert()!.click()
  await made

  expect(Store.getState().signUp.navigationFlow).toBeNull()
  await expect
    .poll(() => adminDb.get(`users/${uid}`))
    .toMatchObject({
      isSignUpComplete: true,
      isPostSignUpComplete: false,
    })
  expect(await adminDb.get(`users/${uid}/program/programDetails2`)).toMatchObject({
    userNutritionData: { gramsProtein: 180, usedManualOverride: false },
  })
}, 20_000)
