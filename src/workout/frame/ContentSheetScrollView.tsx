/*
 * The scroll view counterpart of the sheet's list, with the same hook and a keyboard-aware view.
 */
import type { Ref } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'
import { KeyboardScrollView } from '#/ui/platform/KeyboardScrollView'
import { useContentSheet, type ContentSheetProps } from './useContentSheet'

export function ContentSheetScrollView({
  automaticallyAdjustContentInsets = true,
  backgroundColor,
  onScroll,
  style,
  contentContainerStyle,
  ...scrollView
}: ScrollViewProps & ContentSheetProps & { ref?: Ref<ScrollView> }) {
  // The hook must get these props itself, because the remaining ones override its result.
  const sheet = useContentSheet({ backgroundColor, onScroll, style, contentContainerStyle })
  return <KeyboardScrollView enabled={automaticallyAdjustContentInsets} {...sheet} {...scrollView} />
}
