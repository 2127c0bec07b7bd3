/*
 * Runs the operations that change an existing program against a test database, for a new lifter
 * who already has a program before each test. A test usually writes a stored state with adminDb,
 * dispatches an operation on the shared Store, and then compares the stored documents with what
 * the store holds. The store learns of adminDb's writes through listeners, so tests that depend on
 * its copy wait with stateWhere before they go on. Failures of the operations come back as false
 * with a notification, and the tests check that nothing of the old program was lost.
 */
import { beforeEach, expect, test } from 'vitest'
import { DAY } from '#/model/dates'
import { adminDb } from '../../../backend/testing/admin'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import {
  resetData,
  keepAnswer,
  startNutritionData,
  updateBioData,
  updateHistoricalData,
  updateNutritionData,
} from '#/state/slices/signUp'
import { mirror, Store } from '#/state/store'
import { signUpLifter, stateWhere } from '#/state/testing'
import { initializeUserData } from './createProgram'
import type { ProgramDetails } from '#/model/detailsTypes'
import { convertKgToLbs } from '#/model/units'
import { selectPresentLifts } from '../exercises/competitionMaxes'
import { updateUserMax } from '../exercises/maxes'
import { selectProgramData } from '../documents/programDocuments'
import { beginProgramChange } from './beginProgramChange'
import { assignMicrocycleToBlock, updateNextZandrelEngine } from './detailsWriters'
import {
  regenerateProgram,
  rehydrateSignUpState,
  submitModifiedData,
  updateIntensity,
  updateMeetDate,
} from './programChanges'
import { answerQuestionnaire, arrival } from '../testing'

let home: string
// The order counts: the answers go into the questionnaire of the lifter who has just signed up,
// and initializeUserData makes the first program out of them.
beforeEach(async () => {
  home = `users/${await signUpLifter()}`
  answerQuestionnaire()
  await Store.dispatch(initializeUserData())
})

const read = (path: string) => adminDb.get(`${home}/${path}`)
/**
 * The cast checks nothing. If the document is missing this gives undefined, and the test fails
 * where it reads a field.
 */
const readDetails = async () => (await read('program/programDetails')) as unknown as ProgramDetails
const notice = () => Store.getState().notifications

test('another intensity makes the program anew', async () => {
  // The new program has no week 40, so this day can only disappear if the old days are deleted and
  // not just overwritten.
  await adminDb.write([{ path: `${home}/programDays/week40_1`, set: { week: 40 } }])
  Store.dispatch({ type: 'MODIFY_WEAKNESSES', newWeaknesses: { squat: 2 } })
  expect(await Store.dispatch(updateIntensity(0))).toBe(true)
  expect(Store.getState().endOfWeekSheet.newWeaknesses).toEqual({}) // a check-in that was left
  expect((await readDetails()).userProgramData).toMatchObject({ intensity: 0, programIndex: 0 })
  expect(await read('programDays/week40_1')).toBeUndefined()
  expect(await read('programDays/week1_1')).toBeDefined()
  expect(Store.getState().userProgram).toMatchObject({ hasProgram: true })
})

test('a program that can’t be made says so, and the old one stays', async () => {
  // The settings are asked of the server first, so without connection the operation ends before it
  // has stored anything.
  await disableNetwork(db)
  expect(await Store.dispatch(updateIntensity(1))).toBe(false)
  await enableNetwork(db)
  expect(await read('programDays/week1_1')).toBeDefined()

  // The connection is back, so from here the failures come from the stored settings themselves.
  await adminDb.write([
    {
      path: `${home}/program/programDetails`,
      merge: { userProgramData: { trainingDays: { monday: false, tuesday: false } } },
    },
  ])
  const details = await readDetails()
  // Creating these operations runs nothing yet. They run one after the other when the loop
  // dispatches them, each with the words its own notification must contain.
  for (const [change, what] of [
    [updateIntensity(1), 'update intensity'],
    [updateMeetDate({ newMeetDate: new Date() }), 'update meet date'],
    [regenerateProgram(), 'regenerate program'],
  ] as const) {
    expect(await Store.dispatch(change)).toBe(false)
    expect(notice()).toMatchObject({
      title: 'Error',
      description: expect.stringContaining(`Unable to ${what}`),
    })
    // Changed settings go through storeNextDetails, so a failed attempt must leave the details of
    // the present program exactly as they were.
    expect(await readDetails()).toEqual(details)
  }
  expect(await read('programDays/week1_1')).toBeDefined()
})

