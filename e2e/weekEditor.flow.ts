/*
 * Rearranges a week by hand while offline, then reloads the page and restores the connection. The
 * edits must first survive on the device and then arrive in the database, where the exercises of
 * both days are compared in their order.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import type { ProgramDay } from '#/model/types'
import { createLifter, openTraining, signIn } from './lifter'
import { eventually, openPhone } from './phone'

test('without connection, a lifter moves an exercise to another day and swaps it, deletes and adds one, and their block follows', async () => {
  const { email, home } = await createLifter()
  const { page, line } = await openPhone({ path: '/sign-in' })
  const press = (name: string) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click()
  const choose = (name: string) => page.getByRole('radio', { name, exact: true }).click()

  await signIn(page, email)
  line.cut()
  await press('Edit week')
  await press('Edit')
  await press('Delete Closer Grip Bench Press')
  await press('Add exercise to day 1')
  for (const choice of ['Quads', 'Higher Rep Accessory', '2', 'High']) await choose(choice)
  await press('Done')
  await page.getByText('Leg Extension', { exact: true }).waitFor()
  // The pages of choices must be gone before positions are measured.
  await page.getByRole('radiogroup').first().waitFor({ state: 'detached' })

  // Both boxes are measured before the drag, because the list shifts during it. The old place of
  // the deadlift also serves to see that it has moved up.
  const from = (await page.getByLabel('Move Comp Squat').boundingBox())!
  const deadlift = page.getByLabel('Move Comp Deadlift')
  const to = (await deadlift.boundingBox())!
  await page.mouse.move(from.x + 20, from.y + 20)
  await page.mouse.down()
  // The squat is let go 10 pixels lower than it was gripped, relative to the deadlift's box.
  await page.mouse.move(to.x + 20, to.y + 30, { steps: 20 })
  // The others make room.
  await expect.poll(async () => (await deadlift.boundingBox())!.y).toBeLessThan(to.y - 40)
  await page.mouse.up()

  await press('Sets of Comp Squat')
  await press('Swap')
  await press('Choose High Bar Squat')
  await page.getByLabel('Move High Bar Squat').click({ trial: true }) // until the pages above are gone

  // Outside the edit mode, too, the arrangement waits to be saved.
  await press('Close')
  await press('Edit')
  await press('Save')
  await press('Close')
  await page.reload()
  await openTraining(page)

  line.restore()
  const lifts = async (id: string) => {
    const day = (await adminDb.get(`${home}/programDays/${id}`)) as unknown as ProgramDay
    return day.mainLifts!.map(({ exercise }) => exercise.exerciseName)
  }
  await eventually(async () => {
    // Only one week was edited in the page; week 2 shows that the rest of the block follows.
    for (const week of ['week1', 'week2']) {
      expect(await lifts(`${week}_1`)).toEqual(['Bench Press', 'Cable Pushdown', 'Leg Extension'])
      expect(await lifts(`${week}_2`)).toEqual(['Comp Deadlift', 'Comp Squat'])
    }
  })
})
