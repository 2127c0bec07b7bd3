/*
 * Plays one lifter's session on a small phone: a day is skipped and unskipped, then a workout that
 * became active elsewhere is cancelled in favour of another day. The steps go through the page,
 * while the statuses of week 1 are polled in the database, where they may change a moment later.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import type { ProgramWeek, TrainingDayStatus } from '#/model/types'
import { createLifter, findDay, signIn } from './lifter'
import { eventually, openPhone } from './phone'

test('a lifter skips a day, takes it back, and ends a forgotten workout before they start another one, which they cancel', async () => {
  const { email, home } = await createLifter()
  const week = `${home}/programWeeks/week1`
  const getStatuses = async () => ((await adminDb.get(week)) as unknown as ProgramWeek).trainingDayStatus
  const expectStatuses = (...statuses: TrainingDayStatus[]) =>
    eventually(async () => expect(await getStatuses()).toEqual(statuses))

  const { page } = await openPhone({ path: '/sign-in', width: 360, height: 640 })
  const press = (name: string) => page.getByRole('button', { name }).click()
  await signIn(page, email)
  await findDay(page, 'Day 2').click()

  // The dashboard goes along to another week.
  await press('Next day')
  await press('Close')
  await page.getByRole('heading', { name: 'Week 2' }).waitFor()
  await findDay(page, 'Day 1').click()
  // From Week 2 Day 1 this leads to Week 1 Day 2, as the week has two days. The skip therefore
  // lands in the second status.
  await press('Previous day')

  await press('Skip session?')
  await press('Scheduling')
  await press('Previous day')
  // The day before has its own question, still folded up.
  await page.getByRole('button', { name: 'Skip session?', expanded: false }).waitFor()
  await press('Next day')
  await expectStatuses('pending', 'skipped')
  await press('Unskip Session')
  await expectStatuses('pending', 'pending')

  // On another device.
  await adminDb.write([
    { path: week, merge: { trainingDayStatus: ['active', 'pending'] } },
    { path: `${home}/programDays/week1_1`, merge: { status: 'active' } },
    { path: home, merge: { activeWorkout: { week: 1, day: 1 } } },
  ])
  // "Resume Session" on Day 1 shows that the other device's change has arrived; only then can Day
  // 2 meet the active workout.
  await press('Previous day')
  await page.getByRole('button', { name: 'Resume Session' }).waitFor()
  await press('Next day')
  await press('Start Session')
  await page.getByText('Week 1 Day 1 is currently active.').waitFor()
  await press('Cancel Active')
  await page.getByText('General Warmup').waitFor()
  await expectStatuses('pending', 'pending')

  await press('Continue')
  await press('Next')
  // Day 2 becomes active only after the warmup pages, not at "Start Session".
  await expectStatuses('pending', 'active')
  await press('Cancel Workout')
  await page.getByRole('tab', { name: 'Dashboard', selected: true }).waitFor()
  await expectStatuses('pending', 'pending')
})
