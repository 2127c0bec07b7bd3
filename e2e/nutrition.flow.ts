/*
 * Takes a lifter without nutrition targets through the questions, then through a day of logging
 * food and weight, first with a connection and then without one. What was done without it has to
 * survive a reload and reach the database when the line is back. After that a week is written
 * straight into the database, so that the app offers to fine tune the targets. The steps share one
 * account and one page, and later checks count what earlier steps logged, so their order can't be
 * changed freely.
 */
import { expect, test } from 'vitest'
import { createSampleDetails } from '../backend/program/sampleLifter'
import { adminDb } from '../backend/testing/admin'
import { DAY, getLastNDays } from '#/model/dates'
import { createLifter, signIn } from './lifter'
import { eventually, openPhone, type Page } from './phone'
import { answer, choose, enter, heading, press } from './questions'

/** An account whose owner has never asked for nutrition targets. */
async function createLifterWithoutTargets() {
  const lifter = await createLifter()
  const { userBioData } = createSampleDetails({ bio: { birthday: new Date('1990-06-15') } })
  // The targets are in programDetails2, so deleting it makes the app ask for them, while the
  // merged bio data gives the questions something to start from.
  await adminDb.write([
    { path: `${lifter.home}/program/programDetails`, merge: { userBioData } },
    { path: `${lifter.home}/program/programDetails2`, delete: true },
  ])
  return lifter
}

/** Since the lifter got their targets. They have eaten more than these, and logged it each day. */
async function pretendWeekHasPassed(home: string) {
  const days = getLastNDays(6)
  const weekAgo = Date.now() - 7 * DAY
  // Each day gets a total, the one item that adds up to it, and a weight that hasn't moved from
  // 90. The last fine tuning is set back seven days, as the app wouldn't offer another one right
  // after the targets were made.
  await adminDb.write([
    ...days.flatMap(date => [
      { path: `${home}/foodlog/${date}`, set: { date, totalCalories: 3500 } },
      { path: `${home}/foodlog/${date}/fooditems/pasta`, set: { name: 'Pasta', calories: 3500 } },
      { path: `${home}/weightlog/${date}`, set: { date, averageWeight: 90 } },
    ]),
    {
      path: `${home}/program/programDetails2`,
      merge: { userNutritionData: { lastFineTuneMacros: weekAgo } },
    },
  ])
}

const hourOf = (page: Page, food: string) => page.getByRole('slider', { name: `Hour of ${food}` })
const pick = (page: Page, food: string) =>
  page
    .getByRole('button', { name: `Add ${food}` })
    .first()
    .click()

async function search(page: Page, words: string, food: string) {
  await page.getByRole('textbox', { name: 'Search for a food' }).fill(words)
  await pick(page, food)
}

async function logWeight(page: Page, weight: string) {
  await press(page, 'Add weight')
  // "90,5" becomes "905" and "89.5" becomes "895", both too heavy to be accepted.
  await enter(page, 'Weight', weight.replace(/\D/, '')) // without its decimal point
  await press(page, 'Log Weight')
  await page.getByText('Invalid weight').waitFor()
  await enter(page, 'Weight', weight)
  // The two clicks must log one weight; the count of entries at the end of the test shows whether
  // they did.
  await page.getByRole('button', { name: 'Log Weight' }).dblclick() // an impatient thumb
  await page.getByText('We have successfully logged your weight.').waitFor()
  await press(page, 'Dismiss') // or the next weighing would be taken for logged by this one
}

/** Before the sheet that leads there has come to rest. */
async function readWeights(page: Page) {
  await press(page, 'Add weight')
  // A normal click would wait until the button stands still. A dispatched event doesn't, so it
  // arrives while the sheet is moving.
  await page.getByRole('button', { name: 'View/Edit Body Weight History' }).dispatchEvent('click')
  await page.getByRole('textbox', { name: 'Weight on' }).waitFor()
  await press(page, 'Close')
}

/** From keeping their weight to losing some. */
async function loseWeight(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click()
  for (const name of ['Settings', /^Nutrition/, /^Modify Goal Weight/])
    await page.getByRole('button', { name }).first().click()
  await answer(page, [
    ['What is your current weight?'],
    ['What is your goal weight?', () => enter(page, 'Goal weight', '85')],
  ])
  // The tabs are used next, so this waits until the question no longer covers them.
  await heading(page, 'What is your goal weight?').waitFor({ state: 'detached' })
}

/** By the button under its row, which the focus opens. */
const remove = (page: Page, food: string) =>
  page.getByRole('button', { name: `Delete ${food}` }).press('Enter')

async function changeServing(page: Page, food: string, quantity: string) {
  await page.getByRole('button', { name: `Serving of ${food}` }).click()
  await enter(page, 'Quantity', quantity)
  await press(page, 'Save')
}

/** Holds a food by its name and lets it go some hours away, on the same day. */
async function drag(page: Page, food: string) {
  // Down in the morning and up from noon on, so that the food doesn't leave the day at either end.
  const distance = new Date().getHours() < 12 ? 150 : -150
  await hourOf(page, food).hover()
  const { x, y } = (await hourOf(page, food).boundingBox())!
  await page.mouse.down()
  // The food has to be held for a moment before it can be dragged; moving at once wouldn't pick it
  // up.
  await page.waitForTimeout(400)
  // Moved in twenty steps, so the page sees a drag and not a single jump.
  await page.mouse.move(x, y + distance, { steps: 20 })
  await page.waitForTimeout(400)
  await page.mouse.up()
}

