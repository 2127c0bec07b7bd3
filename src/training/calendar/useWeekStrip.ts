/*
 * Keeps the scroll position of the week strip and the selected week in step. A scroll that comes
 * to rest selects a week, and a selection made elsewhere scrolls the strip. Both directions record
 * the week in restingAt first, which keeps one from setting off the other. Each visit to the
 * screen starts over from the opened or current week.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { Platform, type ScrollView } from 'react-native'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { useTypedSelector } from '#/state/store'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'
import { useScrollRest } from '#/ui/platform/useScrollRest'
import { findNearest, findPlace, getSelectedBy, getSnapOffsets, type SelectorWeek } from './weekStrip'

/** In a browser arrows scroll the strip from the week that has the focus. */
function takeFocusAlong(strip: ScrollView | null, place: number) {
  if (Platform.OS !== 'web') return
  const element = strip as unknown as HTMLElement | null
  // Focus moves only if the strip already holds it, so that scrolling doesn't take it from
  // elsewhere. The buttons have to stand in the order of the places.
  if (element?.contains(document.activeElement))
    element.querySelectorAll<HTMLElement>('[role=button]')[place]?.focus({ preventScroll: true })
}

/** Joins the strip and the selected week: each follows the other. */
export function useWeekStrip(weeks: readonly SelectorWeek[]) {
  const context = useActiveWeekContext()
  const { activeWeek, currentWeek, setActiveWeek } = context
  const openedWeek = useTypedSelector(({ userProgram }) => userProgram.activeWeek)
  const isFocused = useIsFocusedScreen()
  const view = useRef<ScrollView>(null)
  // The week number the strip rests at, undefined until the first visit has placed it.
  const restingAt = useRef<number>(undefined)
  const offsets = getSnapOffsets(weeks)
  const hasWeeks = weeks.length > 0
  const selected = activeWeek?.startingWeek

  const scrollTo = (week: number, animated: boolean) =>
    view.current?.scrollTo({ x: offsets[findPlace(weeks, week)], animated })

  const followSelection = useEffectEvent(() => {
    // A week selected by scrolling is already recorded here, so the strip isn't scrolled a second
    // time.
    if (selected === undefined || restingAt.current === undefined || restingAt.current === selected) return
    restingAt.current = selected
    scrollTo(selected, true)
  })
  useEffect(() => followSelection(), [selected])

  const beginVisit = useEffectEvent(() => {
    // Needs at least one week, which the effect below checks: an empty list has no place to read.
    const week = getSelectedBy(weeks[findPlace(weeks, openedWeek ?? currentWeek ?? 1)]!)
    restingAt.current = week
    setActiveWeek(week)
    scrollTo(week, false)
  })
  useEffect(() => {
    if (isFocused && hasWeeks) beginVisit()
  }, [isFocused, hasWeeks])

  // Without dependencies this runs after each render, so the registered callbacks use the latest
  // weeks and offsets.
  useEffect(() => {
    context.registerAnimateToWeek(week => scrollTo(week, true))
    context.registerAnimateToCurrentWeek(() => scrollTo(currentWeek ?? 1, true))
  })

  const selectWeekAt = useScrollRest(({ x: offset }) => {
    const place = findNearest(offsets, offset)
    // Rest counts only within 2 of a snap offset: with offsets 64 and 116, 65 selects the first
    // and 90 selects nothing.
    const isHeldBetweenWeeks = Math.abs(offset - (offsets[place] ?? 0)) >= 2
    if (!isFocused || !hasWeeks || isHeldBetweenWeeks) return
    restingAt.current = getSelectedBy(weeks[place]!)
    setActiveWeek(restingAt.current)
    takeFocusAlong(view.current, place)
  })

  return {
    ref: view,
    snapToOffsets: offsets,
    onScroll: selectWeekAt,
    /** Before this there is nothing to scroll. */
    onContentSizeChange: () => {
      // Puts the strip back at its week without animation, since an earlier scroll may have come
      // before the content had its width.
      if (restingAt.current !== undefined) scrollTo(restingAt.current, false)
    },
  }
}
