import { createSelector } from '@reduxjs/toolkit'
import type { PerformanceDay } from '#/model/exerciseTypes'
import type { ById } from '#/state/mirror/documents'
import type { RootState } from '#/state/store'
import { joinEntries } from '../day/historyEntries'

/** All that the device knows of the logged sets, by the days on which they were. It can lack older ones. */
export const selectKnownHistory = createSelector(
  [
    ({ firestore }: RootState) => firestore.data.workoutHistory,
    ({ firestore }: RootState) => firestore.data.recentHistory,
  ],
  (all, recent): ById<PerformanceDay> =>
    Object.fromEntries(Object.entries({ ...all, ...recent }).map(([date, day]) => [date, joinEntries(day)])),
)

/** All logged sets, by the days on which they were; undefined until they have arrived. */
export const selectWorkoutHistory = (state: RootState): ById<PerformanceDay> | undefined =>
  state.firestore.data.workoutHistory && selectKnownHistory(state)
