/*
 * Takes a lifter with a running program through two changes of training engine, to the older one
 * and back to the newer, and checks the stored details after each. The first attempt at a change
 * is left halfway for a new goal weight, to show that its answers stay out of the program until it
 * is finished. The two question lists are walked by answer, and openMyProgram followed by
 * createMacrocycle leads to the first question each time. What an earlier change stored is the
 * starting point of the next, so the parts of the test can't be reordered.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import { answers, createLifter, PASSWORD } from './lifter'
import { eventually, openPhone, type Page } from './phone'
import { answer, choose, enter, heading, press, type Question } from './questions'

/**
 * The order counts twice: it is the order of the pages, and the test cuts the list after its first
 * and second entries to stop and resume there.
 */
const toOlderEngine: Question[] = [
  ['Select which Zandrel Engine to use', page => choose(page, 'Pyrrel')],
  ['Select your rep preference', page => choose(page, 'Higher rep focus')],
  ['Select your specificity preference'],
  ['Select your rep variance'],
  ['Select average block length'],
  ['Select your deload preference'],
  ['Select what to focus on', page => choose(page, 'Powerbuilding')],
  [
    'How do you want to focus your powerbuilding program?',
    async page => {
      // The page has to refuse "Next" while nothing is chosen. After the real choice, answer
      // presses "Next" once more.
      await press(page, 'Next') // they have never been asked
      await page.getByText('Must select an option').waitFor()
      await choose(page, '4')
    },
  ],
  ['What upper body part do you most want to improve?', page => choose(page, 'Back')],
  ['What lower body part do you most want to improve?', page => choose(page, 'Quads')],
  ['Select your powerbuilding frequency preference', page => choose(page, 'Upper/Lower Split')],
  ['What days would you like to work out?', page => page.getByRole('checkbox', { name: 'Sunday' }).click()],
  ['When would you like to start?'],
  ['Do you want to set your own meet/test date?', page => choose(page, 'No')],
  [
    'Do you want to pick your own periodization styles?',
    async page => {
      // "Yes" asks for further choices, and leaving them open has to bring the first error into
      // view. "No" at the end takes the lifter past them without choosing any.
      await choose(page, 'Yes')
      await press(page, 'Next')
      // "Next" is far below the first choice that is missing.
      const missing = page.getByText('Must select an option').first()
      await eventually(async () => {
        // An element that isn't laid out has no box and counts as -1, which fails the check, so
        // eventually tries again until the page has scrolled.
        const top = (await missing.boundingBox())?.y ?? -1
        expect(top > 0 && top < page.viewportSize()!.height).toBe(true)
      })
      await choose(page, 'No')
    },
  ],
  ['Do you want to start with a bridge block?', page => choose(page, 'No')],
  ['What are your current maxes?'],
  ['What are your lifting styles?', page => choose(page, 'High bar', 'Wide', 'Sumo')],
  [
    'Where do you struggle the most with your lifts?',
    page => choose(page, 'In the hole', 'Off the chest', 'Off the floor'),
  ],
]

const toNewerEngine: Question[] = [
  ['Select which Zandrel Engine to use', page => choose(page, 'Orvane')],
  ['Select what to focus on', page => choose(page, 'Powerlifting (Raw)')],
  ['Select your powerlifting frequency preference', page => choose(page, 'Same Day')],
  ['When would you like to start?'],
  ['Do you want to set your own meet/test date?'],
  ['What are your current maxes?', page => enter(page, 'Squat 1 rep max', '1005')],
  ['What are your lifting styles?'],
  [
    'Where do you struggle the most with your lifts?',
    async page => {
      await press(page, 'Next') // the older engine's weaknesses were others
      await page.getByText('Please select a weakness for each lift.').waitFor()
      // The list of radios is taken once, without waiting. That works because the error message
      // above has already shown that the page is there.
      for (const lift of await page.getByRole('radio', { name: 'Balanced' }).all()) await lift.click()
    },
  ],
]

async function openMyProgram(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click()
  await press(page, 'Settings')
  await page.getByRole('button', { name: 'Training' }).click()
  await press(page, 'Create New Program')
}

/**
 * Has to start on the page that openMyProgram leads to. The new program can be started only after
 * the word "Overwrite" has been typed.
 */
async function createMacrocycle(page: Page) {
  await press(page, 'Create New Macrocycle')
  await press(page, 'Change Program')
  await page.getByLabel('Confirmation').fill('Overwrite')
  await press(page, 'New Program')
}

