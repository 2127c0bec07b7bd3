import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { useTypedSelector } from '#/state/store'
import { isWeekEnded } from '#/training/calendar/endWeek'
import { useCardInSight } from '#/training/calendar/useCardInSight'
import { isWeekTrained } from '#/training/calendar/weekCompletion'

/** Brings the button that ends the lifter's week into view as soon as the last day is done. */
export function useWeekEndInSight() {
  const { activeWeek, currentWeek } = useActiveWeekContext()
  const isDue = useTypedSelector(
    state =>
      activeWeek !== undefined &&
      activeWeek.startingWeek === currentWeek &&
      isWeekTrained(activeWeek) &&
      !isWeekEnded(state, activeWeek),
  )
  const { card, ...page } = useCardInSight(isDue ? currentWeek : undefined)
  return { ...page, card: isDue ? card : undefined }
}
