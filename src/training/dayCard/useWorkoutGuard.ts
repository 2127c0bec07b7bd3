import { openScreen } from '#/navigation/openScreen'
import { otherWorkoutActiveCheck } from '#/program/day/session/otherWorkoutActiveCheck'
import { cancelActiveWorkout } from '#/program/day/trainingDayState'
import { logError } from '#/state/errors'
import { showErrorNotification } from '#/state/slices/notifications'
import { setActiveDay } from '#/state/slices/userProgram'
import { useAppDispatch } from '#/state/store'

/** Phones can't show a dialog while another one closes. */
const CLOSING_TIME = 1000

export const isOtherWorkoutActive = async () => (await otherWorkoutActiveCheck()).status === 'active'

/** The answers to the dialogs that stand between a lifter and a day. `goOn` is what they wanted to do. */
export function useWorkoutGuard(goOn: () => void, setDialog: (dialog: 'otherWorkout' | null) => void) {
  const dispatch = useAppDispatch()
  const proceedAnyway = async () => {
    setDialog(null)
    if (await isOtherWorkoutActive()) setTimeout(() => setDialog('otherWorkout'), CLOSING_TIME)
    else goOn()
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
    goOn()
  }
  const goToOther = async () => {
    const { week, day } = await otherWorkoutActiveCheck()
    setDialog(null)
    if (week === null) return
    dispatch(setActiveDay({ activeWeek: week, activeDay: day }))
    openScreen('Train2Tab', { screen: 'MainTrainingScreen' })
  }
  const logged = (action: () => Promise<void>) => () => void action().catch(logError)
  return {
    onProceedAnywayPress: logged(proceedAnyway),
    onCancelActiveWorkoutPress: logged(cancelOther),
    onGoToActiveWorkoutPress: logged(goToOther),
  }
}
