/*
 * Shows cards in a horizontal snapping scroller and keeps the caller informed of two things: the
 * selected index, when scrolling changes it, and the number of cards. Both values live with the
 * caller.
 */
import { Children, useEffect, useEffectEvent, type ReactNode } from 'react'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { useScreen } from '../platform/screen'
import { SnapScrollView } from '../platform/SnapScrollView'

interface HorizontalCardListProps {
  cardIndex: number
  setCardIndex: (index: number) => void
  setCardCount: (count: number) => void
  children?: ReactNode
}

/** Cards side by side, each nearly as wide as the screen. */
export function HorizontalCardList({
  cardIndex,
  setCardIndex,
  setCardCount,
  children,
}: HorizontalCardListProps) {
  // A card is two spacing.m narrower than the screen, but the snap step just one. On a width of
  // 390 with a spacing.m of 16, cards of 358 snap every 374 points.
  const { width } = useScreen()
  // toArray drops null, undefined and booleans, so the count covers real cards.
  const cards = Children.toArray(children)
  const count = cards.length
  // An effect event calls the latest setCardCount without being a dependency. A callback that is
  // new on each render therefore doesn't run the effect again; a changed count does.
  const reportCount = useEffectEvent(setCardCount)
  useEffect(() => reportCount(count), [count])
  return (
    <SnapScrollView
      horizontal
      itemSize={width - spacing.m}
      selectedIndex={cardIndex}
      onSelectedIndexChange={setCardIndex}
    >
      {cards.map((card, index) => (
        <View key={index} style={{ width: width - 2 * spacing.m }}>
          {card}
        </View>
      ))}
    </SnapScrollView>
  )
}
