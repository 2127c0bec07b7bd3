/*
 * Draws the wheel in a browser-like document and drives it with scroll events. It checks the
 * opening position first, then that only the resting row is reported.
 */
import { act } from 'react'
import { expect, test, vi } from 'vitest'
import { draw } from '../testing/draw'
import { Picker } from './Picker'
import { PickerTextItem } from './PickerTextItem'

const heights = ['150 cm', '151 cm', '152 cm', '153 cm', '154 cm']

test('a wheel reports the row in its band, at fractional offsets too and from the start', async () => {
  // Has to be in place before drawing, because the wheel scrolls to its selected row at once.
  const scrollTo = vi.fn()
  Object.assign(HTMLElement.prototype, { scroll: scrollTo })
  const onSelectedIndexChange = vi.fn()
  await draw(
    <Picker
      data={heights}
      keyExtractor={height => height}
      renderItem={({ item, isSelected }) => <PickerTextItem isSelected={isSelected}>{item}</PickerTextItem>}
      selectedIndex={1}
      onSelectedIndexChange={onSelectedIndexChange}
    />,
  )
  // Row 1 times the row height of 40.
  expect(scrollTo).toHaveBeenCalledWith(expect.objectContaining({ top: 40 }))

  const wheel = Array.from(document.querySelectorAll('div')).find(
    view => getComputedStyle(view).overflowY === 'auto',
  )
  // Sends one scroll event, then waits `time` milliseconds for the wheel to settle.
  const scroll = (offset: number, time: number) =>
    act(async () => {
      Object.assign(wheel ?? {}, { scrollTop: offset })
      wheel?.dispatchEvent(new Event('scroll', { bubbles: true }))
      await new Promise(resolve => setTimeout(resolve, time))
    })
  await scroll(40, 300) // its own opening scroll
  expect(onSelectedIndexChange).not.toHaveBeenCalled()
  await scroll(80, 20) // on its way
  await scroll(119.7, 300)
  // Row 2 at offset 80 is passed too quickly to count; 119.7 is nearest to row 3 at 120.
  expect(onSelectedIndexChange.mock.calls).toEqual([[3]])
})
