import { useState } from 'react'
import { openScreen } from '#/navigation/openScreen'
import { otherWorkoutActiveCheck } from '#/program/day/session/otherWorkoutActiveCheck'
import { cancelActiveWorkout, resumeWorkout, skipTrainingDay } from '#/program/day/trainingDayState'
import { logError } from '#/state/errors'
import { showErrorNotification } from '#/state/slices/notifications'
import { setActiveDay } from '#/state/slices/userProgram'
import { useAppDispatch } from '#/state/store'
import { useSelectedTrainingDayStatus, useWeekOfDay } from './activeDay'

export type SessionDialog = 'previousWeek' | 'otherWorkout' | 'restart'

/** Phones can't show a dialog while another one closes. */
const CLOSING_TIME = 1000

const openWorkout = () => openScreen('Train2Tab', { screen: 'MainTrainingScreen' })
const openWarmup = () => openScreen('Train2Tab', { screen: 'GeneralWarmupScreen' })

const isOtherWorkoutActive = async () => (await otherWorkoutActiveCheck()).status === 'active'

/** Where the session button of the open day leads, and what has to be settled before. */
export function useSessionAction() {
  const dispatch = useAppDispatch()
  const { isActive } = useSelectedTrainingDayStatus()
  const previousWeek = useWeekOfDay(-1)
  const [dialog, setDialog] = useState<SessionDialog | null>(null)

  const start = async () => {
    if (isActive) openWorkout()
    else if (previousWeek && previousWeek.status !== 'complete') setDialog('previousWeek')
    else if (await isOtherWorkoutActive()) setDialog('otherWorkout')
    else openWarmup()
  }
  const proceedAnyway = async () => {
    setDialog(null)
    if (await isOtherWorkoutActive()) setTimeout(() => setDialog('otherWorkout'), CLOSING_TIME)
    else openWarmup()
  }
  const cancelOther = async () => {
    const { week, day } = await otherWorkoutActiveCheck()
    // Without an active one left, null would cancel the open day.
    if (week !== null && !(await dispatch(cancelActiveWorkout(week, day)))) {
      const description = 'Unable to cancel the active workout, please try again.'
      dispatch(showErrorNotification({ description }))
      return
    }
    setDialog(null)
    openWarmup()
  }
  const goToOther = async () => {
    const { week, day } = await otherWorkoutActiveCheck()
    setDialog(null)
    if (week === null) return
    dispatch(setActiveDay({ activeWeek: week, activeDay: day }))
    openWorkout()
  }
  const logged = (action: () => Promise<void>) => () => void action().catch(logError)
  return {
    dialog,
    setDialog,
    handleStartWorkout: logged(start),
    onProceedAnywayPress: logged(proceedAnyway),
    onCancelActiveWorkoutPress: logged(cancelOther),
    onGoToActiveWorkoutPress: logged(goToOther),
    onResumePress: () => {
      setDialog(null)
      void dispatch(resumeWorkout())
    },
    unskipTrainingDay: () => dispatch(skipTrainingDay({ unskip: true })),
  }
}
