/*
 * Asks on which weekdays the lifter trains and stores both the days and their number.
 */
import { WEEK_DAYS } from '#/model/trainingDays'
import type { TrainingDays } from '#/model/types'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { selectedDaysCount, TrainingDaysForm } from '#/questions/TrainingDaysForm'
import { useStackNavigation } from '#/questions/useStackNavigation'

export function TrainingDaysScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const stored = useTypedSelector(({ signUp }) => signUp.userProgramData.trainingDays)

  function store(days: boolean[]) {
    // Pairs by position, so the form must give its days in the order of WEEK_DAYS.
    const trainingDays = Object.fromEntries(WEEK_DAYS.map((day, index) => [day, days[index]])) as TrainingDays
    // Both go in one update so that the count can't disagree with the days. Other screens read the
    // count alone, and take 0 as not yet answered.
    dispatch(updateProgramData({ trainingDays, trainingDaysPerWeek: selectedDaysCount(days) }))
    goOn()
  }
  return <TrainingDaysForm {...stored} onSubmit={({ days }) => store(days)} />
}
