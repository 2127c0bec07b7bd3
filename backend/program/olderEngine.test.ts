/*
 * Plans weeks for sample lifters and compares them with fixed expectations. Most main-lift tests
 * go through readSets, which plans a week and passes one lift on to getDaySetValues, so they check
 * the planner and the app's reading of its prescription together. The others look at the planned
 * days or the volume landmarks directly. Details and volume data are built anew for each plan, so
 * no test depends on another.
 */
import { describe, expect, test } from 'vitest'
import { getDaySetValues } from '#/engine/older/liftSettings'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ProgramDay } from '#/model/types'
import type { WeekBlockCode } from '#/model/weekCode'
import { planOlderWeek } from './olderEngine'
import { createSampleDetails, type SampleLifter } from './sampleLifter'
import { createVolumeData } from './volumeData'

const max: ExerciseSettings['max'] = { amount: 100, units: 'kg', isEstimate: false, date: '2025-01-06' }

/** The sets of a slot as the app shows them, with a load in percent of the max on top. */
function readSets(lifter: SampleLifter, code: WeekBlockCode, slot: string, readiness = 2) {
  const details = createSampleDetails({ engine: 'pyrrel', ...lifter })
  const lifts = planOlderWeek(details, createVolumeData(details, null), code).flatMap(day => day.mainLifts)
  // A slot is movement plus session letter, such as "SQA". A week without it fails on the next
  // statement instead of returning no sets.
  const lift = lifts.find(({ exercise }) => `${exercise.movement}${exercise.type}` === slot)!
  const { sets } = getDaySetValues({
    lift,
    exerciseDetails: { exerciseShortcode: lift.exercise.exerciseShortcode!, max },
    day: { readiness: [readiness, readiness, readiness, readiness] } as ProgramDay,
    week: { blockType: code },
    userProgramData: details.userProgramData,
  })
  return sets
}

test('a peak leads up to a heavy single, however long it is', () => {
  const weeks: WeekBlockCode[] = ['P5T2_1', 'P51_1', 'P52_1', 'P53_1', 'P54_1']
  const read = (slot: string) =>
    weeks.map(code => {
      const [{ reps, rpe } = { reps: [], rpe: [] }] = readSets({ data: { intensity: 2 } }, code, slot)
      return `${reps}@${rpe}`
    })
  expect(read('SQA')).toEqual(['3@7.5', '3@7.5', '2@8', '2@8.5', '1@9'])
  expect(new Set(read('SQB'))).toEqual(new Set(['3@7']))
})

test('a good day adds practice to a lone single, not a second one', () => {
  const beginner: SampleLifter = { level: 'beginner', days: 3 }
  expect(readSets(beginner, 'P54_1', 'DLA').map(set => set.reps)).toEqual([[1]])
  // The planner gives a back-off even to a lift with one set. The set added at readiness 4 takes
  // its three practice reps from there.
  expect(readSets(beginner, 'P54_1', 'DLA', 4).map(set => set.reps)).toEqual([[1], [3]])
})

// The last case sets the squat apart from the general intensity: the back-off has to be divided by
// the very top set that the app will pick.
test.each([{ intensity: 0 }, { intensity: 1 }, { intensity: 2 }, { intensity: 0, intensitySquat: 2 }])(
  'the sets behind a top set are as heavy at every intensity (%j)',
  data => {
    const [top, next] = readSets({ data }, 'P53_1', 'SQA')
    // The second percentage is a share of the top set, so the product is its share of the max. The
    // top set cancels out, which leaves the chart's value for three reps at RPE 6.
    expect(top!.percentage[0]! * next!.percentage[0]!).toBeCloseTo(0.832, 3)
  },
)

test('a week in front of a falling block leads up to it', () => {
  const countBench = (code: WeekBlockCode) =>
    ['BNA', 'BNB', 'BNC', 'BND'].reduce((sum, slot) => sum + readSets({}, code, slot).length, 0)
  // A peak falls from its MRV, 12, to its MEV, 8. The week in front takes the middle: (12 + 8) / 2
  // = 10.
  expect([countBench('P5T2_1'), countBench('P51_1'), countBench('P54_1')]).toEqual([10, 12, 8])
})

