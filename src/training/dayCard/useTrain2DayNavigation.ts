import { navigationRef, openScreen } from '#/navigation/openScreen'
import { comesTrue } from '#/program/documents/listeners'
import { setActiveDay } from '#/state/slices/userProgram'
import { Store, useAppDispatch } from '#/state/store'
import type { ProgramWeek } from '#/model/types'

const LONGEST_WAIT = 60_000

/**
 * Right after the start a day's card can be older than its workout. Whoever presses it then is led on as soon as the
 * device knows, if they still look at the day.
 */
async function leadOn(week: number, day: number, goOn: () => void): Promise<void> {
  const isAnswered = () => Boolean(Store.getState().firestore.answered.programWeeks)
  const isRunning = () => {
    const { trainingDayStatus } = Store.getState().firestore.data.programWeeks?.[`week${week}`] ?? {}
    return trainingDayStatus?.[day - 1] === 'active'
  }
  if (isAnswered()) return
  await comesTrue(() => isRunning() || isAnswered(), LONGEST_WAIT)
  const { activeWeek, activeDay } = Store.getState().userProgram
  const isShown = navigationRef.getCurrentRoute()?.name === 'TrainingDayScreen'
  if (isRunning() && isShown && activeWeek === week && activeDay === day) goOn()
}

/** Opens the days of a week; their `index` counts from 0. */
export function useTrain2DayNavigation({ startingWeek }: Pick<ProgramWeek, 'startingWeek'>) {
  const dispatch = useAppDispatch()
  const selectDay = (index: number) =>
    dispatch(setActiveDay({ activeWeek: startingWeek, activeDay: index + 1 }))
  /** Back into the workout that runs. */
  const navigateToTraining = (index: number) => {
    selectDay(index)
    const params = { day: index + 1, week: startingWeek }
    openScreen('Train2Tab', { screen: 'MainTrainingScreen', params })
  }
  return {
    navigateToDay: (index: number) => {
      selectDay(index)
      openScreen('TrainingDayScreen')
      void leadOn(startingWeek, index + 1, () => navigateToTraining(index))
    },
    navigateToTraining,
  }
}
