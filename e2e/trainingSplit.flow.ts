/*
 * Tests training splits made by hand, from the form to the weeks that a program makes of them. The
 * first test makes one offline and starts a cycle with it, the second reshapes a copy by dragging
 * and trains the next block with it, and the third fills in the legacy form. Each prepares a
 * lifter in the database, works through the page, and compares what is stored in the end. Splits
 * are stored under their names in `manuallyCreated`, and blocks refer to them by that name.
 */
import { expect, test } from 'vitest'
import { DAY } from '#/model/dates'
import { adminDb } from '../backend/testing/admin'
import { processTrainingStructure } from '#/engine/split/trainingStructure'
import type { CustomTrainingSplit, ProgramDetails } from '#/model/detailsTypes'
import { createTrainingDays } from '#/model/trainingDays'
import { answers, createLifter, createProgram, enterNextBlock, openProgramDesign, signIn } from './lifter'
import { eventually, openPhone } from './phone'
import { answer, choose as chooseAnswers, heading } from './questions'

test('without connection, a lifter makes a training split, gives it to blocks with their volume, and finds it after a reload; a new cycle then begins with it', async () => {
  const { email, home } = await createLifter()
  // These answers say Wednesday and three days. The split made below has four other weekdays, so
  // the week checked at the end shows which of the two the cycle followed.
  const userProgramData = { trainingDays: { wednesday: true }, trainingDaysPerWeek: 3 }
  await adminDb.write([{ path: `${home}/program/programDetails`, merge: { ...answers, userProgramData } }])
  const { page, line } = await openPhone({ path: '/sign-in' })
  // Hidden buttons in the document may have the same name, so only visible ones count. Without
  // `exact`, "Edit" would also find "Edit training split".
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click()
  const choose = async (row: string | RegExp, choice: string) => {
    await press(row)
    await page.getByRole('radio', { name: choice, exact: true }).click()
    // An open dialog would still cover the next row to be pressed.
    await page.getByRole('dialog').waitFor({ state: 'detached' })
  }

  await signIn(page, email)
  await openProgramDesign(page)
  // From here to `line.restore()`, the reload included, the page has only what the device keeps.
  line.cut()
  await press('Design Training Split')
  // The space at the end must go and the dot must stay: the split is looked up under the key "Vol.
  // 2" below.
  await page.getByLabel('Program Name').fill('Vol. 2 ')
  await choose('Lifting Days', '5')
  await choose('Squat Frequency', '2x/week')
  await choose('Bench Frequency', '5x/week')
  await choose('Deadlift Frequency', '1x/week')
  // Five bench sessions fit the five days chosen first. Going down to four days leaves that choice
  // as it is, so "Create" has something to refuse.
  await choose(/^Lifting Days/, '4')
  await press('Select Weekdays')
  for (const name of ['Monday', 'Tuesday', 'Thursday', 'Saturday'])
    await page.getByRole('checkbox', { name }).click()
  await page.keyboard.press('Escape')
  await press('Create')
  await page.getByText(/^Something went wrong/).waitFor() // no week has five bench sessions on four days
  await press('OK')
  // Squat twice, bench three times and deadlift once a week make the frequency "231" that is
  // expected in the database.
  await choose(/^Bench Frequency/, '3x/week')
  await press('Create')

  // Back on the form they find their split, and go on with it.
  await page.getByText('Sample Week').waitFor()
  await press('Back')
  await press('Edit')
  await page.getByText('Sample Week').waitFor()
  await press('Confirm')
  // These boxes are ticked only once. The page is left by the browser's button and entered again
  // by "Confirm", and the ticks must still be there, as both blocks are checked for the split at
  // the end.
  for (const name of [/^Hypertrophy/, /^Strength/]) await page.getByRole('checkbox', { name }).click()
  // A browser's own button leads through the pages, too.
  await page.goBack()
  await page.getByText('Sample Week').waitFor()
  await press('Confirm')
  await press('Next')
  // Only the first block's slider is moved, by one step. The second block gets its volume from
  // "Copy Adjustments", and both must end with the same 13.
  await page.getByRole('slider', { name: 'Sets per week' }).filter({ visible: true }).press('ArrowRight')
  await press('Confirm & Adjust Next Block')
  await press('Copy Adjustments')
  await press('Go To Planning')
  await page.getByRole('radio', { name: /^Use this block next time/ }).click()
  await press('Confirm & Create Training Split')
  await page.getByText('Current Training Cycle').waitFor()

  // Nothing has reached the database yet, so the split found after this reload comes from the
  // device.
  await page.reload()
  await openProgramDesign(page)
  await page.getByText('Vol. 2', { exact: true }).first().waitFor()
  line.restore()
  // The writes made offline go out only after the connection is back, so the database is asked
  // again until they are there.
  await eventually(async () => {
    const details = (await adminDb.get(`${home}/program/programDetails`)) as unknown as ProgramDetails
    const { customTrainingSplits, orvaneBlockTypePreferences: blocks } = details.userProgramData
    expect(customTrainingSplits?.manuallyCreated).toMatchObject({
      'Vol. 2': { combinedFrequency: '231', newStructure: { frequency: '231' }, isDraft: false },
    })
    for (const block of ['hypertrophy', 'strength'] as const)
      expect(blocks?.[block]).toMatchObject({ mode: 'manual', programName: 'Vol. 2', volume: { SQ: 13 } })
    // Peaking wasn't ticked, so it must not follow the split.
    expect(blocks!.peaking!.mode).not.toBe('manual')
  })

  // A new cycle begins with it at once.
  await press('Options of Vol. 2')
  await page.getByRole('menuitem', { name: 'Edit' }).click()
  await press('Edit training split')
  await press('Edit')
  await press('Confirm')
  await page.getByRole('checkbox', { name: /^Work Capacity/ }).click()
  await press('Next')
  await press('Skip')
  await press('Go To Planning')
  // The first time, the split was kept for the next block. This choice replaces the running cycle,
  // which is why a reason and a confirmation come before the questions.
  await page.getByRole('radio', { name: /^Create New Training Cycle/ }).click()
  await press('Confirm & Create Training Split')
  await press('Choose a reason')
  await press('I need something new.')
  await press('Confirm & Overwrite Prior Cycle')
  await answer(page, [['Select what to focus on', () => chooseAnswers(page, 'Powerlifting (Equipped)')]])
  await heading(page, 'Select your powerlifting frequency preference').waitFor()
  await press('Back')
  await heading(page, 'Select what to focus on').waitFor()
  await press('Back') // to the very page that led here
  await press('Confirm & Overwrite Prior Cycle')
  await heading(page, 'Select what to focus on').waitFor()
  // The answer outlives leaving the questions and entering them again. It is then changed from
  // equipped to raw.
  await page.getByRole('radio', { name: 'Powerlifting (Equipped)', checked: true }).waitFor()
  await answer(page, [
    ['Select what to focus on', () => chooseAnswers(page, 'Powerlifting (Raw)')],
    ['Select your powerlifting frequency preference', () => chooseAnswers(page, 'Same Day')],
    ['When would you like to start?'],
    ['Do you want to set your own meet/test date?', () => chooseAnswers(page, 'No')],
    ['What are your current maxes?'],
    ['What are your lifting styles?', () => chooseAnswers(page, 'High bar', 'Wide', 'Sumo')],
    [
      'Where do you struggle the most with your lifts?',
      async () => {
        // `all()` takes the radios that are there at this moment and waits for none, so the
        // question must be on the page already. There is one "Balanced" for each lift.
        for (const lift of await page.getByRole('radio', { name: 'Balanced' }).all()) await lift.click()
      },
    ],
  ])
  await page.getByRole('tab', { name: 'Dashboard', selected: true }).waitFor()
  // The list begins with Monday: true stands at Monday, Tuesday, Thursday and Saturday, the
  // split's weekdays, and Wednesday from the earlier answers is gone.
  expect(await adminDb.get(`${home}/programWeeks/week1`)).toMatchObject({
    trainingDays: [true, true, false, true, false, true, false],
  })
})

