/*
 * Combines the stored week from context with the lifter's slot preferences from the store. The
 * items get stable ids first, their slots are then listened to, and each exercise is overridden
 * with what its slot holds. Headers, and exercises whose day isn't among the week's days, pass
 * through unchanged.
 */
import { useEffect, useState } from 'react'
import { shallowEqual } from 'react-redux'
import { getBlockTypeFromWeek } from '#/model/weekCode'
import { selectCycleStructure } from '#/program/documents/programDocuments'
import { selectSlot, useSlotListeners } from '#/program/slots/slotPreferences'
import type { WeekExerciseListItem } from '#/program/week/weekExercises'
import { useWeeklyInfoContext } from '#/program/week/WeekExercisesProviders'
import { useTypedSelector } from '#/state/store'
import { identifyItems, overrideLiftValues, slotOf } from './weekList'

/** Without connection the device may never learn of a slot: the week doesn't wait for it. */
const LONGEST_WAIT = 1000

function useIsOver(milliseconds: number): boolean {
  const [isOver, setOver] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), milliseconds)
    return () => clearTimeout(timer)
  }, [milliseconds])
  return isOver
}

/** The stored week as a list, with what the lifter has chosen for each slot. */
export function useIncomingList(): { incoming: readonly WeekExerciseListItem[]; isLoading: boolean } {
  const week = useWeeklyInfoContext()
  const blockType = getBlockTypeFromWeek(week?.activeWeek.blockType)
  const cycleStructure = useTypedSelector(selectCycleStructure)
  const items = identifyItems(week?.transformedData ?? [])
  const slotKeys = [...new Set(items.flatMap(item => slotOf(item) ?? []))]
  useSlotListeners(blockType, slotKeys)
  // The selector builds a new array on each run; without shallowEqual it would count as changed
  // every time. Its order is that of slotKeys, which the lookup by index below relies on.
  const preferences = useTypedSelector(
    state => slotKeys.map(slotKey => selectSlot(state, blockType, slotKey)),
    shallowEqual,
  )
  // An undefined preference counts as not yet known. Loading ends when none is left, or after 1000
  // ms.
  const hasWaited = useIsOver(LONGEST_WAIT)
  return {
    isLoading: !hasWaited && preferences.includes(undefined),
    incoming: items.map(item => {
      const day = week?.weeklyProgramDays.find(each => each.day === item.day)
      if (item.type === 'header' || !day) return item
      return overrideLiftValues(item, {
        preferences: preferences[slotKeys.indexOf(slotOf(item)!)],
        day,
        cycleStructure,
      })
    }),
  }
}
