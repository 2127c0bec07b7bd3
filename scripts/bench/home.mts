import { openYearOfTraining } from './openYearOfTraining'
import { median } from './shared'

// The home with a year of training: from the tab bar to the first cards when the app opens, and from a press on "Next week" to
// that week.

const RUNS = 9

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

const { page, appUrl, close } = await openYearOfTraining()

await page.addInitScript({ content: noteWhenShown })
const waits: number[] = []
for (let run = 0; run < RUNS; run++) {
  await page.goto('about:blank')
  await page.waitForTimeout(1000)
  await page.goto(appUrl)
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

await close()
process.exit(0)
