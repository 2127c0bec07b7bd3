import { inject } from 'vitest'
import { DEFAULT_PROJECT } from '../backend/defaultProject'
import { createSampleDetails } from '../backend/program/sampleLifter'
import { adminDb } from '../backend/testing/admin'
import { PASSWORD } from '../backend/testing/client'
import { startWalk } from '../backend/testing/walkProgram'
import { getCalendarDay, getIsoWeekday, getMidnight } from '#/model/dates'
import { createFixtureProgram } from '#/program/fixtureProgram'
import { newAddress, type Page } from './phone'

export { PASSWORD }

/** An account with the small program, made without the app. */
export async function createLifter() {
  const email = newAddress()
  const service = `http://127.0.0.1:${inject('backendPorts').auth}/identitytoolkit.googleapis.com/v1`
  const response = await fetch(`${service}/accounts:signUp?key=${DEFAULT_PROJECT}`, {
    method: 'POST',
    body: JSON.stringify({ email, password: PASSWORD }),
  })
  const { localId } = (await response.json()) as { localId: string }
  const home = `users/${localId}`
  const { profile, documents } = createFixtureProgram()
  await adminDb.write([
    { path: home, merge: profile },
    ...Object.entries(documents).map(([path, fields]) => ({ path: `${home}/${path}`, set: fields })),
  ])
  return { email, home }
}

/** What the small program lacks for the making of another one. */
export const answers = {
  userBioData: {
    birthday: new Date('1990-06-15'),
    height: 180,
    bodyweight: 90,
    goalWeight: 90,
    genderIndex: 0,
  },
  userLiftingData: { squat: { max: 200 }, bench: { max: 140 }, deadlift: { max: 240 } },
}

/** An account with a program that begins on the next Monday, and what the lifter does outside the browser. */
export async function createProgram({ weeks = 8 } = {}) {
  const today = getCalendarDay(new Date(), 'UTC')
  const monday = today - getIsoWeekday(today) + 8
  const start = getMidnight(monday, 'UTC')
  const walk = await startWalk(
    createSampleDetails({ start, meet: getMidnight(monday + 7 * weeks - 2, 'UTC') }),
  )
  await adminDb.write([{ path: walk.home, merge: createFixtureProgram().profile }])
  return { ...walk, start }
}

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click()

/** From the sign-in page to the training calendar. */
export async function signIn(page: Page, email: string) {
  await page.getByLabel('Email').fill(email)
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD)
  await press(page, 'Sign In')
  await page.getByRole('tab', { name: 'Train' }).click()
}

/** A training day in the tab that is shown: the home lists them, too. */
export const findDay = (page: Page, day = 'Day 1') => page.getByRole('button', { name: day }).first()

/** From the calendar to the first set, with the answers that are filled in. */
export async function startSession(page: Page) {
  await findDay(page).click()
  await press(page, 'Start Session')
  await press(page, 'Continue')
  await press(page, 'Next')
}

/** With a line that doesn't answer, too, the app is there after a moment. */
export const openTraining = (page: Page) => page.getByRole('tab', { name: 'Train' }).click({ timeout: 5000 })

/**
 * Back to a workout that runs already. As soon as the device knows of it, the training tab and the day's card open on it;
 * before, the card opens the day.
 */
export async function resumeSession(page: Page) {
  const set = page.getByRole('button', { name: /^Set/ }).first()
  const day = findDay(page)
  const resume = page.getByRole('button', { name: 'Resume Session' })
  await set.or(day).filter({ visible: true }).first().waitFor()
  if (!(await set.isVisible())) await day.click()
  await set.or(resume).filter({ visible: true }).first().waitFor()
  if (!(await set.isVisible())) await resume.click()
  await set.waitFor()
}

/** On the workout's screen: the first set of a lift that isn't logged, with a load in kilograms if not the one filled in. */
export async function logNextSet(page: Page, lift: string, weight?: string) {
  const sets = `//*[.="${lift}"]/following::*[starts-with(@aria-label, "Set ")]`
  await page.locator(`xpath=${sets}[not(contains(@aria-label, ", done"))]`).first().click()
  if (weight) await page.getByRole('textbox', { name: 'Weight' }).last().fill(weight)
  await press(page, 'Done')
  await page.getByText('Performance', { exact: true }).waitFor({ state: 'detached' })
}

/** From any tab to where blocks and training splits are set up. */
export async function openProgramDesign(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click()
  for (const name of ['Settings', /^Training/, 'Program Design']) await press(page, name)
}

/** Ends the last week of a block, which is trained, and leaves all about the next one as it is. */
export async function enterNextBlock(page: Page) {
  const pressIn = (step: number, name: string) =>
    page
      .getByRole('group', { name: `Step ${step}` })
      .getByRole('button', { name })
      .click()
  await page.getByRole('tab', { name: 'Dashboard' }).click()
  await press(page, 'Complete Week & Check In')
  await pressIn(1, 'Begin Check-in')
  for (const step of [2, 3, 4, 5, 6]) await pressIn(step, 'Next')
  await pressIn(7, 'Save')
  await pressIn(8, 'Next')
  await pressIn(9, "Let's Go")
}
