/*
 * Follows one set from the workout into the analytics, then onto a favorite card, and finds both
 * the card and the bests again after a reload. The line is cut before the set is logged and stays
 * cut to the end, so all these numbers have to come from what the device holds.
 */
import { expect, test } from 'vitest'
import { createLifter, logNextSet, openTraining, signIn, startSession } from './lifter'
import { openPhone } from './phone'

test('a set is in the analytics as soon as it is logged, and its exercise gets a card without connection', async () => {
  const { email } = await createLifter()
  const { page, line, problems } = await openPhone({ path: '/sign-in' })
  const press = (name: string) => page.getByRole('button', { name }).last().click()
  const openAnalytics = async () => {
    await page.getByRole('tab', { name: 'Profile' }).click()
    await page.getByRole('tab', { name: 'Analytics' }).click()
  }
  await signIn(page, email)
  await page.goto(new URL('/profile', page.url()).href) // asks for the check-ins before the sign-in service has answered
  await openAnalytics()
  // The analytics are seen empty first, while there is still a connection.
  await page.getByText('0.0/10').waitFor()
  await openTraining(page)
  await startSession(page)
  line.cut()
  await logNextSet(page, 'Comp Squat', '102.5')
  await openAnalytics()
  await page.getByRole('button', { name: /^Comp Squat.*102\.5 kg/ }).waitFor()

  await press('Add Favorite')
  await press('Comp Squat, favorite')
  await page.getByText('1/6 exercise slots selected.').waitFor()
  await press('Close')
  // A pattern minds upper and lower case, so this finds the card and not the row called "Comp
  // Squat" that was awaited above.
  const card = page.getByRole('button', { name: /^COMP SQUAT 102\.5 kg/ })
  await card.waitFor()

  await page.reload()
  await openAnalytics()
  await card.click()
  await press('Trends')
  await page.getByRole('menuitem', { name: 'Rep Maxes' }).click()
  await page.getByRole('heading', { name: 'Comp Squat - Bests' }).waitFor()
  await page.getByText('102.5 kg', { exact: true }).first().waitFor()
  expect(problems).toEqual([])
})
