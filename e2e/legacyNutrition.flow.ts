/*
 * Answers two legacy questionnaires, one for the goal weight in pounds and one for nutrition
 * targets in kilograms. Both start from openQuestionnaire, which stores a lifter of 90 kg with the
 * wanted units, signs in and opens the form at its first question. The tests then give refused and
 * accepted answers, leave or go back halfway, and compare what ends up in the program's details,
 * where weights are in kilograms whatever the units on the screen.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import { answers, createLifter, signIn } from './lifter'
import { openPhone } from './phone'
import { choose, enter, press } from './questions'

const POUNDS = 0
const KILOGRAMS = 1

/** A lifter of 90 kg with a legacy questionnaire open. */
async function openQuestionnaire(name: string, unitsIndex: number) {
  const { email, home } = await createLifter()
  const userBioData = { ...answers.userBioData, unitsIndex }
  // Written before the sign-in, so the app finds the units and the weight when it first reads the
  // details.
  await adminDb.write([{ path: `${home}/program/programDetails`, merge: { userBioData } }])
  const { page, problems } = await openPhone({ path: '/sign-in' })
  await signIn(page, email)
  const reach = (question: string) => page.getByRole('heading', { name: question }).waitFor()
  // Loads the page anew each time, so calling it again drops the answers of a form left halfway.
  async function open() {
    await page.goto(new URL('/development', page.url()).href)
    await press(page, name)
    await reach('What is your current weight?')
  }
  await open()
  return { page, problems, home, reach, open }
}

const isOnProfile = { name: 'Profile', selected: true }

test('a lifter sets their goal weight in pounds', async () => {
  const { page, problems, home, reach, open } = await openQuestionnaire('OldModifyGoalWeightStack', POUNDS)
  // 401 lb is refused on the spot, while 210 lb leads on to the next question.
  await enter(page, 'Weight', '401')
  await press(page, 'NEXT')
  await page.getByText('Invalid weight entered').waitFor()
  await enter(page, 'Weight', '210')
  await press(page, 'NEXT')
  await reach('What is your goal weight?')
  await open() // left halfway, nothing was stored
  // The stored 90 kg are about 198.4 lb, shown as 200, the nearest multiple of five. Had the 210
  // been stored, it would stand here instead.
  expect(await page.getByRole('textbox', { name: 'Weight' }).inputValue()).toBe('200')
  await enter(page, 'Weight', '205')
  await press(page, 'NEXT')

  await reach('What is your goal weight?')
  await page.getByText('Maintenance Mode').waitFor()
  await enter(page, 'Goal Weight', '999')
  await press(page, 'SAVE')
  await press(page, 'OK')
  await enter(page, 'Goal Weight', '185.5')
  await press(page, 'SAVE')
  await page.getByRole('tab', isOnProfile).waitFor()
  // 205 lb divided by 2.20462 is 92.99, kept as 93. 185.5 lb gives 84.14, so the goal keeps its
  // decimals.
  const userBioData = { bodyweight: 93, goalWeight: 84.14 }
  await expect.poll(() => adminDb.get(`${home}/program/programDetails`)).toMatchObject({ userBioData })
  expect(problems).toEqual([])
})

test('a lifter gets new targets in kilograms', async () => {
  const { page, problems, home, reach } = await openQuestionnaire('OldModifyNutritionStack', KILOGRAMS)
  // Weight and goal are both 90 kg here, which is why the question about speed is left out below.
  await press(page, 'NEXT')
  await reach('What is your goal weight?')
  await press(page, 'NEXT')
  await reach('What is your preferred protein level?')
  await press(page, 'NEXT')
  await reach('What is your preferred diet?') // nobody asks how fast they want to keep their weight

  await press(page, 'Back')
  await reach('What is your preferred protein level?')
  await press(page, 'Back')
  await reach('What is your goal weight?')
  // A decimal comma has to be understood. The goal is now below the weight of 90 kg, so the way
  // forward gains the question about how fast to lose it.
  await enter(page, 'Goal Weight', '82,5')
  await press(page, 'NEXT')
  await reach('What is your preferred protein level?')
  await press(page, 'NEXT')
  await reach('How fast do you want to lose weight?')
  await press(page, 'NEXT')
  await reach('What is your preferred diet?')
  await choose(page, 'Higher Carbs')
  await press(page, 'NEXT')
  await reach('Caloric Deficit')
  await press(page, 'Manual override')
  // A negative amount is refused and the override stays open for another try.
  await enter(page, 'Fat', '-10')
  await press(page, 'Save')
  await page.getByText('Fat must be a valid positive integer.').waitFor()
  await enter(page, 'Fat', '70')
  await press(page, 'Save')
  await press(page, 'MODIFY NUTRITION PROGRAM')
  await page.getByRole('tab', isOnProfile).waitFor()

  const userNutritionData = { protein: 2.2, preferredDiet: 1, gramsFats: 70, usedManualOverride: true }
  // Polled, since the profile tab can show before the write has arrived.
  await expect.poll(() => adminDb.get(`${home}/program/programDetails2`)).toMatchObject({ userNutritionData })
  await page.getByRole('tab', { name: 'Nutrition' }).click()
  // Nothing is eaten yet, and the target is the 70 g entered by hand, not a calculated one.
  await page.getByText('0g / 70g').waitFor()
  expect(problems).toEqual([])
})
