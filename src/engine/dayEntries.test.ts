/*
 * Checks how a program day turns into the ordered cards of a workout and the list of exercise
 * documents it needs. The assemble helper fills in a pending hypertrophy day, so a test names only
 * the fields it is about, and cardsOf reduces the result to shortcodes for comparing order and
 * grouping. The cases cover rehabilitation, accessory groups, slot choices and benchmark sets.
 */
import { expect, test } from 'vitest'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { LiftExercise, ProgramDay, ProgramDayLift } from '#/model/types'
import { assembleDay, getPreferenceSlots } from './dayEntries'

const createLift = (exercise: LiftExercise, fields?: Partial<ProgramDayLift>): ProgramDayLift => ({
  liftID: 0,
  sets: 3,
  exercise,
  ...fields,
})
/**
 * The types matter: the squat sits in a numbered slot, the bench in slot B, which is one of those
 * that can open with benchmark sets.
 */
const squat = createLift({ exerciseShortcode: 'SQ0', movement: 'SQ', type: '1' })
const bench = createLift({ exerciseShortcode: 'BN0', movement: 'BN', type: 'B' })
/**
 * Accessories carry no type, so they have no slot key and no preferences.
 */
const accessory = (exerciseShortcode: string, fields?: Partial<ProgramDayLift>) =>
  createLift({ exerciseShortcode, movement: 'LA' }, fields)

const day: ProgramDay = { week: 1, day: 1, cycleID: 0, blockType: 'H42_1', status: 'pending' }

function assemble(
  fields: Partial<ProgramDay>,
  {
    slotPreferences = {},
    exercises,
    programIndex = 1,
    daysInWeek = 3,
  }: {
    slotPreferences?: Parameters<typeof assembleDay>[0]['slotPreferences']
    exercises?: Record<string, ExerciseSettings>
    programIndex?: number
    daysInWeek?: number
  } = {},
) {
  return assembleDay({
    day: { ...day, ...fields },
    week: { trainingDayStatus: Array.from({ length: daysInWeek }, () => 'pending') },
    programIndex,
    slotPreferences,
    exercises,
  })
}

/** Each card as its exercises: "SQ0", or "LT1+LT2" for accessories done together. */
const cardsOf = ({ allLiftingData }: ReturnType<typeof assemble>) =>
  allLiftingData
    .map(entry =>
      [entry]
        .flat()
        .map(lift => lift.exercise.exerciseShortcode)
        .join('+'),
    )
    .join(' ')

test('a lift under rehabilitation gives way to its progression', () => {
  // A count of 0 is the start of rehabilitation. The bench is named but set to false, so it stays
  // in the day as programmed.
  const rehab = { movementsToRehab: { squat: true, bench: false }, rehabWeeks: { squat: 0, bench: 0 } }
  const onFirstDay = assemble({ mainLifts: [squat, bench], rehab })
  expect(cardsOf(onFirstDay)).toBe('DL134 SQ42 BN0')
  // SQ0 is on the list though the squat itself is gone from the day, because the loads of the two
  // rehabilitation rows are worked out from its max.
  expect(onFirstDay.liftsToFind).toEqual(['DL134', 'SQ42', 'SQ0', 'BN0'])
  expect(onFirstDay.allLiftingData[0]).toMatchObject({ SRI: [4, 6, 0.5], notes: '5" above parallel' })

  // On this day no rehabilitation row takes the squat's place, yet the squat is still left out.
  const inFourthWeek = { ...rehab, rehabWeeks: { squat: 3 } }
  expect(cardsOf(assemble({ mainLifts: [squat, bench], rehab: inFourthWeek, day: 2 }))).toBe('BN0')
  // The seventh day trains like the first; a day is known by its number, its weekday or its id.
  expect(cardsOf(assemble({ rehab, day: 7 }, { daysInWeek: 7 }))).toBe('DL134')
  expect(cardsOf(assemble({ rehab, day: undefined, dayName: 'Friday' }, { daysInWeek: 5 }))).toBe('SQ42')
  // Without a number or a weekday, the last character of the id counts, here 3.
  expect(cardsOf(assemble({ rehab, day: undefined, id: 'week1_3' }))).toBe('DL134 SQ42')
  // The squat is removed even when the week's two days bring no rehabilitation rows, which leaves
  // the day empty.
  expect(cardsOf(assemble({ mainLifts: [squat], rehab }, { daysInWeek: 2 }))).toBe('')
})

