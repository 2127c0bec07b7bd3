/*
 * Goes from the first page to a running rest timer with key presses alone. Each step goes on from
 * where the last one left the focus, so a focus that is lost shows up as a failed expectation or
 * as a search that runs out of stops. The helpers build on one another: goTo moves until the
 * focused control's name matches, and press adds Enter to that.
 */
import { expect, test } from 'vitest'
import { createLifter, PASSWORD } from './lifter'
import { openPhone } from './phone'

/**
 * Ends a search that goes round in circles with an error instead of a timeout.
 */
const MOST_STOPS = 60

test('by the keyboard alone a lifter signs in, answers, logs an exercise and rests, and never loses their place', async () => {
  const { email } = await createLifter()
  const { page } = await openPhone({ path: '/' })
  const { keyboard } = page
  const focused = () =>
    page.evaluate(() => {
      const control = document.activeElement
      // The body has the focus when no control does. That gives an empty name, which none of the
      // patterns below match.
      return control === document.body ? '' : (control?.ariaLabel ?? control?.textContent ?? '')
    })
  const goTo = async (name: RegExp, key = 'Tab') => {
    for (let stop = 0; stop < MOST_STOPS; stop++) {
      // The key comes before the test, so a control that has the focus already is left first.
      await keyboard.press(key)
      if (name.test(await focused())) return
    }
    throw new Error(`${key} doesn't lead to ${name}`)
  }
  const press = async (name: RegExp, key?: string) => {
    await goTo(name, key)
    await keyboard.press('Enter')
  }
  const expectFocus = (name: RegExp) => expect.poll(focused, { timeout: 5000 }).toMatch(name)
  const title = (name: string) => page.getByRole('heading', { name, exact: true }).waitFor()

  await page.getByRole('link', { name: 'Sign in' }).waitFor()
  await press(/^Sign in$/)
  await title('Sign In')
  await goTo(/^Email$/)
  await keyboard.type(email)
  await goTo(/^Password$/)
  // The line break is typed as Enter, which sends the form.
  await keyboard.type(`${PASSWORD}\n`)

  await title('Dashboard')
  await press(/^Day 1/)
  await press(/^Start Session$/)
  await title('General Warmup')
  await press(/^Information$/)
  await expectFocus(/^Got it$/)
  await keyboard.press('Escape')
  await expectFocus(/^Information$/)
  await press(/^Next$/, 'Shift+Tab')

  await title('Readiness Check-in')
  // Tab enters the answers at 3, and the arrow key moves on from there.
  await goTo(/^3$/)
  await keyboard.press('ArrowRight')
  await expectFocus(/^4$/)
  await press(/^Start Workout$/)

  await title('Training')
  for (const set of [/^Set T/, /^Set 2/, /^Set 3/, /^Set 4/]) {
    await press(set)
    await title('Performance')
    await goTo(/^Weight$/)
    await page.waitForTimeout(50) // until the number there is selected
    await keyboard.type('100\n')
    await press(/^Done$/)
    await title('Training')
  }
  await expectFocus(/^Comp Squat$/)
  await press(/^Exercise Timer$/, 'Shift+Tab')
  await press(/^1:30$/)
  // Matches from 1:30 down to 1:00, so a slow run has half a minute to see it.
  await expectFocus(/^Exercise Timer, 1:/)
})
