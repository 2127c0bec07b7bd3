/*
 * Checks the newer engine's weekly plans from end to end, by building whole programs for sample
 * lifters and reading the lifts that come out. Almost all checks go through one helper, which
 * generates a program, opens the blocks that aren't active yet and groups the main lifts by week
 * code. The tests then compare set counts, the first set of the heaviest squat slot, or exercise
 * names. Dates are fixed, so the expected numbers don't depend on the day of the run.
 */
import { expect, test } from 'vitest'
import { getTransformedOrvaneSetValues } from '#/engine/newer/orvaneSets'
import type { ProgramDayLift } from '#/model/types'
import { generateProgram, openBlock } from './generateProgram'
import { createSampleDetails, type SampleLifter } from './sampleLifter'

const start = new Date('2025-01-06T12:00:00Z')
/** Five weeks of peaking, then the meet phase. */
const soon = new Date('2025-02-22T12:00:00Z')
/** Blocks of hypertrophy and strength in front of them. */
const later = new Date('2025-04-05T12:00:00Z')

/** The lifts of each week in front of the meet phase, by the week's code. */
function planWeeks(lifter: SampleLifter): Record<string, ProgramDayLift[]> {
  const details = createSampleDetails({ start, ...lifter })
  const program = generateProgram(details, null, start)
  // A copy, so that adding the days of other blocks leaves the generated program as it was.
  const days = { ...program.days }
  for (const { cycleID, status } of Object.values(program.blocks)) {
    if (status !== 'active') Object.assign(days, openBlock({ ...program, details, cycleID }).days)
  }
  // Relies on the meet phase being the last entry.
  const weeks = Object.values(program.weeks).slice(0, -1)
  return Object.fromEntries(
    weeks.map(({ blockType, startingWeek }) => [
      blockType,
      Object.values(days)
        .filter(day => day.week === startingWeek)
        .flatMap(({ mainLifts = [] }) => mainLifts),
    ]),
  )
}

/** The movement's sets in each week. */
const countSets = (weeks: Record<string, ProgramDayLift[]>, movement: string) =>
  Object.values(weeks).map(lifts =>
    lifts.reduce((sum, { exercise, sets }) => sum + (exercise.movement === movement ? Number(sets) : 0), 0),
  )

test('in front of a meet the work falls, and the accessories give way at once', () => {
  const weeks = planWeeks({ meet: soon })
  expect(Object.keys(weeks)).toEqual(['P4T1_3', 'P4T2_3', 'P41_3', 'P42_3', 'P43_3'])
  // Squats climb to 12 sets in the third week and then drop to 8, while the accessory stays at two
  // from the first week on.
  expect(countSets(weeks, 'SQ')).toEqual([10, 11, 12, 10, 8])
  expect(countSets(weeks, 'LA')).toEqual([2, 2, 2, 2, 2])
})

test('however little the lifter does, an accessory has two sets', () => {
  const weeks = planWeeks({ meet: soon, volume: 0, bio: { sleep: 0, historicRecovery: 0 } })
  // The set folds equal weeks into one value, so a single week with another count fails.
  expect(new Set(countSets(weeks, 'LA'))).toEqual(new Set([2]))
})

test('a goal that was answered for the older engine counts where there is no other', () => {
  // Both newer answers are empty, which leaves index 1 to decide.
  const data = { programIndex: 1, programIndexOrvane: null, programOrvane: undefined }
  const details = createSampleDetails({ start, meet: soon, data })
  expect(generateProgram(details, null, start).profile.currentProgram).toBe('powerbuilding')
  expect(planWeeks({ meet: soon, data })).toEqual(planWeeks({ meet: soon, program: 'powerbuilding' }))
})

test.each([
  ['a rested lifter', {}, [10, 11, 13, 14], 4],
  ['a tired lifter', { sleep: 0, historicRecovery: 0 }, [8, 9, 10, 11], 3],
] as const)('before, only the lifts of %s grow', (_, bio, squats, accessories) => {
  const weeks = planWeeks({ meet: later, bio })
  // The digit after H4 keeps codes such as H41_3 and passes over those with a T there.
  const block = Object.fromEntries(Object.entries(weeks).filter(([code]) => /^H4\d/.test(code)))
  expect(countSets(block, 'SQ')).toEqual(squats)
  expect(countSets(block, 'LA')).toEqual(squats.map(() => accessories))
})

test.each([
  ['powerlifting', '1', 1],
  ['equipped', '31', 1],
  // So few sets that the session has but one.
  ['equipped', '31', 0],
] as const)('the heaviest %s session peaks with singles (slot %s, volume %i)', (program, type, volume) => {
  const bio = volume === 0 ? { sleep: 0, historicRecovery: 0 } : {}
  const weeks = planWeeks({ meet: soon, program, volume, bio })
  const singles = ['P41_3', 'P42_3', 'P43_3'].map(code => {
    const lift = weeks[code]!.find(({ exercise }) => exercise.movement === 'SQ' && exercise.type === type)!
    // The first set is the top one; its reps and RPE come as arrays, hence the nested expectation
    // below.
    const { reps, rpe } = getTransformedOrvaneSetValues(lift, Number(lift.sets))[0]!.data
    return [reps, rpe]
  })
  expect(singles).toEqual([
    [[1], [7]],
    [[1], [8]],
    [[1], [9]],
  ])
})

test.each<SampleLifter>([
  { program: 'powerbuilding', days: 3, weaknesses: [0, 0, 0] },
  { program: 'powerbuilding', days: 4, weaknesses: [1, 1, 1] },
  { program: 'powerlifting', days: 5, weaknesses: [2, 2, 2] },
])('no accessory stands twice in a week of $program on $days days', lifter => {
  for (const [code, lifts] of Object.entries(planWeeks({ meet: later, ...lifter }))) {
    const accessories = lifts.filter(({ exercise }) => Number(exercise.type) > 10)
    const names = accessories.map(({ exercise }) => exercise.exerciseName)
    // Keeps each name that has stood earlier in the week: a, b, a leaves a. The week's code is the
    // message on failure.
    expect(
      names.filter((name, index) => names.indexOf(name) !== index),
      code,
    ).toEqual([])
  }
})