/** Monday begins with the squat, Wednesday and Friday with others. Like weeks of a program, it repeats an exercise. */
function createSplit({ userProgramData }: ProgramDetails): CustomTrainingSplit {
  // The structure and the split get the same three numbers, and `combinedFrequency` writes them as
  // the digits 231. Whoever changes one must change the others.
  const frequencies = { squatFrequency: 2, benchFrequency: 3, deadliftFrequency: 1 }
  const newStructure = processTrainingStructure({ userProgramData, daysPerWeek: 3, ...frequencies })!
  // The first day's exercises are one text separated by commas. The test throws Monday's "Core 1"
  // away and expects Wednesday's to stay, so it needs the exercise on both days.
  newStructure.combinedContainer.combinedContainerMainAndAccessory_1 += ',C-CO1'
  return {
    programName: 'Mine',
    description: '',
    date: '',
    timestamp: 0,
    ...frequencies,
    combinedFrequency: '231',
    daysPerWeek: 3,
    trainingDays: createTrainingDays('monday', 'wednesday', 'friday'),
    newStructure,
    isDraft: false,
  }
}

test('a lifter shapes a copy of their split by hand, swaps it in and deletes the old one, and their next block has just that week', async () => {
  const lastWeek = 4
  const program = await createProgram({ weeks: 18 })
  for (let week = 1; week < lastWeek; week++) {
    await program.trainWeek()
    await program.checkIn()
  }
  // Week 4 is trained but not checked in. The program thus stands right before week 5, which the
  // page itself enters at the end.
  await program.trainWeek()
  const details = (await program.read<ProgramDetails>('program/programDetails'))!
  // Both blocks name the split, and while one of them does, it can't be deleted.
  const follows = { mode: 'manual', programName: 'Mine' }
  const userProgramData = {
    customTrainingSplits: { manuallyCreated: { Mine: createSplit(details) } },
    orvaneBlockTypePreferences: { hypertrophy: follows, strength: follows },
  }
  await adminDb.write([{ path: `${program.home}/program/programDetails`, merge: { userProgramData } }])

  const { page, problems } = await openPhone({ path: '/sign-in' })
  // 7 * 4 - 0.5 puts the page's clock 27.5 days after the start, still within the fourth week. The
  // reload lets the app start with that time.
  await page.clock.install({ time: program.start.getTime() + (7 * lastWeek - 0.5) * DAY })
  await page.reload()
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click()
  const choose = async (menu: string, option: string) => {
    await press(`Options of ${menu}`)
    await page.getByRole('menuitem', { name: option }).click()
  }
  await signIn(page, program.email)
  await openProgramDesign(page)

  await choose('Mine', 'Duplicate Training Split')
  // Two splits can't share a name, because the name is the key under which they are stored.
  await page.getByLabel('Program Name').fill('Mine')
  await press('Edit')
  await page.getByText('You already have a training split with this name.').waitFor()
  await page.getByLabel('Program Name').fill('Squats on Friday')
  await press('Edit')
  const boxOf = async (bar: string) => (await page.getByRole('img', { name: bar }).boundingBox())!
  await page.getByText('Sample Week').waitFor()
  // A thumb that scrolls the page over the week deletes nothing, although the trash lies that way.
  const thumb = await page.context().newCDPSession(page)
  for (const yDistance of [-150, 300]) {
    // Measured anew for each gesture, since the first may have scrolled the bar to another place.
    const { x, y } = await boxOf('Squat 1, Monday')
    const gesture = { x: x + 20, y: y + 20, yDistance, gestureSourceType: 'touch' } as const
    await thumb.send('Input.synthesizeScrollGesture', gesture)
  }
  // Both ends are moved by the same 20 pixels, so the pointer grips the bar inside its edge and
  // the bar travels exactly from one box's corner to the other's.
  const drag = async (bar: string, to: { x: number; y: number }) => {
    const from = await boxOf(bar)
    await page.mouse.move(from.x + 20, from.y + 20)
    await page.mouse.down()
    await page.waitForTimeout(300) // or going straight up would scroll
    await page.mouse.move(to.x + 20, to.y + 20, { steps: 20 })
    await page.mouse.up()
  }
  await drag('Squat 1, Monday', await boxOf('Squat 2, Friday'))
  // A bar's label holds its day, so the new label shows that the drop was taken.
  await page.getByRole('img', { name: 'Squat 1, Friday' }).waitFor()
  const dayName = (await page.getByLabel('Monday', { exact: true }).boundingBox())!
  // `drag` adds 20 pixels to the height again, so the pointer is let go right at the upper edge of
  // Monday's name.
  await drag('Core 1, Monday', { ...dayName, y: dayName.y - 20 }) // on the trash, which appears there
  await page.getByRole('img', { name: 'Core 1, Monday' }).waitFor({ state: 'detached' })
  // Only the bar that was dragged is gone, not the same exercise on another day.
  await page.getByRole('img', { name: 'Core 1, Wednesday' }).waitFor()
  await press('Confirm')
  await press('Skip')
  await press('Finish')

  // Now Hypertrophy follows the copy, but Strength still follows "Mine". The first try to delete
  // it is therefore refused, and the second succeeds after Strength has gone back to the system's
  // settings.
  await choose('Hypertrophy', 'Swap Training Split')
  await press(/Squats on Friday/)
  await press('Select Microcycle')
  await choose('Mine', 'Delete Training Split')
  await page.getByText('Unable to Delete Microcycle').waitFor()
  await press('OK')
  await choose('Strength', 'Revert to System Settings')
  await page.getByText('Assigned to Strength Blocks').waitFor({ state: 'detached' })
  await choose('Mine', 'Delete Training Split')
  await press('Delete')
  await page.getByRole('button', { name: 'Options of Mine' }).waitFor({ state: 'detached' })

  await page.reload()
  await enterNextBlock(page)
  await heading(page, `Week ${lastWeek + 1}`).waitFor()
  // A block type that begins with H is the one that was given the copy. Its days are Monday,
  // Wednesday and Friday.
  expect(await program.readWeek(lastWeek + 1)).toMatchObject({
    blockType: expect.stringMatching(/^H/),
    trainingDays: [true, false, true, false, true, false, false],
  })
  const days = await Promise.all([1, 2, 3].map(day => program.readDay(lastWeek + 1, day)))
  // Writes movement and type as one word: "SQ" and "1" become "SQ1".
  const slots = days.map(day => day!.mainLifts!.map(({ exercise }) => `${exercise.movement}${exercise.type}`))
  // "SQ1" now opens Friday instead of Monday, and Monday has no core exercise left. The order
  // within each day counts, too.
  expect(slots).toEqual([
    ['BN1', 'BN21', 'DL1', 'DL11'],
    ['BN3', 'BN11', 'UB11', 'FD21', 'TR11', 'BI11', 'CO21'],
    ['SQ1', 'SQ21', 'SQ3', 'SQ11', 'BN2', 'LA11', 'LD11'],
  ])
  // Stands last, so that it covers the whole run.
  expect(problems).toEqual([])
})

