import { useEffect, useEffectEvent, useRef } from 'react'
import type { ScrollView, ScrollViewProps, View } from 'react-native'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'

/**
 * Scrolls a page so far that the card with what is next is seen whole, until the lifter looks around themselves. It
 * does so again when `next` changes. A card above the screen's edge is shown as if the page had just been opened.
 */
export function useCardInSight(next: number | undefined) {
  const page = useRef<ScrollView>(null)
  const card = useRef<View>(null)
  const offset = useRef(0)
  const isTouched = useRef(false)
  const tabBarHeight = useTypedSelector(state => state.bottomTabBar.bottomTabBarHeight) ?? 0
  const isFocused = useIsFocusedScreen()

  const show = () => {
    if (!isFocused || isTouched.current) return
    const frame = page.current?.getNativeScrollRef()
    card.current?.measureInWindow((_left, top, _width, height) =>
      frame?.measureInWindow((_x, frameTop, _frameWidth, frameHeight) => {
        const hidden = top + height + spacing.m - (frameTop + frameHeight - tabBarHeight)
        if (hidden <= 0 && top >= frameTop) return
        page.current?.scrollTo({ y: Math.max(0, offset.current + hidden), animated: false })
      }),
    )
  }
  const beginVisit = useEffectEvent(() => {
    isTouched.current = false
    show()
  })
  useEffect(() => beginVisit(), [isFocused, next])

  const scrolling: ScrollViewProps = {
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }) => void (offset.current = nativeEvent.contentOffset.y),
    onTouchStart: () => void (isTouched.current = true),
    // What the cards tell arrives one after the other.
    onContentSizeChange: show,
  }
  return { page, card, scrolling }
}
