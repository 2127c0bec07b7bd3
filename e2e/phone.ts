import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import {
  chromium,
  type Browser,
  type BrowserContext,
  type BrowserContextOptions,
  type Page,
} from 'playwright-core'
import { afterAll, inject, onTestFinished } from 'vitest'
import { connect } from './line'

let browser: Promise<Browser> | undefined
afterAll(async () => (await browser)?.close())

const launchOptions = (film?: string) => ({
  executablePath: process.env.TOVRIN_BROWSER || undefined,
  args: [
    '--disable-quic',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    ...(film
      ? [
          '--use-fake-ui-for-media-stream',
          '--use-fake-device-for-media-stream',
          `--use-file-for-fake-video-capture=${film}`,
        ]
      : []),
  ],
})

/** A browser whose owner has forbidden all sites to keep anything. */
async function openBlockedContext(options: BrowserContextOptions): Promise<BrowserContext> {
  const folder = await mkdtemp(join(tmpdir(), 'blocked-'))
  await mkdir(join(folder, 'Default'))
  const preferences = { profile: { default_content_setting_values: { cookies: 2 } } }
  await writeFile(join(folder, 'Default', 'Preferences'), JSON.stringify(preferences))
  onTestFinished(() => rm(folder, { recursive: true, force: true, maxRetries: 5 })) // once it is closed
  return chromium.launchPersistentContext(folder, { ...launchOptions(), ...options })
}

interface Phone {
  path?: string
  width?: number
  height?: number
  /** A .y4m file that the camera sees, over and over: one for all phones of a flow's file. */
  film?: string
  blocksSiteData?: boolean
}

/** A phone-sized browser of its own with the app open, and its line to the back end. */
export async function openPhone({ path = '/', width = 390, height = 844, film, blocksSiteData }: Phone = {}) {
  const line = await connect(inject('backendPorts'))
  const options = { viewport: { width, height }, hasTouch: true }
  const context = blocksSiteData
    ? await openBlockedContext(options)
    : await (await (browser ??= chromium.launch(launchOptions(film)))).newContext(options)
  await context.addInitScript(ports => void (globalThis.BACKEND_PORTS = ports), line.ports)
  const page = await context.newPage()
  page.setDefaultTimeout(45_000) // a machine that runs all checks at once is slow
  // Whoever sees the news closes them.
  await page.addLocatorHandler(page.getByRole('heading', { name: 'Version 4.0 is here' }), () =>
    page.getByRole('button', { name: 'Close' }).last().click(),
  )
  const problems: string[] = []
  page.on('pageerror', error => problems.push(String(error)))
  onTestFinished(async ({ task }) => {
    if (task.result?.state === 'fail') {
      const shown = await page.locator('body').innerText({ timeout: 5000 }).catch(String)
      const failures = task.result.errors?.map(({ stack }) => stack).join('\n') // a second try would hide them
      console.log(
        `${failures}\npage errors: ${problems.join('\n') || 'none'}\n${page.url()} shows:\n${shown}`,
      )
      await page.screenshot({ path: `dist/flows/${task.name.replace(/\W+/g, '-')}.png` }).catch(() => {})
    }
    await context.close()
    line.close()
  })
  await page.goto(inject('appUrl') + path)
  return { page, line, problems }
}

export const newAddress = () => `lifter-${crypto.randomUUID()}@example.com`

/** Waits until something holds that the page doesn't show, such as a document in the database. */
export async function eventually(check: () => Promise<void>, seconds = 60) {
  const end = Date.now() + seconds * 1000
  for (;;) {
    try {
      return await check()
    } catch (error) {
      if (Date.now() > end) throw error
      await new Promise(resolve => setTimeout(resolve, 200))
    }
  }
}

export type { Page }
