/*
 * Draws a single and a multiple select over three fixed names, presses answers by role and label,
 * and compares the complete list of reported calls. The spies never feed a new selection back, so
 * each press is judged against the props of the latest draw.
 */
import { act, type ReactNode } from 'react'
import { beforeAll, expect, test, vi } from 'vitest'
import { draw, press } from '../testing/draw'
import { measureAs } from '../testing/measured'
import { MultiSelect } from './MultiSelect'
import { SelectItem } from './SelectItem'
import { SingleSelect } from './SingleSelect'

beforeAll(() => measureAs(343))

async function drawMeasured(widgets: ReactNode) {
  const redraw = await draw(widgets)
  // A timer awaited inside `act` lets work queued by the first draw, and the state updates it
  // causes, finish before anything is pressed.
  await act(() => new Promise(resolve => setTimeout(resolve)))
  return redraw
}

const names = ['Strength', 'Size', 'Both']
const keyExtractor = (name: string) => name

test('one answer can be changed, and withdrawn only where that is allowed', async () => {
  const onSelectedIndexChange = vi.fn()
  const select = (allowsDeselect: boolean) => (
    <SingleSelect
      data={names}
      keyExtractor={keyExtractor}
      renderItem={({ item, isSelected }) => <SelectItem isSelected={isSelected}>{item}</SelectItem>}
      selectedIndex={1}
      onSelectedIndexChange={onSelectedIndexChange}
      allowsDeselect={allowsDeselect}
    />
  )
  const redraw = await drawMeasured(select(false))
  await press('radio', 'Size')
  await press('radio', 'Both')
  await redraw(select(true))
  await press('radio', 'Size')
  // The first press on Size, already selected at index 1, reports nothing, and Both reports 2.
  // `selectedIndex` is still 1 after the redraw, so Size now reports -1, the value for no answer.
  expect(onSelectedIndexChange.mock.calls).toEqual([[2], [-1]])
})

test('several answers report the opposite of what they are', async () => {
  const onSelectedIndexChange = vi.fn()
  await drawMeasured(
    <MultiSelect
      data={names.map((name, index) => ({ name, isSelected: index === 0 }))}
      keyExtractor={({ name }) => name}
      renderItem={({ item }) => <SelectItem isSelected={item.isSelected}>{item.name}</SelectItem>}
      onSelectedIndexChange={onSelectedIndexChange}
    />,
  )
  await press('checkbox', 'Strength')
  await press('checkbox', 'Size')
  // Strength starts selected and so reports false; Size starts unselected and reports true.
  expect(onSelectedIndexChange.mock.calls).toEqual([
    [0, false],
    [1, true],
  ])
})
