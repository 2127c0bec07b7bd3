/*
 * Runs changeProgram against a database and reads the outcome back with adminDb. Each test signs
 * up a lifter, makes a first program from answerQuestionnaire's answers, puts a flow and other
 * answers into the Store, and only then asks for the change. The tests share the one Store, while
 * the documents compared lie under the path of the lifter who was just signed up.
 */
import { expect, test, vi } from 'vitest'
import { adminDb } from '../../backend/testing/admin'
import { createTrainingDays } from '#/model/trainingDays'
import { initializeUserData } from '#/program/making/createProgram'
import { answerQuestionnaire } from '#/program/testing'
import {
  keepAnswer,
  setNavigationFlow,
  updateLiftingData,
  updateNutritionData,
  updateProgramData,
  type NavigationFlow,
} from '#/state/slices/signUp'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { changeProgram } from './changeProgram'

// jsdom draws no dialogs.
HTMLDialogElement.prototype.showModal = () => {}
HTMLDialogElement.prototype.close = () => {}

test('a changed program replaces the old one, of which a copy and its stress stay', async () => {
  const home = `users/${await signUpLifter()}`
  const read = (path: string) => adminDb.get(`${home}/${path}`)
  answerQuestionnaire()
  await Store.dispatch(initializeUserData())
  // Read before the change, because the copy is compared with it afterwards.
  const oldWeek = await read('programWeeks/week1')

  Store.dispatch(setNavigationFlow({ navigationFlow: 'Change Program' }))
  Store.dispatch(updateProgramData({ intensity: 0 }))
  // Gives the Store a kept answer, so that the empty keptAnswers at the end show that a successful
  // change clears them.
  Store.dispatch(keepAnswer({ screen: 'FocusScreen', answer: { selectedIndex: 1 } }))
  // Pressed twice, it runs once.
  await Promise.all([Store.dispatch(changeProgram()), Store.dispatch(changeProgram())])

  expect(await read('programWeeks-copy/week1')).toEqual(oldWeek)
  expect(await read('currentVolumeSnapshot/current')).toMatchObject({
    date: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    volumeData: { squat: { hypertrophy: {} }, 'Stress Index': { squat: expect.any(Number) } },
  })
  expect(await read('program/programDetails')).toMatchObject({ userProgramData: { intensity: 0 } })
  // Still 2 after two dispatches: the second joined the run of the first.
  expect(await adminDb.get(home)).toMatchObject({ currentMacrocycleNumber: 2 })
  const { navigationFlow, keptAnswers } = Store.getState().signUp
  expect({ navigationFlow, keptAnswers }).toEqual({ navigationFlow: null, keptAnswers: {} })
})

/**
 * Call this while changeProgram is pending and not yet awaited, since the run ends only after the
 * choice. Without a dialog findLater gives null, the expectation fails and waitFor tries again,
 * for up to 9 seconds.
 */
async function leaveForLater() {
  const findLater = () => document.querySelector<HTMLButtonElement>('[role=alertdialog] button:last-of-type')
  await vi.waitFor(() => expect(findLater()?.textContent).toBe('Later'), 9000)
  findLater()!.click()
}

/** With a first program, and other answers for the next one. Returns how to read all that a new program changes. */
async function answerAnew(navigationFlow: NavigationFlow) {
  const home = `users/${await signUpLifter()}`
  const paths = [
    'program/programDetails',
    'program/programDetails2',
    'program/cycleStructure',
    'exercises/SQ0',
  ]
  answerQuestionnaire()
  await Store.dispatch(initializeUserData())
  Store.dispatch(setNavigationFlow({ navigationFlow }))
  // The spread hands over squat's other fields unchanged; only max goes from 200 to 250.
  const { squat } = Store.getState().signUp.userLiftingData
  Store.dispatch(updateLiftingData({ squat: { ...squat, max: 250 } }))
  Store.dispatch(updateNutritionData({ initialTdee: 2800, gramsProtein: 180 }))
  // The results keep this order, the lifter's own document first and then the paths, and the last
  // test matches them by position.
  return () => Promise.all([home, ...paths.map(path => `${home}/${path}`)].map(path => adminDb.get(path)))
}

const flows = ['Change Program', 'Fresh Start'] as const

test.each(flows)(
  'a new program that fails can be left for later, and then all is as it was: %s',
  async flow => {
    const read = await answerAnew(flow)
    const before = await read()
    Store.dispatch(updateProgramData({ trainingDays: createTrainingDays('monday') })) // too few
    const left = Store.dispatch(changeProgram())
    await leaveForLater()
    await left
    expect(await read()).toEqual(before)
    // The max is 200 again, not 250: after a failure replaceProgram rehydrates the answers.
    expect(Store.getState().signUp).toMatchObject({
      navigationFlow: null,
      userLiftingData: { squat: { max: 200 } },
    })
  },
)

test.each(flows)('a new program whose answer is lost has all that belongs to it: %s', async flow => {
  const read = await answerAnew(flow)
  const { fetch } = globalThis
  // The request still reaches the server and is answered before the error is thrown, so the work
  // is done there and only the news of it is lost.
  vi.stubGlobal('fetch', async (...request: Parameters<typeof fetch>) => {
    const response = await fetch(...request)
    if (/regenerate|createNew/.test(String(request[0]))) throw new TypeError('Failed to fetch')
    return response
  })
  const left = Store.dispatch(changeProgram())
  await leaveForLater()
  vi.unstubAllGlobals()
  await left
  // The empty object asks only that cycleStructure exists, whatever it holds.
  expect(await read()).toMatchObject([
    { currentMacrocycleNumber: 2, currentWeek: 1 },
    { userLiftingData: { squat: { max: 250 } } },
    { userNutritionData: { gramsProtein: 180 } },
    {},
    { max: { amount: 250 } },
  ])
})
