/*
 * Changes the design of the next block while the phone is offline, then reconnects and checks that
 * the block is built with the changes. The first four weeks are trained through the program
 * helper, without the browser, and the last check-in is left for enterNextBlock. The edits are
 * made between line.cut and line.restore, so saving has to work without the server.
 */
import { expect, test } from 'vitest'
import { DAY } from '#/model/dates'
import { createProgram, enterNextBlock, openProgramDesign, signIn } from './lifter'
import { openPhone } from './phone'
import { heading } from './questions'

const LAST_WEEK = 4

test('without signal a lifter swaps a weekday and raises their back work, and their next hypertrophy block has both', async () => {
  const program = await createProgram({ weeks: 18 })
  for (let week = 1; week < LAST_WEEK; week++) {
    await program.trainWeek()
    await program.checkIn()
  }
  await program.trainWeek()
  const { page, line, problems } = await openPhone({ path: '/sign-in' })
  // 7 * 4 - 0.5 = 27.5 days after the start, which is the last day of week 4.
  await page.clock.install({ time: program.start.getTime() + (7 * LAST_WEEK - 0.5) * DAY })
  await page.reload()
  const press = (name: string) => page.getByRole('button', { name }).first().click()

  await signIn(page, program.email)
  await openProgramDesign(page)
  line.cut()
  await press('Customize Hypertrophy')
  const sheet = page.getByRole('dialog')
  await press('Change Days')
  // Dropping Thursday would leave three days and is refused, so Thursday stays. With Saturday
  // added there are five, and the second press can take Thursday out.
  await press('Thursday')
  await sheet.getByText('The frequency you have selected for bench does not exist for 3 days.').waitFor()
  await press('Saturday')
  await press('Thursday')
  await sheet.getByText('Mon, Tue, Fri, Sat').waitFor()
  await sheet.getByRole('button', { name: 'Volume' }).click()

  const tuesday = page.getByRole('group', { name: 'Tuesday' })
  await page.getByRole('radio', { name: 'Acc' }).click()
  await press('All Accessories')
  await page.getByText('Upper Back').click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  const sets = page.getByRole('slider', { name: 'Sets per week' })
  // Read from the slider, so the test needs no fixed number of sets.
  const before = Number(await sets.getAttribute('aria-valuenow'))
  await sets.press('ArrowRight')
  await sets.press('ArrowRight')
  // Text content joins neighbouring elements without a space: 3 sets before would make this "UB15
  // sets".
  await expect.poll(() => tuesday.textContent()).toContain(`UB1${before + 2} sets`)
  await press('Save')
  await page.getByText('Volume Saved!').waitFor()
  line.restore()

  await page.reload()
  await enterNextBlock(page)
  await heading(page, 'Week 5').waitFor()
  expect(await program.readWeek(5)).toMatchObject({
    blockType: expect.stringMatching(/^H/),
    trainingDays: [true, true, false, false, true, true, false],
  })
  // A day without main lifts gives an empty list, and the expectation then fails on undefined.
  const { mainLifts = [] } = (await program.readDay(6, 2))! // the first week is an easier one
  expect(mainLifts.find(({ movement }) => movement === 'UB')?.sets).toBe(before + 2)
  expect(problems).toEqual([])
})
