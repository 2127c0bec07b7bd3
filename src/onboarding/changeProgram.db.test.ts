import { expect, test, vi } from 'vitest'
import { adminDb } from '../../backend/testing/admin'
import { createTrainingDays } from '#/model/trainingDays'
import { initializeUserData } from '#/program/making/createProgram'
import { answerQuestionnaire } from '#/program/testing'
import { setNavigationFlow, updateLiftingData, updateProgramData } from '#/state/slices/signUp'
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
  const oldWeek = await read('programWeeks/week1')

  Store.dispatch(setNavigationFlow({ navigationFlow: 'Change Program' }))
  Store.dispatch(updateProgramData({ intensity: 0 }))
  // Pressed twice, it runs once.
  await Promise.all([Store.dispatch(changeProgram()), Store.dispatch(changeProgram())])

  expect(await read('programWeeks-copy/week1')).toEqual(oldWeek)
  expect(await read('currentVolumeSnapshot/current')).toMatchObject({
    date: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    volumeData: { squat: { hypertrophy: {} }, 'Stress Index': { squat: expect.any(Number) } },
  })
  expect(await read('program/programDetails')).toMatchObject({ userProgramData: { intensity: 0 } })
  expect(await adminDb.get(home)).toMatchObject({ currentMacrocycleNumber: 2 })
  expect(Store.getState().signUp.navigationFlow).toBeNull()
})

test('a change that fails can be left for later, and then all is as it was', async () => {
  const home = `users/${await signUpLifter()}`
  const read = async () => {
    const documents = ['', '/program/programDetails', '/program/cycleStructure', '/exercises/SQ0']
    return Promise.all(documents.map(path => adminDb.get(home + path)))
  }
  answerQuestionnaire()
  await Store.dispatch(initializeUserData())
  const before = await read()
  const { squat } = Store.getState().signUp.userLiftingData

  Store.dispatch(setNavigationFlow({ navigationFlow: 'Change Program' }))
  Store.dispatch(updateLiftingData({ squat: { ...squat, max: 250 } }))
  Store.dispatch(updateProgramData({ trainingDays: createTrainingDays('monday') })) // too few
  const left = Store.dispatch(changeProgram())
  const findLater = () => document.querySelector<HTMLButtonElement>('[role=alertdialog] button:last-of-type')
  await vi.waitFor(() => expect(findLater()?.textContent).toBe('Later'), 5000)
  findLater()!.click()
  await left
  expect(await read()).toEqual(before)
  expect(Store.getState().signUp).toMatchObject({
    navigationFlow: null,
    userLiftingData: { squat: { max: squat.max } },
  })
})
