/*
 * Changes an account through the legacy screens, one after the other, and checks the results in
 * the database or by what the app accepts next. The sections depend on their order: the address is
 * changed with the password set just before, and the deletion first tries the old password, then
 * the new one. Each screen is opened by a fresh page load, so nothing is carried over in the
 * page's memory.
 */
import { expect, inject, test } from 'vitest'
import { DAY } from '#/model/dates'
import { adminDb } from '../backend/testing/admin'
import { createProgram, PASSWORD, signIn } from './lifter'
import { eventually, newAddress, openPhone, type Page } from './phone'

/**
 * Takes the last match, and a string has to be the button's whole name. For a pattern Playwright
 * ignores exact.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click()

async function type(page: Page, field: string, text: string) {
  const input = page.getByRole('textbox', { name: field, exact: true })
  await input.fill(text)
  // Enter hands the field in; these forms have no separate button pressed for it.
  await input.press('Enter')
}

async function openHidden(page: Page, screen: string) {
  await page.goto(`${inject('appUrl')}/development`)
  await press(page, screen)
}

test('on the legacy pages a lifter changes their body, their meet, their password and their address, and deletes their account', async () => {
  const { email, home } = await createProgram()
  const { page, line, problems } = await openPhone({ path: '/sign-in', width: 360, height: 640 })
  await signIn(page, email)

  await openHidden(page, 'ProfileSettingsStack')
  await press(page, 'Units Metric (kilograms, centimeters)')
  // A single word is refused. Two words are stored with capitals, so "ada strong" is expected as
  // "Ada Strong" below.
  await type(page, 'Name', 'ada')
  await page.getByText('Please enter your first and last name').waitFor()
  await press(page, 'OK')
  await type(page, 'Name', 'ada strong')
  await page.getByRole('button', { name: 'Units Standard (pounds/inches)' }).waitFor()
  // The weight is entered while nothing gets through and has to arrive by itself after the line is
  // restored.
  line.cut()
  await type(page, 'Bodyweight', '190')
  line.restore()
  await eventually(async () => {
    expect(await adminDb.get(home)).toMatchObject({
      name: 'Ada Strong',
      bodyweight: { value: 190, units: 0 },
    })
    // The program's details keep a weight of their own: 190 lb would be about 86.2 kg, not 85.
    // Only the choice of units has to agree with the profile.
    const { userBioData } = (await adminDb.get(`${home}/program/programDetails`))!
    expect(userBioData).toMatchObject({ bodyweight: 85, height: 178, unitsIndex: 0 })
  })

  await openHidden(page, 'Modify Meet Date')
  await press(page, /^When is your meet/)
  // The first ten characters of the ISO text are the day in UTC, such as 2030-05-01. Read back by
  // new Date, that is midnight UTC, which is the value expected in the database below.
  const meet = new Date(Date.now() + 100 * DAY).toISOString().slice(0, 10)
  await page.getByLabel('Date', { exact: true }).fill(meet)
  await press(page, 'OK')
  await press(page, 'NEXT')
  await page.getByText('Your program has been updated!').waitFor()
  const { userProgramData } = (await adminDb.get(`${home}/program/programDetails`))!
  expect(userProgramData).toMatchObject({ meetDate: new Date(meet) })

  await openHidden(page, 'PasswordSettingsStack')
  await type(page, 'Current Password', 'not-this-one')
  await type(page, 'New Password', 'bench-day')
  await type(page, 'Confirm Password', 'bench-day')
  await page.getByText('Your current password is incorrect, please try again').waitFor()
  // The failed try must have changed nothing, so the first password still counts as the current
  // one. All three fields are filled again.
  await type(page, 'Current Password', PASSWORD)
  await type(page, 'New Password', 'bench-day')
  await type(page, 'Confirm Password', 'bench-day')
  await page.getByText('Your password has been updated').waitFor()

  await openHidden(page, 'EmailSettingsStack')
  const address = newAddress()
  await type(page, 'New Email', address)
  // Accepting the new password here also proves that the change above took effect.
  await type(page, 'Password', 'bench-day')
  await page.getByText('Your email has been updated').waitFor()

  await openHidden(page, 'ProfileSettingsStack')
  await press(page, 'Delete Account')
  // The old password must no longer be enough to delete the account.
  await type(page, 'Enter current password', PASSWORD)
  await page.getByText('Your current password is incorrect, please try again').waitFor()
  await press(page, 'OK')
  await type(page, 'Enter current password', 'bench-day')
  await page.getByRole('link', { name: 'Sign in' }).waitFor()
  // Back at the sign-in link, the lifter's own document has to be gone already, as this is read
  // once and not polled.
  expect(await adminDb.get(home)).toBeUndefined()
  expect(problems).toEqual([])
})
