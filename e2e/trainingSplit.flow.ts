import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import type { ProgramDetails } from '#/model/detailsTypes'
import { createLifter, signIn } from './lifter'
import { eventually, openPhone } from './phone'

test('without connection, a lifter makes a training split, gives it to two blocks with the same volume, and finds it after a reload', async () => {
  const { email, home } = await createLifter()
  const { page, line } = await openPhone({ path: '/sign-in' })
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click()
  const choose = async (row: string | RegExp, choice: string) => {
    await press(row)
    await page.getByRole('radio', { name: choice, exact: true }).click()
    await page.getByRole('dialog').waitFor({ state: 'detached' })
  }
  const openProgramDesign = async () => {
    await page.getByRole('tab', { name: 'Profile' }).click()
    await press('Settings')
    await press('Training')
    await press('Program Design')
  }

  await signIn(page, email)
  await openProgramDesign()
  line.cut()
  await press('Design Training Split')
  await page.getByLabel('Program Name').fill('Vol. 2 ')
  await choose('Lifting Days', '5')
  await choose('Squat Frequency', '2x/week')
  await choose('Bench Frequency', '5x/week')
  await choose('Deadlift Frequency', '1x/week')
  await choose(/^Lifting Days/, '4')
  await press('Select Weekdays')
  for (const name of ['Monday', 'Tuesday', 'Thursday', 'Saturday'])
    await page.getByRole('checkbox', { name }).click()
  await page.keyboard.press('Escape')
  await press('Create')
  await page.getByText('The frequency you have selected for bench does not exist for 4 days.').waitFor()
  await choose(/^Bench Frequency/, '3x/week')
  await press('Create')

  // Back on the form he finds his split, and goes on with it.
  await page.getByText('Sample Week').waitFor()
  await press('Back')
  await press('Edit')
  await page.getByText('Sample Week').waitFor()
  await press('Confirm')
  for (const name of [/^Hypertrophy/, /^Strength/]) await page.getByRole('checkbox', { name }).click()
  // A browser's own button leads through the pages, too.
  await page.goBack()
  await page.getByText('Sample Week').waitFor()
  await press('Confirm')
  await press('Next')
  await page.getByRole('slider', { name: 'Sets per week' }).filter({ visible: true }).press('ArrowRight')
  await press('Confirm & Adjust Next Block')
  await press('Copy Adjustments')
  await press('Go To Planning')
  await page.getByRole('radio', { name: /^Use this block next time/ }).click()
  await press('Confirm & Create Training Split')
  await page.getByText('Current Training Cycle').waitFor()

  await page.reload()
  await openProgramDesign()
  await page.getByText('Vol. 2', { exact: true }).first().waitFor()
  line.restore()
  await eventually(async () => {
    const details = (await adminDb.get(`${home}/program/programDetails`)) as unknown as ProgramDetails
    const { customTrainingSplits, orvaneBlockTypePreferences: blocks } = details.userProgramData
    expect(customTrainingSplits?.manuallyCreated).toMatchObject({
      'Vol. 2': { combinedFrequency: '231', newStructure: { frequency: '231' }, isDraft: false },
    })
    for (const block of ['hypertrophy', 'strength'] as const)
      expect(blocks?.[block]).toMatchObject({ mode: 'manual', programName: 'Vol. 2', volume: { SQ: 13 } })
    expect(blocks!.peaking!.mode).not.toBe('manual')
  })
})
