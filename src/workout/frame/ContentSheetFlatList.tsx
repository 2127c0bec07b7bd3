/*
 * A FlatList wired to the sheet around it through useContentSheet, which receives the scroll
 * handler and styles.
 */
import type { Ref } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import { useContentSheet, type ContentSheetProps } from './useContentSheet'

interface ContentSheetFlatListProps<Item> extends FlatListProps<Item>, ContentSheetProps {
  ref?: Ref<FlatList<Item>>
}

export function ContentSheetFlatList<Item>({
  automaticallyAdjustContentInsets = true,
  backgroundColor,
  onScroll,
  style,
  contentContainerStyle,
  ...list
}: ContentSheetFlatListProps<Item>) {
  // These props are taken out of the rest, which is spread last and would otherwise replace the
  // sheet's versions.
  const sheet = useContentSheet({ backgroundColor, onScroll, style, contentContainerStyle })
  return (
    <FlatList automaticallyAdjustKeyboardInsets={automaticallyAdjustContentInsets} {...sheet} {...list} />
  )
}
