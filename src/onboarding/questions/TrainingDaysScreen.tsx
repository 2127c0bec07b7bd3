/*
 * Asks for the days of training, starting from those already stored, and keeps them in the Store
 * by name of day.
 */
import { WEEK_DAYS } from '#/program/trainingDays'
import type { TrainingDays } from '#/program/types'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { selectedDaysCount, TrainingDaysForm } from '#/ui/questions/TrainingDaysForm'
import { useStackNavigation } from '#/ui/questions/useStackNavigation'

export function TrainingDaysScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const stored = useTypedSelector(({ signUp }) => signUp.userProgramData.trainingDays)

  // Entry i of days belongs to entry i of WEEK_DAYS. The count is stored along with the days, so
  // the two always change together.
  function store(days: boolean[]) {
    const trainingDays = Object.fromEntries(WEEK_DAYS.map((day, index) => [day, days[index]])) as TrainingDays
    dispatch(updateProgramData({ trainingDays, trainingDaysPerWeek: selectedDaysCount(days) }))
    goOn()
  }
  return <TrainingDaysForm {...stored} onSubmit={({ days }) => store(days)} />
}
