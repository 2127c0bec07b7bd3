/*
 * Lays out options as checkboxes and reports presses, but keeps no selection itself. The marks
 * come from `data`, so a press shows only once the caller passes items with a changed
 * `isSelected`.
 */
import type { ReactNode } from 'react'
import { CORNER_RADIUS_MAP } from '#/theme/scales'
import { Touchable } from '../buttons/Touchable'
import { OptionColumns } from './OptionColumns'

interface MultiSelectProps<Item extends { isSelected: boolean }> {
  /** Each option says itself whether it is chosen. */
  data: readonly Item[]
  keyExtractor: (item: Item, index: number) => string
  /**
   * Draws the look alone; the press and the checkbox role belong to the touchable around it.
   */
  renderItem: (option: { item: Item; index: number }) => ReactNode
  /**
   * Receives the state the option should take, not the one it has: a press on a chosen item 2
   * reports (2, false).
   */
  onSelectedIndexChange: (index: number, isSelected: boolean) => void
  columns?: number
}

/** Any number of answers from a list of options. */
export const MultiSelect = <Item extends { isSelected: boolean }>({
  data,
  keyExtractor,
  renderItem,
  onSelectedIndexChange,
  columns = 1,
}: MultiSelectProps<Item>) => (
  <OptionColumns columns={columns} gap="s">
    {optionStyle =>
      data.map((item, index) => (
        <Touchable
          key={keyExtractor(item, index)}
          accessibilityRole="checkbox"
          aria-checked={item.isSelected}
          onPress={() => onSelectedIndexChange(index, !item.isSelected)}
          style={[{ borderRadius: CORNER_RADIUS_MAP.XL }, optionStyle]}
        >
          {renderItem({ item, index })}
        </Touchable>
      ))
    }
  </OptionColumns>
)
