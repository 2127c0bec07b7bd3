/*
 * Holds three button groups to one contract: the owner's `selectedIndex` alone decides which
 * option is marked, and a press merely reports an index.
 */
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { OldButtonGroup } from '../legacy/OldButtonGroup'
import { controls, draw, press } from '../testing/draw'
import { ButtonGroup } from './ButtonGroup'
import { MaterialButtonGroup } from './MaterialButtonGroup'

/**
 * The `aria-checked` values of the radios in the order drawn, as strings.
 */
const marked = () => controls('radio').map(option => option.getAttribute('aria-checked'))

test.each([
  ['ButtonGroup', ButtonGroup],
  ['MaterialButtonGroup', MaterialButtonGroup],
  ['OldButtonGroup', OldButtonGroup],
])('%s marks what its owner selects and reports every press', async (_name, Group) => {
  const onSelectedIndexChange = vi.fn()
  const group = (selectedIndex: number) => (
    <Group
      accessibilityLabel="Period"
      data={['Week', 'Block', 'Year']}
      keyExtractor={(item: string) => item}
      renderItem={({ item }: { item: string }) => <Text>{item}</Text>}
      selectedIndex={selectedIndex}
      onSelectedIndexChange={onSelectedIndexChange}
    />
  )
  // Index 1 is 'Block', so only the middle option is marked.
  const redraw = await draw(group(1))
  expect(controls('radiogroup', 'Period')).toHaveLength(1)
  expect(marked()).toEqual(['false', 'true', 'false'])

  // 'Block' is already selected, yet its press must be reported too. The marks stay put afterwards
  // because the owner hasn't passed a new index.
  await press('radio', 'Block')
  await press('radio', 'Year')
  expect(onSelectedIndexChange.mock.calls).toEqual([[1], [2]])
  expect(marked()).toEqual(['false', 'true', 'false'])

  // An index of -1 matches no option and leaves the group without a selection.
  await redraw(group(-1))
  expect(marked()).toEqual(['false', 'false', 'false'])
})
