/*
 * Drives the button through real presses in a DOM and checks both outcomes: its own tooltip, or
 * the caller's action.
 */
import { expect, test, vi } from 'vitest'
import { controls, draw, press } from '../testing/draw'
import { InfoButton } from './InfoButton'

const tooltip = { title: 'Reps in reserve', body: 'What you had left.' }

test('the tooltip opens below the place where the button stands at each press', async () => {
  // Replaces the measurement, as the test alone decides where the button stands.
  const place = vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect')
  // Opens, reads and closes again, so that the next call starts from a closed tooltip.
  const openAt = async (top: number) => {
    place.mockReturnValue(new DOMRect(0, top, 32, 32))
    await press('button', 'Information')
    const room = document.querySelector<HTMLElement>('[aria-live] > div')?.style.height
    await press('button', 'Got it')
    return room
  }
  await draw(<InfoButton tooltip={tooltip} />)
  // 500 plus the gap of 4; the second call proves that the position isn't kept from the first.
  expect(await openAt(500)).toBe('504px')
  expect(await openAt(120)).toBe('124px')
})

test('an action of its own takes the place of the tooltip', async () => {
  const onPress = vi.fn()
  await draw(<InfoButton tooltip={tooltip} onPress={onPress} />)
  await press('button', 'Information')
  expect(onPress).toHaveBeenCalledOnce()
  // Only the info button itself is left, so no tooltip with its own button has opened.
  expect(controls('button')).toHaveLength(1)
})
