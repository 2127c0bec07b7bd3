/*
 * These tests pin the advised weekly sessions for typical lifters, and which of the two sources of
 * answers wins when both are given.
 */
import { expect, test } from 'vitest'
import { getOrvaneSystemAdvisedFrequency } from './advisedFrequency'

/**
 * One max sets all three lifts: 150 gives a bench of 105 and a deadlift of 180.
 */
const lifter = (height: number | null, max: number, trainingDaysPerWeek: number) => ({
  userBioData: { genderIndex: 0, height, bodyweight: 90, trainingHistory: 2 },
  userLiftingData: { squat: { max }, bench: { max: 0.7 * max }, deadlift: { max: 1.2 * max } },
  userProgramData: { trainingDaysPerWeek, programIndexOrvane: 1 },
})

function advise(...answers: Parameters<typeof lifter>) {
  const advice = getOrvaneSystemAdvisedFrequency(lifter(...answers))
  return [
    advice.defaultOrvaneSquatFrequency,
    advice.defaultOrvaneBenchFrequency,
    advice.defaultOrvaneDeadliftFrequency,
  ]
}

// The last two rows ask for 7 and 2 days, which are clamped to 6 and 3 before the table is read.
test.each([
  ['a beginner of medium height', 180, 150, 4, [2, 4, 2]],
  ['an elite tall lifter', 190, 300, 3, [1, 2, 1]],
  ['an elite short lifter', 165, 300, 5, [2, 3, 2]],
  ['an elite lifter of unknown height', null, 300, 5, [2, 3, 2]],
  ['more days than the table has', 180, 150, 7, [2, 4, 2]],
  ['fewer days than the table has', 180, 150, 2, [2, 3, 2]],
])('sessions a week for %s', (_, height, max, days, expected) => {
  expect(advise(height, max, days)).toEqual(expected)
})

test("the questionnaire's answers count until there are program details", () => {
  const answers = lifter(180, 150, 4)
  const fromQuestionnaire = getOrvaneSystemAdvisedFrequency(null, answers)
  // The same answers must give the same advice from either position; as details they outweigh a
  // questionnaire that differs in height, max and days.
  expect(fromQuestionnaire).toEqual(getOrvaneSystemAdvisedFrequency(answers, lifter(190, 300, 3)))
  expect(fromQuestionnaire).toMatchObject({ programType: 'PB', trainingHistoryKey: 1, maxSquatFrequency: 3 })
  expect(getOrvaneSystemAdvisedFrequency(undefined)).toMatchObject({ squatMax: 0, maxSquatFrequency: 2 })
})
