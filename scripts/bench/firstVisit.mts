import { chromium, type Browser } from 'playwright-core'
import { serve } from '../serve.mjs'
import { median } from './shared'

// From opening the app for the first time, on a slow line and a slow phone, to the first page's own text, and to the moment
// from which its buttons answer.

const RUNS = 5
const BYTES_A_SECOND = 200_000
const SLOWED = 4

/** Runs before the page's own scripts. The app answers once its own first page has taken the place of the sent one. */
const noteMoments = `requestAnimationFrame(function look() {
  const heading = document.querySelector('h1')
  if (heading?.innerText && !globalThis.textAfter) requestAnimationFrame(() => (textAfter = performance.now()))
  if (document.querySelector('#root h1') && !document.getElementById('launch')) answersAfter = performance.now()
  else requestAnimationFrame(look)
})`

interface Moments {
  textAfter: number
  answersAfter: number
}

async function visit(browser: Browser, url: string): Promise<Moments> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
  const page = await context.newPage()
  await page.addInitScript({ content: noteMoments })
  const session = await context.newCDPSession(page)
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 0,
    downloadThroughput: BYTES_A_SECOND,
    uploadThroughput: BYTES_A_SECOND,
  })
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED })
  await page.goto(url)
  await page.waitForFunction(() => (globalThis as Partial<Moments>).answersAfter, null, { timeout: 60_000 })
  const moments = await page.evaluate(() => {
    const { textAfter, answersAfter } = globalThis as unknown as Moments
    return { textAfter, answersAfter }
  })
  await context.close()
  return moments
}

const app = await serve({ folder: 'dist/web' })
const browser = await chromium.launch({ executablePath: process.env.TOVRIN_BROWSER || undefined })
const visits: Moments[] = []
for (let run = 0; run < RUNS; run++) visits.push(await visit(browser, app.url))
const seconds = (moment: keyof Moments) => (median(visits.map(times => times[moment])) / 1000).toFixed(1)
console.log(
  `a first visit at ${BYTES_A_SECOND / 1000} KB/s with the processor slowed ${SLOWED} times: the first page's text after ` +
    `${seconds('textAfter')} s; its buttons answer after ${seconds('answersAfter')} s`,
)

await browser.close()
process.exit(0)
