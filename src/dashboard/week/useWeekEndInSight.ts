import { useEffect, useRef } from 'react'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { useTypedSelector } from '#/state/store'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'
import { isWeekEndDue } from '#/training/calendar/endWeek'
import { useCardInSight } from '#/training/calendar/useCardInSight'

/**
 * Brings the button that ends the lifter's week into view as soon as the last day is done. The next week begins at the
 * page's top again.
 */
export function useWeekEndInSight() {
  const { activeWeek, currentWeek } = useActiveWeekContext()
  const isDue = useTypedSelector(state => isWeekEndDue(state, activeWeek, currentWeek))
  const { page, card, scrolling } = useCardInSight(isDue ? currentWeek : undefined)
  const isFocused = useIsFocusedScreen()
  const seenWeek = useRef(currentWeek)
  useEffect(() => {
    if (!isFocused || seenWeek.current === currentWeek) return
    seenWeek.current = currentWeek
    if (!isDue) page.current?.scrollTo({ y: 0, animated: false })
  }, [isFocused, currentWeek, isDue, page])
  return { page, scrolling, card: isDue ? card : undefined }
}
