import { createSelector } from '@reduxjs/toolkit'
import { selectOpenDay } from '#/program/day/openDay'
import { useTypedSelector, type RootState } from '#/state/store'
import type { ProgramWeek } from '#/model/types'

const selectShownId = ({ userProgram: { activeWeek, activeDay } }: RootState) =>
  activeWeek === null || activeDay === null ? null : `week${activeWeek}_${activeDay}`

/** The open day's own listener needs a moment to change over; the program's days are there at once. */
const selectShownDay = createSelector(
  [selectOpenDay, selectShownId, ({ firestore }: RootState) => firestore.data.programDays],
  (openDay, id, days) => {
    const listed = id ? days?.[id] : undefined
    return openDay ?? (id && listed ? { ...listed, id } : undefined)
  },
)

/** The training day that the lifter looks at; undefined while it loads. */
export const useActiveDay = () => useTypedSelector(selectShownDay)

export function useSelectedTrainingDayStatus() {
  const status = useTypedSelector(state => selectShownDay(state)?.status)
  return {
    status,
    isPendingOrTaper: status === 'pending' || status === 'taper',
    isActive: status === 'active',
    isComplete: status === 'complete',
    isSkipped: status === 'skipped',
  }
}

/** The week of the shown day, or one that lies `offset` weeks after it. */
export const useWeekOfDay = (offset = 0): ProgramWeek | undefined =>
  useTypedSelector(state => {
    const week = selectShownDay(state)?.week ?? NaN
    return state.firestore.data.programWeeks?.[`week${week + offset}`]
  })
