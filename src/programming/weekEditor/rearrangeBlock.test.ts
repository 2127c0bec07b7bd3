/*
 * Checks what happens to the whole block when the lifter rearranges one of its weeks. Each test
 * generates or reuses a program, moves, adds or removes lifts in week 2, saves, and compares the
 * days before and after. The cases cover plain moves, sets already done, added lifts, days that
 * are over and days that are not trained. The helpers build new days and leave their input as it
 * is, which lets the tests share one program.
 */
import { expect, test } from 'vitest'
import { generateProgram } from '../../../backend/program/generateProgram'
import { createSampleDetails, type SampleLifter } from '../../../backend/program/sampleLifter'
import { getSlotKey } from '#/engine/dayEntries'
import type { SetPerformance } from '#/model/exerciseTypes'
import type { ProgramDay } from '#/model/types'
import { rearrangeBlock, type ArrangedLift } from './rearrangeBlock'

/**
 * Keyed by week and day, as in "week1_3".
 */
type Days = Record<string, ProgramDay>

/**
 * The date is fixed, so the generator isn't handed the current time.
 */
function createBlock(lifter: SampleLifter = {}) {
  const program = generateProgram(createSampleDetails(lifter), null, new Date('2025-01-03T12:00:00Z'))
  return { days: program.days, cycleStructure: program.cycleStructure.cycleStructure }
}
/**
 * Made once and shared, so a test has to spread what it changes instead of writing into it.
 */
const { days: program, cycleStructure } = createBlock()

const slotsOf = (day: ProgramDay | undefined) => day!.mainLifts!.map(lift => getSlotKey(lift)!)

/** A week's lifts as they stand, for a test to move. */
const readWeek = (days: Days, week: number): ArrangedLift[][] =>
  Object.values(days)
    .filter(day => day.week === week)
    .map(({ day, mainLifts }) =>
      mainLifts!.map(lift => ({ slotKey: getSlotKey(lift)!, day: day!, liftID: lift.liftID })),
    )

/**
 * Saves an arranged week as the editor would and returns the entire block with the changes merged
 * in. The outer array stands for the days in order: its index 0 becomes day 1. Days without a
 * change keep their objects.
 */
function save(
  days: Days,
  week: number,
  arranged: ArrangedLift[][],
  chosen: Record<string, string> = {},
): Days {
  const changes = rearrangeBlock(
    Object.entries(days).map(([id, fields]) => ({ id, week: fields.week, day: fields.day!, fields })),
    {
      week,
      updatedDayData: new Map(arranged.map((lifts, index) => [index + 1, lifts])),
      cycleStructure,
      // Undefined for a slot without a choice.
      getChosenExercise: slotKey => chosen[slotKey],
    },
  )
  // The merge is shallow, so a changed field replaces the day's former one as a whole.
  return {
    ...days,
    ...Object.fromEntries(changes.map(({ day, change }) => [day.id, { ...day.fields, ...change }])),
  }
}

/** Moves the first lift of day 1 to the end of day 3. */
function moveFirst(days: Days, week: number) {
  // The entry that is pushed to day 3 still says day 1 and its old liftID, and so tells where the
  // lift comes from. The arrays are fresh from readWeek, so shifting them leaves the program
  // intact.
  const arranged = readWeek(days, week)
  arranged[2]!.push(arranged[0]!.shift()!)
  return arranged
}

/** All that a week holds, but for the places of its lifts. */
const contentOf = (days: Days, week: number) => {
  // Leaves out liftID and the three lists that depend on the order; everything else has to match.
  // The lifts are keyed by slot, which would hide a duplicate, hence the separate count.
  const inWeek = Object.values(days).filter(day => day.week === week)
  const lifts = inWeek.flatMap(({ mainLifts }) => mainLifts!.map(({ liftID: _place, ...lift }) => lift))
  return {
    days: inWeek.map(({ mainLifts: _lifts, exercises: _codes, movements: _tags, ...day }) => day),
    lifts: Object.fromEntries(lifts.map(lift => [`${lift.exercise.movement}${lift.exercise.type}`, lift])),
    count: lifts.length,
  }
}

