/*
 * Brings a given food into view after the screen gains focus. The caller attaches `start` to the
 * top of the scrolled content and `food` to the row; both are measured after a short wait, and the
 * page scrolls only if the row isn't wholly visible.
 */
import { useEffect, useEffectEvent, useRef, type RefObject } from 'react'
import type { NativeMethods, ScrollView, View } from 'react-native'
import { useTypedSelector } from '#/state/store'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'
import { placeOf } from '#/ui/placeOf'

/** Until the hours have made room for the food. */
const SETTLING_MS = 300

/** Scrolls a day to the food with this id when it lies outside the screen. */
export function useFoodInSight(id: string | undefined, page: RefObject<ScrollView | null>) {
  const start = useRef<View>(null)
  const food = useRef<View>(null)
  const tabBarHeight = useTypedSelector(state => state.bottomTabBar.bottomTabBarHeight) ?? 0
  const isFocused = useIsFocusedScreen()

  const show = useEffectEvent(async () => {
    // Any of the three may be unmounted by the time the timer fires.
    if (!page.current || !start.current || !food.current) return
    const frame = await placeOf(page.current as unknown as NativeMethods)
    const { top, height } = await placeOf(food.current)
    const content = await placeOf(start.current)
    const isInSight = top >= frame.top && top + height <= frame.top + frame.height - tabBarHeight
    // The difference of both tops doesn't depend on how far the page is scrolled. With the food at
    // 900, the content at -200 and a frame 600 high, y is 900 + 200 - 200 = 900, which puts the
    // food a third down.
    if (!isInSight) page.current?.scrollTo({ y: top - content.top - frame.height / 3, animated: true })
  })
  useEffect(() => {
    if (!isFocused || !id) return
    const timer = setTimeout(() => void show(), SETTLING_MS)
    return () => clearTimeout(timer)
  }, [isFocused, id])
  return { start, food }
}
