import { useState } from 'react'
import { getCalendarDay, type CalendarDay } from '#/model/dates'
import { useMidnight, useToday } from '#/program/week/programContext'
import { getMealTime } from '../time/mealTime'

/**
 * The day that the tab shows: today, also after midnight, unless the lifter has chosen another one. `arriving` is the time
 * with which a screen leads here.
 */
export function useShownDay(arriving: number | undefined) {
  const today = useToday()
  const choose = (timestamp: number | undefined): CalendarDay | undefined => {
    const day = timestamp === undefined ? today : getCalendarDay(new Date(timestamp))
    return day === today ? undefined : day
  }
  const [arrived, setArrived] = useState(arriving)
  const [chosen, setChosen] = useState(() => choose(arriving))
  if (arrived !== arriving) {
    setArrived(arriving)
    setChosen(choose(arriving))
  }
  return {
    shownDay: getMealTime(useMidnight(chosen ?? today)),
    showDay: (timestamp: number) => setChosen(choose(timestamp)),
  }
}
