/*
 * Creates an account through the app's own pages and holds the answers to the questionnaires that
 * follow. signUp ends on the page of greeting, and the lists, run through answer, lead on from
 * there. The last name ties screen and database together: signUp makes it unique, and findHome
 * uses it to pick out the lifter's record.
 */
import { expect } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import { newAddress, type Page } from './phone'
import { answer, choose, enter, heading, press, type Question } from './questions'

export const PASSWORD = 'deadlift-day'

export const aboutTheLifter: Question[] = [
  ['What is your sex?', page => choose(page, 'Female')],
  [
    'When were you born?',
    async page => {
      await page.getByRole('button', { name: 'Birthday' }).click()
      // The click near the left edge puts the cursor in the month, so the digits are read as
      // month, day and year: 06, 15, 1968. The button's new label confirms the date.
      await page.getByLabel('Date', { exact: true }).click({ position: { x: 20, y: 20 } })
      await page.keyboard.type('06151968')
      await page.keyboard.press('Enter')
      await page.getByRole('button', { name: 'Birthday, 06/15/1968' }).waitFor()
    },
  ],
  ['What units do you prefer to use?', page => choose(page, 'Metric')],
  ['What is your height?'],
  ['What is your current weight?', page => enter(page, 'Body weight', '70,5')],
  ['Strength in Numbers'],
  ['What is your goal weight?', page => enter(page, 'Goal weight', '65')],
  ['What is your body fat level?'],
  ['Wide-ranging Benefits'],
  ['How long have you been training with weights?', page => choose(page, '4 - 8 years')],
  ['What has been your recent resistance training workload?', page => choose(page, '4')],
  ['How quickly do you recover from a workout?', page => choose(page, 'Normal pace')],
  ['How much sleep do you get?', page => choose(page, 'More than 7 hours')],
  ['What is your activity level outside the gym?', page => choose(page, 'Moderate')],
  ['Maya'],
]

export const aboutTraining: Question[] = [
  ['Select what to focus on', page => choose(page, 'Powerlifting (Raw)')],
  ['Select your powerlifting frequency preference', page => choose(page, 'Separate Days')],
  [
    'What days would you like to work out?',
    async page => {
      // The boxes are toggles, so this relies on none of the four being ticked beforehand.
      for (const name of ['Monday', 'Tuesday', 'Thursday', 'Friday'])
        await page.getByRole('checkbox', { name }).click()
    },
  ],
  ['When would you like to start?'],
  ['Tear Down, Recover, Repeat'],
  ['Do you want to set your own meet/test date?', page => choose(page, 'No')],
  [
    'What are your current maxes?',
    async page => {
      await enter(page, 'Squat 1 rep max', '120')
      await enter(page, 'Bench press 1 rep max', '72,5')
      await enter(page, 'Deadlift 1 rep max', '150')
    },
  ],
  ['What are your lifting styles?', page => choose(page, 'Low bar', 'Standard', 'Sumo')],
  [
    'Where do you struggle the most with your lifts?',
    page => choose(page, 'Weak quads', 'Weak pecs', 'Weak hip extension'),
  ],
  ['Main Lift Frequency'],
]

export const aboutFood: Question[] = [
  ['How fast do you want to lose weight?'],
  ['What is your preferred diet?', page => choose(page, 'Higher carbs')],
  ['What is your preferred protein level?'],
]

/**
 * Keeps the titles and drops the answers, so each page is passed as it stands.
 */
export const passBy = (page: Page, questions: Question[]) =>
  answer(
    page,
    questions.map(([title]) => [title]),
  )

/**
 * signUp waits for this page but doesn't leave it, so a list that goes on from there has to begin
 * with this question.
 */
export const greeting: Question = ['Thanks! Now we’ll get to know you better']

/** From the welcome pages to the first page of a lifter with an account. */
export async function signUp(page: Page) {
  const email = newAddress()
  // The random part keeps lifters from different runs apart, as the first name is the same for
  // all.
  const lastName = `Strong-${crypto.randomUUID()}`
  await press(page, 'Next')
  await press(page, 'Next')
  await press(page, 'Get Started')
  await answer(page, [['First, let’s create your account.']])
  await enter(page, 'First name', 'Ada')
  await enter(page, 'Last name', lastName)
  await enter(page, 'Email', email)
  await enter(page, 'Password', PASSWORD)
  await enter(page, 'Confirm password', PASSWORD)
  // The first try leaves the terms unticked and has to be refused.
  await press(page, 'Next')
  await page.getByText('You must agree to our privacy policy and terms of use').waitFor()
  // A confirmation that doesn't match, typed on purpose: its error appears as the checkbox is
  // pressed, and the slow click still has to tick the box. The right password goes back in before
  // "Next".
  await enter(page, 'Confirm password', 'dead')
  const terms = page.getByRole('checkbox', { name: 'I agree to Tovrin Privacy Policy' })
  await terms.click({ position: { x: 9, y: 9 }, delay: 100 }) // the field's error comes under the finger
  await expect.poll(() => terms.isChecked()).toBe(true)
  await enter(page, 'Confirm password', PASSWORD)
  await press(page, 'Next')
  await heading(page, greeting[0]).waitFor()
  return { email, lastName }
}

/** Where the database keeps what belongs to a lifter. */
export async function findHome(lastName: string) {
  // Reads the users once without waiting, so the lifter's record has to exist by now; with no
  // match this throws. The name is stored as first and last name with a space between.
  const users = await adminDb.list('users')
  return `users/${users.find(({ fields }) => fields.name === `Ada ${lastName}`)!.id}`
}
