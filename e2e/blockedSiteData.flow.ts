/*
 * Trains and logs food in a browser opened with site data blocked, then reloads and signs in
 * again. Two sets are logged while the line is cut and one food after it is back. The database is
 * polled until both have arrived, and after the reload the app has to show the workout and the
 * food again from what was sent.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import type { ProgramDay } from '#/model/types'
import { createLifter, logNextSet, resumeSession, signIn, startSession } from './lifter'
import { eventually, openPhone } from './phone'
import { press } from './questions'

test('a lifter whose browser keeps nothing trains, and has what was sent when they are back', async () => {
  const { email, home } = await createLifter()
  const { page, line, problems } = await openPhone({ path: '/sign-in', blocksSiteData: true })
  const food = page.getByRole('slider', { name: 'Hour of white rice, cooked' })
  await signIn(page, email)
  await startSession(page)

  line.cut()
  // Neither set can be sent yet, so the app has to hold both until the line is restored.
  for (const weight of ['100', '105']) await logNextSet(page, 'Comp Squat', weight)
  await page.getByRole('button', { name: '105 kg x' }).waitFor()
  line.restore()
  await page.getByRole('tab', { name: 'Nutrition' }).click()
  await press(page, 'Search for a food')
  await page.getByRole('textbox', { name: 'Search for a food' }).fill('white rice')
  await page.getByRole('button', { name: 'Add White rice, cooked' }).first().click()
  await press(page, 'Next')
  await press(page, 'Save')
  await food.waitFor()
  // This has to pass before the reload, which would drop whatever the page still held unsent. The
  // keys '1' and '2' are the two logged sets.
  await eventually(async () => {
    const day = (await adminDb.get(`${home}/programDays/week1_1`)) as unknown as ProgramDay
    expect(Object.keys(day.mainLifts![0]!.performance ?? {})).toEqual(['1', '2'])
    expect(await adminDb.list(`${home}/foodlog`)).toHaveLength(1)
  })

  await page.reload()
  // The reload ended the sign-in too, so the lifter starts from the link again.
  await page.getByRole('link', { name: 'Sign in' }).click()
  await signIn(page, email)
  await resumeSession(page)
  await page.getByRole('button', { name: '105 kg x' }).waitFor()
  await page.getByRole('tab', { name: 'Nutrition' }).click()
  await food.waitFor()
  expect(problems).toEqual([])
})
