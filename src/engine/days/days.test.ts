/*
 * Checks what is shown of a training day: its length and difficulty, the dates of its week and the
 * names of its exercises. Small builders make lifts and weeks with just the fields a case needs,
 * and tables or direct calls compare the results. Dates are turned into short texts first, so that
 * an expected list reads like a calendar.
 */
import { expect, test } from 'vitest'
import { formatMonthAndDay } from '#/model/dates'
import type { ProgramDay, ProgramDayLift, ProgramWeek } from '#/model/types'
import { createDay } from '../testing'
import { formatDuration, getTrainingDayProps, type TrainingDayProps } from './dayEstimate'
import { getExerciseNamesFromProgramDay } from './dayExerciseNames'
import { getLevelByRelativeIntensity, levels } from './difficulty'
import { getFinalPhaseDatesWithStatus, regularWeekDatesWithStatus } from './weekDates'

/**
 * The given fields are spread last, so a case can replace any default, the exercise included.
 */
const lift = (sets: number, fields?: Partial<ProgramDayLift>): ProgramDayLift => ({
  liftID: 0,
  exercise: { type: 'A' },
  sets,
  ...fields,
})
/**
 * One lift per number: lifts(4, 4, 3) makes three lifts with eleven sets in all.
 */
const lifts = (...sets: number[]) => sets.map(count => lift(count))
const byEffort = lift(3, { volume: { HR: { reps: [5], rpe: [8], percentage: [-1] } } })

// Each case gives its title, the fields that differ from an empty day and the props to compare.
// Durations are in seconds; that of four main lifts is written as a sum, which comes to 5460.
test.each<[string, Partial<ProgramDay>, Partial<TrainingDayProps>]>([
  [
    'of three main lifts and three accessories',
    { mainLifts: lifts(4, 4, 3), accLifts: lifts(3, 3, 3) },
    { duration: 8285, difficultyLevelName: 'moderate' },
  ],
  ['of four main lifts', { mainLifts: lifts(3, 3, 3, 3) }, { duration: 240 + 12 * 285 + 4 * 360 + 3 * 120 }],
  ['of a single lift', { mainLifts: lifts(4) }, { duration: 3600, difficultyLevelName: 'easy' }],
  [
    'with a single lift that is disabled',
    { status: 'disabled', mainLifts: lifts(3) },
    { duration: 1340, difficultyLevelName: '' },
  ],
  ['of a single lift and an accessory', { mainLifts: lifts(3), accLifts: lifts(2) }, { duration: 1710 }],
  [
    'that is disabled',
    { status: 'disabled', mainLifts: undefined },
    { duration: 1340, difficultyLevelName: '' },
  ],
  ['that is over', { sessionLength: { hours: 1, minutes: 5 }, mainLifts: lifts(4) }, { duration: 3900 }],
  ['without lifts', {}, { duration: undefined, difficultyLevelName: 'practice' }],
  ['by effort', { mainLifts: [byEffort, byEffort] }, { difficultyLevelName: 'very-hard' }],
  [
    'by load: 75 % for five reps',
    { mainLifts: [lift(1, { topPercentage: [0.75], topReps: [5] })] },
    { difficultyLevelName: 'easy' },
  ],
])('length and difficulty of a day %s', (_, fields, expected) => {
  // The case's fields override those of the created day, even with undefined, as the disabled day
  // without main lifts needs. Props that a case doesn't mention aren't compared.
  expect(getTrainingDayProps({ ...createDay('S41_1', []), ...fields }, false)).toMatchObject(expected)
})

test('days of the newer engine are shorter', () => {
  // The same lifts as in the table's opening case, which last 8285 seconds, or 2h 18m, when the
  // flag is false.
  const day = { ...createDay('S41_1', []), mainLifts: lifts(4, 4, 3), accLifts: lifts(3, 3, 3) }
  expect(formatDuration(getTrainingDayProps(day, true).duration)).toBe('1h 43m')
  expect(getTrainingDayProps({ ...day, mainLifts: lifts(4), accLifts: [] }, true).duration).toBe(2700)
})

// Seconds short of a full minute are dropped, not rounded: 3599 stays at 59 minutes. Zero is a
// real duration, and only undefined gives the fallback text.
test.each([
  [undefined, 'TBD'],
  [0, '0h 0m'],
  [3599, '0h 59m'],
  [8285, '2h 18m'],
])('%s seconds read %s', (seconds, text) => expect(formatDuration(seconds, 'TBD')).toBe(text))

