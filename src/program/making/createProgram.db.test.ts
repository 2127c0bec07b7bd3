/*
 * Makes programs of a questionnaire's answers through the back end and checks both ends: what the
 * server holds, read with `adminDb`, and what the app's store shows. Before each test a new lifter
 * signs up and answers the questionnaire; a test then changes single answers and dispatches
 * `initializeUserData` or `submitSignUp`. Both wait for the server's answers, so the documents are
 * read once, without polling. Failures come from too few training days, a cut connection or a
 * missing answer.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { FlowState } from '#/state/slices/flowState'
import {
  resetNavigationFlow,
  setNavigationFlow,
  updateBioData,
  updateFlow,
  updateNutritionData,
  updateProgramData,
} from '#/state/slices/signUp'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { markActiveWorkout, readActiveWorkout } from '../day/activeWorkout'
import { initializeUserData, submitSignUp } from './createProgram'
import { createTrainingDays } from '#/model/trainingDays'
import { answerQuestionnaire } from '../testing'
import { whileConnected } from './whileConnected'

// jsdom draws no dialogs.
HTMLDialogElement.prototype.showModal = () => {}
HTMLDialogElement.prototype.close = () => {}

let home: string
beforeEach(async () => {
  home = `users/${await signUpLifter()}`
  answerQuestionnaire()
})

const read = (path: string) => adminDb.get(`${home}/${path}`)
const findAlert = () => document.querySelector<HTMLButtonElement>('[role=alertdialog] button')
/**
 * With the questionnaire's other answers as they are, the back end refuses two days and accepts
 * three.
 */
const tooFewDays = createTrainingDays('monday', 'friday')
const enoughDays = createTrainingDays('monday', 'wednesday', 'friday')

test("a new account's first program, with its answers, targets and maxes", async () => {
  Store.dispatch(updateNutritionData({ initialTdee: 2800, gramsProtein: 180 }))
  await Store.dispatch(initializeUserData())

  expect(await read('program/programDetails')).toMatchObject({
    userBioData: { birthday: new Date('1990-06-15'), dietType: 2 },
    userLiftingData: { squat: { max: 200, class: 2 } },
    userProgramData: { startDate: expect.any(Date), prepWeek: { hasPrep: expect.any(Boolean) } },
  })
  expect(await read('program/programDetails2')).toMatchObject({
    userNutritionData: { currentTdee: 2800, gramsProtein: 180 },
  })
  expect(await read('exercises/SQ0')).toMatchObject({ max: { amount: 200 } })
  // No stored number counts as 0, so the first program gets 0 + 1.
  expect(await adminDb.get(home)).toMatchObject({ currentMacrocycleNumber: 1, currentWeek: 1 })
  const { signUpProgress, firestore, userProgram } = Store.getState()
  // Four calls of `nextStep` lead from index 0 to 4, the last of the five steps.
  expect(signUpProgress.steps[signUpProgress.selectedIndex]).toBe('Program creation complete')
  expect(firestore.data.programWeeks).toHaveProperty('week1')
  expect(userProgram.hasProgram).toBe(true)
})

test('a first program that fails says so, and works the next time', async () => {
  Store.dispatch(updateProgramData({ trainingDays: tooFewDays }))
  await expect(Store.dispatch(initializeUserData())).rejects.toMatchObject({
    code: 'failed-precondition',
    message: expect.not.stringContaining('['), // no status behind the text
  })
  // The number, the answers and the clearing went through; making the program failed before the
  // third `nextStep`.
  expect(Store.getState().signUpProgress.selectedIndex).toBe(2)
  Store.dispatch(updateProgramData({ trainingDays: enoughDays }))
  await Store.dispatch(initializeUserData())
  // The failed try had stored number 1 before it called the back end, so this one takes 2.
  expect(await adminDb.get(home)).toMatchObject({ currentMacrocycleNumber: 2 })
  expect(await read('programWeeks/week1')).toBeDefined()
})

test('without connection the old program stays', async () => {
  await Store.dispatch(initializeUserData())
  const before = await read('program/programDetails')
  await disableNetwork(db)
  try {
    // Reading the profile from the server comes first and fails, before any answers are replaced
    // or the program is cleared.
    await expect(Store.dispatch(initializeUserData())).rejects.toThrow()
  } finally {
    // Later tests share this client, so the network must come back even when the expectation
    // fails.
    await enableNetwork(db)
  }
  expect(await read('programDays/week1_1')).toBeDefined()
  expect(await read('program/programDetails')).toEqual(before)
})

