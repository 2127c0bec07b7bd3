import { expect, test, vi } from 'vitest'
import { controls, draw, press } from '../testing/draw'
import { MenuItem } from './MenuItem'
import { MenuTextWithChevronRight } from './MenuTextWithChevronRight'

test('a row without an action of its own leaves the control in it usable', async () => {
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
  await press('button', 'Kilograms')
  expect(onPress).toHaveBeenCalledOnce()
})
