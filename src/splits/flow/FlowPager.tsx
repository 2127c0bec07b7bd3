import { Activity, useEffect, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useAppDispatch } from '#/state/store'
import { clipped } from '#/ui/layout/clipped'
import type { FlowPage } from './pages'

interface FlowPagerProps {
  pages: readonly FlowPage[]
  activePage: FlowPage
  renderPage: (page: FlowPage) => ReactNode
}

/** Shows one page at a time. The others keep what was entered there, and take no focus. */
export function FlowPager({ pages, activePage, renderPage }: FlowPagerProps) {
  const dispatch = useAppDispatch()
  // A hidden page hears of no change in the store. With any action it looks again.
  useEffect(() => void dispatch({ type: 'PAGE_SHOWN' }), [dispatch, activePage])
  const activeIndex = pages.indexOf(activePage)
  return (
    <View style={styles.pager}>
      {pages.map((page, index) => {
        const isActive = page === activePage
        const offset = Math.sign(index - activeIndex) * DISTANCE
        return (
          <Animated.View
            key={page}
            style={[
              StyleSheet.absoluteFill,
              {
                ...glide,
                pointerEvents: isActive ? 'auto' : 'none',
                opacity: isActive ? 1 : 0,
                transform: [{ translateX: offset }],
              },
            ]}
          >
            <Activity mode={isActive ? 'visible' : 'hidden'}>{renderPage(page)}</Activity>
          </Animated.View>
        )
      })}
    </View>
  )
}

const DISTANCE = 48

const glide = {
  transitionProperty: ['opacity' as const, 'transform' as const],
  transitionDuration: 200,
}

const styles = StyleSheet.create({
  pager: { flex: 1, ...clipped },
})
