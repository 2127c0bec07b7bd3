/*
 * Decides what a press on the session button does and keeps the one dialog that may be open. The
 * guard from useWorkoutGuard gets the same setDialog, so its questions appear in the same place.
 */
import { useState } from 'react'
import { openScreen } from '#/navigation/openScreen'
import { resumeWorkout, skipTrainingDay } from '#/program/day/trainingDayState'
import { logError } from '#/state/errors'
import { useAppDispatch } from '#/state/store'
import { isOtherWorkoutActive, useWorkoutGuard } from '../dayCard/useWorkoutGuard'
import { useSelectedTrainingDayStatus, useWeekOfDay } from './activeDay'

type SessionDialog = 'previousWeek' | 'otherWorkout' | 'restart'

const openWorkout = () => openScreen('Train2Tab', { screen: 'MainTrainingScreen' })
const openWarmup = () => openScreen('Train2Tab', { screen: 'GeneralWarmupScreen' })

/** Where the session button of the open day leads, and what has to be settled before. */
export function useSessionAction() {
  const dispatch = useAppDispatch()
  const { isActive } = useSelectedTrainingDayStatus()
  const previousWeek = useWeekOfDay(-1)
  const [dialog, setDialog] = useState<SessionDialog | null>(null)
  const guard = useWorkoutGuard(openWarmup, setDialog)

  // The order matters: an active day resumes without questions. Otherwise an unfinished previous
  // week is asked about before another running workout, whose check is asynchronous. In the first
  // week there is no previous one, and that test passes.
  const start = async () => {
    if (isActive) openWorkout()
    else if (previousWeek && previousWeek.status !== 'complete') setDialog('previousWeek')
    else if (await isOtherWorkoutActive()) setDialog('otherWorkout')
    else openWarmup()
  }
  return {
    ...guard,
    dialog,
    setDialog,
    // A failed check is logged, and no screen opens.
    handleStartWorkout: () => void start().catch(logError),
    onResumePress: () => {
      setDialog(null)
      void dispatch(resumeWorkout())
    },
    unskipTrainingDay: () => void dispatch(skipTrainingDay({ unskip: true })),
  }
}
