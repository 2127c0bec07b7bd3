/*
 * Draws a row with a pressable value and checks that the two become one button.
 */
import { expect, test, vi } from 'vitest'
import { controls, draw, press } from '../testing/draw'
import { MenuItem } from './MenuItem'
import { MenuTextWithChevronRight } from './MenuTextWithChevronRight'

test('a value that can be pressed makes its whole row the button', async () => {
  const onPress = vi.fn()
  await draw(
    <MenuItem
      rightComponent={<MenuTextWithChevronRight onPress={onPress}>Kilograms</MenuTextWithChevronRight>}
    >
      Units
    </MenuItem>,
  )
  expect(controls('button')).toHaveLength(1)
  expect(document.querySelector('[aria-disabled]')).toBeNull()
  // The button's name joins label and value, and a press on the row has to reach the handler given
  // to the value.
  await press('button', 'Units, Kilograms')
  expect(onPress).toHaveBeenCalledOnce()
})
