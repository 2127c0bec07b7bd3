import { chromium } from 'playwright-core'
import type { ProgramDay } from '#/model/types'
import { serve } from '../serve.mjs'
import { median, signUp, startFreshBackend } from './shared'
import { createYearOfTraining } from './yearOfTraining'

// A day of twelve lifts, with three years of training and the analytics open in another tab: from "Done" to the card with the set
// and the next load, and from the running day to the workout. And how many documents a set brings to the app on a phone, whose
// database client hands over a whole result whenever one of its documents changes.

const YEARS = 3
const EMAIL = 'bench@example.com'
const PASSWORD = 'squat-bench-deadlift'
const LIFTS = ['SQ0', 'BN0', 'DL0', 'SQ3', 'BN52', 'DL97', 'SQ5', 'BN47', 'DL126', 'SQ11', 'BN310', 'DL118']

/** Runs before the page's own scripts. The app's modules pass through `__d`, the database client's among them. */
const countDocuments = `{
  globalThis.handedOver = 0
  const counted = new WeakSet()
  const count = Snapshot => {
    const { docChanges } = Snapshot.prototype
    Snapshot.prototype.docChanges = function (options) {
      if (!counted.has(this)) handedOver += this.size
      counted.add(this)
      return docChanges.call(this, options)
    }
  }
  let define
  Object.defineProperty(globalThis, '__d', {
    set: value => (define = value),
    get: () => (factory, ...rest) =>
      define((...values) => {
        factory(...values)
        for (const { value } of Object.values(Object.getOwnPropertyDescriptors(values[4].exports ?? {})))
          if (value?.prototype?.docChanges) count(value)
      }, ...rest),
  })
}`

const backend = await startFreshBackend()
const { localId } = await signUp(backend.ports.auth, EMAIL, PASSWORD)
const home = `users/${localId}`
const writes = createYearOfTraining(home, YEARS)
await backend.db.write(writes)
const days = await backend.db.list(`${home}/programDays`)
const strengthWork = days
  .flatMap(({ fields }) => (fields as unknown as ProgramDay).mainLifts ?? [])
  .find(({ exercise }) => exercise.type === '1')!
const mainLifts = LIFTS.map((code, liftID) => ({
  ...{ ...strengthWork, liftID, sets: 4 },
  exercise: {
    ...strengthWork.exercise,
    exerciseShortcode: code,
    movement: code.slice(0, 2),
    type: `${liftID + 1}`,
  },
}))
const max = { amount: 200, units: 'kg', isEstimate: false, date: new Date() }
const blockType = 'H41_1'
await backend.db.write([
  {
    path: `${home}/programDays/week1_1`,
    update: { mainLifts, accLifts: [], blockType, status: 'active', sessionStart: new Date() },
  },
  { path: `${home}/programWeeks/week1`, update: { blockType, trainingDayStatus: ['active'] } },
  ...LIFTS.map(code => ({ path: `${home}/exercises/${code}`, update: { max } })),
])

const app = await serve({ folder: 'dist/web' })
const browser = await chromium.launch({ executablePath: process.env.TOVRIN_BROWSER || undefined })
const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
await context.addInitScript(ports => void (globalThis.BACKEND_PORTS = ports), backend.ports)
await context.addInitScript({ content: countDocuments })
const page = await context.newPage()
const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click()

/** Milliseconds from a press to the first frame in which the page holds a text. */
async function time(press: () => Promise<void>, text: string): Promise<number> {
  await page.evaluate(`
    addEventListener('click', () => {
      const pressed = performance.now()
      requestAnimationFrame(function look() {
        const isThere = [...document.querySelectorAll('[role=button]')].some(
          element => element.checkVisibility() && element.textContent.includes(${JSON.stringify(text)}))
        if (isThere) requestAnimationFrame(() => (globalThis.shownAfter = performance.now() - pressed))
        else requestAnimationFrame(look)
      })
    }, { capture: true, once: true })
    globalThis.shownAfter = undefined`)
  await press()
  const shown = await page.waitForFunction('globalThis.shownAfter')
  await page.waitForTimeout(1000)
  return (await shown.jsonValue()) as number
}

await page.goto(`${app.url}/sign-in`)
await page.getByLabel('Email').fill(EMAIL)
await page.getByLabel('Password', { exact: true }).fill(PASSWORD)
await press('Sign In')
await page.getByRole('button', { name: 'Close' }).last().click() // the news
await page.getByRole('tab', { name: 'Profile' }).click()
await page.getByText('Analytics', { exact: true }).click()
await page.getByText('More Frequent').waitFor()
await page.getByRole('tab', { name: 'Train' }).click()
await page.waitForTimeout(5000) // until the store is saved

const resumed: number[] = []
for (let run = 0; run < 5; run++) {
  await press('Prev')
  await page.waitForTimeout(1000)
  resumed.push(await time(() => page.getByRole('button', { name: 'Day 1' }).first().click(), 'RPE'))
}
const logged: number[] = []
const documents: number[] = []
for (let set = 1; set <= 9; set++) {
  await page.getByRole('button', { name: /^Set/ }).first().click()
  const weight = String(100 + set)
  await page.getByRole('textbox', { name: 'Weight' }).last().fill(weight)
  await page.evaluate('handedOver = 0')
  logged.push(await time(() => press('Done'), `${weight} kg x`))
  documents.push((await page.evaluate('handedOver')) as number)
}
console.log(
  `twelve lifts with ${YEARS} years of training: ${median(logged).toFixed(0)} ms from "Done" to the card, ` +
    `${median(resumed).toFixed(0)} ms from the day to the workout; a set brings ${median(documents)} documents`,
)
await browser.close()
await backend.stop()
process.exit(0)
