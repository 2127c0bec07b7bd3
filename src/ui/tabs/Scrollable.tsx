/*
 * Lays tabs out in a horizontal list, tells the caller which one was pressed and scrolls the
 * selected one into view. The selection belongs to the caller: a press only reports an index, and
 * the row changes once that index comes back as `selectedIndex`. Which tab is held down is kept
 * here and handed to `renderItem` with the selection, so the buttons themselves stay stateless.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react'
import { FlatList, Pressable, StyleSheet, type FlatListProps } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'

/**
 * Used once as padding and once as a negative margin, which cancel out: the tabs get 12 points of
 * room above and below, and the bar takes up no more height.
 */
const SHADOW = 12

export interface ScrollableProps<Item> extends Omit<
  FlatListProps<Item>,
  'renderItem' | 'horizontal' | 'data'
> {
  data: readonly Item[]
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
  /** The kind of its buttons. */
  variant: 'primary' | 'secondary'
  renderItem: (tab: { item: Item; index: number; isSelected: boolean; isPressed: boolean }) => ReactNode
}

/** A row of tabs that brings the selected one to its middle. */
export function Scrollable<Item>({
  data,
  selectedIndex,
  onSelectedIndexChange,
  variant,
  renderItem,
  contentContainerStyle,
  style,
  ...list
}: ScrollableProps<Item>) {
  // Undefined while no tab is held down.
  const [pressedIndex, setPressedIndex] = useState<number>()
  const row = useRef<FlatList<Item>>(null)
  const { gap, button } = useAppTheme().components.tabbar

  useEffect(() => {
    // An index outside the data, such as -1 for no selection, leaves the row where it is;
    // `scrollToIndex` throws on one.
    if (selectedIndex < 0 || selectedIndex >= data.length) return
    const timer = setTimeout(
      () => row.current?.scrollToIndex({ index: selectedIndex, viewPosition: 0.5, viewOffset: spacing.m }),
      100,
    )
    // A new selection or a change in the number of tabs within the 100 ms drops the pending
    // scroll, so only the latest one runs.
    return () => clearTimeout(timer)
  }, [selectedIndex, data.length])

  return (
    <FlatList
      role="tablist"
      {...list}
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={data}
      extraData={[selectedIndex, pressedIndex]}
      initialNumToRender={data.length} // a tab that isn't drawn yet can't be scrolled to
      onScrollToIndexFailed={() => {}}
      style={[tabbarStyles.bar, style]}
      contentContainerStyle={[tabbarStyles.tabs, { gap: gap.primary }, contentContainerStyle]}
      renderItem={({ item, index }) => {
        const isSelected = index === selectedIndex
        return (
          <Pressable
            role="tab"
            aria-selected={isSelected}
            onPress={() => isSelected || onSelectedIndexChange(index)}
            onPressIn={() => setPressedIndex(index)}
            onPressOut={() => setPressedIndex(undefined)}
            style={{ borderRadius: button[variant].cornerRadius }}
          >
            {renderItem({ item, index, isSelected, isPressed: index === pressedIndex })}
          </Pressable>
        )
      }}
    />
  )
}

export const tabbarStyles = StyleSheet.create({
  // A browser cuts off what reaches out of a scrolling row, so the row itself has room for the tabs' shadows.
  bar: { flexGrow: 0, overflow: 'visible', marginVertical: -SHADOW },
  tabs: { flexGrow: 1, paddingVertical: SHADOW },
})
