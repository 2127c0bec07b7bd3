import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import { createLifter, signIn } from './lifter'
import { eventually, openPhone, type Page } from './phone'

/** In place of the browser's recogniser, which sends what it hears over the internet. */
const installRecogniser = (page: Page) =>
  page.evaluate(() => {
    class Recogniser extends EventTarget {
      start() {
        // Leaves the running instance where report can reach it; a later start replaces it.
        Object.assign(globalThis, { recogniser: this })
        this.dispatchEvent(new Event('start'))
      }
      stop() {
        this.dispatchEvent(new Event('end'))
      }
      abort() {}
    }
    Object.assign(globalThis, { webkitSpeechRecognition: Recogniser })
  })

const report = (page: Page, type: 'result' | 'error', details: { transcript?: string; error?: string }) =>
  page.evaluate(
    ([name, { transcript, error }]) => {
      // The result is marked as not final, so the words have to survive "Stop listening" even
      // though no final result follows.
      const results = [Object.assign([{ transcript, confidence: 1 }], { isFinal: false })]
      // This runs inside the page and can't see the test's variables, so name and details come in
      // as arguments.
      const event = Object.assign(new Event(name), { resultIndex: 0, results, error })
      ;(globalThis as unknown as { recogniser: EventTarget }).recogniser.dispatchEvent(event)
    },
    [type, details] as const,
  )

test('a lifter says what they ate, and loses no word when the food database is out of reach', async () => {
  const { email, home } = await createLifter()
  await adminDb.write([
    { path: `${home}/program/programDetails2`, set: { userNutritionData: { dailyCalorieTarget: 2600 } } },
  ])
  const { page, line } = await openPhone({ path: '/sign-in' })
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
  const field = page.getByRole('textbox', { name: 'Type in your intake' })
  await signIn(page, email)
  await installRecogniser(page)
  await page.getByRole('tab', { name: 'Nutrition' }).click()
  await button('Say or type a meal').click()

  await field.fill('eggs')
  await page.getByRole('button', { name: 'Date: ' }).filter({ visible: true }).click()
  await button('Cancel').click()
  await button('Speak').click()
  await button('Stop listening').waitFor()
  // Listening begins with an empty field: the typed "eggs" are gone, and there is nothing to save
  // yet.
  expect(await field.inputValue()).toBe('')
  expect(await button('Save').isDisabled()).toBe(true)
  await report(page, 'error', { error: 'no-speech' })
  await page.getByText('We were unable to detect any speech. Please try again.').waitFor()

  await button('Speak').click()
  await report(page, 'result', { transcript: '6oz of chicken and one cup of white rice' })
  await button('Stop listening').click()
  // The words are already in the field when the connection goes. The failed save must leave them
  // there, so that the second save works without speaking again.
  line.cut()
  await button('Save').click()
  await page.getByText("Can't reach the food database").waitFor()
  await button('OK').click()
  expect(await field.inputValue()).toBe('6oz of chicken and one cup of white rice')
  line.restore()
  await button('Save').click()
  await page.getByText('white rice, cooked').waitFor()
  await eventually(async () => {
    // Until the first save arrives there is no day, and the expectation fails and is tried again.
    const [day] = await adminDb.list(`${home}/foodlog`)
    expect(day?.fields).toMatchObject({ totalCalories: 462, fasting: false })
  })
})
