/*
 * Runs the backend functions against an in-memory database and checks which changed answers reach
 * a program that is under way, and when. A helper creates a program for one lifter and returns
 * closures over the same database: some write details or call a function, the others read back
 * weeks, lifts and landmarks. The tests change stored data directly, then check in, answer or open
 * block 1. They compare the result with fixed values, with a reading from before, or with a second
 * lifter who changed nothing.
 */
import { expect, test } from 'vitest'
import type { ProgramDetails, UserProgramData } from '#/model/detailsTypes'
import { createTrainingDays } from '#/model/trainingDays'
import type { CompetitionLift, ProgramDay, ProgramWeek, VolumeData } from '#/model/types'
import { createSampleDetails, type SampleLifter } from '../program/sampleLifter'
import { Memory } from '../simulation/memory'
import type { StoredBlock } from './storedProgram'
import type { Fields } from './types'
import { functions } from '.'

// What a lifter changes between check-ins waits for the next block.

const HOME = 'users/lifter'
const meet = new Date('2025-07-05T12:00:00Z')

async function start(lifter: SampleLifter) {
  const db = new Memory()
  // The given lifter is spread last, so a test can replace the meet date, too.
  const details = createSampleDetails({ meet, ...lifter })
  const call = (name: string, data?: Fields) =>
    functions[`powerlifting-${name}`]!(data, {
      uid: 'lifter',
      db,
      now: new Date('2025-01-06T12:00:00Z'),
      findUser: async () => undefined,
    })
  await db.write([
    { path: HOME, set: {} },
    { path: `${HOME}/program/programDetails`, set: { ...details } },
  ])
  await call('createNewProgram')

  // Writes past the functions, so nothing is recalculated yet. It merges, so that answers a test
  // doesn't name stay as they were.
  const change = (userProgramData: Partial<UserProgramData>) =>
    db.write([{ path: `${HOME}/program/programDetails`, merge: { userProgramData } }])
  // A 3 for each lift says that the week went as planned, so that the scores give no reason to
  // change the sets.
  const scores = { finalSquat: 3, finalBench: 3, finalDeadlift: 3, finalUpperPull: 3 }
  const checkIn = (week: number) => call('weekToWeekAdjustment', { ...scores, week })
  const answer = (currentWeek: number, answers: Fields) =>
    call('endOfWeekMods', { ...scores, currentWeek, ...answers })
  const openNextBlock = () => call('createBlock', { cycleID: 1 })

  const weekOf = (number: number) => db.read<ProgramWeek>(`${HOME}/programWeeks/week${number}`)!
  // Reads one day document for each entry of trainingDayStatus, counted from 1: four entries in
  // week 2 lead to week2_1 up to week2_4. A day that isn't stored makes the test throw.
  const liftsOf = (number: number, lift: CompetitionLift) =>
    weekOf(number)
      .trainingDayStatus.flatMap(
        (_, index) => db.read<ProgramDay>(`${HOME}/programDays/week${number}_${index + 1}`)!.mainLifts!,
      )
      .filter(({ movement }) => movement === lift)
  const countSets = (number: number, lift: CompetitionLift) =>
    liftsOf(number, lift).reduce((sum, { sets }) => sum + Number(sets), 0)
  // Blocks count from 0, so cycleID 1 is the second one. Its week documents exist before it is
  // opened: the first test looks up the number and only then opens the block.
  const firstWeekOfNextBlock = () => [1, 2, 3, 4, 5, 6, 7].find(number => weekOf(number).cycleID === 1)!
  const readVolume = () => db.read<VolumeData>(`${HOME}/program/volumeData`)!
  return {
    ...{ db, details, change, checkIn, answer, openNextBlock },
    ...{ weekOf, liftsOf, countSets, firstWeekOfNextBlock, readVolume },
  }
}

const onSaturday = createTrainingDays('monday', 'tuesday', 'friday', 'saturday')
const toSaturday = { programModifiers: { trainingDays: true }, newTrainingDays: onSaturday }

/**
 * Changes the preferences of every block type, so it doesn't matter which type the next block has.
 * Only the squat's volume is raised; the other lifts keep theirs.
 */
function raiseSquats({ userProgramData }: ProgramDetails): Partial<UserProgramData> {
  const preferences = Object.entries(userProgramData.orvaneBlockTypePreferences!)
  const raised = preferences.map(([type, preference]) => [
    type,
    { ...preference, trainingDays: onSaturday, volume: { ...preference.volume, SQ: 24 } },
  ])
  return { orvaneBlockTypePreferences: Object.fromEntries(raised) }
}

test('the running block keeps its volume and days, but for the answers of its check-ins', async () => {
  const [changed, same] = await Promise.all([start({}), start({})])
  await changed.change(raiseSquats(changed.details))
  for (const lifter of [changed, same]) await lifter.checkIn(1)
  expect(changed.countSets(2, 'squat')).toBe(same.countSets(2, 'squat'))
  expect(changed.weekOf(2).trainingDays).toEqual(same.weekOf(2).trainingDays)

  // Both give the same answer, so the raised preferences remain the only difference between them.
  // The new days have to show in week 4, while its squat sets still match.
  for (const lifter of [changed, same]) await lifter.answer(2, toSaturday)
  for (const lifter of [changed, same]) await lifter.checkIn(3)
  expect(changed.weekOf(4).trainingDays).toEqual([true, true, false, false, true, true, false])
  expect(changed.countSets(4, 'squat')).toBe(same.countSets(4, 'squat'))

  const next = changed.firstWeekOfNextBlock()
  for (const lifter of [changed, same]) await lifter.openNextBlock()
  expect(changed.countSets(next, 'squat')).toBeGreaterThan(1.5 * same.countSets(next, 'squat'))
})

