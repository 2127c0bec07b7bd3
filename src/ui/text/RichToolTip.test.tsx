/*
 * Follows the keyboard focus through opening and closing an explanation, using the button that
 * shows it.
 */
import { act } from 'react'
import { expect, test } from 'vitest'
import { InfoButton } from '../buttons/InfoButton'
import { controls, draw, press } from '../testing/draw'

/**
 * Falls back to the label for an element without text.
 */
const focused = () => document.activeElement?.textContent || document.activeElement?.ariaLabel

test('an explanation takes the focus along, and gives it back when Escape closes it', async () => {
  await draw(<InfoButton accessibilityLabel="About volume" tooltip={{ title: 'Volume', body: 'Sets.' }} />)
  const [button] = controls('button')
  // Focused by hand, as a scripted click doesn't move the focus and there would be none to give
  // back.
  await act(async () => button?.focus())
  await press('button', 'About volume')
  expect(focused()).toBe('Got it')

  await act(async () => document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' })))
  expect(document.body.textContent).not.toContain('Sets.')
  expect(document.activeElement).toBe(button)
})
