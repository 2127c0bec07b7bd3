/*
 * Takes one exercise through its whole life: created, chosen for a slot, trained, renamed and
 * deleted. Everything up to the renaming happens without connection, and the server is checked
 * once the line is back. The deletion comes after that, and the finished workout must still show
 * the set that was logged with the exercise.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import { createLifter, findDay, logNextSet, signIn, startSession } from './lifter'
import { eventually, openPhone } from './phone'

test('without connection a lifter makes an exercise of their own, trains it in place of another, renames and deletes it', async () => {
  const { email, home } = await createLifter()
  const { page, line } = await openPhone({ path: '/sign-in' })
  // Several pages or dialogs can hold a button of the same name at once, so only visible ones
  // count and the first of them is taken.
  const button = (name: string) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).first()
  const press = (name: string) => button(name).click()
  const nameField = page.getByRole('textbox', { name: 'Exercise Name' })

  await signIn(page, email)
  await startSession(page)
  line.cut()
  await press('Movement')
  await press('Swap')
  await press('Show all exercises')
  await press('Jump to Z')
  await button('Zercher Carry').waitFor()
  await page.getByRole('radio', { name: 'My Exercises' }).click()
  await press('Create Custom Exercise')
  await nameField.fill('Steinborn Squat')
  // Pressed without a category on purpose. The form must refuse and keep the name, as the second
  // try adds only the category.
  await press('Create Exercise')
  await page.getByText('Please pick at least one category').waitFor()
  await page.getByRole('checkbox', { name: 'Squat', exact: true }).click()
  await press('Create Exercise')
  await button('Choose Steinborn Squat').waitFor()

  await press('Search')
  // Part of the name in small letters must be enough to find the exercise.
  await page.getByRole('textbox', { name: 'Look for a specific movement' }).fill('steinb')
  await press('Steinborn Squat')
  await press('1 Rep Max, Enter 1RM')
  await page.getByText('Update 1 Rep Max').waitFor()
  await press('Close')
  await press('Select Exercise')
  await button('Today').waitFor()
  await page.keyboard.press('Escape')
  await press('Close')
  await press('Choose Steinborn Squat')
  await press('Update Preference')
  await logNextSet(page, 'Steinborn Squat', '90')

  await press('Exercise Options')
  await press('Settings')
  await press('Edit Exercise')
  await nameField.fill('Steinborn Squat to Pins')
  // The form for editing is sent with the same button as the one for a new exercise.
  await press('Create Exercise')
  await nameField.waitFor({ state: 'detached' })
  await press('Close')
  await button('Steinborn Squat to Pins').waitFor()

  line.restore()
  await eventually(async () => {
    // The document keeps the id made from the first name, and only `exerciseName` changes. The
    // slot's preference below refers to that id, so a new name doesn't break the link.
    expect(await adminDb.get(`${home}/exercises/_SteinbornSquat`)).toMatchObject({
      exerciseName: 'Steinborn Squat to Pins',
      isUserExercise: true,
      primaryCategory: 'SQ',
      units: 'kg',
    })
    expect(await adminDb.get(`${home}/blockPreferences/hypertrophy/slots/SQ1`)).toMatchObject({
      exercises: { exerciseShortcode: '_SteinbornSquat' },
    })
  })

  // The slot has the program's own exercise again, and what they did stays.
  await press('Exercise Options')
  await press('Settings')
  await press('Delete Exercise')
  await press('Delete')
  // Deleting the exercise gives the slot back to the squat that the program had planned, while the
  // session is still open.
  await button('Comp Squat').waitFor()
  await press('Review and End Session')
  await button('Finish Workout').press('Enter')
  await page.getByRole('tab', { name: 'Dashboard', selected: true }).waitFor() // the days of "Train" show before
  await findDay(page).click()
  await page.getByText('90 kg x 6 @ RPE 6').waitFor()
})
