/*
 * Changes the settings for strength blocks without a connection and then trains through the
 * program until such a block is generated from them. The page makes the edits on the device, a
 * reload checks that they outlast the page, and restoring the line sends them on. The walk from
 * `startWalk` then plays the weeks on the server side, and the test compares the new block's week
 * and days with what was chosen.
 */
import { expect, test } from 'vitest'
import { createSampleDetails } from '../backend/program/sampleLifter'
import { adminDb } from '../backend/testing/admin'
import { startWalk } from '../backend/testing/walkProgram'
import { getCalendarDay, getIsoWeekday, getMidnight } from '#/model/dates'
import type { VolumeData } from '#/model/types'
import { createFixtureProgram } from '#/program/fixtureProgram'
import { signIn } from './lifter'
import { eventually, openPhone } from './phone'

/** A lifter of the older engine, whose block of strength follows one of hypertrophy. */
async function createProgram() {
  const today = getCalendarDay(new Date(), 'UTC')
  // The Monday after today, never today itself. With ISO weekdays a Wednesday (3) gives today + 5,
  // a Sunday (7) today + 1 and a Monday (1) today + 7. The meet, 82 days later, is eleven weeks
  // and five days on, a Saturday.
  const monday = today - getIsoWeekday(today) + 8
  const dates = { start: getMidnight(monday, 'UTC'), meet: getMidnight(monday + 82, 'UTC') }
  const walk = await startWalk(createSampleDetails({ engine: 'pyrrel', days: 4, ...dates }))
  await adminDb.write([{ path: walk.home, merge: createFixtureProgram().profile }])
  return walk
}

test('without connection, a lifter of the older engine shapes their strength blocks, and the next one comes out so', async () => {
  const program = await createProgram()
  const { page, line } = await openPhone({ path: '/sign-in' })
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click()
  const choose = (name: string | RegExp) => page.getByRole('radio', { name }).click()
  const shoulders = page.getByLabel('SH', { exact: true })
  const quadriceps = page.getByLabel('QD', { exact: true })
  const toggleDay = (day: string) => page.getByRole('checkbox', { name: day }).click()

  await signIn(page, program.email)
  await page.getByRole('tab', { name: 'Profile' }).click()
  await press(/settings/i)
  await press('Training')
  await press('Training Splits')
  await page.getByRole('tab', { name: 'Strength' }).click()
  // From here to the restore all changes are made on the device alone. The settings page is
  // already open by then.
  line.cut()

  await toggleDay('saturday')
  await toggleDay('friday')
  await press(/^Guidance Level/)
  await choose(/^Fully Manual/)
  await press(/^Frequency/)
  await page.getByText('3x/week').filter({ visible: true }).click()
  await choose(/^Third Squat/)
  await page.getByText('3x', { exact: true }).filter({ visible: true }).waitFor()
  await choose('Accessories')
  await press('Add an accessory on saturday')
  await press('Posterior Chain')
  // This button shows only while the accessories differ from the default, so the test reads it as
  // a sign: it must go after the restore and come back with the next accessory.
  const restore = page.getByRole('button', { name: 'Restore Default' })
  await restore.click()
  await restore.waitFor({ state: 'detached' })
  await press('Add an accessory on saturday')
  // Two quick clicks must add one accessory only. A second one would outlast the drag below and
  // stand before the quadriceps, where the check of the last two expects 'BI 1'.
  await page.getByRole('button', { name: 'Shoulders' }).dblclick()
  await restore.waitFor()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  // Holds the position of the last 'SH' at this moment. Once that one is dragged away, no element
  // has this index any more, which is what the wait for `detached` relies on.
  const added = shoulders.nth((await shoulders.count()) - 1)
  const others = await quadriceps.count()
  await press('Add an accessory on saturday')
  await press('Quadriceps')
  await quadriceps.nth(others).waitFor()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await added.scrollIntoViewIfNeeded()
  // The box is measured after scrolling, since the mouse works with coordinates of the visible
  // page. The twenty steps send moves along the way, and 380 lies close to the right edge of a
  // page 390 wide.
  const { x, y } = (await added.boundingBox())!
  await page.mouse.move(x + 20, y + 20)
  await page.mouse.down()
  await page.mouse.move(380, y + 20, { steps: 20 }) // to the trash
  await page.mouse.up()
  await added.waitFor({ state: 'detached' }) // the page shows what the device holds
  await page.reload()

  line.restore()
  // The changes arrive one after another, and only the last one leaves the day like this.
  await eventually(async () => {
    const volumeData = await program.read<VolumeData>('program/volumeData')
    const accessories = volumeData!.customAccessoryFrequency?.['4DayStrength'] as
      | { day4: string[] }
      | undefined
    expect(accessories?.day4.slice(-2)).toEqual(['BI 1', 'QD 1'])
    expect(volumeData!.squat.strength).toMatchObject({ freq: 3, totalFreq: 3 })
  })
  // Trains and checks in week by week until the profile leaves block 0. The edits must be on the
  // server before this starts, as the next block is generated on the way.
  while ((await program.readProfile()).currentBlock === 0) {
    await program.trainWeek()
    await program.checkIn()
  }
  const { currentWeek } = await program.readProfile()
  const week = (await program.readWeek(currentWeek))!
  expect(week.blockType).toMatch(/^S/)
  // Four training days as before, with the sixth day of the week in place of the fifth. That makes
  // Saturday the fourth day, whose accessories are checked below as `days[3]`.
  expect(week.trainingDays).toEqual([true, true, false, true, false, true, false])
  const days = await Promise.all([1, 2, 3, 4].map(day => program.readDay(currentWeek, day)))
  const movements = days.map(day => day!.mainLifts!.map(({ exercise }) => exercise.movement))
  // Counts days, not lifts: three of the four must contain a squat, however many squats a day has.
  expect(movements.filter(lifts => lifts.includes('SQ'))).toHaveLength(3)
  expect(days[3]!.accLifts!.slice(-2).map(({ exercise }) => exercise.movement)).toEqual(['BI', 'QD'])
})