test('the legacy form keeps a draft by its name, and makes a week of what is chosen', async () => {
  const { home, email } = await createProgram()
  const { page } = await openPhone({ path: '/sign-in' })
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click()
  const choose = async (button: string | RegExp, choice: string) => {
    await press(button)
    await page.getByRole('radio', { name: choice, exact: true }).click()
    await page.getByRole('dialog').waitFor({ state: 'detached' })
  }
  const openForm = async () => {
    // The address is built from the page's own, which keeps the host and port of the running app.
    // Loading it anew also gives the second visit a fresh form.
    await page.goto(new URL('/development', page.url()).href)
    await press('MicrocyclesScreen')
  }
  const saveDraft = async () => {
    await press('Close')
    await page.getByRole('menuitem', { name: 'Save Draft and Close' }).click()
  }
  const name = page.getByLabel('Program Name')
  await signIn(page, email)

  await openForm()
  await saveDraft()
  await page.getByText('Drafts can not be saved without "Program Name".').waitFor()
  // The draft is stored as "Idea", without the spaces around it. That the field disappears shows
  // that the form has closed, which it didn't do without a name.
  await name.fill(' Idea ')
  await saveDraft()
  await name.waitFor({ state: 'detached' })

  await openForm()
  // The remark about the name doesn't hold up the form: "Create" goes on to ask for the
  // frequencies, and the split is stored as "Plan #2".
  await name.fill('Plan #2')
  await page.getByText(/^Program name cannot contain/).waitFor()
  await press('Create')
  await page.getByText('All frequencies must be selected.').waitFor()
  await choose('Days Per Week', '3')
  await press('Select Weekdays')
  for (const day of ['Monday', 'Wednesday', 'Friday']) await page.getByRole('checkbox', { name: day }).click()
  await page.keyboard.press('Escape')
  for (const lift of ['Squat', 'Bench', 'Deadlift']) await choose(new RegExp(`^${lift}`), '2x/week')
  await press('Create')
  await page.getByRole('img', { name: /^Squat 1, Monday/ }).waitFor()
  // Both entries must be there side by side. The draft has no structure, while the finished split
  // has one for two sessions of each lift, "222".
  await eventually(async () => {
    const details = (await adminDb.get(`${home}/program/programDetails`)) as unknown as ProgramDetails
    expect(details.userProgramData.customTrainingSplits?.manuallyCreated).toMatchObject({
      Idea: { isDraft: true, newStructure: null },
      'Plan #2': { isDraft: false, newStructure: { frequency: '222' }, trainingDays: { wednesday: true } },
    })
  })
})
