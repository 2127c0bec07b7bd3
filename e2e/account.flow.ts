import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import { createLifter, PASSWORD } from './lifter'
import { openPhone, type Page } from './phone'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click()

async function signIn(page: Page, email: string) {
  await page.getByLabel('Email').fill(email)
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD)
  await press(page, 'Sign In')
  await page.getByRole('tab', { name: 'Profile' }).click()
}

async function give(page: Page, password: string) {
  const field = page.getByRole('textbox', { name: 'Password' }).last()
  await field.fill(password)
  await field.press('Enter')
}

const countDays = async (home: string) => (await adminDb.list(`${home}/programDays`)).length

test('a lifter who deletes his account leaves nothing behind, and another one loses nothing', async () => {
  const [lifter, other] = await Promise.all([createLifter(), createLifter()])
  const [{ page, problems }, { page: tablet }] = await Promise.all([
    openPhone({ path: '/sign-in' }),
    openPhone({ path: '/sign-in' }),
  ])
  await Promise.all([page, tablet].map(device => signIn(device, lifter.email)))
  await press(page, 'Settings')
  await page.getByRole('button', { name: /^Account/ }).click()

  await press(page, 'Delete Account')
  await page.getByText('This action cannot be undone.').waitFor()
  await press(page, 'Delete Account')
  await give(page, 'short')
  await page.getByText('Password is too short').waitFor()
  await give(page, 'not-this-one')
  await page.getByText('Your current password is incorrect, please try again').waitFor()
  const days = await countDays(other.home)
  expect(await countDays(lifter.home)).toBe(days)

  await give(page, PASSWORD)
  await Promise.all([page, tablet].map(device => device.getByRole('link', { name: 'Sign in' }).waitFor()))
  expect(await adminDb.get(lifter.home)).toBeUndefined()
  expect(await countDays(lifter.home)).toBe(0)
  expect(await countDays(other.home)).toBe(days)
  expect(problems).toEqual([])
})
