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
    await page.waitForTimeout(600)
    await page.mouse.click(x, y)
  }
  await page.mouse.dblclick(x, y) // a double tap passes one page only
  await expectStep(2)
  await mindset.fill('Brace')
  await page.waitForTimeout(500) // until the device has saved it
  await page.reload()

  await openCheckin(page)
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

test('a week that is ended in two tabs at once ends in both', async () => {
  const { email, trainWeek, readWeek } = await createProgram()
  await trainWeek()
  const { page } = await openPhone({ path: '/sign-in' })
  await signIn(page, email)
  await page.getByRole('button', { name: 'Complete Week & Check In' }).first().waitFor()
  const tab = await page.context().newPage()
  await tab.goto(new URL('/train', page.url()).href)
  const pressIn = (each: Page, step: number, name: string) =>
    each
      .getByRole('group', { name: `Step ${step}` })
      .getByRole('button', { name })
      .click()
  for (const each of [page, tab]) {
    await openCheckin(each)
    await pressIn(each, 1, 'Begin Check-in')
    for (const step of [2, 3, 4, 5]) await pressIn(each, step, 'Next')
  }
  const endWeek = async (each: Page) => {
    await pressIn(each, 6, 'Complete Week')
    const start = Date.now()
    const end = each.getByText('End of week checkin complete').or(each.getByText('No Connection'))
    await end.first().waitFor()
    console.log(each === page ? 'page' : 'tab', Date.now() - start, await end.first().innerText())
    expect(await each.getByText('No Connection').isVisible()).toBe(false)
  }
  await Promise.all([endWeek(tab), endWeek(page)])
  expect(await readWeek(1)).toMatchObject({ doneCheckIns: { weekToWeekAdjustment: 1 } })
})
