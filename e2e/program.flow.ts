/*
 * Drives one lifter through a whole program in the browser on a faked clock, and checks in the
 * database what the screens have saved. Each training week runs openCheckin, then the buttons that
 * end that check-in, then beginWeek. openCheckin moves the clock six days and beginWeek one more,
 * so both have to run for every week, in that order, or the date of the meet at the end would not
 * come out.
 */
import { expect, test } from 'vitest'
import { DAY } from '#/model/dates'
import type { ProgramDetails } from '#/model/detailsTypes'
import type { MeetDayRecord } from '#/model/meetDay'
import { createProgram, findDay, logNextSet, signIn, startSession } from './lifter'
import { eventually, openPhone } from './phone'
import { answer, choose, heading, type Question } from './questions'

/**
 * Entries without an answer are passed with what the pages already hold. That is how the max from
 * the meet and the earlier lifting style get into the new program's details.
 */
const nextProgram: Question[] = [
  ['Select what to focus on'],
  ['Select your powerlifting frequency preference', page => choose(page, 'Same Day')],
  ['When would you like to start?'],
  ['Do you want to set your own meet/test date?', page => choose(page, 'No')],
  ['What are your current maxes?'],
  ['What are your lifting styles?'],
  ['Where do you struggle the most with your lifts?'],
]

test('a lifter goes through a whole program, from its first session over the meet to the next program', async () => {
  const program = await createProgram()
  const { page, problems } = await openPhone({ path: '/sign-in' })
  // The clock stands half a day after the start and then moves by whole days, so it keeps that
  // distance from the beginning of each program day. The reload starts the app again under the
  // faked clock.
  await page.clock.install({ time: program.start.getTime() + DAY / 2 })
  await page.reload()
  const pass = (days: number) => page.clock.fastForward(days * DAY)
  const press = (name: string) => page.getByRole('button', { name }).first().click()
  // Several steps have a button of the same name, such as "Next", so the click is limited to one
  // step's group. A click that matches more than one element would fail.
  const pressIn = (group: string, name: string) =>
    page.getByRole('group', { name: group }).getByRole('button', { name }).click()

  /**
   * Trains what is left of the week, and says at the check-in on its Sunday how it was. What they want comes from page
   * 6 on.
   */
  async function openCheckin({ isPeakingNext = false } = {}) {
    await program.trainWeek()
    // From day 0 of the week to day 6, its Sunday.
    await pass(6)
    await page.getByRole('tab', { name: 'Dashboard' }).click()
    await press('Complete Week & Check In')
    if (isPeakingNext) await press('OK')
    await pressIn('Step 1', 'Begin Check-in')
    for (const step of [2, 3, 4, 5]) await pressIn(`Step ${step}`, 'Next')
  }
  // The check-ins of weeks 4 and 6 go on past step 6, while those of the other weeks end there.
  async function reviewBlock() {
    await pressIn('Step 6', 'Next')
    await pressIn('Step 7', 'Save')
  }
  async function beginWeek(name: string) {
    await heading(page, name).waitFor()
    await page.getByText('Preparing your next week').waitFor({ state: 'detached' }) // or a day would pass for the server
    await pass(1)
  }

  await signIn(page, program.email)
  await startSession(page)
  await logNextSet(page, 'Comp Squat', '150')
  await press('Review and End Session')
  await page.getByRole('button', { name: 'Finish Workout' }).press('Enter')
  await findDay(page, 'Day 2').waitFor()
  // The screen can move on before the server has the finished day, so the database is polled until
  // it does.
  await eventually(async () => expect((await program.readWeek(1))!.trainingDayStatus[0]).toBe('complete'))
  await openCheckin()
  await pressIn('Step 6', 'Complete Week')
  await beginWeek('Week 2')

  await openCheckin()
  await page.getByRole('checkbox', { name: 'Competition Lifting Styles' }).click()
  await pressIn('Step 6', 'Modify Program')
  await choose(page, 'Sumo')
  await press('Next')
  await beginWeek('Week 3')

  await openCheckin()
  await pressIn('Step 6', 'Complete Week')
  await beginWeek('Week 4')

  // Another block: it takes other days and more sets.
  await openCheckin({ isPeakingNext: true })
  await reviewBlock()
  await pressIn('Step 8', 'Next')
  await press('5 sets')
  await press('Change Days')
  // The new day goes in before the old one comes out: Monday, Tuesday, Thursday and Friday become
  // five days, then four again with Saturday in place of Friday.
  await press('Saturday')
  await press('Friday')
  await pressIn('Step 9', "Let's Go")
  await beginWeek('Week 5')
  // The list runs from Monday to Sunday.
  expect((await program.readWeek(5))!.trainingDays).toEqual([true, true, false, true, false, true, false])
  expect((await program.readDay(5, 1))!.mainLifts![0]!.sets).toBe(5)

  await openCheckin()
  await pressIn('Step 6', 'Complete Week')
  await beginWeek('Week 6')

  await openCheckin()
  await reviewBlock()
  await pressIn('Step 8', "Let's Go")
  await beginWeek('Final Phase')

  await pass(12)
  // Half a day from the start, six weeks of 6 + 1 days and the 12 days just passed: 0.5 + 42 + 12
  // = 54.5. A change to the number of weeks above changes this sum too.
  const meetDay = new Date(program.start.getTime() + 54.5 * DAY)
  const today = meetDay.toLocaleDateString('en-US', { month: 'long', day: 'numeric' })
  await page.getByText(today, { exact: true }).waitFor()
  await press('Saturday - Meet Day')
  for (const lift of ['Squat', 'Bench', 'Deadlift']) await pressIn(`${lift} first attempt`, 'Good')
  await press('Complete Meet')
  for (const step of [1, 2, 3]) await pressIn(`Step ${step}`, 'Next')
  await pressIn('Step 4', 'Finish Review')
  await press('Yes')
  const meet = (await program.read<MeetDayRecord>('program/meetDay'))!

  await press('Configure Next Training Cycle')
  await press("Let's Go!")
  await answer(page, nextProgram)
  await heading(page, 'Week 1').waitFor()
  const { userLiftingData } = (await program.read<ProgramDetails>('program/programDetails'))!
  // Only first attempts were marked as good, so the squat's new max has to be the weight of its
  // first attempt.
  expect(userLiftingData).toMatchObject({
    squat: { max: meet.squat!.first.attempt.weight },
    deadlift: { style: 1 },
  })
  expect(problems).toEqual([])
})
