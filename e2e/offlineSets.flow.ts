import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import type { ProgramDay } from '#/model/types'
import { createLifter, PASSWORD } from './lifter'
import { eventually, openPhone, type Page } from './phone'

const logButton = (page: Page, lift: string) => page.getByRole('button', { name: `Log ${lift}` })

async function openSets(page: Page) {
  await page.goto(new URL('/development', page.url()).href)
  await logButton(page, 'Comp Squat').waitFor()
}

async function openPhoneOf(email: string) {
  const { page, line } = await openPhone({ path: '/sign-in' })
  await page.getByLabel('Email').fill(email)
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD)
  await page.getByRole('button', { name: 'Sign In' }).click()
  await page.getByRole('tab', { name: 'Train' }).waitFor()
  await openSets(page)
  return { page, line }
}

const storedDay = async (home: string) =>
  (await adminDb.get(`${home}/programDays/week1_1`)) as unknown as ProgramDay

test('sets logged without connection survive a restart and arrive once, in order', async () => {
  const { email, home } = await createLifter()
  const { page, line } = await openPhoneOf(email)
  const log = logButton(page, 'Comp Squat')
  const squat = async () => (await storedDay(home)).mainLifts![0]!
  const setsOnPage = () => page.getByText(/^Set \d/).allTextContents()

  line.cut()
  for (const set of [1, 2, 3]) {
    await log.click()
    await page.getByText(`Set ${set}:`).waitFor()
  }
  await page.getByRole('button', { name: 'Clear Comp Squat' }).click()
  await page.getByText('Set 3:').waitFor({ state: 'detached' })
  const logged = ['Set 1: 100 kg x 5 @8', 'Set 2: 105 kg x 5 @8']
  expect(await setsOnPage()).toEqual(logged)

  line.silence()
  await page.reload()
  await page.getByText('Set 2:').waitFor({ timeout: 5000 })
  expect(await setsOnPage()).toEqual(logged)
  await log.click()
  logged.push('Set 3: 110 kg x 5 @8')
  await page.getByText('Set 3:').waitFor({ timeout: 5000 })
  expect((await squat()).performance).toBeUndefined()

  line.restore()
  await eventually(async () =>
    expect(Object.keys((await squat()).performance ?? {})).toEqual(['1', '2', '3']),
  )
  await eventually(async () => {
    const history = await adminDb.list(`${home}/workoutHistory`)
    const [entry, ...others] = history.flatMap(
      ({ fields }) => fields.performances as { lift: ProgramDay['mainLifts'] }[],
    )
    expect(others).toEqual([])
    expect(entry).toMatchObject({ lift: { performance: { 1: { weight: '100' }, 3: { weight: '110' } } } })
  })
  await eventually(async () => {
    const heaviest = await adminDb.list(`${home}/exercises/SQ0/heaviest`)
    expect(heaviest.map(({ fields }) => fields.weightKG)).toEqual(['100', '105', '110'])
  })
  expect(await setsOnPage()).toEqual(logged)
})

test('two tabs and a second phone without connection take no set from each other', async () => {
  const { email, home } = await createLifter()
  const [phone, other] = [await openPhoneOf(email), await openPhoneOf(email)]
  const tab = await phone.page.context().newPage()
  await tab.goto(phone.page.url())
  await openSets(tab)

  phone.line.cut()
  other.line.cut()
  const logSets = async (page: Page, lift: string) => {
    const log = logButton(page, lift)
    const card = log.locator('xpath=ancestor::*[contains(., "Clear the last")][1]/..')
    for (const set of [1, 2, 3]) {
      await log.click()
      await card.getByText(`Set ${set}:`).waitFor()
    }
  }
  await Promise.all([
    logSets(phone.page, 'Comp Squat'),
    logSets(tab, 'Bench Press'),
    logSets(other.page, 'Cable Pushdown'),
  ])
  phone.line.restore()
  other.line.restore()
  await eventually(async () => {
    const { mainLifts = [] } = await storedDay(home)
    const sets = mainLifts.map(({ performance = {} }) => Object.keys(performance).join())
    expect(sets).toEqual(['1,2,3', '1,2,3', '1,2,3'])
  }, 60) // clients come back by their own steps, and then mend the day
})
