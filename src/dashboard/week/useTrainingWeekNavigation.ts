/*
 * Moves the active week by one step, or step after step while a direction is held. The second hook
 * drives the handler of the first: every change of week it is given starts the timer for the next
 * one.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { useTypedSelector } from '#/state/store'

export type Direction = 'back' | 'forward'

/** Leafs through the program's weeks. */
export function useTrainingWeekNavigation() {
  const { activeWeek, setActiveWeek } = useActiveWeekContext()
  const count = useTypedSelector(({ firestore }) => firestore.ordered.programWeeks?.length ?? 0)
  const shown = activeWeek?.startingWeek
  // Both are false without an active week. With 12 weeks loaded, week 12 only goes back and week 1
  // only forward.
  const hasWeek = {
    back: shown !== undefined && shown > 1,
    forward: shown !== undefined && shown < count,
  }
  const handleWeekChange = (direction: Direction) => {
    if (shown !== undefined && hasWeek[direction]) setActiveWeek(shown + (direction === 'back' ? -1 : 1))
  }
  return { hasWeek, handleWeekChange }
}

/** Milliseconds from one week to the next. */
const PACE = 75

/** Goes on from week to week as long as a button is held. */
export function useRepeatedWeekChange(week: number, handleWeekChange: (direction: Direction) => void) {
  const [held, setHeld] = useState<Direction | null>(null)
  // Calls the latest handler, though a new handler alone doesn't restart the timer.
  const change = useEffectEvent(handleWeekChange)
  // At the first or last week the number stays the same, so no further timer starts.
  useEffect(() => {
    if (!held) return
    const timer = setTimeout(() => change(held), PACE)
    return () => clearTimeout(timer)
  }, [held, week])
  return { start: setHeld, stop: () => setHeld(null) }
}
