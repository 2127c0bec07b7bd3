import { useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps, ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { snapTo, useSheetPlace } from './ContentSheet'
import { BEHIND_HEADER, BELOW_HEADER, BELOW_TITLE } from './sheetStops'

export interface ContentSheetProps {
  backgroundColor?: SemanticColor
}

type Scrolling = Pick<ScrollViewProps, 'onScroll' | 'style' | 'contentContainerStyle'>

/** What a list and a scroll view in the workout's sheet have in common. */
export function useContentSheet({
  backgroundColor = 'surface',
  onScroll,
  style,
  contentContainerStyle,
}: ContentSheetProps & Scrolling): ScrollViewProps {
  const { colors } = useAppTheme()
  const { animatedIndex, hiddenHeight } = useSheetPlace()
  const isAtTop = useRef(true)

  // Only when the content leaves or reaches its top: at no other time does the sheet move under a thumb.
  const follow = (y: number) => {
    if (isAtTop.current === y <= 0) return
    isAtTop.current = y <= 0
    if (!isAtTop.current) snapTo(animatedIndex, BEHIND_HEADER)
    else if (Math.round(animatedIndex.get()) >= BELOW_HEADER) snapTo(animatedIndex, BELOW_TITLE)
  }

  return {
    bounces: false,
    showsVerticalScrollIndicator: false,
    keyboardShouldPersistTaps: 'handled',
    scrollEventThrottle: 16,
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, layoutMeasurement } = event.nativeEvent
      // In a browser the content is at its top while another screen covers it, and then where it was.
      if (layoutMeasurement.height > 0) follow(contentOffset.y)
      onScroll?.(event)
    },
    style: [
      { flex: 1, backgroundColor: colors[backgroundColor] },
      // For a browser, which scrolls what gets the focus into the part of the sheet that is in sight.
      { scrollPaddingBottom: hiddenHeight } as ViewStyle,
      style,
    ],
    contentContainerStyle: [
      {
        flexGrow: 1,
        gap: spacing.m,
        paddingHorizontal: spacing.m,
        paddingBottom: spacing.m + hiddenHeight,
      },
      contentContainerStyle,
    ],
  }
}
