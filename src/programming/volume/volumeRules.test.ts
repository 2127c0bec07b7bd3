/*
 * Pins down the arithmetic of weekly sets: limits, presets, difficulty and the counts of a week.
 * The first tests work on made-up exercise counts, while the last one builds a real week from the
 * training structure and reads it back through the counting functions.
 */
import { expect, test } from 'vitest'
import { getMicrocycleDayData } from '#/engine/split/microcycle'
import { processTrainingStructure } from '#/engine/split/trainingStructure'
import { ACCESSORY_MOVEMENTS } from '#/model/defaultVolume'
import { createUserProgramData } from '#/model/detailsDefaults'
import { forEachMovement, getMaxSets, MAX_SETS_PER_EXERCISE } from './limits'
import { applyPreset, getPresetIndex } from './presets'
import {
  ALL_ACCESSORIES,
  getAccessoryChoices,
  getDifficulty,
  getExerciseCounts,
  getSetsOfSelection,
  getSetsPerExercise,
} from './setCounts'

/**
 * Movements not named here, such as DL and GL, have no exercises, which the tests below use as the
 * untrained case.
 */
const counts = { ...forEachMovement(() => 0), SQ: 3, BN: 12, QU: 2, HA: 1 }

test('the recommended range grows with the exercises, and nothing goes beyond 40 sets', () => {
  const getMax = (limitToRecommended: boolean) =>
    getMaxSets({ exerciseCounts: counts, maxSetsPerExercise: MAX_SETS_PER_EXERCISE, limitToRecommended })
  // SQ has 3 exercises of 8 sets, so 24; BN would come to 96 and is cut to 40; DL has nothing to
  // multiply.
  expect(getMax(true)).toMatchObject({ SQ: 24, BN: 40, DL: 0 })
  // Without the recommendation the exercise counts don't matter, so even the untrained DL may go
  // up to 40.
  expect(getMax(false)).toMatchObject({ SQ: 40, BN: 40, DL: 40 })
})

test('a preset gives each trained movement its sets for each exercise', () => {
  // Preset 2 stands for 4 sets: 12 exercises would make 48, cut to 40.
  expect(applyPreset(2, ['BN'], counts)).toEqual({ BN: 40 })
  // Preset 1 stands for 3 sets. Untrained accessories are left out instead of getting 0.
  expect(applyPreset(1, ACCESSORY_MOVEMENTS, counts)).toEqual({ QU: 6, HA: 3 })
})

// 12 sets over 3 exercises are 4 each, at index 2. 13 don't divide evenly, 18 give 6, which no
// preset has, and DL has no exercises. In the last case GL is skipped as untrained, so HA decides
// with 5, although QU has 2.
test.each([
  { volume: { SQ: 12 }, codes: ['SQ'], index: 2 },
  { volume: { SQ: 13 }, codes: ['SQ'], index: -1 },
  { volume: { SQ: 18 }, codes: ['SQ'], index: -1 },
  { volume: { DL: 8 }, codes: ['DL'], index: -1 },
  { volume: { QU: 4, HA: 5, GL: 6 }, codes: ACCESSORY_MOVEMENTS, index: 3 },
] as const)('$volume comes to preset $index', ({ volume, codes, index }) => {
  expect(getPresetIndex(volume, codes, counts)).toBe(index)
})

test.each([
  [0, 'Very Low', 0, 0],
  [1, 'Low', 1, 1],
  [3.5, 'Medium', 3, 4],
  [4, 'High', 4, 4],
  [6, 'Very High', 6, 6],
  [6.1, 'Extreme', 6, 7],
])('%s sets for each exercise are %s', (ratio, difficulty, min, max) => {
  expect(getDifficulty(ratio)).toBe(difficulty)
  expect(getSetsPerExercise(ratio)).toEqual({ min, max })
})

test('a week is counted by movement', () => {
  const week = getMicrocycleDayData(
    processTrainingStructure({
      userProgramData: createUserProgramData(),
      squatFrequency: 2,
      benchFrequency: 3,
      deadliftFrequency: 1,
      daysPerWeek: 4,
      updatedVolume: { ...forEachMovement(() => 6), SQ: 9, UB: 7 },
    }),
  )
  const exerciseCounts = getExerciseCounts(week)
  expect(exerciseCounts).toMatchObject({ SQ: 4, BN: 5, DL: 2, UB: 1, GL: 0 })
  expect(getAccessoryChoices(exerciseCounts).slice(0, 3)).toEqual([ALL_ACCESSORIES, 'Lats', 'Triceps'])
  // SQ has 9 sets in 4 exercises.
  expect(getSetsOfSelection(week, 0, ALL_ACCESSORIES)).toEqual({ total: 9, ratio: 2.25 })
  expect(getSetsOfSelection(week, 3, 'Upper Back')).toEqual({ total: 7, ratio: 7 })
  // Glutes are not in this week, so the ratio must be 0 and not NaN.
  expect(getSetsOfSelection(week, 3, 'Glutes')).toEqual({ total: 0, ratio: 0 })
  expect(getSetsOfSelection(week, 3, ALL_ACCESSORIES)).toEqual({ total: 43 })
})
