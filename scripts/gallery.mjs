// Takes pictures of the widgets in their states, as on a phone, into dist/gallery/:
//   node scripts/gallery.mjs [section] [light|dark]
// GALLERY_URL names a development server that runs already; otherwise one is started for the while.
import { existsSync } from 'node:fs'
import { createServer } from 'node:net'
import { join } from 'node:path'
import { chromium } from 'playwright-core'
import { appSettings, root, start, tool } from './lib.mjs'

const PHONE = { width: 390, height: 844 }
const [wantedSection, wantedScheme] = process.argv.slice(2)

const freePort = () =>
  new Promise(resolve => {
    const probe = createServer().listen(0, () => {
      const { port } = probe.address()
      probe.close(() => resolve(port))
    })
  })

async function startServer() {
  const port = await freePort()
  start(tool('expo'), ['start', '--web', '--port', String(port)], { ...appSettings().env, CI: '1' })
  const url = `http://localhost:${port}`
  while (!(await fetch(url).catch(() => null))?.ok) await new Promise(resolve => setTimeout(resolve, 500))
  return url
}

const url = process.env.GALLERY_URL ?? (await startServer())
const systemBrowser = '/usr/bin/chromium'
const browser = await chromium.launch({
  executablePath: process.env.TOVRIN_BROWSER ?? (existsSync(systemBrowser) ? systemBrowser : undefined),
  args: ['--no-sandbox'],
})
const page = await browser.newPage({ viewport: PHONE, deviceScaleFactor: 2 })
page.setDefaultTimeout(180_000) // the first page waits for the whole app to be built
page.on('pageerror', error => console.error(String(error)))
page.on('console', message => message.type() === 'error' && console.error(message.text()))

async function open(query) {
  await page.setViewportSize(PHONE)
  await page.goto(`${url}/gallery?${new URLSearchParams(query)}`)
  const gallery = page.getByTestId('gallery')
  await gallery.waitFor()
  await page.evaluate(() => document.fonts.ready)
  await page.waitForTimeout(600) // entering animations
  return gallery
}

/** Long sections take several pictures, each as high as the phone. */
async function photograph(section, scheme) {
  const gallery = await open({ section, scheme })
  const height = await gallery.evaluate(view => view.scrollHeight)
  if (height > PHONE.height) await page.setViewportSize({ ...PHONE, height })
  for (let top = 0, part = 1; top < height; top += PHONE.height, part++) {
    const path = join(root, 'dist/gallery', `${section}-${scheme}-${part}.png`)
    const clip = {
      ...PHONE,
      x: 0,
      y: top,
      height: Math.min(PHONE.height, Math.max(height, PHONE.height) - top),
    }
    await page.screenshot({ path, clip })
    console.log(path)
  }
}

const everySection = async () => (await open({})).getByRole('button').allTextContents()

for (const section of wantedSection ? [wantedSection] : await everySection())
  for (const scheme of wantedScheme ? [wantedScheme] : ['light', 'dark']) await photograph(section, scheme)
await browser.close()
process.exit()
