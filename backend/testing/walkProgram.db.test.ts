/*
 * Runs sample lifters through their programs against the database and compares what is stored
 * before and after each step. The first test goes week by week up to the meet for three lifters,
 * and then ends the program twice. The others look closely at a single check-in: how scores change
 * the sets of the next week, and that a repeated or late call changes nothing. They drive the
 * program through a walk, while `adminDb` and direct function calls set up what a walk can't.
 */
import { expect, test } from 'vitest'
import { DAY } from '#/model/dates'
import type { ProgramDetails } from '#/model/detailsTypes'
import { createTrainingDays } from '#/model/trainingDays'
import type { CycleStructure, ProgramDay, VolumeData } from '#/model/types'
import { functions } from '../functions'
import { createSampleDetails, type SampleLifter } from '../program/sampleLifter'
import { adminDb } from './admin'
import { startWalk, type CheckIn } from './walkProgram'

type Walk = Awaited<ReturnType<typeof startWalk>>

const start = new Date('2025-01-08T12:00:00Z') // a Wednesday: the program begins with a partial week
const meet = new Date('2025-07-05T12:00:00Z')

const newWeaknesses = { squat: 2, bench: 1, deadlift: 0 }
/**
 * The test recognises a change of days by comparing with the object `changesDays` itself, so the
 * table below has to hold that very object and not a copy.
 */
const changesWeaknesses = { programModifiers: { weaknesses: true }, newWeaknesses }
const changesDays = {
  programModifiers: { trainingDays: true },
  newTrainingDays: createTrainingDays('monday', 'wednesday', 'saturday'),
}
const changesFocus = {
  programModifiers: { pbFocus: true },
  newPBFocuses: { plFocus: 5, upperFocus: 4, lowerFocus: 1 },
}

/**
 * The keys of the last element are week numbers: the check-in of that week carries the changes,
 * and the other weeks are checked in without any.
 */
const LIFTERS: [name: string, lifter: SampleLifter, changes: Record<number, CheckIn['changes']>][] = [
  [
    'newer engine',
    { program: 'powerlifting' },
    { 1: changesWeaknesses, 3: changesWeaknesses, 5: changesDays },
  ],
  [
    'older engine with a bridge and planned deloads',
    {
      engine: 'pyrrel',
      bio: { deloadPreference: 0 },
      data: { bridgeBlocksYN: 1, bridgeBlocks: 1 },
    },
    { 2: changesWeaknesses, 4: changesDays, 6: changesWeaknesses },
  ],
  [
    'older engine, powerbuilding with deloads when needed',
    { engine: 'pyrrel', program: 'powerbuilding' },
    { 1: changesFocus, 4: changesDays, 6: changesFocus },
  ],
]

/**
 * Days without a document are dropped, and the others stay in the order of the week.
 */
const readDays = async (walk: Walk, week: number): Promise<ProgramDay[]> => {
  const days = await Promise.all([1, 2, 3, 4, 5, 6, 7].map(day => walk.readDay(week, day)))
  return days.filter(day => day !== undefined)
}

/**
 * The profile at `walk.home` is not part of this snapshot, so its `currentWeek` may move between
 * two snapshots that have to be equal.
 */
const readAll = (walk: Walk) =>
  Promise.all(
    ['program', 'programWeeks', 'programBlocks', 'programDays'].map(name =>
      adminDb.list(`${walk.home}/${name}`),
    ),
  )

