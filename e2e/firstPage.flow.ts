/*
 * Compares the page that stands there before the app's scripts run with the one the app draws
 * itself. The first load records the texts in #root with their positions. The second holds the
 * scripts back, presses Next and expects the same list from #launch. Once the scripts are let
 * through, the app has to act on that early press.
 */
import { expect, test } from 'vitest'
import { openPhone, type Page } from './phone'

/** Keeps the app's scripts back until they are let through. */
async function holdScripts(page: Page) {
  let letThrough = () => {}
  // The executor runs at once, so letThrough is the real resolver by the time it is returned.
  const held = new Promise<void>(resolve => (letThrough = resolve))
  await page.route('**/*.js', async route => {
    await held
    await route.continue()
  })
  return letThrough
}

/** The texts that show in a part of the page, and where. */
const look = (page: Page, part: '#launch' | '#root') =>
  page.evaluate(selector => {
    const texts = document.createTreeWalker(document.querySelector(selector)!, NodeFilter.SHOW_TEXT)
    const shown: string[] = []
    while (texts.nextNode()) {
      // A text node has no box of its own, so a range around it is measured.
      const range = document.createRange()
      range.selectNodeContents(texts.currentNode)
      const { left, top } = range.getBoundingClientRect()
      const text = texts.currentNode.textContent!.replace(/\s+/g, ' ').trim()
      const isHidden = texts.currentNode.parentElement!.closest('[aria-hidden]')
      // Texts that begin beyond the right edge belong to pages not yet shown and don't count.
      if (text && left < innerWidth && !isHidden)
        shown.push(`${text} at ${Math.round(left)}, ${Math.round(top)}`)
    }
    return shown
  }, part)

test('the first page is there before the app, looks the same, and loses no press', async () => {
  const { page, problems } = await openPhone()
  const launch = page.locator('#launch')
  await launch.waitFor({ state: 'detached' })
  const drawn = await look(page, '#root')
  expect(drawn).toHaveLength(5)
  // A key that reached a hidden page's link would bring that page.
  expect(await page.locator('[aria-hidden] [tabindex="0"]').count()).toBe(0)

  const letThrough = await holdScripts(page)
  // Waiting for the load event, the default, would hang here, since the scripts it depends on are
  // held.
  await page.reload({ waitUntil: 'commit' })
  await page.getByRole('button', { name: 'Next' }).click()
  expect(await look(page, '#launch')).toEqual(drawn)
  letThrough()
  await launch.waitFor({ state: 'detached' })
  await expect
    .poll(() => page.getByRole('heading', { name: /^AI and expert/ }).boundingBox())
    .toMatchObject({ x: 16 })
  expect(problems).toEqual([])
})