test('a block that an older version opened goes by the present answers, and by the same from then on', async () => {
  const lifter = await start({})
  const path = `${HOME}/programBlocks/Block0`
  // Storing the block without madeFrom leaves getProgramOf nothing to lay over the program, so the
  // present details and volume count.
  const { madeFrom, ...block } = lifter.db.read<StoredBlock>(path)!
  await lifter.db.write([{ path, set: block }])
  const planned = [1, 2, 3].map(week => lifter.countSets(week, 'squat'))
  // This check-in comes before the change and still meets the old answers. The next one comes
  // after it and must leave week 3 as planned, so the block has to hold on to the answers it met
  // here.
  await lifter.checkIn(1)
  await lifter.change(raiseSquats(lifter.details))
  await lifter.checkIn(2)
  expect([1, 2, 3].map(week => lifter.countSets(week, 'squat'))).toEqual(planned)
})

test('rep style and periodization of a fully manual lift come with the next block, without the questionnaire', async () => {
  const lifter = await start({ engine: 'pyrrel' })
  const choose = (choice: number) => {
    const blocks = { hypertrophy: choice, strength: choice, peaking: choice }
    return { squat: blocks, bench: blocks, deadlift: blocks }
  }
  const chosen = { blockOrDUP: choose(1), periodization: choose(1) }
  // Level 0 is given for the squat's hypertrophy only. The bench gets the same choices without
  // that level, and has to stay Linear with 0.
  await lifter.change({ ...chosen, guidanceLevelSquatHyp: 0 })
  await lifter.openNextBlock()
  const { squat, bench } = lifter.readVolume()
  expect(squat.hypertrophy).toMatchObject({ periodization: 'Alternating', blockOrDUP: 1 })
  expect(bench.hypertrophy).toMatchObject({ periodization: 'Linear', blockOrDUP: 0 })
  const repsOf = (lift: CompetitionLift) =>
    lifter.liftsOf(lifter.firstWeekOfNextBlock(), lift).map(({ volume }) => volume!.HR)
  // A Set compares objects by identity, so the reps are turned into text first. More than one
  // distinct text means that the squat sessions of one week differ in their reps.
  expect(new Set(repsOf('squat').map(work => JSON.stringify(work))).size).toBeGreaterThan(1)
})

test('other training days leave a frequency alone that the lifter has chosen themselves', async () => {
  const lifter = await start({ engine: 'pyrrel', days: 4 })
  const stored = lifter.readVolume()
  // The other landmarks are carried along, because squat is written as a whole.
  const landmarks = { ...stored.squat.hypertrophy, freq: 3.5, totalFreq: 4 }
  const squat = { ...stored.squat, hypertrophy: landmarks }
  await lifter.db.write([{ path: `${HOME}/program/volumeData`, update: { squat } }])
  await lifter.change({ guidanceLevelSquatHyp: 0 })
  const newTrainingDays = createTrainingDays('monday', 'tuesday', 'wednesday', 'friday', 'saturday')
  // The five days come after the spread and so replace the four of toSaturday.
  await lifter.answer(1, { ...toSaturday, newTrainingDays })
  expect(lifter.readVolume().squat.hypertrophy).toMatchObject({ freq: 3.5, totalFreq: 4 })
  await lifter.openNextBlock()
  const types = lifter
    .liftsOf(lifter.firstWeekOfNextBlock(), 'squat')
    .map(({ exercise }) => String(exercise.type))
  // A frequency of 3.5 in 4 sessions gives A, B, C and one L. They are sorted because their order
  // within the week doesn't matter here.
  expect(types.sort()).toEqual(['A', 'B', 'C', 'L'])
})

test.each(['powerlifting', 'powerbuilding'] as const)(
  'after a week that went as planned, the next one keeps its sets, also those of a lighter session: %s',
  async program => {
    const lifter = await start({ engine: 'pyrrel', program })
    const { squat } = lifter.readVolume()
    Object.assign(squat.hypertrophy, { freq: 2.5, totalFreq: 3 })
    await lifter.db.write([{ path: `${HOME}/program/volumeData`, update: { squat } }])
    // The running block was planned before the frequency became 2.5 in 3 sessions, so the next one
    // has to be opened to get the lighter session.
    await lifter.openNextBlock()
    const week = lifter.firstWeekOfNextBlock()
    const readSets = () =>
      lifter.liftsOf(week + 1, 'squat').map(({ exercise, sets }) => [exercise.type, sets])
    const planned = readSets()
    await lifter.checkIn(week)
    // Without an L in the plan, the comparison below would pass and say nothing about lighter
    // sessions.
    expect(planned.map(([type]) => type)).toContain('L')
    expect(readSets()).toEqual(planned)
  },
)

test('with another focus of a powerbuilding program the lifts give way to the accessories, too', async () => {
  const lifter = await start({ engine: 'pyrrel', program: 'powerbuilding' })
  const before = lifter.readVolume().bench.hypertrophy
  await lifter.change({ powerbuilding: { ...lifter.details.userProgramData.powerbuilding, plFocus: 4 } })
  // A check-in inside the running block must not touch the landmarks. They go down only when the
  // next block is opened.
  await lifter.checkIn(1)
  expect(lifter.readVolume().bench.hypertrophy).toEqual(before)
  await lifter.openNextBlock()
  const { bench, programVolume } = lifter.readVolume()
  expect(bench.hypertrophy.MRV).toBeLessThan(before.MRV)
  // The bench landmarks are stored a second time in programVolume, and both copies have to change
  // together.
  expect(programVolume!.bench).toEqual(bench)
})
