import { chromium, type Browser } from 'playwright-core'
import { serve } from '../serve.mjs'
import { median } from './shared'

// From opening the app for the first time, on a slow line and a slow phone, to the first page.

const RUNS = 5
const BYTES_A_SECOND = 200_000
const SLOWED = 4

/** Runs before the page's own scripts. */
const noteFirstPage = `requestAnimationFrame(function look() {
  if (document.querySelector('#root h1') && !document.getElementById('launch')) shownAfter = performance.now()
  else requestAnimationFrame(look)
})`

interface Noted {
  shownAfter?: number
}

async function visit(browser: Browser, url: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
  const page = await context.newPage()
  await page.addInitScript({ content: noteFirstPage })
  const session = await context.newCDPSession(page)
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 0,
    downloadThroughput: BYTES_A_SECOND,
    uploadThroughput: BYTES_A_SECOND,
  })
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED })
  await page.goto(url)
  await page.waitForFunction(() => (globalThis as Noted).shownAfter, null, { timeout: 60_000 })
  const shownAfter = await page.evaluate(() => (globalThis as Noted).shownAfter!)
  await context.close()
  return shownAfter
}

const app = await serve({ folder: 'dist/web' })
const browser = await chromium.launch({ executablePath: process.env.TOVRIN_BROWSER || undefined })
const visits: number[] = []
for (let run = 0; run < RUNS; run++) visits.push(await visit(browser, app.url))
console.log(
  `a first visit at ${BYTES_A_SECOND / 1000} KB/s with the processor slowed ${SLOWED} times: the first page shows after ` +
    `${(median(visits) / 1000).toFixed(1)} s`,
)

await browser.close()
process.exit(0)
