/*
 * Checks how a finished training week becomes day cards and graph bars, and how the settings of
 * the current block, exercise names and default volumes are looked up. One three-day week is built
 * when the module loads and shared by the first three tests, so a test that needs a different week
 * has to copy it. The later tests make their own input.
 */
import { expect, test } from 'vitest'
import type { CustomTrainingSplit, UserProgramData } from '#/model/detailsTypes'
import { createTrainingDays } from '#/model/trainingDays'
import { getBlockOrMicrocycleValues, getOrvaneProgramMode } from './blockValues'
import { calculateVolumeProfile } from '#/model/defaultVolume'
import { getExerciseNameByShortcode } from '../exerciseNames'
import { classifyHeight } from './lifterCodes'
import { getMicrocycleBlockGraphData, getMicrocycleDayData } from './microcycle'
import { processTrainingStructure } from './trainingStructure'

/**
 * Without a squat or deadlift frequency both fall back to 1, so the layout is looked up as 121.
 * Movements without an updated volume get one set in each slot.
 */
const week = processTrainingStructure({
  userProgramData: { programOrvane: 'powerliftingOrvane', trainingDaysPerWeek: 3 },
  benchFrequency: 2,
  updatedVolume: { SQ: 5, DL: 3, CO: 2 },
})!
const trainingDays = createTrainingDays('monday', 'wednesday', 'friday')

test('day cards', () => {
  const [monday, wednesday] = getMicrocycleDayData(week, trainingDays)
  expect([monday?.day, monday?.weekDay]).toEqual(['DAY 1', 'Monday'])
  // SQ1 and SQ11 share five weekly sets as 3 and 2. Their numbers 1 and 11 have the tens digits 0
  // and 1, hence Strength and Compound.
  expect(wednesday?.exercises[0]).toEqual({
    movementCode: 'SQ',
    movementIndex: 0,
    color: 'squatData',
    textColor: 'onSquatData',
    text: 'SQ1',
    secondaryText: 'Strength, Compound',
    exerciseIndices: [3, 2],
    numberOfExercises: 2,
    setCount: 5,
    primaryMovement: 'Squat',
  })
  expect(wednesday?.exercises[2]).toMatchObject({
    color: 'gray1',
    secondaryText: 'Isolation',
    primaryMovement: '',
  })
})

test('a day without work is left out, and the others keep their weekdays', () => {
  // Spreading makes new outer objects, so the shared week keeps its second day for the graph test
  // below.
  const combinedContainer = { ...week.combinedContainer, combinedContainerMainAndAccessory_2: '' }
  const newStructure = { ...week, combinedContainer }
  // Friday stays with day 3: the weekdays aren't handed out again from the front when day 2 drops
  // out.
  expect(getMicrocycleDayData(newStructure, trainingDays)).toMatchObject([
    { day: 'DAY 1', weekDay: 'Monday' },
    { day: 'DAY 3', weekDay: 'Friday' },
  ])
  expect(getMicrocycleBlockGraphData({ newStructure, trainingDays }).map(({ day }) => day)).toEqual([
    'M',
    'F',
  ])
})

test('the graph shows main lifts, and accessories when asked', () => {
  const days = getMicrocycleBlockGraphData({ newStructure: week, trainingDays })
  expect(days.map(({ day }) => day)).toEqual(['M', 'W', 'F'])
  expect(days[1]?.exercises.map(({ text, label }) => [text, label])).toEqual([
    ['SQ1', 'MAIN'],
    ['DL1', 'MAIN'],
  ])
  // Without chosen weekdays a card's weekDay is an empty string, whose first character is
  // undefined. The third bar is the gray accessory.
  const all = getMicrocycleBlockGraphData({ newStructure: week, includeAccessories: true })
  expect([all[1]?.day, all[1]?.exercises.length]).toEqual([undefined, 3])
})

test('what governs the current block', () => {
  const preference = { squatFrequency: 2, benchFrequency: 2, deadliftFrequency: 1 }
  const split = { ...preference, programName: 'Mine', daysPerWeek: 5 } as CustomTrainingSplit
  const data: Partial<UserProgramData> = {
    customTrainingSplits: { manuallyCreated: { Mine: split } },
    orvaneBlockTypePreferences: {
      strength: { ...preference, mode: 'manual', programName: ' Mine ' },
      peaking: { ...preference, mode: 'collaborative', trainingDaysPerWeek: 4 },
    },
  }
  const blocks = { Block3: { type: 'R' }, Block4: { type: 'S' }, Block5: { type: 'P' } } as const
  // The expected strength matches the S of Block4, not the R of Block3.
  const strength = getOrvaneProgramMode(data, 3, blocks)
  expect(strength).toMatchObject({ orvaneProgramMode: 'manual', currentBlockType: 'strength' })
  // The spaces around the preferred program name don't keep it from finding the split stored under
  // Mine.
  expect(strength.currentBlockTypeTrainingStructure).toEqual(split)
  expect(getBlockOrMicrocycleValues(strength.currentBlockTypeTrainingStructure)).toEqual({
    frequencies: [2, 2, 1],
    daysPerWeek: 5,
  })
  const peaking = getOrvaneProgramMode(data, 5, blocks).currentBlockTypeTrainingStructure
  expect(getBlockOrMicrocycleValues(peaking).daysPerWeek).toBe(4)
  // No block has the number 9, so the result falls back to system mode, hypertrophy and an empty
  // structure.
  expect(getOrvaneProgramMode(data, 9, blocks)).toMatchObject({
    orvaneProgramMode: 'system',
    currentBlockType: 'hypertrophy',
    currentBlockTypeTrainingStructure: {},
  })
})

test('names, volumes and small codes', () => {
  expect(getExerciseNameByShortcode('SQ0', { SQ0: { exerciseName: 'Mine' } })).toBe('Mine')
  expect(getExerciseNameByShortcode('DL0', {}, null)).toBe('Comp Deadlift')
  expect(getExerciseNameByShortcode('_Unknown')).toBe('_Unknown')
  const volume = calculateVolumeProfile({
    programType: 'PL',
    squatFreq: 2,
    benchFreq: 3,
    deadliftFreq: 1,
    squatVolumePreference: 2,
    benchVolumePreference: 1,
    deadliftVolumePreference: 0,
    accessoryVolumePreference: 2,
  })
  expect(volume).toMatchObject({ SQ: 14, BN: 15, DL: 4, UB: 5, HA: 5 })
  // 170.18 still belongs to the first group and 187.96 already to the last, which also takes a
  // missing height.
  expect([170.18, 170.2, 187.96, null].map(classifyHeight)).toEqual([1, 0, -1, -1])
})
