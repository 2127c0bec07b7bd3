/*
 * Checks how stored maxes follow the training that a lifter has logged. A helper fills an
 * in-memory database with up to three weekly sessions and, if asked, a stored max, and returns a
 * check-in of week 3 that applies the writes of learnMaxes. Most tests then compare the stored
 * amount with a number worked out by hand, some after a second check-in that must change nothing.
 * The others cover heavy sets and the estimates for a new program, which have to agree with what
 * was learned.
 */
import { expect, test } from 'vitest'
import { DAY } from '#/model/dates'
import type { ExerciseMax, SetPerformance } from '#/model/exerciseTypes'
import type { ProgramDay, ProgramDayLift, Readiness } from '#/model/types'
import { Memory } from '../simulation/memory'
import { recordTraining } from './heavySets'
import { estimateMaxes } from './maxes'
import type { StoredProgram } from './storedProgram'
import { learnMaxes } from './trainingMaxes'
import { createSampleDetails } from '../program/sampleLifter'

const NOW = new Date('2025-02-09T20:00:00Z')
const HOME = 'users/lifter'
const daysAgo = (days: number) => new Date(NOW.getTime() - days * DAY)

/**
 * Holds just a part of a program, hence the cast. Each week has one entry in trainingDayStatus,
 * for the one day that train stores.
 */
const program = {
  details: createSampleDetails(),
  weeks: {
    week1: { startingWeek: 1, blockType: 'P41_1', expectedDate: '01/20/25', trainingDayStatus: ['complete'] },
    week2: { startingWeek: 2, blockType: 'P42_1', expectedDate: '01/27/25', trainingDayStatus: ['complete'] },
    week3: { startingWeek: 3, blockType: 'P43_1', expectedDate: '02/03/25', trainingDayStatus: ['complete'] },
  },
} as unknown as StoredProgram

/**
 * Text, as it is typed: '0' reps are a failed set, while an empty string says nothing about the
 * set.
 */
type Logged = [weight: string, reps: string, rpe: string]

/** Three weeks with one session each, the last one yesterday. */
async function train(
  code: string,
  sessions: readonly (readonly Logged[])[],
  max?: Partial<ExerciseMax>,
  plan?: Partial<ProgramDayLift>,
) {
  const db = new Memory()
  const writes = sessions.map((sets, index) => {
    const performance = Object.fromEntries(
      sets.map(([weight, reps, rpe], set) => [set + 1, { weight, reps, rpe, units: 'kg' } as SetPerformance]),
    )
    const exercise = { movement: 'SQ', type: 'A', exerciseShortcode: code }
    // The sessions fall on 25 January, 1 February and 8 February, each within the week of the
    // program that it belongs to.
    const day = { sessionStart: daysAgo(15 - 7 * index), mainLifts: [{ ...plan, exercise, performance }] }
    return { path: `${HOME}/programDays/week${index + 1}_1`, set: day as unknown as ProgramDay & object }
  })
  await db.write(writes as unknown as Parameters<Memory['write']>[0])
  // An empty object gives a typed max of 200 kg that is older than all three sessions. Without the
  // argument the exercise has no document at all.
  if (max) {
    const stored = { amount: 200, units: 'kg', isEstimate: false, date: daysAgo(30), ...max }
    await db.write([{ path: `${HOME}/exercises/${code}`, set: { max: stored } }])
  }
  const context = { uid: 'lifter', db, now: NOW, findUser: async () => undefined }
  // With 3 as the last week, learnMaxes reads weeks 2 and 3 and leaves out week 1. The writes are
  // applied, so a second call starts from what the first one stored.
  const checkIn = async () => db.write(await learnMaxes(context, program, 3))
  const maxOf = (exercise: string) =>
    db.read<{ max?: ExerciseMax }>(`${HOME}/exercises/${exercise}`)?.max?.amount
  return { db, context, checkIn, maxOf }
}

// On the chart a single at RPE 10 is the max itself.
const single = (weight: number): Logged[] => [[String(weight), '1', '10']]

// From 200, one check-in can reach 180 to 206. In the first row week 1 is out of reach, so (202 +
// 206) / 2 = 204. Sixty kilograms at RPE 6 only give a lower bound below 200, and 9 reps are more
// than MOST_REPS, so neither moves the max. A failed 196 is an upper bound and pulls it down to
// 196, unless another set of the session gives an estimate.
test.each<[what: string, sessions: Logged[][], max: Partial<ExerciseMax>, expected: number]>([
  ['follows the mean of the last two weeks', [single(100), single(202), single(206)], {}, 204],
  ['rises by 3 % at most', [[], single(230), single(230)], {}, 206],
  ['falls by 10 % at most', [[], single(150), single(150)], {}, 180],
  [
    'takes the best set of a session',
    [
      [],
      [],
      [
        ['150', '1', '10'],
        ['204', '1', '10'],
      ],
    ],
    {},
    204,
  ],
  [
    'is not lowered by easy sets or by many reps',
    [
      [],
      [],
      [
        ['60', '5', '6'],
        ['90', '9', '9'],
      ],
    ],
    {},
    200,
  ],
  ['rises when all was too easy', [[], [], [['180', '5', '5']]], {}, 206],
  ['falls to a load that was failed', [[], [], [['196', '0', '10']]], {}, 196],
  [
    'is not lowered by a failed set when others tell more',
    [[], [], [['190', '0', '10'], ...single(200)]],
    {},
    200,
  ],
  ['is not moved by a set without reps', [[], [], [['150', '', '']]], {}, 200],
  ['stays when it is newer than the training', [[], single(230), single(230)], { date: NOW }, 200],
])('a max %s', async (_, sessions, max, expected) => {
  const { checkIn, maxOf } = await train('SQ0', sessions, max)
  await checkIn()
  expect(maxOf('SQ0')).toBe(expected)
  // The new max is dated NOW, later than every session, so nothing is learned twice. Otherwise 206
  // would go on rising to 212.
  await checkIn()
  expect(maxOf('SQ0')).toBe(expected)
})

