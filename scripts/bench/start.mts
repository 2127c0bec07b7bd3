import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium, type Page } from 'playwright-core'
import { serve } from '../serve.mjs'
import { median, signUp, startFreshBackend } from './shared'
import { createYearOfTraining } from './yearOfTraining'

// From opening the app to its first usable screen, with the store of a lifter who has trained for a year, beside an
// empty screen on the same framework. Both come from the same kind of server, in the same browser, in turn.

const RUNS = 15
const EMAIL = 'bench@example.com'
const PASSWORD = 'squat-bench-deadlift'

/** Runs before the page's own scripts and notes when the app's tabs, or the empty screen's text, are drawn. */
const noteWhenShown = `requestAnimationFrame(function look() {
  if (document.querySelector('[role=tab], #empty')) requestAnimationFrame(() => (shownAfter = performance.now()))
  else requestAnimationFrame(look)
})`

async function open(page: Page, url: string): Promise<number> {
  await page.goto('about:blank')
  await page.waitForTimeout(1000) // so that what the last page left behind slows nobody down
  await page.goto(url)
  const shown = await page.waitForFunction(() => (globalThis as { shownAfter?: number }).shownAfter)
  return (await shown.jsonValue())!
}

const backend = await startFreshBackend()
const { localId } = await signUp(backend.ports.auth, EMAIL, PASSWORD)
await backend.db.write(createYearOfTraining(`users/${localId}`))

const app = await serve({ folder: 'dist/web' })
const empty = await serve({ folder: 'dist/empty' })
const profile = await mkdtemp(join(tmpdir(), 'tovrin-browser-'))
const browser = await chromium.launchPersistentContext(profile, {
  executablePath: process.env.TOVRIN_BROWSER || undefined,
  viewport: { width: 390, height: 844 },
  args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
})
await browser.addInitScript(ports => void (globalThis.BACKEND_PORTS = ports), backend.ports)

const page = await browser.newPage()
await page.goto(`${app.url}/sign-in`)
await page.getByLabel('Email').fill(EMAIL)
await page.getByLabel('Password', { exact: true }).fill(PASSWORD)
await page.getByRole('button', { name: 'Sign In' }).click()
await page.getByRole('tab').first().waitFor()
await page.waitForTimeout(5000) // until the store is saved
const savedBytes = await page.evaluate(async () => (await navigator.storage.estimate()).usage ?? 0)

await page.addInitScript({ content: noteWhenShown })

const times = { app: [] as number[], empty: [] as number[] }
for (let run = 0; run < RUNS; run++) {
  times.app.push(await open(page, app.url))
  times.empty.push(await open(page, empty.url))
}
const [usable, bare] = [median(times.app), median(times.empty)]
console.log(
  `opening the app with a year of training (${(savedBytes / 1e6).toFixed(0)} MB on the device): ` +
    `${usable.toFixed(0)} ms; an empty screen: ${bare.toFixed(0)} ms (${(usable / bare).toFixed(1)} times)`,
)

await browser.close()
await rm(profile, { recursive: true, force: true })
await backend.stop()
process.exit(0)
