/*
 * Changes settings on one phone while it is offline, reconnects it, and looks for the same
 * settings on a second phone with the same account. Between line.cut and line.restore the first
 * phone has to show each change by itself. The second phone is opened only after the connection is
 * back.
 */
import { expect, test } from 'vitest'
import { createLifter, signIn } from './lifter'
import { openPhone, type Page } from './phone'

/**
 * Hidden buttons of the same name are left out; press then takes the first that remains.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true })
const press = (page: Page, name: string | RegExp) => button(page, name).first().click()

async function openSettings(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click()
  await press(page, 'Settings')
}

async function openBarLoad(page: Page) {
  await press(page, /^Training/)
  await press(page, 'Bar Load Warmups')
}

/** A picture of a thousand pixels a side. */
const drawPicture = (page: Page) =>
  page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 1000, height: 1000 })
    canvas.getContext('2d')!.fillRect(0, 0, 500, 1000)
    // Keeps only the base64 part after the comma, as the caller decodes it into the bytes of the
    // file.
    return canvas.toDataURL('image/png').split(',')[1]!
  })

test('a lifter sets up the app without connection, and finds it all on their second phone', async () => {
  const { email } = await createLifter()
  const { page, line, problems } = await openPhone({ path: '/sign-in' })
  await signIn(page, email)
  await openSettings(page)
  line.cut()
  await page.getByRole('radio', { name: 'Dark' }).click()
  await press(page, 'Add a picture')
  // The wait for the file chooser has to begin before the click that opens it, or the event could
  // be missed.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, 'Choose from Photos')])
  const buffer = Buffer.from(await drawPicture(page), 'base64')
  await chooser.setFiles({ name: 'me.png', mimeType: 'image/png', buffer })
  await button(page, 'Change your picture').waitFor()

  await openBarLoad(page)
  const pounds = page.getByRole('switch', { name: 'Pounds' })
  await pounds.click()
  // Reads the switch once without waiting, so a change that needed the server's reply would fail.
  expect(await pounds.isChecked()).toBe(true) // at once
  await press(page, /^Max Warmup Reps/)
  await page.getByLabel('Maximum Warmup Reps').fill('8')
  await press(page, 'Save Warmup Reps')
  await press(page, /^Pairs of 55 lb plates/)
  await page.getByRole('radio', { name: '5+' }).click()
  await page.keyboard.press('Escape')
  // The button's label carries the chosen value, which shows that the choice was taken while
  // offline.
  await button(page, /^Pairs of 55 lb plates, 5\+/).waitFor()
  line.restore()

  const second = await openPhone({ path: '/sign-in' })
  await signIn(second.page, email)
  await openSettings(second.page)
  // Waiting for the picture gives the account's settings time to arrive before the radio below is
  // read without waiting.
  await button(second.page, 'Change your picture').waitFor()
  const photo = second.page.locator('img[src^="data:image"]').last()
  // The picture was 1000 pixels wide when chosen; what is stored has to have been scaled down to
  // 400.
  expect(await photo.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(400)
  expect(await second.page.getByRole('radio', { name: 'Dark' }).isChecked()).toBe(true)
  await openBarLoad(second.page)
  await button(second.page, 'Max Warmup Reps, 8 reps').waitFor()
  await button(second.page, 'Pairs of 55 lb plates, 5+').waitFor()
  expect(await second.page.getByRole('switch', { name: 'Pounds' }).isChecked()).toBe(true)
  expect([...problems, ...second.problems]).toEqual([])
})
