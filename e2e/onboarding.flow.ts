/*
 * Walks new visitors through sign-up, the questions and the generation of their program, including
 * the ways back. The lists of answers are played in a fixed order, and slices of them stop a test
 * halfway, where it goes back, reloads or loses the connection. The account is found again on the
 * server by the last name that `signUp` returns, and its documents are compared with the answers
 * given.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import { eventually, openPhone, type Page } from './phone'
import { answer, enter, heading, press } from './questions'
import {
  aboutFood,
  aboutTheLifter,
  aboutTraining,
  findHome,
  greeting,
  passBy,
  PASSWORD,
  signUp,
} from './signUp'

test('a visitor creates an account, answers every question and gets a program', async () => {
  const { page, problems } = await openPhone()
  const { lastName } = await signUp(page)
  // Leaves the first question and returns to it through the browser's history. The answers below
  // begin with the greeting, so the detour must not skip or lose a step.
  await page.goBack()
  await page.mouse.click(200, 300)
  await page.goForward()
  await answer(page, [greeting, ...aboutTheLifter, ...aboutTraining, ...aboutFood])
  const review = page.getByText('Henrik S.')
  await review.waitFor()
  await page.goBack()
  await review.waitFor() // no answer can be changed now
  expect(await heading(page, 'What is your preferred protein level?').isVisible()).toBe(false)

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

  // The profile's flags are polled, while the documents after them are read just once. This relies
  // on the program being stored by the time the flags are set.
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
  // Asks for at least one string among the exercises, not for strings alone.
  expect(await adminDb.get(`${home}/programDays/week1_1`)).toMatchObject({
    exercises: expect.arrayContaining([expect.any(String)]),
  })
  // Holds the errors that the page itself threw and nobody caught, collected since it was opened.
  expect(problems).toEqual([])
})

test('answers outlast a lost connection, going back and a reload, and a failed program is tried again', async () => {
  const { page, line } = await openPhone()
  const { lastName } = await signUp(page)
  await answer(page, [greeting, ...aboutTheLifter.slice(0, 10)])
  // Waits for the fonts before the network goes, so that none of them is still loading when failed
  // assets are counted. The set of fonts has `forEach` but no `every`, hence the flag.
  await page.waitForFunction(() => {
    let areThere = true
    document.fonts.forEach(({ status }) => (areThere &&= status === 'loaded'))
    return areThere
  })
  // The line leads to the back end, while `setOffline` takes the browser's whole network away, the
  // app's own files included.
  line.cut()
  await page.context().setOffline(true)
  // Collects asset files that the page asks for while offline. It must stay empty: the remaining
  // questions have to open with what was loaded before.
  const missing: string[] = []
  page.on('requestfailed', request => {
    if (request.url().includes('/assets/')) missing.push(request.url())
  })
  await answer(page, aboutTheLifter.slice(10))
  await heading(page, 'Select what to focus on').waitFor()
  await press(page, 'Back')
  await press(page, 'Back')
  await page.getByRole('radio', { name: 'Moderate', checked: true }).waitFor()
  expect(missing).toEqual([])
  // The reload needs the network for the page itself, so only the line to the back end stays down.
  await page.context().setOffline(false)
  line.silence() // nobody vouches for them yet
  await page.reload()

  await heading(page, greeting[0]).waitFor()
  line.cut()
  // After the reload the questions start from the greeting again. Those already answered are
  // passed by, and only the ones from `aboutTraining` on are answered.
  await passBy(page, [greeting, ...aboutTheLifter])
  await answer(page, [...aboutTraining, ...aboutFood])
  const failure = page.getByText('Something went wrong while generating your program')
  await failure.waitFor()
  expect(await adminDb.get(await findHome(lastName))).toMatchObject({ isSignUpComplete: false })
  line.silence()
  await press(page, 'Try again')
  // A fixed wait, because the test looks for something that must not happen: with a silent server
  // the failure may not show yet. Going offline then has to bring it up within five seconds, well
  // below the page's usual limit of 45.
  await page.waitForTimeout(4000) // by now it waits for the server
  expect(await failure.isVisible()).toBe(false)
  await page.context().setOffline(true)
  await failure.waitFor({ timeout: 5000 })
  await page.context().setOffline(false)
  line.restore()
  await press(page, 'Try again')
  await heading(page, 'Let’s do this, Ada!').waitFor()
  expect(await adminDb.get(`${await findHome(lastName)}/program/programDetails`)).toMatchObject({
    userBioData: { bodyweight: 70.5, sleep: 2, lifeStress: 2 },
  })
})

/** What has just opened takes no step back in the history yet. Timed by the page itself, which may be slow. */
const letSettle = (page: Page) => page.evaluate(() => new Promise(resolve => setTimeout(resolve, 500)))

test('who goes back from the first page is signed out, and can go on when they sign in again', async () => {
  const { page } = await openPhone()
  const { email } = await signUp(page)
  await press(page, 'Back')
  await page.getByRole('link', { name: 'Sign in' }).click()
  await enter(page, 'Email', email)
  await enter(page, 'Password', PASSWORD)
  await press(page, 'Sign In')
  await answer(page, aboutTheLifter.slice(0, 1))
  await page.getByRole('button', { name: 'Birthday' }).click()
  await heading(page, 'Select date').waitFor()
  // Without this pause the step back could come before the dialog has its place in the history,
  // and would leave the question instead.
  await letSettle(page)
  await page.goBack() // closes the dialog alone
  await heading(page, 'Select date').waitFor({ state: 'detached' })
  await heading(page, 'When were you born?').waitFor()
  await press(page, 'Back')
  // The first press returns to the question answered with "Female", and the second asks whether to
  // sign out. Cancelling must leave that question open with its answer still chosen.
  await press(page, 'Back')
  await heading(page, 'Sign out?').waitFor()
  await letSettle(page)
  await page.goBack() // cancels the alert alone
  await heading(page, 'Sign out?').waitFor({ state: 'detached' })
  await page.getByRole('radio', { name: 'Female', checked: true }).waitFor()
  await press(page, 'Back')
  await press(page, 'Sign Out')
  await page.getByRole('link', { name: 'Sign in' }).waitFor()
})

test("the browser's back button leads from the questions to the welcome pages", async () => {
  const { page } = await openPhone()
  for (const name of ['Next', 'Next', 'Get Started']) await press(page, name)
  const question = heading(page, 'First, let’s create your account.')
  await question.waitFor()
  await press(page, 'Next')
  await heading(page, 'Account details').waitFor()
  await page.goBack()
  await question.waitFor()
  await page.goBack()
  await heading(page, 'Strength training and nutrition for all.').waitFor()
})
