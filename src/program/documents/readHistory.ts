import { useEffect } from 'react'
import type { PerformanceDay } from '#/model/exerciseTypes'
import type { ById } from '#/state/mirror/documents'
import { useAppDispatch, useTypedSelector, type AppThunk } from '#/state/store'
import { getWorkoutHistory } from './listeners'
import { selectWorkoutHistory } from './workoutHistory'

/** Has the older history read, once a start. */
export const needWorkoutHistory = (): AppThunk<Promise<unknown>> => async (dispatch, getState) =>
  getState().firestore.answered.workoutHistory || dispatch(getWorkoutHistory())

/** For screens that need it, `after` so many milliseconds; never while that is undefined. */
export function useHistoryReading(after: number | undefined = 0): void {
  const dispatch = useAppDispatch()
  useEffect(() => {
    if (after === undefined) return
    const timer = setTimeout(() => void dispatch(needWorkoutHistory()), after)
    return () => clearTimeout(timer)
  }, [dispatch, after])
}

/** `selectWorkoutHistory` for screens that need it. */
export function useWorkoutHistory(): ById<PerformanceDay> | undefined {
  useHistoryReading()
  return useTypedSelector(selectWorkoutHistory)
}
