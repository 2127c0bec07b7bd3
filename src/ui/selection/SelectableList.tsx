/*
 * Makes each row of a `FlatList` pressable and reports its index. It knows nothing of the
 * selection, so `renderItem` has to show that from the caller's state.
 */
import type { ReactNode } from 'react'
import { FlatList, type FlatListProps, type ListRenderItemInfo } from 'react-native'
import { CORNER_RADIUS_MAP } from '#/theme/scales'
import { Touchable } from '../buttons/Touchable'

type SelectableListProps<Item> = Pick<
  FlatListProps<Item>,
  'horizontal' | 'ItemSeparatorComponent' | 'style'
> & {
  data: readonly Item[]
  keyExtractor: (item: Item, index: number) => string
  /**
   * Wrapped in a new function on each render, which makes the rows redraw when only the caller's
   * selection has changed.
   */
  renderItem: (info: ListRenderItemInfo<Item>) => ReactNode
  onSelectedIndexChange: (index: number) => void
}

/** A scrolling list that reports every press, also on an item that is chosen already. */
export const SelectableList = <Item,>({
  renderItem,
  onSelectedIndexChange,
  ...list
}: SelectableListProps<Item>) => (
  <FlatList
    {...list}
    showsHorizontalScrollIndicator={false}
    renderItem={info => (
      <Touchable
        onPress={() => onSelectedIndexChange(info.index)}
        style={{ borderRadius: CORNER_RADIUS_MAP.round }}
      >
        {renderItem(info)}
      </Touchable>
    )}
  />
)
