import type { Page } from 'playwright-core'
import { serve } from '../serve.mjs'
import { openYearOfTraining } from './openYearOfTraining'
import { median } from './shared'

// From opening the app to its first usable screen, with the store of a lifter who has trained for a year, beside an
// empty screen on the same framework. Both come from the same kind of server, in the same browser, in turn.

const RUNS = 15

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

const empty = await serve({ folder: 'dist/empty' })
const { page, appUrl, close } = await openYearOfTraining()
const savedBytes = await page.evaluate(async () => (await navigator.storage.estimate()).usage ?? 0)

await page.addInitScript({ content: noteWhenShown })

const times = { app: [] as number[], empty: [] as number[] }
for (let run = 0; run < RUNS; run++) {
  times.app.push(await open(page, appUrl))
  times.empty.push(await open(page, empty.url))
}
const [usable, bare] = [median(times.app), median(times.empty)]
console.log(
  `opening the app with a year of training (${(savedBytes / 1e6).toFixed(0)} MB on the device): ` +
    `${usable.toFixed(0)} ms; an empty screen: ${bare.toFixed(0)} ms (${(usable / bare).toFixed(1)} times)`,
)

await close()
process.exit(0)