test("easy weeks before the first block go by the lifter's own volume", () => {
  const count = (lifter: SampleLifter) => readSets(lifter, 'B81_1', 'SQA').length
  // Sets follow from total reps here, six to a set and rounded up: three sets stand for 13 to 18
  // reps, four for 19 to 24.
  expect([count({ level: 'beginner' }), count({ level: 'advanced' })]).toEqual([3, 4])
})

test('a deload halves the sets, and has four fifths of the load on the bar', () => {
  const read = (code: WeekBlockCode) => readSets({}, code, 'SQA').map(set => set.percentage[0]!)
  const [usual, deload] = [read('H51_1'), read('H55_1')]
  expect([usual.length, deload.length]).toEqual([4, 2])
  expect(Math.max(...deload) / usual[0]!).toBeCloseTo(0.8, 1)
  // Deloads have no back-off, so even in a strength block the sets share one load.
  expect(new Set(read('S55_1')).size).toBe(1)
})

test('undulating reps: a light session behind the heavy one, and no doubles before the peak', () => {
  const lifter: SampleLifter = { bio: { blockOrDUPPreference: 1 } }
  const read = (code: WeekBlockCode) =>
    ['BNA', 'BNB', 'BNC'].map(slot => readSets(lifter, code, slot)[0]!.reps[0])
  // The sessions add 0, 2 and -2 to the base. The second strength block starts from 5 - 1 = 4, and
  // its third session would have two reps but for the floor of three.
  expect([read('H51_1'), read('S51_2')]).toEqual([
    [6, 8, 4],
    [4, 6, 3],
  ])
})

describe('powerbuilding with upper and lower days', () => {
  const plan = (code: WeekBlockCode, days = 4) => {
    const details = createSampleDetails({
      ...{ engine: 'pyrrel', program: 'powerbuilding', split: 1, days },
      bio: { height: 165 },
      data: { powerbuilding: { plFocus: 2, upperFocus: 2, lowerFocus: 1 } },
    })
    return planOlderWeek(details, createVolumeData(details, null), code)
  }

  test('the accessories of each half stand on its days, as many of one as of the other', () => {
    const lower = ['QD', 'HM', 'GL', 'CF', 'AB']
    const countLower = plan('H51_1', 6).map(({ accLifts }) => [
      accLifts.filter(({ movement }) => lower.includes(movement!)).length,
      accLifts.length,
    ])
    // Each pair is lower-body accessories, then all of them. Upper days add up to 6 + 2 + 4 + 4 =
    // 16, lower days to 8 + 8 = 16.
    expect(countLower).toEqual([
      [0, 6],
      [0, 2],
      [8, 8],
      [0, 4],
      [0, 4],
      [8, 8],
    ])
  })

  test('no day has the competition deadlift under two names, and the peak practises the meet', () => {
    const read = (code: WeekBlockCode) =>
      plan(code).map(({ mainLifts }) => mainLifts.map(({ exercise }) => exercise.exerciseShortcode))
    // The catalogue's name for the lifter's own stance is turned into DL0 before the check for
    // taken exercises, so the second session has to move on to another exercise.
    expect(read('S51_1')[3]).toEqual(['DL0', 'DL126'])
    expect(read('P51_1')[2]).toContain('BN47')
    expect(read('S51_1')[2]).not.toContain('BN47')
  })
})

test('sessions of a lift that share a day share what a day can hold', () => {
  const read = (level: SampleLifter['level']) =>
    createVolumeData(createSampleDetails({ engine: 'pyrrel', level, days: 3, split: 1 }), null)
  const { squat, bench } = read('advanced')
  const { deadlift } = read('beginner')
  // On a single day the limits are 7, 9 and 4.5 sets. Times the hypertrophy share of 1.2 that
  // makes 8.4, 10.8 and 5.4, then rounded.
  expect([squat, bench, deadlift].map(({ hypertrophy }) => hypertrophy.MRV)).toEqual([8, 11, 5])
})

