/*
 * Trains a day offline, set by set, with a reload after the second set, and ends it from the
 * keyboard. Once the connection is back, the day, its week and the workout history must all hold
 * the three sets.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import type { PerformancePost } from '#/model/exerciseTypes'
import type { ProgramDay, ProgramWeek } from '#/model/types'
import { createLifter, findDay, logNextSet, openTraining, resumeSession, signIn } from './lifter'
import { eventually, openPhone } from './phone'

test('a lifter trains a whole day without connection, with a restart in the middle, and loses no set', async () => {
  const { email, home } = await createLifter()
  const { page, line } = await openPhone({ path: '/sign-in' })
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click()
  const log = (weight?: string) => logNextSet(page, 'Comp Squat', weight)

  await signIn(page, email)
  await findDay(page).click()
  line.cut()
  await press('Start Session')
  await press('Continue')
  await press('Next')

  await log('150')
  const focused = () => page.evaluate(() => document.activeElement?.getAttribute('aria-label'))
  await expect.poll(focused).toMatch(/^Set T.*done$/) // the keyboard goes on from there
  await log('145')
  // The next one is of the same kind, and has its load from this one.
  await page.getByText('~142.5-147.5 kg').waitFor()
  await page.reload()
  await openTraining(page)
  await resumeSession(page)
  // No weight is typed here, so the set takes the 145 of the one before. The stored weights are
  // therefore 150, 145 and 145.
  await log()

  await press('Review and End Session')
  // Pressed by key, as a lifter at a keyboard would.
  await page.getByRole('button', { name: 'Finish Workout' }).press('Enter')
  const dashboard = page.getByRole('tab', { name: 'Dashboard', selected: true })
  await dashboard.waitFor()
  // A browser's way back doesn't lead into the finished workout.
  await page.getByRole('tab', { name: 'Train' }).click()
  await page.waitForURL('**/train') // the browser's history follows a moment later
  await page.goBack()
  await dashboard.waitFor()

  line.restore()
  const read = async <Document>(path: string) => (await adminDb.get(`${home}/${path}`)) as unknown as Document
  await eventually(async () => {
    const day = await read<ProgramDay>('programDays/week1_1')
    expect(day.status).toBe('complete')
    // Sets are stored under the keys 1, 2 and 3, and JavaScript lists such keys in ascending
    // order, so the weights come in the order of the sets.
    expect(Object.values(day.mainLifts![0]!.performance!).map(({ weight }) => weight)).toEqual([
      '150',
      '145',
      '145',
    ])
    expect((await read<ProgramWeek>('programWeeks/week1')).trainingDayStatus).toEqual(['complete', 'pending'])
  })
  const [history] = await adminDb.list(`${home}/workoutHistory`)
  // Only the squat was trained, so the history has no entry for another lift.
  const [squats, ...others] = history!.fields.performances as PerformancePost[]
  expect(Object.keys(squats!.lift.performance!)).toEqual(['1', '2', '3'])
  expect(others).toEqual([])
})
