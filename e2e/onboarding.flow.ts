import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import { eventually, newAddress, openPhone, type Page } from './phone'
import { answer, choose, enter, heading, press, type Question } from './questions'

const PASSWORD = 'deadlift-day'

const aboutTheLifter: Question[] = [
  ['What is your sex?', page => choose(page, 'Female')],
  ['When were you born?'],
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

const aboutTraining: Question[] = [
  ['Select what to focus on', page => choose(page, 'Powerlifting (Raw)')],
  ['Select your powerlifting frequency preference', page => choose(page, 'Separate Days')],
  [
    'What days would you like to work out?',
    async page => {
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

const aboutFood: Question[] = [
  ['How fast do you want to lose weight?'],
  ['What is your preferred diet?', page => choose(page, 'Higher carbs')],
  ['What is your preferred protein level?'],
]

const passBy = (page: Page, questions: Question[]) =>
  answer(
    page,
    questions.map(([title]) => [title]),
  )

const greeting: Question = ['Thanks! Now we’ll get to know you better']

/** From the welcome pages to the first page of a lifter with an account. */
async function signUp(page: Page) {
  const email = newAddress()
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
  await press(page, 'Next')
  await page.getByText('You must agree to our privacy policy and terms of use').waitFor()
  await page
    .getByRole('checkbox', { name: 'I agree to Tovrin Privacy Policy' })
    .click({ position: { x: 9, y: 9 } })
  await press(page, 'Next')
  await heading(page, greeting[0]).waitFor()
  return { email, lastName }
}

/** Where the database keeps what belongs to a lifter. */
async function findHome(lastName: string) {
  const users = await adminDb.list('users')
  return `users/${users.find(({ fields }) => fields.name === `Ada ${lastName}`)!.id}`
}

test('a visitor creates an account, answers every question and gets a program', async () => {
  const { page, problems } = await openPhone()
  const { lastName } = await signUp(page)
  await answer(page, [greeting, ...aboutTheLifter, ...aboutTraining, ...aboutFood])

  // Looks at every frame: a fast server shows the steps for a moment only.
  await page.waitForFunction(() => document.body.innerText.includes('Generating your new program'))
  await heading(page, 'Let’s do this, Ada!').waitFor()
  await press(page, 'See My Training Details')
  await page.getByRole('tab').first().waitFor()
  expect(await page.getByRole('tab').allTextContents()).toEqual([
    'Dashboard',
    'Train',
    'Nutrition',
    'Profile',
  ])

  const home = await findHome(lastName)
  await eventually(async () =>
    expect(await adminDb.get(home)).toMatchObject({
      isSignUpComplete: true,
      isPostSignUpComplete: true,
      currentMacrocycleNumber: 1,
    }),
  )
  expect(await adminDb.get(`${home}/program/programDetails`)).toMatchObject({
    userBioData: { genderIndex: 1, bodyweight: 70.5, goalWeight: 65, historicWorkload: 3 },
    userLiftingData: { squat: { max: 120, style: 1 }, bench: { max: 72.5 }, deadlift: { weakness: 1 } },
    userProgramData: { zandrelEngine: 'orvane', programOrvane: 'powerliftingOrvane', trainingDaysPerWeek: 4 },
  })
  const { userNutritionData } = (await adminDb.get(`${home}/program/programDetails2`)) as {
    userNutritionData: { preferredDiet: number; dailyCalorieTarget: number }
  }
  expect(userNutritionData.preferredDiet).toBe(1)
  expect(userNutritionData.dailyCalorieTarget).toBeGreaterThan(1200)
  expect((await adminDb.list(`${home}/programWeeks`)).length).toBeGreaterThan(8)
  expect(await adminDb.get(`${home}/programDays/week1_1`)).toMatchObject({
    exercises: expect.arrayContaining([expect.any(String)]),
  })
  expect(problems).toEqual([])
})

test('answers outlast a lost connection, going back and a reload, and a failed program is tried again', async () => {
  const { page, line } = await openPhone()
  const { lastName } = await signUp(page)
  await answer(page, [greeting, ...aboutTheLifter.slice(0, 10)])
  line.cut()
  await answer(page, aboutTheLifter.slice(10))
  await heading(page, 'Select what to focus on').waitFor()
  await press(page, 'Back')
  await press(page, 'Back')
  await page.getByRole('radio', { name: 'Moderate', checked: true }).waitFor()
  await page.reload()

  await passBy(page, [greeting, ...aboutTheLifter])
  await answer(page, [...aboutTraining, ...aboutFood])
  await page.getByText('Something went wrong while generating your program.').waitFor()
  expect(await adminDb.get(await findHome(lastName))).toMatchObject({ isSignUpComplete: false })
  line.restore()
  await press(page, 'Try again')
  await heading(page, 'Let’s do this, Ada!').waitFor()
  expect(await adminDb.get(`${await findHome(lastName)}/program/programDetails`)).toMatchObject({
    userBioData: { bodyweight: 70.5, sleep: 2, lifeStress: 2 },
  })
})

test('who goes back from the first page is signed out, and can go on when he signs in again', async () => {
  const { page } = await openPhone()
  const { email } = await signUp(page)
  await press(page, 'Back')
  await page.getByRole('link', { name: 'Sign in' }).click()
  await enter(page, 'Email', email)
  await enter(page, 'Password', PASSWORD)
  await press(page, 'Sign In')
  await answer(page, aboutTheLifter.slice(0, 1))
  await press(page, 'Back')
  await press(page, 'Back')
  await page.getByRole('link', { name: 'Sign in' }).waitFor()
})