const timeout = 60_000 // 600 calls one after the other, which take 2 s on an idle machine
test.each(LIFTERS)('%s: from the first day to the meet', { timeout }, async (_, lifter, changes) => {
  const walk = await startWalk(createSampleDetails({ ...lifter, start, meet }))
  const { programNumber } = (await walk.read<CycleStructure>('program/cycleStructure'))!
  expect(programNumber).toEqual(expect.any(Number))
  let lastWeek = 0
  while (!(await walk.isInFinalPhase())) {
    const { currentWeek, currentBlock } = await walk.readProfile()
    // Weeks have to follow each other without a gap or a repeat: the counter goes up by one a
    // round, whatever the profile says.
    expect(currentWeek).toBe(++lastWeek)
    const week = (await walk.readWeek(currentWeek))!
    const days = await readDays(walk, currentWeek)
    expect(week).toMatchObject({ cycleID: currentBlock, status: 'pending' })
    // The same status is stored twice, in the day and in its week. Both have to agree, in number
    // and in order.
    expect(days.map(({ status }) => status)).toEqual(week.trainingDayStatus)
    // Changes on the way may rewrite days, but these must still belong to the program that was
    // created at the start.
    expect(new Set(days.map(day => day.programNumber))).toEqual(new Set([programNumber]))

    await walk.trainWeek(8)
    const report = { scores: { squat: 5, bench: 2 }, changes: changes[currentWeek] }
    await walk.checkIn(report)
    if (report.changes === changesDays) {
      const { trainingDays } = (await walk.readWeek(currentWeek + 1))!
      // The list begins with Monday, so Monday, Wednesday and Saturday are the indices 0, 2 and 5.
      expect(trainingDays).toEqual([true, false, true, false, false, true, false])
    }
    // Only weeks 3, 6, 9 and so on go past this line.
    if (currentWeek % 3) continue
    // The answer got lost, and the app tries again.
    const program = await readAll(walk)
    // The profile is already a week further here. That is why the number is passed along:
    // `checkIn` would end the following week instead.
    await walk.endWeek(currentWeek, report)
    expect(await readAll(walk)).toEqual(program)
  }
  // `lastWeek` is the last week that was checked in. The final phase is the week after it, and
  // nothing may be planned beyond that.
  expect(await walk.readWeek(lastWeek + 2)).toBeUndefined()
  const { userLiftingData } = (await walk.read<ProgramDetails>('program/programDetails'))!
  if (lifter.program !== 'powerbuilding')
    expect(userLiftingData.squat).toMatchObject({ weakness: 2, max: 160 })
  expect(await walk.read(`exercises/BN0/history/20250108_${lastWeek}_rpe10`)).toMatchObject({ type: 'rpe10' })

  const volumeOf = async () => ({
    details: await walk.read<ProgramDetails>('program/programDetails'),
    volumeData: await walk.read<VolumeData>('program/volumeData'),
  })
  const before = await volumeOf()
  await walk.trainWeek()
  await walk.endProgram({ squat: 3, bench: 0, deadlift: 4 })
  const after = await volumeOf()
  const isNewer = lifter.engine !== 'pyrrel'
  // The engines keep their volumes in different places: the newer one in the chosen sets for each
  // lift, the older one in the `MRV` of each lift. Both come out as squat, bench, deadlift.
  const setsOf = ({ details, volumeData }: typeof after) => {
    const chosen = details!.userProgramData.orvaneBlockTypePreferences?.hypertrophy?.volume
    const landmarks = (['squat', 'bench', 'deadlift'] as const).map(lift => volumeData![lift].hypertrophy.MRV)
    return isNewer ? [chosen!.SQ!, chosen!.BN!, chosen!.DL!] : landmarks
  }
  const [squat, bench, deadlift] = setsOf(before) as [number, number, number]
  // The upper limit is a fixed 40 for the newer engine. For the older one it grows with the lift's
  // frequency: 2 gives 16.
  const most = isNewer ? 40 : 8 * before.volumeData!.deadlift.hypertrophy.freq
  // Answer 3 takes a tenth off, 0 changes nothing and 4 adds a tenth up to the limit. With 20 sets
  // each that makes 18, 20 and 22, while a deadlift at 38 would come to 42 and stops at 40 for the
  // newer engine.
  expect(setsOf(after)).toEqual([Math.round(squat * 0.9), bench, Math.min(Math.round(deadlift * 1.1), most)])
  // Bench has another answer this time, so a second adjustment would show. The volumes must stay
  // as the first call left them.
  await walk.endProgram({ squat: 3, bench: 3, deadlift: 4 })
  expect(await volumeOf()).toEqual(after)
})

const countSets = (days: readonly ProgramDay[], movement: string): number =>
  days
    .flatMap(({ mainLifts = [] }) => mainLifts)
    .filter(({ exercise }) => exercise.movement === movement)
    .reduce((sum, { sets }) => sum + Number(sets), 0)

