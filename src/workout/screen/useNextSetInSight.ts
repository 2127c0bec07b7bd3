import { useRef } from 'react'
import type { ScrollView, View } from 'react-native'
import { useSheetPlace } from '../frame/ContentSheet'

/** What stays in sight above a set that lies too deep in its card to be seen together with the name. */
const ROOM_ABOVE = 150

/** Moves the workout's list to the set that is next. Its exercise's name stays in sight, too. */
export function useNextSetInSight() {
  const scrollView = useRef<ScrollView>(null)
  const cards = useRef<View>(null)
  const isOpened = useRef(false)
  const { atTop, scrolled } = useSheetPlace().visibleHeights

  const findPlace = (cardTop: number, setTop: number, setBottom: number): number => {
    if (setBottom <= atTop) return 0
    // The least that is no longer the top: from there on the sheet makes more room.
    return setBottom - cardTop <= scrolled ? Math.max(1, cardTop) : setTop - ROOM_ABOVE
  }
  const showNextSet = (set: View, card: View) => {
    const list = cards.current
    if (!list) return
    card.measureLayout(list, (_x, cardTop) =>
      set.measureLayout(list, (_left, top, _width, height) => {
        scrollView.current?.scrollTo({
          y: findPlace(cardTop, top, top + height),
          animated: isOpened.current,
        })
        isOpened.current = true
      }),
    )
  }
  return { scrollView, cards, showNextSet }
}