test('a device that goes offline ends the wait for the server', async () => {
  // This promise never settles, so the rejection can only come from the event.
  const answer = whileConnected(new Promise(() => {}))
  window.dispatchEvent(new Event('offline'))
  await expect(answer).rejects.toMatchObject({ code: 'unavailable' })
})

test('a program change that fails can be tried again, and stays a change', async () => {
  await Store.dispatch(initializeUserData())
  // Values other than a new program's 1 and 0, to tell whether a try has reset them.
  await adminDb.write([{ path: home, merge: { currentWeek: 2, currentBlock: 1 } }])
  await markActiveWorkout({ week: 2, day: 1 })
  Store.dispatch(setNavigationFlow({ navigationFlow: 'Change Program' }))
  Store.dispatch(updateProgramData({ trainingDays: tooFewDays }))

  // Not awaited here: it stays pending until the lifter answers the dialog, which the test does
  // further down.
  const submitted = Store.dispatch(submitSignUp())
  await vi.waitFor(() => expect(findAlert()?.textContent).toBe('Try again'), 5000)
  expect(Store.getState().globalUI.showLoading).toBe(false)
  expect(await read('programDays/week1_1')).toBeDefined() // they may close the app now
  expect(await adminDb.get(home)).toMatchObject({ currentWeek: 2, currentBlock: 1 })
  // The road was chosen before the first try and is kept in the submission, so the second one is
  // still a program change.
  Store.dispatch(resetNavigationFlow())
  Store.dispatch(updateProgramData({ trainingDays: enoughDays }))
  // Emptied so that the version found at the end must come from the second try.
  await adminDb.write([{ path: home, merge: { programVersion: null } }])
  findAlert()!.click()
  // The number ends at 2, not 3: a change keeps it with the waiting answers, so the failed try
  // left the profile at 1 and the next one counted from there again.
  await submitted

  // Only a change stores the version.
  expect(await adminDb.get(home)).toMatchObject({
    programVersion: 'PL1',
    currentMacrocycleNumber: 2,
    currentWeek: 1,
    currentBlock: 0,
  })
  expect(await read('programDays/week1_1')).toBeDefined()
  expect(await readActiveWorkout()).toBeNull()
  expect(Store.getState().globalUI.showLoading).toBe(false)
})

test('answers that no program can be made of leave the lifter no dead end', async () => {
  // `readAnswers` throws `IncompleteAnswers` for this. Trying again couldn't help, so the lifter
  // gets a notification in place of the dialog and the submission resolves.
  Store.dispatch(updateBioData({ trainingHistory: null }))
  await Store.dispatch(submitSignUp())
  expect(Store.getState().notifications.description).toMatch(/^Error loading program data/)
  expect(await read('program/programDetails')).toBeUndefined()
})

test('a new program replaces everything', async () => {
  await Store.dispatch(initializeUserData())
  // A day that the new program doesn't overwrite: it goes only if the old days are removed.
  await adminDb.write([{ path: `${home}/programDays/week40_1`, set: { week: 40 } }])
  await Store.dispatch(submitSignUp())
  expect(await read('programDays/week40_1')).toBeUndefined()
  expect(await read('programDays/week1_1')).toBeDefined()
  expect(await adminDb.get(home)).not.toHaveProperty('programVersion')
})

test('the legacy nutrition questionnaire changes targets and weights alone', async () => {
  await Store.dispatch(initializeUserData())
  Store.dispatch(updateFlow(FlowState.NutritionPartial))
  // The training history is changed to show that it is ignored: `storeNutrition` updates only
  // bodyweight, goal weight, goal index and height, so the stored 1 stays.
  Store.dispatch(updateBioData({ bodyweight: 92, trainingHistory: 3 }))
  Store.dispatch(updateNutritionData({ gramsProtein: 200 }))
  await Store.dispatch(submitSignUp())
  expect(await read('program/programDetails')).toMatchObject({
    userBioData: { bodyweight: 92, trainingHistory: 1 },
  })
  expect(await read('program/programDetails2')).toMatchObject({ userNutritionData: { gramsProtein: 200 } })
  // `submit` sets this to true, and the step before the restart sets it back.
  expect(Store.getState().signUp.legacyNutritionFinished).toBe(false)
})