/** Two weeks before the end of a block, where there is room for more sets and for fewer. */
async function walkToSecondWeek(): Promise<Walk> {
  // Starting on a Monday avoids the partial first week that the other start date brings.
  const monday = new Date('2025-01-06T12:00:00Z')
  const walk = await startWalk(createSampleDetails({ start: monday, meet, volume: 2 }))
  await walk.trainWeek()
  await walk.checkIn()
  return walk
}

test('a week that was too easy or too hard changes the next one, around what the lifter has changed themselves', async () => {
  const walk = await walkToSecondWeek()
  const planned = await readDays(walk, 3)
  const [day] = planned
  const ownExercise = { ...day!.mainLifts![0]!.exercise, blockPreferenceExerciseShortcode: 'SQ1' }
  // `with` returns a new array, so `planned` keeps the original exercise for the comparisons
  // below.
  const mainLifts = day!.mainLifts!.with(0, { ...day!.mainLifts![0]!, exercise: ownExercise })
  await adminDb.write([{ path: `${walk.home}/programDays/week3_1`, update: { mainLifts } }])
  // Day 4 of week 3 is trained while week 2 is still open, so the adjustment meets a day that
  // already has logged sets.
  await walk.trainDays(3, [4])

  await walk.checkIn({ scores: { squat: 5, bench: 1 } })
  const adjusted = await readDays(walk, 3)
  // Squat 5 adds one set over the whole week and bench 1 takes two away. Deadlift has no score,
  // counts as 3 and keeps its sets.
  expect(countSets(adjusted, 'SQ') - countSets(planned, 'SQ')).toBe(1)
  expect(countSets(adjusted, 'BN') - countSets(planned, 'BN')).toBe(-2)
  expect(countSets(adjusted, 'DL')).toBe(countSets(planned, 'DL'))
  expect(adjusted[0]!.mainLifts![0]!.exercise).toEqual(ownExercise)
  for (const { sets, orvane } of adjusted.flatMap(each => each.mainLifts!))
    expect(orvane).toHaveLength(Number(sets) + 1)

  // The same call again is no second verdict and leaves the trained day alone.
  await walk.endWeek(2, { scores: { squat: 5, bench: 1 } })
  expect(await readDays(walk, 3)).toEqual(adjusted)
})

test.each(['orvane', 'pyrrel'] as const)(
  'a check-in that comes again days later leaves the sets alone, also at the end of a block: %s',
  async engine => {
    const monday = new Date('2025-01-06T12:00:00Z')
    const walk = await startWalk(createSampleDetails({ start: monday, meet, engine }))
    // The function is called directly with a context made here, because a call through the client
    // could not set `now` three days ahead.
    const context = {
      uid: walk.home.replace('users/', ''),
      db: adminDb,
      now: new Date(Date.now() + 3 * DAY),
      findUser: async () => undefined,
    }
    const scores = { finalSquat: 3, finalBench: 3, finalDeadlift: 3, finalUpperPull: 3 }
    // Each round covers one week of the first block, whose number is 0. The round whose check-in
    // leads into another block is the last one.
    for (let week = 1, isSameBlock = true; isSameBlock; week++) {
      await walk.trainWeek()
      await walk.checkIn()
      isSameBlock = (await walk.readProfile()).currentBlock === 0
      // The next week has begun before the late call arrives, so a second adjustment would have
      // logged sets to disturb.
      await walk.trainDays(week + 1, [1])
      const before = await readAll(walk)
      // Puts the profile back to the week that has just ended, as if the step forward had never
      // been stored. In the first round it goes from 2 to 1, and the call has to bring it to 2
      // again.
      await adminDb.write([{ path: walk.home, merge: { currentWeek: week } }])
      // The check-in has already shown whether the block went on, and the late call has to be the
      // one that belongs to that case.
      const name = isSameBlock ? 'weekToWeekAdjustment' : 'endOfBlockAdjustment'
      await functions[`powerlifting-${name}`]!({ ...scores, week }, context)
      expect(await readAll(walk)).toEqual(before)
      expect(await walk.readProfile()).toMatchObject({ currentWeek: week + 1 }) // it leads on all the same
    }
  },
)
