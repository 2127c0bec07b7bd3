/*
 * Shows a scrolling row of buttons that each run their own `onPress`; unlike the other tab bars it
 * has no selected item. The only state is which button is held down, set on press in and cleared
 * on press out. It borrows the bar styles of `Scrollable`, so its shadows get the same room.
 */
import { useState } from 'react'
import { FlatList, Pressable, type FlatListProps } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { IconVariant } from '#/theme/icons/icons'
import type { IconSource } from '../IconOrElement'
import { tabbarStyles } from './Scrollable'
import { TertiaryTabButton } from './TertiaryTabButton'

/**
 * Has no key of its own, so the list falls back on the index unless the caller passes a
 * `keyExtractor`.
 */
interface TertiaryTab {
  label: string
  icon?: IconSource
  iconVariant?: IconVariant
  onPress: () => void
}

/** A row of raised buttons, each with its own action. */
export function TertiaryTabbar({
  contentContainerStyle,
  style,
  ...list
}: Omit<FlatListProps<TertiaryTab>, 'renderItem' | 'horizontal'>) {
  // Also passed as `extraData`: the list skips its rows while its props stay the same, and the
  // pressed look would not show.
  const [pressedIndex, setPressedIndex] = useState<number>()
  const { gap, button } = useAppTheme().components.tabbar
  return (
    <FlatList
      {...list}
      horizontal
      showsHorizontalScrollIndicator={false}
      extraData={pressedIndex}
      style={[tabbarStyles.bar, style]}
      contentContainerStyle={[tabbarStyles.tabs, { gap: gap.primary }, contentContainerStyle]}
      renderItem={({ item, index }) => (
        <Pressable
          role="button"
          onPress={item.onPress}
          onPressIn={() => setPressedIndex(index)}
          onPressOut={() => setPressedIndex(undefined)}
          style={{ borderRadius: button.tertiary.cornerRadius }}
        >
          <TertiaryTabButton
            state={index === pressedIndex ? 'pressed' : 'default'}
            icon={item.icon}
            iconVariant={item.iconVariant}
          >
            {item.label}
          </TertiaryTabButton>
        </Pressable>
      )}
    />
  )
}
