/*
 * Signs up on the development page, saves a name, and changes it while the back end is cut off.
 * The server's list of users is read before and after the line is restored, to tell what the
 * device holds from what has arrived.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import { eventually, newAddress, openPhone } from './phone'

test('a profile is live, survives a reload, and takes an edit made without connection', async () => {
  // The random part keeps this user apart from others in the same database, as `names` finds them
  // by this prefix.
  const ada = `Ada ${crypto.randomUUID()}`
  const { page, line } = await openPhone({ path: '/development' })
  await page.getByLabel('Email').fill(newAddress())
  await page.getByLabel('Password').fill('deadlift-day')
  await page.getByRole('button', { name: 'Sign up' }).click()

  await page.getByLabel('Name').fill(`${ada} Strong`)
  await page.getByRole('button', { name: 'Save' }).click()
  await page.getByText(`${ada} Strong`).waitFor()

  const names = async () => {
    const users = await adminDb.list('users')
    return users.map(({ fields }) => String(fields.name)).filter(name => name.startsWith(ada))
  }
  await eventually(async () => expect(await names()).toEqual([`${ada} Strong`]))

  line.cut()
  await page.reload()
  await page.getByText(`${ada} Strong`).waitFor()
  await page.getByLabel('Name').fill(`${ada} Stronger`)
  await page.getByRole('button', { name: 'Save' }).click()
  await page.getByText('Saved on this device').waitFor()
  await page.reload()
  await page.getByText(`${ada} Stronger`).waitFor()

  // The page already shows the new name after a reload, yet the server must still have the old
  // one.
  expect(await names()).toEqual([`${ada} Strong`])
  line.restore()
  await eventually(async () => expect(await names()).toEqual([`${ada} Stronger`]))
})
