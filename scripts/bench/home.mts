import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium } from 'playwright-core'
import { serve } from '../serve.mjs'
import { median, signUp, startFreshBackend } from './shared'
import { createYearOfTraining } from './yearOfTraining'

// The home with a year of training: from the tab bar to the first cards when the app opens, and from a press on "Next week" to
// that week.

const RUNS = 9
const EMAIL = 'bench@example.com'
const PASSWORD = 'squat-bench-deadlift'

/** Notes when the tab bar is drawn, and when the program's graph is: the last of the first cards. */
const noteWhenShown = `
  globalThis.shownAt = {}
  requestAnimationFrame(function look() {
    const shown = { tabs: '[role=tab]', cards: '[role=img][aria-label^=Week]' }
    for (const [name, selector] of Object.entries(shown))
      if (document.querySelector(selector)) requestAnimationFrame(() => (shownAt[name] ??= performance.now()))
    if (!shownAt.cards) requestAnimationFrame(look)
  })`

/** Measures from a press to the end of the first frame that names another week. */
const timeNextWeek = `
  globalThis.shownAfter = undefined
  addEventListener('click', ({ timeStamp }) => {
    const week = () => document.querySelector('[role=img][aria-label^=Week]').ariaLabel
    const before = week()
    requestAnimationFrame(function look() {
      if (week() === before) requestAnimationFrame(look)
      else setTimeout(() => (globalThis.shownAfter = performance.now() - timeStamp))
    })
  }, { capture: true, once: true })`

const backend = await startFreshBackend()
const { localId } = await signUp(backend.ports.auth, EMAIL, PASSWORD)
await backend.db.write(createYearOfTraining(`users/${localId}`))

const app = await serve({ folder: 'dist/web' })
const profile = await mkdtemp(join(tmpdir(), 'tovrin-browser-'))
const browser = await chromium.launchPersistentContext(profile, {
  executablePath: process.env.TOVRIN_BROWSER || undefined,
  viewport: { width: 390, height: 844 },
})
await browser.addInitScript(ports => void (globalThis.BACKEND_PORTS = ports), backend.ports)

const page = await browser.newPage()
await page.goto(`${app.url}/sign-in`)
await page.getByLabel('Email').fill(EMAIL)
await page.getByLabel('Password', { exact: true }).fill(PASSWORD)
await page.getByRole('button', { name: 'Sign In' }).click()
await page.getByRole('tab').first().waitFor()
await page.waitForTimeout(5000) // until the store is saved

await page.addInitScript({ content: noteWhenShown })
const waits: number[] = []
for (let run = 0; run < RUNS; run++) {
  await page.goto('about:blank')
  await page.waitForTimeout(1000)
  await page.goto(app.url)
  await page.waitForFunction('shownAt.tabs && shownAt.cards')
  waits.push(await page.evaluate('shownAt.cards - shownAt.tabs'))
}

await page.waitForTimeout(5000) // until all that is saved is back
const changes: number[] = []
for (let week = 0; week < RUNS; week++) {
  await page.evaluate(timeNextWeek)
  await page.getByRole('button', { name: 'Next week' }).click()
  changes.push((await (await page.waitForFunction('shownAfter')).jsonValue()) as number)
}
console.log(
  `home with a year of training: ${median(waits).toFixed(0)} ms from the tab bar to its cards, ` +
    `${median(changes).toFixed(0)} ms from "Next week" to that week`,
)

await browser.close()
await rm(profile, { recursive: true, force: true })
await backend.stop()
process.exit(0)