test.each<[string, Partial<ProgramDay>, number, string]>([
  ['powerbuilding', {}, 1, 'LA2 LA1+LA4 LA3 LA5'],
  ['powerlifting', {}, 0, 'LA1 LA2 LA3 LA4 LA5'],
  ['a preparatory week', { blockType: 'RH1_1' }, 1, 'LA1 LA2 LA3 LA4 LA5'],
  ['the last week of peaking', { blockType: 'P44_3' }, 1, 'LA1 LA2 LA3 LA4 LA5'],
  ['the last week of hypertrophy', { blockType: 'H44_1' }, 1, 'LA2 LA1+LA4 LA3 LA5'],
])('accessories are grouped, or not: %s', (_case, fields, programIndex, expected) => {
  // The lift without sets is dropped before grouping. The groups then get the keys 2, 1, acc2 and
  // acc4, and an object lists whole numbers first, so LA2 comes before LA1+LA4, followed by LA3
  // and LA5.
  const accLifts = [
    accessory('LA1', { accID: '2' }),
    accessory('none prescribed', { sets: undefined }),
    accessory('LA2', { accID: 1 }),
    accessory('LA3'),
    accessory('LA4', { accID: '2' }),
    accessory('LA5'),
  ]
  expect(cardsOf(assemble({ ...fields, accLifts }, { programIndex }))).toBe(expected)
})

test('the exercise chosen for a slot stands beside the program’s own', () => {
  const choose = (exerciseShortcode: string | null) =>
    assemble({ mainLifts: [squat] }, { slotPreferences: { SQ1: { exercises: { exerciseShortcode } } } })
  const { allLiftingData, liftsToFind } = choose('SQ3')
  expect(allLiftingData).toEqual([
    {
      ...squat,
      exercise: { ...squat.exercise, blockPreferenceExerciseShortcode: 'SQ3' },
      isAccessory: false,
      type: 'mainLift',
    },
  ])
  // Both documents are needed: the program's exercise remains on the lift next to the chosen one.
  expect(liftsToFind).toEqual(['SQ0', 'SQ3'])
  // When the choice equals the programmed exercise, its shortcode is listed once.
  const chosenAsProgrammed = { exercise: { blockPreferenceExerciseShortcode: 'SQ0' } }
  expect(choose('SQ0')).toMatchObject({ allLiftingData: [chosenAsProgrammed], liftsToFind: ['SQ0'] })
  expect(choose(null).allLiftingData).toMatchObject([{ exercise: squat.exercise }])

  // The lift already names SQ5, while the slot has since moved on to SQ3. Neither the finished day
  // nor the reopened one may take over SQ3.
  const done = { ...squat, exercise: { ...squat.exercise, blockPreferenceExerciseShortcode: 'SQ5' } }
  const later = { SQ1: { exercises: { exerciseShortcode: 'SQ3' } } }
  const finished = assemble({ status: 'complete', mainLifts: [done] }, { slotPreferences: later })
  expect(finished.allLiftingData).toMatchObject([done])
  // The day is pending again here, so the results alone must hold on to the exercise that was
  // done.
  const results = { type: 'straight' } as ProgramDayLift['results']
  const restarted = assemble({ mainLifts: [{ ...done, results }] }, { slotPreferences: later })
  expect(restarted.allLiftingData).toMatchObject([done])
})

test('benchmark sets open the older engine’s lifts in hypertrophy and strength weeks', () => {
  const exercises: Record<string, ExerciseSettings> = {
    BN0: {
      benchmark: { strength: { first: '5@8', second: null }, hypertrophy: { first: '3@8', second: 'AMRAP' } },
    },
  }
  // The entry may be a lift or a group of accessories, hence the flattening before the first one
  // is read.
  const settingsIn = (blockType: ProgramDay['blockType'], lift = bench) =>
    assemble({ blockType, mainLifts: [lift] }, { exercises }).allLiftingData.flat()[0]
      ?.benchmarkTopSetSettings
  expect(settingsIn('S41_1')).toEqual(['5@8'])
  expect(settingsIn('H44_1')).toEqual(['3@8', 'AMRAP'])
  expect(settingsIn('P41_1')).toBeUndefined()
  // Same exercise and settings, but slot 1 is not among the benchmark slots.
  expect(settingsIn('S41_1', { ...bench, exercise: { ...bench.exercise, type: '1' } })).toBeUndefined()
})

test('a day without lifts is empty, and only lifts in a slot have preferences', () => {
  expect(assemble({})).toEqual({ allLiftingData: [], liftsToFind: [] })
  // A movement and a type are enough for a slot key, so the slot is reported even though no
  // exercise has been put there.
  const withoutExercise = createLift({ movement: 'DL', type: '1' })
  // The repeated squat yields one slot, and the accessory yields none.
  expect(getPreferenceSlots([squat, withoutExercise, squat, accessory('LA1')])).toEqual([
    { slotKey: 'SQ1', hasExercise: true },
    { slotKey: 'DL1', hasExercise: false },
  ])
})
