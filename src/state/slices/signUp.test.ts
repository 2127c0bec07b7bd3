/*
 * Runs the sign-up reducer on short sequences of actions and compares the result with the initial
 * state. The cases cover merging, the resets, restoring a stored program and the defaults of the
 * historical averages.
 */
import { expect, test } from 'vitest'
import { createUserNutritionData } from '#/model/detailsDefaults'
import {
  quickStartTone,
  resetData,
  restoreQuestionnaire,
  signUp,
  updateBioData,
  updateHistoricalData,
  updateLiftingData,
  updateNutritionData,
  updateQuestionnaireFullReset,
} from './signUp'

/**
 * An undefined state and an unknown action make the reducer return its defaults. The tests can
 * share the result, since the reducer doesn't change the state it is given.
 */
const initial = signUp(undefined, { type: 'init' })
/**
 * Applies the actions from left to right, each to the result of the one before.
 */
const after = (...actions: Parameters<typeof signUp>[1][]) => actions.reduce(signUp, initial)

test('an answer leaves the others as they were, a lift is replaced whole', () => {
  const squat = { style: 1, max: 180, weakness: 2, class: null }
  const state = after(updateBioData({ age: 30 }), updateBioData({ sleep: 2 }), updateLiftingData({ squat }))
  expect(state.userBioData).toEqual({ ...initial.userBioData, age: 30, sleep: 2 })
  expect(state.userLiftingData).toEqual({ ...initial.userLiftingData, squat })
  // The quick start has to overwrite `repPreference` without losing the age, which no preset
  // contains.
  expect(after(updateBioData({ age: 30 }), quickStartTone()).userBioData).toMatchObject({
    age: 30,
    repPreference: 1,
  })
  expect(signUp(state, resetData())).toEqual(initial)
})

test('a full reset keeps the goal weight and the nutrition targets', () => {
  const state = after(
    updateBioData({ goalWeight: 80, age: 30 }),
    updateNutritionData({ protein: 2 }),
    updateQuestionnaireFullReset(),
  )
  // The age of 30 is gone, which shows that the goal weight is the one personal answer carried
  // over.
  expect(state.userBioData).toEqual({ ...initial.userBioData, goalWeight: 80 })
  expect(state).toMatchObject({ fullReset: true, userNutritionData: { protein: 2 }, flow: initial.flow })
})

test('a stored program without nutrition targets brings fresh ones', () => {
  const { userBioData, userLiftingData, userProgramData } = initial
  const stored = { userBioData, userLiftingData, userProgramData, rehydratedExistingUserState: true }
  // The protein of 2 is set first to prove that restoring discards it instead of leaving it in
  // place.
  const state = after(updateNutritionData({ protein: 2 }), restoreQuestionnaire(stored))
  expect(state.userNutritionData).toEqual(createUserNutritionData())
})

test('missing averages count as 0, a missing date as now', () => {
  const { historicalData } = after(updateHistoricalData({ avgWeight: 81 }))
  expect(historicalData).toMatchObject({ avgWeight: 81, avgCalories: 0, totalDaysLogged: 0 })
  // The reducer reads the clock a little before this line does, so an exact comparison could fail;
  // five seconds leave room for a slow run.
  expect(Math.abs(historicalData.date! - Date.now())).toBeLessThan(5000)
})
