import { openYearOfTraining } from './openYearOfTraining'
import { median } from './shared'

// With three years of training stored: from a tap or a step of the slider to the frame that shows the changed week.

const YEARS = 3

const { page, close } = await openYearOfTraining(YEARS)
const press = (name: string) => page.getByRole('button', { name }).first().click()

/** Milliseconds from an event, given as code, to the first frame in which `week` is another text. */
const time = (change: string, week: string) =>
  page.evaluate<number>(`new Promise(resolve => {
    const read = () => ${week}
    const before = read()
    const pressed = performance.now()
    ${change}
    requestAnimationFrame(function look() {
      requestAnimationFrame(read() === before ? look : () => resolve(performance.now() - pressed))
    })
  })`)

async function timeAll(changes: readonly string[], week: string): Promise<string> {
  const times: number[] = []
  for (const change of changes) {
    times.push(await time(change, week))
    await page.waitForTimeout(1000)
  }
  return median(times).toFixed(0)
}

await page.getByRole('tab', { name: 'Profile' }).click()
await press('Settings')
await press('Training')
await press('Program Design')
await press('Customize Hypertrophy')
await press('Change Days')
await page.waitForTimeout(1000)
const tap = `document.querySelector('[role=dialog] [aria-label=Sunday]').click()`
const tapped = await timeAll(Array(6).fill(tap), `document.querySelector('[role=dialog]').textContent`)

await page.getByRole('dialog').getByRole('button', { name: 'Volume' }).click()
await page.getByRole('slider').waitFor()
await page.waitForTimeout(1000)
const step = (key: string) =>
  `document.querySelector('[role=slider]').dispatchEvent(new KeyboardEvent('keydown', { key: '${key}', bubbles: true }))`
const week = `[...document.querySelectorAll('[role=group][aria-label$=day]')].map(day => day.textContent).join()`
const stepped = await timeAll(
  ['ArrowRight', 'ArrowRight', 'ArrowRight', 'ArrowLeft', 'ArrowLeft'].map(step),
  week,
)

console.log(`a changed week: ${tapped} ms from the tap on a weekday, ${stepped} ms from a step of the slider`)
await close()
process.exit(0)
