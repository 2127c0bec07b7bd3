import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import { eventually, newAddress, openPhone } from './phone'

test('a profile is live, survives a reload, and takes an edit made without connection', async () => {
  const { page, line } = await openPhone({ path: '/development' })
  await page.getByLabel('Email').fill(newAddress())
  await page.getByLabel('Password').fill('deadlift-day')
  await page.getByRole('button', { name: 'Sign up' }).click()

  await page.getByLabel('Name').fill('Ada Strong')
  await page.getByRole('button', { name: 'Save' }).click()
  await page.getByText('Ada Strong').waitFor()

  const names = async () => {
    const users = await adminDb.list('users')
    return users.map(({ fields }) => String(fields.name)).filter(name => name.startsWith('Ada'))
  }
  await eventually(async () => expect(await names()).toEqual(['Ada Strong']))

  line.cut()
  await page.reload()
  await page.getByText('Ada Strong').waitFor()
  await page.getByLabel('Name').fill('Ada Stronger')
  await page.getByRole('button', { name: 'Save' }).click()
  await page.getByText('Saved on this device').waitFor()
  await page.reload()
  await page.getByText('Ada Stronger').waitFor()

  expect(await names()).toEqual(['Ada Strong'])
  line.restore()
  await eventually(async () => expect(await names()).toEqual(['Ada Stronger']))
})
