/*
 * Takes three sample lifters from week 1 to the final phase of their program and checks each week
 * on the way. `startProgram` prepares the walk, signs the lifter in and starts the reads on which
 * `checkIn` waits. The loop then alternates: the walk trains a week, and the check-in goes through
 * the app's own store. What the walk reads back afterwards must fit the week that the loop has
 * counted.
 */
import { expect, test } from 'vitest'
import { createSampleDetails, type SampleLifter } from '../../../backend/program/sampleLifter'
import { startWalk } from '../../../backend/testing/walkProgram'
import { createTrainingDays, WEEK_DAYS } from '#/model/trainingDays'
import type { EndOfWeekSheetState, ProgramModifier } from '#/state/slices/endOfWeekSheet'
import { Store } from '#/state/store'
import { signInLifter, stateWhere } from '#/state/testing'
import { getProgramDays, getProgramWeeks, mirrorProgramDocuments } from '../documents/listeners'
import { answerCheckin, arrival } from '../testing'
import { endOfWeekCheckin } from './endOfWeekCheckin'

type Change = [modifier: ProgramModifier, answers: Partial<EndOfWeekSheetState>]

const OTHER_DAYS = createTrainingDays('monday', 'wednesday', 'saturday')
/**
 * The test recognises this change by identity (`changes[week - 1] === otherDays`), so a lifter
 * whose days change needs this very constant; a copy would skip the check of the new days.
 */
const otherDays: Change = ['trainingDays', { newTrainingDays: OTHER_DAYS }]
const otherWeaknesses: Change = ['weaknesses', { newWeaknesses: { squat: 2, bench: 1, deadlift: 0 } }]
const otherFocus: Change = ['pbFocus', { newPBFocuses: { plFocus: 5, upperFocus: 4, lowerFocus: 1 } }]

const start = new Date('2025-01-08T12:00:00Z') // a Wednesday: the program begins with a partial week
const meet = new Date('2025-07-05T12:00:00Z')

/**
 * The keys of `changes` are the weeks whose check-in makes the change. Its result is looked for
 * one week later: with `4: otherDays`, week 5 must have the new training days.
 */
const LIFTERS: [name: string, lifter: SampleLifter, changes: Record<number, Change>][] = [
  [
    'older engine with a bridge and planned deloads',
    { engine: 'pyrrel', bio: { deloadPreference: 0 }, data: { bridgeBlocksYN: 1, bridgeBlocks: 1 } },
    { 2: otherWeaknesses, 4: otherDays, 6: otherWeaknesses },
  ],
  [
    'older engine, powerbuilding with deloads when needed',
    { engine: 'pyrrel', program: 'powerbuilding' },
    { 1: otherFocus, 4: otherDays, 6: otherFocus },
  ],
  ['newer engine, powerbuilding', { program: 'powerbuilding' }, { 3: otherWeaknesses }],
]

async function startProgram(lifter: SampleLifter) {
  const walk = await startWalk(createSampleDetails({ start, meet, ...lifter }))
  await signInLifter(walk.email)
  await Promise.all([
    Store.dispatch(getProgramWeeks()),
    Store.dispatch(getProgramDays()),
    mirrorProgramDocuments(),
  ])
  return walk
}

async function checkIn(week: number, [modifier, answers]: Partial<Change> = []) {
  // A check-in may only start once the store itself has the week's days as trained, so this waits
  // until the days have been answered and no status is `pending`.
  await stateWhere(({ firestore: { answered, data } }) => {
    const statuses = data.programWeeks?.[`week${week}`]?.trainingDayStatus
    return answered.programDays && statuses && !statuses.includes('pending')
  })
  // The other modifiers keep their values from the sheet; a week without a change sets none to
  // true and checks in without modifications.
  const { programModifiers } = Store.getState().endOfWeekSheet
  answerCheckin(week, {
    ...answers,
    programModifiers: { ...programModifiers, ...(modifier && { [modifier]: true }) },
  })
  await Store.dispatch(endOfWeekCheckin({ withProgramModifications: modifier !== undefined }))
  await arrival()
}

const title = '%s: each check-in leads to a week that can be trained'
test.each(LIFTERS)(title, { timeout: 90_000 }, async (_, lifter, changes) => {
  const walk = await startProgram(lifter)
  // Declared outside the loop because the last expectation needs it: after the final check-in it
  // is the number of the week that the profile must have reached.
  let week = 1
  for (; !(await walk.isInFinalPhase()); week++) {
    const { cycleID, trainingDayStatus, trainingDays } = (await walk.readWeek(week))!
    expect(await walk.readProfile()).toMatchObject({ currentWeek: week, currentBlock: cycleID })
    // Days count from 1 while the statuses count from 0, so the status at index 0 belongs to day
    // 1.
    const days = await Promise.all(trainingDayStatus.map((_, index) => walk.readDay(week, index + 1)))
    expect(days.map(day => day?.status)).toEqual(trainingDayStatus)
    // Without a pending day there would be nothing left to train in this week.
    expect(trainingDayStatus).toContain('pending')
    if (changes[week - 1] === otherDays) expect(trainingDays).toEqual(WEEK_DAYS.map(day => OTHER_DAYS[day]))

    await walk.trainWeek(8)
    await checkIn(week, changes[week])
  }
  expect(await walk.readProfile()).toMatchObject({ currentWeek: week })
})
