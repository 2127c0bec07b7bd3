/*
 * Makes a powerbuilding program, then a powerlifting one, from the legacy questions, and last
 * changes the intensity of the second. goThroughQuestions walks the pages both kinds share and
 * stops at the question about weaknesses, so each caller decides how to finish. The order matters:
 * the second round relies on answers stored by the first, and the set count is taken between the
 * second program and the change of intensity. Results are read from the database, as the page
 * stays where it is.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import type { ProgramDetails } from '#/model/detailsTypes'
import { answers, createProgram, signIn } from './lifter'
import { eventually, openPhone, type Page } from './phone'
import { heading, press } from './questions'

async function openLegacy(page: Page, name: string) {
  await page.goto(new URL('/development', page.url()).href)
  await press(page, name)
}

const chooseOf = (page: Page, question: string, answer: string) =>
  page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: answer }).click()

/** The questions up to the program's kind, and from the training days to the last one. */
async function goThroughQuestions(page: Page, program: string, answerFocus?: () => Promise<void>) {
  // Takes each title in turn and accepts what is filled in. Waiting for the heading first keeps a
  // press from landing on the page before.
  const next = async (...titles: string[]) => {
    for (const title of titles) {
      await heading(page, title).waitFor()
      await press(page, 'NEXT')
    }
  }
  await next('Select your rep preference', 'Select your deload preference', 'Select average block length')
  await next('Select your rep variance', 'Select your specificity preference')
  await page.getByRole('radio', { name: new RegExp(`^${program}`) }).click()
  await next('Select what to focus on')
  // Powerbuilding has a further page of questions here, and its callback has to press NEXT on it.
  // Powerlifting goes straight on to the training days.
  await answerFocus?.()
  await next('What days would you like to work out?')
  await chooseOf(page, 'Do you want to set your own meet/test date?', 'No')
  await next('Do you want to set your own meet/test date?')
  await next('Do you want to pick your own periodization styles?')
  await chooseOf(page, 'Do you want to start with a bridge block?', 'No')
  await next('Do you want to start with a bridge block?')
  // The one lift that is changed; the others stay as they were filled in, which the check of the
  // bench below relies on.
  await page.getByRole('textbox', { name: 'Squat 1 Rep Max' }).fill('405')
  await next('What are your current maxes?', 'What are your lifting styles?')
  await heading(page, 'What do you struggle the most with your lifts?').waitFor()
}

const makesProgram = (page: Page) => page.getByRole('button', { name: 'GET YOUR PROGRAM' })

test('the legacy questions lead to a new program of either kind, and to another intensity', async () => {
  const lifter = await createProgram()
  const details = `${lifter.home}/program/programDetails`
  const expectProgram = (profile: object) =>
    eventually(async () => expect(await lifter.readProfile()).toMatchObject(profile))
  const readAnswers = async () => (await adminDb.get(details)) as unknown as ProgramDetails
  // Switches the lifter to pounds before the sign-in, so the maxes are shown and entered in
  // pounds.
  await adminDb.write([
    { path: details, merge: { userBioData: { ...answers.userBioData, unitsIndex: 0, units: 'standard' } } },
  ])
  const { page, line, problems } = await openPhone({ path: '/sign-in' })
  await signIn(page, lifter.email)

  await openLegacy(page, 'UpdateTrainingStack')
  await goThroughQuestions(page, 'Powerbuilding', async () => {
    await chooseOf(page, 'How do you want to focus your powerbuilding program?', '50% / 50%')
    await chooseOf(page, 'What upper body part do you want to improve?', 'Chest')
    await press(page, 'NEXT')
  })
  expect(await makesProgram(page).isDisabled()).toBe(true) // the newer engine's weaknesses were others
  await chooseOf(page, 'Squat weakness', 'In the hole')
  await chooseOf(page, 'Bench weakness', 'Lockout')
  await chooseOf(page, 'Deadlift weakness', 'Midrange')
  line.cut()
  // Pressed twice with the line cut, which has to end in an error the lifter can answer, not in a
  // program made by halves.
  await makesProgram(page).dblclick()
  await page.getByRole('alertdialog', { name: 'Unexpected error' }).waitFor()
  line.restore()
  await press(page, 'Try again')
  // The double press and the retry together must leave the number at 1. The next program below
  // takes it to 2.
  await expectProgram({ currentMacrocycleNumber: 1, programVersion: 'PB2' })
  // A trial click checks that the button is visible and enabled but doesn't press it, so no
  // further program is made.
  await makesProgram(page).click({ trial: true }) // the page stays
  const { userProgramData, userLiftingData } = await readAnswers()
  expect(userProgramData).toMatchObject({
    zandrelEngine: 'pyrrel',
    program: 'powerbuilding',
    powerbuilding: { plFocus: 2, upperFocus: 2, lowerFocus: 3 },
  })
  // 405 lb are stored as about 183.7 kg.
  expect(userLiftingData.squat.max).toBeCloseTo(405 / 2.20462)
  // 110 kg are 242.5 lb, shown rounded. Storing the shown 245 lb would give 111.1 kg, so a field
  // nobody touched must keep its exact value.
  expect(userLiftingData.bench.max).toBe(110) // shown as 245 lb

  await openLegacy(page, 'UpdateTrainingStack')
  await goThroughQuestions(page, 'Powerlifting')
  // No weakness is chosen this time: the click waits until the button is enabled, which the
  // answers of the first round have to bring about.
  await makesProgram(page).click()
  await expectProgram({ currentMacrocycleNumber: 2, programVersion: 'PL1' })
  await makesProgram(page).click({ trial: true })
  expect((await readAnswers()).userProgramData.program).toBe('powerlifting')

  // Adds up the sets of the main lifts over four days. Number keeps this a sum even if a count is
  // stored as text.
  const countSets = async () => {
    const days = await Promise.all([1, 2, 3, 4].map(day => lifter.readDay(2, day)))
    return days.flatMap(day => day!.mainLifts!).reduce((sum, { sets }) => sum + Number(sets), 0)
  }
  const setsBefore = await countSets()
  await openLegacy(page, 'UpdateIntensityStack')
  await page.getByRole('radio', { name: /^Low Intensity/ }).click()
  await press(page, 'UPDATE PROGRAM')
  // The change is confirmed in two further steps before anything is updated.
  await press(page, 'Change intensity preference')
  await press(page, 'Update Intensity')
  // The button is disabled once the choice is stored, so the reads below come after the update.
  await page.getByRole('button', { name: 'UPDATE PROGRAM', disabled: true }).waitFor()
  expect((await readAnswers()).userProgramData.intensity).toBe(0)
  // Lower intensity is made up for with more sets, which shows that the days were rewritten and
  // not just the preference.
  expect(await countSets()).toBeGreaterThan(setsBefore)
  expect(problems).toEqual([])
})
