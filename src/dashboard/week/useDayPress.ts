/*
 * Turns a press on a day of the week into a navigation, a screen or a dialog. `press` gathers the
 * week's status and the lifter's state, lets `chooseDayPress` pick one outcome and carries it out;
 * `openPressed` goes to the day of the last press, also for the workout guard.
 */
import { useState } from 'react'
import type { ProgramWeek } from '#/model/types'
import { openScreen } from '#/navigation/openScreen'
import { resumeCheckin } from '#/program/checkin/waitingCheckin'
import { logError } from '#/state/errors'
import { Store, useAppDispatch } from '#/state/store'
import { isBehindCheckin } from '#/training/calendar/endWeek'
import { useTrain2DayNavigation } from '#/training/dayCard/useTrain2DayNavigation'
import { isOtherWorkoutActive, useWorkoutGuard } from '#/training/dayCard/useWorkoutGuard'
import { chooseDayPress, type DayPress } from './chooseDayPress'

type DayDialog = Extract<DayPress, 'previousBlock' | 'previousWeek' | 'otherWorkout' | 'recovery'>

/** Time to see which day was pressed. */
const DIALOG_DELAY = 1000

/** Opens a week's days, and asks what has to be settled before. */
export function useDayPress(week: ProgramWeek) {
  const dispatch = useAppDispatch()
  const { navigateToDay, navigateToTraining } = useTrain2DayNavigation(week)
  const [pressed, setPressed] = useState(0)
  const [dialog, setDialog] = useState<DayDialog | null>(null)
  const openPressed = () => navigateToDay(pressed)
  const guard = useWorkoutGuard(openPressed, setDialog)

  const press = async (index: number) => {
    // Set before the await, so `openPressed` already means this day by the time a dialog appears.
    setPressed(index)
    // Read from the store at the press, so the hook doesn't render again for state that only a
    // press needs.
    const state = Store.getState()
    const outcome = chooseDayPress({
      status: week.trainingDayStatus[index]!,
      week,
      previousWeek: state.firestore.data.programWeeks?.[`week${week.startingWeek - 1}`],
      isBehindCheckin: isBehindCheckin(state, week),
      isOtherWorkoutActive: await isOtherWorkoutActive(),
    })
    // Outcomes that navigate come first; what is left for the last branch is a `DayDialog`.
    if (outcome === 'workout') navigateToTraining(index)
    else if (outcome === 'meetDay') openScreen('MeetDayScreen')
    else if (outcome === 'checkin') await dispatch(resumeCheckin())
    else if (outcome === 'day') navigateToDay(index)
    else if (outcome === 'otherWorkout') setTimeout(() => setDialog(outcome), DIALOG_DELAY)
    else setDialog(outcome)
  }
  return {
    ...guard,
    // Callers get no promise, so a rejection has to end in `logError` here.
    pressDay: (index: number) => void press(index).catch(logError),
    openPressed,
    dialog,
    closeDialog: () => setDialog(null),
  }
}
