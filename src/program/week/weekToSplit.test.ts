/*
 * Checks the path from stored program days to the laid-out week, and from days with exercises to a
 * training split and its weekly volume. The first test feeds documents of the fixture program to
 * the layout; the split tests use small handmade days, whose sets and frequencies can be added up
 * by hand. The clock is passed in where the result depends on it.
 */
import { expect, test } from 'vitest'
import { createFixtureProgram } from '../fixtureProgram'
import { createTrainingDays } from '#/model/trainingDays'
import type { ProgramDay, ProgramWeek } from '#/model/types'
import { generateWeekExercises } from './weekExercises'
import { createMicrocycleFromProgramDays, createVolumeFromMicrocycle } from './weekToSplit'

const { documents } = createFixtureProgram()
const read = <Document>(path: string) => documents[path] as unknown as Document
const week = read<ProgramWeek>('programWeeks/week1')
const [day1, day2] = [
  read<ProgramDay>('programDays/week1_1'),
  read<ProgramDay>('programDays/week1_2'),
] as const

test("a week's days with their exercises, under the codes that are really done", () => {
  const [squat, ...others] = day1.mainLifts!
  // Copies the lift and its exercise instead of changing them, since the fixture documents are
  // shared by the whole file.
  const swapped = { ...squat!, exercise: { ...squat!.exercise, blockPreferenceExerciseShortcode: 'SQ5' } }
  // Days 2 and 3 have no document, so they must vanish while day 4 keeps its number.
  const found = generateWeekExercises(
    { ...week, trainingDaysCount: 4 },
    { week1_1: { ...day1, mainLifts: [swapped, ...others] }, week1_4: { ...day2, day: 4 } },
  )
  expect(found.weeklyProgramDays.map(({ dayKey }) => dayKey)).toEqual(['week1_1', 'week1_4'])
  expect(found.movements).toEqual(['SQ_1_0', 'BN_1_1', 'TR_11_2', 'DL_1_0', 'BN_3_1'])
  expect(found.transformedData.map(({ id }) => id)).toEqual([
    'day-1',
    'week1_1-0',
    'week1_1-1',
    'week1_1-2',
    'day-4',
    'week1_4-0',
    'week1_4-1',
  ])
  expect(found.transformedData[1]).toMatchObject({
    type: 'exercise',
    exerciseName: 'SQ5',
    exerciseShortcode: 'SQ0',
    exerciseType: '1',
    originalIndex: 0,
  })
})

/**
 * The cast lets a partial exercise stand where the full type is asked for; `sets` may be left out
 * to reach the default.
 */
const exercise = (movement: string, type: string, exerciseShortcode: string, sets?: number) =>
  ({ movement, type, exerciseShortcode, sets }) as never

/**
 * Day 1 lists type 11 before type 1, to show that containers are numbered by type and not by
 * appearance. Day 3 is absent.
 */
const days = [
  { day: 1, exercises: [exercise('SQ', '11', 'SQ300', 2), exercise('SQ', '1', 'SQ0', 5)] },
  { day: 2, exercises: [exercise('BN', '1', 'BN0', 0), exercise('DL', '1', 'DL0')] },
  { day: 4, exercises: [exercise('BN', '1', 'BN0', 4), exercise('SQ', '1', 'SQ0', 3)] },
]
/**
 * Months count from 0, so this is noon on 1 June 2024, local time.
 */
const now = new Date(2024, 5, 1, 12)

test('a week as a training split', () => {
  // Squats fall on days 1 and 4, bench presses on 2 and 4, the deadlift on day 2, hence "221". The
  // two squats of day 1 count as one session.
  const split = createMicrocycleFromProgramDays(days, { ...week, trainingDaysCount: 4 }, undefined, {}, now)
  expect(split).toMatchObject({
    programName: 'HYP-24-06-01',
    date: '6/1/2024',
    timestamp: now.getTime(),
    combinedFrequency: '221',
    squatFrequency: 2,
    daysPerWeek: 4,
    trainingDays: createTrainingDays(),
    newStructure: {
      SQ1: ['SQ1'],
      SQ2: ['SQ11'],
      SQ3: [],
      day1: ['SQ11', 'SQ1'],
      day1Sets: [2, 5],
      day2Sets: [3, 3],
      combinedContainer: {
        combinedContainerMainAndAccessory_1: 'C-SQ2,C-SQ1',
        combinedContainerMainAndAccessory_3: '',
        combinedContainerMainAndAccessory_4: 'C-BN1,C-SQ1',
      },
      days: '4Day',
      frequency: '221',
    },
  })
  // Squats add up to 2 + 5 + 3 = 10. The bench press has 3 + 4 = 7, as its 0 sets on day 2 became
  // 3 in the structure. UB isn't trained and gets the default of 3.
  expect(createVolumeFromMicrocycle(split.newStructure)).toMatchObject({ SQ: 10, BN: 7, DL: 3, UB: 3 })
})

test("the split's weekdays are those of the block, or of the split that the lifter gave it", () => {
  const mine = createTrainingDays('sunday')
  // The name has a dot in it, so this also shows that the split is found by its whole name as one
  // key.
  const preference = { programName: 'a.b', trainingDays: createTrainingDays('friday') }
  const data = { customTrainingSplits: { manuallyCreated: { 'a.b': { trainingDays: mine } as never } } }
  const weekdays = (mode: 'manual' | 'system') =>
    createMicrocycleFromProgramDays(days, week, { ...preference, mode }, data).trainingDays
  expect(weekdays('manual')).toEqual(mine)
  expect(weekdays('system')).toEqual(preference.trainingDays)
})

test('sets of 0 and movements without weekly sets leave the volume alone', () => {
  const volume = createVolumeFromMicrocycle({
    day1: ['SQ1', 'BN1', 'SH11' as 'SQ1'],
    day1Sets: [4, 0, 5],
  })
  // The bench press with 0 sets adds nothing and ends at the default of 3, just like CA, which
  // doesn't occur. SH isn't among the movements with weekly sets, so its 5 sets are dropped.
  expect(volume).toMatchObject({ SQ: 4, BN: 3, CA: 3 })
  expect(volume).not.toHaveProperty('SH')
})
