/*
 * Drives the filter menu as a user would, by role and label, and checks what it reports.
 */
import { expect, test, vi } from 'vitest'
import { controls, draw, press } from '../testing/draw'
import { FilterChipMenu } from './FilterChipMenu'

test('the menu reports another filter once and closes; the chosen one cannot be chosen again', async () => {
  const onSelectedIndexChange = vi.fn()
  await draw(
    <FilterChipMenu
      menuItems={['All', 'Squat', 'Bench']}
      selectedIndex={1}
      onSelectedIndexChange={onSelectedIndexChange}
    />,
  )
  await press('button', 'Squat')
  // Squat is the chosen entry, and the menu must stay open for the next press.
  await press('menuitem', 'Squat')
  expect(onSelectedIndexChange).not.toHaveBeenCalled()
  await press('menuitem', 'Bench')
  // Comparing all the calls proves both the index and that there was just one.
  expect(onSelectedIndexChange.mock.calls).toEqual([[2]])
  expect(controls('menuitem')).toHaveLength(0)
})
