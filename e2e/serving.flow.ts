/*
 * Puts a food straight into today's log, then changes its serving and deletes it in the app. After
 * each step the day's totals in the database are checked, since they have to follow the foods.
 * measureFood prepares the food, so the stored entry has the fields the program itself derives.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import { measureFood } from '#/program/food/servings'
import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { createLifter, signIn } from './lifter'
import { openPhone } from './phone'

const { servingMeasurements, ...rice } = measureFood(
  {
    name: 'Rice',
    tagId: 'rice',
    tagName: 'rice',
    servingUnit: 'cup',
    servingQty: '1',
    servingWeightGrams: 200,
    calories: 260,
    fats: 0,
    carbs: 56,
    proteins: 5,
  },
  [
    { servingWeight: 28, measure: 'oz', qty: 1 },
    { servingWeight: 15, measure: 'tbsp', qty: 1 },
    { servingWeight: 100, measure: 'plate', qty: 1 },
  ],
)

test('a lifter changes a logged serving to a measure from the list of all, and deletes the food', async () => {
  const { email, home } = await createLifter()
  // The test opens the log without choosing a date, so the food has to lie under today's.
  const day = `${home}/foodlog/${formatIsoDay(getCalendarDay(new Date()))}`
  const measures = JSON.stringify(servingMeasurements)
  // The day's totals are written to match its one food; the later totals start from them.
  await adminDb.write([
    { path: day, set: { totalCalories: 260, totalFats: 0, totalCarbs: 56, totalProteins: 5 } },
    { path: `${day}/fooditems/rice`, set: { ...rice, date: Date.now(), servingMeasurements: measures } },
  ])
  const { page, problems } = await openPhone({ path: '/sign-in' })
  await signIn(page, email)
  await page.getByRole('tab', { name: 'Nutrition' }).click()

  await page.getByRole('button', { name: 'Serving of Rice: 1 cup' }).click()
  // Typed keys go to whatever has the focus, so the field must have it first. The typing has to
  // replace the old 1, as the serving is 1.05 afterwards.
  await expect.poll(() => page.evaluate(() => document.activeElement?.ariaLabel)).toBe('Quantity')
  await page.keyboard.type('1.05')
  await page.getByRole('button', { name: 'All servings' }).click()
  await page.getByRole('dialog', { name: 'Choose a serving' }).getByRole('radio', { name: 'plate' }).click()
  // The editor has stayed open behind the list, ready for another quantity.
  await expect.poll(() => page.evaluate(() => document.activeElement?.ariaLabel)).toBe('Quantity')
  await page.getByRole('button', { name: 'Save' }).click()
  // 1.05 plates of 100 g are 105 g. At 260 calories and 56 carbs for 200 g that is 136.5 and 29.4,
  // expected here as the whole numbers 136 and 29.
  await expect.poll(() => adminDb.get(day)).toMatchObject({ totalCalories: 136, totalCarbs: 29 })

  await page.getByRole('button', { name: 'Serving of Rice: 1.05 plate' }).click()
  const offered = page.getByRole('radiogroup', { name: 'Serving' }).getByRole('radio')
  // The measure in use comes first, though it was reached only through the full list; "tbsp" is
  // not offered here.
  expect(await offered.allTextContents()).toEqual(['plate', 'cup', 'oz'])
  await page.keyboard.press('Escape')

  const { x, y } = (await page.getByText('Rice').boundingBox())!
  // Drags the row 100 pixels to the left, in several small moves, which uncovers the delete
  // button.
  await page.mouse.move(x + 150, y + 5)
  await page.mouse.down()
  await page.mouse.move(x + 50, y + 5, { steps: 5 })
  await page.mouse.up()
  await page.getByRole('button', { name: 'Delete Rice' }).click()
  // The day itself stays, with its totals back at zero.
  await expect.poll(() => adminDb.get(day)).toMatchObject({ totalCalories: 0, totalCarbs: 0 })
  expect(await page.getByText('Rice').count()).toBe(0)
  expect(problems).toEqual([])
})
