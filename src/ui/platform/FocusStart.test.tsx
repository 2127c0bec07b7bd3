/*
 * Follows the focus through two openings of a panel: it moves to the panel's start and returns to
 * the field that had it before.
 */
import { TextInput } from 'react-native'
import { expect, test } from 'vitest'
import { draw } from '../testing/draw'
import { FocusStart } from './FocusStart'

test('the focus follows what opens over the screen, and comes back once it has closed', async () => {
  const screen = (isOpen: boolean) => (
    <>
      <TextInput />
      <TextInput />
      {isOpen && <FocusStart />}
    </>
  )
  const redraw = await draw(screen(false))
  const [opener, other] = Array.from(document.querySelectorAll('input'))
  opener?.focus()

  await redraw(screen(true))
  expect(document.activeElement).toBe(document.querySelector('[tabindex="-1"]'))
  await redraw(screen(false))
  expect(document.activeElement).toBe(opener)

  // A field that took the focus while the panel was open keeps it.
  await redraw(screen(true))
  other?.focus()
  await redraw(screen(false))
  expect(document.activeElement).toBe(other)
})