// The first load allows a max of up to 167.5 / 0.83 = 201.8, and down to one load step less; 200
// lies between, so it stays. RPE 7 isn't the planned 8, so that set is estimated from the chart
// instead. With reps missing, 201.8 is multiplied by the chart's share for 5 reps over that for 3,
// both at RPE 9, although 8 was logged.
test.each<[what: string, sets: Logged[], expected: number]>([
  [
    'stays when the first set was done as asked, for the load was rounded up',
    [
      ['167.5', '5', '8'],
      ['172.5', '5', '8'],
    ],
    200,
  ],
  ['rises when it was easier', [['167.5', '5', '7']], 205.5],
  [
    'falls when reps are missing, whatever the effort was filled in as',
    [
      ['167.5', '5', '8'],
      ['167.5', '3', '8'],
    ],
    192.5,
  ],
])('beside a plan of 5 reps at 83 %, a max %s', async (_, sets, expected) => {
  const volume = { HR_HIGH_INTENSITY: { reps: [5], rpe: [8], percentage: [0.83] } }
  const { checkIn, maxOf } = await train('SQ3', [[], [], sets], {}, { volume } as Partial<ProgramDayLift>)
  await checkIn()
  expect(maxOf('SQ3')).toBe(expected)
})

test('a rep that is missing in a light set costs little, for the heavy one was done', async () => {
  // The first set gives 180 / 0.9 = 200. The missing rep only scales that by the ratio of two
  // chart shares, down to 195.5; the 145 kg themselves aren't turned into a max.
  const volume = { HR_HIGH_INTENSITY: { reps: [1], rpe: [8], percentage: [0.9] } }
  const plan = {
    sets: 2,
    dropset: true,
    dropPercentage: 0.8,
    dropRepAdj: 5,
    volume,
  } as Partial<ProgramDayLift>
  const sets: Logged[] = [
    ['180', '1', '8'],
    ['145', '4', '6.5'],
  ]
  const { checkIn, maxOf } = await train('SQ3', [[], [], sets], {}, plan)
  await checkIn()
  expect(maxOf('SQ3')).toBe(195.5)
})

test('estimates of variations move with the competition lift; typed ones stay', async () => {
  const { db, checkIn, maxOf } = await train('SQ0', [[], single(230), single(230)], {})
  const max = { amount: 100, units: 'kg', date: daysAgo(30) }
  // SQ3 is a plain estimate and takes its usual share: 0.9 × 206 = 185.4, stored as 185.5. SQ11
  // was learned and keeps its own ratio to the old max: 100 / 200 × 206 = 103. SQ5 was typed and
  // isn't followed.
  await db.write([
    { path: `${HOME}/exercises/SQ3`, set: { max: { ...max, amount: 180, isEstimate: true } } },
    { path: `${HOME}/exercises/SQ5`, set: { max: { ...max, isEstimate: false } } },
    { path: `${HOME}/exercises/SQ11`, set: { max: { ...max, isEstimate: true, isLearned: true } } },
  ])
  await checkIn()
  // 90 % of the new max, and 3 % more than before.
  expect([maxOf('SQ3'), maxOf('SQ5'), maxOf('SQ11')]).toEqual([185.5, 100, 103])
})

test('a lifter who has changed from pounds to kilograms gets their estimates in kilograms', async () => {
  const { db, context, checkIn } = await train('SQ0', [[], single(230), single(230)])
  const max = { units: 'lb', isEstimate: true, isLearned: true, date: daysAgo(30) }
  // The exercise is already set to kilograms while its max is still in pounds.
  const store = (code: string, amount: number) =>
    db.write([{ path: `${HOME}/exercises/${code}`, set: { units: 'kg', max: { ...max, amount } } }])
  const read = (code: string) => db.read<{ max: ExerciseMax }>(`${HOME}/exercises/${code}`)?.max
  await store('SQ0', 440)
  await store('SQ3', 400)
  // 440 lb are 199.6 kg, and 3 % more is 205.6, stored as 205.5. SQ3 keeps its ratio: 181.4 /
  // 199.6 × 205.5 = 186.8, stored as 187.
  await checkIn()
  expect(read('SQ0')).toMatchObject({ amount: 205.5, units: 'kg' })
  expect(read('SQ3')).toMatchObject({ amount: 187, units: 'kg' })

  // Back in pounds, so that estimateMaxes has to convert as well: 181.4 × 226 / 205.5 = 199.5.
  await store('SQ3', 400)
  const lift = { max: 226 } // a tenth more
  await estimateMaxes(
    { userLiftingData: { squat: lift, bench: lift, deadlift: lift }, unitsIndex: 1 },
    context,
  )
  expect(read('SQ3')).toMatchObject({ amount: 199.5, units: 'kg' })
})

