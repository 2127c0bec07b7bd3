/*
 * Starts a session, cuts the connection and then makes all changes offline, from notes to a
 * swapped exercise. On the way it checks that the screen shows each change without an answer from
 * the back end. Only after the connection is back does it read the database, where the changes
 * have to arrive in the exercise, the block's preferences and the day.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { createLifter, logNextSet, signIn, startSession } from './lifter'
import { eventually, openPhone } from './phone'

test('between two sets, without connection, a lifter looks back, takes a note, sets rest, bar and reps, and swaps the exercise', async () => {
  const { email, home } = await createLifter()
  // History is stored by calendar day, and this one lies 20 days back.
  const lastMonth = formatIsoDay(getCalendarDay(new Date()) - 20)
  const set = { weight: '142.5', reps: '5', rpe: '8', units: 'kg', orvaneSetType: 'topSet' }
  const lift = { liftID: 0, exercise: { exerciseShortcode: 'SQ0' }, performance: { 1: set } }
  const post = { lift, performance: set, setIndex: 1, exerciseIndex: 0, currentWeek: 0, currentDay: 1 }
  await adminDb.write([{ path: `${home}/workoutHistory/${lastMonth}`, set: { performances: [post] } }])

  const { page, line } = await openPhone({ path: '/sign-in' })
  // Text has to match the whole name, while a pattern may match a part. Hidden matches are
  // skipped, because other screens can stay in the page with buttons of the same name.
  const button = (name: string | RegExp) =>
    page
      .getByRole('button', { name, exact: typeof name === 'string' })
      .filter({ visible: true })
      .first()
  const press = (name: string | RegExp) => button(name).click()
  const seen = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).first()

  await signIn(page, email)
  await startSession(page)
  // Cut only now, because signing in and starting the session come before the part that has to
  // work offline.
  line.cut()
  await logNextSet(page, 'Comp Squat', '150')

  await press('History')
  // This weight occurs only in the history written above, as today's set was logged with 150.
  await seen('142.5 kg').waitFor()
  await page.keyboard.press('Escape')
  await seen('142.5 kg').waitFor({ state: 'detached' })

  await press('Notes')
  await page.getByRole('textbox', { name: 'Notes' }).fill('Feet wide')
  await press('Save')
  // The button now carries the note as its name, which shows that it was saved without a
  // connection.
  await button('Feet wide').waitFor()
  await press('Exercise Options')
  await press("Today's Notes")
  await page.getByRole('textbox', { name: "Today's Notes" }).fill('Left knee')
  await press('Save')

  await press('Exercise Options')
  await press('Timers')
  await press(/4 Minutes/)
  await page.getByRole('radio', { name: '5 Minutes', exact: true }).click()
  await page.keyboard.press('Escape')
  await press('Save')

  // The plates beside the bar change with the bar.
  await press('Warmups')
  await page.getByRole('textbox', { name: 'Target First Set Weight' }).fill('100')
  // Plates are listed for one side: 2 × (10 + 25) and the 20 kg bar make 90 kg.
  await seen('1 x 10 • 1 x 25').waitFor()
  await press('Exercise Options')
  await press('Settings')
  await press(/20 kg/)
  await page.getByRole('textbox', { name: 'Bar Weight' }).fill('15')
  await press('Save Bar Weight')
  await button(/15 kg/).waitFor()
  await press('Close')
  // The load stays the same with the lighter bar: 2 × (2.5 + 10 + 25) + 15 is again 90 kg, so each
  // side gains 2.5 kg.
  await seen('1 x 2.5 • 1 x 10 • 1 x 25').waitFor()

  await press('Protocols')
  await button('Expand').waitFor()
  await page.getByRole('button', { name: 'Expand' }).nth(1).click()
  await page.waitForTimeout(800) // until the numbers rest
  await page.getByRole('slider', { name: 'REPS' }).getByText('9', { exact: true }).click()
  await button(/^Set 2, 9 × /).waitFor()
  // The second tap of a double tap reaches no value below the picker.
  await press(/^Rep Progression/)
  const pattern = page.getByRole('radio', { name: '-1 INT (Linear)' })
  await pattern.waitFor()
  await page.waitForTimeout(800) // until it has grown
  // The position is measured after the picker has grown, or the taps could land beside the option.
  const { x, y } = (await pattern.boundingBox())!
  // The first tap chooses and the second follows 150 ms later at the same point, where the picker
  // may have gone. The choice below must still be the one from the first tap.
  await page.touchscreen.tap(x + 20, y + 20)
  await page.waitForTimeout(150)
  await page.touchscreen.tap(x + 20, y + 20)
  await button('Rep Progression: -1 INT (Linear)').waitFor()

  await press('Movement')
  await press('Swap')
  await press('Choose High Bar Squat')
  await button('High Bar Squat').waitFor()
  // The set logged before the swap keeps its weight and stays done.
  await button(/^Set T.*150 kg.*done$/).waitFor()
  await logNextSet(page, 'High Bar Squat', '120')

  line.restore()
  // Writes made offline are sent once the line is back, so the checks repeat until they have
  // arrived.
  await eventually(async () => {
    const read = (path: string) => adminDb.get(`${home}/${path}`)
    expect(await read('exercises/SQ0')).toMatchObject({
      userNotes: 'Feet wide',
      autoTimer: { 9: 5 },
      autoTimerEnabled: true,
      barWeight: 15,
    })
    expect(await read('blockPreferences/hypertrophy/slots/SQ1')).toMatchObject({
      exercises: { exerciseShortcode: 'SQ2' },
      volume: { orvaneWorkSets: { wsRepAdjustment: 1, wsIsUsed: true } },
    })
    // Both sets belong to the same lift of the day, 150 from before the swap and 120 from after
    // it. The note for today is stored here, apart from the lasting one in the exercise. The two
    // empty objects stand for further lifts, as the list must have exactly three.
    const day = await read('programDays/week1_1')
    expect(day).toMatchObject({
      mainLifts: [
        { performance: { 1: { weight: '150' }, 2: { weight: '120' } }, userNotes: 'Left knee' },
        {},
        {},
      ],
    })
  })
})
