/*
 * Checks how the questionnaire's answers are turned into the payload that a program is made of:
 * dates are unified, classes, age and prep days are derived, and incomplete answers are refused.
 * The tests share one full set of answers and replace a single part of it. Where the result
 * depends on today, a fixed `now` is passed in.
 */
import { expect, test } from 'vitest'
import {
  createUserBioData,
  createUserLiftingData,
  createUserNutritionData,
  createUserProgramData,
} from '#/model/detailsDefaults'
import { getAge, IncompleteAnswers, prepareSignUpPayload } from './signUpPayload'
import { createTrainingDays } from '#/model/trainingDays'

const now = new Date('2025-01-08T12:00:00Z') // a Wednesday
const lift = (max: number | null) => ({ max, style: 0, weakness: 1, class: null })

/**
 * The dates come in three forms: text, a Date, and seconds with nanoseconds. The payload must hold
 * a Date for each.
 */
const answers = {
  userBioData: {
    ...createUserBioData(),
    birthday: '1990-06-15T12:00:00.000Z', // a date, after a restart of the app
    genderIndex: 0,
    height: 180,
    bodyweight: 90,
    goalWeight: 88,
  },
  userLiftingData: { ...createUserLiftingData(), squat: lift(200), bench: lift(150), deadlift: lift(250) },
  userProgramData: {
    ...createUserProgramData(),
    timezone: 'America/New_York',
    trainingDays: createTrainingDays('monday', 'wednesday', 'friday'),
    startDate: now,
    meetDate: { seconds: Date.parse('2025-03-15T22:00:00Z') / 1000, nanoseconds: 0 },
  },
  userNutritionData: { ...createUserNutritionData(), initialTdee: 2800, protein: 2, bodyfat: 15 },
}

test('answers become what the program is made of', () => {
  const payload = prepareSignUpPayload(answers, now)
  expect(payload.userBioData).toMatchObject({
    birthday: new Date('1990-06-15T12:00:00Z'),
    age: 34,
    dietType: 2,
    dietGoal: -1,
  })
  // 200, 150 and 250 kg at 90 kg: a total of 600
  expect(payload.userLiftingData).toMatchObject({
    squat: { max: 200, class: 2 },
    bench: { class: 3 },
    deadlift: { class: 3 },
    lifterClass: 3,
  })
  // The meet is at 18:00 on 15 March in New York, where summer time makes midnight 04:00 UTC.
  // Starting on Wednesday leaves two training days in the week, Wednesday and Friday.
  expect(payload.userProgramData).toMatchObject({
    startDate: now,
    meetDate: new Date('2025-03-15T04:00:00Z'), // midnight in New York
    prepWeek: { hasPrep: true, prepDays: 2 },
  })
  expect(payload.userNutritionData).toMatchObject({ currentTdee: 2800, protein: 2 })
})

test('without nutrition questions there are no targets', () => {
  const userNutritionData = { ...createUserNutritionData(), targetRateOfChange: -1 }
  expect(prepareSignUpPayload({ ...answers, userNutritionData })).not.toHaveProperty('userNutritionData')
})

// Monday before Wednesday 8 January is the 6th, and in winter New York's midnight is 05:00 UTC.
// The week is complete, so it needs no prep.
test('a program without a start date starts this Monday', () => {
  const userProgramData = { ...answers.userProgramData, startDate: null }
  expect(prepareSignUpPayload({ ...answers, userProgramData }, now).userProgramData).toMatchObject({
    startDate: new Date('2025-01-06T05:00:00Z'),
    prepWeek: { hasPrep: false },
  })
})

test('answers that lack a weight are refused', () => {
  const userLiftingData = { ...answers.userLiftingData, bench: lift(null) }
  expect(() => prepareSignUpPayload({ ...answers, userLiftingData })).toThrow(IncompleteAnswers)
})

// The age changes on the birthday itself. Times without a zone are local, so the result is the
// same wherever the test runs.
test.each([
  ['2025-06-14T12:00:00', 34],
  ['2025-06-15T12:00:00', 35],
])('born on 15 June 1990, at %s', (today, age) => {
  expect(getAge(new Date('1990-06-15T12:00:00'), new Date(today))).toBe(age)
})