test('a lifter gets targets, logs their food and their weight, and needs no connection for it', async () => {
  const { email, home } = await createLifterWithoutTargets()
  const { page, line } = await openPhone({ path: '/sign-in' })
  const openTab = () => page.getByRole('tab', { name: 'Nutrition' }).click()
  const total = page.getByText(/^\d+ cal \/ \d+ cal$/)
  // parseInt stops at the first character that isn't a digit, so "512 cal / 2400 cal" is read as
  // 512, what was eaten.
  const readTotal = async () => parseInt(await total.innerText())
  const foods = async () => {
    // The names come from the delete buttons, one for each food. Cutting seven characters takes
    // off "Delete " with its space.
    const names = await page.getByRole('button', { name: /^Delete / }).all()
    return Promise.all(names.map(async name => (await name.getAttribute('aria-label'))!.slice(7)))
  }

  await signIn(page, email)
  await openTab()
  await press(page, 'Start Tracking Nutrition')
  await answer(page, [
    [
      'What is your current weight?',
      async () => {
        // An empty weight has to be refused with the lowest one allowed, and the form has to take
        // a proper answer afterwards.
        await enter(page, 'Body weight', '')
        await page.getByText('Minimum weight is 22.7 kg').waitFor()
        await enter(page, 'Body weight', '90')
      },
    ],
    ['What is your body fat level?'],
    ['What is your goal weight?', () => enter(page, 'Goal weight', '90')],
    ['What is your preferred diet?', () => choose(page, 'Higher carbs')],
    ['What is your preferred protein level?'],
    ['Maintaining'],
  ])
  const searchButton = page.getByRole('button', { name: 'Search for a food' })
  const openSearch = () => searchButton.click()
  // Opens and leaves the search in two ways, by its button and by the browser's history, to see
  // that the tab can still be reached.
  await openSearch()
  await press(page, 'Back')
  await page.goBack()
  await openTab() // no finished question covers it
  await searchButton.press('Shift+Tab')
  expect(await page.locator('[aria-hidden=true] :focus').count()).toBe(0) // no key reaches the other tabs

  await openSearch()
  await search(page, 'chicken breast grilled', 'Chicken breast, grilled')
  await search(page, 'white rice', 'White rice, cooked')
  await press(page, 'Next')
  await press(page, 'Save')
  await hourOf(page, 'white rice, cooked').waitFor()
  const first = await readTotal()
  expect(first).toBeGreaterThan(200)

  await changeServing(page, 'white rice, cooked', '3')
  // Polled, since the total follows the new serving a little later. The margin of 100 rules out
  // mere rounding.
  await expect.poll(readTotal).toBeGreaterThan(first + 100)
  const before = await hourOf(page, 'white rice, cooked').getAttribute('aria-valuetext')
  await drag(page, 'white rice, cooked')
  await expect.poll(() => hourOf(page, 'white rice, cooked').getAttribute('aria-valuetext')).not.toBe(before)
  await remove(page, 'chicken breast, grilled')
  await expect.poll(foods).toEqual(['white rice, cooked'])
  await logWeight(page, '90,5')
  await readWeights(page)

  line.cut()
  await openSearch()
  // Picked without typing, as a search would need the food service. This food was logged before
  // and is still offered.
  await pick(page, 'Chicken breast, grilled')
  await press(page, 'Next')
  await press(page, 'Save')
  await hourOf(page, 'chicken breast, grilled').waitFor()
  await changeServing(page, 'chicken breast, grilled', '2')
  await remove(page, 'white rice, cooked')
  await expect.poll(foods).toEqual(['chicken breast, grilled'])
  await logWeight(page, '89.5')
  // Read while the line is cut, then expected again after the reload and, rounded, in the
  // database.
  const last = await readTotal()
  await page.reload()
  await openTab()
  await expect.poll(foods).toEqual(['chicken breast, grilled'])
  expect(await readTotal()).toBe(last)

  line.restore()
  await eventually(async () => {
    const [day] = await adminDb.list(`${home}/foodlog`)
    // The stored total can have decimals, while the page shows whole calories.
    expect(Math.round(day!.fields.totalCalories as number)).toBe(last)
    const [weights] = await adminDb.list(`${home}/weightlog`)
    // The weights 90.5 and 89.5 average 90. Two entries, though the button was clicked twice each
    // time, mean that no double click logged a second one.
    expect(weights!.fields.averageWeight).toBe(90)
    expect(await adminDb.list(`${home}/weightlog/${weights!.id}/entries`)).toHaveLength(2)
  })

  await loseWeight(page)
  await openTab()
  // Written after the goal was changed and with the page open, so the app has to notice the past
  // week without a reload.
  await pretendWeekHasPassed(home)
  const readTarget = async () => (await total.innerText()).split('/')[1]
  // Remembered before the fine tuning, which has to lead to another number of calories.
  const target = await readTarget()
  await remove(page, 'chicken breast, grilled')
  await press(page, 'Fine tune your macros')
  await page.getByText('Your goal is to lose 0.45 kg of body weight per week').waitFor()
  await press(page, 'Save New Macro Targets')
  await expect.poll(readTarget).not.toBe(target)

  // Logs the same food once more, but for the day before, which takes the same way through the
  // search.
  await press(page, 'Day before')
  await openSearch()
  await pick(page, 'Chicken breast, grilled')
  await press(page, 'Next')
  await press(page, 'Save')
  await page.getByRole('heading', { name: 'Today' }).waitFor()
})