// The values sit at or near the ends of levels: 81 already belongs to its level, while 80.9995 is
// past the end of the one below and short of 81, so it has none.
test.each([
  [80.9995, undefined],
  [81, 'skill-building'],
  [86.26, 'easy'],
  [95.7, 'very-hard'],
  [100, 'challenge'],
])('%d percent of the hardest load are %s', (percent, name) => {
  const level = getLevelByRelativeIntensity(percent)
  expect(levels.find(each => each.level === level)?.name).toBe(name)
})

/**
 * The cast allows a week with only the fields that the date functions read. It starts on December
 * 29, so the cases also cross into a new year.
 */
const week = (fields: Partial<ProgramWeek>) =>
  ({ expectedDate: '12/29/25', trainingDays: [], trainingDayStatus: [], ...fields }) as unknown as ProgramWeek
const read = (dates: ReturnType<typeof regularWeekDatesWithStatus>) =>
  dates.map(({ date, status }) => `${formatMonthAndDay(date)} ${status}`)

test('training days fall on the chosen days, else on those that suit their number', () => {
  const trainingDayStatus: ProgramWeek['trainingDayStatus'] = ['complete', 'active', 'pending', 'pending']
  // Without chosen days, four statuses use the offsets 0, 1, 3 and 4 from December 29.
  expect(read(regularWeekDatesWithStatus(week({ trainingDayStatus })))).toEqual([
    'Dec 29 complete',
    'Dec 30 active',
    'Jan 1 pending',
    'Jan 2 pending',
  ])
  // Chosen days win over the defaults. Offsets 2 and 6 are December 31 and January 4, and they
  // take the first two statuses; the other two go unused.
  const trainingDays = [false, false, true, false, false, false, true]
  expect(read(regularWeekDatesWithStatus(week({ trainingDayStatus, trainingDays })))).toEqual([
    'Dec 31 complete',
    'Jan 4 active',
  ])
  expect(regularWeekDatesWithStatus(week({ trainingDayStatus, expectedDate: '' }))).toEqual([])
  // There are no default offsets for seven days, so no dates come back.
  const seven = new Array<'pending'>(7).fill('pending')
  expect(regularWeekDatesWithStatus(week({ trainingDayStatus: seven }))).toEqual([])
})

test('the meet phase ends with the meet', () => {
  // Ten statuses fill one week and three days of the next, hence two weeks; fifteen need a third.
  const trainingDayStatus = [...new Array<'taper'>(9).fill('taper'), 'comp' as const]
  const { numberOfWeeks, datesWithStatus } = getFinalPhaseDatesWithStatus(week({ trainingDayStatus }))
  expect(numberOfWeeks).toBe(2)
  const longer = week({ trainingDayStatus: new Array<'taper'>(15).fill('taper') })
  expect(getFinalPhaseDatesWithStatus(longer).numberOfWeeks).toBe(3)
  // The second week starts on January 5. The meet is the tenth status, nine days after the start,
  // which is January 7.
  expect(read(datesWithStatus).slice(-3)).toEqual(['Jan 5 taper', 'Jan 6 taper', 'Jan 7 comp'])
})

test('a day names what the lifter does', () => {
  const day = createDay('S41_1', [
    { movement: 'SQ', type: '1', exerciseShortcode: 'SQ0', sets: 3 },
    { movement: 'BN', type: '1', exerciseShortcode: 'BN0', sets: 3 },
    { movement: 'LA', type: '11', exerciseShortcode: 'XY7', sets: 3 },
  ])
  day.accLifts = [
    lift(3, { exercise: { category: 'LT' } }),
    lift(4, { exercise: { category: 'GL', exerciseShortcode: '_Deleted' } }),
  ]
  // Only the squat and the chosen bench exercise have names of the lifter's own. The codes "XY7"
  // and "_Deleted" are left out on purpose, to reach the fallbacks.
  const exercises = { SQ0: { exerciseName: 'My Squat' }, _1: { exerciseName: 'Pin Press' } }
  const preferences = { BN1: { exercises: { exerciseShortcode: '_1' } } }
  const read = (fields: Partial<ProgramDay>) =>
    getExerciseNamesFromProgramDay(exercises, { ...day, ...fields }, preferences)
  expect(read({})).toEqual(['My Squat', 'Pin Press', 'XY7_<undefined>', 'Lat', 'Glute'])
  // A completed day ignores the preference, so the bench is named after the program's exercise
  // again. The same holds below for lifts with results on a day whose status hasn't changed.
  expect(read({ status: 'complete' })[1]).toContain('Bench')
  const done = day.mainLifts!.map(each => ({ ...each, results: {} as ProgramDayLift['results'] }))
  expect(read({ mainLifts: done })[1]).toContain('Bench')
})