test('what was learned from a variation outlives the next program', async () => {
  const { context, checkIn, maxOf } = await train('SQ3', [[], single(150), single(150)], { amount: 150 })
  // The singles confirm 150, so the amount stays, but the max is now stored as learned.
  await checkIn()
  const lift = { max: 200 }
  await estimateMaxes(
    { userLiftingData: { squat: lift, bench: lift, deadlift: lift }, unitsIndex: 1 },
    context,
  )
  // At its usual 90 % of 200, SQ3 would have become 180. SQ5 was never trained and gets an
  // estimate from the new squat.
  expect([maxOf('SQ3'), maxOf('SQ5')]).toEqual([150, 170])
})

test('a day without a start moves a max once', async () => {
  const { db, checkIn, maxOf } = await train('SQ0', [[], [], single(230)], { date: daysAgo(8) })
  // The session now counts as 6 February, the middle of its week. That is after the max of 1
  // February, so the first check-in raises it, but before 9 February, the date of the raised one,
  // so the second does nothing.
  await db.write([{ path: `${HOME}/programDays/week3_1`, update: { sessionStart: null } }])
  await checkIn()
  await checkIn()
  expect(maxOf('SQ0')).toBe(206)
})

test('a day on which the lifter felt weak lowers nothing when they were as weak as expected', async () => {
  const { db, checkIn, maxOf } = await train('SQ0', [[], [], single(188)], {})
  // The single is divided by the form expected at this rating, which brings 188 back to 200. Taken
  // as it is, it would lower the max to 188.
  await db.write([{ path: `${HOME}/programDays/week3_1`, update: { readiness: [0, 2, 2, 2] } }])
  await checkIn()
  expect(maxOf('SQ0')).toBe(200)
})

// Both lifts are dropped by isLight before their sets are read, so there is no session left to
// learn from.
test.each<[what: string, lift: Partial<ProgramDayLift>, readiness: Readiness, sets: Logged[]]>([
  [
    'the last reps of a bridge lift',
    { isBridge: true, totalReps: 20, repsPerSet: [3, 6], percentage: 0.65, rpe: [7] },
    [2, 2, 2, 2],
    [...Array.from({ length: 3 }, (): Logged => ['130', '6', '7']), ['130', '2', '7']],
  ],
  ['the easy sets of a deload that was asked for', {}, [5, 2, 2, 2], [['150', '5', '4']]],
])('%s leave a max where it is', async (_, lift, readiness, sets) => {
  const { db, checkIn, maxOf } = await train('SQ0', [[], [], sets], {}, lift)
  await db.write([{ path: `${HOME}/programDays/week3_1`, update: { readiness } }])
  await checkIn()
  expect(maxOf('SQ0')).toBe(200)
})

test('heavy sets count for the exercise that was done, and in pounds to the pound', async () => {
  const { db, context } = await train('SQ3', [[], [], []])
  const set = { weight: '132', reps: '1', rpe: '9', units: 'lb' }
  // SQ3 was planned and SQ0 done in its place for the block, so the entry belongs in the history
  // of SQ0.
  const exercise = { movement: 'SQ', exerciseShortcode: 'SQ3', blockPreferenceExerciseShortcode: 'SQ0' }
  // The list is as a device has written it that didn't know of the set.
  const day = { mainLifts: [{ liftID: 0, exercise }], loggedSets: { mainLifts: { 0: { 1: set } } } }
  await db.write([{ path: `${HOME}/programDays/week3_1`, update: day }])
  const writes = await recordTraining(context, program, 3)
  const heavy = writes.find(({ path }) => /SQ0\/history\/.*_3_rpe10$/.test(path))
  // In steps of five pounds it would be four more.
  expect(heavy).toMatchObject({ set: { units: 'lb', amount: 138.5 } })
})

test("the lifter's own exercises learn too, and a deleted one stays deleted", async () => {
  // Both log the same single, but only the first has an exercise document. An exercise with
  // neither a document nor a place in the catalogue counts as deleted, and learnLift returns
  // nothing for it, so old training can't bring it back.
  const kept = await train('_SQUAT', [[], [], single(150)], { amount: 150 })
  const deleted = await train('_SQUAT', [[], [], single(150)])
  await Promise.all([kept.checkIn(), deleted.checkIn()])
  expect([kept.maxOf('_SQUAT'), deleted.maxOf('_SQUAT')]).toEqual([150, undefined])
})
