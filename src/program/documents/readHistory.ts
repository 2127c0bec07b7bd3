import { useEffect } from 'react'
import type { PerformanceDay } from '#/model/exerciseTypes'
import type { ById } from '#/state/mirror/documents'
import { useAppDispatch, useTypedSelector, type AppThunk } from '#/state/store'
import { getWorkoutHistory } from './listeners'
import { selectWorkoutHistory } from './workoutHistory'

/** Has the older history read, once a start. */
export const needWorkoutHistory = (): AppThunk<Promise<unknown>> => async (dispatch, getState) =>
  getState().firestore.answered.workoutHistory || dispatch(getWorkoutHistory())

/** For screens that need it. */
export function useHistoryReading(isNeeded = true): void {
  const dispatch = useAppDispatch()
  useEffect(() => {
    if (isNeeded) void dispatch(needWorkoutHistory())
  }, [dispatch, isNeeded])
}

/** `selectWorkoutHistory` for screens that need it. */
export function useWorkoutHistory(): ById<PerformanceDay> | undefined {
  useHistoryReading()
  return useTypedSelector(selectWorkoutHistory)
}
