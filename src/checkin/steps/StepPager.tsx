import { Children, useEffect, useRef, useState, type ReactNode } from 'react'
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { clipped } from '#/ui/layout/clipped'
import { outOfReach } from '#/ui/platform/outOfReach'
import { useScreen } from '#/ui/platform/screen'
import { IndexProvider } from './IndexProvider'

interface StepPagerProps {
  currentIndex: number
  onIndexChange: (index: number) => void
  /** The pages; what is empty counts for none. */
  children: ReactNode
}

const slide = { transitionProperty: 'transform', transitionDuration: 300 } as const
/** The pages' buttons lie at the same place: a double tap would pass the next page unseen. */
const TIME_TO_LOOK_MS = 400

/** False from a change of page until the new one has stood for a moment. */
function useIsAtRest(index: number): boolean {
  const [restingIndex, setRestingIndex] = useState(index)
  useEffect(() => {
    const rest = setTimeout(() => setRestingIndex(index), TIME_TO_LOOK_MS)
    return () => clearTimeout(rest)
  }, [index])
  return restingIndex === index
}

/** The pages of a flow, side by side, one on show. Only the flow itself moves them. */
export function StepPager({ currentIndex, onIndexChange, children }: StepPagerProps) {
  const { width } = useScreen()
  const isAtRest = useIsAtRest(currentIndex)
  const pages = Children.toArray(children)
  return (
    <View style={[styles.window, clipped, { pointerEvents: isAtRest ? 'auto' : 'none' }]}>
      <Animated.View
        style={[
          styles.row,
          slide,
          { width: pages.length * width, transform: [{ translateX: -currentIndex * width }] },
        ]}
      >
        {pages.map((page, index) => (
          <IndexProvider key={index} index={index} currentIndex={currentIndex} setCardIndex={onIndexChange}>
            <Page isOnShow={index === currentIndex} label={`Step ${index + 1} of ${pages.length}`}>
              {page}
            </Page>
          </IndexProvider>
        ))}
      </Animated.View>
    </View>
  )
}

function Page({ isOnShow, label, children }: { isOnShow: boolean; label: string; children: ReactNode }) {
  const view = useRef<View>(null)
  const wasOnShow = useRef(isOnShow)
  useEffect(() => {
    if (isOnShow && !wasOnShow.current && view.current) leadInto(view.current)
    wasOnShow.current = isOnShow
  }, [isOnShow])
  return (
    <View
      ref={view}
      role="group"
      aria-label={label}
      tabIndex={-1}
      {...(!isOnShow && outOfReach)}
      style={styles.page}
    >
      {children}
    </View>
  )
}

/** Keyboard and screen reader go on at the page's top: what had their focus is out of reach. */
function leadInto(page: View) {
  if (Platform.OS === 'web') (page as unknown as HTMLElement).focus({ preventScroll: true })
  else AccessibilityInfo.sendAccessibilityEvent(page, 'focus')
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  row: { flex: 1, flexDirection: 'row' },
  page: { flex: 1, outlineWidth: 0 },
})