test('another meet starts the program anew, today', async () => {
  // Moves the lifter away from the beginning, so that week 1 and block 0 below can only come from
  // the reset.
  await adminDb.write([{ path: home, merge: { currentWeek: 7, currentBlock: 2 } }])
  const newMeetDate = new Date(Date.now() + 80 * DAY)
  const before = Date.now()
  expect(await Store.dispatch(updateMeetDate({ newMeetDate }))).toBe(true)
  const { userProgramData } = await readDetails()
  // keepBridge was left out and defaults to false, hence 0. The number of prep days depends on the
  // weekday on which the test runs, so only its type is checked.
  expect(userProgramData).toMatchObject({
    meetIndex: 1,
    bridgeBlocksYN: 0,
    prepWeek: { prepDays: expect.any(Number) },
  })
  expect((userProgramData.startDate as Date).getTime()).toBeGreaterThanOrEqual(before)
  // The time of day in newMeetDate is dropped: getMidnight gives the start of that calendar day in
  // the stored timezone, which for this lifter is 00:00 UTC.
  expect((userProgramData.meetDate as Date).toISOString()).toMatch(/T00:00:00.000Z$/)
  expect(await adminDb.get(home)).toMatchObject({ currentWeek: 1, currentBlock: 0 })
  expect(notice()).toMatchObject({ alertType: 'success', description: 'Your program has been updated!' })
})

test('the stored answers fill the questionnaire, and edited ones are stored without a new program', async () => {
  // An emptied questionnaire has no height, and storeAnswers refuses it before writing. Otherwise
  // the empty answers would replace the stored 180.
  Store.dispatch(resetData())
  expect(await Store.dispatch(submitModifiedData())).toBe(false)
  expect((await readDetails()).userBioData.height).toBe(180)

  await adminDb.write([
    { path: `${home}/program/programDetails`, merge: { userBioData: { goalWeight: null } } },
  ])
  await stateWhere(
    ({ firestore }) => firestore.data.userProgram!.programDetails!.userBioData.goalWeight === null,
  )
  // It reads the store's copy, hence the wait above. The null goal weight falls back to the
  // bodyweight, which gives 90.
  expect(await Store.dispatch(rehydrateSignUpState())).toBe(true)
  expect(Store.getState().signUp).toMatchObject({
    rehydratedExistingUserState: true,
    userBioData: { goalWeight: 90, height: 180 },
    userLiftingData: { squat: { max: 200 } },
  })

  // Not awaited on purpose. The stored answers are put in before the first wait, so the 85 that
  // follows is not replaced; what comes later touches only the lifts.
  const isRestored = Store.dispatch(rehydrateSignUpState())
  Store.dispatch(updateBioData({ goalWeight: 85 })) // they need not wait for it
  await isRestored
  Store.dispatch(updateNutritionData({ gramsProtein: 190, dailyCalorieTarget: 2700 }))
  Store.dispatch(updateHistoricalData({ avgWeight: 91 }))
  expect(await Store.dispatch(submitModifiedData())).toBe(true)
  // The update replaces the whole userBioData map, so answers that nobody edited, such as the
  // birthday, must come out of the restored questionnaire unharmed.
  await expect
    .poll(readDetails)
    .toMatchObject({ userBioData: { goalWeight: 85, birthday: new Date('1990-06-15') } })
  expect(await read('program/programDetails2')).toMatchObject({ userNutritionData: { gramsProtein: 190 } })
  expect(await Store.dispatch(submitModifiedData())).toBe(true) // with nothing new to remember
  await arrival()
  // An array must match in length, too. The first submission cleared the historical data, so the
  // second one added no record.
  expect(await adminDb.list(`${home}/historicalUserData`)).toMatchObject([{ fields: { avgWeight: 91 } }])
})

