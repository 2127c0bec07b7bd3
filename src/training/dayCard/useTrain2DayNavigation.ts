/*
 * Records the chosen day in the store and then opens a screen for it, either the day itself or the
 * workout that runs. Both routes select first, so the store already holds the new day when the
 * screen opens.
 */
import { openScreen } from '#/navigation/openScreen'
import { setActiveDay } from '#/state/slices/userProgram'
import { useAppDispatch } from '#/state/store'
import type { ProgramWeek } from '#/model/types'

/** Opens the days of a week; their `index` counts from 0. */
export function useTrain2DayNavigation({ startingWeek }: Pick<ProgramWeek, 'startingWeek'>) {
  const dispatch = useAppDispatch()
  const selectDay = (index: number) =>
    dispatch(setActiveDay({ activeWeek: startingWeek, activeDay: index + 1 }))
  /** Back into the workout that runs. */
  const navigateToTraining = (index: number) => {
    selectDay(index)
    // The store's day and the route's day must agree: index 2 is day 3 in both.
    const params = { day: index + 1, week: startingWeek }
    openScreen('Train2Tab', { screen: 'MainTrainingScreen', params })
  }
  return {
    navigateToDay: (index: number) => {
      selectDay(index)
      openScreen('TrainingDayScreen')
    },
    navigateToTraining,
  }
}
