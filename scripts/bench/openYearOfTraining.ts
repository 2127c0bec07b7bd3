import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium } from 'playwright-core'
import { serve } from '../serve.mjs'
import { signUp, startFreshBackend } from './shared'
import { createYearOfTraining } from './yearOfTraining'

const EMAIL = 'bench@example.com'
const PASSWORD = 'squat-bench-deadlift'

/** The app in a browser that a lifter has just signed in to who has trained for a year or more. */
export async function signInWithYearOfTraining(years: number, onSent?: (message: object) => void) {
  const backend = await startFreshBackend(onSent)
  const { localId } = await signUp(backend.ports.auth, EMAIL, PASSWORD)
  await backend.db.write(createYearOfTraining(`users/${localId}`, years))

  const app = await serve({ folder: 'dist/web' })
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
  await page.getByRole('button', { name: 'Close' }).last().click() // the news

  async function close() {
    await browser.close()
    await rm(profile, { recursive: true, force: true })
    await backend.stop()
  }
  return { page, appUrl: app.url, close }
}

/** The same once the browser holds all of their sets, which the analytics bring. */
export async function openYearOfTraining(years = 1) {
  const app = await signInWithYearOfTraining(years)
  await app.page.getByRole('tab', { name: 'Profile' }).click()
  await app.page.getByText('Analytics', { exact: true }).click()
  await app.page.getByText('More Frequent').waitFor()
  await app.page.waitForTimeout(5000) // until the store is saved
  return app
}