test('the next block of a kind trains the same muscles with other exercises', () => {
  const details = createSampleDetails({ engine: 'pyrrel', days: 3 })
  const read = (code: WeekBlockCode) =>
    planOlderWeek(details, createVolumeData(details, null), code).flatMap(day => day.accLifts)
  const [first, second] = [read('H51_1'), read('H51_2')]
  expect(second.map(({ movement }) => movement)).toEqual(first.map(({ movement }) => movement))
  const codes = first.map(({ exercise }) => exercise.exerciseShortcode)
  expect(second.filter(({ exercise }) => codes.includes(exercise.exerciseShortcode))).toEqual([])
})

test.each<WeekBlockCode>(['H51_1', 'H51_2'])(
  'Romanian deadlifts stay away from the day before the heaviest deadlift (%s)',
  code => {
    const details = createSampleDetails({ engine: 'pyrrel', program: 'powerbuilding', days: 4 })
    const days = planOlderWeek(details, createVolumeData(details, null), code)
    const hamstrings = days.map(({ accLifts }) =>
      accLifts.flatMap(({ movement, exercise }) => (movement === 'HM' ? [exercise.exerciseShortcode] : [])),
    )
    // This secures the premise: if the heaviest deadlift moved to another day, the hamstring
    // expectation below would prove nothing.
    expect(days[3]!.mainLifts[0]!.exercise).toMatchObject({ movement: 'DL', type: 'A' })
    expect(hamstrings).toEqual([['HM15'], [], ['HM300'], []])
  },
)

test('the muscles that a powerbuilder has chosen get the most accessory work', () => {
  // The order matters: the lifter's focus is an index into these lists.
  const HALVES = [
    ['LT', 'BI', 'CH', 'SH', 'TR'],
    ['CF', 'GL', 'HM', 'QD'],
  ]
  /** Of a muscle in a week: with so many for all of them nobody gets more. */
  const MOST_SETS = 12
  // 4 × 2 × 5 × 5 = 200 lifters. The lower half has only four muscles, so focus 4 wraps around to
  // 0.
  const lifters = [3, 4, 5, 6].flatMap(days =>
    [0, 1].flatMap(split =>
      [0, 1, 2, 3, 4].flatMap(plFocus =>
        [0, 1, 2, 3, 4].map(upperFocus => ({ days, split, plFocus, chosen: [upperFocus, upperFocus % 4] })),
      ),
    ),
  )
  const broken = lifters.filter(({ days, split, plFocus, chosen: [upperFocus = 0, lowerFocus = 0] }) => {
    const data = { powerbuilding: { plFocus, upperFocus, lowerFocus } }
    const details = createSampleDetails({ engine: 'pyrrel', program: 'powerbuilding', days, split, data })
    const week = planOlderWeek(details, createVolumeData(details, null), 'H52_1').flatMap(day => day.accLifts)
    return HALVES.some((muscles, half) => {
      const work = muscles.map(muscle =>
        week.reduce((sum, { movement, sets }) => sum + (movement === muscle ? Number(sets) : 0), 0),
      )
      const own = work[[upperFocus, lowerFocus][half]!]!
      // Two ways to fail: another muscle gets more, or all get the same below the limit. Sets of
      // 8, 8, 8, 8 fail, while 12, 12, 12, 12 pass.
      return own < Math.max(...work) || (own === Math.min(...work) && own < MOST_SETS)
    })
  })
  expect(broken).toEqual([])
})

test('a fourth bench session practises the lift itself while it peaks', () => {
  const details = createSampleDetails({
    ...{ engine: 'pyrrel', level: 'beginner', days: 5 },
    bio: { historicWorkload: 0, sleep: 2 },
  })
  const read = (code: WeekBlockCode) =>
    planOlderWeek(details, createVolumeData(details, null), code)
      .flatMap(day => day.mainLifts)
      .find(({ exercise }) => exercise.movement === 'BN' && exercise.type === 'D')?.exercise.exerciseShortcode
  // While peaking, D sessions count as practice and try the competition lift first. Without a
  // fourth session both reads would be undefined and the test would fail.
  expect([read('S51_1'), read('P51_1')]).toEqual(['BN310', 'BN0'])
})
