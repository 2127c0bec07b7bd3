import { Children, useEffect, useRef, type ReactNode } from 'react'
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native'
import { useScrollRest } from './useScrollRest'

// A browser snaps by these styles, which phones ignore; they have `snapToInterval`.
const webSnap = {
  down: { scrollSnapType: 'y mandatory' },
  across: { scrollSnapType: 'x mandatory' },
  place: { scrollSnapAlign: 'start' },
  stop: { scrollSnapStop: 'always' },
} as Record<string, ViewStyle>

interface SnapScrollViewProps {
  /** The length of every item along the direction of scrolling. */
  itemSize: number
  /** The item at which the view stands; with a negative one it stays where it is. */
  selectedIndex: number
  /** After the user has moved the view and it has come to rest at another item. */
  onSelectedIndexChange?: (index: number) => void
  horizontal?: boolean
  /** Places kept free at both ends: with one, the selected item is the second that is seen. */
  freePlaces?: number
  /** A fling moves by one item at most. */
  isPaged?: boolean
  tabIndex?: -1
  style?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  /** The items, not wrapped in a fragment: each gets a place of its own. */
  children: ReactNode
}

/** A list that comes to rest only at whole items: the base of wheels and carousels. */
export function SnapScrollView({
  itemSize,
  selectedIndex,
  onSelectedIndexChange,
  horizontal = false,
  freePlaces = 0,
  isPaged = false,
  tabIndex,
  style,
  contentContainerStyle,
  children,
}: SnapScrollViewProps) {
  const axis = horizontal ? 'x' : 'y'
  const view = useRef<ScrollView>(null)
  const resting = useRef(-1)

  const scrollTo = (index: number, animated: boolean) =>
    view.current?.scrollTo({ [axis]: index * itemSize, animated })

  // After every render, so that the view also returns when its owner doesn't take a reported change.
  useEffect(() => {
    if (selectedIndex < 0 || resting.current === selectedIndex) return
    scrollTo(selectedIndex, resting.current >= 0)
    resting.current = selectedIndex
  })

  const handleScroll = useScrollRest(({ [axis]: offset }) => {
    const index = Math.round(offset / itemSize)
    const isHeldBetweenItems = Math.abs(offset - index * itemSize) >= 2
    if (isHeldBetweenItems || index === resting.current) return
    resting.current = index
    onSelectedIndexChange?.(index)
  })

  const place = [
    horizontal ? { width: itemSize } : { height: itemSize },
    webSnap.place,
    isPaged && webSnap.stop,
  ]
  const free = (end: string) =>
    Array.from({ length: freePlaces }, (_, index) => <View key={`${end}${index}`} style={place} />)

  return (
    <ScrollView
      ref={view}
      horizontal={horizontal}
      tabIndex={tabIndex}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      decelerationRate="fast"
      scrollEventThrottle={16}
      // Removed while it moves, a view reports its beginning in a browser.
      onScroll={event => view.current && handleScroll(event)}
      onLayout={() => scrollTo(Math.max(0, resting.current), false)}
      snapToInterval={itemSize}
      disableIntervalMomentum={isPaged}
      style={[horizontal ? webSnap.across : webSnap.down, style]}
      contentContainerStyle={contentContainerStyle}
    >
      {free('before')}
      {Children.map(children, item => (
        <View style={place}>{item}</View>
      ))}
      {free('after')}
    </ScrollView>
  )
}
