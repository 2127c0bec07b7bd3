/*
 * Runs the frequency functions against the real advice engine for a powerlifting program with
 * three training days. The cases cover untouched advice, a choice of the lifter's own, a drop from
 * five days to three, and volume preferences. Expected numbers come from the engine's tables and
 * change with them.
 */
import { expect, test } from 'vitest'
import { getOrvaneSystemAdvisedFrequency } from '#/engine/split/advisedFrequency'
import { createUserBioData, createUserLiftingData, createUserProgramData } from '#/model/detailsDefaults'
import type { UserProgramData } from '#/model/detailsTypes'
import { createTrainingDays } from '#/model/trainingDays'
import { answerFrequencies, getVolume, previewWeek, readFrequencies } from './mainLiftFrequency'

/**
 * No frequencies are set here, so the advice is what gets chosen.
 */
const threeDays: UserProgramData = {
  ...createUserProgramData(),
  programIndexOrvane: 0,
  programOrvane: 'powerliftingOrvane',
  trainingDays: createTrainingDays('monday', 'wednesday', 'friday'),
  trainingDaysPerWeek: 3,
}
/**
 * Takes the program as an argument so that a test can pair the advice for one program with the
 * data of another.
 */
const adviceFor = (userProgramData: UserProgramData) =>
  getOrvaneSystemAdvisedFrequency({
    userBioData: { ...createUserBioData(), height: 175, bodyweight: 90 },
    userLiftingData: createUserLiftingData(),
    userProgramData,
  })

test('what is advised is chosen at first, and leaves the program to the system', () => {
  const { options, advised, chosen, isStored } = readFrequencies(threeDays, adviceFor(threeDays))
  expect(options).toEqual({ squat: [1, 2], bench: [2, 3], deadlift: [1, 2] })
  expect(chosen).toEqual(advised)
  expect(isStored).toBe(false)
  expect(answerFrequencies(threeDays, adviceFor(threeDays), chosen)).toMatchObject({
    orvaneSquatFrequencyCollaborativeOverride: false,
    orvaneBlockTypePreferences: { peaking: { mode: 'system', trainingSplit: 1, trainingDaysPerWeek: 3 } },
  })
})

test('the lifter’s own choice makes the program a common one', () => {
  // Only the squat differs from the advice, so it alone is marked as overridden.
  const answer = answerFrequencies(threeDays, adviceFor(threeDays), { squat: 1, bench: 3, deadlift: 2 })
  expect(answer).toMatchObject({
    orvaneSquatFrequency: 1,
    orvaneSquatFrequencyCollaborativeOverride: true,
    orvaneBenchFrequencyCollaborativeOverride: false,
    orvaneDeadliftFrequencyCollaborativeOverride: false,
    squatVolumePreference: 2, // an unanswered training history
    orvaneVolumeData: { strength: { SQ: 8, BN: 17, DL: 14 } },
  })
  const preferences = Object.values(answer.orvaneBlockTypePreferences!)
  // One entry for each kind of block. A single lift of the lifter's own choosing is enough to make
  // all four collaborative, and 132 is squat 1, bench 3 and deadlift 2 written side by side.
  expect(preferences).toHaveLength(4)
  for (const preference of preferences)
    expect(preference).toMatchObject({ mode: 'collaborative', frequency: 132, volume: { SQ: 8 } })
})

test('after a program with more training days, advice and choices come down to what the days allow', () => {
  const fiveDays = { ...threeDays, trainingDaysPerWeek: 5 }
  const data = {
    ...threeDays,
    orvaneSquatFrequency: 3,
    orvaneBenchFrequency: 5,
    orvaneDeadliftFrequency: 1,
  }
  // Advice for five days meets data for three, as happens after a change of program.
  const advice = adviceFor(fiveDays)
  expect(advice.defaultOrvaneBenchFrequency).toBe(4)
  const { advised, chosen } = readFrequencies(data, advice)
  expect(advised.bench).toBe(3)
  // With three days the highest options are 2, 3 and 2, so squat 3 and bench 5 come down while
  // deadlift 1 stays.
  expect(chosen).toEqual({ squat: 2, bench: 3, deadlift: 1 })
  expect(previewWeek(data, chosen)).toMatchObject({ day3: expect.any(Array) })
})

test('a volume preference changes the sets at once', () => {
  const frequencies = { squat: 2, bench: 3, deadlift: 1 }
  const sets = (squatVolumePreference: number) =>
    getVolume({ ...threeDays, squatVolumePreference }, adviceFor(threeDays), frequencies).SQ
  // Low, average and high: each step adds two weekly squat sets at the same frequency.
  expect([0, 1, 2].map(sets)).toEqual([10, 12, 14])
})
