import { useEffect, useEffectEvent, useRef } from 'react'
import type { ScrollView, ScrollViewProps, View } from 'react-native'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'

/** Scrolls a page so far that the card of the day to train next is seen whole, until the lifter looks around himself. */
export function useDueDayInSight(dueDay: number | undefined) {
  const page = useRef<ScrollView>(null)
  const dueCard = useRef<View>(null)
  const offset = useRef(0)
  const isTouched = useRef(false)
  const tabBarHeight = useTypedSelector(state => state.bottomTabBar.bottomTabBarHeight) ?? 0
  const isFocused = useIsFocusedScreen()

  const show = () => {
    if (!isFocused || isTouched.current) return
    const frame = page.current?.getNativeScrollRef()
    dueCard.current?.measureInWindow((_left, top, _width, height) =>
      frame?.measureInWindow((_x, frameTop, _frameWidth, frameHeight) => {
        const hidden = top + height + spacing.m - (frameTop + frameHeight - tabBarHeight)
        if (hidden > 0) page.current?.scrollTo({ y: offset.current + hidden, animated: false })
      }),
    )
  }
  const beginVisit = useEffectEvent(() => {
    isTouched.current = false
    show()
  })
  useEffect(() => beginVisit(), [isFocused, dueDay])

  const scrolling: ScrollViewProps = {
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }) => void (offset.current = nativeEvent.contentOffset.y),
    onTouchStart: () => void (isTouched.current = true),
    // What the cards tell arrives one after the other.
    onContentSizeChange: show,
  }
  return { page, dueCard, scrolling }
}
