/*
 * Checks in a trained week on a small screen by clicking one fixed point for each step, and
 * finishes it without a connection. The point is measured once, on the first button, so the flow
 * gets through only if the button that leads on covers it at each of the six steps. A text typed
 * at step 2 has to survive a reload, and the finished check-in has to reach the database once the
 * line is back.
 */
import { expect, test } from 'vitest'
import { createProgram, signIn } from './lifter'
import { eventually, openPhone, type Page } from './phone'

async function openCheckin(page: Page) {
  await page.getByRole('button', { name: 'Complete Week & Check In' }).first().click()
  await page.getByText('Weekly Snapshot').waitFor()
}

test('a week is checked in with six presses at one place, and without signal it is saved', async () => {
  const { email, readWeek, trainWeek } = await createProgram()
  await trainWeek()
  const { page, line } = await openPhone({ path: '/sign-in', width: 360, height: 640 })
  const mindset = page.getByRole('textbox', { name: 'Weekly Mindset' })
  await signIn(page, email)

  await openCheckin(page)
  const box = (await page.getByRole('button', { name: 'Begin Check-in' }).boundingBox())!
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2]
  const expectStep = (step: number) => page.getByRole('group', { name: `Step ${step} of 6` }).waitFor()
  /** Once the page has stood for a moment, as for somebody who reads it. */
  const goOn = async (from: number) => {
    await expectStep(from)
    // A press right after a page change doesn't count, as the double tap below shows, so this one
    // waits long enough to be taken as meant.
    await page.waitForTimeout(600)
    await page.mouse.click(x, y)
  }
  // A double tap passes one page only.
  await page.mouse.click(x, y)
  // At 150 ms the second click lands on step 2, which must not give way to step 3.
  await page.waitForTimeout(150)
  await page.mouse.click(x, y)
  await expectStep(2)
  await mindset.fill('Brace')
  await page.waitForTimeout(500) // until the device has saved it
  await page.reload()

  await openCheckin(page)
  // The check-in opens at step 1 again after the reload, though the text of step 2 is kept.
  await goOn(1)
  await expectStep(2)
  expect(await mindset.inputValue()).toBe('Brace')
  for (const step of [2, 3, 4, 5]) await goOn(step)
  await expectStep(6)
  line.cut()
  await goOn(6)
  await page.getByText('Your check-in is saved.').waitFor()
  await page.getByText('Later', { exact: true }).click()
  await page.getByText('Weekly Snapshot').waitFor({ state: 'detached' })

  line.restore()
  await eventually(async () => {
    expect(await readWeek(1)).toMatchObject({
      status: 'complete',
      mindset: 'Brace',
      doneCheckIns: { weekToWeekAdjustment: 1 },
    })
  })
})