const sets = { 1: { weight: '100', units: 'kg', reps: '5', rpe: '8' } as SetPerformance }

/**
 * Gives one lift of one day its sets and copies the objects on the way down to it.
 */
const log = (days: Days, id: string, index: number): Days => ({
  ...days,
  [id]: {
    ...days[id]!,
    mainLifts: days[id]!.mainLifts!.map((lift, at) => (at === index ? { ...lift, performance: sets } : lift)),
  },
})

/**
 * None trains on fewer than three days, because moveFirst needs a day 3.
 */
const lifters: SampleLifter[] = [
  {},
  { days: 3, program: 'powerbuilding' },
  { days: 5, program: 'equipped', volume: 2 },
  { days: 6, split: 1, volume: 0, level: 'beginner' },
]

test.each(lifters)('a moved lift changes nothing but the order, in every week: %j', lifter => {
  const { days } = createBlock(lifter)
  const weeks = [...new Set(Object.values(days).map(({ week }) => week))]
  // Keeps the loop below from passing with hardly any week to look at.
  expect(weeks.length).toBeGreaterThan(2)
  const saved = save(days, 2, moveFirst(days, 2))
  for (const week of weeks) {
    expect(contentOf(saved, week)).toEqual(contentOf(days, week))
    // Days 1 and 3 only; the gap skips day 2.
    const [first, , third] = [1, 2, 3].map(day => slotsOf(days[`week${week}_${day}`]))
    expect(slotsOf(saved[`week${week}_1`])).toEqual(first!.slice(1))
    expect(slotsOf(saved[`week${week}_3`])).toEqual([...third!, first![0]])
  }
  // Every list of a day tells of the same lifts, and no two of them share a number.
  for (const { mainLifts, exercises, movements } of Object.values(saved)) {
    expect(exercises).toEqual(mainLifts!.map(({ exercise }) => exercise.exerciseShortcode))
    expect(movements).toEqual(
      mainLifts!.map(lift => `${lift.exercise.movement}_${lift.exercise.type}_${lift.liftID}`),
    )
    // Sets are stored by this number, so two lifts with the same one would share them.
    expect(new Set(mainLifts!.map(({ liftID }) => liftID)).size).toBe(mainLifts!.length)
  }
  // Saving the result again, just as it stands, must change nothing.
  expect(save(saved, 2, readWeek(saved, 2))).toEqual(saved)
})

// The first lift of week 1 is logged, then week 2 moves that slot to day 3. Week 1 keeps the lift
// on day 1, though now behind the others, and its day 3 gets no second copy.
test('what was done in another week keeps its day and exercise, and stands nowhere else in that week', () => {
  const [moved, ...others] = slotsOf(program.week1_1)
  const chosen = { [moved!]: 'SQ5', [others[0]!]: 'BN52' }
  const days = log(program, 'week1_1', 0)
  const saved = save(days, 2, moveFirst(days, 2), chosen)
  expect(slotsOf(saved.week1_1)).toEqual([...others, moved])
  // Compared in full: the choice of SQ5 for this slot doesn't replace an exercise that already has
  // sets.
  expect(saved.week1_1!.mainLifts!.at(-1)).toEqual(days.week1_1!.mainLifts![0])
  expect(slotsOf(saved.week1_3)).toEqual(slotsOf(program.week1_3))
  // All others have the exercises that the lifter has chosen for their slots.
  expect(saved.week1_1!.exercises![0]).toBe('BN52')
  expect(saved.week3_3!.exercises!.at(-1)).toBe('SQ5')

  // Now the lift is removed from week 2 instead. Week 1 still keeps it for its sets, while weeks 3
  // and 4 lose it.
  const deleted = save(days, 2, [readWeek(days, 2)[0]!.slice(1), ...readWeek(days, 2).slice(1)])
  expect([1, 3, 4].map(week => slotsOf(deleted[`week${week}_1`]))).toEqual([
    [...others, moved],
    others,
    others,
  ])
})