/** From the third question of a change, which stays unfinished, to another goal weight. */
async function leaveForNewGoal(page: Page) {
  // The pages in the order in which going back uncovers them. Each one must show before the next
  // step back, and hidden elements with the same text don't count.
  const below = [
    'Select your rep preference',
    'Select which Zandrel Engine to use',
    'Create New Macrocycle',
    'Bar Load Warmups',
  ]
  for (const text of below) {
    await page.goBack()
    await page.getByText(text).filter({ visible: true }).waitFor()
  }
  // One step further back than the list, to the settings page with its Nutrition entry.
  await page.goBack()
  await page.getByRole('button', { name: /^Nutrition/ }).click()
  await press(page, 'Modify Goal Weight')
  await answer(page, [['What is your current weight?']])
  await heading(page, 'What is your goal weight?').waitFor()
  // The weight was already passed once, so the browser has a page to go forward to. After the
  // change to 95 the lifter has to find themselves at the weight question again, which is where
  // answer begins below.
  await page.goBack()
  await enter(page, 'Body weight', '95')
  await page.goForward() // to the next question, which would pass the new answer by
  // Without the pause, answer could find the weight question's heading before the step forward had
  // taken effect.
  await page.waitForTimeout(300)
  await answer(page, [
    ['What is your current weight?'],
    ['What is your goal weight?', () => enter(page, 'Goal weight', '85')],
  ])
  await heading(page, 'What is your goal weight?').waitFor({ state: 'detached' })
}

test('a lifter changes their program to the older engine, and back', async () => {
  const { email, home } = await createLifter()
  // Merging leaves the other fields of both documents alone. The old program gets an active day in
  // its second week, so a new program that starts at week 1 can be told from it.
  await adminDb.write([
    { path: `${home}/program/programDetails`, merge: answers },
    { path: `${home}/programWeeks/week2`, merge: { trainingDayStatus: ['active', 'pending'] } },
  ])
  const { page, problems } = await openPhone({ path: '/sign-in' })
  await enter(page, 'Email', email)
  await enter(page, 'Password', PASSWORD)
  await press(page, 'Sign In')
  const dashboard = page.getByRole('tab', { name: 'Dashboard', selected: true })
  await dashboard.waitFor()

  await openMyProgram(page)
  await page.getByRole('button', { name: 'Training Engine' }).click()
  await choose(page, 'Pyrrel')
  await press(page, 'Update')
  await page.getByRole('button', { name: /Training Engine.*Pyrrel/ }).waitFor()
  await createMacrocycle(page)
  await answer(page, toOlderEngine.slice(0, 2))
  await heading(page, 'Select your specificity preference').waitFor()
  await leaveForNewGoal(page)
  // The new weights are saved while the page moves on, hence the polling. "Higher rep focus" was
  // picked in the change that was left, and must not show up here.
  await eventually(async () =>
    expect(await adminDb.get(`${home}/program/programDetails`)).toMatchObject({
      userBioData: { bodyweight: 95, goalWeight: 85, repPreference: 0 }, // not as in the change that they left
    }),
  )

  // The reload clears what the page held in memory, so the answer found again below must have been
  // kept elsewhere.
  await page.reload()
  await openMyProgram(page)
  await createMacrocycle(page)
  await answer(page, toOlderEngine.slice(0, 1))
  await page.getByRole('radio', { name: 'Higher rep focus', checked: true }).waitFor() // as they had answered
  await answer(page, toOlderEngine.slice(1))
  await dashboard.waitFor()
  // Reads afresh at each call, since the details differ after each change.
  const programData = async () => {
    const details = (await adminDb.get(`${home}/program/programDetails`)) as { userProgramData: object }
    return details.userProgramData
  }
  // The answers are stored as numbers: "4" is expected as plFocus 3, "Back" as upperFocus 0 and
  // "Quads" as lowerFocus 3.
  expect(await programData()).toMatchObject({
    zandrelEngine: 'pyrrel',
    program: 'powerbuilding',
    powerbuilding: { plFocus: 3, upperFocus: 0, lowerFocus: 3 },
  })
  expect(await adminDb.get(`${home}/programDays/week1_1`)).toBeDefined()
  await page.getByRole('tab', { name: 'Train' }).click()
  await heading(page, 'Week 1').waitFor() // not that of the old program's workout

  await page.getByRole('tab', { name: 'Profile' }).click()
  await page.reload() // the browser's history starts here
  await openMyProgram(page)
  await createMacrocycle(page)
  await answer(page, toNewerEngine)
  await dashboard.waitFor()
  // The newer engine's questions ask for no weekdays, so Sunday must have come over from the days
  // picked for the older engine.
  expect(await programData()).toMatchObject({
    zandrelEngine: 'orvane',
    programOrvane: 'powerliftingOrvane',
    orvaneBlockTypePreferences: { hypertrophy: { trainingDays: { sunday: true }, trainingDaysPerWeek: 3 } },
  })
  expect(await adminDb.get(home)).toMatchObject({ activeWorkout: null, currentWeek: 1 })
  // A click waits until its target can receive it, so the tab can be pressed only if going back
  // has put nothing over it.
  await page.goBack()
  await page.getByRole('tab', { name: 'Profile' }).click() // no finished questionnaire covers it
  expect(problems).toEqual([])
})
