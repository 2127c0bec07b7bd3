import { createUserWithEmailAndPassword } from 'firebase/auth'
import { httpsCallable } from 'firebase/functions'
import { expect, test } from 'vitest'
import { createSampleDetails } from '../backend/program/sampleLifter'
import { adminDb } from '../backend/testing/admin'
import { openClient } from '../backend/testing/client'
import { getCalendarDay, getIsoWeekday, getMidnight } from '#/model/dates'
import type { ProgramWeek } from '#/model/types'
import { createFixtureProgram } from '#/program/fixtureProgram'
import { PASSWORD, signIn } from './lifter'
import { eventually, newAddress, openPhone, type Page } from './phone'

/** A lifter who has trained the first week of a program of his own. */
async function createTrainedLifter() {
  const email = newAddress()
  const { auth, functions } = openClient()
  const home = `users/${(await createUserWithEmailAndPassword(auth, email, PASSWORD)).user.uid}`
  const today = getCalendarDay(new Date(), 'UTC')
  const monday = today - getIsoWeekday(today) + 1
  const details = createSampleDetails({
    start: getMidnight(monday, 'UTC'),
    meet: getMidnight(monday + 180, 'UTC'),
    zone: 'UTC',
  })
  await adminDb.write([{ path: `${home}/program/programDetails`, set: { ...details } }])
  await httpsCallable(functions, 'powerlifting-createNewProgram')()
  const { trainingDayStatus } = (await adminDb.get(`${home}/programWeeks/week1`)) as unknown as ProgramWeek
  await adminDb.write([
    { path: home, merge: createFixtureProgram().profile },
    {
      path: `${home}/programWeeks/week1`,
      merge: { trainingDayStatus: trainingDayStatus.map(() => 'complete') },
    },
  ])
  return { email, home }
}

async function openCheckin(page: Page) {
  await page.getByRole('button', { name: 'Complete Week & Check In' }).first().click()
  await page.getByText('Weekly Snapshot').waitFor()
}

test('a week is checked in with six presses at one place, and without signal it is saved', async () => {
  const { email, home } = await createTrainedLifter()
  const { page, line } = await openPhone({ path: '/sign-in', width: 360, height: 640 })
  const mindset = page.getByRole('textbox', { name: 'Weekly Mindset' })
  await signIn(page, email)

  await openCheckin(page)
  const box = (await page.getByRole('button', { name: 'Begin Check-in' }).boundingBox())!
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2]
  const expectStep = (step: number) => page.getByRole('group', { name: `Step ${step} of 6` }).waitFor()
  /** Once the page has stood for a moment, as for somebody who reads it. */
  const goOn = async (from: number) => {
    await expectStep(from)
    await page.waitForTimeout(600)
    await page.mouse.click(x, y)
  }
  await page.mouse.dblclick(x, y) // a double tap passes one page only
  await expectStep(2)
  await mindset.fill('Brace')
  await page.waitForTimeout(500) // until the device has saved it
  await page.reload()

  await openCheckin(page)
  await goOn(1)
  await expectStep(2)
  expect(await mindset.inputValue()).toBe('Brace')
  for (const step of [2, 3, 4, 5]) await goOn(step)
  await expectStep(6)
  line.cut()
  await goOn(6)
  await page.getByText('Your check-in is saved.').waitFor()
  await page.getByText('Later', { exact: true }).click()
  await page.getByText('Weekly Snapshot').waitFor({ state: 'detached' })

  line.restore()
  await eventually(async () => {
    const week = await adminDb.get(`${home}/programWeeks/week1`)
    expect(week).toMatchObject({
      status: 'complete',
      mindset: 'Brace',
      doneCheckIns: { weekToWeekAdjustment: 1 },
    })
  })
})
