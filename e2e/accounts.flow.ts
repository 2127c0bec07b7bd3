/*
 * Goes through signing in, staying signed in, signing out and resetting a password, on the app's
 * real screens. Each test makes its own lifter, so neither depends on the other's password or
 * session. Failed attempts come before the successful one, since they need the sign-in form, which
 * a success leaves behind.
 */
import { expect, test } from 'vitest'
import { mailsTo } from '../backend/testing/admin'
import { createLifter, PASSWORD } from './lifter'
import { eventually, openPhone, type Page } from './phone'

const NEW_PASSWORD = 'front-squat'

async function signIn(page: Page, email: string, password: string) {
  await page.getByLabel('Email').fill(email)
  await page.getByLabel('Password', { exact: true }).fill(password)
  await page.getByRole('button', { name: 'Sign In' }).click()
}

/**
 * The Dashboard tab serves as the sign that somebody is signed in.
 */
const home = (page: Page) => page.getByRole('tab', { name: 'Dashboard' })

async function signOut(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click()
  await page.getByRole('button', { name: 'Settings' }).click()
  await page.getByRole('button', { name: 'Sign Out' }).click()
  await page.getByRole('link', { name: 'Sign in' }).click()
}

test('a lifter signs in, is remembered, and stays signed in until they sign out', async () => {
  const { email } = await createLifter()
  const { page, line, problems } = await openPhone()
  for (let press = 0; press < 2; press++) await page.getByRole('button', { name: 'Next' }).click()
  await page.getByRole('button', { name: 'Get Started' }).waitFor()
  await page.getByRole('link', { name: 'Sign in' }).click()

  await signIn(page, email, 'short')
  await page.getByText('Password is too short').waitFor()
  await signIn(page, email, 'not-this-one')
  await page.getByText('Invalid email or password').waitFor()
  // The password is right this time, so the message must come from the missing connection and
  // differ from the one for a wrong password.
  line.cut()
  await signIn(page, email, PASSWORD)
  await page.getByText('Unable to log in. Please check your connection and try again.').waitFor()
  line.restore()
  await page.getByRole('checkbox', { name: 'Remember me' }).click()
  await signIn(page, email, PASSWORD)
  await home(page).waitFor()

  // Their screens need no connection, nor any waiting.
  line.cut()
  await page.reload()
  await home(page).waitFor({ timeout: 8000 })
  // `count` doesn't wait: it looks at the page in the moment after the Dashboard tab has appeared.
  expect(await page.getByText('Initializing...').count()).toBe(0)
  line.restore()

  await signOut(page)
  // Remember me keeps the address over a sign-out, but the password field has to be empty.
  await eventually(async () => expect(await page.getByLabel('Email').inputValue()).toBe(email))
  expect(await page.getByLabel('Password', { exact: true }).inputValue()).toBe('')
  await signIn(page, email, PASSWORD)
  await home(page).waitFor()
  expect(problems).toEqual([])
})

test('a forgotten password is reset by mail', async () => {
  const { email } = await createLifter()
  const { page } = await openPhone({ path: '/sign-in' })
  await page.getByRole('link', { name: 'Forgot password?' }).click()
  // The sign-in screen has an Email field too and may still be in the page, so the last one is
  // meant.
  await page.getByLabel('Email').last().fill('nobody@example.com')
  await page.getByRole('button', { name: 'Send Email' }).click()
  await page.getByText('Account not found').waitFor()
  await page.getByLabel('Email').last().fill(email)
  await page.getByRole('button', { name: 'Send Email' }).click()
  await page.getByText('An email has been sent.').waitFor()

  const [mail] = await mailsTo(email)
  // The mail's link opens in a page of its own, and the app stays on its screen meanwhile.
  const mailbox = await page.context().newPage()
  await mailbox.goto(mail!.link)
  await mailbox.locator('input[type=password]').first().fill(NEW_PASSWORD)
  await mailbox.getByRole('button').click()
  // Closing the page straight after the click could cut off the request that stores the new
  // password.
  await mailbox.waitForLoadState()
  await mailbox.close()

  // The old password is tried first: after a sign-in with the new one there would be no form left
  // to try it on.
  await signIn(page, email, PASSWORD)
  await page.getByText('Invalid email or password').waitFor()
  await signIn(page, email, NEW_PASSWORD)
  await home(page).waitFor()
})