test('in the arranged week the sets go along with their lift, and no later set is taken for one of them', () => {
  const days = log(program, 'week2_1', 0)
  const [first] = days.week2_1!.mainLifts!
  const saved = save(days, 2, moveFirst(days, 2), { [getSlotKey(first)!]: 'SQ5' })
  // Lifts are numbered from 0, so the length of the day is the next free number.
  const liftID = program.week2_3!.mainLifts!.length
  // After the move the sets also note the day and the place where they were logged.
  const performance = { 1: { ...sets[1], loggedIn: { currentDay: 1, exerciseIndex: 0 } } }
  expect(saved.week2_3!.mainLifts!.at(-1)).toEqual({ ...first, liftID, performance })
  // The path is an array with one entry, so the dots are part of a single key and not steps into
  // nested objects.
  expect(saved.week2_3).toHaveProperty([`loggedSets.mainLifts.${liftID}`], performance)
  // Week 3 follows the move but gets none of the sets of week 2.
  expect(saved.week3_3!.mainLifts!.at(-1)!.performance).toBeUndefined()

  // Brings the lift back to day 1. It doesn't regain its old number 0 but takes the next one after
  // those the day started with, and the note of where its sets were logged stays the same.
  const back = readWeek(saved, 2)
  back[0]!.push(back[2]!.pop()!)
  const returned = save(saved, 2, back).week2_1!.mainLifts!.at(-1)!
  expect(returned).toMatchObject({ liftID: program.week2_1!.mainLifts!.length, performance })
})

test('an added lift comes into every week without its sets, at the step of that week', () => {
  const [first, ...others] = program.week2_1!.mainLifts!
  const exercise = { ...first!.exercise, type: '36' as const }
  // Number 20 lies far beyond the others on purpose: the copies must be numbered by their own day.
  // The sets done and the notes are there to be left behind.
  const added = { ...first!, exercise, liftID: 20, sets: 2, performance: sets, userNotes: 'Slow' }
  const days = { ...program, week2_1: { ...program.week2_1!, mainLifts: [first!, ...others, added] } }
  const saved = save(days, 2, readWeek(days, 2))
  const { performance: _sets, userNotes: _notes, ...copy } = added
  // Pairs of a week and the step expected in its set groups.
  for (const [week, weekIndex] of [
    [1, 2],
    [3, 4],
    [4, 5],
  ] as const) {
    const lift = saved[`week${week}_1`]!.mainLifts!.at(-1)!
    // The volume is taken from the result here and checked by itself below, since it is what
    // differs from week to week.
    expect(lift).toEqual({ ...copy, liftID: others.length + 1, volume: lift.volume })
    expect(Object.values(lift.volume!)).toEqual(
      Object.values(added.volume!).map(group => ({ ...group, weekIndex })),
    )
  }
})

test('in a week that is under way, a lift that is still to be done comes to no day that is over', () => {
  // Day 3 of week 1 is over and day 1 is not, so the lift stays on day 1, behind the others, where
  // it can still be done.
  const days = { ...program, week1_3: { ...program.week1_3!, status: 'complete' as const } }
  const [first, ...others] = slotsOf(program.week1_1)
  const saved = save(days, 2, moveFirst(days, 2))
  expect(slotsOf(saved.week1_1)).toEqual([...others, first])
  expect(saved.week1_3).toEqual(days.week1_3)
  // With day 1 over as well, staying there would gain nothing, and the lift follows the move to
  // day 3.
  const past = { ...days, week1_1: { ...program.week1_1!, status: 'complete' as const } }
  expect(slotsOf(save(past, 2, moveFirst(past, 2)).week1_3).at(-1)).toBe(first)
})

test('days that are not trained stay as they are, and so does a lift that was to come there', () => {
  // Covers both ends of the move: in week 3 the day that the lift leaves is disabled, in week 4
  // the day it would come to is a taper.
  const days = {
    ...program,
    week3_1: { ...program.week3_1!, status: 'disabled' as const },
    week4_3: { ...program.week4_3!, isTaper: true },
  }
  const saved = save(days, 2, moveFirst(days, 2))
  expect(saved.week3_1).toEqual(days.week3_1)
  expect(saved.week4_3).toEqual(days.week4_3)
  // Finds a lift that was dropped or doubled when its move couldn't be carried out.
  for (const week of [3, 4]) expect(contentOf(saved, week)).toEqual(contentOf(days, week))
})
