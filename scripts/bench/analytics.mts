import { openYearOfTraining } from './openYearOfTraining'
import { median } from './shared'

// A lifter's analytics with three years of training on a slow phone: from a press on "Analytics" to the cards, and from a press on
// another period to an exercise's charts.

const YEARS = 3
const SLOWED = 6
const RUNS = 2
const PERIODS = ['Year', 'Month', 'Day']

const isDrawn = `document.body.textContent.includes('More Frequent')` // at the last card
const isChosen = (period: string) =>
  `[...document.querySelectorAll('[aria-checked=true]')].some(chip => chip.textContent === '${period}')`

const { page, appUrl, close } = await openYearOfTraining(YEARS)
const phone = await page.context().newCDPSession(page)

/** Milliseconds from a press to the end of the first frame in which the page is as wanted. */
async function time(press: () => Promise<void>, isShown: string): Promise<number> {
  await page.evaluate(`
    globalThis.shownAfter = undefined
    addEventListener('click', ({ timeStamp }) => {
      requestAnimationFrame(function look() {
        if (${isShown}) setTimeout(() => (globalThis.shownAfter = performance.now() - timeStamp))
        else requestAnimationFrame(look)
      })
    }, { capture: true, once: true })`)
  await press()
  return (await (await page.waitForFunction('shownAfter')).jsonValue()) as number
}

const opened: number[] = []
const changed: number[] = []
for (let run = 0; run < RUNS; run++) {
  await page.goto(appUrl)
  await page.getByRole('tab', { name: 'Profile' }).click()
  await page.waitForTimeout(5000) // until the history is back
  await phone.send('Emulation.setCPUThrottlingRate', { rate: SLOWED })
  const analytics = page.getByText('Analytics', { exact: true })
  opened.push(await time(() => analytics.click(), isDrawn))
  await page.getByText('SQUAT', { exact: true }).click()
  for (const period of PERIODS) {
    const chip = page.getByRole('radio', { name: period, exact: true })
    await chip.waitFor()
    await page.waitForTimeout(1000)
    changed.push(await time(() => chip.click(), isChosen(period)))
  }
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 1 })
}
console.log(
  `analytics with ${YEARS} years of training and the processor slowed ${SLOWED} times: ${median(opened).toFixed(0)} ms from the press ` +
    `to the cards, ${median(changed).toFixed(0)} ms to another period`,
)

await close()
process.exit(0)