test("the next program's questions begin with the present maxes, to the pound", async () => {
  await adminDb.write([{ path: `${home}/exercises/BN0`, merge: { max: null } }])
  mirror.listen({ path: `${home}/exercises`, storeAs: 'allExercises' })
  await stateWhere(({ firestore }) => firestore.data.allExercises?.BN0?.max === null)
  await Store.dispatch(updateUserMax({ exerciseID: 'SQ0', max: 240, units: 'lb' }))
  await Store.dispatch(beginProgramChange())
  const { squat, bench } = Store.getState().signUp.userLiftingData
  // The questionnaire keeps kilograms: 240 lb is about 108.86 kg. Rounded to 109 kg it would come
  // back as 240.3 lb and fail here.
  expect(convertKgToLbs(squat.max!)).toBeCloseTo(240)
  expect(bench.max).toBe(150) // the answer, until the exercise has one
  await stateWhere(state => selectPresentLifts(state)?.squat.max === squat.max)
  // Only the questionnaire has the new max. The details still hold the 200 that the present
  // program was made of.
  expect((await readDetails()).userLiftingData.squat.max).toBe(200)
})

test('the questions for the next program begin with the engine that the lifter has chosen for it', async () => {
  const begin = async () => {
    await Store.dispatch(beginProgramChange())
    return Store.getState().signUp.keptAnswers
  }
  await begin()
  const kept = { screen: 'ZandrelEngineSelectionScreen', answer: { selectedIndex: 0 } }
  Store.dispatch(keepAnswer(kept))
  // Changes the stored program settings without touching a question, so the kept answer must
  // survive the next start.
  await assignMicrocycleToBlock('Mine', 'strength') // which no question asks for
  await stateWhere(state => selectProgramData(state)?.orvaneBlockTypePreferences?.strength?.programName)
  expect(await begin()).toEqual({ [kept.screen]: kept.answer })

  await updateNextZandrelEngine('pyrrel')
  await stateWhere(
    ({ firestore }) =>
      firestore.data.userProgram!.programDetails!.userProgramData.nextZandrelEngine === 'pyrrel',
  )
  expect(await Store.dispatch(beginProgramChange())).toBe('ChangeProgramStack')
  const { keptAnswers, userProgramData } = Store.getState().signUp
  // The engine was chosen after the answer was kept, so the kept answer would now contradict it
  // and is dropped.
  expect(keptAnswers).toEqual({}) // they were given before
  expect(userProgramData).toMatchObject({
    zandrelEngineIndex: 1,
    zandrelEngine: 'orvane', // by which its answers so far count
  })
})

test('a lifter without nutrition targets gets none with their other answers', async () => {
  await adminDb.write([{ path: `${home}/program/programDetails2`, delete: true }])
  await stateWhere(({ firestore }) => !firestore.data.userProgram!.programDetails2)
  // Without the stored document, the restored nutrition answers get a targetRateOfChange of -1,
  // which storeAnswers takes as having no targets.
  await Store.dispatch(rehydrateSignUpState())
  Store.dispatch(startNutritionData()) // but they answer nothing
  Store.dispatch(updateBioData({ bodyweight: 93 }))
  await Store.dispatch(submitModifiedData())
  // Both documents would be written in one batch. Once the bodyweight has arrived, a missing
  // programDetails2 means that it was left out, not that it is late.
  await expect.poll(readDetails).toMatchObject({ userBioData: { bodyweight: 93 } })
  expect(await read('program/programDetails2')).toBeUndefined()
})
