import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import type { ProgramDay } from '#/model/types'
import { createLifter, PASSWORD } from './lifter'
import { eventually, openPhone } from './phone'

test('sets logged without connection survive a restart and arrive once, in order', async () => {
  const { email, home } = await createLifter()
  const { page, line } = await openPhone({ path: '/sign-in' })
  await page.getByLabel('Email').fill(email)
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD)
  await page.getByRole('button', { name: 'Sign In' }).click()
  await page.getByRole('tab', { name: 'Train' }).waitFor()
  await page.goto(new URL('/development', page.url()).href)
  const log = page.getByRole('button', { name: 'Log Comp Squat' })
  await log.waitFor()

  const squat = async () =>
    ((await adminDb.get(`${home}/programDays/week1_1`)) as unknown as ProgramDay).mainLifts![0]!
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
