/*
 * Builds the steps to the neighbouring days from the shown day and the weeks around it. Each
 * result is a function that navigates when called, or undefined, which marks the end of the way.
 */
import { isWeekLocked } from '#/engine/days/dayStatus'
import { dayNumberOf } from '#/program/day/openDay'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { setActiveDay } from '#/state/slices/userProgram'
import { useAppDispatch } from '#/state/store'
import { isFinalPhase } from '#/model/weekCode'
import { useActiveDay, useWeekOfDay } from './activeDay'

/** The days before and after the shown one, across weeks; undefined where the lifter can't go on. */
export function useTrainingDayRelativeNavigation() {
  const dispatch = useAppDispatch()
  const { setActiveWeek } = useActiveWeekContext()
  const shown = useActiveDay()
  // The hooks run before the early return, so their order holds while the day loads.
  const [previousWeek, week, nextWeek] = [useWeekOfDay(-1), useWeekOfDay(), useWeekOfDay(1)]
  if (!shown || !week) return {}

  const day = dayNumberOf(shown)
  const open = (activeWeek: number, activeDay: number) => () => {
    // The dashboard goes along.
    if (activeWeek !== week.startingWeek) setActiveWeek(activeWeek)
    dispatch(setActiveDay({ activeWeek, activeDay }))
  }
  const getPrevious = () => {
    if (day > 1) return open(week.startingWeek, day - 1)
    // From day 1 the step leads to the last day of the week before: with 5 statuses there, to day
    // 5.
    return previousWeek && open(previousWeek.startingWeek, previousWeek.trainingDayStatus.length)
  }
  const getNext = () => {
    if (day < week.trainingDayStatus.length) return open(week.startingWeek, day + 1)
    // Past the last day, the next week must exist and be unlocked, and the final phase leads
    // nowhere further.
    const isOpen = nextWeek && !isWeekLocked(nextWeek) && !isFinalPhase(week.blockType)
    return isOpen ? open(nextWeek.startingWeek, 1) : undefined
  }
  return { toPreviousDay: getPrevious(), toNextDay: getNext() }
}
